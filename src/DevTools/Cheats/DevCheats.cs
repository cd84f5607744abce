/*
 * Carries out the cheats that the pages offer, on the state in GameData, the quest lists, the
 * residents and the pets. The pages first set the public fields, such as the item or the resident,
 * and then call a cheat, which reads them at that moment. Private helpers look up what was chosen,
 * apply the change that is passed to them as a delegate, and report through Tell, which fills
 * Outcome for the page and writes the log. The scene cheats need a running scene, since they go
 * through gameBase.instance.
 */
namespace CoreGame;

/// <summary>Changes the running game by hand, to try what would take long to reach.</summary>
public sealed class DevCheats
{
    private const int TwoHours = 120;
    private const string BirthDateKey = "USER_DATEOFBIRTH", GenderKey = "USER_GENDER";

    public ItemEnum itemToAdd = (ItemEnum)150;
    public NPCAlias targetNPC;
    public List<petData> _debugPetDataList = [];
    public petData? _debugCurrentPetData;
    /// <summary>
    /// Stands for no choice: WithEvent turns down -1, so no event is touched before one is picked.
    /// </summary>
    public cutsceneTitleEnum eventName = (cutsceneTitleEnum)(-1);
    public int eventcomplete;
    public GuidanceQuestType selectedGuidanceQuest = (GuidanceQuestType)(-1);
    public CommonQuestType selectedCommonQuest = (CommonQuestType)(-1);
    public string fieldName = "", fieldValue = "";

    public static DevCheats Instance { get; internal set; } = new();

    /// <summary>The result of the last cheat, which is also logged.</summary>
    public string Outcome { get; set; } = "";

    public int targetNPCRelationshipLevel => Target?.relationshipLevel ?? 0;
    public int targetNPCFriendshipStatus => Target?.friendshipStatus ?? 0;
    public static bool receivedGiftFromSanta => GameData.RECEIVED_SANTA_GIFT;
    public static bool tehImasBachelor => GameData.IS_TEH_IMAS_BECOME_BACHELOR;

    private static gameBase Scene => gameBase.instance!;
    private NPCData? Target => NPCDataLibrary.getCharacter(targetNPC);

    public void Tell(string outcome) => Log.Info(Outcome = outcome);

    public void TriggerAddItem() => WithItem(item => DataLoader.addItem(item));
    public void TriggerRemoveItem() => WithItem(item => itemLibrary.removeFirstItems(item.libraryIndex, 1));

    public void TriggerForwardTime() => MoveClock(TwoHours);
    public void TriggerRewindTime() => MoveClock(-TwoHours);
    public void TriggerForwardRealDay() => MoveDate(1);
    public void TriggerRewindRealDay() => MoveDate(-1);
    public static void ToggleDayStartCheck() => Scene.InstantiatePopup(popupName.sleeping);
    public static void Pray(Blessing blessing) => Scene.InstantiatePopup(popupName.praying, new prayingPacket(blessing.Place));

    public static void SetDate(int day, int week)
    {
        (GameData.DAY, GameData.CURRENT_WEEK) = (day, week);
        Scene.restartScene();
    }

    public static void TriggerPopupSavegame()
    {
        // The developer panel is itself shown through the popup manager, so the current popup is
        // closed before the one for saving is opened.
        Scene._popupmanager.CloseCurrentPopup(true);
        Scene.InstantiatePopup(popupName.savegame);
    }

    public void TriggerFurnitureQuest() => Tell(QuestManager.startFurnitureQuest() ? "The favours are on offer" : "It was begun before");
    public void TriggerToyQuest() => Offer(QuestManager.checkChildAbilityToysQuests, QuestManager.AvailableAbilityToyQuest);
    public void TriggerAddChildGrowthQuest() => Offer(QuestManager.startNewChildGrowthQuest, QuestManager.AvailableChildGrowthQuest);
    public void CompleteFurnitureQuest() => Complete(QuestManager.takenFurnitureQuest, QuestManagerType.FurnitureQuest);
    public void CompleteToyQuest() => Complete(QuestManager.takenAbilityToyQuest, QuestManagerType.childAbilityQuest);

