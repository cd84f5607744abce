/*
 * Places controls from left to right in a grid and wraps to the next row when one does not fit. A
 * page is built by Row, which starts a row, and then by Button, Field, Choice and the like, which
 * go through Put. Choices and flags show their setting anew at each update, and a press on a
 * choice opens a NameList.
 */
namespace CoreGame;

/// <summary>Controls in rows of four places, above a line with the result of the last one.</summary>
public class DevPage : Widget
{
    private const int Columns = 4;
    private const float Gap = 14, Top = 370;
    private static readonly Vector2 cell = new(400, 72);
    private static readonly TextStyle plain = Style.Text with { Size = 30, SmallestSize = 18 };
    private readonly Label status;
    /// <summary>
    /// Starts above the grid, so the first Row leads to row 0.
    /// </summary>
    private int row = -1, column;

    public DevPage() => status = Add(new Label("", plain with { Color = Style.Soft }) { Size = new(1640, 110), Position = new(0, -372) });

    /// <summary>Gives the text of the result line when it changes by itself; null when the line keeps the last result.</summary>
    public Func<string>? Status { get; init; }

    public void Say(string text) => status.Text = text;

    public DevPage Row()
    {
        (row, column) = (row + 1, 0);
        return this;
    }

    public T Put<T>(T control, int places = 1, int rows = 1) where T : Widget
    {
        if (column + places > Columns) Row();
        var pitch = cell + new Vector2(Gap);
        control.Size = pitch * new Vector2(places, rows) - new Vector2(Gap);
        // Positions mean the middle of a control, so the shift by (places - 4) / 2 centres the
        // grid. The pitch is 414 by 86: one place at column 0 gives x = -1.5 * 414 = -621, and two
        // places there give -414.
        control.Position = new((column + (places - Columns) / 2f) * pitch.X, Top - (row + (rows - 1) / 2f) * pitch.Y);
        column += places;
        return Add(control);
    }

    public PushButton Button(string text, Action pressed, ButtonKind kind = ButtonKind.Main) => Put(new PushButton(text, () =>
    {
        soundLibrary.playSound(soundEnum.click01);
        pressed();
    }, kind));

    public Label Note(string text, int places = 1, int rows = 1) => Put(new Label(text, plain), places, rows);

    public TextField Field(string hint, string? text, Action<string> changed, int places = 1)
    {
        var field = Put(new TextField(plain) { Name = hint, Hint = hint, Text = text ?? "", MaxLength = 20000 }, places);
        field.Changed += changed;
        return field;
    }

    /// <summary>A button that shows a setting and offers the names that it can take.</summary>
    public PushButton Choice(string title, Func<string> shown, Func<IEnumerable<string>> names, Action<string> take, int places = 1) =>
        Put(new Live(title, shown, () => Offer(title, names(), take)), places);

    public PushButton Choice<T>(string title, Func<T> shown, Action<T> take, int places = 1) where T : struct, Enum =>
        Choice(title, () => $"{shown()}", Enum.GetNames<T>, name => take(Enum.Parse<T>(name)), places);

    /// <summary>
    /// The state is read at the moment of the press, so take gets the opposite of what holds then.
    /// </summary>
    public PushButton Flag(string title, Func<bool> isOn, Action<bool> take) =>
        Put(new Live(title, () => isOn() ? "yes" : "no", () => take(!isOn())));

    /// <summary>
    /// The list goes two levels up and not into the page, so the page must already stand in its
    /// panel. In a constructor Parent is still null, and this would throw.
    /// </summary>
    public void Offer(string title, IEnumerable<string> names, Action<string> take) =>
        Parent!.Parent!.Add(new NameList(title, [.. names], take)).Focus();

    protected override void Update()
    {
        if (Status != null) Say(Status());
    }

    private sealed class Live(string title, Func<string> shown, Action pressed) : PushButton(title, () =>
    {
        soundLibrary.playSound(soundEnum.click01);
        pressed();
    }, ButtonKind.Other)
    {
        protected override void Update()
        {
            // Name keeps the title, since Text is overwritten here at each update.
            Text = $"{Name}: {shown()}";
            base.Update();
        }
    }
}
