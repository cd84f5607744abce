namespace CoreGame;

/// <summary>Asks in the morning whether the game may save itself over one that is nowhere else, because all slots are taken. If not, the
/// player is asked again tomorrow.</summary>
[Popup(popupName.keptGame)]
public sealed class KeptGamePopup : menuBase
{
    public KeptGamePopup()
    {
        var kept = saveHelper.LifeIn(saveHelper.AutoSaveSlot, isLocal: true);
        var frame = Add(new QuestionFrame(TextLibrary.showText("tX_autoSaveHasNoRoom", $"{kept.Name}", kept.Date)));
        var yes = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), SaveOver, ButtonKind.Leave);
        closeButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), null);
        (yes.Name, closeButton.Name) = ("yes", "no");
        Confirmed += closeButton.Press;
    }

    private void SaveOver()
    {
        closeMenu();
        if (storedData is List<saveObject> morning) saveHelper.SaveOverKept(morning);
    }
}
