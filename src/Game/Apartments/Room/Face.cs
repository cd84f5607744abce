using System.Collections.Concurrent;

namespace CoreGame;

/// <summary>One side of a piece of furniture: its drawing, and the areas that the drawing and its feet cover, relative to the piece's
/// place.</summary>
public sealed record Face(string Piece, Picture Picture, Rect Drawn, Rect Ground)
{
    private const string House = "art/indoor/", Kind = ".svg";
    private static readonly ConcurrentDictionary<string, Face> known = new();

    /// <summary>The point at which the player holds the piece. Shadows do not count.</summary>
    public Vector2 Middle => new(Ground.Center.X, Drawn.Center.Y);

    /// <summary>The side for a rotation; the front when the piece has no such side.</summary>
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
