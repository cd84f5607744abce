/*
 * Times five days that a SensiblePlayer lives one after the other in the same game, and reports
 * the first apart from the median. An error in the game throws before anything is reported.
 */
namespace Tirovan.Tools;

/// <summary>Whole days of a sensible player, played through the interface without drawing.</summary>
internal static class Days
{
    private const int Count = 5;

    public static void Measure()
    {
        using var player = Habits.AfterTheOpening();
        var life = new SensiblePlayer(player, new(player));
        var days = new double[Count];
        for (var day = 0; day < Count; day++) days[day] = Report.Time(life.LiveADay);
        if (player.Errors is [var error, ..]) throw new InvalidOperationException(error);
        Report.Line("a day of work, played by script, the first", days[0], "ms", atMost: 1500);
        // In sorted order, index 5 / 2 = 2 is the middle day, so one slow day does not shift the
        // figure.
        Report.Line("a day of work, played by script, as a rule", days.Order().ElementAt(Count / 2), "ms", atMost: 1500);
    }
}
