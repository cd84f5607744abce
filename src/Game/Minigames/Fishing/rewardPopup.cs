/*
 * Hands over the whole catch in Start, then steps through a queue that holds the fish first and
 * the treasure last. The button, the confirm event and the F key all lead to GoToNextReward, which
 * shows the next entry or, when the queue is empty, closes the menu. Closing runs the callback
 * given to the constructor.
 */
namespace CoreGame;

/// <summary>Shows the catch, one thing after another. The player has already got all of it when he sees the first thing.</summary>
public sealed class rewardPopup : menuBase
{
    private const float Sun = 205;
    /// <summary>How long clicks are ignored, so that a double click does not skip the next thing.</summary>
    private const float ReadSeconds = 0.25f;
    private static readonly Vector2 stand = new(0, 150);
    private readonly Queue<(InventoryItemBase Item, bool IsATreasure)> rewards;
    private readonly Action closed;
    private readonly Widget popupPanelGraphic;
    private readonly Image iconGraphic, bagObject;
    private readonly Label descriptionText;
    private readonly Row stars;
    private double readAt;

    public rewardPopup(IEnumerable<InventoryItemBase> fish, InventoryItemBase? treasure, Action closed)
    {
        (Name, this.closed, rewards) = ("reward", closed, new(fish.Select(one => (one, false))));
        // Queued last, so the chest's content is shown after all the fish.
        if (treasure != null) rewards.Enqueue((treasure, true));
        popupPanelGraphic = Add(new Widget());
        var frame = popupPanelGraphic.Add(new PanelFrame("", new(900, 400)) { Position = new(0, -190) });
        descriptionText = frame.Add(new Label("", Style.Name.Centered with { Size = 44 }) { Size = new(780, 110), Position = new(0, 6) });
        var OKButton = frame.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), GoToNextReward)
        {
            Position = new(0, -106),
        });
        var sun = Picture.Record(Rect.Around(Vector2.Zero, new(Sun * 2)), PaintSun);
        popupPanelGraphic.Add(new Image(sun) { Size = new(Sun * 2), Position = stand });
        iconGraphic = popupPanelGraphic.Add(new Image(null) { Size = new(310) });
        bagObject = popupPanelGraphic.Add(new Image(Icons.Get("treasure")) { Name = "bag", Size = new(150), Position = new(170, 10) });
        stars = popupPanelGraphic.Add(new Row(4) { Name = "stars", Position = new(0, -84) });
        Confirmed += OKButton.Press;
        Back += closeMenu;
    }

    /// <summary>The scene stays bright, because the player is seen cheering on the jetty.</summary>
    protected override float Darkness => 0;

    public override void Start()
    {
        base.Start();
        // Walks the queue without emptying it, so GoToNextReward still finds every entry. Closing
        // early through Back therefore loses nothing.
        foreach (var (item, _) in rewards) DataLoader.addItem(item);
        GoToNextReward();
    }

    public void GoToNextReward()
    {
        // readAt is 0 at first, so the call from Start passes; later calls must wait until
        // ReadSeconds have gone by.
        if (App.Time.Seconds < readAt) return;
        readAt = App.Time.Seconds + ReadSeconds;
        if (rewards.TryDequeue(out var reward)) generateItem(reward.Item, reward.IsATreasure);
        else closeMenu();
    }

    public override void closeMenu()
    {
        // Keeps the callback from running again when the menu is already closed.
        if (!IsAlive) return;
        base.closeMenu();
        closed();
    }

    /// <summary>Shows one thing. The stars tell how hard this kind of fish fights.</summary>
    private void generateItem(InventoryItemBase item, bool isATreasure)
    {
        soundLibrary.playSound(soundEnum.success);
        (iconGraphic.Picture, bagObject.Visible) = (Icons.Item(item), isATreasure);
        descriptionText.Text = TextLibrary.showText(isATreasure ? "tX_iGotItemBag" : "tX_iGotItem", TextLibrary.showText(item.itemName));
        stars.Clear();
        // Rounds half the difficulty up: 1 and 2 give one star, 3 gives two, 5 gives three. A
        // treasure gets none, and the fish library is not asked about it.
        var count = isATreasure ? 0 : (FishLibrary.Of(item).difficulty + 1) / 2;
        for (var i = 0; i < count; i++)
        {
            var star = stars.Add(new Image(Icons.Get("star")) { Size = new(64) });
            // The share starts below zero and is clamped, so a star stays invisible until it turns
            // positive. The first appears after about 0.18 seconds, the second after 0.27, the
            // third after 0.37.
            App.Tweens.Run(star, -1 - i * 0.5f, 1, 0.35f + i * 0.1f, share => star.Scale = Ease.OutBack(Math.Max(0, share)), Ease.Linear);
        }
        stars.Arrange();
        App.Tweens.Run(popupPanelGraphic, 0.6f, 1, 0.2f, share => popupPanelGraphic.Scale = share);
    }

    protected override bool Key(Key key)
    {
        // The type needs its full name, since plain Key means this method here.
        if (key != Tirovan.Engine.Key.F) return base.Key(key);
        GoToNextReward();
        return true;
    }

    protected override void Update()
    {
        base.Update();
        // Set anew on each update, which is why the constructor gives the icon no position.
        iconGraphic.Position = stand + new Vector2(0, MathF.Sin((float)App.Time.Seconds * 3) * 8);
    }

    protected override void Paint(Painter painter) => Rays.Paint(painter, stand, 416, Palette.Get("sun1"), degreesASecond: 12);

    private static void PaintSun(Painter painter)
    {
        painter.Circle(Vector2.Zero, Sun, Palette.Get("sun2"));
        painter.Circle(Vector2.Zero, Sun - 24, Palette.Get("sun1"));
        painter.DottedOutline(Rect.Around(Vector2.Zero, new(Sun * 2 - 24)), Style.Paper, 9, 22, Sun - 12);
    }
}
