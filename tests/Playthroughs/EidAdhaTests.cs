using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// Eid al-Adha from the first biscuit to the last satay, and in the next year once more.
public sealed class EidAdhaTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening(new() { Date = new(2026, 5, 18, 10, 0, 0) });

    public void Dispose() => player.Dispose();

    private static int Satay => itemLibrary.getTotalItemCount(ItemEnum.sate);
    private static bool HasLittleGoat => NPCDataLibrary.getPet(nameof(petAlias.kambing02))!.hasHome;

    [Fact]
    public void The_children_give_a_feast_every_year()
    {
        var he = new Habits(player);
        var story = new GoatForTheOrphans(player, he);
        new Saving(player, he).CatchUp().Play(story.Steps[..^2]);
        foreach (var step in story.Steps[^2..]) step();
        Assert.Equal((2026, 5, 1, true), (GameData.BIGEVENT[(int)BigEventTypeName.EidAdha], Satay,
            itemLibrary.getTotalItemCount(ItemEnum.petNametag), HasLittleGoat));

        player.SaveAndRestart(new(2026, 9, 1, 10, 0, 0));
        he.ReadOn();
        Assert.Equal((5, 1), (Satay, GameData.IDUL_ADHA_2025_EVENT[7]));
        player.SaveAndRestart(new(2027, 5, 8, 10, 0, 0));
        foreach (var step in story.Steps) step();
        Assert.Equal((2027, 10, 1), (GameData.BIGEVENT[(int)BigEventTypeName.EidAdha], Satay, itemLibrary.getTotalItemCount(ItemEnum.petNametag)));
        Assert.Empty(player.Errors);
    }
}
