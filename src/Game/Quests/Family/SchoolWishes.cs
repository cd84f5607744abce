namespace CoreGame;

/// <summary>A schoolchild asks for breakfast, things to bring along, company on the way and help with the homework.</summary>
public static class SchoolWishes
{
    private const int SchoolDays = 2;

    internal static int SchoolOpens => NPCScheduleLibrary.GetHours(nameof(sceneName.inside_kelasSD)) is { } school
        ? timeTool.convertHourMinutetoTime((int)school.openingHour, (int)school.openingMinute)
        : 0;

    /// <summary>Gives the child a new wish, and returns it. Null when no wish is due.</summary>
    public static ChildSchoolQuest? Begin()
    {
        if (GameData.CHILD_GROWTHLEVEL != GameData.ChildbigLevel || !GameData.CHILD_SCHOOL_STATUS || !isSchoolQuestReady()) return null;
        GameData.CHILD_SCHOOL_QUEST_LAST_GIVEN = [GameData.DAY, GameData.CURRENT_WEEK];
        var type = (ChildSchoolQuestType)App.Random.Next(4);
        if (IsForTheMorning(type) && GameData.currentTime >= SchoolOpens) type = ChildSchoolQuestType.giveTools;
        var quest = new ChildSchoolQuest
        {
            questType = type, activeDuration = SchoolDays, activeDurationCount = SchoolDays,
            inactivityDuration = SchoolDays, inactivityDurationCount = SchoolDays,
            FoodToGet = (cookingItems)App.Random.Next(itemData.CookingItemsList.Count),
            ItemToGet = (stationaryItems)App.Random.Next(itemData.StationaryItemsList.Count),
        };
        QuestManager.AvailableChildSchoolQuest.Add(quest);
        return quest;
    }

    /// <summary>Runs every morning. While the child is missing, its wishes are removed, and its marks do not suffer for that.</summary>
    public static void Review()
    {
        if (!gameBase.IsFamilyHere())
        {
            QuestManager.AvailableChildSchoolQuest.Clear();
            foreach (var quest in QuestManager.takenChildSchoolQuest) UnreadQuests.Remove(quest);
            QuestManager.takenChildSchoolQuest.Clear();
            GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS = false;
            return;
        }
        foreach (var quest in QuestManager.AvailableChildSchoolQuest.ToArray())
            if (quest.inactivityDurationCount < 1) Miss(quest);
        foreach (var quest in QuestManager.takenChildSchoolQuest.ToArray())
            if (quest.activeDurationCount < 1) Fail(quest);
        if (QuestManager.AvailableChildSchoolQuest.Count + QuestManager.takenChildSchoolQuest.Count == 0
            && !GameData.SCENE_OUTSIDE_TIROVAN.Contains(App.Scenes.Current?.Name ?? "")) Begin();
    }

    /// <summary>What the child asks for when it is spoken to.
    /// A wish for the way to school turns into another one when school has begun.</summary>
    public static List<ChildSchoolQuest> Ready()
    {
        if (GameData.currentTime >= SchoolOpens
            && QuestManager.AvailableChildSchoolQuest.RemoveAll(quest => IsForTheMorning(quest.questType)) > 0)
        {
            GameData.CHILD_SCHOOL_QUEST_LAST_GIVEN = [0, 0];
            Begin();
        }
        return QuestManager.AvailableChildSchoolQuest.FindAll(quest => quest.inactivityDurationCount > 0);
    }

    /// <summary>The item the child waits for; none when it is something to do.</summary>
    public static ItemEnum WishOf(ChildSchoolQuest quest) => quest.questType switch
    {
        ChildSchoolQuestType.giveFood => itemData.CookingItemsList[quest.FoodToGet],
        ChildSchoolQuestType.giveTools => itemData.StationaryItemsList[quest.ItemToGet],
        _ => ItemEnum.none,
    };

