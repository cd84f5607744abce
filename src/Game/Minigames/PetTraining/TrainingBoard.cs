/*
 * Draws the lesson's state as the game tells it, and holds no rules of its own. ShowSequence fills
 * the row and opens the learning panel with the time bar, displayGuessButtons covers the row and
 * swaps that panel for the buttons, and ShowVerdict hides the buttons again. ShowAnswer needs a
 * row built by ShowSequence, since it looks up the box by its place. Clicks travel the other way,
 * through the two callbacks given to the constructor.
 */
namespace CoreGame;

/// <summary>What the lesson shows: the row of commands above, and below either the time to learn it or the buttons to repeat it.</summary>
public sealed class TrainingBoard : Widget
{
    private readonly PanelFrame board;
    private readonly Row boxes, buttons;
    private readonly Label goalText;
    private readonly Widget learning;
    private readonly TimeLeft time;

    public TrainingBoard(string title, Action readyGame, Action<PetCommand> chosen)
    {
        board = Add(new PanelFrame(title, new(900, 360)));
        boxes = board.Add(new Row(24) { Position = new(0, 30) });
        goalText = board.Add(new Label("", Style.Name.Centered with { MaxLines = 1 }) { Size = new(800, 56), Position = new(0, -104) });
        time = board.Add(new TimeLeft { Size = new(560, 34), Position = new(0, -104) });
        learning = Add(new PanelFrame("", new(1300, 190)));
        learning.Add(new Label(TextLibrary.showText("tX_petTraining_memorizeSequence_nonMobile"), Style.Text)
        {
            Size = new(850, 120), Position = new(-170, 0),
        });
        readyButton = learning.Add(new PushButton(TextLibrary.showText("tX_petTraining_ready"), readyGame)
        {
            Name = "ready", Size = new(300, 96), Position = new(444, 0),
        });
        buttons = Add(new Row(36));
        goalButtons = [.. PetCommand.All.Select(command => buttons.Add(new petTraining_commandButton(command, chosen)))];
    }

    public PushButton readyButton { get; }
    public petTraining_commandButton[] goalButtons { get; }

    /// <summary>
    /// The cast holds because ShowSequence is the only code that fills boxes.
    /// </summary>
    private IEnumerable<petTraining_commandUI> goalIcons => boxes.Children.Cast<petTraining_commandUI>();

    public void ShowSequence(IEnumerable<PetCommand> sequence)
    {
        boxes.Clear();
        foreach (var command in sequence) boxes.Add(new petTraining_commandUI()).registerCommand(command);
        (goalText.Text, time.Visible, learning.Visible, buttons.Visible) = ("", true, true, false);
    }

    public void ShowTime(int seconds, float share) => time.Show(seconds, share);

    public void displayGuessButtons()
    {
        // Null empties a box back to the question mark but keeps it in the row, so the number and
        // order of places stay as they were.
        foreach (var box in goalIcons) box.registerCommand(null);
        (goalText.Text, goalText.Color) = (TextLibrary.showText("tX_petTraining_recreateSequence"), null);
        (time.Visible, learning.Visible, buttons.Visible) = (false, false, true);
    }

    /// <summary>
    /// Without correct the box carries no tick or cross, as while the player is still answering. A
    /// place outside the row throws.
    /// </summary>
    public void ShowAnswer(int place, PetCommand answer, PetCommand? correct = null) =>
        goalIcons.ElementAt(place).registerCommand(answer, correct);

    public void ShowVerdict(string text, bool isGood) =>
        (goalText.Text, goalText.Color, buttons.Visible) = (text, isGood ? Style.Gain : Style.Loss, false);

    protected override void Update()
    {
        var screen = App.Screen.Visible;
        board.Position = new(0, screen.Top - 250);
        // Both may take the same spot, because after ShowSequence at most one of them is visible.
        learning.Position = buttons.Position = new(0, screen.Bottom + 120);
    }

    private sealed class TimeLeft : Widget
    {
        private readonly Label number;
        /// <summary>
        /// Seconds starts at -1, so that the first Show differs from it and writes the number, even
        /// for 0.
        /// </summary>
        private (int Seconds, float Share) left = (-1, 1);

        public TimeLeft() => number = Add(new Label("", Style.Name.Centered) { Position = new(320, 0) });

        public void Show(int seconds, float share)
        {
            if (seconds != left.Seconds) number.Text = $"{seconds}";
            left = (seconds, share);
        }

        protected override void Paint(Painter painter) => Shapes.Bar(painter, Box, left.Share, left.Share > 0.3f ? "leaf" : "rose");
    }
}
