namespace CoreGame;

/// <summary>The clock and the parts of the day.</summary>
public sealed partial class gameBase
{
    private const int StepsPerMinute = 50, OneInTheMorning = 1500;
    private int timeCounter, shownTime = -1;

    /// <summary>Time passes outdoors, while nothing holds the player up.</summary>
    public override void FixedStep()
    {
        if (!gameInitiated || minigame != null || IsBlocked || TutorialManagerGlobal.isRunning) return;
        if (isIndoor || isInGarden() || isInEventScene() || isDisableUI)
        {
            updateTime();
            return;
        }
        if (++timeCounter < StepsPerMinute) return;
        timeCounter = 0;
        GameData.currentTime++;
        updateTime();
        if (GameData.currentTime < OneInTheMorning || GameData.lateWarningIssued || _blackscreenPhase != blackScreenPhase.none || !IsAtRest)
            return;
        GameData.lateWarningIssued = true;
        startConversation(TextLibrary.showText("tX_itsLate"));
    }

    /// <summary>Runs the callbacks when the clock shows a new time.</summary>
    public void updateTime()
    {
        if (shownTime == GameData.currentTime) return;
        shownTime = GameData.currentTime;
        Call(onTimeChangeDelegate);
    }

    public void TellDayPart() => Call(onDaytimeChangeDelegate);

    /// <summary>A new part of the day brings other people, music and light. `forceGenerate` does this even in the same part.</summary>
    public void CheckDayPartChange(bool withPopup, bool forceGenerate = false)
    {
        if (timeTool.DayPartAt(GameData.currentTime) is not { } now || (now == GameData.daypart && !forceGenerate)) return;
        var isItsFirstMinute = now != dayPart.morning && timeTool.DayPartAt(GameData.currentTime - 1) != now;
        GameData.daypart = now;
        if (withPopup && isItsFirstMinute && !isIndoor && !IsHandFull && PopUpObject is null or { IsQuickBelt: true })
            InstantiatePopup(popupName.daychange);
        respawnNPC();
        DataLoader.checkPrayer();
        DataLoader.checkBath();
        TellDayPart();
        if (now == dayPart.midnight) family.checkTravellingLate_WifeChild();
        if (now == dayPart.night) SYSTEM.Tell(system => system.EveningBegan());
        if (PopUpObject is null or { type: menuType.nonTimeStopping } or { Name: nameof(popupName.daychange) })
            soundLibrary.startThemeSong();
        if (now is dayPart.day or dayPart.afternoon) family.checkWifeBusinessIncome();
    }
}
