namespace CoreGame;

/// <summary>A grid of points on which things can be placed.</summary>
public readonly record struct Grille(float Size, Vector2 Origin = default)
{
    /// <summary>The nearest point of the grid. Halfway between two points, takes the one with the even number.</summary>
    public Vector2 GetNearestPointOnGrid(Vector2 point)
    {
        var place = (point - Origin) / Size;
        return new Vector2(MathF.Round(place.X), MathF.Round(place.Y)) * Size + Origin;
    }
}
