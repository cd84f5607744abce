/*
 * Sends its walker to random points around home, with a rest timer that restarts whenever a point
 * is drawn.
 */
namespace CoreGame;

/// <summary>A cat or a hen that walks about near its place.</summary>
public sealed class Animal(Walker walker, Vector2 home, float range) : Component
{
    private double restsUntil;

    public override void Start() => Rest();

    public override void Frame()
    {
        if (walker.HasGoal || App.Time.Seconds < restsUntil) return;
        // With a range of 3 it goes up to 3 units sideways but only 1.5 up or down.
        var to = home + new Vector2(App.Random.NextSingle() * 2 - 1, App.Random.NextSingle() - 0.5f) * range;
        if (!(Scene.Paths?.IsBlocked(to) ?? false)) walker.GoTo(to);
        Rest();
    }

    private void Rest() => restsUntil = App.Time.Seconds + 2 + App.Random.NextSingle() * 7;
}
