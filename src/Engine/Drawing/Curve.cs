using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>A line or an outline in the world: a road, a shore, the edge of a thicket.</summary>
public sealed class Curve
{
    private Curve(SKPath path) => Path = path;

    /// <summary>Its y goes downwards, as always in Skia.</summary>
    internal SKPath Path { get; }

    public Rect Bounds
    {
        get
        {
            var b = Path.TightBounds;
            return new(b.Left, -b.Bottom, b.Right, -b.Top);
        }
    }

    /// <summary>From a path in SVG notation, but with y upwards like everything in the world. An outline closes by itself.</summary>
    public static Curve Parse(string svgPath, bool outline)
    {
        using var path = SKPath.ParseSvgPathData(svgPath) ?? throw new FormatException($"\"{svgPath}\" is no path");
        using var made = new SKPathBuilder();
        made.AddPath(path, SKMatrix.CreateScale(1, -1));
        if (outline) made.Close();
        return new(made.Detach());
    }

    public Curve Move(Vector2 by) => new(Moved(Path, by.X, -by.Y));

    /// <summary>The outline of what a pen of the given width covers when it follows this line.</summary>
    public Curve Widen(float width)
    {
        using var pen = new SKPaint
        {
            IsStroke = true, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
        };
        using var made = new SKPathBuilder();
        pen.GetFillPath(Path, made, 99);
        return new(made.Detach());
    }

    /// <summary>Points along the line, as far apart as the gap.</summary>
    public Vector2[] Beads(float gap)
    {
        var beads = new List<Vector2>();
        using var measure = new SKPathMeasure(Path);
        do
        {
            for (var along = 0f; along < measure.Length; along += gap)
                if (measure.GetPosition(along, out var at)) beads.Add(new(at.X, -at.Y));
        }
        while (measure.NextContour());
        return [.. beads];
    }

    public bool Contains(Vector2 point) => Path.Contains(point.X, -point.Y);

    private static SKPath Moved(SKPath path, float x, float y)
    {
        using var made = new SKPathBuilder();
        made.AddPath(path, SKMatrix.CreateTranslation(x, y));
        return made.Detach();
    }
}
