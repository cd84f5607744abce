namespace CoreGame;

/// What the story means for the scenes.
public sealed partial class gameBase
{
    public static bool IsWifeAsihHuman() => StoryFacts.IsAsihHuman;

    /// From her disappearance until she is found.
    public static bool IsWifeKidnapped() => GameData.BASKORO_ARRESTED_EVENT[5] == 1 && GameData.BASKORO_ARRESTED_EVENT[10] == 0
        || QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CheckWifeAtHome);

    public static bool isKakekSenGrieving() => StoryFacts.IsMourning;
    public static bool IsPlayerLeader() => GameData.BRANDON_ARRESTED_EVENT[8] == 1 && Seen(cutsceneTitleEnum.BrandonArrested10) == 1;

    public static bool isWifeFinishedHoneyMoonEvent(NPCAlias wife) =>
        Enum.TryParse<cutsceneTitleEnum>($"HoneyMoon_{wife}", out var journey) && Seen(journey) > 0;

    /// The instalments that have fallen due so far; there are ten.
    public static int GetTotalDebtPaid() =>
        GameData.weeklyDebt.Take(GameData.DAY == (int)dayEnum.Sunday ? GameData.CURRENT_WEEK : GameData.CURRENT_WEEK - 1).Sum();

    private static int Seen(cutsceneTitleEnum title) => GameData.EVENT_COMPLETED[(int)title];
}
