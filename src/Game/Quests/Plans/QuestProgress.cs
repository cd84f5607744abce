namespace CoreGame;

/// How far the player has come with a step that cannot be counted in things.
public static class QuestProgress
{
    private const int HeartsForHouse = 2, FriendsForHouse = 6, ErrandsForHouse = 5;

    public static string Of(GuidanceQuest quest) => quest.questType switch
    {
        GuidanceQuestType.PayingOffDebt => ColorText.ToRed($"Rv {gameBase.GetTotalDebtPaid()}/{GameData.weeklyDebt.Sum()}"),
        GuidanceQuestType.BuyingHouse when quest.isOtherConditionDone => string.Join('\n',
            QuestWords.Say("!$house", quest),
            Count("tX_guidanceQuestSmsReq_23_2",
                Math.Min(NPCDataLibrary.getFriendshipNumber(HeartsForHouse), FriendsForHouse), FriendsForHouse),
            Count("tX_helpCitizen", GameData.QUEST_DAILY_QUESTCOMPLETEDCOUNT, ErrandsForHouse)),
        GuidanceQuestType.Lunar2025NewYear02 => string.Join('\n',
            new[] { NPCAlias.PakTatang, NPCAlias.Tio, NPCAlias.BuTuti, NPCAlias.PakSoleh }
                .Select(helped => $"{TextLibrary.showText("tX_Quest")} {NPCDataLibrary.getCharacter(helped)?.GetName}")),
        GuidanceQuestType.BecomeTirovanLeader => Hearts(),
        GuidanceQuestType.CollectingShopRent => $"{TextLibrary.showText("tX_store")} {Shops}",
        _ => "",
    };

    public static string Shops =>
        $"[{string.Join(", ", GameData.RENTAL_SHOP_NAME.Select(shop => TextDisplayHelper.DisplaySceneName(shop.Shop)))}]";

    private static string Count(string key, int done, int needed) => $"{TextLibrary.showText(key)} {ColorText.ToRed($"({done}/{needed})")}";

    private static string Hearts()
    {
        NPCDataLibrary.GetCountCitizenFullHeart(out var full, out var all);
        return $"{TextLibrary.showText("tX_gainAllCitizenMaxHeart")} [{full}/{all}]";
    }
}
