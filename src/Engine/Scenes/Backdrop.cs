using System.Numerics;
using SkiaSharp;
using TileRange = (int Left, int Top, int Right, int Bottom);

namespace Tirovan.Engine;

/// <summary>The scenery in one light, painted in square tiles around the place where the camera is.</summary>
internal sealed class Backdrop(SceneLight light, float density, Rect? litArea, bool seeThrough) : IDisposable
{
    private const int Size = 512;
    private const int Ahead = 1, AtOnce = 3;
    private const float FrameSeconds = 0.3f;
    private readonly Dictionary<(int X, int Y), Tile> tiles = [];
    private readonly Dictionary<Still, Cutout> cutouts = [];
    private readonly SKPaint paint = new();
    private int working;
    private bool disposed;

    public float Density => density;
    public SceneLight Light => light;

    private sealed class Tile
    {
        public SKImage[] Frames = [];
        public bool Stale = true, Working;
        /// <summary>True while the frames still show what stood there before the last change.</summary>
        public bool Outdated;
    }

    /// <summary>Paints at once, on all processors, what the first picture needs:
    /// the view, and the pieces that stand in front of figures.</summary>
    public void Begin(Rect view, Still[] order, Still[] covering)
    {
        Paint(order, [Covered(view, 0), .. covering.Select(still => Covered(still.Bounds, 0))]);
        Parallel.ForEach(covering, still =>
        {
            var cutout = Cut(still);
            lock (cutouts) cutouts[still] = cutout;
        });
    }

