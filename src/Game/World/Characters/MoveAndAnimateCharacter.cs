namespace CoreGame;

/// <summary>Moves a character about the scene and shows how he stands, walks and looks around.</summary>
public sealed partial class MoveAndAnimateCharacter(Walker walker, PersonFigure figure) : Component
{
    private const float LongestWalk = 30;
    private (Direction Facing, bool Walks)? forced;
    private int poses;
    private string heard = "";
    private Entity? partner;

    public Walker Walker => walker;
    public Direction CurrentDirection => figure.Facing;

    /// <summary>Gives an entity the body of a person.</summary>
    public static MoveAndAnimateCharacter Embody(Entity entity, string look, Direction facing = Direction.front, bool showsThrough = false)
    {
        var (walker, figure) = (new Walker(), new PersonFigure(look, facing) { ShowsThrough = showsThrough });
        entity.Add(walker);
        entity.Add(figure);
        return entity.Add(new MoveAndAnimateCharacter(walker, figure));
    }

    /// <summary>The factor on the speed on foot, as when the character rides.</summary>
    public float speedMultiplier
    {
        get;
        set => walker.Speed = speed * (field = value);
    } = 1;

    /// <summary>The speed on foot, in units a second.</summary>
    public float speed
    {
        get;
        set => walker.Speed = (field = value) * speedMultiplier;
    } = 3;

    /// <summary>True while the character stands still but keeps his goal for later.</summary>
    public bool IsFrozen { get => walker.IsFrozen; set => walker.IsFrozen = value; }

    public bool PlayerIsWalking() => walker.HasGoal || walker.IsWalking;

    /// <summary>Sets out for a place, or for the nearest one that can be reached.</summary>
    public void startPathfind(Vector2 endCoord) => walker.GoTo(endCoord);

    /// <summary>Walks to a place and is then removed from the scene.</summary>
    public void LeaveAt(Vector2 place) => Run(async cancel =>
    {
        await WalkTo(place, cancel);
        Entity.Destroy();
    });

    public void stopCharacter() => walker.Stop();

    public void setDirection(Direction direction)
    {
        walker.Stop();
        figure.Facing = direction;
    }

    /// <summary>Walks to a place; the task ends on arrival. A character who finds no way or takes too long is put there.</summary>
    public async Task WalkTo(Vector2 place, CancellationToken cancel = default)
    {
        if (!walker.GoTo(place) || !await Wait.Until(() => !walker.HasGoal, LongestWalk, cancel)) Position = place;
        walker.Stop();
    }

    /// <summary>Shows a pose for some seconds, whatever the character does; the task ends with it. A later pose replaces it.</summary>
    public async Task overrideAnimation(characterAnimation pose, float time, CancellationToken cancel = default)
    {
        var number = ++poses;
        forced = (Facing(pose), pose >= characterAnimation.walkfront);
        await Wait.Seconds(time, cancel);
        if (number == poses) forced = null;
    }

    public override void LateFrame()
    {
        figure.IsWalking = walker.IsWalking;
        // The partner stays the same as long as the speaker does
        var speaker = gameBase.instance is { cutSceneIsRunning: false, SpeaksNow: { } name } ? name : "";
        if (speaker != heard) (heard, partner) = (speaker, speaker.Length > 0 ? Partner(speaker) : null);
        if (partner is { IsAlive: true })
            (figure.Facing, figure.IsWalking) = (Feet.Of(partner.WorldPosition - Position), false);
        else if (forced is { } pose) (figure.Facing, figure.IsWalking) = pose;
        else if (walker.IsWalking) figure.Facing = Feet.Of(walker.Heading);
    }

    /// <summary>The person to face in a talk: the player faces the speaker, and the speaker faces the player.
    /// Null for all others.</summary>
    private Entity? Partner(string speaker) =>
        Entity.Tag == "Player" ? Scene.Find($"/characters/{speaker}")
        : Entity.Name.Contains(speaker, StringComparison.Ordinal) ? gameBase.instance?.playerObject
        : null;

    private static Direction Facing(characterAnimation pose) => ((int)pose % 4) switch
    {
        0 => Direction.front,
        1 => Direction.back,
        2 => Direction.left,
        _ => Direction.right,
    };
}
