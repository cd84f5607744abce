namespace CoreGame;

/// <summary>Where the player has been, and popups that share a rule.</summary>
public static partial class GameData
{
    /// <summary>The scenes that the player has seen since the game was started or loaded.</summary>
    public static List<string> placesSeen = [];
    public static readonly HashSet<popupName> IsJobSelectPopup =
        [popupName.jobselect1, popupName.jobselect2, popupName.jobselect3, popupName.jobselect4];
}
