/*
 * Points the next load at the automatic save slot and changes to the "dataLoader" scene when the
 * player says yes. No and Back both press closeButton and so end in closeMenu, which withdraws the
 * offer before the queue of popups goes on.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>After the bad ending, offers to repeat the week that the player has lost.</summary>
public sealed class LostWeekPopup : PopupBase
{
    public LostWeekPopup()
    {
        var frame = Add(new QuestionFrame(TextLibrary.showText("tX_lostWeek")));
        if (LostWeek.IsInSlot) frame.Note = TextLibrary.showText("tX_lostWeekLater");
        var yes = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), GoBack);
        closeButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), null, ButtonKind.Leave);
        (yes.Name, closeButton.Name) = ("yes", "no");
        Confirmed += yes.Press;
    }

    public override void closeMenu()
    {
        LostWeek.Offered = null;
        base.closeMenu();
    }

    private static void GoBack()
    {
        // A second press while the scene is changing would start the load again.
        if (App.Scenes.IsLoading) return;
        soundLibrary.playSound(soundEnum.saveLoad);
        GameData.offlineSaveToUse = saveHelper.AutoSaveSlot;
        GameData.passedData = new gameSavePacket(saveHelper.getPrefixName(saveHelper.AutoSaveSlot));
        GameManager.LoadGame(saveHelper.AutoSaveSlot);
        App.Scenes.Load("dataLoader");
    }
}
