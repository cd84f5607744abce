using System.Reflection;

namespace CoreGame;

/// <summary>A pet: what it is like, where it roams, and what it has learnt.</summary>
public sealed class petData : petDataToSave
{
    private static readonly FieldInfo[] learnt = [.. typeof(petDataToSave).GetFields().Where(field => field.Name != nameof(petName))];

    public int petIndex = -1;
    public petAlias alias;
    public string icon = "";
    public petType petType;
    public string[] originalPetName = [];
    /// <summary>True for a pet without an owner. Until it has a home, the player meets it in town.</summary>
    public bool isStray;
    /// <summary>What the pet can learn, beside walking at the player's side, which all pets can learn.</summary>
    public petAbilityType[] learns = [];
    /// <summary>The treat that the pet works for.</summary>
    public ItemEnum treat;
    /// <summary>The number of places in its bag.</summary>
    public int bagPlaces;
    /// <summary>Where it roams in each part of the day.</summary>
    public Vector2[] locationCoord = [];
    public string[] locationScene = [];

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

    /// <summary>Takes over everything that another pet has learnt, but not its name.</summary>
    public void Become(petDataToSave known)
    {
        foreach (var field in learnt) field.SetValue(this, field.GetValue(known));
        userGivenPetName ??= "";
    }
}
