/*
 * Creates the child's needs one at a time and follows each to its end. Review clears or fails old
 * needs, calls Begin when none is open, and queues a popup for the first one that is ready. Finish
 * and Fail both go through End, which moves the need from the taken to the dead list of
 * QuestManager; only Finish raises the growth level. That level and the finished room decide in
 * NextNeed what is asked next.
 */
namespace CoreGame;

/// <summary>What a child needs while it grows: food, parcels, shopping, toys and at last a room.</summary>
internal static class ChildNeeds
{
    private static readonly sceneName[] deliveryStreets =
        [sceneName.area01, sceneName.area02, sceneName.area03, sceneName.area04, sceneName.area05];
    /// <summary>The shops that sell what a child needs. Small children only need things from the first six.</summary>
    private static readonly shopLocation[] shopsForChildren =
    [
        shopLocation.buyTatang, shopLocation.buyKlinik, shopLocation.buyIndomarket, shopLocation.buyWarung, shopLocation.buyOmegamart,
        shopLocation.buyWarnet, shopLocation.buyTokobuku, shopLocation.buyKakilima, shopLocation.buyGanormal, shopLocation.buyJoysteak,
        shopLocation.buyKeefsi, shopLocation.buyMekdi, shopLocation.buyBangunan,
    ];
    /// <summary>
    /// ShopsForBabies counts from the start of shopsForChildren, so reordering that array changes
    /// where small children's things are bought. DeliveryPoints matches waypoints named delivery1
    /// to delivery3.
    /// </summary>
    private const int ShopsForBabies = 6, DeliveryPoints = 3;

    /// <summary>
    /// Both are required: a finished room does not count before the level is reached.
    /// </summary>
    private static bool HasOwnRoom => GameData.CHILD_GROWTHLEVEL >= GameData.ChildsmallLevel && GameData.CHILDROOM_COMPLETE;

