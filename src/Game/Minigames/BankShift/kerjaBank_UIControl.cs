/*
 * Lays out the widgets around the shift and passes each pressed tool button to the `handed`
 * callback. It holds no game state: the purses are read from GameData in each frame, and the
 * positions are worked out anew, so they follow a change of the visible screen.
 */
namespace CoreGame;

/// <summary>The edge of the screen during a shift: clock, strength and purse above, and below what can be handed over.</summary>
public sealed class kerjaBank_UIControl : Widget
{
    private const float Edge = 28, Cross = 130;
    private readonly ClockPill clock;
    private readonly EnergyBar energy;
    private readonly Row purses, tools;
    private readonly Purse coupons, money;

    public kerjaBank_UIControl(Action<BankTool> handed)
    {
        (clock, energy) = (Add(new ClockPill()), Add(new EnergyBar()));
        purses = Add(new Row(42));
        (coupons, money) = (purses.Add(new Purse("coupon")), purses.Add(new Purse("coin")));
        tools = Add(new Row(32));
        // One button for each tool, in the order of BankTool.All. The shift relies on this when it
        // presses Buttons[i] for the key of tool i.
        Buttons =
        [
            .. BankTool.All.Select(tool => tools.Add(new KeyButton(tool.Name, tool.Sign, tool.Text, tool.Key, tool.Family, () => handed(tool)))),
        ];
    }

    public IReadOnlyList<KeyButton> Buttons { get; }

    protected override void Update()
    {
        (coupons.Value, money.Value) = (GameData.coupon, GameData.money);
        // Arranged after the new values are set and before the row's width is used to place it
        // from the right.
        purses.Arrange();
        var screen = App.Screen.Visible.Grow(-Edge);
        clock.Position = new(screen.Left + 38 + clock.Size.X / 2, screen.Top - 44);
        energy.Position = new(screen.Left + 84 + energy.Size.X / 2, screen.Top - 119);
        purses.Position = new(screen.Right - Cross - purses.Size.X / 2, screen.Top - 42);
        tools.Position = new(0, screen.Bottom + 66);
    }
}
