namespace CoreGame;

/// <summary>Stays at a place of a street that passes by.</summary>
public sealed class StandsThere(PassingScenery street, float x) : Component
{
    public override void Created() => Frame();
    public override void Frame() => Position = Position with { X = street.PlaceOf(x) };
}