    public static void Begin()
    {
        // The new seed is stored before it is used, so each need moves the sequence on and the
        // type follows from the saved seed alone.
        GameData.WIFE_PREGNANTQUESTSEED = itemLibrary.getNextRandomSeed(GameData.WIFE_PREGNANTQUESTSEED);
        var quest = new ChildGrowthQuest
        {
            questType = NextNeed(Randomizer.FromSeed(GameData.WIFE_PREGNANTQUESTSEED).NextSingle()),
            activeDuration = 1, activeDurationCount = 1, inactivityDuration = 1, inactivityDurationCount = 1,
        };
        // A shopping need gets no item or shop here; PlanShopping fills them in when the need is
        // about to be shown.
        switch (quest.questType)
        {
            case ChildGrowthQuestType.deliveryMan:
                quest.deliveryLocation = deliveryStreets[App.Random.Next(deliveryStreets.Length)];
                // Next(3) gives 0 to 2, so adding 1 gives delivery1 to delivery3. A waypoint that
                // is not found leaves the default coordinate.
                quest.deliveryCoordinate =
                    WaypointLibrary.GetData(quest.deliveryLocation, $"delivery{App.Random.Next(DeliveryPoints) + 1}")?.Position ?? default;
                break;
            case ChildGrowthQuestType.findRegularItem:
                quest.itemToGet = itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL, itemData.craftedToy, true, true);
                break;
            case ChildGrowthQuestType.buildRoom:
                TirovanFirebase.SendChildGrowthAnalytic(GameData.CHILD_GROWTHLEVEL);
                break;
        }
        // The waiting count starts at 1, so Ready passes over this need until the count has
        // dropped below 1.
        QuestManager.AvailableChildGrowthQuest.Add(quest);
    }

    /// <summary>Runs every morning. A need fails when it is not met within its day; only building a room has no time limit.</summary>
    public static void Review()
    {
        // Loops over a copy, because Delete and Fail take quests out of the list. During a
        // kidnapping a taken need is dropped without counting as failed.
        foreach (var quest in QuestManager.takenChildGrowthQuest.ToArray())
            if (gameBase.IsWifeKidnapped()) Delete(quest);
            else if (quest is { questType: not ChildGrowthQuestType.buildRoom, activeDurationCount: < 1 }) Fail(quest);
        // No need starts or is shown without a baby that has a name and a gender, once the child
        // is fully grown, or while the wife is kidnapped.
        if (!GameData.WIFE_HASBABY || GameData.BABY_NAME.Length == 0 || GameData.BABY_GENDER < 0
            || GameData.CHILD_GROWTHLEVEL >= GameData.MAXCHILD_GROWTHLEVEL || gameBase.IsWifeKidnapped()) return;
        // Offered and taken needs count together, so a second need never starts here beside an
        // open one.
        if (QuestManager.AvailableChildGrowthQuest.Count + QuestManager.takenChildGrowthQuest.Count == 0) Begin();
        // PlanShopping runs only for shopping. When it returns false no popup is queued, and the
        // need stays on offer for a later Review to try again.
        if (Ready() is [var ready, ..] && (ready.questType != ChildGrowthQuestType.huntShoppingItem || PlanShopping(ready)))
            PopUpManager.Queue(popupName.startQuest, new childGrowthQuestAspect(ready));
    }

    public static List<ChildGrowthQuest> Ready() =>
        QuestManager.AvailableChildGrowthQuest.FindAll(quest => quest.inactivityDurationCount < 1);

    /// <summary>Decides what to buy and where, as late as possible. False when all shops are closed today.</summary>
    public static bool PlanShopping(ChildGrowthQuest quest)
    {
        // Takes all 13 shops for a child with its own room, otherwise the first six, and keeps
        // those open today.
        shopLocation[] open =
        [
            .. shopsForChildren.Take(HasOwnRoom ? shopsForChildren.Length : ShopsForBabies)
                .Where(shop => !NPCScheduleLibrary.checkIsPlaceClosedThisDay(NPCScheduleLibrary.ConvertPopupNameToShopName(shop), -1)),
        ];
        // Leaves before anything is written, so the quest keeps its old item and shop.
        if (open.Length == 0) return false;
        quest.itemToShop = itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL,
            HasOwnRoom ? itemData.huntItemChild : itemData.huntItemBaby, true, true);
        (quest.itemToShopLocation, quest.itemShopDone) = (open[App.Random.Next(open.Length)], false);
        return true;
    }

    public static void Finish(ChildGrowthQuest quest)
    {
        End(quest, QuestStatus.Success);
        // The cap makes the equality test below work. With a maximum of 100, level 95 and a gain
        // of 10 give 100 and not 105, and the toy plans are offered.
        GameData.CHILD_GROWTHLEVEL =
            Math.Min(GameData.CHILD_GROWTHLEVEL + GameData.CHILD_GROWTHLEVEL_acquireAmount, GameData.MAXCHILD_GROWTHLEVEL);
        if (GameData.CHILD_GROWTHLEVEL == GameData.MAXCHILD_GROWTHLEVEL) ToyPlans.Offer();
        // For the other needs, the thanks come where they are met
        if (quest.questType is ChildGrowthQuestType.huntShoppingItem or ChildGrowthQuestType.findRegularItem)
            PopUpManager.Queue(popupName.endQuest, quest, runImmediately: true);
    }

    /// <summary>
    /// The need is closed before the wife speaks, and the growth level stays as it was. A missed
    /// parcel has a text of its own.
    /// </summary>
    public static void Fail(ChildGrowthQuest quest)
    {
        End(quest, QuestStatus.Failed);
        Regret(quest.questType == ChildGrowthQuestType.deliveryMan ? "tX_childGrowthFail_delivery" : "tX_childGrowthFail_general");
    }

    public static void Delete(ChildGrowthQuest quest)
    {
        // End sets isDone while moving a need to the dead list, so the flag tells which list holds
        // it.
        if (quest.isDone) QuestManager.deadChildGrowthQuest.Remove(quest);
        else QuestManager.takenChildGrowthQuest.Remove(quest);
        UnreadQuests.Remove(quest);
    }

    /// <summary>
    /// List, status and flag must change together, since Delete relies on them agreeing.
    /// </summary>
    private static void End(ChildGrowthQuest quest, QuestStatus status)
    {
        QuestManager.takenChildGrowthQuest.Remove(quest);
        (quest.status, quest.isDone) = (status, true);
        QuestManager.deadChildGrowthQuest.Add(quest);
        UnreadQuests.Remove(quest);
    }

    /// <summary>
    /// Expects a draw from 0 up to but not including 1. In the last case the draw becomes an offset
    /// from deliveryMan: 0.2 gives 0, 0.5 gives 1 and 0.7 gives 2. It therefore depends on the
    /// order of the enum, and a draw of 1 would step past the three types. Until the room is
    /// complete, a child at ChildsmallLevel or above gets buildRoom whatever the draw.
    /// </summary>
    private static ChildGrowthQuestType NextNeed(float draw) => GameData.CHILD_GROWTHLEVEL switch
    {
        < GameData.ChildtoddlerLevel => draw < 0.5f ? ChildGrowthQuestType.deliveryMan : ChildGrowthQuestType.huntShoppingItem,
        < GameData.ChildsmallLevel => draw switch
        {
            < 0.33f => ChildGrowthQuestType.giveFood,
            < 0.66f => ChildGrowthQuestType.deliveryMan,
            _ => ChildGrowthQuestType.huntShoppingItem,
        },
        _ when !GameData.CHILDROOM_COMPLETE => ChildGrowthQuestType.buildRoom,
        _ => (ChildGrowthQuestType)((int)ChildGrowthQuestType.deliveryMan + (int)(draw * 3)),
    };

    /// <summary>The wife is sad that a need of the child was not met.</summary>
    public static void Regret(string key, string word = "") => Remark.Queue(Dialogue.Of(
        portraitOption.Wife, TextLibrary.showText(key, NPCDataLibrary.lovecall(), word), expressionOption.Sad));
}
