using System.Collections.Concurrent;

namespace Tirovan.Engine;

/// <summary>Resumes waiting methods on the game thread, once a frame.</summary>
internal sealed class Scheduler : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> posted = new();
    private readonly List<Waiting> waiting = [];
    private readonly CancellationTokenSource ended = new();
    private readonly int thread = Environment.CurrentManagedThreadId;

    public CancellationToken Ended => ended.Token;

    /// <summary>Makes awaiting code on the game thread continue here, even if the thread has another context of its own.</summary>
    public void Claim()
    {
        if (Environment.CurrentManagedThreadId == thread) SetSynchronizationContext(this);
    }

    /// <summary>After the end the loop no longer runs posted work, so another thread does it.</summary>
    public override void Post(SendOrPostCallback d, object? state)
    {
        posted.Enqueue((d, state));
        if (ended.IsCancellationRequested) ThreadPool.QueueUserWorkItem(_ => RunPosted());
    }

    public override void Send(SendOrPostCallback d, object? state)
    {
        if (Environment.CurrentManagedThreadId == thread) d(state);
        else throw new InvalidOperationException("The game thread cannot be waited for from another thread");
    }

    public Task WaitUntil(Func<bool> due, CancellationToken cancel)
    {
        if (cancel.IsCancellationRequested || ended.IsCancellationRequested)
            return Task.FromCanceled(cancel.IsCancellationRequested ? cancel : ended.Token);
        var entry = new Waiting(due, cancel);
        waiting.Add(entry);
        return entry.Source.Task;
    }

    public void Pump()
    {
        for (var count = posted.Count; count > 0 && posted.TryDequeue(out var item); count--)
            Run(item);
        // What starts to wait during this pass has its turn in the next frame
        var last = waiting.Count;
        for (var i = 0; i < last; i++)
        {
            var entry = waiting[i];
            if (entry.IsOver()) waiting[i] = Waiting.Done;
        }
        waiting.RemoveAll(static entry => ReferenceEquals(entry, Waiting.Done));
    }

    public void End()
    {
        if (ended.IsCancellationRequested) return;
        ended.Cancel();
        foreach (var entry in waiting.ToArray())
            entry.Source.TrySetCanceled(ended.Token);
        waiting.Clear();
        RunPosted();
        if (Current == this) SetSynchronizationContext(null);
    }

    private void RunPosted()
    {
        while (posted.TryDequeue(out var item)) Run(item);
    }

    private static void Run((SendOrPostCallback Work, object? State) item) =>
        Log.Try(() => item.Work(item.State), "What was put off has failed");

    private sealed record Waiting(Func<bool> Due, CancellationToken Cancel)
    {
        public static readonly Waiting Done = new(() => false, default);
        public TaskCompletionSource Source { get; } = new();

        /// <summary>True when the wait is over. An error in the condition is thrown where the code waits for it.</summary>
        public bool IsOver()
        {
            try
            {
                if (Cancel.IsCancellationRequested) Source.TrySetCanceled(Cancel);
                else if (Due()) Source.TrySetResult();
                else return false;
            }
            catch (Exception e)
            {
                Source.TrySetException(e);
            }
            return true;
        }
    }
}
