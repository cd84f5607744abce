namespace CoreGame;

/// <summary>The end of a day: the player can save, sleep or do both. When it is too late or he is too tired, he has to sleep.</summary>
[Popup(popupName.sleeping)]
public sealed class sleepingPopup : menuBase
{
    private readonly QuestionFrame frame;
    private readonly PushButton onlySaveButton, saveSleepButton, sleepButton;

    public sleepingPopup()
    {
        frame = AddClosable(new QuestionFrame("") { Picture = Icons.Get("moon"), PictureSize = new(130) });
        sleepButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.SLEEP), goSleep);
        saveSleepButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.SAVEANDSLEEP), saveGameAndSleep, ButtonKind.Other);
        onlySaveButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.SAVE), saveGame, ButtonKind.Other);
        (sleepButton.Name, saveSleepButton.Name, onlySaveButton.Name) = ("sleep", "saveAndSleep", "save");
    }

    private static bool IsLesson => tutorialManager.IsRunning(tutorialEnum.Sleeping);

    public override void Start()
    {
        base.Start();
        // The player ends the day, so he does not go back to where he was before an earlier save
        GameData.afterSave = null;
        var (isLate, isTired) = (GameData.currentTime >= timeTool.DayEnds, GameData.energy < 1);
        var isNight = GameData.daypart is dayPart.night or dayPart.midnight;
        frame.Text = TextLibrary.showText(isLate ? "tX_tooLateSleep" : isTired ? "tX_tooTiredSleep"
            : _gamebase.isOutsideTirovan ? "tX_sleepOutOfTown"
            : isNight ? "tX_normalSleep" : "tX_sleepByDay");
        frame.CloseButton.Visible = onlySaveButton.Enabled = !isLate && !isTired && !IsLesson;
        // By day a player comes to the bed to save
        if (!isNight && onlySaveButton.Enabled) (sleepButton.Kind, onlySaveButton.Kind) = (ButtonKind.Other, ButtonKind.Main);
        // Enter chooses sleep only when there is nothing else to choose
        if (!frame.CloseButton.Visible) Confirmed += sleepButton.Press;
        GameData.IS_FORCEDTOSLEEP |= isLate || isTired;
        if (isLate) GameData.IS_WAKEUP_SLEEPLESS = true;
        else if (isTired) GameData.IS_WAKEUP_TIRED = true;
    }

    /// <summary>Saves without sleeping; the day goes on afterwards.</summary>
    public void saveGame() => Save(changesDay: false);
    public void saveGameAndSleep() => Save(changesDay: true);

    public void goSleep()
    {
        if (IsLesson) tutorialManager.checkForNextStep(Name);
        GameData.changingDay = true;
        GameData.passedData = new wakingUpPacket();
        _gamebase.instantlyGoToScene(nameof(sceneName.breakScene));
    }

    private void Save(bool changesDay)
    {
        if (IsLesson) tutorialManager.checkForNextStep(Name);
        GameData.changingDay = changesDay;
        _gamebase.InstantiatePopup(popupName.savegame);
    }
}
