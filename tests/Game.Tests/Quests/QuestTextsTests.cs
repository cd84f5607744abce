/*
 * Hands out quests in each language and looks for texts that are absent, unfinished or too long
 * for their box. Quests() creates the guidance and common quests together with their reminders,
 * FaultsOf opens each reminder on the stage and yields one line per fault, and Faults.None
 * receives the lines. The other two tests start the family's quests and build job board quests,
 * and judge their texts without a window. The texts depend on static GameData, so language and
 * family have to be set before a quest is created or read.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Quests;

/// <summary>Every quest of the content can be read in every language.</summary>
public sealed class QuestTextsTests : StoryStage
{
    /// <summary>
    /// Taken from the enum, so a new language is tested without a change here.
    /// </summary>
    public static TheoryData<languageCode> Languages => [.. Enum.GetValues<languageCode>()];

    [Theory, MemberData(nameof(Languages))]
    public void Texts_are_complete_and_fit(languageCode language)
    {
        GameData.language = (int)language;
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BABY_NAME, GameData.KOSAN) = (1, (int)NPCAlias.Asih, "Budi", 3);
        // SelectMany is lazy: a quest is created, shown and judged before the next one is asked
        // for, so the windows do not pile up.
        Faults.None(Quests().SelectMany(FaultsOf));
    }

    [Theory, MemberData(nameof(Languages))]
    public void The_familys_quests_have_their_own_words(languageCode language)
    {
        GameData.language = (int)language;
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.pregnant] = 1;
        foreach (var wife in GameData.m_bachelorettes)
        {
            (GameData.MARRIED, GameData.WIFE_ID) = (1, wife);
            for (var i = 0; i < 4; i++) QuestManager.startNgidamQuest();
        }
        QuestManager.checkChildAbilityToysQuests();
        QuestManager.startFurnitureQuest();
        // Count is read again on each round, so the loop bears it if the actions change the list,
        // where a foreach over a List would throw.
        for (var i = 0; i < QuestManager.AvailableFurnitureQuest.Count; i++)
        {
            QuestManager.checkFurnitureQuestStartActions(QuestManager.AvailableFurnitureQuest[i]);
            QuestManager.checkFurnitureQuestEndActions(QuestManager.AvailableFurnitureQuest[i]);
        }
        // Guards the query below, which would find no fault in an empty list and pass. The number
        // has to follow when baby room quests are added or removed.
        Assert.Equal(13, QuestManager.QUEST_BABYROOM.Count);

        // Besides unfinished texts, a text equal to the title that generateDailyQuestDescription
        // makes for the same quest is a fault: it means that the quest shows the general daily
        // words and none of its own.
        Faults.None(
            from quest in QuestManager.QUEST_BABYROOM.Concat(QuestManager.QUEST_NGIDAM).Concat(QuestManager.QUEST_ABILITYTOY)
            let said = quest.Texts
            from text in (string[])
                [said.SMStitle, said.SMSdescription, said.QuestStartConversation, said.QuestMidConversation, said.QuestEndConversation]
            where IsIncomplete(text) || text == QuestManager.generateDailyQuestDescription(quest).SMStitle
            select $"{quest.id} of {(NPCAlias)quest.owner}: {text}");
    }

    [Theory, MemberData(nameof(Languages))]
    public void Whoever_asks_for_a_shift_tells_where_its_board_is(languageCode language)
    {
        GameData.language = (int)language;
        (popupName Board, sceneName Street)[] boards =
            [(popupName.jobselect1, sceneName.area01), (popupName.jobselect2, sceneName.area03), (popupName.jobselect3, sceneName.area04)];
        // Combines each board with its jobs and the residents. The street's name is looked up
        // after the language is set, so it is compared with a text in the same language. Both
        // conversations must name the street and fit the talk panel.
        Faults.None(
            from board in boards
            let street = TextDisplayHelper.DisplaySceneName($"{board.Street}")
            from job in JobLibrary.instance.OnBoard(board.Board)
            from resident in NPCDataLibrary.NPCDataList
            let said = AskForShift(resident, job).Texts
            from text in (string[])[said.QuestStartConversation, said.QuestMidConversation]
            where !text.Contains(street) || !TextLayout.Of(text, Style.Speech, TalkPanel.TextBox).Fits
            select $"{resident.alias}: {text}");
    }

    /// <summary>
    /// The job is the one requirement and the reward list is empty, so the words can depend on
    /// nothing but the resident, the job and the language.
    /// </summary>
    private static Quest AskForShift(NPCData resident, jobBase job)
    {
        var quest = new Quest { managerType = QuestManagerType.DailyQuest };
        quest.InitiateQuest((int)resident.alias, QuestType.NormalQuest, QuestCategory.JobBoard, [new(job.jobName)], []);
        return quest;
    }

    /// <summary>
    /// &amp;&amp; binds tighter than ||, so a dollar sign is a fault only in a text without
    /// $playerName: "Hello $playerName" passes, "Hello $name" does not. An empty text counts as
    /// incomplete too.
    /// </summary>
    private static bool IsIncomplete(string text) =>
        text.Length == 0 || text.Contains("VAR") || text.Contains("tX_") || text.Contains('$') && !text.Contains("$playerName");

    /// <summary>
    /// Types without a plan in the library, and those for which Give returns null, are passed over
    /// and not reported.
    /// </summary>
    private static IEnumerable<(string Name, object Quest, OptionAspect Reminder)> Quests()
    {
        foreach (var type in Enum.GetValues<GuidanceQuestType>())
            if (QuestLibrary.instance.Find(type) != QuestPlan.None && QuestManager.Give(type) is { } step)
                yield return (type.ToString(), step, new GuidancereminderAspect(step));
        // FaultsOf opens the reminder itself, so Give is told not to show one.
        foreach (var type in Enum.GetValues<CommonQuestType>())
            if (QuestLibrary.instance.Find(type) != QuestPlan.None && QuestManager.Give(type, showReminder: false) is { } quest)
                yield return (type.ToString(), quest, new CommonreminderAspect(quest));
    }

    private IEnumerable<string> FaultsOf((string Name, object Quest, OptionAspect Reminder) one)
    {
        // Popups still waiting from an earlier step could otherwise come up in place of the
        // reminder under test.
        GameData.popupQueue.Clear();
        Stage.InstantiatePopup(popupName.remindQuest, one.Reminder);
        Host.Frame();
        Host.Frame();
        // No window after two frames is itself a fault. The checks below need the window, so the
        // method ends here.
        if (Stage.PopUpObject is not { } window)
        {
            yield return $"{one.Name}: nothing is said, so its texts are missing";
            yield break;
        }
        foreach (var fault in TextFits.Faults(window)) yield return $"{one.Name}, {fault}";
        window.Opacity = 0;
        // A quest that is no StoryQuest gets empty arrays here and below, which leaves its window
        // and its button to be judged.
        string[] said = one.Quest is StoryQuest quest ? [quest.reminderDialogue, .. QuestEnding.LastWords(quest).Texts] : [];
        string[] written = one.Quest is StoryQuest story ? [story.smsInfoTitle, story.smsInfoDetail] : [];
        // Spoken and written texts must both be complete, but only the spoken ones are measured
        // against the talk panel further down.
        foreach (var text in said.Concat(written).Where(IsIncomplete)) yield return $"{one.Name}, incomplete: {text}";
        // "is var" matches any value and just gives the label a name. A space at the end is a
        // fault because it shows that a last word came out empty.
        if (OptionLabels.Of(one.Reminder) is var label && (IsIncomplete(label) || label.EndsWith(' ') || !new AnswerButton(label).Fits))
            yield return $"{one.Name}, no good button: {label}";
        foreach (var text in said.Where(text => !TextLayout.Of(text, Style.Speech, TalkPanel.TextBox).Fits))
            yield return $"{one.Name}, too long: {text}";
    }
}
