/*
 * Names the kinds, states, rewards and places of quests, and the foods and things a child asks for
 * at school.
 */
namespace CoreGame;

public enum QuestType
{
    None = -1, NormalQuest, TimedQuest, SpecialQuest,
}

public enum QuestCategory
{
    Default, Fishing, GatherItem, JobBoard,
}

/// <summary>
/// Both unsuccessful ends lie below zero, and None is 0, so a field that is not set reads as None.
/// </summary>
public enum QuestStatus
{
    Canceled = -2, Failed, None, Success,
}

/// <summary>The group of quests that a quest belongs to.</summary>
public enum QuestManagerType
{
    /// <summary>
    /// None is -1 here, unlike in QuestStatus, so a field that is not set reads as DailyQuest.
    /// </summary>
    deadQuest = -2, None, DailyQuest, FurnitureQuest, NgidamQuest, childAbilityQuest, evictionQuest,
}

public enum ChildGrowthQuestType
{
    None = -1, giveFood, deliveryMan, huntShoppingItem, findRegularItem, buildRoom,
}

public enum ChildSchoolQuestType
{
    None = -1, giveFood, giveTools, deliveryHelp, homeworkHelp,
}

public enum SecondDateQuestType
{
    None = -1, gatherItem,
}

public enum SecondDateQuestRewardType
{
    None = -1, item, money, coupon,
}

/// <summary>
/// There is no member for the lack of a reward; an unset value reads as Money.
/// </summary>
public enum RewardType
{
    Money, Coupon, Items, RefrigatorAccess,
}

public enum shopLocation
{
    None = -1, buyBangunan, buyGanormal, buyIndomarket, buyJoysteak, buyKakilima, buyKeefsi, buyKlinik, buyMekdi, buyOmegamart,
    buyTatang, buyTokobuku, buyWarnet, buyWarung,
}

/// <summary>Foods the child asks for at school.</summary>
public enum cookingItems
{
    gadoGado, sate, jengkolBalado, SirloinSteak, Cilok, Seblak, Gorengan, AyamCrispy, saladBuah, Roti, Burger, ChickenNugget,
}

/// <summary>Things the child needs at school.</summary>
public enum stationaryItems
{
    Pensil, Notebook, Kamus, tubeLem, benangJahit, lakban, tanahLiat, mainanTradisi, bonekaPerca, BalokMainan, bolaKaret,
    karetGelang, kerikilWarnaWarni, kawat,
}
