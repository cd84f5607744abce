namespace CoreGame;

/// <summary>The drawing of the town with the names of its parts. Pins are added to it.</summary>
public sealed class MapView : Image
{
    private static readonly TextStyle style = Style.Title with { Size = 26, SmallestSize = 20 };
    /// <summary>The places of the names, chosen so that they hide no road or house: from -1 at the left to 1 at the right, and the distance
    /// above the area.</summary>
    private static readonly Dictionary<sceneName, (float Side, float Rise)> boards = new()
    {
        [sceneName.area01] = (-1, 4), [sceneName.area02] = (1, 18), [sceneName.area06] = (0.7f, 14),
        [sceneName.area03] = (1, 4), [sceneName.area04] = (-1, 8), [sceneName.area05] = (0.2f, 4),
    };

    public MapView() : base(TownDrawing.Today)
    {
        (Name, Size) = ("map", TownPlan.Size);
        foreach (var area in TownPlan.Areas)
        {
            var (name, plot) = (new Label(TextDisplayHelper.DisplaySceneName(area.ToString()), style), TownPlan.PlotOf(area));
            var size = new Vector2(MathF.Ceiling(name.Layout.Size.X) + 36, 38);
            var (side, rise) = boards[area];
            Add(new Board { Size = size, Position = new(plot.Center.X + side * (plot.Width - size.X - 16) / 2, plot.Top + rise) })
                .Add(name);
        }
    }

    private sealed class Board : Widget
    {
        protected override void Paint(Painter painter)
        {
            painter.Fill(Box.Move(new(0, -4)), Palette.Get("indigo", 4), 14);
            painter.Fill(Box, Palette.Get("indigo", 3), 14);
        }
    }
}
