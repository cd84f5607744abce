/*
 * Takes the player into another scene, or tells him why he cannot go in yet. Use in the base class
 * deals with locks and unpaid bills first; then interactWithBuilding tries story events, lessons
 * and closing reasons before GoThrough changes the scene. The arrow and the lit windows both
 * follow HasLight, which combines the lock with those same closing reasons.
 */
namespace CoreGame;

/// <summary>A door into another scene. Its arrow shows while the player can go in.</summary>
public sealed class enterBuilding(SceneThing thing) : interactiveObject(thing)
{
    public string sceneToLoad => Way?.To ?? "";
    public override string Caption => TextDisplayHelper.DisplaySceneName(sceneToLoad);
    protected override bool WorksWithoutPower => true;

    public override void Start()
    {
        base.Start();
        AddArrow();
        _gamebase.onTimeChangeDelegate += checkShopIndicators;
        // AddArrow must have run by now, since without an arrow this check does nothing. The
        // subscription above repeats it as time changes.
        checkShopIndicators();
    }

    public override string LeadsTo => sceneToLoad;
    public override bool? HasLight => !IsLocked && OpeningHours.IsOpen(sceneToLoad) && WhyNobodyIsThere() == null;

    public void checkShopIndicators() => arrowObject?.Enabled = HasLight == true;

    public override void SetActive(bool active)
    {
        // The base call sets IsLocked, which HasLight reads, and switches the arrow on for any
        // unlocked door; the check after it hides the arrow again if the place is closed.
        base.SetActive(active);
        checkShopIndicators();
    }

    /// <summary>The text that says why the player need not go in yet; null when he can. It concerns the fish farm before it is built, and
    /// the minimarkets during the search for the girls.</summary>
    private string? WhyNobodyIsThere()
    {
        if (sceneToLoad == nameof(sceneName.garden_balaiDesa) && !unlockableBuilding.IsBuilt(villageBuildings.fishery))
            return TextLibrary.showText("tX_missionDryPond");
        if (sceneToLoad is not ("inside_indomarket" or "inside_omegamart")
            || !QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.MeetWithGirls)) return null;
        if (GameData.DAY == (int)dayEnum.Sunday) return TextLibrary.showText("tX_guidanceQuest1StoreCondition");
        // IsHere looks only at inside_indomarket, so with Isma there and Tio away that door points
        // to the other shop, whose own door returns null.
        return sceneToLoad == "inside_indomarket" && IsHere(NPCAlias.Isma) && !IsHere(NPCAlias.Tio)
            ? TextLibrary.showText("tX_guidanceQuest1StoreCondition2", TextDisplayHelper.DisplaySceneName("inside_omegamart")) : null;
    }

    private static bool IsHere(NPCAlias resident) =>
        NPCScheduleLibrary.checkCurrentLocation(resident.ToString(), false) == sceneName.inside_indomarket;

    public override void interactWithBuilding()
    {
        if (Scene.Name == nameof(sceneName.inside_pentHouse) && GameData.KAKEKSEN_EVENT_SKIPDAY)
        {
            // Cleared before the skip so that the next use of this door goes on to the ordinary
            // checks.
            GameData.KAKEKSEN_EVENT_SKIPDAY = false;
            StoryTime.SkipToEvening();
            _gamebase.SkipDay("tX_KakekSenDie_skipDayText", nameof(sceneName.inside_rumah), new(-6.53f, -2.52f));
            return;
        }
        if (sceneToLoad == nameof(sceneName.inside_kelasSD) && QuestManager.checkChildSchoolQuestDelivery()) return;
        if (Entity.Name == "pintuKebun" && IsShownRound("tX_gardenDoorTutorial")) return;
        // The story's reason comes before the opening hours, so it is the one told when both
        // apply.
        if ((WhyNobodyIsThere() ?? OpeningHours.WhyClosed(sceneToLoad)) is { } reason)
        {
            if (sceneToLoad == nameof(sceneName.inside_secretStore)) KeepSilent();
            else _gamebase.startConversation(reason);
            return;
        }
        GoThrough();
    }

    /// <summary>The secret store does not tell when it opens.</summary>
    private void KeepSilent()
    {
        soundLibrary.playSound(soundEnum.zonk);
        effectGenerator.generateEffectFromTarget(Entity, "???");
    }
}
