/*
 * Builds the reward table once, when the class is initialized, by asking GuidanceReward for each
 * quest type but None. Readers share the lists in it, so changing one changes that reward for the
 * rest of the session.
 */
namespace CoreGame;

/// Rewards of the quests that guide through the story.
public static partial class GameData
{
    /// Items, money, coupons.
    public static readonly Dictionary<GuidanceQuestType, List<int>[]> guidanceItemRewards =
        Enum.GetValues<GuidanceQuestType>().Where(type => type != GuidanceQuestType.None).ToDictionary(type => type, GuidanceReward);

    /// <summary>
    /// An empty list gives nothing of that kind, and an item listed twice counts twice. A type
    /// without its own line gets 150 money, so CitizenLetters01 needs its line to give nothing.
    /// </summary>
    private static List<int>[] GuidanceReward(GuidanceQuestType type) => type switch
    {
        GuidanceQuestType.MeetWithGirls => [[], [100], []],
        GuidanceQuestType.LevelUpTatangHeart => [[], [300], []],
        GuidanceQuestType.DatingAnyGirls => [[], [1000], []],
        GuidanceQuestType.MarriedAnyGirls => [[], [2500], []],
        GuidanceQuestType.CitizenLetters01 => [[], [], []],
        GuidanceQuestType.CitizenLetters02 => [[], [500], [10]],
        GuidanceQuestType.Lunar2025NewYear05 => [[(int)ItemEnum.Angpao, (int)ItemEnum.Angpao], [], []],
        GuidanceQuestType.GetReportFromPolice => [[(int)ItemEnum.LaporanDNAForensik_questonly], [], []],
        GuidanceQuestType.BecomeTirovanLeader => [[], [10000], []],
        _ => [[], [150], []],
    };
}
