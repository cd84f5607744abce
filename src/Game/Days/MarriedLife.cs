/*
 * Carries the marriage through the morning steps that NewDay runs, with all state kept in
 * GameData. HoldWedding comes first, marries the couple and resets the count of days that
 * WishForBaby later raises. Complain turns flags left from the day before into reproaches and
 * clears them. RunWifeBusiness books income in a table by weekday, which HouseholdMoney pays out
 * and replaces on Sunday, in the night steps before these. Whatever the player sees is queued as a
 * remark or popup.
 */
namespace CoreGame;

/// <summary>The wedding and the days after it.</summary>
internal static class MarriedLife
{
    /// <summary>Holds the wedding on the Sunday that was agreed on.</summary>
    public static void HoldWedding()
    {
        // Moved on before the check for Sunday, so a wedding still marked for next week on a
        // Saturday evening is held the very next morning.
        if (GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK == 1)
            (GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK, GameData.SCHEDULED_FOR_MARRIED) = (0, 1);
        if (GameData.SCHEDULED_FOR_MARRIED != 1 || GameData.DAY != (int)dayEnum.Sunday) return;
        (GameData.SCHEDULED_FOR_MARRIED, GameData.MARRIED) = (0, 1);
        CoolOldFlames();
        NPCDataLibrary.normalizeNPCSecondDateAnswer();
        FamilyRepairs.KeepWifeSkills();
        // WishForBaby runs later in the same morning, so the count of days can already stand at 1
        // on the wedding day.
        GameData.Seen(cutsceneTitleEnum.married) = 1;
        (GameData.WIFE_WANTTOHAVEBABYALERTTOPLAYERCOUNT, GameData.CURRENTWIVECOSTUME) = (0, 0);
        var wife = GameData.Wife.ToString();
        TirovanFirebase.SendCutsceneAnalytic("f_married", wife);
        var wedding = new CGScenePacket(CGSceneType.Married, wife);
        wedding.initializePopup(popupName.CGscene, wedding);
        PopUpManager.queuePopup(wedding);
    }

    /// <summary>Lowers the friendship with the other girls after the wedding. Good friends have a present at their next meeting.</summary>
    public static void CoolOldFlames()
    {
        const int highest = 4;
        var others = NPCDataLibrary.NPCDataList.Where(
            resident => DataLoader.isBachelorette(resident) && resident.alias != GameData.Wife);
        foreach (var resident in others)
        {
            // The cap is the entry at index 3, one below the level. The level is set first,
            // because the comparison needs the experience before it is cut.
            var most = GameData.m_requiredXP[highest - 1];
            resident.relationshipLevel = resident.relationshipXp > most ? highest : Math.Min(resident.relationshipLevel, highest);
            resident.relationshipXp = Math.Min(resident.relationshipXp, most);
        }
        // Built after the lowering and from the whole list, so a resident who now stands exactly
        // at level 4 is included. Aliases must be unique, or ToDictionary throws.
        GameData.downgradeNPCHeartRewards = NPCDataLibrary.NPCDataList.Where(resident => resident.relationshipLevel >= highest)
            .ToDictionary(resident => resident.alias, _ => ItemEnum.friendshipToken);
    }

    public static void CheckPregnancy()
    {
        if (gameBase.IsFamilyHere() && !GameData.HasSeen(cutsceneTitleEnum.pregnant) && GreatDays.IsTodayFree)
            CutsceneManager.checkForPregnantCutscene();
    }

    /// <summary>Lets the wife wish for a baby after some days together.</summary>
    public static void WishForBaby()
    {
        if (!gameBase.IsFamilyHere() || GameData.WIFE_WANTTOHAVEBABY || GameData.WIFE_HASBABY) return;
        ref var days = ref GameData.WIFE_WANTTOHAVEBABYALERTTOPLAYERCOUNT;
        days = Math.Min(days + 1, GameData.wifeWantToHaveBabyAlertToPlayerMaxDay);
        // The count stays at its maximum, so a morning that is not free only postpones the scene:
        // the check is repeated each morning until one of the two baby flags is set.
        if (days == GameData.wifeWantToHaveBabyAlertToPlayerMaxDay && GreatDays.IsTodayFree) CutsceneManager.checkForBabyFurnitureCutscene();
    }

