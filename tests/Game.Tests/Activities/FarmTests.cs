/*
 * Checks eggs, the buying of cows and the wandering of hens. The egg test asks Livestock directly
 * after moving the calendar, while the others set house and money in GameData first, open the yard
 * and look at the animals that stand there.
 */
using System.Numerics;
using CoreGame;

namespace Tirovan.Tests;

public sealed class FarmTests : PetTest
{
    private const string Yard = "bojongLima_rumahOrangtua";

    [Theory]
    [InlineData(3, 5, 4, false)]
    [InlineData(3, 5, 5, true)]
    [InlineData(6, 6, 0, false)]
    [InlineData(6, 6, 1, true)]
    [InlineData(5, 8, 0, true)]
    public void An_egg_takes_two_days_also_over_the_weekend(int boughtOn, int week, int day, bool isReady)
    {
        (GameData.CURRENT_WEEK, GameData.DAY) = (5, boughtOn);
        // The first hen gets index 0, and index 1 stays unbought. Days run from 0 to 6: bought on
        // day 6 of week 5, the egg is ready on day 1 of week 6.
        Livestock.Chickens.Buy();
        (GameData.CURRENT_WEEK, GameData.DAY) = (week, day);
        Assert.Equal((isReady, false), (Livestock.Chickens.IsReady(0), Livestock.Chickens.IsReady(1)));
    }

    [Theory]
    [InlineData(2999, 0, 0, 2999)]
    [InlineData(3000, 0, 1, 0)]
    [InlineData(3000, 4, 4, 3000)]
    public void A_cow_needs_money_and_room(int money, int cows, int cowsAfter, int moneyAfter)
    {
        (GameData.COW_HOUSE_COMPLETE, GameData.money, GameData.COW_AMMOUNT) = (true, money, cows);
        Open(Yard);
        Find<FarmHouse>("/objects/kandangSapi").Use();
        Click("buy");
        // With four cows the limit is told at once, so there is no question to confirm.
        if (cows == 4) Assert.Equal(TextLibrary.showText("tX_cowLimit"), Said);
        else Click("yes");
        UntilIn(Yard);
        Host.Frame();
        Assert.Equal((cowsAfter, moneyAfter), (Controller.Scene.All<animalFarmControl>().Count(), GameData.money));
    }

    [Fact]
    public void Animals_wander_but_stay_at_their_house_all_day()
    {
        (GameData.CHICKEN_HOUSE_COMPLETE, GameData.CHICKEN_AMMOUNT) = (true, 5);
        Open(Yard);
        // ToArray fixes the starting positions now; a lazy query would read them after the walk.
        var hens = Controller.Scene.All<animalFarmControl>().Select(hen => (hen, Start: hen.Position)).ToArray();
        Controller.respawnNPC();
        Host.Run(60);
        Assert.All(hens, yard => Assert.InRange(Vector2.Distance(yard.hen.Position, yard.Start), 0.01f, 3.5f));
        Assert.Equal(5, Controller.Scene.All<animalFarmControl>().Count());
    }
}
