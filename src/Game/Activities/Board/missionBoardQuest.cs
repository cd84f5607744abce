namespace CoreGame;

/// <summary>Something that the town wants to have built. Only the level of the building is saved, not the mission itself.</summary>
public abstract class missionBoardQuest(string texts, villageBuildings building, int level, string drawing, int price, Materials materials)
{
    public villageBuildings Building => building;
    public Materials Materials => materials;
    public int Price => price;
    /// <summary>The piece that stands in the scene afterwards.</summary>
    public Picture Drawing => PieceLibrary.Picture(drawing);
    public string descriptionString => TextLibrary.showText($"tX_missionData_{texts}Description");
    public string rewardString => TextLibrary.showText($"tX_missionData_{texts}Reward");
    public string rewardConversationString => TextLibrary.showText($"tX_missionData_{texts}RewardConv");

    /// <summary>Why the mission cannot be built now; null when it can.</summary>
    public virtual string? WhatIsMissing => !materials.AreThere ? TextLibrary.showText("tX_missionNeedsThings")
        : GameData.money < price ? TextLibrary.showText("tX_missionNeedsMoney", $"{price - GameData.money}")
        : null;

    private ref int Level => ref GameData.unlockedVillageBuildings[(int)building];

    public bool isUnlocked() => Level >= level - 1;
    public bool isDone() => Level >= level;

    /// <summary>Builds it, and takes the things and the money for it. When something is missing it takes nothing and returns
    /// false.</summary>
    public bool Build()
    {
        if (isDone() || WhatIsMissing != null) return false;
        materials.Take();
        GameData.Spend(price);
        Level = level;
        return true;
    }
}
