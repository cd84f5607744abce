namespace CoreGame;

/// <summary>Which cutscenes are due is decided by the classes of their kind. The manager's own operations lead there.</summary>
public sealed partial class CutsceneManager
{
    public static bool checkIntroCutscene() => IntroScenes.Begin();
    public static bool checkHeartCutscene() => HeartScenes.Begin();
    public static bool checkSecondDate() => HeartScenes.BeginSecondDate();
    public static bool isAnySecondDateCheating() => HeartScenes.HasCheated();
    public static void setSecondDateSpawnNPC() => HeartScenes.InvitePartners();
    public static bool checkAllNPCHavingDateSchedule() => HeartScenes.IsAnyDateAgreed();

    public static cutsceneTitleEnum? checkWifeRomanceCutscene() => WifeScenes.DueRomance();
    public static void startWifeClothTryingScene() => WifeScenes.TryClothes();

    public static void checkForPregnantCutscene() => MorningScenes.BeginPregnancy();
    public static void checkForBabyFurnitureCutscene() => MorningScenes.WishForBaby();
    public static void startBabyCutscene() => MorningScenes.BeginBirth();
    public static void checkKakekSenMeninggal() => MorningScenes.CheckKakekSen();
    public static void checkKakekSenGhostSpawn() => MorningScenes.LetGhostWalk();
    public static void checkLandLordEvent() => MorningScenes.CheckLandlord();

    /// <summary>Queues a cutscene if it fits the scene, the day and the hour; tells whether it did.</summary>
    public static bool CheckAndRunCutsceneManual(string filename, bool runImmediately) =>
        DueCutscene.BeginIfItFits(filename, runImmediately);
}
