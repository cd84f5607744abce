namespace CoreGame;

/// <summary>An animal that the player can walk up to. It moves about near its place, but waits when the player comes to it.</summary>
public abstract class TameAnimal(PetFigure figure, Walker walker) : Component, ITappable
{
    private const float Reach = 1.4f, ArmsLength = 1.1f;
    private double restsUntil;
    private Zone zone = null!;
    private Vector2 body;

    public PetFigure Figure => figure;
    public abstract string Caption { get; }
    public Vector2 Top => Position + new Vector2(0, figure.Height + 0.1f);

    protected Walker Walker => walker;
    /// <summary>The place near which the animal stays.</summary>
    protected Vector2 Home { get; set; }
    protected static Vector2 PlayerPlace => gameBase.instance?.playerObject?.WorldPosition ?? new(float.MaxValue);
    protected bool IsCalled => gameBase.instance?.objectToInteract == this;
    /// <summary>True while the animal is busy. Then the player cannot use it, and no name hides what it does.</summary>
    protected virtual bool IsAbsorbed => false;
    /// <summary>True when the animal has ended its last walk or trick and has rested after it.</summary>
    protected bool IsBored => !walker.HasGoal && figure.Doing == Trick.None && App.Time.Seconds >= restsUntil;

    public override void Created()
    {
        Home = Position;
        body = new(Math.Max(0.9f, figure.Height), figure.Height + 0.3f);
        zone = Entity.Add(new Zone(body, new(0, body.Y / 2 - 0.15f)));
        Rest(0.5f, 3);
    }

    public override void LateFrame() => zone.Size = IsAbsorbed ? Vector2.Zero : body;

    /// <summary>The place where the player stands: beside the animal, so that neither hides the other.</summary>
    public Vector2 GetEntryPoint()
    {
        var beside = Position + new Vector2(PlayerPlace.X < Position.X ? -ArmsLength : ArmsLength, 0);
        return Scene.Paths?.IsBlocked(beside) == true ? Position : beside;
    }

    public bool testInteraction() => !IsAbsorbed && Vector2.Distance(PlayerPlace, Position) <= Reach;

    public void Use()
    {
        var player = gameBase.instance!.playerObject!;
        player.Get<PlayerSteering>()!.Stop();
        player.Get<MoveAndAnimateCharacter>()!.setDirection(Feet.Of(Position - player.WorldPosition));
        Attend();
        Answer();
    }

    /// <summary>Called when the player uses the animal.</summary>
    protected abstract void Answer();

    protected void Attend()
    {
        walker.Stop();
        figure.TurnTo(PlayerPlace);
        Rest(3, 5);
    }

    protected void Rest(float least, float most) => restsUntil = App.Time.Seconds + least + App.Random.NextSingle() * (most - least);

    protected void StrollTo(Vector2 place, float pace)
    {
        walker.Speed = pace;
        if (Scene.Paths?.IsBlocked(place) != true) walker.GoTo(place);
    }

    /// <summary>A random place near `place`, at most `range` away in each direction.</summary>
    internal static Vector2 Near(Vector2 place, float range) =>
        place + (new Vector2(App.Random.NextSingle(), App.Random.NextSingle()) * 2 - Vector2.One) * range;
}
