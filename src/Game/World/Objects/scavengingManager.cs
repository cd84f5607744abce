namespace CoreGame;

/// <summary>Shows the heaps and mounds of the open scene that hold something today.</summary>
public sealed class scavengingManager(SceneFile file) : Component
{
    public static scavengingManager? instance { get; private set; }

    /// <summary>The heaps of this scene, in the order of the town's lists.</summary>
    public garbage[] Spots { get; private set; } = [];
    public petTreasureSpot[] Mounds { get; private set; } = [];

    public static bool HasGlove => GameData.ABILITIES_DATA[(int)AbilityId.scavengingGlove] != 0;

    /// <summary>Chooses anew which places hold something. This also happens every morning.</summary>
    public static void makeScavengingSpotsAvailable()
    {
        GameData.activeGarbagePlaces.Clear();
        GameData.activePetTreasurePlaces.Clear();
        FillSearchPlaces();
    }

    /// <summary>Half of the spots hold something, and a quarter of the mounds.</summary>
    internal static void FillSearchPlaces()
    {
        while (GameData.activeGarbagePlaces.Count < GameData.garbagePlaces.Length)
            GameData.activeGarbagePlaces.Add(App.Random.Next(2) == 1);
        while (GameData.activePetTreasurePlaces.Count < GameData.petTreasurePlaces.Length)
            GameData.activePetTreasurePlaces.Add(App.Random.Next(4) == 3);
    }

    public override void Created()
    {
        instance = this;
        Spots = [.. GameData.garbagePlaces.Where(file.Rubbish.ContainsKey)
            .Select(name => Scene.Reach("/objects/" + name).Add(new garbage()))];
        Mounds = [.. GameData.petTreasurePlaces.Where(file.Mounds.ContainsKey)
            .Select(name => Scene.Reach("/petTreasureSpots/" + name).Add(new petTreasureSpot()))];
    }

    public override void Start() => activateSceneGarbages();

    /// <summary>Shows the places that the player can notice: heaps only with the glove, and mounds only while a pet is with him.</summary>
    public void activateSceneGarbages()
    {
        foreach (var spot in Spots)
            if (HasGlove && GameData.activeGarbagePlaces.ElementAtOrDefault(spot.Number)) spot.enableGarbage();
            else spot.disableGarbage();
        foreach (var mound in Mounds)
        {
            var index = Array.IndexOf(GameData.petTreasurePlaces, mound.Entity.Name);
            if (GameData.currentWalkPetAlias != petAlias.none && GameData.activePetTreasurePlaces.ElementAtOrDefault(index))
                mound.enableSpot(index);
            else mound.disableSpot();
        }
    }

    protected override void Ended()
    {
        if (instance == this) instance = null;
    }
}
