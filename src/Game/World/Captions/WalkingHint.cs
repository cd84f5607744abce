/*
 * Paints a pill with an icon and a text in the lower left corner, placed anew at each update and
 * only made transparent while the player cannot walk.
 */
namespace CoreGame;

/// Tells somebody who has never played how one walks.
public sealed class WalkingHint : Widget
{
    private const float Edge = 28, TextWidth = 560, IconRoom = 72;
    private static readonly Picture icon = Icons.Get("walk");
    private readonly gameBase scene;

    public WalkingHint(gameBase scene)
    {
        this.scene = scene;
        var style = Style.Text with { Size = 30, LineHeight = 1.15f, SmallestSize = 26 };
        var text = TextLibrary.showText("tX_basicTutorial02_keyboard");
        // Moved right by half of IconRoom, the text spans x from -244 to 316 and leaves the left
        // end to the icon.
        Add(new Label(text, style) { Size = new(TextWidth, 100), Position = new(IconRoom / 2, 2) });
        Size = new(TextWidth + IconRoom + 68, 124);
    }

    protected override void Update()
    {
        // Position is the middle, so half of the 700 by 124 size is added to keep the edges 28
        // inside the screen.
        var screen = App.Screen.Visible.Grow(-Edge);
        (Position, Opacity) = (new Vector2(screen.Left, screen.Bottom) + Size / 2, scene.CanWalk ? 1 : 0);
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Pill(Size), Vector2.Zero);
        // The icon's middle comes to x = 62 - 350 = -288; its own centre is subtracted at the same
        // 0.6 scale, or it would sit off that point.
        painter.Draw(icon, new Vector2(62 - Size.X / 2, 2) - icon.Bounds.Center * 0.6f, 0.6f);
    }
}
