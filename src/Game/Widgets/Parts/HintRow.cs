namespace CoreGame;

/// <summary>A line of the hint app: a picture, a name and a note, and on the right what it takes to read on.</summary>
public class HintRow : CardButton
{
    private const float Start = 126, ShineSeconds = 2.5f;
    private readonly SlotImage slot;
    private readonly Func<Picture> picture;

    /// <summary>`kept` is the room on the right that the texts leave free.</summary>
    protected HintRow(float width, string name, string note, Func<Picture> picture, float kept) : base(new(width, 116))
    {
        (Name, this.picture) = (name, picture);
        slot = Add(new SlotImage(null) { Position = new(58 - width / 2, 2) });
        var room = width - Start - kept;
        var middle = Start + room / 2 - width / 2;
        if (note.Length == 0)
            Add(new Label(name, Style.Name with { LineHeight = 1.1f }) { Size = new(room, 96), Position = new(middle, 2) });
        else
        {
            Add(new Label(name, Style.Name with { MaxLines = 1 }) { Size = new(room, 48), Position = new(middle, 22) });
            Add(new Label(note, Style.Note with { MaxLines = 1 }) { Size = new(room, 36), Position = new(middle, -22) });
        }
    }

    /// <summary>A topic, which is free to open.</summary>
    public HintRow(float width, string name, string note, Func<Picture> picture, Action open)
        : this(width, name, note, picture, kept: 100)
    {
        Clicked += open;
        Add(new Image(Icons.Get("next")) { Size = new(52), Position = new(width / 2 - 52, 2) });
    }

    /// <summary>The widget that gets the focus when the keyboard is led to this row.</summary>
    public virtual Widget Choice => this;

    public void Shine()
    {
        var stars = slot.Add(new Sparkles());
        App.Tweens.Run(stars, 0, 1, ShineSeconds, _ => { }).Then(stars.Remove);
    }

    /// <summary>Loads the drawing only when the row comes into sight, because there can be hundreds of rows.</summary>
    protected override void Paint(Painter painter)
    {
        slot.Picture ??= picture();
        base.Paint(painter);
    }
}
