namespace CoreGame;

/// <summary>What a slot keeps of a pet.</summary>
public sealed class petDataToSave
{
    public string? petName;
    public string? userGivenPetName;
    public bool hasHome;
    public int trustLevel;
    public int trustXp;
    public bool hasReceivedGift;
    public int training_FollowPlayerXP;
    public int petTagType;
    public int training_giveItemXP;
    public int itemKitType;
    public bool gettingItems;
    public int training_carryItemXP;
    public int carryBagType;
}
