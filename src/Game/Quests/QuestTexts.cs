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
        QuestManagerType.FurnitureQuest => QuestManager.FurnitureTexts(quest) ?? Plain(),
        _ => Plain(),
    };

    /// For a quest that nobody has written words for.
    private static QuestTexts Plain() => new()
    {
        SMStitle = Say("SMS title in English", "Judul SMS dalam bahasa Indonesia"),
        SMSdescription = Say("SMS description in English", "Deskripsi SMS dalam bahasa Indonesia"),
        QuestStartConversation = Say("Hey! Can you help me with something?", "Halo, dapatkah kamu membantuku dalam sesuatu hal?"),
        QuestMidConversation = Say("Have you do what I asked?", "Apakah kamu sudah melakukan yang saya minta?"),
        QuestGotItemConversation = Say(
            "Thanks, I will wait for the other things I asked then...", "makasih ya, saya tunggu ya yang lainnya..."),
        QuestEndConversation = Say(
            "This is exactly what I needed! Thank you very much!", "Ini persis yang saya minta. Makasih banyak ya..."),
        QuestFailedConversation = Say(
            "Too bad you didn't do what I asked. Anyway, thanks for trying...",
            "Sayang kamu tidak dapat melakukannya. Tapi makasih ya udah mencoba..."),
    };

    private static string Say(string english, string indonesian) => TextLibrary.showText([english, indonesian]);
}
