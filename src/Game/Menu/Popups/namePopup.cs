/*
 * Collects a name and starts a new game with it. Each change of the field runs CheckLength, which
 * enables the start button only while the name is valid. A click and a submitted field both go
 * through that button to startGame, which stores the name and loads the "dataLoader" scene.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>Asks for the player's name; with it a new game begins.</summary>
public sealed class namePopup : PopupBase
{
    private readonly NameField nameField;
    private readonly PushButton startButton;

    public namePopup()
    {
        var frame = Add(new PanelFrame("", new(1060, 520)));
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        frame.Add(new PersonInPanel("player") { Position = new(-365, -160) });
        var question = TextLibrary.showText("tX_typeCharName");
        frame.Add(new Label(question, Style.Speech.Centered) { Size = new(640, 110), Position = new(110, 150) });
        nameField = frame.Add(new NameField { Position = new(110, 44) });
        var rule = TextLibrary.showText("tX_menu_nameRule");
        frame.Add(new Label(rule, Style.Note.Centered) { Size = new(640, 44), Position = new(110, -36) });
        startButton = frame.Add(new PushButton(TextLibrary.showText("tX_menu_newGame"), startGame)
        {
            Name = "start", Size = new(400, 92), Position = new(110, -146),
        });
        nameField.Changed += _ => CheckLength();
        nameField.Submitted += _ => startButton.Press();
        // Called once by hand, because no change has been reported yet and the button would
        // otherwise keep its default state beside an untouched field.
        CheckLength();
    }

    public override void Start()
    {
        base.Start();
        // Otherwise a game that was chosen in a list of slots before would be loaded instead
        GameData.passedData = null;
    }

    protected override Widget FirstFocus => nameField;

    private void CheckLength() => startButton.Enabled = nameField.IsValid;

    private void startGame()
    {
        // Ignores a second press while the scene is already changing, which would begin the new
        // game twice.
        if (App.Scenes.IsLoading) return;
        soundLibrary.playSound(soundEnum.saveLoad);
        GameData.playerName = nameField.Written;
        GameManager.StartNewGame();
        App.Scenes.Load("dataLoader");
    }
}

/// <summary>A person who waves from a panel.</summary>
internal sealed class PersonInPanel(string look) : Widget
{
    private readonly Clip waving = FigureArt.Clip(look, "wave", Direction.front);

    /// <summary>
    /// Steps through the clip at three pictures a second and starts over at its end: with 4
    /// pictures, 2.5 seconds give 7, and 7 % 4 shows picture 3.
    /// </summary>
    protected override void Paint(Painter painter) =>
        painter.Draw(waving[(int)(App.Time.Seconds * 3) % waving.Length], Vector2.Zero, 1.85f);
}
