namespace CoreGame;

/// <summary>The date in the real world, which holidays and daily rewards go by:
/// the computer's clock, or a date server's when one is set.</summary>
public static class RealDate
{
    private static TimeSpan difference;

    /// <summary>False while a date server is set but did not answer; the holidays then pause.</summary>
    public static bool IsKnown { get; private set; } = true;

    public static DateTime Now => App.Clock.Now + difference;

    /// <summary>True for a moment in the future, which was noted by a wrong clock. Up to one day may come from another time zone.</summary>
    public static bool IsAhead(DateTime noted) => noted > Now.AddDays(1);

    /// <summary>Takes over a date that comes from a server.</summary>
    internal static void Take(bool isKnown, DateTime date) => (IsKnown, difference) = (isKnown, date - App.Clock.Now);

    /// <summary>Goes back to the computer's clock.</summary>
    internal static void Forget() => (IsKnown, difference) = (true, TimeSpan.Zero);

    /// <summary>Moves the date by some days, for developers who want to see a holiday now.</summary>
    public static void Move(int days) => difference += TimeSpan.FromDays(days);
}
