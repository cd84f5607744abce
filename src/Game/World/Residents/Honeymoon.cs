/*
 * Decides whether turning to a wife starts the honeymoon. Start checks the booking, day, place and
 * costume, then records the journey, settles the family quests and only then opens the cutscene.
 */
namespace CoreGame;

/// The journey that begins when the player turns to his wife on the Sunday morning for which it is booked.
internal static class Honeymoon
{
    private const int Dress = 6, Craving = 5;

    /// True when she has something to say about it, or they set out.
    public static bool Start(NPCData wife, gameBase scene)
    {
        // The parse comes last and also yields the journey, whose number is the index into
        // EVENT_COMPLETED. A wife without a matching cutscene title gets false.
        if (!wife.scheduledForHoneymoon || GameData.DAY != (int)dayEnum.Sunday || GameData.daypart != dayPart.morning
            || gameBase.isWifeFinishedHoneyMoonEvent(wife.alias) || scene.GetSceneName() != nameof(sceneName.inside_rumah)
            || !Enum.TryParse($"HoneyMoon_{wife.alias}", out cutsceneTitleEnum journey)) return false;
        if (GameData.WIFE_COSTUMES[(int)wife.alias.ToWife(), Dress] == 0)
        {
            // The booking is left untouched here, so she can still set out later the same morning
            // once the costume is owned.
            scene.startConversation(TextLibrary.showText("tX_honeymoonCostumeNotMatch"), $"{wife.alias}", nameof(expressionOption.Sad));
            return true;
        }
        (GameData.EVENT_COMPLETED[(int)journey], GameData.CURRENTWIVECOSTUME) = (1, Dress);
        (wife.honeymoonCompleted, wife.scheduledForHoneymoon, wife.scheduledForHoneymoonNextWeek) = (true, false, false);
        SettleFamilyQuests();
        TirovanFirebase.SendCutsceneAnalytic("f_honeymoon", $"{wife.alias}");
        scene.instantiateCutscene($"{journey}");
        return true;
    }

    /// A week away must not make them fail.
    private static void SettleFamilyQuests()
    {
        foreach (var craving in QuestManager.takenNgidamQuest)
        {
            (craving.isDone, craving.status) = (true, QuestStatus.Success);
            QuestManager.deadQuests.Add(craving);
            QuestManager.removeQuestFromNewNotice(craving);
            GameData.QUEST_NGIDAM_QUESTCOMPLETEDCOUNT++;
            // Each craving adds 5, so three open ones raise the level by 15.
            GameData.WIFE_PREGNANTLEVEL += Craving;
        }
        foreach (var need in QuestManager.takenChildGrowthQuest)
        {
            need.status = QuestStatus.Success;
            QuestManager.deadChildGrowthQuest.Add(need);
            QuestManager.removeQuestFromNewNotice(need);
            // The sum is capped: with a maximum of 10, level 8 and a step of 3 give 10. Once
            // there, each further need runs the toy check again.
            GameData.CHILD_GROWTHLEVEL =
                Math.Min(GameData.CHILD_GROWTHLEVEL + GameData.CHILD_GROWTHLEVEL_acquireAmount, GameData.MAXCHILD_GROWTHLEVEL);
            if (GameData.CHILD_GROWTHLEVEL == GameData.MAXCHILD_GROWTHLEVEL) QuestManager.checkChildAbilityToysQuests();
        }
        // Emptied only after both loops, because changing a list while foreach walks it throws.
        QuestManager.takenNgidamQuest.Clear();
        QuestManager.takenChildGrowthQuest.Clear();
    }
}
