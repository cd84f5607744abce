namespace CoreGame;

/// Where the player has been, and popups that share a rule.
public static partial class GameData
{
    /// Since the game was started or loaded.
    public static List<string> placesSeen = [];
    public static readonly HashSet<popupName> IsJobSelectPopup =
        [popupName.jobselect1, popupName.jobselect2, popupName.jobselect3, popupName.jobselect4];
}
