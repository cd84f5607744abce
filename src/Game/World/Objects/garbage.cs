namespace CoreGame;

/// <summary>A heap of rubbish. While it glitters there is something to be found in it.</summary>
public sealed class garbage : Component, ITappable
{
    private const float Reach = 1.5f;
    /// <summary>The last digits in the names of boxes, bottles and cans, which disappear when they are searched.</summary>
    private static readonly string[] looseLitter = ["02", "04", "06"];

    public Glitter garbageParticle { get; private set; } = null!;
    public bool isRemovable => looseLitter.Contains(Entity.Name[^2..]);
    public bool Glitters => garbageParticle.IsActive;
    /// <summary>The heap's index in the town's lists.</summary>
    public int Number => Array.IndexOf(GameData.garbagePlaces, Entity.Name);

    public string Caption => Glitters ? TextLibrary.showText("tX_searchHeap") : TextDisplayHelper.DisplayUIText("LOOK");
    public Vector2 Top => Position + new Vector2(0, 0.9f);

    public override void Created()
    {
        Entity.Tag = "garbage";
        Entity.Add(new Zone(new(1.2f, 1), new(0, 0.35f)));
        garbageParticle = Entity.Add(new Glitter());
    }

    public Vector2 GetEntryPoint() => Position;

    public bool testInteraction() =>
        gameBase.instance?.playerObject is { } player && Vector2.Distance(player.WorldPosition, Position) <= Reach;

    public void enableGarbage() => Show(true);
    public void disableGarbage() => Show(false);

    public void Use()
    {
        var scene = gameBase.instance!;
        scene.playerObject!.Get<PlayerSteering>()!.Stop();
        if (!scavengingManager.HasGlove) scene.startConversation(TextLibrary.showText("tX_garbagePlace_noGlove"));
        else if (!Glitters) scene.startConversation(TextLibrary.showText("tX_garbagePlace_noGlitter"));
        else
        {
            if (tutorialManager.IsRunning(tutorialEnum.scavengingTutorial)) tutorialManager.checkForNextStep(Entity.Name);
            Rummage();
            scene.InstantiatePopup(popupName.scavengingReward);
        }
    }

    /// <summary>Searches the heap, which then holds nothing more today.</summary>
    public void Rummage()
    {
        if (Number < GameData.activeGarbagePlaces.Count) GameData.activeGarbagePlaces[Number] = false;
        soundLibrary.playSound(soundEnum.garbageThrow);
        Scatter.From(Scene, Position, "paper2", "stone3", "leaf3", "sun1");
        disableGarbage();
    }

    private void Show(bool holdsSomething)
    {
        garbageParticle.Enabled = holdsSomething;
        if (isRemovable) Entity.Active = holdsSomething;
    }
}
