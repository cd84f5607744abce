namespace CoreGame;

/// <summary>What scenes ask about the story.</summary>
public sealed partial class gameBase
{
    public static bool IsWifeAsihHuman() => StoryFacts.IsAsihHuman;

    /// <summary>True from the wife's disappearance until she is found.</summary>
    public static bool IsWifeKidnapped() =>
        GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped] == 1 && GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.CabinRaided] == 0
        || QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CheckWifeAtHome);

    /// <summary>True when the player has a wife who is not kidnapped. To be checked before she or the child appears or speaks.</summary>
    public static bool IsFamilyHere() => StoryFacts.HasWife && !IsWifeKidnapped();

    public static bool isWifeFinishedHoneyMoonEvent(NPCAlias wife) =>
        Enum.TryParse<cutsceneTitleEnum>($"HoneyMoon_{wife}", out var journey) && GameData.HasSeen(journey);

    public static bool isKakekSenGrieving() => StoryFacts.IsMourning;

    /// <summary>The index of the present that Teh Imas needs next; the last one when she has them all.</summary>
    public static int getGrievingGiftPositionIndex() => Array.IndexOf(GameData.TEH_IMAS_GRIEVING_GIFT_OWNED, 0) is >= 0 and var next
        ? next : GameData.TEH_IMAS_GRIEVING_GIFT_OWNED.Length - 1;

    /// <summary>Notes the present and returns true if Teh Imas takes it. She takes each one once, in a fixed order.</summary>
    public static bool checkTehImasGrievingGift(int itemIndex)
    {
        var next = getGrievingGiftPositionIndex();
        if (itemIndex != (int)itemData.ListTehImasGrievingItem[next] || GameData.TEH_IMAS_GRIEVING_GIFT_OWNED[next] != 0) return false;
        GameData.TEH_IMAS_GRIEVING_GIFT_OWNED[next] = 1;
        return true;
    }

    public static bool IsPlayerLeader() =>
        GameData.BRANDON_ARRESTED_EVENT[BrandonStep.MadeLeader] == 1 && GameData.Seen(cutsceneTitleEnum.BrandonArrested10) == 1;
    public static bool IsRentalShopReady(string shopName) => IsPlayerLeader() && RentalShops.Owes(shopName);
    public static void AddDayToRentalShop() => RentalShops.AddDay();
    public int GetMoneyRentalShop(string shopName) => RentalShops.Collect(shopName);

    public static bool IsBikeTrialActive() => BicycleLoan.IsActive();

    /// <summary>True when the lion dance can be played again, once in twenty-four real hours.</summary>
    public static bool IsReadyMinigameLunarNewYear() => RealDate.Now >= LionDance.NextTime;

    /// <summary>The sum of the instalments that have fallen due so far; there are ten.</summary>
    public static int GetTotalDebtPaid() =>
        GameData.weeklyDebt.Take(GameData.DAY == (int)dayEnum.Sunday ? GameData.CURRENT_WEEK : GameData.CURRENT_WEEK - 1).Sum();
}
