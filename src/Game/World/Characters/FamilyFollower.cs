namespace CoreGame;

/// <summary>The wife and the child walk behind the player, the child behind its mother when she is there.</summary>
public sealed class FamilyFollower(MoveAndAnimateCharacter body, Func<bool> follows) : Component
{
    private const int StepsBetweenLooks = 26;
    private const float AtHisSide = 1.1f;
    private int steps = StepsBetweenLooks;
    private Vector2? last;

    public static bool Follows(Entity somebody) => somebody.Get<FamilyFollower>()?.IsFollowing == true;

    private bool IsFollowing => follows();

    public void KeepUp(float speedMultiplier)
    {
        if (follows()) body.speedMultiplier = speedMultiplier;
    }

    public override void FixedStep()
    {
        if (gameBase.instance is not { IsBlocked: false, playerObject: { } player } scene || !follows() || ++steps < StepsBetweenLooks)
            return;
        steps = 0;
        var ahead = Entity == scene.childObject && scene.wifeObject is { IsAlive: true } wife ? wife : player;
        var place = Behind(ahead.WorldPosition, player.Get<MoveAndAnimateCharacter>()!.CurrentDirection);
        // In front of a wall or a parked car there is only room at the side
        if (Scene.Paths?.IsBlocked(place) == true) place = ahead.WorldPosition + new Vector2(1, 0);
        if (place == last) return;
        // Whoever has arrived at the player's side stays there until he sets out
        var stays = last == null && Vector2.Distance(Position, player.WorldPosition) is > 0 and < AtHisSide;
        last = place;
        if (stays) return;
        // A follower who finds no way is put where the player is
        if (!body.Walker.GoTo(place)) Position = player.WorldPosition;
    }

    /// <summary>The middle of the next square behind a person who looks in this direction.</summary>
    internal static Vector2 Behind(Vector2 ahead, Direction facing) =>
        new Vector2(MathF.Floor(ahead.X) + 0.5f, MathF.Floor(ahead.Y) + 0.5f) + facing switch
        {
            Direction.left => new(1, 0),
            Direction.right => new(-1, 0),
            Direction.back => new(0, -1),
            _ => new Vector2(0, 1),
        };
}
