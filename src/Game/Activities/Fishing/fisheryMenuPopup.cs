/*
 * Lets the player fill and empty the nets of FishFarm, or shows just a message while the farm's
 * level is below 1. Both columns are rebuilt from the game's data instead of being changed in
 * place. A row leads through Choose and a confirmation to FishFarm.Stock, and a net leads through
 * its own confirmation to removal. After either change Splash redraws the nets and animates the
 * one concerned.
 */
using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// <summary>The fish farm: its nets on the left, the player's fish on the right.</summary>
[Popup(popupName.fisheryMenu, Caption = "DFL_fishery")]
public sealed class fisheryMenuPopup : menuBase
{
    private const float NetStep = 240;
    private Widget nets = null!;
    private ScrollList rows = null!;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        // Runs before anything is drawn, so nets beyond the farm's level are already empty when
        // the slots are built.
        FishFarm.ensureEmptyLockedSlots();
        if (FishFarm.Level < 1) AddMessage().Text = TextLibrary.showText("tX_fishery_NeedToAddFish");
        else startFisheryFunction();
    }

    private void startFisheryFunction()
    {
        var frame = AddClosable(new PanelFrame(TextLibrary.showText("tX_fishery_AddRemoveFish"), new(1600, 740)));
        nets = frame.Add(new Widget { Name = "nets", Position = new(-385, 44) });
        var note = FishFarm.UsableNets < FishFarm.Nets.Length ? TextLibrary.showText("tX_fishery_upgradeInfo") : "";
        frame.Add(new Label(note, Style.Text.Centered with { Color = Style.Soft }) { Size = new(700, 90), Position = new(-385, -262) });
        if (note.Length == 0) nets.Position = new(-385, 0);
        rows = frame.Add(new ScrollList { Name = "rows", Size = new(740, 620), Position = new(378, -6) });
        frame.Add(new EmptyNote(rows));
        refreshFisherySlots();
        refreshInventory();
        rows.Arrange();
        // Jumps to half the summed height of the rows, and the next call, which is not immediate,
        // sends the list back to the top.
        rows.ScrollTo(rows.Children.Sum(row => row.Size.Y) / 2, atOnce: true);
        rows.ScrollTo(0);
    }

    private void refreshFisherySlots()
    {
        nets.Clear();
        // Three nets to a row, with integer division picking the row: i = 4 gives column 0 and row
        // -0.5, so the position is (0, -120).
        foreach (var (i, net) in FishFarm.Nets.Index())
            nets.Add(new FarmNet(Catch.Item(net.objValue), i >= FishFarm.UsableNets, () => confirmFisheryRemoveFish(i))
            {
                Name = $"net {i + 1}", Position = new Vector2(i % 3 - 1, 0.5f - i / 3) * NetStep,
            });
    }

    private void refreshInventory()
    {
        rows.Clear();
        itemLibrary.arrangeBackpack();
        foreach (var fish in FishFarm.fishList)
        {
            var owned = itemLibrary.getTotalItemCount(fish.objValue);
            if (owned < 1) continue;
            // A row with fewer than ten fish is faded but keeps its action, so that Choose can
            // tell the player why it is refused.
            rows.Add(new ShopRow(rows.RowWidth, IconOf(fish), $"{NameOf(fish)} (x {owned})", "", () => Choose(fish))
            {
                Name = NameOf(fish), Opacity = owned < FishFarm.FishPerNet ? 0.3f : 1,
            });
        }
    }

    private void Choose(ProbItem fish)
    {
        string About(string key) => TextLibrary.showText(key, NameOf(fish));
        // Room is checked before the count, so with full nets the player hears about the nets even
        // if he also has too few fish.
        if (!FishFarm.HasRoom) Tell(About("tX_fishery_noSLotLeft"));
        else if (itemLibrary.getTotalItemCount(fish.objValue) < FishFarm.FishPerNet) Tell(About("tX_fishery_notEnoughFish"));
        else Ask($"{About("tX_fishery_ConfirmAddFish01")}\n\n{About("tX_fishery_ConfirmAddFish02")}", fish, () => inventoryConfirmed(fish));
    }

    private void inventoryConfirmed(ProbItem fish)
    {
        // Stock checks room and count again and returns -1 if it fails; then no net is animated.
        var net = FishFarm.Stock(fish);
        refreshInventory();
        if (net >= 0) Splash(net, soundEnum.fishLanded);
    }

    private void confirmFisheryRemoveFish(int fishIndex)
    {
        var fish = FishFarm.Nets[fishIndex];
        Ask(TextLibrary.showText("tX_fishery_ConfirmRemoveFish01", NameOf(fish)), fish, () =>
        {
            // The fish are not given back, so the list on the right needs no refresh here.
            FishFarm.removeFishFromFishery(fishIndex);
            Splash(fishIndex, soundEnum.bubblePops);
        });
    }

    private void Splash(int index, soundEnum sound)
    {
        // Must come before the lookup below, because it replaces the widgets. The children stand
        // in the order of FishFarm.Nets, so one index serves both.
        refreshFisherySlots();
        soundLibrary.playSound(sound);
        var net = nets.Children[index];
        App.Tweens.Run(net, 0.7f, 1, 0.5f, share => net.Scale = share, Ease.OutElastic);
    }

    private void Tell(string text)
    {
        soundLibrary.playSound(soundEnum.zonk);
        Add(new ConfirmationPanel()).Refuse(text);
    }

    private void Ask(string text, ProbItem fish, Action agreed)
    {
        soundLibrary.playSound(soundEnum.click01);
        Add(new ConfirmationPanel(text, agreed)).frame.Picture = IconOf(fish);
    }

    private static Picture IconOf(ProbItem fish) => Icons.Item(Catch.Item(fish.objValue)!);
    private static string NameOf(ProbItem fish) => itemLibrary.GetItemName((ItemEnum)fish.objValue);
}
