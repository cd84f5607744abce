/*
 * Shows the state of the chase without deciding any of it: the game pushes in the meter, the hint
 * and the number of spoonfuls eaten. Update keeps the two panels in the top left of the visible
 * screen. Paint follows the child through the camera and draws either the meter over its head or,
 * when that point is off screen, an arrow at the edge.
 */
namespace CoreGame;

/// <summary>What the chase shows: the spoonfuls, a hint,
/// and over the child's head how soon it will open its mouth, or where it has run.</summary>
public sealed class ChaseBoard : Widget
{
    private const float OverHead = 0.35f, SignSize = 64;
    private static readonly Vector2 meterSize = new(120, 22);
    private readonly Entity child;
    private readonly PanelFrame goal, advice;
    private readonly Label goalText, tutorialText;
    private readonly Image[] spoonfuls;
    private readonly Picture rice = Icons.Item(itemLibrary.Get(ItemEnum.Nasi));

    public ChaseBoard(Entity child, int targetGoal)
    {
        this.child = child;
        goal = Add(new PanelFrame("", new(460, 190)) { Blocks = false });
        goalText = goal.Add(new Label("", Style.Name.Centered with { MaxLines = 1 }) { Size = new(400, 50), Position = new(0, 40) });
        var row = goal.Add(new Row(10) { Position = new(0, -26) });
        // One picture for each spoonful needed, so the length of this array also serves as the
        // total in the goal text.
        spoonfuls = [.. Enumerable.Range(0, targetGoal).Select(_ => row.Add(new Image(rice) { Size = new(70) }))];
        advice = Add(new PanelFrame("", new(1080, 104)) { Blocks = false });
        tutorialText = advice.Add(new Label("", Style.Text.Centered with { MaxLines = 1, SmallestSize = 24 }) { Size = new(1000, 60) });
        ShowSpoonfuls(0);
    }

    /// <summary>From 0 to 1.</summary>
    public float Meter { get; set; }
    /// <summary>The text of the hint; empty when the player has played before.</summary>
    public string Hint { set => (advice.Visible, tutorialText.Text) = (value.Length > 0, value); }

    public void ShowSpoonfuls(int eaten)
    {
        goalText.Text = TextLibrary.showText("tX_kejarAnakGameNotif", $"{eaten}", $"{spoonfuls.Length}");
        // With 2 eaten of 3, numbers 0 and 1 are white and number 2 stays faint.
        foreach (var (number, spoonful) in spoonfuls.Index()) spoonful.Tint = number < eaten ? Color.White : Style.Faint.Fade(0.6f);
    }

    protected override void Update()
    {
        var screen = App.Screen.Visible;
        (goal.Position, advice.Position) = (new(screen.Left + 260, screen.Top - 120), new(screen.Left + 1070, screen.Top - 76));
    }

    protected override void Paint(Painter painter)
    {
        var head = child.Get<PersonFigure>()!.Bounds.Top;
        var at = child.Scene.Camera.ToCanvas(new(child.WorldPosition.X, head + OverHead));
        if (!App.Screen.Visible.Contains(at))
        {
            // The arrow sits at the nearest allowed point and aims along what the clamp cut off.
            // Returning here keeps the meter from being drawn as well.
            var edge = EdgeArrow.Room.Clamp(at);
            painter.Push(edge);
            EdgeArrow.Paint(painter, at - edge);
            painter.Pop();
            return;
        }
        var box = Rect.Around(at, meterSize);
        painter.Fill(box.Grow(4), Style.Ink, 17);
        // The bar changes colour at 0.7, shortly before the spoonful is due.
        Shapes.Bar(painter, box, Meter, Meter < 0.7f ? "sun" : "leaf");
        // The picture tells a new player what the bar is about
        var scale = SignSize / rice.Bounds.Width;
        // Centres the rice on the left end of the bar.
        painter.Draw(rice, new Vector2(box.Left, box.Center.Y) - rice.Bounds.Center * scale, scale);
    }
}
