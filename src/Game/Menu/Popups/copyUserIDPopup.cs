/*
 * Puts the ids on the clipboard as soon as the popup starts, so OK only closes it. The text from
 * SupportText becomes UTF-8 bytes, goes through MorluDataFormat with a fixed seed and ends as
 * Base64.
 */
using System.Text;
using CoreGame;

namespace Mainmenu;

/// <summary>Copies the player's ids to the clipboard, in the form that the game's support can read.</summary>
public sealed class copyUserIDPopup : PopupBase
{
    private const byte SupportSeed = 37;

    public copyUserIDPopup()
    {
        var frame = Add(new QuestionFrame(TextLibrary.showText("tX_menu_copied"))
        {
            Picture = Icons.Get("player-id"), Heading = TextLibrary.showText("tX_menu_playerId"),
            Note = TextLibrary.showText("tX_menu_playerIdNote"),
        });
        closeButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), null);
        // Confirming presses OK and so takes the same way as a click, through the closeMenu that
        // the base Start hooks up.
        Confirmed += () => closeButton.Press();
    }

    public override void Start()
    {
        base.Start();
        var ids = MorluDataFormat.Encode(Encoding.UTF8.GetBytes(SupportText()), SupportSeed);
        // A null result from Encode is copied as an empty text instead of throwing.
        ClipboardExtension.CopyToClipboard(Convert.ToBase64String(ids ?? []));
    }

    /// <summary>Empty while nobody is signed in.</summary>
    private static string SupportText()
    {
        if (!SYSTEM.User.IsSignedIn) return "";
        var social = FBHelper.isLoginFB ? $".  ID Facebook : \n{FBHelper.myFbId}" : "Facebook not login yet";
        return $"ID Google : \n{SYSTEM.User.ID}\n\n{social}";
    }
}
