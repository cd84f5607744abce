using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Works at the bank's counter by mouse or by keys as a person does: he reads what is said, looks,
/// and then takes a thing in hand.</summary>
public sealed class Teller(Player player, bool byKeys = false)
{
    private const float Reading = 0.6f, Reaction = 0.5f, LongestShift = 400;

    public kerjaBank_gameBase? Shift => player.Scene.First<kerjaBank_gameBase>();

    /// <summary>Works until so many hours have passed, or until the day or the player's strength is over.</summary>
    public void Work(int hours = int.MaxValue, bool atRandom = false)
    {
        player.Until(() => Shift is { IsInPlay: true }, "the counter", 5);
        var (shift, start, latest) = (Shift!, GameData.currentTime, App.Time.Seconds + LongestShift);
        player.Press(nameof(Key.Enter), 0.1f);
        while (player.Scene == shift.Scene && (GameData.currentTime - start) / WorkHour.Minutes < hours)
        {
            if (App.Time.Seconds > latest) throw new CannotException("the shift does not end");
            if (gameBase.instance?.PopUpObject is DialogueSystem) ReadOn();
            else if (shift.Served is { } customer) Serve(shift, atRandom ? BankTool.All[App.Random.Next(4)] : customer.Wanted);
            else player.Wait(0.1f);
        }
        if (player.Scene != shift.Scene) return;
        player.Press(nameof(Key.Escape), 0.1f);
        player.Tap("Yes");
    }

    private void ReadOn()
    {
        player.Wait(Reading);
        player.Press(nameof(Key.Enter), 0.1f);
    }

    private void Serve(kerjaBank_gameBase shift, BankTool tool)
    {
        player.Wait(Reaction);
        if (shift.Served == null) return;
        if (byKeys) player.Press($"{tool.Key}", 0.1f);
        else player.Tap(tool.Name);
    }
}
