/*
 * Shows the task, the wanted things, the reward, the progress and the answer buttons in one
 * column. QuestTalk fills it, and Update then fits the frame to whatever it holds, hiding empty
 * parts.
 */
namespace CoreGame;

/// <summary>The panel beside a person who talks about a quest: what there is to do, what is wanted and what it is worth.</summary>
public sealed class QuestPanel : PanelFrame
{
    private const float Widest = 920, Narrowest = 660, RightEdge = 840, Foot = -182, Margin = 40;
    private static readonly Vector2 answerSize = new(280, 88);

    private readonly Label taskText, requirementTaskText;
    private readonly Column content;
    private readonly Stack tiles;
    private readonly Row buttons;

    public QuestPanel() : base("", new(Narrowest, 400))
    {
        Name = "quest";
        content = Add(new Column(14));
        taskText = content.Add(new Label("", Style.Text.Centered) { Name = "task" });
        tiles = content.Add(new Column(6));
        requirementTaskText = content.Add(new Label("", Style.Text.Centered) { Name = "progress" });
        buttons = content.Add(new Row(28));
    }

    public string Task { set => taskText.Text = value; }
    public string Progress { set => requirementTaskText.Text = ColorText.WithNames(value); }
    public bool IsEmpty => tiles.Children.Count == 0 && taskText.Text.Length + requirementTaskText.Text.Length == 0;

    public void Show(object quest, bool isTaken)
    {
        // Rows are added to those already there and nothing is cleared, so a second call would
        // show both quests.
        foreach (var row in QuestTiles.Rows(QuestTiles.Needed(quest, isTaken), QuestTiles.Reward(quest))) tiles.Add(row);
    }

    public PushButton Answer(string name, UITextDisplay label, ButtonKind kind = ButtonKind.Main) =>
        buttons.Add(new PushButton(TextDisplayHelper.DisplayUIText(label), null, kind) { Name = name, Size = answerSize });

    protected override void Update()
    {
        tiles.Visible = tiles.Children.Count > 0;
        tiles.Arrange();
        // The tiles must be arranged before their width is read. Tiles 700 wide give 780 with
        // margins; 500 gives 580, which is raised to 660, and 900 gives 980, which is cut to 920.
        var width = Math.Clamp(tiles.Size.X + Margin * 2, Narrowest, Widest);
        foreach (var label in (ReadOnlySpan<Label>)[taskText, requirementTaskText])
        {
            label.Visible = label.Text.Length > 0;
            var room = new Vector2(width - Margin * 2, 0);
            // The height depends on how the text wraps, so it is measured only after the width is
            // known and before the column is arranged.
            if (label.Visible) label.Size = room with { Y = TextLayout.Of(label.Text, label.Style, room).Size.Y + 4 };
        }
        content.Arrange();
        // The height is rounded up to a multiple of 20: a content of 310 gives 390 with margins
        // and becomes 400.
        Size = new(width, MathF.Ceiling((content.Size.Y + Margin * 2) / 20) * 20);
        // Half the size is taken into account so that the right edge and the foot stay put while
        // the panel grows: a width of 660 gives x 510, and 510 + 330 is 840 again.
        Position = new(RightEdge - width / 2, Foot + Size.Y / 2);
        base.Update();
    }
}
