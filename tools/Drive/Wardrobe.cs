/*
 * Buys and wears costumes by pressing the game's own buttons, then checks GameData, so a purchase
 * or change without effect is caught by Expect.
 */
using CoreGame;

namespace Tirovan.Tools;

/// <summary>Buys clothes over the counter and changes them with the phone.</summary>
public sealed class Wardrobe(Player player, Habits he)
{
    public void Buy(costume clothes)
    {
        he.Visit(popupName.costume);
        he.Press($"{TextDisplayHelper.DisplayUIText(UITextDisplay.BUY)} {NameOf(clothes)}");
        he.Press("yes");
        he.ReadOn();
        he.Expect(GameData.OWNED_COSTUME[(int)clothes] == 1, $"{clothes}");
    }

    public void Wear(costume clothes)
    {
        // A costume already worn ends the call before the phone is opened.
        if (GameData.CURRENT_COSTUME == (int)clothes) return;
        he.ReadOn();
        player.Tap(nameof(popupName.hapeMain));
        player.Wait(0.5f);
        he.Press(nameof(popupName.hapeCostume));
        player.Wait(0.5f);
        he.Press(NameOf(clothes));
        he.ReadOn();
        he.Expect(GameData.CURRENT_COSTUME == (int)clothes, $"{clothes}");
    }

    /// <summary>
    /// The enum value serves as list index here, as it does in OWNED_COSTUME, so both must keep the
    /// enum's order.
    /// </summary>
    private static string NameOf(costume clothes) =>
        TextLibrary.showText(CostumeLibrary.instance.ReferenceCostumeList[(int)clothes].CostumeName);
}
