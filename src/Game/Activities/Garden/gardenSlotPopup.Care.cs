/*
 * Runs the care page of the popup. plantCareScreen offers the chores that suit the state of the
 * plot; a chosen chore starts its animation in the view and passes its effect to Work, which
 * waits, takes the cost and then applies it. Watering and weeding end in Tend, which shows the
 * refreshed page again. Harvesting and pulling out end in CarryAway, which leaves for the
 * intermission scene with the rewards.
 */
namespace CoreGame;

/// <summary>Watering, weeding, harvesting and pulling out. The player sees the work first; it takes effect when it is done.</summary>
public sealed partial class gardenSlotPopup
{
    /// <summary>
    /// The same length goes to the view's animation and to the wait in Work, so the effect comes
    /// just as the picture ends.
    /// </summary>
    private const float TendSeconds = 1, ClearSeconds = 0.7f;

    // The player keeps the same can for the whole visit, even if it wears out meanwhile
    private readonly WorkCost tending = Cost(30, 5), pulling = Cost(60, 15), harvesting = Cost(60, 20);
    private readonly Picture canPicture = Picture.Load($"art/tools/{Can.Index}_{Can.Current}.svg");
    private readonly Picture weedPicture = Icons.Get("weed"), binPicture = Icons.Get("bin");
    private Button? usualChore;
    private bool toolUsed, tutorialWaterDone;

    private static WorkCost Cost(int minutes, int energy) => new WorkCost(minutes, energy).With(costume.Petani, Can.Current);

    private void plantCareScreen()
    {
        // After watering or weeding the page is still open and is only refreshed.
        if (page is not CarePage) Open(new CarePage(plot));
        var (care, mustWater) = ((CarePage)page!, IsLesson && !tutorialWaterDone && plot.State == PlotState.Growing);
        // In the lesson a growing plant is made dry, so that there is something to water.
        // waterPlant sets tutorialWaterDone before this screen is shown again; otherwise the plant
        // would be dried once more and the popup would stay without its close button.
        if (mustWater) plot.Slot.isWatered = false;
        frame.Title = plot.PlantName;
        ShowPlot();
        care.Refresh();

        var water = care.Offer("water", canPicture, TextLibrary.showText("tX_waterPlant"), tending, plot.IsThirsty ? waterPlant : null);
        var weed = care.Offer("weed", weedPicture, TextLibrary.showText("tX_weedPlant"), tending, plot.HasWeeds ? pullWeed : null);
        var last = plot.State switch
        {
            PlotState.Dead => care.Offer("throw away", binPicture, TextLibrary.showText("tX_throwAway"), pulling, changePlantConfirmed),
            PlotState.Ripe => care.Offer("harvest", Crop, Written.Call(TextLibrary.showText("UIX_HARVEST")), harvesting, harvestPlant),
            _ => care.Offer("pull out", binPicture, TextLibrary.showText("tX_changePlant"), pulling, IsLesson ? null : changePlant),
        };
        // Thirst comes before weeds, and a growing plant that needs neither leads to the close
        // button. Both needs exist only while the plant grows, so a ripe or dead one always leads
        // to the last chore.
        usualChore = plot.IsThirsty ? water : plot.HasWeeds ? weed : plot.State == PlotState.Growing ? closeButton : last;
        (usualChore as ShopRow)?.Chosen = true;
        if (plot.State == PlotState.Ripe) last.Add(new TutorialArrow { Visible = true });

        frame.CloseButton.Visible = !mustWater;
        lessonText.Visible = mustWater || tutorialWaterDone;
        lessonText.Text = TextLibrary.showText(mustWater ? "tX_dontForgetWater" : "tX_gardeningTutorial02");
    }

    /// <summary>
    /// Needs a plant. A yieldID outside the item list, such as -1, gives the coin.
    /// </summary>
    private Picture Crop => itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(plot.Plant!.yieldID) is { } item
        ? Icons.Item(item)
        : Icons.Get("coin");

    private void waterPlant()
    {
        tutorialWaterDone = IsLesson;
        view.Water(canPicture, TendSeconds);
        Work(soundEnum.watering, TendSeconds, tending, () => Tend(plot.Water));
    }

    private void pullWeed()
    {
        view.Weed(TendSeconds);
        Work(soundEnum.pullHarvest, TendSeconds, tending, () => Tend(plot.PullWeed));
    }

    /// <summary>
    /// The crop's picture is taken before the work, because plot.Harvest may remove the plant from
    /// the slot.
    /// </summary>
    private void harvestPlant()
    {
        view.Harvest(Crop, ClearSeconds);
        Work(soundEnum.itemPickup, ClearSeconds, harvesting, () => CarryAway(plot.Harvest(), harvesting));
    }

    /// <summary>
    /// Only a living plant gets this question; a dead one goes straight to changePlantConfirmed.
    /// </summary>
    private void changePlant()
    {
        soundLibrary.playSound(soundEnum.click01);
        Add(new ConfirmationPanel(TextLibrary.showText("tX_pullConfirm"), changePlantConfirmed).NoFirst());
    }

    private void changePlantConfirmed()
    {
        view.PullOut(ClearSeconds);
        Work(soundEnum.garbageThrow, ClearSeconds, pulling, () => CarryAway(plot.PullOut(), pulling));
    }

    /// <summary>Does a piece of work that takes some seconds. If the popup is closed before the end, the work costs nothing and
    /// changes nothing.</summary>
    private void Work(soundEnum sound, float seconds, WorkCost cost, Action done) => Run(async alive =>
    {
        soundLibrary.playSound(sound);
        ((CarePage)page!).Hold();
        (frame.CloseButton.Visible, lessonText.Visible, usualChore) = (false, false, null);
        await Wait.Seconds(seconds, alive);
        // The cost is taken before the effect, since Tend corrects time and energy afterwards and
        // CarryAway leaves the scene.
        cost.Spend();
        // The can wears once per visit, at the first finished work of any kind: watering and then
        // weeding wears it once.
        if (!toolUsed) Can.Wear();
        toolUsed = true;
        done();
    });

    private void Tend(Action care)
    {
        // The plot changes first, so that the page is built from its new state. In the lesson,
        // energy that has dropped to 0 is raised to 1 and the time is kept one short of the day's
        // end, before the clock is updated and forced sleep is checked.
        care();
        // The lesson must not end the day
        if (IsLesson)
            (GameData.currentTime, GameData.energy) =
                (Math.Min(GameData.currentTime, timeTool.DayEnds - 1), Math.Max(GameData.energy, 1));
        _gamebase.updateTime();
        plantCareScreen();
        Float("clock", tending.MinutesText);
        Float("energy", $"-{tending.Energy}");
        if (DataLoader.checkForcedSleep()) closeMenu();
    }

    /// <summary>
    /// Throws if the frame holds no widget of that name, so the names must match those of the
    /// status displays.
    /// </summary>
    private void Float(string display, string text) =>
        effectGenerator.generateEffectFromCanvas(frame.Tree().First(widget => widget.Name == display).ToCanvas(new(0, -80)), text);

    /// <summary>Ends the work in the intermission scene, where the player gets what it has brought. No commercial comes in
    /// between.</summary>
    private void CarryAway(List<QuestReward> rewards, WorkCost cost)
    {
        // The garden is redrawn from the changed slot before the scene is left.
        plantLibrary.updateScenePlants(slotID);
        WorkBreak.Take(new gardeningResultPacket(
            _gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front, new(rewards), [cost.MinutesText, cost.EnergyText]));
    }
}
