namespace CoreGame;

/// <summary>The drawing of what hangs on the hook. It is a shadow at first, and gets its colours as it comes nearer.</summary>
public sealed class FishFigure(Picture drawing, float size) : Visual
{
    private const int Tints = 10;
    private static readonly Color deep = Palette.Get("indigo3");
    private float beat, side = 1;

    public float Heading { get; set; }
    /// <summary>How hard the fish swims, from 0 at rest to 1.</summary>
    public float Effort { get; set; }
    /// <summary>How clearly the fish is seen, from 0 for a shadow to 1 for its full colours.</summary>
    public float Seen { get; set; }
    public Vector2 Mouth => Position + new Vector2(side * MathF.Cos(Tilt), MathF.Sin(Tilt)) * size * 0.42f;

    public override Rect Bounds => Rect.Around(Position, new(size * 1.6f));
    private float Tilt => MathF.Sin(Heading) * 0.9f + MathF.Sin(beat) * (0.05f + Effort * 0.2f);

    /// <summary>The drawing of a fish in the water. Some items show the fish in a jar; they have a second drawing without it.</summary>
    public static Picture Swimming(InventoryItemBase fish)
    {
        var free = $"art/life/fish/{(ItemEnum)fish.libraryIndex}.svg";
        return Assets.Exists(free) ? Picture.Load(free) : Icons.Item(fish);
    }

    public override void Created() => (Shines, NeverHidden, Lift) = (true, true, 40);

    public override void Frame()
    {
        beat += App.Time.Delta * (5 + Effort * 24);
        // The fish turns round, so that it does not swim on its back
        side = float.Lerp(side, MathF.Cos(Heading) < 0 ? -1 : 1, Math.Min(1, App.Time.Delta * 16));
    }

    public override void Draw(Painter painter)
    {
        var stretch = 1 + MathF.Cos(beat * 2) * Effort * 0.07f;
        painter.Push(Matrix3x2.CreateScale(stretch, 1 / stretch) * Matrix3x2.CreateRotation(-Tilt) * Matrix3x2.CreateScale(-side, 1)
            * Matrix3x2.CreateTranslation(Position));
        var scale = size / drawing.Bounds.Width;
        // Each tint is painted once and then kept, so there are only a few of them
        var tint = deep.Mix(Color.White, MathF.Round(Seen * Tints) / Tints);
        painter.Draw(drawing, -drawing.Bounds.Center * scale, scale, tint: tint);
        painter.Pop();
    }
}
