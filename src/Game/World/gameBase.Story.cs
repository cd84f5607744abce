namespace CoreGame;

/// What the story means for the scenes.
public sealed partial class gameBase
{
    /// The ghost whom the player has married lives again.
    public static bool IsWifeAsihHuman() =>
        GameData.STORY_JOKOASIH[8] == 1 && Seen(cutsceneTitleEnum.AsihStories5) == 1 && GameData.WIFE_ID == (int)NPCAlias.Asih;

    /// From her disappearance until she is found.
    public static bool IsWifeKidnapped() => GameData.BASKORO_ARRESTED_EVENT[5] == 1 && GameData.BASKORO_ARRESTED_EVENT[10] == 0
        || QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CheckWifeAtHome);

    /// The days after Kakek Sen's death, until Teh Imas begins anew.
    public static bool isKakekSenGrieving() => Seen(cutsceneTitleEnum.KakekSenDieEvent) > 0
        && !GameData.IS_TEH_IMAS_BECOME_BACHELOR && GameData.KAKEKSEN_DEAD_TIME is [>= 0 and var day, > 0 and var week]
        && GameData.DAY + GameData.CURRENT_WEEK * 7 < day + GameData.KAKEKSEN_GRIEVING_PERIOD + week * 7;

    public static bool IsPlayerLeader() => GameData.BRANDON_ARRESTED_EVENT[8] == 1 && Seen(cutsceneTitleEnum.BrandonArrested10) == 1;

    public static bool isWifeFinishedHoneyMoonEvent(NPCAlias wife) =>
        Enum.TryParse<cutsceneTitleEnum>($"HoneyMoon_{wife}", out var journey) && Seen(journey) > 0;

    /// The instalments that have fallen due so far; there are ten.
    public static int GetTotalDebtPaid() =>
        GameData.weeklyDebt.Take(GameData.DAY == (int)dayEnum.Sunday ? GameData.CURRENT_WEEK : GameData.CURRENT_WEEK - 1).Sum();

    private static int Seen(cutsceneTitleEnum title) => GameData.EVENT_COMPLETED[(int)title];
}
