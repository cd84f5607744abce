namespace CoreGame;

/// <summary>One place of the garden: a pot is set down or a bed laid out, a seed goes in, and the plant is cared for.</summary>
[Popup(popupName.gardeningSlot)]
public sealed partial class gardenSlotPopup : menuBase
{
    private const int CommercialAfter = 2;
    private static readonly Materials bed = new((ItemEnum.batuHias, 2), (ItemEnum.SakSemen, 1));
    private static readonly WorkCost layingOut = new(120, 30);
    private readonly PanelFrame frame;
    private readonly PlantView view;
    private readonly Purse money;
    private readonly Bubble lessonText;
    private Widget? page;
    private Plot plot = null!;
    private int slotID = -1;

    public gardenSlotPopup()
    {
        frame = AddClosable(new PanelFrame("", new(1460, 800)) { Position = new(0, -84) });
        view = frame.Add(new PlantView { Position = new(-396, -8) });
        lessonText = frame.Add(new Bubble(new(520, 140)) { Position = new(-396, 244), Visible = false });
        var status = frame.Add(new Row(64) { Position = new(0, 548) });
        status.Add(new ClockPill());
        status.Add(new EnergyBar());
        money = status.Add(new Purse("coin"));
        Confirmed += () => Confirm(NextStep);
    }

    /// <summary>The button that a gardener would press now; null when there is nothing to do. Enter presses it, and the lesson points at
    /// it.</summary>
    public Button? NextStep => page is ChoicePage choice ? choice.NextStep ?? closeButton : usualChore;

    private static bool IsLesson => tutorialManager.IsRunning(tutorialEnum.gardeningTutorial);
    private static ToolKind Can => ToolKind.Of((int)AbilityId.wateringCan)!;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        if (storedData is not gardenSlotPacket packet)
        {
            closeMenu();
            return;
        }
        (slotID, plot, money.Value) = (packet.gardenSlotID, Plot.Worked(packet.gardenSlotID, packet.isLandPatch), GameData.money);
        initiatePopup();
    }

    /// <summary>Closes the popup. After several plants a commercial may follow, but not in the lesson.</summary>
    public override void closeMenu()
    {
        if (!IsAlive) return;
        var isDue = page is CarePage && ++GameData.commercialCount > CommercialAfter && adTool.enoughTimespanSinceLastAd();
        base.closeMenu();
        if (!isDue || IsLesson) return;
        GameData.minigameData = new gardeningPacket(_gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front);
        _gamebase.instantlyGoToScene(nameof(sceneName.breakScene));
    }

    private void initiatePopup()
    {
        if (!Can.IsOwned) showInfo("tX_needWateringCan");
        else if (plot.State == PlotState.NoPot) potSelectionScreen();
        else if (plot.State == PlotState.UnbuiltPatch) landPatchConstructScreen();
        else if (plot.State == PlotState.Empty) seedSelectionScreen();
        else plantCareScreen();
    }

    private void showInfo(string text) => Alone(new ConfirmationPanel { Darkness = 0 }).Refuse(TextLibrary.showText(text));

    private void landPatchConstructScreen()
    {
        var question = Alone(new BuildQuestion(bed, TextLibrary.showText("tX_landPatchRequirementMet"),
            TextLibrary.showText("tX_landPatchRequirement", bed.Text), buildLandSlotFunction) { Darkness = 0 });
        question.frame.Picture = PieceLibrary.Picture("garden/patch");
        question.frame.PictureSize = new(300, 130);
    }

    private void buildLandSlotFunction()
    {
        plot.LayOutBed();
        WorkBreak.Build(this, bed, layingOut);
    }

    private void potSelectionScreen()
    {
        if (Owned(Plot.Pots) is not [_, ..] pots)
        {
            showInfo("tX_needPlanter");
            return;
        }
        var choice = Turn("tX_selectPlanter", new ChoicePage(pots, TextLibrary.showText("tX_selectOnePlanter"), _ => ""));
        frame.CloseButton.Visible = !IsLesson;
        choice.Chosen += pot => view.Show(Plot.With(pot));
        choice.Taken += pot =>
        {
            soundLibrary.playSound(soundEnum.itemDrop);
            plot.SetDown(pot);
            seedSelectionScreen();
        };
    }

    private void seedSelectionScreen()
    {
        var seeds = Owned(Seeds.seedList);
        var question = seeds.Length > 0 ? "tX_selectOneSeed" : GameData.OwnsHouse ? "tX_noSeedRumah" : "tX_noSeedKosan";
        var choice = Turn("tX_selectSeed", new ChoicePage(seeds, TextLibrary.showText(question), Objection));
        frame.CloseButton.Visible = !IsLesson || !seeds.Any(plot.Fits);
        if (!plot.Slot.isLandPatch && !IsLesson) choice.AddSideButton("take pot", TextLibrary.showText("tX_takePlanter"), TakePot);
        choice.Chosen += seed => view.Show(Promise(seed), isPromise: true);
        choice.Taken += seed =>
        {
            soundLibrary.playSound(soundEnum.itemDrop);
            plot.Sow(seed);
            plantCareScreen();
            view.Sow(0.7f);
        };
    }

    private string Objection(ItemEnum seed) =>
        plot.Fits(seed) ? "" : TextLibrary.showText(Seeds.SizeOf(seed) == Seeds.Tree ? "tX_youneedBiggerPot02" : "tX_youneedBiggerPot01");

    /// <summary>The place as it will look when this seed has grown. For mixed seeds it shows no plant, since that is a surprise.</summary>
    private plantSlot Promise(ItemEnum seed) => !plot.Fits(seed) || seed == ItemEnum.biji_random ? plot.Slot : new()
    {
        isLandPatch = plot.Slot.isLandPatch, potType = plot.Slot.potType, potCondition = plot.Slot.potCondition,
        plantID = plantLibrary.GetPlantIndex((int)seed), plantAge = int.MaxValue, plantCondition = Plot.BestCondition,
    };

    /// <summary>Gives the pot back to the player. This is offered only while the pot is not broken.</summary>
    private void TakePot()
    {
        var pot = itemLibrary.Get(plot.PotItem);
        plot.Clear();
        plantLibrary.updateScenePlants(slotID);
        _popupmanager.InstantiatePopup(popupName.generalReward, new RewardItem(pot));
    }

    private static ItemEnum[] Owned(IEnumerable<ItemEnum> things) => [.. things.Where(thing => itemLibrary.getTotalItemCount(thing) > 0)];

    private ChoicePage Turn(string title, ChoicePage next)
    {
        frame.Title = TextLibrary.showText(title);
        Open(next);
        ShowPlot();
        return next;
    }

    private void Open(Widget next)
    {
        page?.Remove();
        Change();
        (page = frame.Add(next)).Position = new(292, -8);
    }

    /// <summary>Redraws the place here and in the garden behind, so that the garden is right however the popup is closed.</summary>
    private void ShowPlot()
    {
        view.Show(plot.Slot, plot.State == PlotState.Ripe);
        plantLibrary.updateScenePlants(slotID);
    }

    /// <summary>Shows only this question. A "no" closes the popup, since nothing else can be done here yet.</summary>
    private T Alone<T>(T question) where T : ConfirmationPanel
    {
        frame.Visible = false;
        question.Declined += closeMenu;
        return Add(question);
    }
}