    /// <summary>Draws what can be seen. What is not painted yet is painted now, on all processors.</summary>
    public void Draw(Painter painter, Rect view, Still[] order, float opacity)
    {
        var area = Covered(view, 0);
        Paint(order, area);
        paint.Color = SKColors.White.WithAlpha((byte)(opacity * 255));
        var canvas = painter.Canvas;
        var place = canvas.TotalMatrix;
        var scale = place.ScaleX / density;
        canvas.Save();
        canvas.ResetMatrix();
        for (var y = area.Top; y <= area.Bottom; y++)
        for (var x = area.Left; x <= area.Right; x++)
        {
            var frames = tiles[(x, y)].Frames;
            var image = frames[(int)(App.Time.Seconds / FrameSeconds) % frames.Length];
            if (Math.Abs(scale - 1) < 0.0001f)
                canvas.DrawImage(
                    image, MathF.Round(place.TransX) + x * Size, MathF.Round(place.TransY) + y * Size, SKSamplingOptions.Default, paint);
            else
                canvas.DrawImage(image, new SKRect(
                    MathF.Round(place.TransX + x * Size * scale), MathF.Round(place.TransY + y * Size * scale),
                    MathF.Round(place.TransX + (x + 1) * Size * scale), MathF.Round(place.TransY + (y + 1) * Size * scale)),
                    new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
        canvas.Restore();
    }

    /// <summary>Paints in the background what the camera may see next, and drops what lies far away.</summary>
    public void Prepare(Rect view, Still[] order)
    {
        // Tiles in view come first, then those around them
        if (Work(Covered(view, 0), order) && Work(Covered(view, Ahead), order)) Drop(Covered(view, Ahead));
    }

    /// <summary>Returns true when all tiles in view are painted, and otherwise starts to paint the others.</summary>
    public bool IsReady(Rect view, Still[] order)
    {
        var area = Covered(view, 0);
        Work(area, order);
        return IsPainted(area);
    }

    public void Forget(Rect area)
    {
        var covered = Covered(area, 0);
        foreach (var (at, tile) in tiles)
            if (Holds(covered, at)) tile.Stale = tile.Outdated = true;
        ForgetCutouts(area);
    }

    private void ForgetCutouts(Rect area)
    {
        foreach (var (still, cutout) in cutouts)
            if (still.Bounds.Overlaps(area))
            {
                cutout.Dispose();
                cutouts.Remove(still);
            }
    }

    /// <summary>Draws a piece of scenery again, over a figure that stands behind it.
    /// Returns true when the middle of the figure's box is hidden.</summary>
    public bool Cover(Painter painter, Still still, Still[] order, Rect box, float opacity)
    {
        if (!cutouts.TryGetValue(still, out var cutout))
        {
            // The tiles do not show this piece yet, so it cannot be cut out of them
            if (IsOutdated(Covered(box, 0))) return false;
            Paint(order, Covered(still.Bounds, 0));
            cutouts[still] = cutout = Cut(still);
        }
        if (!cutout.Touches(box, density)) return false;
        paint.Color = SKColors.White.WithAlpha((byte)(opacity * 255));
        cutout.Draw(painter, box, paint);
        return cutout.Touches(Rect.Around(box.Center, Vector2.Zero), density);
    }

    private Cutout Cut(Still still)
    {
        var b = still.Bounds;
        var pixels = new SKRectI(
            (int)MathF.Floor(b.Left * density), (int)MathF.Floor(-b.Top * density),
            (int)MathF.Ceiling(b.Right * density), (int)MathF.Ceiling(-b.Bottom * density));
        var area = Covered(b, 0);
        return Cutout.Paint(still, pixels, density, canvas =>
        {
            for (var y = area.Top; y <= area.Bottom; y++)
            for (var x = area.Left; x <= area.Right; x++)
                canvas.DrawImage(tiles[(x, y)].Frames[0], x * Size - pixels.Left, y * Size - pixels.Top, SKSamplingOptions.Default);
        });
    }

    /// <summary>Starts to paint outdated tiles in the background, a few at a time.
    /// Returns true when no tile has to wait for its turn.</summary>
    private bool Work(TileRange area, Still[] order)
    {
        for (var y = area.Top; y <= area.Bottom; y++)
        for (var x = area.Left; x <= area.Right; x++)
        {
            var tile = At(x, y);
            if (!tile.Stale || tile.Working) continue;
            if (working >= AtOnce) return false;
            Begin(x, y, tile, order);
        }
        return true;
    }

    private void Begin(int x, int y, Tile tile, Still[] order)
    {
        (tile.Stale, tile.Working) = (false, true);
        working++;
        Wait.Run(async () =>
        {
            var frames = await Background.Run(
                () => TilePainter.Paint(order, light, density, litArea, seeThrough, Pixels(x, y), still => still.FrameCount));
            working--;
            tile.Working = false;
            if (disposed)
            {
                foreach (var frame in frames) frame.Dispose();
                return;
            }
            Replace(tile, frames);
            if (tile.Outdated) ForgetCutouts(new(x * Size / density, -(y + 1) * Size / density, (x + 1) * Size / density, -y * Size / density));
            tile.Outdated = tile.Stale;
        });
    }

    /// <summary>Paints the tiles in these areas that have no picture yet, and waits for them.</summary>
    private void Paint(Still[] order, params ReadOnlySpan<TileRange> areas)
    {
        HashSet<(int X, int Y)>? missing = null;
        foreach (var area in areas)
            for (var y = area.Top; y <= area.Bottom; y++)
            for (var x = area.Left; x <= area.Right; x++)
                if (At(x, y).Frames.Length == 0) (missing ??= []).Add((x, y));
        if (missing != null) Paint(order, missing);
    }

    /// <summary>Paints only the first frame of each tile. The other frames follow in the background.</summary>
    private void Paint(Still[] order, HashSet<(int X, int Y)> missing) =>
        Parallel.ForEach(missing, at =>
        {
            var tile = tiles[at];
            var moves = false;
            var frames = TilePainter.Paint(order, light, density, litArea, seeThrough, Pixels(at.X, at.Y), still =>
            {
                moves |= still.FrameCount > 1;
                return 1;
            });
            Replace(tile, frames);
            tile.Outdated = false;
            if (!tile.Working) tile.Stale = moves;
        });

    private bool IsPainted(TileRange area)
    {
        var painted = true;
        for (var y = area.Top; y <= area.Bottom; y++)
        for (var x = area.Left; x <= area.Right; x++)
            painted &= At(x, y).Frames.Length > 0;
        return painted;
    }

    private bool IsOutdated(TileRange area)
    {
        foreach (var (at, tile) in tiles)
            if (tile is { Outdated: true, Frames.Length: > 0 } && Holds(area, at)) return true;
        return false;
    }

    private static bool Holds(TileRange area, (int X, int Y) tile) =>
        tile.X >= area.Left && tile.X <= area.Right && tile.Y >= area.Top && tile.Y <= area.Bottom;

    private void Drop(TileRange area)
    {
        if (tiles.Count < (area.Right - area.Left + 5) * (area.Bottom - area.Top + 5)) return;
        foreach (var (at, tile) in tiles)
        {
            if (tile.Working || Holds((area.Left - 1, area.Top - 1, area.Right + 1, area.Bottom + 1), at)) continue;
            Replace(tile, []);
            tiles.Remove(at);
        }
    }

    private static void Replace(Tile tile, SKImage[] frames)
    {
        foreach (var old in tile.Frames) old.Dispose();
        tile.Frames = frames;
    }

    private Tile At(int x, int y) => tiles.TryGetValue((x, y), out var tile) ? tile : tiles[(x, y)] = new();

    private static SKRectI Pixels(int x, int y) => SKRectI.Create(x * Size, y * Size, Size, Size);

    private TileRange Covered(Rect area, int more)
    {
        static int Index(float pixels) => (int)MathF.Floor(pixels / Size);
        return (Index(area.Left * density - 1) - more, Index(-area.Top * density - 1) - more,
            Index(area.Right * density + 1) + more, Index(-area.Bottom * density + 1) + more);
    }

    public void Dispose()
    {
        disposed = true;
        foreach (var tile in tiles.Values) Replace(tile, []);
        foreach (var cutout in cutouts.Values) cutout.Dispose();
        tiles.Clear();
        cutouts.Clear();
    }
}
