/*
 * Play hands back an empty stream at once, and the worker thread fills it. Requests pass through
 * one shared field, which the worker empties after each signal. Cancelling a request's token ends
 * its performance, so that the worker can turn to the next.
 */
namespace Tirovan.Engine;

/// <summary>Plays themes into streams on a thread of its own, always a few seconds ahead. Only the newest request counts.</summary>
internal sealed class Performer : IDisposable
{
    private readonly AutoResetEvent called = new(false);
    private CancellationTokenSource current = new();
    private Request? newest;
    private volatile bool ended;

    public Performer() => new Thread(Work) { IsBackground = true, Name = "Music", Priority = ThreadPriority.BelowNormal }.Start();

    public MusicStream Play(string theme)
    {
        Stop();
        current = new();
        var request = new Request(theme, new(), current.Token);
        Volatile.Write(ref newest, request);
        called.Set();
        return request.Music;
    }

    public void Stop()
    {
        Volatile.Write(ref newest, null);
        current.Cancel();
    }

    public void Dispose()
    {
        ended = true;
        Stop();
        called.Set();
    }

    private void Work()
    {
        // Kept for all themes, because they are large
        var (voice, stage) = (new Voice(12), new Stage());
        var turns = new Dictionary<string, int>();
        while (!ended)
        {
            called.WaitOne();
            // Several calls before the thread wakes leave one signal and the newest request; after
            // a stop there is none.
            if (Interlocked.Exchange(ref newest, null) is not { } request) continue;
            // Counts the starts of each theme: 0 at first, then 1, 2.
            var turn = turns[request.Theme] = turns.GetValueOrDefault(request.Theme, -1) + 1;
            Perform(request, voice, stage, turn);
        }
    }

    private static void Perform(Request request, Voice voice, Stage stage, int turn)
    {
        var (name, music, cancel) = request;
        try
        {
            ScoreFile.Use<Score>($"music/{name}.json", score =>
            {
                var theme = new Theme(score, voice, stage, turn);
                while (true) theme.Play(samples => music.Write(samples, cancel), cancel);
            });
            // The endless loop above is left only by an exception, so this runs when Use returns
            // without passing one on. The stream then counts as ready, however little was written.
            music.End();
        }
        catch (OperationCanceledException) { }
    }

    private sealed record Request(string Theme, MusicStream Music, CancellationToken Cancel);
}
