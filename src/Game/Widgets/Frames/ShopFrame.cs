namespace CoreGame;

/// <summary>A shop: the seller and his greeting on the left, the goods as rows on the right, the purse below.</summary>
public class ShopFrame : PanelFrame
{
    private const float Width = 1190, Head = 60, Foot = 192, Shortest = 244, Longest = 628;
    private readonly Row purse, buttons;
    private readonly Bubble greeting;

    public ShopFrame(string title) : base(title, new(Width, Head + Longest + Foot))
    {
        Position = new(275, -28);
        Rows = Add(new ScrollList { Name = "rows", Size = new(1104, Longest) });
        Empty = Add(new EmptyNote(Rows));
        purse = Add(new Row(36) { Name = "purse" });
        buttons = Add(new Row(20));
        Money = purse.Add(new Amount("coin"));
        Coupons = purse.Add(new Amount("coupon"));
        Bag = purse.Add(new BagSign { Visible = false });
        var place = Add(new KeeperPlace(new(-925, -126)));
        Keeper = place.Add(new Widget());
        greeting = place.Add(new Bubble(new(430, 140)) { Position = new(-3, 516), Visible = false });
    }

    public ScrollList Rows { get; }
    public EmptyNote Empty { get; }
    public Amount Money { get; }
    public Amount Coupons { get; }
    /// <summary>How full the bag is. Only shops that sell or buy items of the bag show it.</summary>
    public BagSign Bag { get; }
    private Amount? tickets;
    /// <summary>Holds the portrait of the person who sells, with its middle at 0, 0.</summary>
    public Widget Keeper { get; }

    public string Greeting
    {
        get => greeting.Text;
        set
        {
            (greeting.Text, greeting.Visible) = (value, value.Length > 0);
            greeting.GrowIfNeeded(190);
        }
    }

    public PushButton Button(string text, Action pressed, ButtonKind kind = ButtonKind.Main) =>
        buttons.Add(new PushButton(text, pressed, kind) { Size = new(230, 84) });

    /// <summary>Shows the player's tickets in place of his money and coupons, for shops that take tickets.</summary>
    public void ShowTickets()
    {
        purse.Clear();
        tickets = purse.Add(new Amount(new Price(CurrencyType.Ticket, 0).Sign, 0));
        purse.Add(Bag);
    }

    /// <summary>Takes away all tabs and buttons.</summary>
    public void ClearChoices()
    {
        Tabs.Clear();
        buttons.Clear();
    }

    /// <summary>Removes all rows and adds new ones with `fill`.</summary>
    public void Refill(Action fill)
    {
        Rows.Clear();
        fill();
    }

    /// <summary>Scrolls the rows to the top as the shop opens, which shows that there may be more below.</summary>
    public void RollDown()
    {
        Rows.Arrange();
        Rows.ScrollTo(Rows.Children.Sum(row => row.Size.Y) / 2, atOnce: true);
        Rows.ScrollTo(0);
    }

    protected override void Update()
    {
        FitRows();
        base.Update();
        (Money.Value, Coupons.Value) = (GameData.money, GameData.coupon);
        tickets?.Value = itemLibrary.getTotalItemCount(Price.Ticket);
        purse.Arrange();
        buttons.Arrange();
        var foot = 82 - Size.Y / 2;
        purse.Position = new(56 - Size.X / 2 + purse.Size.X / 2, foot);
        buttons.Position = new(Size.X / 2 - 60 - buttons.Size.X / 2, foot);
    }

    /// <summary>Fits the panel to the rows: a shop with few goods has a small one. With tabs the panel always has its full size.</summary>
    private void FitRows()
    {
        Rows.Arrange();
        var height = HasTabs || Rows.Children.Count == 0 ? Longest : Math.Clamp(Rows.Length, Shortest, Longest);
        (Rows.Size, Size) = (Rows.Size with { Y = height }, new(Width, Head + height + Foot));
        Rows.Position = new(4, Size.Y / 2 - Head - height / 2);
    }

    protected override void Paint(Painter painter)
    {
        base.Paint(painter);
        var line = 148 - Size.Y / 2;
        painter.Dots(new(52 - Size.X / 2, line), new(Size.X / 2 - 52, line), Palette.Get("paper3"), 5, 15);
    }
}