    public static void Finish(ChildSchoolQuest quest)
    {
        End(quest, QuestStatus.Success, GameData.CHILD_SCHOOL_QUEST_SCORING_BASE[1]);
        if (quest.questType == ChildSchoolQuestType.deliveryHelp)
        {
            (GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS, GameData.childDeliveredToSchool) = (false, true);
            App.Scenes.Current?.Find("/characters/playerChild")?.Destroy();
        }
        if (quest.questType != ChildSchoolQuestType.homeworkHelp) PopUpManager.Queue(popupName.endQuest, quest, runImmediately: true);
    }

    public static void Fail(ChildSchoolQuest quest)
    {
        End(quest, QuestStatus.Failed, -GameData.CHILD_SCHOOL_QUEST_SCORING_BASE[1]);
        switch (quest.questType)
        {
            case ChildSchoolQuestType.giveFood:
                ChildNeeds.Regret("tX_childGrowthFail_giveFood", GameData.BABY_NAME);
                break;
            case ChildSchoolQuestType.giveTools:
                ChildNeeds.Regret("tX_childGrowthFail_huntItem");
                break;
            case ChildSchoolQuestType.deliveryHelp:
                GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS = false;
                Remark.Queue(followUp: quest, line: Dialogue.Of(
                    portraitOption.PlayerChild, TextLibrary.showText("tX_ChildSchoolFail_delivery"), expressionOption.Sad));
                break;
        }
    }

    /// <summary>Removes a wish that the player has not answered in time. The child's marks get a little worse.</summary>
    public static void Miss(ChildSchoolQuest quest)
    {
        QuestManager.AvailableChildSchoolQuest.Remove(quest);
        ChangeScore(-GameData.CHILD_SCHOOL_QUEST_SCORING_BASE[0]);
    }

    public static void Delete(ChildSchoolQuest quest)
    {
        QuestManager.takenChildSchoolQuest.Remove(quest);
        UnreadQuests.Remove(quest);
        if (quest.isDone) return;
        if (quest.questType == ChildSchoolQuestType.deliveryHelp) GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS = false;
        ChangeScore(-GameData.CHILD_SCHOOL_QUEST_SCORING_BASE[0]);
        Remark.Think("tX_childSchoolQuestCancel");
    }

    public static void RegretMarks()
    {
        Remark.Queue(Dialogue.Of(portraitOption.PlayerChild, TextLibrary.showText("tX_childMarks_poor"), expressionOption.Sad));
        Remark.Queue(Dialogue.Of(portraitOption.Wife, TextLibrary.showText("tX_childSchoolOnBadScore"), expressionOption.Sad));
    }

    /// <summary>True when a new wish is due: three days after the last one, and never at the weekend.</summary>
    private static bool isSchoolQuestReady()
    {
        if (GameData.DAY > (int)dayEnum.Friday) return false;
        var (day, week) =
            (GameData.CHILD_SCHOOL_QUEST_LAST_GIVEN[0] + GameData.CHILD_SCHOOL_GET_QUEST_DAY, GameData.CHILD_SCHOOL_QUEST_LAST_GIVEN[1]);
        if (day > (int)dayEnum.Sunday) (day, week) = (day - (int)dayEnum.Sunday, week + 1);
        return (GameData.CURRENT_WEEK, GameData.DAY).CompareTo((week, day)) >= 0;
    }

    private static bool IsForTheMorning(ChildSchoolQuestType type) =>
        type is ChildSchoolQuestType.giveFood or ChildSchoolQuestType.deliveryHelp;

    private static void End(ChildSchoolQuest quest, QuestStatus status, int score)
    {
        QuestManager.takenChildSchoolQuest.Remove(quest);
        (quest.status, quest.isDone) = (status, true);
        UnreadQuests.Remove(quest);
        ChangeScore(score);
    }

    /// <summary>Changes the child's marks, but not beyond the worst and the best.</summary>
    public static void ChangeScore(int points) => GameData.CHILD_SCHOOL_SCORE =
        Math.Clamp(GameData.CHILD_SCHOOL_SCORE + points, GameData.CHILD_SCHOOL_SCORING_BASE[0], GameData.CHILD_SCHOOL_SCORING_BASE[2]);
}
