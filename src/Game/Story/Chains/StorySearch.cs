using static CoreGame.cutsceneTitleEnum;

namespace CoreGame;

/// <summary>An investigation between two scenes of a story. Its step of the story counts only when the search has succeeded.</summary>
public sealed record StorySearch(sceneName BackToScene, int[] Steps, int Step,
    cutsceneTitleEnum First, cutsceneTitleEnum Before, cutsceneTitleEnum After, string Cutscene)
{
    /// <summary>True when the player has been sent there and has not finished yet.</summary>
    public bool IsOpen => GameData.HasSeen(Before) && !GameData.HasSeen(After);

    /// <summary>The search for an investigation; null for those that begin at a spot in the town.</summary>
    public static StorySearch? Of(HiddenObjectName investigation) => investigation switch
    {
        HiddenObjectName.GedungTerbengkalai => new(sceneName.area04, GameData.BASKORO_ARRESTED_EVENT, BaskoroStep.BuildingSearched,
            BaskoroArrested1, BaskoroArrested7, BaskoroArrested8,
            GameData.Wife == NPCAlias.Isma ? "PovDidi2_Isma_AfterMinigame" : "PovDidi2_AfterMinigame"),
        HiddenObjectName.KabinTengahHutan => new(sceneName.Inside_Police, GameData.BASKORO_ARRESTED_EVENT, BaskoroStep.CabinRaided,
            BaskoroArrested1, BaskoroArrested9, BaskoroArrested10, "BaskoroArrested08_Penggerebekan_AfterMinigame"),
        HiddenObjectName.HolidayHouse => new(sceneName.Outdoor_RumahBrandon, GameData.BRANDON_ARRESTED_EVENT, BrandonStep.HidingFound,
            BrandonArrested1, BrandonArrested7, BrandonArrested8, "08_KonfrontasiBrandon"),
        _ => null,
    };

    /// <summary>Called at the end of a search. A success leads to the next scene, however the search was entered; giving up leaves the
    /// story where it was before.</summary>
    public void NormalizeHiddenObjectPacket(HiddenObjectPacket packet)
    {
        if (!packet.isSucces)
        {
            Steps[Step] = GameData.Seen(After) = 0;
            return;
        }
        packet.passedData ??= CutsceneLibrary.GetCustsceneFromList(Cutscene);
        Array.Fill(Steps, 1, 0, Step + 1);
        Array.Fill(GameData.EVENT_COMPLETED, 1, (int)First, After - First + 1);
    }
}
