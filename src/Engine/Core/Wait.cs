namespace Tirovan.Engine;

/// <summary>The one way to wait: await these on the game thread.
/// Pass the owner's Alive token, so that the wait ends with the owner.</summary>
public static class Wait
{
    public static Task NextFrame(CancellationToken cancel = default)
    {
        var frame = App.Time.FrameCount;
        return App.Scheduler.WaitUntil(() => App.Time.FrameCount > frame, cancel);
    }

    /// <summary>Seconds of game time.</summary>
    public static Task Seconds(float seconds, CancellationToken cancel = default)
    {
        var end = App.Time.Seconds + seconds - 1e-4;
        return App.Scheduler.WaitUntil(() => App.Time.Seconds >= end, cancel);
    }

    /// <summary>True as soon as the condition holds, false when that takes longer than the given seconds of game time.</summary>
    public static async Task<bool> Until(Func<bool> condition, float atMost, CancellationToken cancel = default)
    {
        if (condition()) return true;
        var end = App.Time.Seconds + atMost;
        var held = false;
        await App.Scheduler.WaitUntil(() => (held = condition()) || App.Time.Seconds >= end, cancel);
        return held;
    }

    /// <summary>The result of outside work, or the fallback when it fails or takes longer than the given real seconds.</summary>
    public static async Task<T> AtMost<T>(Task<T> work, float seconds, T fallback)
    {
        try
        {
            return await work.WaitAsync(TimeSpan.FromSeconds(seconds), App.Quitting);
        }
        catch (Exception e) when (e is not OperationCanceledException || !App.Quitting.IsCancellationRequested)
        {
            Log.Warn($"Went on without a reply: {e.Message}");
            return fallback;
        }
    }

    /// <summary>Starts work without waiting for it. An error in it is logged.</summary>
    public static void Run(Func<Task> work)
    {
        App.Scheduler.Claim();
        _ = Watch(work);
    }

    private static async Task Watch(Func<Task> work)
    {
        try
        {
            await work();
        }
        catch (OperationCanceledException) { }
        catch (Exception e)
        {
            Log.Error("A running task failed", e);
        }
    }
}
