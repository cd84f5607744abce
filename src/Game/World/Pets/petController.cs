namespace CoreGame;

/// <summary>Lets the pet that is out for a walk trot behind the player.</summary>
public sealed class petController(petData pet, PetFigure figure, Walker walker) : Component
{
    private const int StepsBetweenLooks = 10;
    private const float Pace = 3, Rush = 5, Heel = 2, Slack = 0.3f, Lost = 12;
    private readonly PetNose nose = new(pet, figure, walker);
    private int steps;
    private bool hasFallenBehind;

    /// <summary>True while the pet goes for something that it has smelt, and does not follow the player.</summary>
    public bool IsSearching { get; private set; }

    private static Entity Player => gameBase.instance!.playerObject!;
    private static MoveAndAnimateCharacter PlayerBody => Player.Get<MoveAndAnimateCharacter>()!;

    /// <summary>The speed of the pet, which keeps up with the player on foot and on vehicles.</summary>
    public static float GetSpeed() => Pace * PlayerBody.speedMultiplier;

    public override void Start()
    {
        if (pet.alias == GameData.currentWalkPetAlias) ComeToHeel();
    }

    public override void FixedStep()
    {
        if (gameBase.instance is not { CanUseThings: true } scene || scene.objectToInteract?.Entity == Entity) return;
        if (pet.alias != GameData.currentWalkPetAlias)
        {
            nose.Forget();
            IsSearching = false;
        }
        else if (IsSearching = nose.Search()) hasFallenBehind = true;
        else Follow();
    }

    private void Follow()
    {
        var distance = Vector2.Distance(Player.WorldPosition, Position);
        hasFallenBehind &= distance > Heel + Slack;
        walker.Speed = hasFallenBehind ? GetSpeed() * Rush / Pace : GetSpeed();
        // Behind a walking player the pet keeps going, or it would stop and start at every step
        if (distance <= (PlayerBody.PlayerIsWalking() ? Heel - 2 * Slack : Heel)) walker.Stop();
        else if ((walker.HasGoal ? ++steps % StepsBetweenLooks == 0 : distance > Heel + Slack)
            && (distance > Lost || !walker.GoTo(Player.WorldPosition))) ComeToHeel();
    }

    /// <summary>Puts the pet beside the player but out of his reach, so that it is not in the way of what he wants to use.</summary>
    private void ComeToHeel()
    {
        walker.Stop();
        Position = Player.WorldPosition;
        foreach (var side in (ReadOnlySpan<Vector2>)[new(-1.5f, 0.2f), new(1.5f, 0.2f), new(0, 1.5f), new(0, -1.5f)])
        {
            if (Scene.Paths is { } ground && (ground.IsBlocked(Position + side) || ground.IsBlocked(Position + side / 2))) continue;
            Position += side;
            break;
        }
        figure.TurnTo(Player.WorldPosition);
    }
}
