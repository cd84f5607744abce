namespace CoreGame;

/// <summary>A store above with a card that tells about things, the bag below; items go both ways.</summary>
public class StorageFrame : PanelFrame
{
    public static readonly Vector2 CardSize = new(580, 560);
    private const float Side = 850, Upper = 122, Between = -204;
    private readonly FreePlaces free;
    private readonly Row choices;

    public StorageFrame(Row bag) : base("", new(1800, 930))
    {
        Position = new(0, -30);
        Shelf = Add(new DropArea { Name = "shelf", Size = new(1096, CardSize.Y), Position = new(548 - Side, Upper) });
        Grid = new PageGrid(7, 4, new(StoredItem.Width), 12) { Name = "grid", Position = new(0, 12) };
        free = Shelf.Add(new FreePlaces(Grid, new(StoredItem.Width)));
        Shelf.Add(Grid);
        Shelf.Add(new PageArrows(Grid, 488));
        Card = Add(new ItemCard(CardSize) { Position = new(Side - CardSize.X / 2, Upper) });
        Heading = Add(new Label("", Style.Name.Centered) { Position = new(0, Between - 12) });
        choices = Add(new Row(16));
        Tray = Add(new DropArea { Name = "tray", Size = new(Side * 2, 156), Position = new(0, -332) });
        Tray.Add(bag);
    }

    /// <summary>What is dropped here goes into the store.</summary>
    public DropArea Shelf { get; }
    public PageGrid Grid { get; }
    public ItemCard Card { get; }
    /// <summary>The title above the tray.</summary>
    public Label Heading { get; }
    /// <summary>The bag lies here, and what is dropped here leaves the store.</summary>
    public DropArea Tray { get; }
    /// <summary>How many different things the store holds at most.</summary>
    public int Places { set => (free.Count, Grid.Shape) = (value, value <= 15 ? (5, 3) : (7, 4)); }

    /// <summary>Adds one of a few buttons between the shelf and the tray.</summary>
    public PushButton Choice(string name, string text, Action chosen) =>
        choices.Add(new PushButton(text, chosen) { Name = name, Size = new(260, 68), FocusLast = true });

    public void Mark(PushButton chosen)
    {
        foreach (var choice in choices.Children.Cast<PushButton>()) choice.Kind = choice == chosen ? ButtonKind.Main : ButtonKind.Other;
    }

    protected override void Update()
    {
        base.Update();
        choices.Arrange();
        choices.Position = new(Heading.Visible ? choices.Size.X / 2 - Side : 0, Between - 2);
    }
}
