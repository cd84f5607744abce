namespace CoreGame;

/// <summary>What a pet can be told.</summary>
public sealed partial class NPCOptionButton
{
    private const int FuelForDeer = 20;

    private static void LetSearch(petData pet)
    {
        pet.gettingItems = !pet.gettingItems;
        Tell(pet.gettingItems ? "tX_petItem_enableAutoSearch_infoText" : "tX_petItem_disableAutoSearch_infoText");
    }

    private static void Adopt(petData pet)
    {
        pet.hasHome = true;
        PetSystem.MakeHousePet(pet);
        // A horse that the new pet replaces has to be left behind, or the new pet could not come along
        if (pet.petType == petType.big) PetSystem.LeaveHorse();
        PetLife.Of(pet)?.Enjoy(7);
        if (pet.alias is petAlias.rusa01 or petAlias.rusa02 && GameData.SCENE_OUTSIDE_TIROVAN.Contains(Stage.GetSceneName()))
        {
            ref var fuel = ref GameData.currentGasolineValue[(int)GameData.currentCarProfile];
            fuel = Math.Max(0, fuel - FuelForDeer);
        }
        // The player arrives where the pet's place is; from the garden's gate he would not see it
        var home = PetSystem.SceneOfHouse(pet.petType);
        Stage.GoToScene(home, SceneFile.Load(home).Points[NPCPlacer.AmongThePets]);
    }

    private static void SendHome(petData pet)
    {
        GameData.currentWalkPetAlias = petAlias.none;
        if (PetLife.Of(pet) is { } leaving)
        {
            leaving.Enjoy(2);
            leaving.Entity.Destroy();
        }
        if (pet.alias == petAlias.horse01) PetSystem.LeaveHorse();
        NPCPlacer.generateHousePet(pet);
    }
}