    public void ForceRemoveQuest()
    {
        // FindAll gives new lists, so the quests can be taken out of the manager's own lists while
        // these are walked, and the count still holds afterwards.
        var steps = QuestManager.takenGuidanceQuest.FindAll(quest => quest.questType == selectedGuidanceQuest);
        var errands = QuestManager.takenCommonQuest.FindAll(quest => quest.questType == selectedCommonQuest);
        steps.ForEach(QuestManager.RemoveGuidanceQuest);
        errands.ForEach(QuestManager.RemoveCommonQuest);
        Tell($"{steps.Count + errands.Count} removed");
    }

    public void AddNPCRelationship() => Relate(who => ref who.friendshipStatus, 1, review: true);
    public void SubtractNPCRelationship() => Relate(who => ref who.friendshipStatus, -1, review: false);
    public void AddNPCRelationshipLevel() => Relate(who => ref who.relationshipLevel, 1, review: true);

    /// <summary>Lowers the experience together with the level, or the next review would give the level back.</summary>
    public void SubtractNPCRelationLevel()
    {
        // Takes the experience to one below what GameData.m_requiredXP holds at level - 1. If a
        // resident of level 3 has 250 and entry 2 is 100, it becomes 99, while 40 would stay 40.
        // It must come before Relate, which lowers the level used as the index and then runs the
        // review. At level 0 it is skipped, as the index would be -1.
        if (Target is { relationshipLevel: > 0 } who)
            who.relationshipXp = Math.Min(who.relationshipXp, GameData.m_requiredXP[who.relationshipLevel - 1] - 1);
        Relate(who => ref who.relationshipLevel, -1, review: true);
    }

    public void ImasBachelorTrue() => Tell($"Imas Bachelorette set to: {GameData.IS_TEH_IMAS_BECOME_BACHELOR = true}");
    public void ImasBachelorFalse() => Tell($"Imas Bachelorette set to: {GameData.IS_TEH_IMAS_BECOME_BACHELOR = false}");
    public void TriggerSantaGift_ResetBool() => Tell($"Current State: {GameData.RECEIVED_SANTA_GIFT ^= true}");

    public void CheckEventComplete() => WithEvent(place => eventcomplete = GameData.EVENT_COMPLETED[place]);
    public void OverrideEventComplete() => WithEvent(place => GameData.EVENT_COMPLETED[place] = eventcomplete);

    public void TriggerAdsActionCount() => Tell($"current commercialCount set to: {GameData.commercialCount = 3}");

    public void TriggerShowAdBanner()
    {
        adTool.showBanner(forceShow: false);
        Tell("Trigger Show Ad Banner");
    }

    /// <summary>
    /// The outcome is told only when the advertisement call has ended; until then the line keeps
    /// the earlier one.
    /// </summary>
    public void TriggerShowRewardAds() =>
        Wait.Run(async () => Tell(await adTool.ShowRewardedAd(RewardAdType.RewardAd_default) ? "Watched" : "No network showed one"));

    public void GetPetDataInfo()
    {
        _debugPetDataList = [.. NPCDataLibrary.petDataList];
        foreach (var pet in _debugPetDataList) Log.Info(PetReport.Of(pet));
        Tell($"{_debugPetDataList.Count} pets are described in the log");
    }

    /// <summary>Writes into the pet's record in the running game, so that the change holds at once.</summary>
    public void SetPetData(string field, string json) => Tell(
        _debugCurrentPetData is not { } pet ? "No pet is chosen"
        : PetReport.Write(pet, field, json) ? PetReport.Of(pet).Replace("\n", ", ", StringComparison.Ordinal)
        : $"{field} cannot take that value");

