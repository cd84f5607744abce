namespace CoreGame;

/// Questions about the open scene.
public sealed partial class gameBase
{
    public bool isInEventScene() => GameData.listOfBigEventScene.Contains(GetSceneName());

    public bool isInWeddingScene() =>
        GetSceneName() is "WeddingScene" or "WeddingSceneKunti" or "WeddingSceneKampung" or "WeddingSceneGarden";

    /// Queued popups wait until the player has left such a scene.
    public bool isInSpecialScene() =>
        isInWeddingScene() || isInEventScene() || GetSceneName() switch
        {
            "kampungHalaman" or "GraduationScene" or "PantiAsuhan" => true,
            "inside_pentHouse" => isKakekSenGrieving(),
            "area01" => GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.LandLordEvent] > 0 && GameData.LANDLORD_EVENT_FIRSTDAY,
            _ => false,
        };
}
