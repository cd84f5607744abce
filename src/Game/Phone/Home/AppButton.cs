/*
 * Draws an app's tile and name over a base button that opens a popup, with the tile set above the
 * middle to leave room for the name.
 */
namespace CoreGame;

/// <summary>An app on the phone's first page: a coloured tile with its name below. One that cannot be used now is pale.</summary>
public sealed class AppButton : PopupCallerBtn
{
    private const float Tile = 132;
    private static readonly Vector2 middle = new(0, 26);
    private static readonly TextStyle nameStyle =
        new(30, FontWeight.ExtraBold, Style.White, TextAlign.Center) { LineHeight = 1, MaxLines = 1 };
    private readonly string family;
    private readonly Label name;

    public AppButton(string icon, string family, popupName popup, string text) : base(icon, popup, Tile)
    {
        this.family = family;
        // This gives 226 by 184. The tile's top edge, at 26 + 66 = 92, just meets the upper
        // border.
        Size = new(Tile + 94, Tile + 52);
        Drawing.Size = new(Tile * 0.68f);
        // The name is added after this loop, so only the children made by the base move up with
        // the tile.
        foreach (var child in Children) child.Position += middle;
        name = Add(new Label(text, nameStyle) { Size = new(Size.X, 40), Position = new(0, -66) });
    }

    protected override void Paint(Painter painter)
    {
        (Drawing.Opacity, name.Opacity) = Enabled ? (1, 1) : (0.38f, 0.6f);
        painter.Push(ContentOffset, opacity: Drawing.Opacity);
        painter.Draw(Shapes.AppTile(new(Tile), family, IsHovered && CanClick), middle);
        painter.Pop();
    }

    protected override void PaintFocus(Painter painter) => PaintFocus(painter, Rect.Around(middle, new(Tile + 14)), 40);
}
