using System.Collections.Concurrent;

namespace CoreGame;

/// <summary>One side of a piece of furniture: its drawing, and what that and its feet cover around the piece's own place.</summary>
public sealed record Face(string Piece, Picture Picture, Rect Drawn, Rect Ground)
{
    private const string House = "art/indoor/", Kind = ".svg";
    private static readonly ConcurrentDictionary<string, Face> known = new();

    /// <summary>Where a hand takes hold of it. Shadows do not count.</summary>
    public Vector2 Middle => new(Ground.Center.X, Drawn.Center.Y);

    /// <summary>A turn that the piece does not have shows its front.</summary>
    public static Face Of(ApartmentInventoryBase item, int rotation)
    {
        var faces = item.itemReferencePrefab;
        return known.GetOrAdd(faces[rotation >= 0 && rotation < faces.Length ? rotation : 0], Read);
    }

    private static Face Read(string path)
    {
        var name = path[House.Length..^Kind.Length];
        var picture = PieceLibrary.Picture(name);
        var (b, unit) = (picture.Bounds, Painter.DrawingUnits);
        var drawn = new Rect(b.Left / unit, b.Bottom / unit, b.Right / unit, b.Top / unit);
        return new(name, picture, drawn, PieceLibrary.Find(name).Ground ?? drawn);
    }
}
