namespace CoreGame;

public readonly record struct petToAdd(petAlias alias, Vector2 NPCLoc, Direction NPCDirection);

/// <summary>Puts the pets where they are at this hour: at the player's side, at their houses, or somewhere in town.</summary>
public static partial class NPCPlacer
{
    /// <summary>The name of the point in the middle of the spots at a pet house.</summary>
    public const string AmongThePets = "petRefresh";
    private const int SpotsAtAHouse = 3;

    public static Direction EitherSide => App.Random.Next(2) == 0 ? Direction.right : Direction.left;

    /// <summary>Puts a pet that is not a stray into the scene if it belongs there. At its house it stands at `coord` if given.</summary>
    public static void generateHousePet(petData pet, Vector2? coord = null)
    {
        if (gameBase.instance is not { } scene) return;
        // The player cannot ride into a house or a garden; there the horse walks beside him
        if (pet.alias == petAlias.horse01 && GameData.usingVehicle && PetSystem.HorseIsHisVehicle)
            GameData.currentBigPetAlias = GameData.currentWalkPetAlias = scene.isIndoor || scene.isInGarden() ? pet.alias : petAlias.none;

        if (pet.alias == GameData.currentWalkPetAlias)
        {
            PetSystem.HousePet(pet.petType) = pet.alias;
            if (PetLife.Of(pet) == null && scene.playerObject is { } player)
                instantiatePet(new(pet.alias, player.WorldPosition, EitherSide));
        }
        else if (IsAtItsHouse(pet, scene.GetSceneName()))
            instantiatePet(new(pet.alias, coord ?? PetPoint($"{pet.petType}Pet{App.Random.Next(SpotsAtAHouse) + 1}"), EitherSide));
        else if (WaitsOutside(pet, scene.GetSceneName()))
            instantiatePet(new(pet.alias, PetPoint(pet.alias.ToString()), Direction.right));
    }

    /// <summary>Puts a pet into the scene and removes it from its old place.
    /// Returns null where the story has the scene for itself.</summary>
    public static Entity? instantiatePet(petToAdd pet)
    {
        if (gameBase.instance is not { } scene || scene.isInSpecialScene() || scene.GetSceneName() == nameof(sceneName.StudioCutscene)
            || PetSystem.Pet(pet.alias) is not { } record) return null;
        PetLife.Of(record)?.Entity.Destroy();
        var entity = scene.Scene.Add(pet.alias.ToString(), pet.NPCLoc, "pet", scene.Scene.Reach("/characters"));
        var figure = entity.Add(new PetFigure(NPCDataLibrary.LookOf(record), pet.NPCDirection));
        // Dogs and cats are drawn larger, because they would be overlooked among the bushes
        if (record.petType == petType.small) figure.Scale = 1.2f;
        var walker = entity.Add(new Walker());
        entity.Add(new petController(record, figure, walker));
        entity.Add(new PetLife(record, figure, walker));
        if (pet.alias == petAlias.cat02) entity.Add(new SpinDrusel(figure));
        return entity;
    }

    /// <summary>Puts the pet that has just been chosen at a house in the place of the one that was there.</summary>
    public static void refreshHousePet()
    {
        var place = PetPoint(AmongThePets);
        foreach (var pet in NPCDataLibrary.petDataList)
            if (pet.alias != GameData.currentWalkPetAlias && PetLife.Of(pet) is { } there)
            {
                place = there.Position;
                there.Entity.Destroy();
            }
        foreach (var pet in NPCDataLibrary.petDataList) generateHousePet(pet, place);
    }

    private static void generatePets(string scene)
    {
        var part = (int)GameData.daypart;
        foreach (var pet in NPCDataLibrary.petDataList)
            if (pet.hasHome ? PetSystem.AreAbout || (PetSystem.IsGoat(pet) && GameData.GOAT_IDUL_ADHA)
                : pet.alias == petAlias.horse01 || (pet.alias == petAlias.rusa02 && GameData.REINDEER_UNLOCKED))
                generateHousePet(pet);
            else if (PetSystem.AreAbout && pet.isStray && pet.locationScene.ElementAtOrDefault(part) == scene)
                instantiatePet(new(pet.alias, pet.locationCoord[part], EitherSide));
    }

    private static bool IsAtItsHouse(petData pet, string scene) =>
        scene == PetSystem.SceneOfHouse(pet.petType) && PetSystem.HousePet(pet.petType) == pet.alias && !PetSystem.WaitsInTown(pet);

    /// <summary>True when the pet waits outside its house, at the point with its name.</summary>
    private static bool WaitsOutside(petData pet, string scene) => pet.alias == petAlias.rusa02
        ? scene == nameof(sceneName.area05) && GameData.daypart == dayPart.midnight && GameData.REINDEER_UNLOCKED
            && !(pet.hasHome && PetSystem.BigHouseHoldsThem)
        : scene == PetSystem.InTown && PetSystem.WaitsInTown(pet);

    private static Vector2 PetPoint(string name) => App.Scenes.Current!.First<SceneLayout>()!.File.Points.GetValueOrDefault(name);
}
