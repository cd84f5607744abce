namespace CoreGame;

/// <summary>Where the player's pets live, and which of them is at his side.</summary>
public static class PetSystem
{
    /// <summary>The scene in which pets that are presents wait until there is room for them.</summary>
    public const string InTown = nameof(sceneName.area03);

    public static petData? WalkingPet => Pet(GameData.currentWalkPetAlias);
    /// <summary>True while the player rides the horse, or has only got off for a while.</summary>
    public static bool HorseIsHisVehicle => GameData.currentVehicle == (int)AbilityId.horse;
    public static bool BigHouseHoldsThem => !IsNotHome(NPCDataLibrary.getPetCountByType(petType.big, haveHome: true), (int)petType.big);

    /// <summary>True when animals are in the game, from the second week on. Only goats that are presents are there before.</summary>
    public static bool AreAbout => GameData.CURRENT_WEEK > 1 && GameData.petUnlocked;

    public static petData? Pet(petAlias alias) => NPCDataLibrary.getPet(alias.ToString());

    public static string SceneOfHouse(petType size) =>
        size == petType.big ? nameof(sceneName.garden_rumah) : nameof(sceneName.inside_rumah_secondFloor);

    /// <summary>The pet that is seen at the house for this size.</summary>
    public static ref petAlias HousePet(petType size) =>
        ref size == petType.big ? ref GameData.currentBigPetAlias : ref GameData.currentSmallPetAlias;

    /// <summary>Chooses the pet that is seen at its house. If another pet of the same house is on a walk, that walk ends.</summary>
    public static void MakeHousePet(petData pet)
    {
        if (WalkingPet is { } walking && walking != pet && walking.petType == pet.petType) GameData.currentWalkPetAlias = petAlias.none;
        HousePet(pet.petType) = pet.alias;
    }

    public static bool IsNotHome(int petCount, int petHouse) => !GameData.OwnsHouse || !GameData.petUnlocked
        || GameData.petHouses[petHouse] == 0 || GameData.petHousesCapacity[GameData.petHouses[petHouse]] < petCount;

    public static bool IsHorseNotHome() => !HorseIsHisVehicle && !BigHouseHoldsThem;

    public static bool IsGoat(petData pet) => pet.alias is petAlias.kambing01 or petAlias.kambing02 or petAlias.kambing03;

    /// <summary>Goats and the horse are presents, so they can come before there is room for them. Until then they wait in town.</summary>
    public static bool WaitsInTown(petData pet) => IsGoat(pet) ? GameData.GOAT_IDUL_ADHA && !BigHouseHoldsThem
        : pet.alias == petAlias.horse01 && GameData.HAVE_HORSE01 && IsHorseNotHome();

    /// <summary>The text that says where a new pet waits for the player, or which house it still needs.</summary>
    public static string PlaceToMeet(petData pet)
    {
        var size = pet.petType;
        if (!WaitsInTown(pet) && IsNotHome(NPCDataLibrary.getPetCountByType(size, haveHome: true), (int)size))
            return TextLibrary.showText("tX_petNeedsRoom", TextLibrary.showText($"tX_petHouseName_{size}"));
        var place = TextDisplayHelper.DisplaySceneName(WaitsInTown(pet) ? InTown : SceneOfHouse(size));
        return TextLibrary.showText(AreAbout ? "tX_petWaitsHere" : "tX_petComesLater", place);
    }

    public static bool HasRoomFor(petData pet) =>
        NPCDataLibrary.getPetCountByType(pet.petType, haveHome: true) < GameData.petHousesCapacity[GameData.petHouses[(int)pet.petType]];

    public static bool IsReadyVehicle(petAlias alias) =>
        NPCDataLibrary.checkPetAbility(alias, petAbilityType.vehicle) && GameData.HAVE_HORSE01 && GameData.currentWalkPetAlias == alias;

    /// <summary>Gives the player the horse, fully trained.</summary>
    public static void UnlockFullSkill_Horse01()
    {
        if (GameData.HAVE_HORSE01) return;
        (GameData.HAVE_HORSE01, GameData.ABILITIES_DATA[(int)AbilityId.horse]) = (true, 1);
        NPCDataLibrary.ConformPetDataToMaxByType(petAlias.horse01);
    }

    /// <summary>Takes in a pet that is a present. It is tame and trained already.</summary>
    public static void Adopt(petData pet)
    {
        if (pet.alias == petAlias.horse01) UnlockFullSkill_Horse01();
        else NPCDataLibrary.ConformPetDataToMaxByType(pet.alias);
        if (HousePet(pet.petType) == petAlias.none && !WaitsInTown(pet)) HousePet(pet.petType) = pet.alias;
    }

    /// <summary>Sends the horse home. It is seen there unless another animal has taken its place.</summary>
    public static void LeaveHorse()
    {
        if (!HorseIsHisVehicle) return;
        (GameData.usingVehicle, GameData.currentVehicle) = (false, 0);
        if (GameData.currentWalkPetAlias == petAlias.horse01) GameData.currentWalkPetAlias = petAlias.none;
        if (GameData.currentBigPetAlias == petAlias.none && BigHouseHoldsThem) GameData.currentBigPetAlias = petAlias.horse01;
    }
}
