/*
 * Loads saved states of the orphans' story on different dates and checks which errands, envelopes,
 * gifts and steps come out. The state is the eight flags of IDUL_ADHA_2025_EVENT, together with
 * the quests, the items and the years of the last feasts. xUnit builds a new instance for each
 * case, so the constructor resets the data before each one. A test then writes its flags, and Load
 * sets the date and runs the normaliser.
 */
using CoreGame;
using Tirovan.Engine;
using static CoreGame.CommonQuestType;

namespace Tirovan.Tests;

/// <summary>Whatever the calendar does to a saved game, the orphans' story neither gets stuck nor lingers on.</summary>
public sealed class OrphansFeastTests : ContentTest
{
    private const ItemEnum Envelope = ItemEnum.amplop_Sumbangan_questonly;
    private static readonly DateTime season = new(2026, 5, 20), winter = new(2026, 11, 1);

    public OrphansFeastTests() => DataLoader.resetData();

    private static int Count(ItemEnum item) => itemLibrary.getTotalItemCount(item);

    private static void Load(DateTime date)
    {
        App.Clock.Start = date;
        OrphansFeast.NormalizeIdulAdha2025Event();
    }

    [Theory]
    [InlineData("00000000", null, 0)]
    [InlineData("10000000", null, 0)]
    [InlineData("10110000", IdulAdha2025Quest1, 2)]
    [InlineData("11111000", IdulAdha2025Quest5, 0)]
    [InlineData("11111100", IdulAdha2025Quest6, 0)]
    [InlineData("11111110", null, 0)]
    public void Lost_errands_come_back_in_the_season(string steps, CommonQuestType? errand, int envelopes)
    {
        GameData.IDUL_ADHA_2025_EVENT = [.. steps.Select(step => step - '0')];
        Load(season);
        // The second load must change nothing: "10110000" has to end with one errand and two
        // envelopes, not four.
        Load(season);
        // A null errand stands for an empty quest list.
        Assert.Equal(errand is { } due ? [due] : [], QuestManager.takenCommonQuest.Select(quest => quest.questType));
        Assert.Equal((steps == "10000000", envelopes), (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.IdulAdha2025), Count(Envelope)));
    }

    [Fact]
    public void Who_misses_the_feast_gets_satay_and_goes_on_next_year()
    {
        GameData.IDUL_ADHA_2025_EVENT = [1, 0, 1, 0, 0, 0, 0, 0];
        Load(season);
        Load(winter);
        // Loading again in winter must not add another five satay. The steps survive, so the next
        // season brings the errand and its one envelope back.
        Load(winter);
        Assert.Equal((0, 5, 0), (QuestManager.takenCommonQuest.Count, Count(ItemEnum.sate), Count(Envelope)));
        Load(season.AddYears(1));
        Assert.Equal((true, 1), (QuestManager.isAnyCommonQuestTaken(IdulAdha2025Quest1), Count(Envelope)));
    }

    [Theory]
    [InlineData(2025, 2026, "2026-05-20", 0)]
    [InlineData(2026, 2025, "2026-05-20", 1)]
    [InlineData(2025, 2026, "2026-11-01", 1)]
    [InlineData(0, 2025, "2026-05-20", 0)]
    [InlineData(0, 2026, "2026-05-20", 1)]
    public void It_begins_anew_with_the_season_of_another_year(int lastYear, int townsLastYear, string date, int isOver)
    {
        // All flags start at 1, and flag 7 shows whether the story began anew. Its own year
        // decides if there is one; with 0, the town's year does: 2025 restarts it in May 2026,
        // 2026 does not. In November it stays over in any case shown.
        Array.Fill(GameData.IDUL_ADHA_2025_EVENT, 1);
        (GameData.orphansFeastYear, GameData.BIGEVENT[(int)BigEventTypeName.EidAdha]) = (lastYear, townsLastYear);
        Load(DateTime.Parse(date));
        Assert.Equal(isOver, GameData.IDUL_ADHA_2025_EVENT[7]);
    }

    [Fact]
    public void A_feast_that_goes_on_from_a_saved_game_belongs_to_the_year_in_which_it_was_prepared()
    {
        GameData.IDUL_ADHA_2025_EVENT = [1, 1, 1, 1, 1, 1, 1, 0];
        App.Clock.Start = season;
        Assert.True(OrphansFeast.HearPakSoleh());
        Load(winter);
        OrphansFeast.GoOnAfterScene();
        // Preparation and scene fall in 2026 and this load in 2027, so flag 7 must be back at 0.
        Load(season.AddYears(1));
        Assert.Equal(0, GameData.IDUL_ADHA_2025_EVENT[7]);
    }

    [Fact]
    public void The_children_say_thank_you_once()
    {
        GameData.IDUL_ADHA_2025_EVENT = [1, 1, 1, 1, 1, 1, 1, 0];
        App.Clock.Start = season;
        Assert.Null(OrphansFeast.TakeThanks());
        Assert.True(OrphansFeast.GoOnAfterScene());
        Assert.False(Feast.IsKept(BigEventTypeName.EidAdha), "the town's feast is another one");
        // Distinct keeps the order of first appearance, so repeated gifts count once but their
        // order matters.
        Assert.Equal([(int)ItemEnum.sate, -1, (int)ItemEnum.petNametag], OrphansFeast.TakeThanks()!.rewards.Select(gift => gift.itemID).Distinct());
        Assert.Null(OrphansFeast.TakeThanks());
    }
}
