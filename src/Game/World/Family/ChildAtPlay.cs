/*
 * Chooses anew in every frame whether the child leaves for school, stands still for the player or
 * roams. Roaming sets a goal for the walker, whose Arrived event calls Rest, and Rest sets the
 * time before which no new walk starts. The walker and the figure must already be on the entity
 * when this component is created.
 */
namespace CoreGame;

/// <summary>Moves the player's child about: a toddler walks slowly and sits down, a small child runs, a big one strolls.</summary>
public sealed class ChildAtPlay(growthStageEnum stage) : Component
{
    private const float Notices = 2.2f, WavesFor = 1.4f;
    /// <summary>
    /// Repeated poses act as weights: a toddler ends two of three walks on the floor.
    /// </summary>
    private readonly (float Speed, float Range, string[] Rests) manner = stage switch
    {
        growthStageEnum.Toddler => (0.9f, 1.6f, ["floor", "floor", "cheer"]),
        growthStageEnum.Small => (2.6f, 2.4f, ["cheer", "floor", ""]),
        _ => (1.5f, 2, ["", "", "floor"]),
    };
    private Walker walker = null!;
    private PersonFigure figure = null!;
    private Vector2 home;
    private double restsUntil, wavesUntil;
    private bool hasGreeted;

    public override void Created()
    {
        (walker, figure, home) = (Entity.Get<Walker>()!, Entity.Get<PersonFigure>()!, Position);
        walker.Speed = manner.Speed;
        walker.Arrived += Rest;
        Rest();
    }

    /// <summary>
    /// Without this, an arrival after play has ended would still call Rest and change the pose.
    /// </summary>
    protected override void Ended() => walker.Arrived -= Rest;

    public override void Frame()
    {
        if (gameBase.instance is not { playerObject: { } player } scene) return;
        if (GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS) SetOutForSchool();
        else if (scene.IsBlocked || scene.objectToInteract?.Entity == Entity || Vector2.Distance(player.WorldPosition, Position) < Notices)
            WaitForFather();
        else if (!walker.HasGoal && App.Time.Seconds >= restsUntil) Roam();
    }

    /// <summary>
    /// Gives back the character's own speed, which Created had replaced, and ends play;
    /// FamilyFollower then leads the child, as its condition reads the same flag.
    /// </summary>
    private void SetOutForSchool()
    {
        (figure.Pose, walker.Speed) = ("", Entity.Get<MoveAndAnimateCharacter>()!.speed);
        Destroy();
    }

    private void WaitForFather()
    {
        if (!hasGreeted) (hasGreeted, wavesUntil, figure.Facing) = (true, App.Time.Seconds + WavesFor, Direction.front);
        // The pause is renewed in each frame, so the child stays for another second after the
        // player has gone.
        walker.Stop();
        (figure.Pose, restsUntil) = (App.Time.Seconds < wavesUntil ? "wave" : "", App.Time.Seconds + 1);
    }

    private void Roam()
    {
        // Measured from home, not from the present place, so that walks don't add up and carry the
        // child away. A toddler's range of 1.6 gives up to 1.6 sideways and 0.8 up or down.
        var to = home + new Vector2(App.Random.NextSingle() * 2 - 1, App.Random.NextSingle() - 0.5f) * manner.Range;
        // The rest time stays in the past, so the next frame simply tries another point. A
        // greeting becomes possible again only once a walk begins.
        if (Scene.Paths?.IsBlocked(to) == true) return;
        (figure.Pose, hasGreeted) = ("", false);
        walker.GoTo(to);
    }

    private void Rest() => (figure.Pose, figure.Facing, restsUntil) =
        (manner.Rests[App.Random.Next(manner.Rests.Length)], Direction.front, App.Time.Seconds + 2 + App.Random.NextSingle() * 3);
}
