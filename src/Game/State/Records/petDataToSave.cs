namespace CoreGame;

/// <summary>What a slot keeps of a pet, and what comes along into a new game plus.</summary>
public class petDataToSave
{
    public string petName = "";
    public string userGivenPetName = "";
    public bool hasHome;
    public int trustLevel;
    public int trustXp;
    public bool hasReceivedGift;
    public int training_FollowPlayerXP;
    /// <summary>The items it wears: name tag, kit and bag.</summary>
    public int petTagType = -1;
    public int training_giveItemXP;
    public int itemKitType = -1;
    /// <summary>True when the pet looks for things by itself.</summary>
    public bool gettingItems;
    public int training_carryItemXP;
    public int carryBagType = -1;
}
