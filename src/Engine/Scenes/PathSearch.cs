namespace Tirovan.Engine;

/// <summary>Finds the shortest way over a net of cells. Its memory is used again by every search.</summary>
internal sealed class PathSearch(int width, int height, byte[] blocked, bool[] paved)
{
    private const int Straight = 10, Diagonal = 14, OffRoad = 3;
    private readonly int[] cost = new int[width * height];
    private readonly int[] before = new int[width * height];
    // Cells of older searches count as never seen
    private readonly int[] seenIn = new int[width * height];
    private readonly PriorityQueue<int, int> open = new();
    private int searches;

    public List<(int X, int Y)> Corners { get; } = [];

    /// <summary>True when the way leads to the goal; otherwise it ends as near to it as one can get.</summary>
    public bool Run(int fromX, int fromY, int toX, int toY, bool onPaths)
    {
        int start = fromY * width + fromX, goal = toY * width + toX, nearest = start;
        searches++;
        open.Clear();
        Reach(start, 0, -1);
        open.Enqueue(start, Guess(start, toX, toY));
        var nearestGuess = int.MaxValue;
        while (open.TryDequeue(out var cell, out var estimate))
        {
            if (cell == goal)
            {
                nearest = goal;
                break;
            }
            var guess = Guess(cell, toX, toY);
            if (estimate > cost[cell] + guess) continue;
            if (guess < nearestGuess) (nearest, nearestGuess) = (cell, guess);
            Spread(cell, toX, toY, onPaths);
        }
        Straighten(nearest, onPaths);
        return nearest == goal;
    }

    private void Spread(int cell, int toX, int toY, bool onPaths)
    {
        int x = cell % width, y = cell / width;
        for (var dy = -1; dy <= 1; dy++)
        for (var dx = -1; dx <= 1; dx++)
        {
            if ((dx == 0 && dy == 0) || !Free(x + dx, y + dy)) continue;
            // A diagonal step needs free cells on both sides, so that walkers do not cut through corners
            if (dx != 0 && dy != 0 && !(Free(x + dx, y) && Free(x, y + dy))) continue;
            var next = cell + dy * width + dx;
            var step = dx != 0 && dy != 0 ? Diagonal : Straight;
            if (onPaths && !paved[next]) step *= OffRoad;
            var total = cost[cell] + step;
            if (seenIn[next] == searches && cost[next] <= total) continue;
            Reach(next, total, cell);
            open.Enqueue(next, total + Guess(next, toX, toY));
        }
    }

    /// <summary>Leaves out every corner that can be cut without touching anything or leaving the road.</summary>
    private void Straighten(int end, bool onPaths)
    {
        Corners.Clear();
        Corners.Add((end % width, end / width));
        var corner = end;
        for (var cell = before[end]; cell >= 0 && before[cell] >= 0; cell = before[cell])
        {
            if (IsClear(corner, before[cell], onPaths)) continue;
            Corners.Add((cell % width, cell / width));
            corner = cell;
        }
        Corners.Reverse();
    }

    private bool IsClear(int from, int to, bool onPaths)
    {
        int x = from % width, y = from / width, tx = to % width, ty = to / width;
        var steps = Math.Max(Math.Abs(tx - x), Math.Abs(ty - y)) * 2;
        for (var i = 0; i <= steps; i++)
        {
            var px = x + (tx - x) * i / (float)steps;
            var py = y + (ty - y) * i / (float)steps;
            int cx = (int)MathF.Round(px), cy = (int)MathF.Round(py);
            if (!Free(cx, cy) || !Free((int)px, (int)py) || !Free((int)MathF.Ceiling(px), (int)MathF.Ceiling(py))) return false;
            if (onPaths && paved[from] && !paved[cy * width + cx]) return false;
        }
        return true;
    }

    private bool Free(int x, int y) => x >= 0 && y >= 0 && x < width && y < height && blocked[y * width + x] == 0;

    private void Reach(int cell, int total, int from) => (cost[cell], before[cell], seenIn[cell]) = (total, from, searches);

    private int Guess(int cell, int toX, int toY)
    {
        int dx = Math.Abs(cell % width - toX), dy = Math.Abs(cell / width - toY);
        return Straight * Math.Max(dx, dy) + (Diagonal - Straight) * Math.Min(dx, dy);
    }
}
