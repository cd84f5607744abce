using static CoreGame.StoryThings;

namespace CoreGame;

/// <summary>Corrections of the big animals.</summary>
internal static class AnimalRepairs
{
    private static bool HasStable => GameData.OwnsHouse && GameData.petHouses[1] > 0;

    /// <summary>Early versions kept the goat from Eid al-Adha in the record of the deer. Gives each its own record; both need a
    /// stable.</summary>
    public static void fixGoatOverrideDeer()
    {
        if (GameData.GOAT_IDUL_ADHA && !Pet(petAlias.kambing01).hasHome && !Pet(petAlias.kambing02).hasHome) PartGoatFromDeer();
        var mayFollow = GameData.GOAT_IDUL_ADHA && HasStable && GameData.petUnlocked
            && NPCDataLibrary.getPetCountByType(petType.big, haveHome: true) <= GameData.petHousesCapacity[GameData.petHouses[1]];
        if (!mayFollow && GameData.currentBigPetAlias == petAlias.kambing01) GameData.currentBigPetAlias = petAlias.none;
        if (GameData.GOAT_IDUL_ADHA && Pet(petAlias.rusa01).hasHome && !(HasStable && GameData.OwnsCar)) ReleaseDeer(staysTame: true);
    }

    private static void PartGoatFromDeer()
    {
        var deer = Pet(petAlias.rusa01);
        NPCDataLibrary.ConformPetDataToMaxByType(petAlias.kambing01);
        Pet(petAlias.kambing01).userGivenPetName = deer.userGivenPetName;
        if (HasStable && GameData.OwnsCar)
        {
            (deer.training_carryItemXP, deer.carryBagType) = (GameData.petTrainingXPCeiling, (int)ItemEnum.tasHewan);
            // The name that the player gave belongs to the goat, so he gets a tag to name the deer
            deer.userGivenPetName = "";
            Give(ItemEnum.petNametag);
        }
        else ReleaseDeer(staysTame: GameData.OwnsHouse && GameData.OwnsCar);
    }

    private static void ReleaseDeer(bool staysTame)
    {
        var deer = Pet(petAlias.rusa01);
        var name = deer.userGivenPetName;
        NPCDataLibrary.resetPetData(Array.IndexOf(NPCDataLibrary.petDataList, deer));
        if (staysTame) (deer.userGivenPetName, deer.trustLevel, deer.trustXp) = (name, 1, GameData.petTrustXPCeiling);
    }

    public static void CheckReindeer() => GameData.REINDEER_UNLOCKED |= Pet(petAlias.rusa02).hasHome;

    public static void CheckHorse()
    {
        if (GameData.HAVE_HORSE01 && !GameData.Owns(AbilityId.horse)) GameData.ABILITIES_DATA[(int)AbilityId.horse] = 1;
        // No saved game continues in the saddle: the horse is at home when the game is loaded
        if (GameData.HAVE_HORSE01 && HasStable && GameData.currentBigPetAlias == petAlias.none)
            GameData.currentBigPetAlias = petAlias.horse01;
    }

    /// <summary>The goats of Eid al-Adha are fully trained. A player who has cooked with the orphans has the little one, and perhaps not
    /// the big one.</summary>
    public static void CheckGoats()
    {
        if (!GameData.GOAT_IDUL_ADHA) return;
        if (GameData.IDUL_ADHA_2025_EVENT[^1] > 0 || GameData.HasSeen(cutsceneTitleEnum.IdulAdha2025Event2))
            NPCDataLibrary.ConformPetDataToMaxByType(petAlias.kambing02);
        if (Pet(petAlias.kambing01).hasHome || !Pet(petAlias.kambing02).hasHome)
            NPCDataLibrary.ConformPetDataToMaxByType(petAlias.kambing01);
    }

    public static petData Pet(petAlias alias) => NPCDataLibrary.getPet(alias.ToString())!;
}
