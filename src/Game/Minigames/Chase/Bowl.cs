/*
 * Draws a bowl of rice at the hands of the PersonFigure on its own entity, which must exist before
 * Created runs. The figure's facing then shifts the bowl sideways and sets its Lift.
 */
namespace CoreGame;

/// <summary>The rice that the father carries before him.</summary>
public sealed class Bowl : Visual
{
    private const float Size = 0.5f;
    private readonly Picture rice = Icons.Item(itemLibrary.Get(ItemEnum.Nasi));
    private PersonFigure carrier = null!;

    public override Rect Bounds => new Rect(-0.8f, 0.2f, 0.8f, 1.2f).Move(Position);

    public override void Created() => (carrier = Entity.Get<PersonFigure>()!).Pose = "carry";

    public override void LateFrame() => Lift = carrier.Facing == Direction.back ? -0.02f : 0.02f;

    public override void Draw(Painter painter)
    {
        var side = carrier.Facing switch { Direction.left => -0.36f, Direction.right => 0.36f, _ => 0 };
        // Makes the rice 0.5 world units wide, whatever the width of its picture.
        var scale = Size * Painter.DrawingUnits / rice.Bounds.Width;
        painter.DrawInWorld(rice, Position + new Vector2(side, 0.66f) - rice.Bounds.Center * scale / Painter.DrawingUnits, scale);
    }
}
