namespace CoreGame;

/// <summary>The picture beside a message: the sender's portrait, or the app's own picture when he has none.</summary>
public sealed class SenderFace : Image
{
    public SenderFace(string look, float width, expressionOption expression = expressionOption.Normal)
        : base(look.Length > 0 ? PortraitArt.Icon(look, expression) : Icons.Get("app-messages")) => Size = new(width);

    protected override void Paint(Painter painter)
    {
        painter.Fill(Box.Grow(4), Style.White, Size.X * 0.18f + 4);
        base.Paint(painter);
    }
}
