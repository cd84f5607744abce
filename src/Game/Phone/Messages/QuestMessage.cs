/*
 * Turns the different quest classes into one record that the inbox and the opened message can show
 * without knowing each class. `Inbox` gathers and orders the quests, the public `Of` picks a
 * private overload by runtime type, and each overload finds the texts and goes through `From`,
 * which resolves the speaker to a name and a portrait key. What only some quests have, such as
 * deletion, last words or being the player's own note, is added afterwards with `with`.
 */
namespace CoreGame;

/// <summary>A quest of any kind as the phone shows it.</summary>
public sealed record QuestMessage(object Quest, string Sender, string Look, string Title, string Text, bool IsDone)
{
    /// <summary>Deletes the message, and gives up the quest if it is still open. Null when that is not possible.</summary>
    public Action? Delete { get; init; }
    /// <summary>What the sender wrote when it was over.</summary>
    public string LastWords { get; init; } = "";
    /// <summary>True for a note that the player has written himself.</summary>
    public bool IsOwn { get; init; }

    /// <summary>All messages: first the unread, then the open, then the finished ones, with the latest of each kind first.</summary>
    public static List<QuestMessage> Inbox()
    {
        // Built back to front and then reversed. `OrderBy` puts false before true and keeps the
        // order of equals: taken quests A (new), B, C (new) become B, A, C and are shown as C, A,
        // B, followed by the dead ones.
        object[] all =
        [
            .. QuestManager.deadQuests, .. QuestManager.deadChildGrowthQuest, .. QuestManager.Taken.OrderBy(UnreadQuests.IsNew),
        ];
        return [.. Enumerable.Reverse(all).Select(Of)];
    }

    /// <summary>
    /// A quest class without an arm here throws, and so does null, so a new kind of quest needs its
    /// own arm and overload.
    /// </summary>
    public static QuestMessage Of(object quest) => quest switch
    {
        Quest errand => Of(errand),
        ChildGrowthQuest need => Of(need),
        ChildSchoolQuest help => Of(help),
        SecondDateQuest wish => Of(wish),
        StoryQuest step => Of(step),
        _ => throw new ArgumentException($"{quest} is no quest"),
    };

    private static QuestMessage Of(Quest quest)
    {
        var texts = quest.Texts;
        // The message of an errand is only its title, so show what the resident said when he asked for it
        var text = texts.SMSdescription == texts.SMStitle ? texts.QuestStartConversation : texts.SMSdescription;
        // A finished errand can be deleted whatever its type; an open one only if it is a daily
        // quest that can be cancelled. The last words stay empty until it is done, which keeps the
        // closing bubble away.
        return From(quest, ((NPCAlias)quest.owner).ToString(), texts.SMStitle, text, quest.isDone) with
        {
            Delete = quest.isDone || quest is { canBeCanceled: true, managerType: QuestManagerType.DailyQuest }
                ? () => QuestManager.deleteQuest(quest)
                : null,
            LastWords = !quest.isDone ? ""
                : quest.status == QuestStatus.Failed ? texts.QuestFailedConversation : texts.QuestEndConversation,
        };
    }

    /// <summary>
    /// Can be deleted only once done; until then `Delete` is null and the inbox row has no bin.
    /// </summary>
    private static QuestMessage Of(ChildGrowthQuest quest)
    {
        var (title, text) = ChildGrowthWords.Message(quest);
        return From(quest, nameof(portraitOption.Wife), title, text, quest.isDone) with
        {
            Delete = quest.isDone ? () => QuestManager.deleteChildGrowthQuest(quest) : null,
        };
    }

    private static QuestMessage Of(ChildSchoolQuest quest)
    {
        // Any type not named here gets the homework texts.
        var (title, text) = quest.questType switch
        {
            ChildSchoolQuestType.giveFood => ("tX_childSchoolInfoTitle_giveFood", "tX_childSchoolInfoDetail_giveFood"),
            ChildSchoolQuestType.giveTools => ("tX_childSchoolInfoTitle_giveTools", "tX_childSchoolInfoDetail_giveTools"),
            ChildSchoolQuestType.deliveryHelp => ("tX_childSchoolInfoTitle_delivery", "tX_childSchoolInfoDetail_delivery"),
            _ => ("tX_childSchoolTask_homework", "tX_childSchoolStart_homework"),
        };
        var details = TextLibrary.showText(text, gameBase.GetAreaTx(sceneName.inside_kelasSD));
        return From(quest, nameof(portraitOption.PlayerChild), TextLibrary.showText(title), details, quest.isDone) with
        {
            Delete = quest.isDone ? () => QuestManager.deleteChildSchoolQuest(quest) : null,
        };
    }

    private static QuestMessage Of(SecondDateQuest quest)
    {
        var owner = ((NPCAlias)quest.owner).ToString();
        var title = TextLibrary.showText("tX_secondDateSmsInfoTitle",
            string.Join(", ", quest.ItemToGet.Select(itemLibrary.GetItemName)), TextDisplayHelper.DisplayCharacterName(owner));
        // Must come before `smsInfoDetail` is read below, so that the message carries the text as
        // this call leaves it.
        QuestManager.reSetSecondDateSmsInfo(quest);
        return From(quest, owner, title, quest.smsInfoDetail, quest.isDone) with
        {
            Delete = quest.isDone ? () => QuestManager.deleteSecondDateQuest(quest) : null,
        };
    }

    /// <summary>
    /// None of the paths here sets `Delete`, so story messages have no bin even when done.
    /// </summary>
    private static QuestMessage Of(StoryQuest quest)
    {
        // Guidance quests are over with `isDone` alone; other story quests also need their second
        // condition.
        var isDone = quest.isDone && (quest is GuidanceQuest || quest.isOtherConditionDone);
        // News brings its own sender and texts and returns early, so the special senders below
        // don't apply to it.
        if (quest.News is { } news)
            return From(quest, news.Sender, news.Title.Say(quest), news.Detail.Say(quest), isDone) with
            {
                IsOwn = news.Sender == nameof(portraitOption.Player),
            };
        var message = From(quest, quest.Speaker, quest.smsInfoTitle, quest.smsInfoDetail, isDone);
        // These five quests share one sender name and one portrait, whoever their speaker is.
        if (quest is CommonQuest { questType: >= CommonQuestType.JokoAsihQuest01 and <= CommonQuestType.JokoAsihQuest05 })
            return message with
            {
                Sender = TextLibrary.showText("tX_questJokoAsihNames"), Look = NPCPortraitLibrary.LookOf(nameof(NPCAlias.Asih)),
            };
        // An empty sender means that nobody wrote it, so it becomes the player's own note, with
        // his portrait and the bubbles on the right.
        return message.Sender.Length > 0 ? message : message with
        {
            Sender = TextLibrary.showText(quest is GuidanceQuest ? "tX_guidanceQuestSender" : "tX_commonQuestSender"),
            Look = NPCPortraitLibrary.LookOf(nameof(portraitOption.Player)), IsOwn = true,
        };
    }

    /// <summary>
    /// An unknown speaker may leave the label empty, which the story overload tests for.
    /// </summary>
    private static QuestMessage From(object quest, string speaker, string title, string text, bool isDone)
    {
        var sender = Speaker.Of(speaker, "");
        return new(quest, sender.Label, NPCPortraitLibrary.LookOf(sender.Key), title, text, isDone);
    }
}
