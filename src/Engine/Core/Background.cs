namespace Tirovan.Engine;

/// <summary>Work on other threads whose results come back on the game thread, in the order in which it was begun.
/// Without a window the loop waits for it before each frame, so that a run can be repeated exactly.</summary>
public static class Background
{
    private static readonly List<Job> jobs = [];
    private static bool hasLoop;

    public static bool LoopWaits { get; set; }
    /// <summary>Seconds that the loop waits for one piece of work. After that it goes on without the result.</summary>
    public static float Patience { get; set; } = 60;

    public static Task Run(Action work) => Run(() =>
    {
        work();
        return true;
    });

    public static Task<T> Run<T>(Func<T> work)
    {
        var running = Task.Run(work);
        var source = new TaskCompletionSource<T>();
        lock (jobs)
        {
            if (!hasLoop) return running;
            jobs.Add(new(running, () =>
            {
                if (running.Exception is { } e) source.TrySetException(e.InnerExceptions);
                else if (running.IsCanceled) source.TrySetCanceled();
                else source.TrySetResult(running.Result);
            }));
        }
        return source.Task;
    }

    /// <summary>Hands over the results of finished work on the game thread.</summary>
    internal static void Deliver()
    {
        for (var i = 0; ; i++)
        {
            Job job;
            lock (jobs)
            {
                while (i < jobs.Count && !jobs[i].Work.IsCompleted && (!LoopWaits || jobs[i].IsLate)) i++;
                if (i >= jobs.Count) return;
                job = jobs[i];
            }
            if (!((IAsyncResult)job.Work).AsyncWaitHandle.WaitOne(TimeSpan.FromSeconds(Patience)))
            {
                job.IsLate = true;
                Log.Warn("Background work takes too long; the run goes on without it");
                continue;
            }
            lock (jobs) jobs.RemoveAt(i--);
            job.HandOver();
        }
    }

    internal static void Begin()
    {
        lock (jobs) hasLoop = true;
    }

    /// <summary>After the end of the loop, unfinished work hands over its results itself, since other code may
    /// still wait for them.</summary>
    internal static void End()
    {
        lock (jobs)
        {
            hasLoop = false;
            foreach (var job in jobs) job.Work.ContinueWith(_ => job.HandOver(), TaskScheduler.Default);
            jobs.Clear();
        }
    }

    private sealed record Job(Task Work, Action HandOver)
    {
        public bool IsLate { get; set; }
    }
}
