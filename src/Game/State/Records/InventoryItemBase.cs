namespace CoreGame;

/// <summary>An item of the catalogue.</summary>
public class InventoryItemBase
{
    /// <summary>Its ItemEnum.</summary>
    public int libraryIndex = -1;
    public string icon = "";
    public itemTypeEnum type;

    public int buyPrice;
    public int sellPrice;
    public int couponBuyPrice;
    public int tiketBuyPrice;

    public int energyGain;
    /// <summary>Days until food spoils.</summary>
    public int expiredDay;
    public int strengthPoint;
    public int intelligencePoint;
    public int communicationPoint;
    public int luckPoint;

    public string[] itemName = [];
    public string[] descriptionArray = [];
    /// <summary>True when the item has its own hint about where to get it, in `customHintDescription`.</summary>
    public bool hintCustom;
    public string[] customHintDescription = [];

    public NPCItemReaction[] NPCReaction = [];
    public petItemReaction[] petReaction = [];
    public PropertyTranslate propertyTranslate = new();

    public int GetBuyPrice() => WearsBajuLunar ? buyPrice - buyPrice * GameData.BajuLunarBonus.Discount / 100 : buyPrice;

    /// <summary>The bonus is a percentage of the price to buy, not of the price to sell.</summary>
    public int GetSellPrice() => WearsBajuLunar ? sellPrice + buyPrice * GameData.BajuLunarBonus.Bonus / 100 : sellPrice;

    public void CallTranslate() => Translate(null);

    /// <summary>Subclasses with further texts pass them in `listInherit`.</summary>
    public virtual void Translate(List<string[]>? listInherit)
    {
        List<string[]> texts = [.. listInherit ?? [], itemName, descriptionArray];
        if (hintCustom) texts.Add(customHintDescription);
        TirovanTranslate.Translate(propertyTranslate, texts);
    }

    private static bool WearsBajuLunar => GameData.CURRENT_COSTUME == (int)costume.BajuLunar;
}

public sealed record NPCItemReaction(NPCAlias NPCName, reactionEnum NPCReaction);

public sealed record petItemReaction(petAlias NPCName, reactionEnum NPCReaction);
