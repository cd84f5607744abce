namespace CoreGame;

/// Somebody who walks about without hurry: from place to place, with a rest at each.
public sealed class Stroller(Walker walker, IReadOnlyList<Vector2> places) : Component
{
    private double restsUntil;

    public override void Start()
    {
        (walker.Speed, walker.KeepsToPaths) = (1.25f, true);
        walker.Arrived += () => restsUntil = App.Time.Seconds + 1 + App.Random.NextSingle() * 5;
    }

    public override void Frame()
    {
        if (walker.HasGoal || App.Time.Seconds < restsUntil) return;
        walker.GoTo(places[App.Random.Next(places.Count)]);
    }
}
