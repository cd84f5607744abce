namespace CoreGame;

/// <summary>A goat that trots away from the player. When he stays close it soon rears, and leaps away unless he grabs it just
/// then.</summary>
public sealed class RunawayGoat(ArcadeGame game, GoatNature nature, coordinateLibrary places) : Component
{
    public const int MaxKambingGetMeter = 100;
    private const int StepsPerWhim = 100, StepsPerScare = 25, RearSteps = 32, LeapSteps = 24, Tightening = 4, StepsASecond = 50;
    private const float Reach = 1.5f, Wary = 6, Farthest = 6, Dragging = 0.7f;
    private readonly PetFigure figure = new(nature.Look, Direction.left) { Scale = nature.Size };
    private readonly Walker walker = new();
    private Mood mood;
    private Vector2 from, to;
    private int counter, holds, escapes;

    private enum Mood { Roaming, Rearing, Leaping }

    public int kambingGetMeter { get; private set; }
    public bool IsCaught { get; private set; }
    public bool IsRearing => mood == Mood.Rearing;
    /// <summary>How many times the goat can still leap away. Every leap tires it, so that a patient player wins in the end, too.</summary>
    private int LeapsLeft => Math.Max(0, nature.Leaps - escapes);

    public override void Created()
    {
        Position = nature.Start;
        Entity.Add(walker);
        Entity.Add(figure);
    }

    public bool IsInReachOf(Vector2 hunter) => Vector2.Distance(hunter, Position) <= Reach;

    /// <summary>One step of the chase; true when the goat gives in.</summary>
    public bool Flee(Vector2 hunter)
    {
        if (mood == Mood.Rearing && --counter <= 0) BreakAwayFrom(hunter);
        if (mood != Mood.Roaming) return false;
        if (!IsInReachOf(hunter)) Loosen();
        else if (++kambingGetMeter >= MaxKambingGetMeter) return true;
        else if (kambingGetMeter >= MaxKambingGetMeter * (holds + 1) / (LeapsLeft + 1))
        {
            Rear();
            return false;
        }
        Trot(hunter);
        return false;
    }

    /// <summary>Moves the goat in a leap. While the player is asked whether he wants to leave, it stands still.</summary>
    public override void FixedStep()
    {
        walker.Enabled = game.IsRunning || IsCaught;
        if (mood != Mood.Leaping || !walker.Enabled) return;
        Position = Vector2.Lerp(to, from, --counter / (float)LeapSteps);
        if (counter > 0) return;
        mood = Mood.Roaming;
        if (IsCaught) figure.Do(Trick.Graze, float.MaxValue);
    }

    /// <summary>Called when the player grabs the goat at the right moment.</summary>
    public void HoldOn()
    {
        holds++;
        kambingGetMeter = Math.Min(MaxKambingGetMeter - 1, kambingGetMeter + Tightening);
        (mood, counter) = (Mood.Roaming, 0);
        figure.Do(Trick.Hop, 0.5f);
    }

    /// <summary>Sends the caught goat through the gate to its food.</summary>
    public void GoHome(Vector2 gate, Vector2 manger)
    {
        (IsCaught, kambingGetMeter, walker.Speed) = (true, 0, Farthest);
        walker.GoTo(gate);
        walker.Arrived += () => Leap(manger);
    }

    private void Rear()
    {
        walker.Stop();
        (mood, counter) = (Mood.Rearing, RearSteps);
        figure.Do(Trick.Beg, RearSteps / (float)StepsASecond);
    }

    /// <summary>The goat leaps away from the player, over whatever is in the way.</summary>
    private void BreakAwayFrom(Vector2 hunter)
    {
        (holds, escapes) = (0, escapes + 1);
        soundLibrary.playSound(soundEnum.bleat);
        effectGenerator.generateEffectFromTarget(Entity, TextLibrary.showText("tX_tangkapKambing"));
        Scatter.From(Scene, Position, "clay2", "leaf2", "sun1");
        var way = Refuge(hunter) - Position;
        var landing = Position + way * Math.Min(1, Farthest / Math.Max(0.1f, way.Length()));
        Leap(Scene.Paths?.Nearest(landing) ?? landing);
    }

    private void Leap(Vector2 place)
    {
        (mood, counter, from, to) = (Mood.Leaping, LeapSteps, Position, place);
        figure.TurnTo(place);
        figure.Do(Trick.Jump, LeapSteps / (float)StepsASecond);
    }

    private void Loosen()
    {
        kambingGetMeter = Math.Max(0, kambingGetMeter - 2);
        if (kambingGetMeter == 0) holds = 0;
    }

    /// <summary>Chooses a new goal every two seconds, or sooner when the player is near.</summary>
    private void Trot(Vector2 hunter)
    {
        var isScared = Vector2.Distance(hunter, Position) < Wary;
        if (--counter > (isScared ? StepsPerWhim - StepsPerScare : 0)) return;
        counter = StepsPerWhim;
        walker.Speed = nature.Pace * (IsInReachOf(hunter) || !isScared ? Dragging : 1);
        walker.GoTo(isScared ? Refuge(hunter) : places.getRandomCoordinate(Position));
    }

    /// <summary>The best place to flee to: far from the player, but not far from the goat.</summary>
    private Vector2 Refuge(Vector2 hunter) =>
        places.entryLocations.MaxBy(place => Vector2.Distance(place, hunter) - Vector2.Distance(place, Position) / 2);
}
