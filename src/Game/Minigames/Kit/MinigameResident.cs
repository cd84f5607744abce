namespace CoreGame;

/// <summary>Somebody in a mini-game who can be spoken to while the player is near; a bubble says so.</summary>
public sealed class MinigameResident(Action<MinigameResident> spokenTo) : Component, ITappable
{
    private static readonly Vector2 inFront = new(0, -0.8f), overHead = new(0, 2.7f), body = new(1, 1.8f);
    private Entity? interactionBalloon;

    /// <summary>True when his greeting has been counted in this game.</summary>
    public bool hasGiveReward { get; set; }
    public string Caption => Speaker.Of(Entity.Name, "").Label;
    public Vector2 Top => Position + overHead;

    public override void Created() => Entity.Add(new Zone(body, new(0, body.Y / 2)));

    public override void Start()
    {
        NPCPortraitLibrary.PrepareAsset(Entity.Name);
        Entity.Get<MoveAndAnimateCharacter>()?.setDirection(Direction.front);
    }

    public void enableInteraction() => interactionBalloon ??= effectGenerator.addTalkIndicator(Entity);

    public void disableInteraction()
    {
        interactionBalloon?.Destroy();
        interactionBalloon = null;
    }

    public bool testInteraction() => interactionBalloon != null;
    public Vector2 GetEntryPoint() => Position + inFront;
    public void Use() => spokenTo(this);
}
