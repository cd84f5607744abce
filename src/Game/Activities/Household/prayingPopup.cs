/*
 * Offers two blessings as cards and grants the one that the player confirms. The constructor picks
 * the frame: a message when he has already prayed, otherwise the cards. A card, or a prayingPacket
 * handed to the popup, leads to Ask, whose panel calls confirmPrayer; that marks the prayer as
 * done, grants the blessing and lets the time pass through Pause.Take. GameData.havePrayed is the
 * state that all these steps depend on.
 */
namespace CoreGame;

/// <summary>A prayer takes a quarter of an hour, once in each part of the day. The player chooses what he asks for.</summary>
[Popup(popupName.praying, Caption = "UIX_PRAY")]
public sealed class prayingPopup : menuBase
{
    private const int Minutes = 15;
    private static readonly Vector2 card = new(410, 280);
    /// <summary>
    /// The order here is the order of the cards. It differs from Blessing.Place, so a blessing must
    /// be looked up by Place and not by its index in this array.
    /// </summary>
    private static readonly Blessing[] blessings = [Blessing.Relationship, Blessing.Fortune];

    public prayingPopup()
    {
        var frame = GameData.havePrayed ? showInfo() : showPrayingOptions();
        var clothes = CostumeLibrary.instance.ReferenceCostumeList[GameData.CURRENT_COSTUME].costumeGraphic;
        var look = Looks.At(App.Scenes.Current?.Name ?? "", clothes);
        (frame.Picture, frame.PictureSize) = (FigureArt.Clip(look, "pray", Direction.front)[0], new(220));
    }

    /// <summary>When the prayer was chosen beforehand, the player only has to confirm it.</summary>
    public override void Start()
    {
        base.Start();
        // A prayingType of 0 finds Fortune, although it stands second in the array. A number that
        // matches no Place finds nothing, and the player then chooses from the cards as usual.
        if (storedData is prayingPacket chosen && !GameData.havePrayed
            && Array.Find(blessings, one => one.Place == chosen.prayingType) is { } blessing) Ask(blessing);
    }

    private QuestionFrame showInfo()
    {
        var frame = AddMessage();
        // The text follows the present part of the day, not the stored lastPrayTime. Whatever is
        // not one of the four named parts gets the midnight text.
        frame.Text = TextLibrary.showText(GameData.daypart switch
        {
            dayPart.morning => "tX_prayedInvalidMorning",
            dayPart.day => "tX_prayedInvalidDay",
            dayPart.afternoon => "tX_prayedInvalidAfternoon",
            dayPart.night => "tX_prayedInvalidNight",
            _ => "tX_prayedInvalidmidNight",
        });
        return frame;
    }

    private QuestionFrame showPrayingOptions()
    {
        var frame = AddClosable(new QuestionFrame(TextLibrary.showText("tX_prayerText01")));
        foreach (var blessing in blessings)
        {
            var choice = frame.Answer(new CardButton(card, () => Ask(blessing)) { Name = blessing.Name });
            choice.Add(new Image(Icons.Get(blessing.Icon)) { Size = new(92), Position = new(0, 72) });
            choice.Add(new Label(blessing.Title, Style.Name.Centered with { MaxLines = 1 })
            {
                Size = new(card.X - 40, 54), Position = new(0, -10),
            });
            choice.Add(new Label(blessing.Promise, Style.Text.Centered with { Color = Style.Gain, LineHeight = 1.05f })
            {
                Size = new(card.X - 40, 84), Position = new(0, -80),
            });
        }
        return frame;
    }

    private void Ask(Blessing blessing)
    {
        soundLibrary.playSound(soundEnum.click01);
        Add(new ConfirmationPanel(blessing.Question, () => confirmPrayer(blessing))).frame.Picture = Icons.Get(blessing.Icon);
    }

    private void confirmPrayer(Blessing blessing)
    {
        // Stops a second confirmation, which would grant the blessing and spend the quarter of an
        // hour again.
        if (GameData.havePrayed) return;
        soundLibrary.playSound(soundEnum.click01);
        (GameData.havePrayed, GameData.lastPrayTime) = (true, GameData.daypart);
        // Granted while the player is still in the place of prayer, because the size of the
        // blessing depends on the current scene. The text in Feeling depends on it too, and is
        // read before Pause.Take begins.
        blessing.Grant();
        Pause.Take(_gamebase, breakEnum.praying, Minutes, blessing.Feeling, $"+{Minutes} {TextLibrary.showText("tX_minute")}");
    }
}
