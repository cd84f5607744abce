using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Places its visible children one after the other and is as large as they need.</summary>
public class Stack(bool vertical, float gap) : Widget
{
    public float Gap { get; set; } = gap;
    /// <summary>Where children stand that are narrower than the widest: -1 left or below, 0 in the middle, 1 right or above.</summary>
    public float Side { get; set; }

    /// <summary>Gives the children their places. This also happens in every frame; call it when the sizes are needed at once.</summary>
    public void Arrange()
    {
        float length = -Gap, breadth = 0;
        for (var i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            if (!child.Visible) continue;
            if (child is Stack inner) inner.Arrange();
            var size = SizeOf(child);
            length += (vertical ? size.Y : size.X) + Gap;
            breadth = Math.Max(breadth, vertical ? size.X : size.Y);
        }
        length = Math.Max(0, length);
        Size = vertical ? new(breadth, length) : new(length, breadth);
        var at = vertical ? length / 2 : -length / 2;
        for (var i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            if (!child.Visible) continue;
            var size = SizeOf(child);
            child.Position = vertical
                ? new(Side * (breadth - size.X) / 2, at - size.Y / 2)
                : new(at + size.X / 2, Side * (breadth - size.Y) / 2);
            // A label without a box is placed by the end at which its text starts
            if (child is Label { Size.X: 0, Style.Align: not TextAlign.Center and var align })
                child.Position += new Vector2(align == TextAlign.Left ? -size.X / 2 : size.X / 2, 0);
            at += vertical ? -size.Y - Gap : size.X + Gap;
        }
    }

    protected override void Update() => Arrange();

    /// <summary>A label without a box counts as large as its text.</summary>
    private static Vector2 SizeOf(Widget child)
    {
        if (child is Label { Text.Length: > 0 } label)
            return new(child.Size.X > 0 ? child.Size.X : label.Layout.Size.X, child.Size.Y > 0 ? child.Size.Y : label.Layout.Size.Y);
        return child.Size;
    }
}

public class Row(float gap = 12) : Stack(vertical: false, gap);

public class Column(float gap = 12) : Stack(vertical: true, gap);
