using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Walks over the scene's path grid, by itself to a place or wherever it is pushed. It never enters blocked ground.</summary>
public sealed class Walker : Component
{
    private const float LongestStep = 0.1f, MostAside = 0.8f;
    private readonly List<Vector2> path = [];
    private int next;
    private Vector2 push;
    private bool stepsAside;

    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 3;
    /// <summary>Which way the walker looks.</summary>
    public Vector2 Heading { get; set; } = new(0, -1);
    public bool IsWalking { get; private set; }
    /// <summary>True while the walker is on its way to a place.</summary>
    public bool HasGoal => next < path.Count;
    public Vector2 Goal => HasGoal ? path[^1] : Position;
    /// <summary>True while the walker stands still but keeps its goal for later.</summary>
    public bool IsFrozen { get; set; }
    /// <summary>Prefers roads and footpaths to the shortest way.</summary>
    public bool KeepsToPaths { get; set; }

    /// <summary>Called when the walker has reached its goal, but not when it gives up the way.</summary>
    public event Action? Arrived;

    /// <summary>Sets out for a place. Returns false when no way leads there; the walker then goes as near as it can.</summary>
    public bool GoTo(Vector2 place)
    {
        next = 0;
        if (Scene.Paths is { } grid) return grid.FindPath(Position, place, path, KeepsToPaths);
        path.Clear();
        path.Add(place);
        return true;
    }

    /// <summary>Walks in a direction for one frame and forgets its goal, as when a key is held. With `stepsAside` a post or a corner does not
    /// stop it.</summary>
    public void Push(Vector2 direction, bool stepsAside = false)
    {
        (push, this.stepsAside) = (direction, stepsAside);
        if (direction != Vector2.Zero) Stop();
    }

    public void Stop()
    {
        path.Clear();
        next = 0;
    }

    public override void Frame()
    {
        var before = Position;
        for (var way = IsFrozen ? 0 : Speed * App.Time.Delta; way > 1e-5f; way -= LongestStep)
        {
            var step = Math.Min(way, LongestStep);
            if (push != Vector2.Zero) Slide(push, step);
            else if (HasGoal) Follow(step);
            else break;
        }
        IsWalking = Vector2.DistanceSquared(before, Position) > 1e-8f;
        push = Vector2.Zero;
    }

    private void Follow(float step)
    {
        var way = path[next] - Position;
        var distance = way.Length();
        if (distance > step)
        {
            Heading = way / distance;
            Position += Heading * step;
            return;
        }
        Position = path[next++];
        if (!HasGoal) Arrived?.Invoke();
    }

    /// <summary>Takes a step straight ahead, or along the edge of an obstacle.</summary>
    private void Slide(Vector2 direction, float step)
    {
        Heading = direction;
        // A found path may touch a blocked corner; the walker must not go on into it from there
        Position = Scene.Paths?.Nearest(Position) ?? Position;
        ReadOnlySpan<float> turns = [0, 25, -25, 50, -50, 75, -75];
        foreach (var turn in turns)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            var way = new Vector2(direction.X * cos - direction.Y * sin, direction.X * sin + direction.Y * cos);
            var to = Position + way * step * cos;
            if (Scene.Paths is { } grid && grid.IsBlocked(to)) continue;
            Position = to;
            return;
        }
        if (stepsAside) Position += Aside(direction) * step;
    }

    /// <summary>The nearer way aside that soon leads on ahead; zero when there is none.</summary>
    private Vector2 Aside(Vector2 direction)
    {
        var (nearest, best) = (MostAside, Vector2.Zero);
        var left = new Vector2(-direction.Y, direction.X);
        foreach (var way in (ReadOnlySpan<Vector2>)[left, -left])
            for (var far = PathGrid.Cell / 2; far < nearest && !Scene.Paths!.IsBlocked(Position + way * far); far += PathGrid.Cell / 2)
                if (!Scene.Paths.IsBlocked(Position + way * far + direction * PathGrid.Cell)) (nearest, best) = (far, way);
        return best;
    }
}
