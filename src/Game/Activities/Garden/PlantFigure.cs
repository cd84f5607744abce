/*
 * Draws the plant of a garden place out in the scene, from the look that gardenSlotObject hands
 * over on each redraw. Without a look or a plant picture the bounds are empty and nothing is
 * painted, not even weeds.
 */
namespace CoreGame;

/// <summary>The plant at a garden place of a scene. A drop above it shows that it needs water.</summary>
public sealed class PlantFigure(float size) : Visual
{
    private static readonly Picture drop = Icons.Get("drop");

    public PlotLook? Look { get; set; }
    public bool IsThirsty { get; set; }

    /// <summary>
    /// The extra 0.9 above the plant leaves room for the drop, which floats around 0.62 above it.
    /// </summary>
    public override Rect Bounds => Look?.Plant == null ? Rect.None : new Rect(-1.5f, -0.2f, 1.5f, Look.Height * size + 0.9f).Move(Position);

    public override void Created() => Lift = 0.01f;

    public override void Draw(Painter painter)
    {
        if (Look is not { Plant: { } plant } look) return;
        var soil = Position + look.Soil * size;
        painter.Push(soil);
        painter.Turn(look.Lean(Position.X));
        painter.DrawInWorld(plant, Vector2.Zero, size * look.PlantSize);
        painter.Pop();
        // Painted after Pop, so the weeds stay upright while the plant leans.
        if (look.Weeds != null) painter.DrawInWorld(look.Weeds, soil, size);
        if (!IsThirsty) return;
        var height = look.Height * size + 0.62f + MathF.Sin((float)App.Time.Seconds * 3 + Position.X) * 0.05f;
        painter.DrawInWorld(drop, Position + new Vector2(0.2f, height), 0.45f);
    }
}
