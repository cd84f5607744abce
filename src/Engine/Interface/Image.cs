namespace Tirovan.Engine;

/// <summary>A picture, as large as its box allows.</summary>
public class Image(Picture? picture) : Widget
{
    public Picture? Picture { get; set; } = picture;
    public Color Tint { get; set; } = Color.White;
    /// <summary>How much of the picture is shown, from the bottom up.</summary>
    public float FillAmount { get; set; } = 1;
    public bool Mirrored { get; set; }

    protected override void Paint(Painter painter)
    {
        if (Picture is not { } picture || FillAmount <= 0) return;
        var bounds = picture.Bounds;
        var scale = Math.Min(Size.X / bounds.Width, Size.Y / bounds.Height);
        var middle = bounds.Center * scale;
        if (Mirrored) middle.X = -middle.X;
        if (FillAmount < 1)
        {
            painter.Push();
            painter.Clip(Box with { Top = Box.Bottom + Size.Y * FillAmount });
        }
        painter.Draw(picture, -middle, scale, Mirrored, Tint.A / 255f, Tint with { A = 255 });
        if (FillAmount < 1) painter.Pop();
    }
}
