/*
 * Derives the look of a day from its index and GameData.loginRewardsDay: lower indexes are taken,
 * the equal one is next. This is settled at construction, and Paint only draws the stored colours,
 * so progress shows on newly built icons.
 */
namespace CoreGame;

/// <summary>One day of the cycle: green with a tick when it is taken, golden where a larger reward waits, framed when it is next.</summary>
public sealed class DailyRewardIcon : Widget
{
    private readonly Color face, lip;
    private readonly bool isNext;

    public DailyRewardIcon(LoginRewards reward, int index, Vector2 size)
    {
        var isTaken = index < GameData.loginRewardsDay;
        // Being taken wins over the golden look, which falls on indexes 3, 6, 10 and 13, shown as
        // days 4, 7, 11 and 14.
        var family = isTaken ? "leaf" : index % 7 is 3 or 6 ? "sun" : "paper";
        (Name, Size, isNext) = ($"day {index + 1}", size, index == GameData.loginRewardsDay);
        (face, lip) = (family == "paper" ? Style.White : Palette.Get(family, 1), Palette.Get(family, 3));
        Add(new Label(TextLibrary.showText("tX_dayNum", $"{index + 1}"), Style.Button with { Size = 28, MaxLines = 1 })
        {
            Size = new(size.X - 12, 44), Position = new(0, size.Y / 2 - 26),
        });
        // The tighter direction sets the square picture: a 148 by 140 icon gives 74, a 148 by 210
        // one gives 112.
        var side = Math.Min(size.X - 36, size.Y - 66);
        Add(new Image(reward.Picture) { Size = new(side), Position = new(0, -14), Opacity = isTaken ? 0.45f : 1 });
        if (reward.amount > 1) Add(new CountTag($"x{reward.amount}", new(size.X / 2 - 12, 14 - size.Y / 2)));
        if (isTaken) Add(new Image(Icons.Get("tick")) { Name = "taken", Size = new(side * 0.7f), Position = new(0, -10) });
    }

    /// <summary>The seven days of a week, side by side.</summary>
    public static Row Week(IReadOnlyList<LoginRewards> cycle, int week, Vector2 size)
    {
        var row = new Row(14);
        // Index comes before Skip, so the second week keeps its cycle indexes 7 to 13 rather than
        // starting at 0.
        foreach (var (i, reward) in cycle.Index().Skip(week * 7).Take(7)) row.Add(new DailyRewardIcon(reward, i, size));
        return row;
    }

    protected override void Paint(Painter painter)
    {
        // Painted from back to front: the frame shows only where it reaches 6 beyond the box, and
        // the lip only where the smaller face leaves it uncovered.
        if (isNext) painter.Fill(Box.Grow(6), Style.Loss, 24);
        painter.Fill(Box, lip, 18);
        painter.Fill(Box.Grow(-2) with { Bottom = Box.Bottom + 6 }, face, 16);
    }
}
