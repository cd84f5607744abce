namespace CoreGame;

/// <summary>The net of points on which things come to rest.</summary>
public readonly record struct Grille(float Size, Vector2 Origin = default)
{
    /// <summary>Halfway between two points the even one wins.</summary>
    public Vector2 GetNearestPointOnGrid(Vector2 point)
    {
        var place = (point - Origin) / Size;
        return new Vector2(MathF.Round(place.X), MathF.Round(place.Y)) * Size + Origin;
    }
}
