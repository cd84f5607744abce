namespace CoreGame;

/// What the phone and the one who asks say about a quest.
public sealed record QuestTexts
{
    public string SMStitle { get; init; } = "";
    public string SMSdescription { get; init; } = "";
    public string QuestStartConversation { get; init; } = "";
    public string QuestMidConversation { get; init; } = "";
    /// Something was handed over, but not all.
    public string QuestGotItemConversation { get; init; } = TextLibrary.showText("tX_Quest_stillNeedOther");
    public string QuestEndConversation { get; init; } = "";
    public string QuestFailedConversation { get; init; } = "";

    internal static QuestTexts Of(Quest quest) => quest.managerType switch
    {
        QuestManagerType.DailyQuest => QuestManager.generateDailyQuestDescription(quest),
        QuestManagerType.NgidamQuest => QuestManager.generateNgidamQuestDescription(quest),
        QuestManagerType.childAbilityQuest => QuestManager.ToyTexts(quest),
        _ => new(),
    };
}
