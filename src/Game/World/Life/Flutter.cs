/*
 * Flies one leg after another between two points; when a leg's time is over, Frame draws the next
 * flower from the list, which must not be empty.
 */
namespace CoreGame;

/// Flies in loops from flower to flower, by day only.
public sealed class Flutter(PersonFigure figure, IReadOnlyList<Vector2> flowers) : Component
{
    private Vector2 from, to;
    private double start;
    private float seconds = 0.1f;

    public override void Created()
    {
        (figure.IsWalking, figure.Speed, figure.Lift) = (true, 0.9f, 1);
        from = to = Position;
    }

    public override void Frame()
    {
        figure.Visible = !Scene.View.Scenery.Light.LampsOn;
        var share = (float)(App.Time.Seconds - start) / seconds;
        if (share >= 1)
        {
            (from, to) = (to, flowers[App.Random.Next(flowers.Count)]);
            // A flower 10 units off only gives the heading: this leg ends after 3.
            if (Vector2.Distance(from, to) > 7) to = from + (to - from) * 0.3f;
            (start, seconds, share) = (App.Time.Seconds, 1 + Vector2.Distance(from, to) / 1.4f, 0);
        }
        var loop = share * MathF.Tau;
        // Both sines are 0 at either end of a leg, so the next one begins where this one ended.
        Position = Vector2.Lerp(from, to, Ease.InOutQuad(share)) + new Vector2(MathF.Sin(loop * 2) * 0.3f, MathF.Sin(loop) * 0.5f + 0.5f);
        figure.Facing = to.X < from.X ? Direction.left : Direction.right;
    }
}
