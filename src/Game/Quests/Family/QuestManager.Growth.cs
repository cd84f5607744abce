/*
 * Takes a growth quest from its creation to its end. A new quest gets its kind from the growth
 * level and a seeded draw, and waits in the available list until its counter is below 1. Finishing
 * or failing moves it to the dead list through End, and only success raises the growth level,
 * which in turn decides the next kind. A shopping quest has no item or shop until PlanShopping has
 * run.
 */
namespace CoreGame;

/// What a child needs while it grows: food, parcels, shopping, toys and at last a room.
public static partial class QuestManager
{
    private static readonly sceneName[] deliveryStreets =
        [sceneName.area01, sceneName.area02, sceneName.area03, sceneName.area04, sceneName.area05];
    /// Small children need only what the first six have.
    private static readonly shopLocation[] shopsForChildren =
    [
        shopLocation.buyTatang, shopLocation.buyKlinik, shopLocation.buyIndomarket, shopLocation.buyWarung, shopLocation.buyOmegamart,
        shopLocation.buyWarnet, shopLocation.buyTokobuku, shopLocation.buyKakilima, shopLocation.buyGanormal, shopLocation.buyJoysteak,
        shopLocation.buyKeefsi, shopLocation.buyMekdi, shopLocation.buyBangunan,
    ];
    /// <summary>
    /// ShopsForBabies counts from the start of shopsForChildren, so the order of that array
    /// matters. DeliveryPoints stands for the waypoints delivery1 to delivery3 in each street.
    /// </summary>
    private const int ShopsForBabies = 6, DeliveryPoints = 3;

    private static bool HasOwnRoom => GameData.CHILD_GROWTHLEVEL >= GameData.ChildsmallLevel && GameData.CHILDROOM_COMPLETE;

    public static void startNewChildGrowthQuest()
    {
        // The seed moves on before the draw, so that each quest gets a draw of its own. Cravings
        // use and advance the same seed.
        GameData.WIFE_PREGNANTQUESTSEED = itemLibrary.getNextRandomSeed(GameData.WIFE_PREGNANTQUESTSEED);
        var quest = new ChildGrowthQuest
        {
            questType = NextNeed(Randomizer.FromSeed(GameData.WIFE_PREGNANTQUESTSEED).NextSingle()),
            activeDuration = 1, activeDurationCount = 1, inactivityDuration = 1, inactivityDurationCount = 1,
        };
        // Food needs no more data here, and shopping gets its data later.
        switch (quest.questType)
        {
            case ChildGrowthQuestType.deliveryMan:
                quest.deliveryLocation = deliveryStreets[App.Random.Next(deliveryStreets.Length)];
                // A missing waypoint gives the default position instead of an exception.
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
        AvailableChildGrowthQuest.Add(quest);
    }

    public static List<ChildGrowthQuest> CheckReadyChildgrowthQuest() =>
        AvailableChildGrowthQuest.FindAll(quest => quest.inactivityDurationCount < 1);

    /// Decides what to buy and where, as late as possible. False when all shops are closed today.
    public static bool PlanShopping(ChildGrowthQuest quest)
    {
        shopLocation[] open =
        [
            .. shopsForChildren.Take(HasOwnRoom ? shopsForChildren.Length : ShopsForBabies)
                .Where(shop => !NPCScheduleLibrary.checkIsPlaceClosedThisDay(NPCScheduleLibrary.ConvertPopupNameToShopName(shop), -1)),
        ];
        // Leaves before the quest is touched. A later successful call draws item and shop anew,
        // even if the quest already had some.
        if (open.Length == 0) return false;
        quest.itemToShop = itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL,
            HasOwnRoom ? itemData.huntItemChild : itemData.huntItemBaby, true, true);
        (quest.itemToShopLocation, quest.itemShopDone) = (open[App.Random.Next(open.Length)], false);
        return true;
    }

    public static void finishChildGrowthQuest(ChildGrowthQuest quest)
    {
        End(quest, QuestStatus.Success);
        // The cap makes the equality test below work when a step overshoots: with a maximum of 10
        // and a step of 4, level 8 becomes 10, not 12.
        GameData.CHILD_GROWTHLEVEL =
            Math.Min(GameData.CHILD_GROWTHLEVEL + GameData.CHILD_GROWTHLEVEL_acquireAmount, GameData.MAXCHILD_GROWTHLEVEL);
        if (GameData.CHILD_GROWTHLEVEL == GameData.MAXCHILD_GROWTHLEVEL) checkChildAbilityToysQuests();
        // The others are thanked for where they are done
        if (quest.questType is ChildGrowthQuestType.huntShoppingItem or ChildGrowthQuestType.findRegularItem)
            ShowSoon(popupName.endQuest, quest);
    }

    public static void failTheChildGrowthQuest(ChildGrowthQuest quest)
    {
        // The growth level stays as it is, so the next quest is chosen for the same stage.
        End(quest, QuestStatus.Failed);
        TellOfFailure(quest.questType == ChildGrowthQuestType.deliveryMan ? "tX_childGrowthFail_delivery" : "tX_childGrowthFail_general");
    }

    public static void deleteChildGrowthQuest(ChildGrowthQuest quest)
    {
        // End sets isDone and moves the quest to the dead list together, so the flag tells which
        // list holds it.
        if (quest.isDone) deadChildGrowthQuest.Remove(quest);
        else takenChildGrowthQuest.Remove(quest);
        removeQuestFromNewNotice(quest);
    }

    private static void End(ChildGrowthQuest quest, QuestStatus status)
    {
        takenChildGrowthQuest.Remove(quest);
        (quest.status, quest.isDone) = (status, true);
        deadChildGrowthQuest.Add(quest);
        removeQuestFromNewNotice(quest);
    }

    /// <summary>
    /// The arms are tried in order, so an unfinished room comes before any draw. A draw of 0.5
    /// gives shopping below ChildtoddlerLevel and a delivery below ChildsmallLevel. The last arm
    /// adds 0, 1 or 2 to deliveryMan (0.5 * 3 is cut to 1), so it relies on the order of the enum
    /// and on a draw below 1.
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
}
