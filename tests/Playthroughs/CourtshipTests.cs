using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// Love and friendship, as the player comes by them.
public sealed class CourtshipTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;

    public CourtshipTests() => he = new(player);

    public void Dispose() => player.Dispose();

    public static TheoryData<NPCAlias> Partners => [.. Courtship.Partners];

    [Theory, MemberData(nameof(Partners))]
    public void She_is_met_courted_married_and_taken_on_a_honeymoon(NPCAlias partner)
    {
        var courtship = new Courtship(player, he, partner);
        courtship.Whole();
        Assert.Equal((1, (int)partner), (GameData.MARRIED, GameData.WIFE_ID));
        Assert.Equal(1, itemLibrary.getTotalItemCount(ItemEnum.loveToken));
        Assert.Empty(QuestManager.takenSecondDateQuest.Concat(QuestManager.AvailableSecondDateQuest));
        Assert.Empty(player.Errors);
    }
}
