namespace CoreGame;

/// <summary>The way to school, the hour in which breakfast is due, and evenings of homework.</summary>
internal static class SchoolHours
{
    private const int HomeworkAfterReport = 18 * 60;

    /// <summary>Called at the school's door. True when the player has brought the child, which then goes in alone.</summary>
    public static bool ArriveAtSchool()
    {
        if (!GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS
            || QuestManager.takenChildSchoolQuest.Find(IsOnTheWay) is not { } quest) return false;
        SchoolWishes.Finish(quest);
        return true;
    }

    /// <summary>Called again and again. Ends wishes that are late, and reacts to a very bad score; both wait until talks and feasts are
    /// over.</summary>
    public static void Check()
    {
        if (!GameData.CHILD_SCHOOL_STATUS || !gameBase.IsFamilyHere()) return;
        if (gameBase.instance is not { PopUpObject: null or { IsQuickBelt: true }, cutSceneIsRunning: false } scene) return;
        if (scene.isInSpecialScene() || StoryFacts.IsLeaderCelebrated) return;
        if (QuestManager.takenChildSchoolQuest is [var wish, ..] && IsLate(wish)) SchoolWishes.Fail(wish);
        else if (GameData.CHILD_SCHOOL_SCORE <= GameData.CHILD_SCHOOL_SCORING_BASE[0])
        {
            if (GameData.CHILD_SCHOOL_QUEST_HOMEWORK_FORCE_SAVE) return;
            GameData.CHILD_SCHOOL_QUEST_HOMEWORK_FORCE_SAVE = true;
            Remark.Think("tX_childSchoolOnVeryBadScore", followUp: (Action)(() => DoHomework()));
        }
        else if (GameData.CHILD_SCHOOL_QUEST_HOMEWORK_FORCE_SAVE)
        {
            GameData.CHILD_SCHOOL_QUEST_HOMEWORK_FORCE_SAVE = GameData.changingDay = false;
            scene.InstantiatePopup(popupName.savegame);
        }
    }

    /// <summary>Does the homework with the child. `quest` is null when the parents insist on it after a very bad report.</summary>
    public static void DoHomework(ChildSchoolQuest? quest = null)
    {
        if (quest == null)
        {
            quest = new() { questType = ChildSchoolQuestType.homeworkHelp };
            GameData.CHILD_SCHOOL_QUEST_LAST_GIVEN = [GameData.DAY, GameData.CURRENT_WEEK];
        }
        QuestManager.AvailableChildSchoolQuest.Remove(quest);
        SchoolWishes.Finish(quest);
        GameData.currentTime = GameData.CHILD_SCHOOL_QUEST_HOMEWORK_FORCE_SAVE
            ? Math.Max(GameData.currentTime, HomeworkAfterReport)
            : GameData.currentTime + quest.workingTime;
        ReportToSchool(breakEnum.homeworkHelp);
    }

    /// <summary>Sends the player through the intermission scene, which tells of the better marks.</summary>
    public static void ReportToSchool(breakEnum way)
    {
        if (gameBase.instance is not { } scene) return;
        GameData.passedData = new generalBreakPacket(scene.GetSceneName(), scene.PlayerPlace, Direction.front, way,
            [
                TextLibrary.showText("tX_questDone"), TextLibrary.showText("tX_childScoreUp"),
                $"+ {GameData.CHILD_SCHOOL_QUEST_SCORING_BASE[1]}",
            ]);
        scene.GoToScene(nameof(sceneName.breakScene));
    }

    private static bool IsOnTheWay(ChildSchoolQuest quest) => quest.questType == ChildSchoolQuestType.deliveryHelp;

    private static bool IsLate(ChildSchoolQuest quest) => quest.questType switch
    {
        ChildSchoolQuestType.giveFood => GameData.currentTime >= quest.foodTimeTaken + quest.foodTimeMax,
        ChildSchoolQuestType.deliveryHelp => GameData.currentTime >= quest.deliveryTimeTaken + quest.deliveryTimeMax,
        _ => false,
    };
}
