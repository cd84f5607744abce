namespace CoreGame;

/// Questions about the open scene.
public sealed partial class gameBase
{
    public bool isInEventScene() => GameData.listOfBigEventScene.Contains(GetSceneName());

    public bool isInWeddingScene() => GetSceneName() is "WeddingScene" or "WeddingSceneKunti" or "WeddingSceneKampung" or "WeddingSceneGarden";

    /// Queued popups wait until the player has left such a scene.
    public bool isInSpecialScene() =>
        isInWeddingScene() || isInEventScene() || GetSceneName() switch
        {
            "kampungHalaman" or "GraduationScene" or "PantiAsuhan" => true,
            "inside_pentHouse" => isKakekSenGrieving(),
            "area01" => GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.LandLordEvent] > 0 && GameData.LANDLORD_EVENT_FIRSTDAY,
            _ => false,
        };

    /// Teh Imas mourns for some days after the old man's death.
    public static bool isKakekSenGrieving()
    {
        var (day, week) = (GameData.KAKEKSEN_DEAD_TIME[0], GameData.KAKEKSEN_DEAD_TIME[1]);
        return GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.KakekSenDieEvent] > 0 && !GameData.IS_TEH_IMAS_BECOME_BACHELOR
            && day >= 0 && week > 0
            && GameData.DAY + GameData.CURRENT_WEEK * 7 < day + GameData.KAKEKSEN_GRIEVING_PERIOD + week * 7;
    }
}
