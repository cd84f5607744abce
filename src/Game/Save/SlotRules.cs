namespace CoreGame;

/// <summary>Which slots can be used. A player with an account can use all slots on this computer; in the computer version every player has
/// one.</summary>
public static class SlotRules
{
    /// <summary>True for online slots that belong to the login with a social network.</summary>
    public static bool IsSocial(int slot) => slot is >= 6 and <= 8;

    /// <summary>Why a slot cannot be used, and whether a login would open it. Null when it can be used.</summary>
    public static (string Notice, bool LogsIn)? WhyLocked(int slot, bool isLocal)
    {
        if (isLocal && (SYSTEM.User.IsSignedIn || slot is <= 2 or saveHelper.AutoSaveSlot)) return null;
        if (isLocal) return (velkorServer.instance.GetNoticeSaveGameNotOnline(), false);
        if (!SYSTEM.User.IsSignedIn || !saveHelper.OnlineSaves.IsAvailable || !adTool.CheckForInternetConnection()
            || IsSocial(slot) && !OutsideServices.SocialLogin.IsOffered)
            return (TextLibrary.showText(IsSocial(slot) ? "tX_slotgame_NeedInternet_FbLogin" : "tX_slotgame_NeedInternet"), false);
        return IsSocial(slot) && !FBHelper.isLoginFB ? (TextLibrary.showText("tX_slotgame_FbLogin"), true) : null;
    }

    /// <summary>Why it is unknown what a slot holds. Null when it is known.</summary>
    public static string? WhyUnknown(int slot, bool isLocal) =>
        isLocal ? saveHelper.StateOf(slot) == SlotState.Closed ? TextLibrary.showText("tX_savegame_closed") : null
        : GameData.connectionAttempt < GameData.onlineSlotToCheck ? TextLibrary.showText("tX_slots_waiting")
        : saveHelper.HasAnswered(slot) ? null
        : TextLibrary.showText("tX_slots_noAnswer");
}
