namespace CoreGame;

/// <summary>Keeps an entity at its place on a street that moves past.</summary>
public sealed class StandsThere(PassingScenery street, float x) : Component
{
    public override void Created() => Frame();
    public override void Frame() => Position = Position with { X = street.PlaceOf(x) };
}
