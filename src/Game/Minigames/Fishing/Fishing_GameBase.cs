namespace CoreGame;

/// <summary>The fight with a fish that has bitten: keep the ring on it until the bar is full.</summary>
[Minigame(sceneName.minigame_fishing)]
public sealed class Fishing_GameBase : Minigame
{
    /// <summary>The index in GameData.TUTORIAL_COMPLETED for the first landed fish.</summary>
    public const int FirstFish = 5;
    private const int StepsPerMinute = 100;
    private fishingPacket packet = null!;
    private playerControl control = null!;
    private FightShow show = null!;
    private FightHint? hint;
    private InventoryItemBase? treasure;
    private int timeCounter, giftCountdown = Rods.InHand == Rod.Treasure ? 1 : 100;
    private bool isFinish;

    public Fish fish { get; private set; } = null!;
    public Fishing_CrossHair crosshair { get; private set; } = null!;
    public FishBar bar { get; private set; } = null!;
    public mysteryGift? gift { get; private set; }
    public bool isATutorial { get; } = GameData.TUTORIAL_COMPLETED[FirstFish] < 1;
    public bool isPlaying => IsInPlay && !isFinish;
    public override string BagFullText => "tX_fishingBagFull";

    protected override void Begin()
    {
        GameData.passedData = null;
        GameData.minigameData = packet = GameData.minigameData is fishingPacket { fishRewards.Count: > 0 } given ? given : StandBy();
        DressTheWater();
        fish = new(FishLibrary.Of(packet.fishRewards[0]));
        crosshair = Scene.Find("/CircleCrossHair")!.Add(new Fishing_CrossHair());
        crosshair.Position = fish.Position;
        control = new(crosshair);
        bar = Canvas.Add(new FishBar(FishFigure.Swimming(packet.fishRewards[0])));
        if (isATutorial) hint = Canvas.Add(new FightHint(crosshair));
        var angler = AddCharacter("angler", MoveAndAnimateCharacter.LookOf(GameData.CURRENT_COSTUME), Direction.right);
        show = angler.Entity.Add(new FightShow(fish, packet.fishRewards, bar, crosshair));
        treasure = mysteryGift.decideIfGiftIsGenerated(packet._fishingLocation);
    }

    private static fishingPacket StandBy()
    {
        Log.Warn("CAN'T FIND FISHING DATA. GENERATING TEMPORARY ONE");
        var standBy = new fishingPacket(fishingLocation.river);
        standBy.activateFishing(nameof(sceneName.area01), new(12.5f, -13.5f), Direction.front, Catch.Item((int)ItemEnum.IkanTutut)!);
        return standBy;
    }

    /// <summary>Shows the things that belong to this water, and sets the light and the camera so that the whole fight can be
    /// seen.</summary>
    private void DressTheWater()
    {
        foreach (var group in Scene.Find("/groups")!.Children) group.Active = group.Name == packet._fishingLocation.ToString();
        // The red of the evening would make the water muddy, and at midnight nothing could be seen in it
        Entity.Get<DayLight>()?.Shown = DayLight.Part switch
        {
            dayPart.afternoon => dayPart.morning,
            dayPart.midnight => dayPart.night,
            var part => part,
        };
        Entity.Get<WholePicture>()?.Destroy();
        (Scene.Camera.Bounds, Scene.Camera.Zoom, Scene.Camera.Position) = (null, 1, Vector2.Zero);
    }

    /// <summary>Moves the fish and the ring in every frame, so that a key works in the frame in which it goes down.</summary>
    public override void Frame()
    {
        if (!isPlaying) return;
        fish.Swim(App.Time.Delta);
        crosshair.Push(control.Read(), App.Time.Delta);
        crosshair.hasFish = crosshair.Covers(fish.Position);
        crosshair.hasGift = gift is { isEnabled: true } && crosshair.Covers(gift.Position);
    }

    public override void FixedStep()
    {
        if (!isPlaying) return;
        if (treasure != null && --giftCountdown == 0) gift = Scene.Add("gift").Add(new mysteryGift(crosshair));
        bar.Step(crosshair.hasFish, isATutorial);
        if (bar.IsFull || Rods.InHand == Rod.Net) Run(Win);
        else if (bar.IsEmpty) Run(Lose);
        if (isATutorial || ++timeCounter < StepsPerMinute) return;
        timeCounter = 0;
        GameData.currentTime++;
    }

    public override void exitGame()
    {
        if (isFinish) return;
        End();
        soundLibrary.playSound(soundEnum.fishLost);
        ShowCatch([]);
    }

    private async Task Win(CancellationToken cancel)
    {
        End();
        packet.isWinning = true;
        GameData.TUTORIAL_COMPLETED[FirstFish] = 1;
        await show.Land(cancel);
        ShowCatch(packet.fishRewards);
    }

    private async Task Lose(CancellationToken cancel)
    {
        End();
        effectGenerator.generateEffectFromCanvas(Scene.Camera.ToCanvas(fish.Position), TextLibrary.showText("tX_fishGotAway"));
        await show.Lose(cancel);
        ShowCatch([]);
    }

    /// <summary>Shows what was caught. A captured chest belongs to the player even if the fish gets away.</summary>
    private void ShowCatch(IReadOnlyCollection<InventoryItemBase> landed)
    {
        var chest = gift is { IsCaptured: true } ? treasure : null;
        if (landed.Count == 0 && chest == null)
        {
            Finish(packet, isWinning: false);
            return;
        }
        Popups.queuePopup(new rewardPopup(landed, chest, () =>
        {
            Rods.Wear();
            Finish(packet, isWinning: landed.Count > 0);
        }));
    }

    private void End()
    {
        (isFinish, closeButton.Visible, crosshair.Enabled) = (true, false, false);
        Rods.Tire();
        gift?.Entity.Destroy();
        hint?.Remove();
    }
}
