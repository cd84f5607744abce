namespace CoreGame;

/// What stands on the edge of the screen while the player is free to act. It reads the game's values itself.
public sealed class Hud : Widget
{
    private const float Edge = 28;
    private readonly gameBase scene;
    private readonly Widget all;
    private readonly ClockPill clock;
    private readonly EnergyBar energy;
    private readonly PlaceName place;
    private readonly Row purses, buttons;
    private readonly Purse coupons, money;

    public Hud(gameBase scene)
    {
        (this.scene, Name, LeavesKeys) = (scene, "hud", true);
        all = Add(new Widget());
        energy = all.Add(new EnergyBar());
        clock = all.Add(new ClockPill());
        place = all.Add(new PlaceName());
        purses = all.Add(new Row(42));
        (coupons, money) = (purses.Add(new Purse("coupon")), purses.Add(new Purse("coin")));
        buttons = all.Add(new Row(12) { Name = "buttons" });
        FishingButton = buttons.Add(new fishingButton());
        PathfinderButton = AddCaller("map", popupName.pathfinder);
        ShopButton = AddCaller("gift", popupName.dailyRewards);
        HapeButton = AddCaller("phone", popupName.hapeMain);
        BagButton = AddCaller("bag", popupName.bagPopup);
        place.Show(TextDisplayHelper.DisplaySceneName(scene.GetSceneName()));
    }

    /// Lessons and scenes with a show of their own do without it.
    public bool IsActive { get; set; } = true;

    public fishingButton FishingButton { get; }
    public PopupCallerBtn PathfinderButton { get; }
    public PopupCallerBtn ShopButton { get; }
    public PopupCallerBtn HapeButton { get; }
    public PopupCallerBtn BagButton { get; }

    /// How far the lower edge of the screen is free, from the left.
    public float FreeUntil => buttons.Position.X - buttons.Size.X / 2 - 24;

    protected override void Update()
    {
        all.Visible = IsActive && scene.ShowsHud;
        (coupons.Value, money.Value) = (GameData.coupon, GameData.money);
        purses.Arrange();
        buttons.Arrange();
        var screen = App.Screen.Visible.Grow(-Edge);
        clock.Position = new(screen.Left + 38 + clock.Size.X / 2, screen.Top - 44);
        energy.Position = new(screen.Left + 84 + energy.Size.X / 2, screen.Top - 119);
        place.Position = new(0, screen.Top - 38);
        purses.Position = new(screen.Right - purses.Size.X / 2, screen.Top - 37);
        buttons.Position = new(screen.Right - buttons.Size.X / 2, screen.Bottom + 49);
    }

    /// B, F, M and P press the buttons of bag, fishing, map and phone.
    protected override bool Key(Key key)
    {
        Button? button = key switch
        {
            Tirovan.Engine.Key.B => BagButton,
            Tirovan.Engine.Key.F => FishingButton,
            Tirovan.Engine.Key.M => PathfinderButton,
            Tirovan.Engine.Key.P => HapeButton,
            _ => null,
        };
        if (button is not { VisibleInTree: true }) return false;
        button.Press();
        return true;
    }

    /// A button whose popup the game does not have is not there either.
    private PopupCallerBtn AddCaller(string icon, popupName popup) =>
        buttons.Add(new PopupCallerBtn(icon, popup) { Visible = PopupTemplates.Has(popup) });
}
