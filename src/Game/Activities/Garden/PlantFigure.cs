namespace CoreGame;

/// What grows at a garden place of the world. A drop above it asks for water.
public sealed class PlantFigure : Visual
{
    public const float Size = 1.3f;
    private static readonly Picture drop = Icons.Get("drop");

    public PlotLook? Look { get; set; }
    public bool IsThirsty { get; set; }

    public override Rect Bounds => Look?.Plant == null ? Rect.None : new Rect(-1.3f, -0.2f, 1.3f, Look.Height * Size + 0.9f).Move(Position);

    public override void Created() => Lift = 0.01f;

    public override void Draw(Painter painter)
    {
        if (Look is not { Plant: { } plant } look) return;
        var soil = Position + look.Soil * Size;
        painter.Push(soil);
        painter.Turn(look.Lean(Position.X));
        painter.DrawInWorld(plant, Vector2.Zero, Size * look.PlantSize);
        painter.Pop();
        if (look.Weeds != null) painter.DrawInWorld(look.Weeds, soil, Size);
        if (!IsThirsty) return;
        var height = look.Height * Size + 0.62f + MathF.Sin((float)App.Time.Seconds * 3 + Position.X) * 0.05f;
        painter.DrawInWorld(drop, Position + new Vector2(0.2f, height), 0.45f);
    }
}
