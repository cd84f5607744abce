using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// Days and weeks of a life in town, played through doors, counters and buttons.
public sealed class DailyRoundTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;

    public DailyRoundTests() => he = new(player);

    public void Dispose() => player.Dispose();

    [Fact]
    public void A_day_of_work_pays_for_a_meal()
    {
        he.Work(jobType.PenjagaWarnet, hours: 4);
        Assert.Equal((28, 60), (GameData.money, GameData.energy));

        he.Visit(popupName.buyIndomarket);
        he.Buy(ItemEnum.Permen);
        he.Eat(ItemEnum.Permen);
        Assert.True(GameData.money < 28 && GameData.energy > 60);

        he.Sleep();
        Assert.Equal(((int)dayEnum.Wednesday, 100), (GameData.DAY, GameData.energy));
    }
}
