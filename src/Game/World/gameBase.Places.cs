namespace CoreGame;

/// <summary>What kind of place the open scene is.</summary>
public sealed partial class gameBase
{
    /// <summary>Where the player stands; 0, 0 in a scene without him.</summary>
    public Vector2 PlayerPlace => playerObject?.WorldPosition ?? Vector2.Zero;
    public static string HomeScene => GameData.HOME_SCENE_NAME[GameData.KOSAN].ToString();
    public bool IsAtSomeHome => Array.Exists(GameData.HOME_SCENE_NAME, home => home.ToString() == GetSceneName());
    public bool isOutsideTirovan => GameData.SCENE_OUTSIDE_TIROVAN.Contains(Scene.Name);

    public string GetSceneName() => Scene.Name;
    public sceneName GetCurrentSceneType() => Enum.TryParse(Scene.Name, ignoreCase: true, out sceneName scene) ? scene : sceneName.none;

    public bool isInBojongLima() => GetSceneName() is "kampungHalaman" or "bojongLima_outdoorAtas" or "bojongLima_outdoorKiri"
        or "bojongLima_rumahOrangtua" or "bojongLima_outdoorKanan" or "inside_parentHouse1" or "inside_parentHouse2"
        or "inside_parentHouse3" or "inside_warungMilah";

    public bool isInCampus() => GetSceneName() is "inside_kampus" or "outdoor_kampus";
    public bool isInGarden() => Places.All.GetValueOrDefault(GetSceneName()) is { Garden: true };
    public bool isInsideHome() => GetSceneName() is "inside_rumah" or "inside_rumah_secondFloor";
    /// <summary>True in the family's house, with its upper floor and garden.</summary>
    public static bool IsFamilyHome(string scene) => scene is "inside_rumah" or "inside_rumah_secondFloor" or "garden_rumah";
    public bool isInEventScene() => GameData.listOfBigEventScene.Contains(GetSceneName());
    public bool isInWeddingScene() =>
        GetSceneName() is "WeddingScene" or "WeddingSceneKunti" or "WeddingSceneKampung" or "WeddingSceneGarden";

    /// <summary>True in scenes of a celebration or of the story. Queued popups wait until the player has left such a scene.</summary>
    public bool isInSpecialScene() => isInWeddingScene() || isInEventScene() || GetSceneName() switch
    {
        "kampungHalaman" or "GraduationScene" or "PantiAsuhan" => true,
        "inside_pentHouse" => isKakekSenGrieving(),
        "area01" => StoryFacts.IsEviction,
        _ => false,
    };

    /// <summary>The name of the area in which a building stands.</summary>
    public static string GetAreaTx(sceneName building) => SceneToTx(WaypointLibrary.GetPlaceFrom(building) ?? sceneName.none);
    public static string SceneToTx(sceneName building) => TextDisplayHelper.DisplaySceneName(building.ToString());
}
