using System.Numerics;
using CoreGame;

namespace Tirovan.Tests;

public class RecordTests
{
    [Theory]
    [InlineData(costume.normal, 105, 50)]
    [InlineData(costume.BajuLunar, 95, 60)]
    public void The_lunar_dress_moves_both_prices(costume worn, int toBuy, int toSell)
    {
        var item = new InventoryItemBase { buyPrice = 105, sellPrice = 50 };
        GameData.CURRENT_COSTUME = (int)worn;
        Assert.Equal((toBuy, toSell), (item.GetBuyPrice(), item.GetSellPrice()));
        GameData.CURRENT_COSTUME = 0;
    }

    [Theory]
    [InlineData(true, 6.5f, 7.5f)]
    [InlineData(false, 20, -3)]
    public void Old_schedules_count_from_another_corner(bool old, float x, float y) =>
        Assert.Equal(new(x, y), new NPCScheduleBase { usingOldCoordinate = old, tileLocation = new Vector2(20, -3) }.GetLocation());
}
