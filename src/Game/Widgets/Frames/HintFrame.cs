namespace CoreGame;

/// <summary>A page of the phone with rows that cost something to read.
/// A text that was bought covers the rows until the player goes back.</summary>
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
    /// <summary>What the player has paid for.</summary>
    public ScrollList Answer { get; }
    public bool ShowsAnswer => Answer.Visible;

    /// <summary>Scrolls to a row and lets it stand out.</summary>
    public void Point(HintRow row)
    {
        row.Chosen = true;
        row.Shine();
        Rows.Arrange();
        Rows.ScrollTo(Rows.Size.Y / 2 - row.Position.Y - row.Size.Y * 1.5f);
    }

    public void ShowAnswer(string title)
    {
        Answer.Clear();
        Answer.ScrollTo(0, atOnce: true);
        (Title, Answer.Visible, Rows.Visible) = (title, true, false);
        Page.ComeFrom(1);
    }

    public void HideAnswer()
    {
        Answer.Clear();
        (Title, Answer.Visible, Rows.Visible) = (topic, false, true);
        Page.ComeFrom(-1);
    }
}
