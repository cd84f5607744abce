namespace CoreGame;

/// <summary>What the phone and the one who asks say about a quest.</summary>
public sealed record QuestTexts
{
    public string SMStitle { get; init; } = "";
    public string SMSdescription { get; init; } = "";
    public string QuestStartConversation { get; init; } = "";
    public string QuestMidConversation { get; init; } = "";
    /// <summary>Something was handed over, but not all.</summary>
    public string QuestGotItemConversation { get; init; } = TextLibrary.showText("tX_Quest_stillNeedOther");
    public string QuestEndConversation { get; init; } = "";
    public string QuestFailedConversation { get; init; } = "";

    /// <summary>A quest that has no words of its own is asked for like any errand.</summary>
    internal static QuestTexts Of(Quest quest) => quest.managerType switch
    {
        QuestManagerType.NgidamQuest => Cravings.TextsOf(quest),
        QuestManagerType.childAbilityQuest => ToyPlans.TextsOf(quest),
        QuestManagerType.FurnitureQuest => BabyRoom.TextsOf(quest),
        _ => null,
    } ?? ErrandTexts.Of(quest);
}
