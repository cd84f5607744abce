namespace CoreGame;

/// <summary>The text in the middle of a list that has no rows. It is added beside the list, not to it.</summary>
public sealed class EmptyNote(ScrollList list) : Label("", CoreGame.Style.Text.Centered with { Color = CoreGame.Style.Soft })
{
    public string TextKey { get; set; } = "tX_nothingToChoose";

    protected override void Update()
    {
        (Position, Size) = (list.Position, new(list.RowWidth - 80, 160));
        Text = list is { Visible: true, Children.Count: 0 } ? TextLibrary.showText(TextKey) : "";
    }
}
