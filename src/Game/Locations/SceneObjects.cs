/*
 * Attaches behaviour to the entities that SceneBuilder has already made. Add works in three
 * passes: things by the kind that the file gives them, village buildings by the names of their
 * groups, and exits that are portals. Only an unknown kind is reported, and the scene still opens;
 * a missing building group is passed over silently.
 */
namespace CoreGame;

/// <summary>Gives the things that a scene file names their behaviour.</summary>
public static class SceneObjects
{
    /// <summary>
    /// The key must equal the file's `Is` text exactly. Since keys come from nameof, renaming a
    /// class also changes the word that scene files must use.
    /// </summary>
    private static readonly Dictionary<string, Func<SceneThing, Component>> kinds = new()
    {
        [nameof(attendedShop)] = thing => new attendedShop(thing),
        [nameof(Bed)] = thing => new Bed(thing),
        [nameof(carOption)] = thing => new carOption(thing),
        [nameof(cookingObject)] = thing => new cookingObject(thing),
        [nameof(craftingObject)] = thing => new craftingObject(thing),
        [nameof(enterBuilding)] = thing => new enterBuilding(thing),
        [nameof(FarmHouse)] = thing => new FarmHouse(thing),
        [nameof(FarmYard)] = thing => new FarmYard(Livestock.Of(thing)),
        [nameof(fishingPlace)] = thing => new fishingPlace(thing),
        [nameof(fishingPlaceHint)] = thing => new fishingPlaceHint(thing),
        [nameof(gardenSlotObject)] = thing => new gardenSlotObject(thing),
        [nameof(HotelBell)] = thing => new HotelBell(thing),
        [nameof(InvestigationSpot)] = thing => new InvestigationSpot(thing),
        [nameof(itemBuildingCaller)] = thing => new itemBuildingCaller(thing),
        [nameof(LivingSpace)] = thing => new LivingSpace(thing),
        [nameof(ObjectWithDescriptions)] = thing => new ObjectWithDescriptions(thing),
        [nameof(outdoorStore)] = thing => new outdoorStore(thing),
        [nameof(petHouseObject)] = thing => new petHouseObject(thing),
        [nameof(PopupCaller)] = thing => new PopupCaller(thing),
        [nameof(SearchEntrance)] = thing => new SearchEntrance(thing),
        [nameof(ShopFridge)] = thing => new ShopFridge(thing),
        [nameof(trainingItem)] = thing => new trainingItem(thing),
        [nameof(tutorialPoint)] = _ => new tutorialPoint(),
    };

    public static void Add(Scene scene, SceneFile file)
    {
        // Things with an empty kind are mere scenery and are skipped without a warning.
        foreach (var thing in file.Objects.Where(thing => thing.Is.Length > 0))
            if (kinds.TryGetValue(thing.Is, out var make)) scene.Find(thing.Path)!.Add(make(thing));
            else Log.Warn($"{file.Path}: {thing.Name} does nothing, since SceneObjects knows no \"{thing.Is}\"");
        foreach (var building in Enum.GetValues<villageBuildings>())
        {
            scene.Find($"/groups/{building}")?.Add(new unlockableBuilding(building, true));
            // The ".not" group is the counterpart and gets false where the plain group gets true.
            scene.Find($"/groups/{building}.not")?.Add(new unlockableBuilding(building, false));
            // Levels start at 2, as the plain group stands for the first, and stop at the first
            // gap: with ".2" and ".4" but no ".3", only ".2" is attached.
            for (var level = 2; scene.Find($"/groups/{building}.{level}") is { } extension; level++)
                extension.Add(new unlockableBuilding(building, true, level));
        }
        foreach (var exit in file.Exits)
            if (exit is { By: "portal", At: { } at })
                scene.Add($"to {exit.To}", at, parent: scene.Reach("/portals")).Add(new ScenePortal(exit));
    }
}
