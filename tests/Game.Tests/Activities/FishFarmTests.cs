/*
 * Checks the fish farm menu, where ten fish of a kind go from the inventory into a net. The
 * building level decides how many nets are open and which fish are listed. Open sets level and
 * carp count before it shows the menu, so nets must be filled before that call.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests;

public sealed class FishFarmTests : PopupTest
{
    private const int Carp = (int)ItemEnum.IkanMas;

    public FishFarmTests() => Finish(ContentLibraries.LoadAll());

    private void Open(int level, int carps)
    {
        (GameData.unlockedVillageBuildings[2], GameData.INVENTORY_ITEM[Carp]) = (level, carps);
        Stage.InstantiatePopup(popupName.fisheryMenu);
        Host.Run(1);
    }

    [Fact]
    public void Ten_fish_fill_a_net_and_none_comes_back()
    {
        // Nineteen carps fill one net and leave nine, one short of a second.
        Open(1, 19);
        Tap("Common Carp");
        Press(Key.Escape);
        Assert.Empty(FishFarm.Stocked);

        Tap("Common Carp");
        Tap("Yes");
        Assert.Equal(new(Carp, 90), FishFarm.Nets[0]);
        Tap("Common Carp (x 9)");
        Assert.Contains("You need ten Common Carp to fill a net.", Seen);
        Press(Key.Enter);

        Tap("net 1");
        Tap("Yes");
        // Emptying the net gives nothing back: the count stays at nine.
        Assert.Empty(FishFarm.Stocked);
        Assert.Equal(9, itemLibrary.getTotalItemCount(Carp));
    }

    [Theory]
    [InlineData(1, 3), InlineData(2, 5), InlineData(3, 6)]
    public void A_full_farm_takes_no_more_and_locked_nets_are_emptied(int level, int nets)
    {
        // Locked nets are filled too, so that opening the menu has something to clear: level 1
        // keeps three.
        Array.Fill(FishFarm.Nets, new(Carp, 90));
        Open(level, 10);
        Tap("Common Carp");
        Assert.Contains("Every net is taken.", Seen);
        Assert.Equal((nets, 10), (FishFarm.Stocked.Count(), itemLibrary.getTotalItemCount(Carp)));
    }

    [Theory]
    [InlineData(0, ItemEnum.IkanMas, false), InlineData(1, ItemEnum.Lobster, false), InlineData(2, ItemEnum.Lobster, true)]
    [InlineData(2, ItemEnum.KeongMas, false), InlineData(3, ItemEnum.DragonFish, true)]
    public void Rare_fish_want_a_better_pond(int level, ItemEnum fish, bool isListed)
    {
        GameData.INVENTORY_ITEM[(int)fish] = 1;
        Open(level, 1);
        Assert.Equal(isListed, Seen.Contains($"{itemLibrary.GetItemName(fish)} (x 1)"));
    }
}
