namespace CoreGame;

/// <summary>The answers beside the speaker. Up to four are visible; when there are more, the list shows that it can be scrolled.</summary>
public sealed class AnswerList : ScrollList
{
    /// <summary>The edges of the list. The top is that of three answers, since a cutscene never has more.</summary>
    public const float Left = 150, Right = Left + Width, Top = Bottom + 3 * (Row + Gap);
    private const int MostAtOnce = 4;
    private const float Width = 690, Row = 82, Gap = 16, Bottom = -178;

    public AnswerList() : base(gap: Gap) => Name = "answers";

    public void Show(IEnumerable<AnswerButton> answers)
    {
        Clear();
        foreach (var answer in answers) Add(answer).Number = Children.Count;
        var rows = Children.Count > MostAtOnce ? MostAtOnce + 0.5f : Children.Count;
        Size = new(Width + BarRoom, rows * (Row + Gap));
        Position = new(Left + Size.X / 2, Bottom + Size.Y / 2);
        if (Children.Count > MostAtOnce) Wait.Run(Hint);
    }

    public void ShowYesOrNo(Action yes, Action no) => Show(
    [
        new(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), yes) { Name = "yes" },
        new(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), no) { Name = "no" },
    ]);

    /// <summary>Scrolls the list down into its place, so that the player notices the hidden answers.</summary>
    private async Task Hint()
    {
        await Wait.NextFrame();
        ScrollTo(Children.Count * (Row + Gap) / 4, atOnce: true);
        await Wait.NextFrame();
        ScrollTo(0);
    }

    protected override bool Key(Key key)
    {
        if (key is < Tirovan.Engine.Key.D1 or > Tirovan.Engine.Key.D9) return base.Key(key);
        (Children.ElementAtOrDefault(key - Tirovan.Engine.Key.D1) as AnswerButton)?.Press();
        return true;
    }
}
