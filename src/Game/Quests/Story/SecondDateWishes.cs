/*
 * Builds the quests for a second date from one table of wishes. Of makes the partner's own quest,
 * and OfHelper makes that of the neighbour who holds the wanted thing, or null when there is none.
 * Both go through Make and carry the partner's name in linkName, which ties them together when the
 * quests are finished or answered. Each call builds a new quest with its counts at 0.
 */
using static CoreGame.ItemEnum;

namespace CoreGame;

/// <summary>What each partner asks for before a second date, and who has it if only one person does.</summary>
internal static class SecondDateWishes
{
    /// <summary>
    /// The rewards of a partner's own quest; a helper pays with an item instead.
    /// </summary>
    private const int Money = 350, Coupons = 10;

    /// <summary>What a partner asks for. An item is in the list as often as it is wanted.</summary>
    private sealed record Wish(ItemEnum[] Things, NPCAlias Helper = NPCAlias.none, params ItemEnum[] HelperWants);

    /// <summary>
    /// With a helper, the first of Things is what he pays with, so it must be the thing that the
    /// partner wants from him. Nabila wants SadelSepeda_questOnly, which BangTigor gives for three
    /// Sepatu.
    /// </summary>
    private static readonly Dictionary<NPCAlias, Wish> wishes = new()
    {
        [NPCAlias.Nabila] = new([SadelSepeda_questOnly], NPCAlias.BangTigor, Sepatu, Sepatu, Sepatu),
        [NPCAlias.Isma] = new([tiketMasak_questOnly], NPCAlias.MpokLela, gambarCucuLela_questOnly),
        [NPCAlias.Sarah] = new([kuponBelanja_questOnly]),
        [NPCAlias.Windy] = new([gymCard_questOnly], NPCAlias.Tio, gymTool1, gymTool2),
        [NPCAlias.Citra] = new([kabel, Baterei, kawat]),
        [NPCAlias.Jessica] = new([Apel, Apel, Apel, Apel, benih_apel, Jeruk, Jeruk, Jeruk, Jeruk, benih_jeruk]),
        [NPCAlias.Tasya] = new([kontakPengarang_questOnly], NPCAlias.BuNoer, catatanBuNoer_questOnly),
        [NPCAlias.Indah] = new([daftarVaksin_questOnly]),
        [NPCAlias.Nissa] = new([suratKerja_questOnly], NPCAlias.KakSeno, TubeLem, Pelumas),
        [NPCAlias.Asih] = new([kodok, kodok]),
        [NPCAlias.Milah] = new([VoucherAYCEResto_questOnly], NPCAlias.Alex, JaketSweater),
        [NPCAlias.Imas] = new([BukuResepMakanan_questOnly], NPCAlias.BuTuti, Gudeg),
    };

    /// <summary>
    /// Null for a partner who is not in the table.
    /// </summary>
    public static SecondDateQuest? Of(NPCAlias partner) => !wishes.TryGetValue(partner, out var wish) ? null
        : Make(partner, partner, wish.Things,
            new() { rewardType = SecondDateQuestRewardType.money, rewardMoney = Money },
            new() { rewardType = SecondDateQuestRewardType.coupon, rewardCoupon = Coupons });

    /// <summary>The quest of a helper, whose reward is what the partner wants.</summary>
    public static SecondDateQuest? OfHelper(NPCAlias partner) =>
        wishes.GetValueOrDefault(partner) is not { Helper: not NPCAlias.none } wish ? null
            : Make(wish.Helper, partner, wish.HelperWants,
                new SecondDateQuestRewards { rewardType = SecondDateQuestRewardType.item, rewardItem = wish.Things[0] });

    private static SecondDateQuest Make(NPCAlias owner, NPCAlias partner, ItemEnum[] things, params SecondDateQuestRewards[] rewards)
    {
        // Repeats in the list become target counts: three Sepatu give one entry in ItemToGet, an
        // amount of 0 and a target of 3. Only the partner's own quest starts active.
        var quest = new SecondDateQuest
        {
            questType = SecondDateQuestType.gatherItem, owner = (int)owner, linkName = $"{partner}", isActive = owner == partner,
            ItemToGet = [.. things.Distinct()], ItemsAmount = things.Distinct().ToDictionary(thing => thing, _ => 0),
            ItemsAmountTarget = things.CountBy(thing => thing).ToDictionary(), questReward = [.. rewards],
        };
        // Needs the owner, which selects the text, so it comes after the quest is filled in.
        QuestManager.reSetSecondDateSmsInfo(quest);
        return quest;
    }
}
