/*
 * Keeps five slots for leaves: Frame puts a new leaf into a free one, and Draw works out its fall
 * from its start time. A slot is free again once its leaf is older than Seconds, so nothing has to
 * be removed.
 */
namespace CoreGame;

/// <summary>Now and then the wind takes a leaf from a tree and carries it a little way.</summary>
public sealed class Leaves(IReadOnlyList<Vector2> crowns) : Visual
{
    private const float Seconds = 5;
    private readonly Picture picture = Picture.Load("art/life/leaf.svg");
    private readonly (Vector2 From, double Start)[] falling = new (Vector2, double)[5];
    private double next;

    public override Rect Bounds => Scene.Camera.View;

    public override void Created()
    {
        Lift = 90;
        // A start this far back makes the slots count as free from the beginning.
        Array.Fill(falling, (default, -Seconds));
    }

    public override void Frame()
    {
        if (App.Time.Seconds < next) return;
        // The wait is set before the view is checked, so a tree out of sight uses up its turn.
        next = App.Time.Seconds + 0.6 + App.Random.NextSingle() * 1.2;
        var crown = crowns[App.Random.Next(crowns.Count)];
        if (!Scene.Camera.View.Contains(crown)) return;
        foreach (ref var leaf in falling.AsSpan())
            if (App.Time.Seconds - leaf.Start > Seconds)
            {
                leaf = (crown + new Vector2(App.Random.NextSingle() - 0.5f, 0), App.Time.Seconds);
                return;
            }
    }

    public override void Draw(Painter painter)
    {
        foreach (var (from, start) in falling)
        {
            var age = (float)(App.Time.Seconds - start);
            if (age > Seconds) continue;
            // The leaf falls to the foot of the tree, lies there and fades
            var fall = Math.Min(age / 3.5f, 1);
            var at = from + new Vector2(fall * 1.8f + MathF.Sin(fall * 9) * 0.3f, -fall * 2.2f);
            // Fully visible up to an age of 4 and gone at 5, while the fall itself ends at 3.5.
            painter.Push(at, opacity: Math.Clamp(Seconds - age, 0, 1));
            painter.Turn(MathF.Sin(fall * 9) * 50 + from.X * 40);
            painter.DrawInWorld(picture, Vector2.Zero);
            painter.Pop();
        }
    }
}
