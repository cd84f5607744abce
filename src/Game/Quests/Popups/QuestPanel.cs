namespace CoreGame;

/// Stands beside whoever talks about a quest: what there is to do, what is wanted and what it is worth.
public sealed class QuestPanel : PanelFrame
{
    private const int MostInRow = 4;
    private const float Widest = 920, Narrowest = 660, RightEdge = 840, Foot = -182, Margin = 40;
    private static readonly Vector2 answerSize = new(280, 88);

    private readonly Label taskText, requirementTaskText;
    private readonly Column content, below;
    private readonly Row beside, buttons;

    public QuestPanel() : base("", new(Narrowest, 400))
    {
        Name = "quest";
        content = Add(new Column(14));
        taskText = content.Add(new Label("", Style.Text.Centered) { Name = "task" });
        beside = content.Add(new Row(36));
        below = content.Add(new Column(6));
        Requirement = beside.Add(new QuestTiles(TextLibrary.showText("tX_requirements")));
        Reward = beside.Add(new QuestTiles(TextLibrary.showText("tX_rewards")));
        requirementTaskText = content.Add(new Label("", Style.Text.Centered) { Name = "progress" });
        buttons = content.Add(new Row(28));
    }

    public QuestTiles Requirement { get; }
    public QuestTiles Reward { get; }
    public string Task { set => taskText.Text = value; }
    public string Progress { set => requirementTaskText.Text = value; }
    public bool IsEmpty => Requirement.Count + Reward.Count == 0 && taskText.Text.Length + requirementTaskText.Text.Length == 0;

    public PushButton Answer(string name, UITextDisplay label, ButtonKind kind = ButtonKind.Main) =>
        buttons.Add(new PushButton(TextDisplayHelper.DisplayUIText(label), null, kind) { Name = name, Size = answerSize });

    protected override void Update()
    {
        (Requirement.Visible, Reward.Visible) = (Requirement.Count > 0, Reward.Count > 0);
        var place = Requirement.Count + Reward.Count > MostInRow ? (Stack)below : beside;
        if (Requirement.Parent != place)
        {
            place.Add(Requirement);
            place.Add(Reward);
        }
        (below.Visible, beside.Visible) = (place == below, place == beside && Requirement.Count + Reward.Count > 0);
        place.Arrange();
        var width = Math.Clamp(place.Size.X + Margin * 2, Narrowest, Widest);
        foreach (var label in (ReadOnlySpan<Label>)[taskText, requirementTaskText])
        {
            label.Visible = label.Text.Length > 0;
            var room = new Vector2(width - Margin * 2, 0);
            if (label.Visible) label.Size = room with { Y = TextLayout.Of(label.Text, label.Style, room).Size.Y + 4 };
        }
        content.Arrange();
        Size = new(width, MathF.Ceiling((content.Size.Y + Margin * 2) / 20) * 20);
        Position = new(RightEdge - width / 2, Foot + Size.Y / 2);
        base.Update();
    }
}
