namespace CoreGame;

/// A played scene: when it is due, and its steps.
public sealed class CutScene
{
    public string name = "";
    public cutsceneTitleEnum cutsceneFor = cutsceneTitleEnum.undefined;
    public NPCAlias eventOwner = NPCAlias.none;
    public sceneName scene = sceneName.none;
    public string roomName = "";
    public int heartRequirement;
    public musicEnum cutsceneMusic;
    public DayOption[] days = [];
    public dayPart[] timeOfDays = [];
    /// What it is about and how to get there, for the town book.
    public string[] statusDescription = [];
    public string[] cutsceneInfo = [];
    public bool usingOldCoordinateSystem = true;
    public List<CutsceneItem> cutsceneList = [];
    public bool relocatePlayerToCutscenePosition = true;
}
