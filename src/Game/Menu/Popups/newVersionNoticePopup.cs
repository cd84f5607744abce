/*
 * Compares nothing itself: it only shows the player's version beside the one the server reports,
 * with wording for beta or release. Both answers close the popup.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>Tells the player that there is a newer version of the game.</summary>
public sealed class newVersionNoticePopup : PopupBase
{
    public newVersionNoticePopup()
    {
        var isBeta = GameManager.IsBeta;
        var frame = Add(new QuestionFrame(TextLibrary.showText(isBeta ? "tX_updateApp_newBetaVersion" : "tX_updateApp_newReleaseVersion"))
        {
            Note = $"{TextLibrary.showText("tX_updateApp_yourVersion")}{GameManager.Version}\n"
                + $"{TextLibrary.showText("tX_updateApp_newestVersion")}{velkorServer.instance.OnlineVersionData}",
        });
        // Without a "store_page" setting there is no update button, and later is the only answer.
        if (Settings.Get("store_page") is { } page)
            frame.Answer(TextLibrary.showText("tX_updateApp_update"), () => updateApp(page)).Name = "update";
        closeButton = frame.Answer(TextLibrary.showText("tX_updateApp_later"), null, ButtonKind.Other);
    }

    private void updateApp(string page)
    {
        // Closing is called here because the base Start hooks it only to backButton and
        // closeButton.
        Clipboard.OpenAddress(page);
        closeMenu();
    }
}
