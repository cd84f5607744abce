namespace CoreGame;

/// Scenes and popups that share a rule.
public static partial class GameData
{
    public static readonly List<string> SCENE_OUTSIDE_TIROVAN =
    [
        "bojongLima_rumahOrangtua", "bojongLima_outdoorKiri", "bojongLima_outdoorAtas", "bojongLima_outdoorKanan",
        "outdoor_kampus", "inside_kampus", "inside_parentHouse1", "inside_parentHouse2", "inside_parentHouse3",
        "inside_lobby", "inside_apartment", "outdoor_downtown", "inside_bank", "inside_warungMilah", "inside_pentHouse",
        "GraduationScene", "inside_kantorPengacara", "Inside_Police", "Outdoor_Jembatan", "Outdoor_RumahBrandon",
        "inside_RumahBrandonLantai1", "inside_RumahBrandonLantai2", "PantiAsuhan",
    ];
    public static readonly List<string> SCENE_OUTSIDE_EVENT =
    [
        "IdulFitriScene", "minigame_IdulFitri", "IdulAdhaScene", "minigame_IdulAdha", "ImlekScene", "Minigame_Lunar",
        "NatalScene", "minigame_Natal", "ValentinScene", "minigame_Valentine", "PantiAsuhan",
    ];
    public static readonly List<string> listOfBigEventScene =
        ["IdulFitriScene", "IdulAdhaScene", "NatalScene", "ValentinScene", "ImlekScene"];
    /// Since the game was started or loaded.
    public static List<string> placesSeen = [];
    public static readonly HashSet<popupName> IsJobSelectPopup =
        [popupName.jobselect1, popupName.jobselect2, popupName.jobselect3, popupName.jobselect4];
}
