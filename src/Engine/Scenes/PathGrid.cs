using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Where one can walk: a fine net over the ground, with ways around whatever stands there.</summary>
public sealed class PathGrid
{
    public const float Cell = 0.2f;
    private readonly Rect area;
    private readonly int width, height;
    // How many things block a cell; it is free again when the last of them is gone
    private readonly byte[] blocked;
    private readonly bool[] paved, wet;
    private readonly byte[] bridges;
    private readonly PathSearch search;

    public PathGrid(Rect area)
    {
        this.area = area;
        (width, height) = ((int)MathF.Round(area.Width / Cell) + 1, (int)MathF.Round(area.Height / Cell) + 1);
        (blocked, bridges) = (new byte[width * height], new byte[width * height]);
        (paved, wet) = (new bool[width * height], new bool[width * height]);
        search = new(width, height, blocked, paved);
    }

    public void Block(Rect box) => Fill(Around(box), i => blocked[i]++);
    public void Unblock(Rect box) => Fill(Around(box), i => blocked[i]--);
    public void Block(Curve curve) => Fill(curve, i => blocked[i]++);

    /// <summary>Water is in the way until a bridge leads across.</summary>
    public void Flood(Curve curve) => Fill(curve, i =>
    {
        if (!wet[i]) blocked[i]++;
        wet[i] = true;
    });

    public void Bridge(Rect box) => Fill(box, i =>
    {
        if (wet[i] && bridges[i]++ == 0) blocked[i]--;
    });

    public void Unbridge(Rect box) => Fill(box, i =>
    {
        if (wet[i] && --bridges[i] == 0) blocked[i]++;
    });

    /// <summary>People who are not in a hurry keep to these ways.</summary>
    public void Pave(Curve curve) => Fill(curve, i => paved[i] = true);

    public bool IsBlocked(Vector2 point) =>
        Index(point) is var (x, y) && (x < 0 || y < 0 || x >= width || y >= height || blocked[y * width + x] > 0);

    /// <summary>The free place that is nearest to a point.</summary>
    public Vector2 Nearest(Vector2 point)
    {
        if (!IsBlocked(point)) return point;
        var (cx, cy) = Index(area.Clamp(point));
        for (var ring = 0; ring < Math.Max(width, height); ring++)
        {
            var best = (Distance: float.MaxValue, At: point);
            for (var y = cy - ring; y <= cy + ring; y++)
            for (var x = cx - ring; x <= cx + ring; x += Math.Abs(y - cy) == ring ? 1 : Math.Max(1, ring * 2))
            {
                if (x < 0 || y < 0 || x >= width || y >= height || blocked[y * width + x] > 0) continue;
                var distance = Vector2.DistanceSquared(Center(x, y), point);
                if (distance < best.Distance) best = (distance, Center(x, y));
            }
            if (best.Distance < float.MaxValue) return best.At;
        }
        return point;
    }

    /// <summary>Fills the list with the corners of a way, the goal last.
    /// False when none leads there: it then ends as near as one can get.</summary>
    public bool FindPath(Vector2 from, Vector2 to, List<Vector2> path, bool onPaths = false)
    {
        path.Clear();
        var (start, goal) = (Nearest(from), Nearest(to));
        var (sx, sy) = Index(start);
        var (gx, gy) = Index(goal);
        var arrived = search.Run(sx, sy, gx, gy, onPaths);
        foreach (var (x, y) in search.Corners)
            path.Add(Center(x, y));
        if (arrived && path.Count > 0) path[^1] = goal;
        return arrived;
    }

    private (int X, int Y) Index(Vector2 point) =>
        ((int)MathF.Round((point.X - area.Left) / Cell), (int)MathF.Round((point.Y - area.Bottom) / Cell));

    private Vector2 Center(int x, int y) => new(area.Left + x * Cell, area.Bottom + y * Cell);

    /// <summary>The box of a thing on the grid. It is larger by half a person, since a walker counts as a single point.</summary>
    private static Rect Around(Rect box) => new(box.Left - 0.22f, box.Bottom - 0.13f, box.Right + 0.22f, box.Top + 0.13f);

    private void Fill(Rect box, Action<int> change)
    {
        var (left, bottom) = Index(new(box.Left, box.Bottom));
        var (right, top) = Index(new(box.Right, box.Top));
        for (var y = Math.Max(0, bottom); y < Math.Min(height, top); y++)
        for (var x = Math.Max(0, left); x < Math.Min(width, right); x++)
            change(y * width + x);
    }

    private void Fill(Curve curve, Action<int> change)
    {
        var b = curve.Bounds;
        var (left, bottom) = Index(new(b.Left, b.Bottom));
        var (right, top) = Index(new(b.Right, b.Top));
        for (var y = Math.Max(0, bottom); y <= Math.Min(height - 1, top); y++)
        for (var x = Math.Max(0, left); x <= Math.Min(width - 1, right); x++)
            if (curve.Contains(Center(x, y))) change(y * width + x);
    }
}
