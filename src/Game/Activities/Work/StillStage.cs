using Mainmenu;

namespace CoreGame;

/// <summary>All that stands still behind somebody who works in a room, from the sky outside to his furniture.
/// It is painted only when its light changes.</summary>
internal sealed class StillStage(Sky sky, params IEnumerable<Visual> others) : Visual
{
    private readonly Visual[] parts = [sky, .. others];
    private Imprint<(dayPart, float)>? seen;

    public override Rect Bounds => Scene.Camera.View;

    public override void Created()
    {
        (Lift, seen) = (sky.Lift, new(Paint));
        foreach (var part in parts) part.Enabled = false;
    }

    public override void Draw(Painter painter) => seen!.Draw(painter, Bounds, sky.Light);

    protected override void Ended() => seen?.Dispose();

    private void Paint(Painter painter, (dayPart, float) light)
    {
        foreach (var part in parts)
        {
            painter.Light = part.Shines ? Color.White : Scene.View.Scenery.Light.Sky;
            part.Draw(painter);
        }
    }
}
