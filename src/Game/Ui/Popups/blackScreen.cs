/*
 * Covers the screen in black, shows a line of text for a set time and then closes itself.
 * processStoredData takes the time and text from a CutsceneItem or a BlackScreenPacket, and Start
 * runs the timed sequence. Appear drives the darkness that Paint draws. A conversation carried by
 * the packet is queued at the end.
 */
namespace CoreGame;

/// <summary>A black screen that shows a line while time passes.</summary>
[Popup(popupName.blackscreen)]
public sealed class blackScreen : menuBase
{
    private const float fadeInTime = 0.5f;
    private readonly Label descriptionText;
    private float screenTime = 1, darkness;

    public blackScreen() =>
        descriptionText = Add(new Label("", Style.Speech.Centered) { Size = new(1300, 500), Color = Style.White, Visible = false });

    protected override float Darkness => 0;
    internal override bool FadesAway => false;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        (screenTime, var description) = storedData switch
        {
            CutsceneItem step => (step.timeInSeconds, JsonConvertionHelper.GetTextArrayOffsetHandler(step.blackscreenTextByLanguage)),
            BlackScreenPacket packet => (packet.timeInSeconds, packet.screenText),
            _ => (screenTime, ""),
        };
        descriptionText.Text = TextDisplayHelper.replacePlaceholderText(description);
    }

    public override void Start()
    {
        base.Start();
        Run(async cancel =>
        {
            await Wait.Seconds(fadeInTime, cancel);
            descriptionText.Visible = true;
            // The fade is not part of screenTime: with 2 seconds, the popup closes about 2.5
            // seconds after Start.
            await Wait.Seconds(screenTime, cancel);
            endScreen();
        });
    }

    protected override void Appear()
    {
        // The popup itself is opaque at once, so only the black painted from darkness fades in.
        Opacity = 1;
        App.Tweens.Run(this, 0, 1, fadeInTime, share => darkness = share, Ease.Linear);
    }

    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Color.Black.Fade(darkness));

    private void endScreen()
    {
        closeMenu();
        if (storedData is BlackScreenPacket { passedData: ConversationPacket conversation }) PopUpManager.queuePopup(conversation, true);
    }
}
