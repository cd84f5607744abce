/*
 * Offers the lion dance with a play button that works only when the real date is known and the
 * dance is ready. `Start` launches `CountDown`, which refreshes the text and the button through
 * `SetReadyMinigame`; pressing play closes the popup and begins the dance.
 */
namespace CoreGame;

/// <summary>The popup of the big drum, which starts the lion dance or tells how long the lion still sleeps.</summary>
[Popup(popupName.StartMinigameImlek, Caption = "tX_LionDance")]
public sealed class StartImlekGamePopup : menuBase
{
    private readonly QuestionFrame frame;
    private readonly PushButton _playBtn;

    public StartImlekGamePopup()
    {
        frame = AddClosable(new QuestionFrame("", TextLibrary.showText("tX_LionDance")));
        frame.Picture = PortraitArt.Icon("lion");
        _playBtn = frame.Answer(TextLibrary.showText("tX_START"), GoToMinigame);
        _playBtn.Name = "play";
        Confirmed += _playBtn.Press;
    }

    private static TimeSpan GetTimeToReset => LionDance.NextTime - RealDate.Now;

    public override void Start()
    {
        base.Start();
        Run(CountDown);
    }

    private async Task CountDown(CancellationToken closed)
    {
        // Repeats every second while the lion sleeps. It also stops if the date becomes unknown,
        // so the next line has to tell the two endings apart: ready, or no internet with the
        // button still off.
        for (; RealDate.IsKnown && !gameBase.IsReadyMinigameLunarNewYear(); await Wait.Seconds(1, closed))
            SetReadyMinigame(false, TextLibrary.showText("tX_LionSleeps", $@"{GetTimeToReset:hh\:mm\:ss}"));
        SetReadyMinigame(RealDate.IsKnown, TextLibrary.showText(RealDate.IsKnown ? "tX_LionReady" : "tX_noInternet"));
    }

    private void SetReadyMinigame(bool active, string text) => (_playBtn.Enabled, frame.Text) = (active, text);

    private void GoToMinigame()
    {
        closeMenu();
        LionDance.Begin();
    }
}
