namespace CoreGame;

/// <summary>The phone with one page open: a title between the buttons for back and close, and room for the page.</summary>
public class PhoneFrame : Widget
{
    private static readonly Vector2 body = new(1300, 1000);
    private readonly Label title;

    /// <summary>The wallpaper takes the whole screen, behind everything else.</summary>
    public PhoneFrame(string title, Widget? wallpaper = null)
    {
        (Size, Blocks) = (body, true);
        if (wallpaper != null) Add(wallpaper);
        this.title = Add(new Label(title, Style.Title) { Name = "title", Size = new(900, 72), Position = new(0, 410) });
        BackButton = Add(Corner("back", ButtonKind.Other, -548));
        CloseButton = Add(Corner("close", ButtonKind.Leave, 548));
        CloseButton.IsPassedBy = true;
        Page = Add(new PhonePage { Name = "page", Size = new(1180, 752), Position = new(0, -64), Blocks = true });
        Page.PulledBack += () => BackButton.Press();
    }

    public string Title { get => title.Text; set => title.Text = value; }
    public PushButton BackButton { get; }
    public PushButton CloseButton { get; }
    public PhonePage Page { get; }

    private static PushButton Corner(string name, ButtonKind kind, float x) =>
        new("", null, kind) { Name = name, Icon = Icons.Get(name), Size = new(84, 76), Position = new(x, 408), FocusLast = true };

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Phone(Size), Vector2.Zero);
}
