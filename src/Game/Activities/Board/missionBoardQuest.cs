namespace CoreGame;

/// <summary>Something that the town wants built. Nothing is kept of a mission but the level that it gives its building.</summary>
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

    /// <summary>Nothing when it can be built now.</summary>
    public virtual string? WhatIsMissing => !materials.AreThere ? TextLibrary.showText("tX_missionNeedsThings")
        : GameData.money < price ? TextLibrary.showText("tX_missionNeedsMoney", $"{price - GameData.money}")
        : null;

    private ref int Level => ref GameData.unlockedVillageBuildings[(int)building];

    public bool isUnlocked() => Level >= level - 1;
    public bool isDone() => Level >= level;

    /// <summary>Takes all that it costs, or nothing.</summary>
    public bool Build()
    {
        if (isDone() || WhatIsMissing != null) return false;
        materials.Take();
        GameData.Spend(price);
        Level = level;
        return true;
    }
}
