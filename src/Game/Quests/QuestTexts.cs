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

    /// A quest that has no words of its own is asked for like any errand.
    internal static QuestTexts Of(Quest quest) => quest.managerType switch
    {
        QuestManagerType.NgidamQuest => Cravings.TextsOf(quest),
        QuestManagerType.childAbilityQuest => ToyPlans.TextsOf(quest),
        QuestManagerType.FurnitureQuest => BabyRoom.TextsOf(quest),
        _ => null,
    } ?? ErrandTexts.Of(quest);
}
