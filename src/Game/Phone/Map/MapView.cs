namespace CoreGame;

/// The drawing of the town with the names of its parts. Pins are added to it.
public sealed class MapView : Image
{
    private static readonly TextStyle style = Style.Title with { Size = 26, SmallestSize = 20 };

    public MapView() : base(TownDrawing.Today)
    {
        (Name, Size) = ("map", TownPlan.Size);
        foreach (var area in TownPlan.Areas)
        {
            var (name, plot) = (new Label(TextDisplayHelper.DisplaySceneName(area.ToString()), style), TownPlan.PlotOf(area));
            var size = new Vector2(MathF.Ceiling(name.Layout.Size.X) + 36, 38);
            // In the corner where no road comes in
            var side = area == sceneName.area05 || area == sceneName.area03 ? 1 : -1;
            Add(new Board { Size = size, Position = new(plot.Center.X + side * (plot.Width - size.X - 16) / 2, plot.Top + 4) }).Add(name);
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
