namespace CoreGame;

/// <summary>What the phone and the one who asks say about a quest.</summary>
public sealed record QuestTexts
{
    public string SMStitle { get; init; } = "";
    public string SMSdescription { get; init; } = "";
    public string QuestStartConversation { get; init; } = "";
    public string QuestMidConversation { get; init; } = "";
    /// <summary>Said when something is still missing. Without it `StillMissing` has general words.</summary>
    public string? QuestGotItemConversation { get; init; }
    public string QuestEndConversation { get; init; } = "";
    public string QuestFailedConversation { get; init; } = "";

    /// <summary>What a resident says while something is missing. Some have words of their own, perhaps in several versions.</summary>
    internal static string StillMissing(NPCAlias owner)
    {
        const string anybody = "tX_Quest_stillNeedOther";
        return TextLibrary.showText(Turns.Next(TextLibrary.Find($"{anybody}_", $"{owner}") == null ? anybody : $"{anybody}_{owner}"));
    }

    /// <summary>A quest that has no words of its own is asked for like any errand.</summary>
    internal static QuestTexts Of(Quest quest) => quest.managerType switch
    {
        QuestManagerType.NgidamQuest => Cravings.TextsOf(quest),
        QuestManagerType.childAbilityQuest => ToyPlans.TextsOf(quest),
        QuestManagerType.FurnitureQuest => BabyRoom.TextsOf(quest),
        _ => null,
    } ?? ErrandTexts.Of(quest);
}
