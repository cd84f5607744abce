/*
 * Builds the progress of guidance quests from GameData at each call, as text in Of and as a
 * fraction in ShareOf. Debt and letters appear in both and rest on the same figures, so a change
 * to Delivered, Letters or the debt sums moves text and fraction together. Quest types without a
 * case give an empty text or null.
 */
namespace CoreGame;

/// <summary>How far the player has come with a step that is not measured in items.</summary>
public static class QuestProgress
{
    private const int HeartsForHouse = 2, FriendsForHouse = 6, ErrandsForHouse = 5;
    private static readonly NPCAlias[] festivalHelpers = [NPCAlias.PakTatang, NPCAlias.Tio, NPCAlias.BuTuti, NPCAlias.PakSoleh];

    /// <summary>
    /// BuyingHouse has a text only once isOtherConditionDone is true; before that it falls to the
    /// empty default. Friends are capped, so 8 of them show as (6/6). The lunar list skips entry 0
    /// of LUNAR_EVENT, so the first helper belongs to entry 1.
    /// </summary>
    public static string Of(GuidanceQuest quest) => quest.questType switch
    {
        GuidanceQuestType.PayingOffDebt => Debt(),
        GuidanceQuestType.BuyingHouse when quest.isOtherConditionDone => string.Join('\n',
            QuestWords.Say("!$house", quest),
            Count("tX_guidanceQuestSmsReq_23_2",
                Math.Min(NPCDataLibrary.getFriendshipNumber(HeartsForHouse), FriendsForHouse), FriendsForHouse),
            Count("tX_helpCitizen", GameData.QUEST_DAILY_QUESTCOMPLETEDCOUNT, ErrandsForHouse)),
        GuidanceQuestType.CitizenLetters02 =>
            $"{TextLibrary.showText("tX_CitizenReceiveLetter")} {ColorText.ToRed($"{Delivered}/{Letters}")}",
        GuidanceQuestType.Lunar2025NewYear02 => Checklist(GameData.LUNAR_EVENT[1..],
            festivalHelpers.Select(helped => $"{TextLibrary.showText("tX_Quest")} {NPCDataLibrary.getCharacter(helped)?.GetName}")),
        GuidanceQuestType.BecomeTirovanLeader => Hearts(),
        GuidanceQuestType.CollectingShopRent => Checklist(GameData.RENTAL_SHOP_QUEST_STATUS, ShopNames),
        _ => "",
    };

    /// <summary>The progress from 0 to 1, for steps that are one long count; null for all others.</summary>
    public static float? ShareOf(GuidanceQuest quest) => quest.questType switch
    {
        GuidanceQuestType.PayingOffDebt => (float)gameBase.GetTotalDebtPaid() / GameData.weeklyDebt.Sum(),
        GuidanceQuestType.CitizenLetters02 => ShareOfLetters,
        _ => null,
    };

    /// <summary>
    /// Math.Max keeps the divisor at 1 when there are no letters, which gives 0 instead of NaN.
    /// With 3 of 12 delivered the share is 0.25.
    /// </summary>
    public static float ShareOfLetters => (float)Delivered / Math.Max(1, Letters);

    public static string Shops => $"[{string.Join(", ", ShopNames)}]";

    private static IEnumerable<string> ShopNames => GameData.RENTAL_SHOP_NAME.Select(shop => TextDisplayHelper.DisplaySceneName(shop.Shop));
    private static int Delivered => GameData.CITIZEN_LETTERS_NPC.Count(letter => letter == 1);
    /// <summary>
    /// Entries of -1 do not count as letters, and only 1 counts as delivered: -1, 0, 1, 1 gives 2
    /// of 3.
    /// </summary>
    private static int Letters => GameData.CITIZEN_LETTERS_NPC.Count(letter => letter != -1);

    private static string Debt()
    {
        var paid = ColorText.ToRed($"{Written.Money(gameBase.GetTotalDebtPaid())}/{Written.Number(GameData.weeklyDebt.Sum())}");
        // The line about Sunday is added only when something is due; at zero the paid sum stands
        // alone.
        return GameData.DebtOfThisWeek is > 0 and var due
            ? $"{paid}\n{TextLibrary.showText("tX_debtDueOnSunday", Written.Money(due))}" : paid;
    }

    /// <summary>
    /// Tasks and states are paired by position, and Zip stops at the shorter of the two, so both
    /// must keep the same order. Only state 1 is marked as done.
    /// </summary>
    private static string Checklist(int[] done, IEnumerable<string> tasks) => string.Join('\n', tasks.Zip(done, (task, state) =>
        $"{task} {Mark(state == 1)}"));

    private static string Mark(bool isDone) =>
        isDone ? ColorText.ToGreen(TextLibrary.showText("tX_Done")) : ColorText.ToRed(TextLibrary.showText("tX_UnDone"));

    private static string Count(string key, int done, int needed) => $"{TextLibrary.showText(key)} {ColorText.ToRed($"({done}/{needed})")}";

    private static string Hearts()
    {
        NPCDataLibrary.GetCountCitizenFullHeart(out var full, out var all);
        var text = $"{TextLibrary.showText("tX_gainAllCitizenMaxHeart")} [{full}/{all}]";
        return full == all ? ColorText.ToGreen(text) : ColorText.ToRed(text);
    }
}
