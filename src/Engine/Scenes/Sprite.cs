/*
 * Turns position, offset, scale and mirroring into a world box and into a drawing call, so a
 * change to how one of them uses these values must be made in the other as well.
 */
using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A picture that stands in the world with its origin at the entity's place.</summary>
public class Sprite(Picture? picture) : Visual
{
    public Picture? Picture { get; set; } = picture;
    public Vector2 Offset { get; set; }
    public float Scale { get; set; } = 1;
    public float Alpha { get; set; } = 1;
    public bool Mirrored { get; set; }
    public bool Visible { get; set; } = true;

    public override Rect Bounds
    {
        get
        {
            if (Picture == null || !Visible) return new Rect(0, 0, 0, 0).Move(Position);
            var b = Picture.Bounds;
            var size = Scale / Painter.DrawingUnits;
            // Mirroring negates and swaps the sides, so that left stays below right: a picture
            // from -2 to 6 covers -6 to 2.
            var box = Mirrored ? new Rect(-b.Right * size, b.Bottom * size, -b.Left * size, b.Top * size)
                : new Rect(b.Left * size, b.Bottom * size, b.Right * size, b.Top * size);
            return box.Move(Position + Offset);
        }
    }

    public override void Draw(Painter painter)
    {
        if (Picture != null && Visible && Alpha > 0)
            painter.DrawInWorld(Picture, Position + Offset, Scale, Mirrored, Alpha);
    }
}
