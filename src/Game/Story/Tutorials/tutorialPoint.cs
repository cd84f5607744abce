namespace CoreGame;

/// <summary>A place to which a lesson sends the player. It is only there while the lesson waits for him.</summary>
public sealed class tutorialPoint : Component, ITappable
{
    private const float entryRange = 0.25f;

    public string Caption => "";
    public Vector2 Top => Position;

    public override void Created()
    {
        Entity.Add(new Zone(new(1.6f)) { Round = true });
        (Entity.Tag, Entity.Active) = ("tutorialPoint", false);
    }

    public void activatePoint() => Entity.Active = true;

    public Vector2 GetEntryPoint() => Scene.Paths?.Nearest(Position) ?? Position;

    /// <summary>True when the player stands at the point. Walking past does not count.</summary>
    public bool testInteraction() => gameBase.instance?.playerObject is { } player
        && Vector2.Distance(player.WorldPosition, GetEntryPoint()) <= entryRange
        && !player.Get<MoveAndAnimateCharacter>()!.PlayerIsWalking();

    public void Use()
    {
        Entity.Active = false;
        tutorialManager.checkForNextStep(Entity);
    }

    public override void Frame()
    {
        if (gameBase.instance is { tutorialIsRunning: true } && testInteraction()) Use();
    }
}