    public void ClearDateOFBirthPlayerPref() => Prefer(BirthDateKey, null);
    public void ChangeDateOFBirthPlayerPref() => Prefer(BirthDateKey, "2134712008");
    public void ClearGenderPlayerPref() => Prefer(GenderKey, null);
    public void ChangeGenderPref() => Prefer(GenderKey, "Yo Mama");

    public void ShowGameData()
    {
        if (fieldName is "") return;
        var field = StateJson.Find(fieldName);
        if (field != null) fieldValue = StateJson.Read(field, null);
        Tell(field == null ? $"There is no field {fieldName}" : $"Field Found : {fieldName}");
    }

    public void ReplaceGameData()
    {
        var isStored = StateJson.Find(fieldName) is { } field && StateJson.Write(field, null, fieldValue);
        // Reads a known field back, so fieldValue holds what is really stored, even after a
        // refused text. It comes before the next Tell, whose message has to replace the one given
        // here.
        ShowGameData();
        if (fieldName is not "") Tell(isStored ? $"{fieldName} value : {fieldValue}" : $"{fieldName} cannot take that value");
    }

    /// <summary>
    /// Returns a reference, so that Relate can both read and write whichever counter the lambda
    /// names.
    /// </summary>
    private delegate ref int Counter(NPCData resident);

    private void Relate(Counter counter, int by, bool review)
    {
        if (Target is not { } resident) return;
        // The counter stops at zero: 0 with by = -1 stays 0.
        counter(resident) = Math.Max(0, counter(resident) + by);
        if (review) DataLoader.ReviewNPCRelationship(resident);
        // Read again after the review, to show what that has left in the counter.
        Tell($"Current {targetNPC} Relationship is: {counter(resident)}");
    }

    private void WithItem(Action<InventoryItemBase> change)
    {
        // A number outside the list gives null, and then only the owned count is told.
        if (itemLibrary.instance.ReferenceItemList.ElementAtOrDefault((int)itemToAdd) is { } item) change(item);
        Tell($"{itemToAdd}: {itemLibrary.getTotalItemCount(itemToAdd)} owned");
    }

    private void WithEvent(Action<int> work)
    {
        // The cast turns -1 into 4294967295, so one comparison refuses negative numbers and those
        // past the end of the array.
        var isChosen = (uint)eventName < GameData.EVENT_COMPLETED.Length;
        if (isChosen) work((int)eventName);
        Tell(isChosen ? $"{eventName}: {eventcomplete}" : "No event is chosen");
    }

    private void MoveClock(int minutes)
    {
        GameData.currentTime += minutes;
        Scene.TellDayPart();
        Tell($"The clock stands at minute {GameData.currentTime}");
    }

    private void MoveDate(int days)
    {
        RealDate.Move(days);
        Tell($"The real date is {RealDate.Now:yyyy-MM-dd}");
    }

    /// <summary>
    /// Counts the list after the offer has run. The caller hands the list over beforehand, so the
    /// offer has to fill that same list and not put another in its place.
    /// </summary>
    private void Offer<T>(Action offer, List<T> offered)
    {
        offer();
        Tell($"{offered.Count} on offer");
    }

    private void Complete(List<Quest> taken, QuestManagerType type)
    {
        // Told first, in case the check below takes quests out of the list, which would make the
        // number too low.
        Tell($"{taken.Count} completed");
        // Walks a copy, as a list that changes during foreach throws. The wishes of a quest are
        // marked as fully delivered and paid before the manager checks it, so that the check finds
        // them met.
        foreach (var quest in taken.ToArray())
        {
            foreach (var wish in quest.requirement) (wish.item.countActive, wish.money.hasPayed) = (wish.item.countMax, true);
            QuestManager.DetectIfQuestIsCompleted(quest, type);
        }
    }

    private void Prefer(string key, string? value)
    {
        if (value == null) App.Preferences.Remove(key);
        else App.Preferences.Set(key, value);
        Tell($"{key}: {value ?? "deleted"}");
    }
}
