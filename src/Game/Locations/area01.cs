namespace CoreGame.Locations;

/// <summary>The village of Melati, and the day on which its people are driven out.</summary>
public sealed class area01 : TownArea
{
    private const int NineInTheMorning = 540, TiredFrom = 30;
    private bool hasBegun;

    protected override void checkArea()
    {
        var isEvictionDay = GameData.LANDLORD_EVENT_FIRSTDAY;
        if (isEvictionDay) StoryTime.PassUntil(NineInTheMorning);
        _gamebase.isIndoor |= isEvictionDay;
        var isDrivenOut = Seen(cutsceneTitleEnum.LandLordEvent) || (isEvictionDay && StoryFacts.HasKakekSenDied);
        if (isDrivenOut && !Seen(cutsceneTitleEnum.LandLordEvent)) Begin("LandLordEvent");
        var isBaskoros = isDrivenOut && !BaskorosArrest.AreHisDeedsVoid;
        Show("showNormalObject", !isBaskoros);
        Show("showEnvictionObject", isBaskoros);
        Show("storesNormalObject", !isEvictionDay);
        Show("storesEnvictionObject", isEvictionDay);
        Show("showEvictionEventObject", isDrivenOut && isEvictionDay);
        if (isDrivenOut && isEvictionDay) Empty();
        GoOnWithTheOpening();
        HandInTheMap();
    }

    /// <summary>Goes on with the opening, unless a cutscene is already running or waiting, as when the day part has just changed.</summary>
    private void GoOnWithTheOpening()
    {
        if (_gamebase.cutSceneIsRunning || PopUpManager.isPopupQueueExist(popupName.cutsceneInstantiator)) return;
        if (GameData.INTRO_CUTSCENE_BRIDGE_STATE == IntroBridge.WithCoffee) Begin("intro03_branch2");
        else if (GameData.INTRO_CUTSCENE_BRIDGE_STATE == IntroBridge.AtTheBoard && GameData.energy <= TiredFrom) Begin("intro03_branch3");
    }

    /// <summary>Ends the quest for the old man's document when the player brings his map home.</summary>
    private static void HandInTheMap()
    {
        if (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.FindOlderSenDocument)) QuestManager.checkCurrentGuidanceQuest();
        if (itemLibrary.getTotalItemCount(ItemEnum.MapWarisanMbahSen_questonly) < 1
            || QuestManager.GetGuidanceQuest(GuidanceQuestType.FindOlderSenDocument) is not { } quest) return;
        foreach (var (item, amount) in quest.reqItemsAmountTarget)
            itemLibrary.removeFirstItems((int)item, item == ItemEnum.HintWarisanJoko ? itemLibrary.getTotalItemCount(item) : amount);
        QuestManager.finishGuidanceQuest(quest);
    }

    /// <summary>Closes the place on the day of the eviction: no work, no rubbish to search, no fishing, no people in the street.</summary>
    private void Empty()
    {
        HideRubbish();
        Scene.Find("/objects/sungai")?.Active = false;
        Lock();
        LockDoors();
        if (GameData.Wife != NPCAlias.Milah) SendAway(nameof(NPCAlias.Milah));
    }

    /// <summary>Queues a cutscene, but only one on each visit.</summary>
    private void Begin(string cutscene)
    {
        if (hasBegun) return;
        hasBegun = true;
        QueueCutscene(cutscene);
    }
}
