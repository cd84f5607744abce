using CoreGame;

namespace Mainmenu;

/// <summary>Asks whether pictures from the net may be kept on this computer. It is asked until the player answers.</summary>
public sealed class DownloadToLocalPopup : PopupBase
{
    internal const string Answer = "DOWNLOAD_TO_LOCAL_STATE";

    public DownloadToLocalPopup()
    {
        var frame = Add(new QuestionFrame(TextLibrary.showText("tX_PermissionDownloadToLocal")));
        frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), () => SetDownloadToLocal(1)).Name = "yes";
        frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), () => SetDownloadToLocal(0), ButtonKind.Leave).Name = "no";
        Back += closeMenu;
    }

    public void SetDownloadToLocal(int state)
    {
        GameData.DOWNLOAD_TO_LOCAL_STATE = state;
        App.Preferences.Set(Answer, state);
        closeMenu();
    }
}
