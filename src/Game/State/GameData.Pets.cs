namespace CoreGame;

/// <summary>The pets and their houses; what each pet has learnt stands in its petData.</summary>
public static partial class GameData
{
    [Saved("PETUNLOCKED")] public static bool petUnlocked;
    /// <summary>Levels of the small and the big pet house.</summary>
    [Saved("PETHOUSES", Least = 0)] public static int[] petHouses = [0, 0];
    public static readonly int[] petHousesMaxLvl = [1, 2];
    /// <summary>How many pets a house of each level takes.</summary>
    public static readonly int[] petHousesCapacity = [0, 3, 8];

    [Saved("CURRENTSMALLPETALIAS")] public static petAlias currentSmallPetAlias = petAlias.none;
    [Saved("CURRENTBIGPETALIAS")] public static petAlias currentBigPetAlias = petAlias.none;
    [Saved("CURRENTWALKPETALIAS")] public static petAlias currentWalkPetAlias = petAlias.none;
    public const int petTrustXPCeiling = 149, petTrainingXPCeiling = 20;

    /// <summary>True when the horse can be ridden.</summary>
    [Saved("HAVE_HORSE01")] public static bool HAVE_HORSE01;
    /// <summary>True when the cat cat02 has been given its rubber duck and shows its other self.</summary>
    [Saved("DRUSEL_INDICATOR")] public static bool DRUSEL_INDICATOR;
    [Saved("REINDEER_UNLOCKED")] public static bool REINDEER_UNLOCKED;
    [Saved("GOAT_IDUL_ADHA")] public static bool GOAT_IDUL_ADHA;
    [Saved("CURRENT_BLOODHOUND", Least = -1, Most = (int)petAlias.kambing03)] public static int CURRENT_BLOODHOUND = -1;
}
