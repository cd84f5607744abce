using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Scenery that passes by, as behind the window of a train. It begins anew where it ends.</summary>
public sealed class PassingScenery(float length) : Visual
{
    private const float Margin = 20;
    private Rect box = Rect.None;
    private float passed, step;

    /// <summary>Below this height the scenery is hidden by something else.</summary>
    public float HiddenBelow { get; set; } = float.NegativeInfinity;
    public Scenery Scenery { get; } = new() { SeeThrough = true };
    public override Rect Bounds => Scene.Camera.View;

    /// <summary>How far the scenery has moved so far, also between the fixed steps.</summary>
    private float Passed => (passed + step * App.Time.BetweenSteps) % length;

    public override void Created() => Shines = true;

    public void Add(Still still)
    {
        // A piece that reaches over one end is also seen at the other end
        for (var round = -1; round <= 2; round++)
        {
            var copy = still.Moved(new(round * length, 0));
            if (copy.Bounds.Right < -Margin || copy.Bounds.Left > length * 2 + Margin) continue;
            Scenery.Add(copy);
            box = box.Union(copy.Bounds);
        }
    }

    /// <summary>Moves the scenery to the left. To be called in every fixed step.</summary>
    public void Pass(float by) => (passed, step) = ((passed + by) % length, by);

    /// <summary>Where a place of the scenery is seen now. What has left on one side comes back on the other.</summary>
    public float PlaceOf(float x)
    {
        var start = Scene.Camera.View.Left;
        var ahead = (x - Passed + Margin / 4) % length;
        return start - Margin / 4 + (ahead < 0 ? ahead + length : ahead);
    }

    public override void Draw(Painter painter)
    {
        var (view, start) = (Scene.Camera.View, Passed);
        painter.Push(new Vector2(view.Left - start, 0));
        var seen = view.Move(new(start - view.Left, 0));
        var area = seen with { Bottom = Math.Max(Math.Max(seen.Bottom, box.Bottom), HiddenBelow), Top = Math.Min(seen.Top, box.Top) };
        // Nothing is drawn above the highest piece
        painter.Clip(area);
        Scenery.Draw(painter, area, []);
        painter.Pop();
    }

    protected override void Ended() => Scenery.Close();
}
