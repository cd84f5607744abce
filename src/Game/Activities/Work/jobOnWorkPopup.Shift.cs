namespace CoreGame;

/// <summary>What an hour of work brings and costs.</summary>
public sealed partial class jobOnWorkPopup
{
    public const int NearlyTired = 40;
    private const int StepsAnHour = 100, Tired = 30;
    private long steps = App.Time.StepCount;
    /// <summary>How many steps of the current hour are done. A break does not change it.</summary>
    private int workCount;
    private bool isWorking;

    private bool canWorkCheck() => GameData.energy > JobCheck.TiredAt && GameData.currentTime < shiftEnds;

    private void startWorking()
    {
        isWorking = true;
        changeUI();
    }

    private void stopWorking()
    {
        isWorking = false;
        changeUI();
        // The story also goes on when the player has no energy for another hour
        if (GameData.energy <= NearlyTired || !canWorkCheck()) GoOnWithTheStory();
    }

    private void WorkStep()
    {
        if (!isWorking || !IsAlive || ++workCount < StepsAnHour) return;
        workCount = 0;
        workResult();
        if (!canWorkCheck()) stopWorking();
    }

    private void workResult()
    {
        soundLibrary.playSound(soundEnum.money);
        hourCoin.Pay();
        var (bonus, learnt) = (WorkHour.Earn(selectedJob), WorkHour.Learn());
        var wasLastHour = GameData.OPENING == OpeningStep.LastHour;
        if (tutorialManager.IsRunning(tutorialEnum.jobTutorial)) tutorialManager.ReportPacket();
        // Tio has asked for one hour only, and a new player would go on until he has no energy left
        if (wasLastHour && GameData.OPENING != OpeningStep.LastHour) isWorking = false;
        if (GameData.energy <= Tired) GoOnWithTheStory();
        // The popup is closed, and its messages would appear over the street
        if (!IsAlive) return;
        changeUI();
        Tell(timeText, $"+1 {TextLibrary.showText("tX_jam")}");
        Tell(moneyText, $"+{selectedJob.paymentPerHour}");
        effectGenerator.generateEffectFromCanvas(powerBar.ToCanvas(new(140, 44)), $"-{WorkHour.Energy}");
        if (bonus > 0)
            effectGenerator.generateEffectFromCanvas(
                moneyText.ToCanvas(new(-300, -110)), $"{TextLibrary.showText("tX_bonus")} +{bonus}");
        if (learnt.Length > 0) Tell(window, learnt);
    }

    /// <summary>Shows a message that rises from below, so that the number it is about can still be read.</summary>
    private static void Tell(Widget where, string text) => effectGenerator.generateEffectFromCanvas(where.ToCanvas(new(0, -110)), text);

    /// <summary>Closes the popup and plays the next cutscene. This happens only in the player's first days, when work was all he had
    /// to do.</summary>
    private void GoOnWithTheStory()
    {
        if (GameData.INTRO_CUTSCENE_BRIDGE_STATE != IntroBridge.AtTheBoard || !IsAlive) return;
        base.closeMenu();
        // It waits for the end of the lesson, and the player can open the board again until then
        if (PopUpManager.isPopupQueueExist(popupName.cutsceneInstantiator)) return;
        PopUpManager.queuePopup(new cutsceneInstantiatePacket("intro03_branch3"), runImmediately: true);
    }
}
