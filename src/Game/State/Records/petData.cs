namespace CoreGame;

/// <summary>A pet: what it is like, where it roams, and what it has learnt.</summary>
public sealed class petData
{
    public int petIndex = -1;
    public petAlias alias;
    public string icon = "";
    public petType petType;
    public string petName = "";
    public string[] originalPetName = [];
    /// <summary>Nobody's pet; until it has a home, the player meets it in town.</summary>
    public bool isStray;
    /// <summary>Beside walking at the player's side, which all of them can learn.</summary>
    public petAbilityType[] learns = [];
    /// <summary>What it works for.</summary>
    public ItemEnum treat;
    /// <summary>The places of its bag.</summary>
    public int bagPlaces;
    /// <summary>Where it roams in each part of the day.</summary>
    public Vector2[] locationCoord = [];
    public string[] locationScene = [];

    // Kept in the slot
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
    /// <summary>Looks for things by itself.</summary>
    public bool gettingItems;
    public int training_carryItemXP;
    public int carryBagType = -1;

    public Dialogue NPCOptionDialogue = new();
    public Dialogue reactionBenci = new();
    public Dialogue reactionBiasa = new();
    public Dialogue reactionSuka = new();
    public Dialogue reactionFavorit = new();
    public Dialogue reactionSpesial = new();
    // Wild, used to people, trusting, owned
    public Dialogue dialogLiar = new();
    public Dialogue dialogKenal = new();
    public Dialogue dialogTrusting = new();
    public Dialogue dialogOwned = new();

    public petAlias ID { get => alias; set => alias = value; }
}