    /// <summary>Lets the wife complain about yesterday's late return and a child that missed school.</summary>
    public static void Complain()
    {
        if (gameBase.IsFamilyHere())
        {
            if (GameData.WIFE_LATE_COMPLAIN_STATUS && NPCDataLibrary.Wife is { } wife)
            {
                Scold("tX_wife_complain_backLate2");
                Dates.Disappoint(wife, 5);
            }
            // A child not yet at school costs no score. For a pupil, coming back late and skipping
            // school each lower it, so both together lower it twice.
            if (GameData.CHILD_LATE_COMPLAIN_STATUS && !GameData.CHILD_SCHOOL_STATUS) Scold("tX_wife_baby_backLate2");
            else if (GameData.CHILD_LATE_COMPLAIN_STATUS) ScoldForPupil("tX_wife_child_backLate2");
            if (GameData.CHILD_SKIPPING_SCHOOL_STATUS) ScoldForPupil("tX_wife_child_skippingSchool");
        }
        // Cleared even when the family is away, so that old offences are not brought up days
        // later.
        GameData.WIFE_LATE_COMPLAIN_STATUS = GameData.CHILD_LATE_COMPLAIN_STATUS = GameData.CHILD_SKIPPING_SCHOOL_STATUS = false;
        GameData.CHILD_SKIPPING_SCHOOL_NOTICE = GameData.WIFE_LATE_COMPLAIN_NOTICE = GameData.CHILD_LATE_COMPLAIN_NOTICE = false;

        static void Scold(string key) => Remark.Say(GameData.Wife, key, GameData.BABY_NAME, expressionOption.Sad);
        static void ScoldForPupil(string key)
        {
            SchoolWishes.ChangeScore(-GameData.CHILD_SCHOOL_QUEST_SCORING_BASE[0]);
            Scold(key);
        }
    }

    /// <summary>Books what the wife earns on each working day. She brings it home the day after.</summary>
    public static void RunWifeBusiness()
    {
        if (!WifeShop.IsOpen) return;
        GameData.WIFE_BUSINESS_INCOME[GameData.DAY] = WifeShop.IncomeNow;
        if (!GameData.WIFE_BUSINESS_ITEMS_HAVE_REWARDS) itemLibrary.setRandomWifeItemBusiness(Room);
        if (GameData.WIFE_BUSINESS_ITEMS_REMAIND_DAY > 0) GameData.WIFE_BUSINESS_ITEMS_REMAIND_DAY--;
        // Looks at the entry of the day before: on day 1 that is entry 0. Day 0 has none, and the
        // first test keeps the index from becoming -1. A goods counter of 1 has just dropped to 0,
        // so the goods come this morning.
        BringHome(hasMoney: GameData.DAY > 0 && GameData.WIFE_BUSINESS_INCOME[GameData.DAY - 1] > 0,
            hasGoods: GameData.WIFE_BUSINESS_ITEMS_REMAIND_DAY == 0);
        GameData.WIFE_BUSINESS_LEAVE_WORK = [0, 0];
    }

    private static wifeBusinessRoom Room => (wifeBusinessRoom)GameData.WIFEROOM_TYPE;

    /// <summary>Lets the wife tell what she has brought. The end of the talk hands over what the markers name.</summary>
    private static void BringHome(bool hasMoney, bool hasGoods)
    {
        var (lines, markers) = (new List<Dialogue>(), new List<string>());
        if (hasMoney) Add("tX_wifeBusiness_giveMoney", "WIFE_BUSINESS_MONEY");
        var goods = Room == wifeBusinessRoom.Catering ? "tX_wifeBusiness_giveDishes" : "tX_wifeBusiness_giveRewards";
        if (hasGoods) Add(goods, "WIFE_BUSINESS_ITEMS");
        if (lines.Count == 0) return;
        // With both gifts this reads WIFE_BUSINESS_MONEY|||WIFE_BUSINESS_ITEMS, in the order of
        // the spoken lines.
        GameData.WIFE_BUSINESS_PASS_STRING = string.Join("|||", markers);
        var talk = new ConversationPacket_WifeRewards { newSceneDialogues = [.. lines] };
        talk.initializePopup(popupName.conversation_wifeBusiness);
        PopUpManager.queuePopup(talk);

        void Add(string key, string marker)
        {
            lines.Add(new()
            {
                portrait = GameData.Wife.ToPortrait(),
                TextByLanguage = [TextLibrary.showText(Turns.Next(key), NPCDataLibrary.lovecall())],
            });
            markers.Add(marker);
        }
    }
}
