namespace CoreGame;

/// <summary>One part of a message in its bubble. The player's own stand on the right.</summary>
public sealed class ChatBubble : Widget
{
    public const float Face = 112;
    private const float Margin = 30, Tip = 26, Edge = 6, PopSeconds = 0.22f;
    private readonly Widget bubble;

    /// <summary>Only the first of several bubbles in a row has a face, and a tip that points at it.</summary>
    public ChatBubble(float width, Stack content, bool isOwn, SenderFace? face)
    {
        content.Arrange();
        var size = content.Size + new Vector2(Margin * 2, Margin * 1.4f);
        Size = new(width, Math.Max(size.Y, face == null ? 0 : Face) + Edge * 2);
        var side = isOwn ? 1 : -1;
        bubble = Add(new Widget { Position = new(side * (width / 2 - Edge - Face - Tip - size.X / 2), Size.Y / 2 - Edge - size.Y / 2) });
        var shape = Shape(size, isOwn ? Palette.Get("sun1").Mix(Style.White, 0.55f) : Style.White, face == null ? 0 : side);
        bubble.Add(new Image(shape) { Size = shape.Bounds.Size });
        bubble.Add(content);
        if (face != null) Add(face).Position = new(side * (width / 2 - Edge - Face / 2), Size.Y / 2 - Edge - Face / 2);
    }

    /// <summary>The width that the content of a bubble can have.</summary>
    public static float RoomIn(float width) => width - Edge - Face - Tip - Margin * 2 - 40;

    /// <summary>Shows the bubble with a short animation. With a growing `delay`, the bubbles of a message appear one after the
    /// other.</summary>
    public void Pop(float delay)
    {
        bubble.Opacity = 0;
        App.Tweens.Run(bubble, -delay / PopSeconds, 1, delay + PopSeconds, share =>
            (bubble.Opacity, bubble.Scale) = (Math.Clamp(share * 2, 0, 1), 0.9f + 0.1f * Ease.OutBack(Math.Max(0, share))), share => share);
    }

    private static Picture Shape(Vector2 size, Color color, int side) =>
        Picture.Record(Rect.Around(Vector2.Zero, size).Grow(Tip), painter => PaintShape(painter, size, color, side));

    private static void PaintShape(Painter painter, Vector2 size, Color color, int side)
    {
        painter.Fill(Rect.Around(new(0, -5), size), Style.Shadow.Fade(0.16f), 28);
        painter.Fill(Rect.Around(Vector2.Zero, size), color, 28);
        if (side == 0) return;
        var (x, y) = (side * (size.X / 2 - 2), 30 - size.Y / 2);
        painter.Path(FormattableString.Invariant($"M{x} {y}l{side * 20} 12L{x} {y + 30}Z"), color);
    }
}
