namespace CoreGame;

/// A page of the phone whose rows cost something to read; what was bought lies over the rows until the player goes back.
public class HintFrame : PhoneFrame
{
    private readonly string topic;

    public HintFrame(string title) : base(title)
    {
        topic = title;
        Rows = Page.Add(new ScrollList { Name = "rows", Size = Page.Size });
        Answer = Page.Add(new ScrollList { Name = "answer", Size = Page.Size, Visible = false });
    }

    public ScrollList Rows { get; }
    /// What the player has paid for.
    public ScrollList Answer { get; }
    public bool ShowsAnswer => Answer.Visible;

    /// A row that is free to open.
    public CardButton AddTopic(string name, string note, Action open)
    {
        var row = Rows.Add(new CardButton(new(Rows.RowWidth, 116), open) { Name = name });
        var left = Rows.RowWidth - 150;
        row.Add(new Label(name, Style.Name with { MaxLines = 1 }) { Size = new(left, 48), Position = new(-45, 22) });
        row.Add(new Label(note, Style.Note with { MaxLines = 1 }) { Size = new(left, 36), Position = new(-45, -22) });
        row.Add(new Image(Icons.Get("next")) { Size = new(52), Position = new(Rows.RowWidth / 2 - 52, 2) });
        return row;
    }

    /// A row with its two prices: an advertisement or coupons.
    public HintRow AddPriced(string name, Picture? picture, string watch, Action watched, int coupons, Action paid) =>
        Rows.Add(new HintRow(Rows.RowWidth, name, picture, watch, watched, coupons, paid));

    public void ShowAnswer(string title)
    {
        Answer.Clear();
        Answer.ScrollTo(0, atOnce: true);
        (Title, Answer.Visible, Rows.Visible) = (title, true, false);
    }

    public void HideAnswer() => (Title, Answer.Visible, Rows.Visible) = (topic, false, true);
}
