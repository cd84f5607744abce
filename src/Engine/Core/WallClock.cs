namespace Tirovan.Engine;

/// <summary>The real date and time. With a Start it counts the game's own seconds from there, so that a run can be repeated.</summary>
public sealed class WallClock
{
    public DateTime? Start { get; set; }
    public DateTime Now => Start is { } start ? start.AddSeconds(App.Time.Seconds) : DateTime.Now;
}
