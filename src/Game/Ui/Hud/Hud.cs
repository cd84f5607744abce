namespace CoreGame;

/// <summary>What stands on the edge of the screen while the player is free to act. It reads the game's values itself.</summary>
public sealed class Hud : Widget
{
    private const float Edge = 28;
    private readonly List<(Button Button, Key Letter)> keys;
    private readonly gameBase scene;
    private readonly Widget all;
    private readonly ClockPill clock;
    private readonly EnergyBar energy;
    private readonly PlaceName place;
    private readonly Label versionText;
    private readonly Row purses, buttons, tools, phone, bag;
    private readonly Purse coupons, money;

    public Hud(gameBase scene)
    {
        (this.scene, Name, LeavesKeys) = (scene, "hud", true);
        all = Add(new Widget());
        energy = all.Add(new EnergyBar());
        clock = all.Add(new ClockPill());
        place = all.Add(new PlaceName());
        versionText = all.Add(new Label(VersionLine(GameManager.Version), Style.Note.Centered with { Color = Style.White }));
        purses = all.Add(new Row(42));
        (coupons, money) = (purses.Add(new Purse("coupon")), purses.Add(new Purse("coin")));
        buttons = all.Add(new Row(12) { Name = "buttons" });
        (tools, phone, bag) = (buttons.Add(new Row(12)), buttons.Add(new Row(12)), buttons.Add(new Row(12)));
        VehicleButton = tools.Add(new vehicleUIScript());
        FishingButton = tools.Add(new fishingButton());
        PathfinderButton = tools.Add(new PopupCallerBtn("map", popupName.pathfinder));
        PathfinderButton.Visible =
            !(scene.isIndoor || scene.isInGarden() || scene.isInEventScene() || scene.isInBojongLima() || scene.isInCampus());
        ShopButton = phone.Add(new PopupCallerBtn("gift", popupName.dailyRewards));
        HapeButton = phone.Add(new PopupCallerBtn("phone", popupName.hapeMain));
        BagButton = bag.Add(new PopupCallerBtn("bag", popupName.bagPopup));
        keys =
        [
            (VehicleButton, Tirovan.Engine.Key.V), (FishingButton, Tirovan.Engine.Key.F), (PathfinderButton, Tirovan.Engine.Key.M),
            (ShopButton, Tirovan.Engine.Key.G), (HapeButton, Tirovan.Engine.Key.P), (BagButton, Tirovan.Engine.Key.B),
        ];
        foreach (var (button, letter) in keys) Mark(button, letter);
        ShowPlace(TextDisplayHelper.DisplaySceneName(scene.GetSceneName()));
    }

    /// <summary>False in tutorials and scenes that hide the display.</summary>
    public bool IsActive { get; set; } = true;

    public vehicleUIScript VehicleButton { get; }
    public fishingButton FishingButton { get; }
    public PopupCallerBtn PathfinderButton { get; }
    public PopupCallerBtn ShopButton { get; }
    public PopupCallerBtn HapeButton { get; }
    public PopupCallerBtn BagButton { get; }

    /// <summary>The right end of the free part of the screen's lower edge.</summary>
    public float FreeUntil => buttons.Position.X - buttons.Size.X / 2 - 24;

    /// <summary>The room on the upper edge between the clock and the purses.</summary>
    public (float Left, float Right) FreeAbove =>
        (clock.Position.X + clock.Size.X / 2 + Edge, purses.Position.X - purses.Size.X / 2 - 2 * Edge);

    public bool NamesPlace => place.Opacity > 0;

    /// <summary>Moves the middle of a box of this size so far that it hides neither the display nor `other`: to the side, or towards the
    /// middle of the screen, whichever is nearer.</summary>
    public Vector2 KeepClear(Vector2 middle, Vector2 size, Widget? other = null)
    {
        foreach (var part in (ReadOnlySpan<Widget?>)[clock, energy, purses, NamesPlace ? place : null, other])
        {
            if (part is not { VisibleInTree: true }) continue;
            // The icons of the purses reach over their left ends
            var taken = Rect.Around(part.Position, part.Size + size + new Vector2(2 * Edge, Edge));
            if (!taken.Contains(middle)) continue;
            var aside = middle with { X = part.Position.X < 0 ? taken.Right : taken.Left };
            var inwards = middle with { Y = part.Position.Y < 0 ? taken.Top : taken.Bottom };
            middle = Vector2.Distance(middle, aside) < Vector2.Distance(middle, inwards) ? aside : inwards;
        }
        return middle;
    }

    /// <summary>The version as text; empty unless it is an alpha or a beta.</summary>
    public static string VersionLine(string version) => version[^1] switch
    {
        'a' => $"{version} (alpha)",
        'b' => $"{version} (beta)",
        _ => "",
    };

    /// <summary>Adds a button that only this scene has, with the letter that presses it.</summary>
    public T AddTool<T>(T button, Key letter) where T : Button
    {
        Mark(button, letter);
        keys.Add((button, letter));
        return tools.Add(button);
    }

    /// <summary>True when this letter presses the button that opens the popup.</summary>
    public bool Opens(string popup, Key letter) => keys.Exists(key => key.Letter == letter && key.Button.Name == popup);

    public void ShowPlace(string name) => place.Show(name);

    protected override void Update()
    {
        (all.Visible, var isWhole) = (IsActive && scene.ShowsBag, scene.ShowsHud);
        VehicleButton.enableButton();
        if (UnreadQuests.Count > 0 || NPCDataLibrary.checkAnyBirthDayNPC()) HapeButton.enableNoticeSign(UnreadQuests.Count);
        else HapeButton.disableNoticeSign();
        (coupons.Value, money.Value) = (GameData.coupon, GameData.money);
        clock.Visible = energy.Visible = purses.Visible = isWhole && tutorialManager.Shows(HudPart.Left);
        place.Visible = isWhole && tutorialManager.Shows(HudPart.Mid);
        tools.Visible = bag.Visible = tutorialManager.Shows(HudPart.Right);
        phone.Visible = isWhole && tutorialManager.Shows(HudPart.BottomRight);
        ShopButton.Visible = !TutorialManagerGlobal.isRunning;
        purses.Arrange();
        tools.Arrange();
        phone.Arrange();
        bag.Arrange();
        buttons.Arrange();
        var screen = App.Screen.Visible.Grow(-Edge);
        clock.Position = new(screen.Left + 38 + clock.Size.X / 2, screen.Top - 44);
        energy.Position = new(screen.Left + 84 + energy.Size.X / 2, screen.Top - 119);
        // The name is in the middle, unless a long date reaches there
        place.Position = new(Math.Max(0, clock.Position.X + (clock.Size.X + place.Size.X) / 2 + Edge), screen.Top - 38);
        versionText.Position = new(0, screen.Top - (adTool.BannerIsShow ? 192 : 100));
        purses.Position = new(screen.Right - purses.Size.X / 2, screen.Top - 37);
        buttons.Position = new(screen.Right - buttons.Size.X / 2, screen.Bottom + 49);
    }

    protected override bool Key(Key key)
    {
        foreach (var (button, letter) in keys)
        {
            if (letter != key || !button.VisibleInTree || !scene.gameIsReady) continue;
            button.Press();
            return true;
        }
        return false;
    }

    private static void Mark(Button button, Key letter) => button.Add(new KeyCap($"{letter}") { Position = new(-36, -36) });
}
