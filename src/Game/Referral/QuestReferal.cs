using static CoreGame.ItemEnum;

namespace CoreGame;

/// <summary>What mentors ask of their students, and what they give for it.</summary>
public static class QuestReferal
{
    private const int Money = 50;

    private static readonly (ItemEnum Item, int Count)[][] quests =
    [
        [(MieInstan, 1), (Snack, 2), (Roti, 1)],
        [(Roti, 2), (KueKering, 3)],
        [(SampahPlastik, 3), (IkanMasKoki, 4)],
        [(Seblak, 4), (KuraKura, 5)],
        [(ArlojiKulit, 5), (SandalJepitBekas, 6)],
    ];

    private static readonly ItemEnum[] presents = [SirloinSteak, TBoneSteak, JamuHerbal, parcelHadiah, Bunga, tepung];

    private static MentorQuest? current;

    /// <summary>The present quest, which stays until the player has done it. Null when he has reached the highest level.</summary>
    public static MentorQuest? CurrentLoadedQuest
    {
        get
        {
            var level = MentorLevel.Passed(ReferalManager.UserReferal!.MentorXP);
            if (level >= quests.Length) return null;
            if (current?.Level == level) return current;
            var (item, count) = quests[level][App.Random.Next(quests[level].Length)];
            return current = new(level, itemLibrary.Get(item), count);
        }
    }

    internal static List<RewardItem> GetReward() =>
    [
        new(Money),
        new(itemLibrary.Get(presents[App.Random.Next(presents.Length)])) { itemAmmount = 1 },
    ];

    internal static void Forget() => current = null;
}
