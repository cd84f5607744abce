/*
 * Checks the random draws of items: which rows luck opens, how often each comes, and what prizes,
 * wives and holidays give. The tests of shares let Count repeat a draw and compare the result with
 * the expected share within a tolerance. Others try many seeds or luck values and demand a result
 * from the table or within a price range.
 */
using CoreGame;
using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace Tirovan.Tests;

public class ItemDrawTests : ContentTest
{
    /// <summary>
    /// With this many draws the standard error of a share is at most about 0.0035, which the
    /// tolerances of 0.01 and 0.015 have to cover.
    /// </summary>
    private const int draws = 20000;

    /// <summary>Rows 0 to 5; a weight is a share and a rarity.</summary>
    private static readonly ProbItem[] table = [.. new[] { 100, 100, 50, 25, 10, 5 }.Select((weight, row) => new ProbItem(row, weight))];

    /// <summary>
    /// Luck 0 leaves the two rows of weight 100, at half each. Luck 1 adds the row of 50, for
    /// shares of 0.4, 0.4 and 0.2. Luck 5 opens no new row but counts 100 as 10, so row 2 rises
    /// from 50/290 to 50/110.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 100, 0, 0, 0, 0)]
    [InlineData(1, 100, 100, 50, 0, 0, 0)]
    [InlineData(2, 100, 100, 50, 25, 0, 0)]
    [InlineData(3, 100, 100, 50, 25, 0, 0)]
    [InlineData(4, 100, 100, 50, 25, 10, 5)]
    [InlineData(5, 10, 10, 50, 25, 10, 5)]
    public void Luck_decides_what_can_be_found_and_weight_how_often(int luck, params int[] shares)
    {
        var counts = Count(() => itemLibrary.GetRandomItem(luck, 5, table, false, false));
        // A rare row that slips through would hide in the tolerance
        Assert.Equal(Enumerable.Range(0, shares.Length).Where(row => shares[row] > 0), counts.Keys.Order());
        for (var row = 0; row < shares.Length; row++)
            Assert.Equal(shares[row] / (double)shares.Sum(), counts.GetValueOrDefault(row) / (double)draws, 0.01);
    }

    [Fact]
    public void Without_rarity_all_rows_within_reach_are_alike()
    {
        // With rarity counted, row 0 would get 100 of 275; ignored, the four rows get a quarter
        // each. Luck still shuts out rows 4 and 5.
        var counts = Count(() => itemLibrary.GetRandomItem(3, 5, table, true, false));
        Assert.Equal([0, 1, 2, 3], counts.Keys.Order());
        Assert.All(counts.Values, count => Assert.Equal(0.25, count / (double)draws, 0.015));
    }

    /// <summary>Some tables hold nothing common, others nothing rare.</summary>
    [Fact]
    public void Every_table_gives_something_at_every_luck()
    {
        foreach (var field in typeof(itemData).GetFields().Where(field => field.FieldType == typeof(ProbItem[])))
        for (var luck = 0; luck <= GameData.MAX_STAT_LEVEL; luck++)
        {
            var rows = (ProbItem[])field.GetValue(null)!;
            foreach (var ignoreRarity in (bool[])[true, false])
                Assert.Contains(itemLibrary.GetRandomItem(luck, 5, rows, ignoreRarity, false), rows.Select(row => row.objValue));
        }
    }

    [Fact]
    public void A_seed_always_draws_the_same()
    {
        var first = Enumerable.Range(0, 50).Select(seed => itemLibrary.getSeededRandomItem(table, seed)).ToArray();
        Assert.Equal(first, Enumerable.Range(0, 50).Select(seed => itemLibrary.getSeededRandomItem(table, seed)));
        Assert.True(first.Distinct().Count() > 2);
        // The next seed is one more, and int.MaxValue starts again at 0 instead of overflowing.
        Assert.Equal((0, 42), (itemLibrary.getNextRandomSeed(int.MaxValue), itemLibrary.getNextRandomSeed(41)));
    }

    [Theory]
    [InlineData(10, 0, 10)]
    [InlineData(11, 10, 30)]
    [InlineData(41, 25, 200)]
    public void Prizes_are_worth_the_result(int score, int least, int most) => Assert.All(Enumerable.Range(0, 300), draw =>
    {
        // Luck runs through 0 to 5, so the price range must hold at each of them.
        GameData.LUCK = draw % 6;
        Assert.InRange(itemLibrary.instance.ReferenceItemList[itemLibrary.getMiniGameRandomRewards(score)].sellPrice, least, most);
    });

    [Theory]
    [InlineData(0, 0.2)]
    [InlineData(1, 0.5)]
    [InlineData(3, 1)]
    public void A_practised_wife_succeeds_more_often(int level, double chance)
    {
        GameData.WIFE_SKILL[(int)wifeSkillType.culinary] = level;
        var failures = itemData.husbandRequestZonk[wifeSkillType.culinary].Select(item => (int)item).ToArray();
        // Items on the failure list count as 0 and all others as 1, so counts[1] is the number of
        // successes.
        var counts = Count(() => failures.Contains(itemLibrary.getHusbandRequestItem((int)wifeSkillType.culinary)) ? 0 : 1);
        Assert.Equal(chance, counts[1] / (double)draws, 0.015);
    }

    /// <summary>Of 81 days 40 bring one small good, 24 two, 8 three, and 9 a big one.</summary>
    [Fact]
    public void The_business_of_the_wife_mostly_makes_small_goods()
    {
        var counts = Count(() =>
        {
            // Emptied before each draw, or goods of the former one could be counted again.
            GameData.WIFE_BUSINESS_ITEMS_WILL_GET = [-1, -1, -1];
            itemLibrary.setRandomWifeItemBusiness(wifeBusinessRoom.Catering);
            return GameData.WIFE_BUSINESS_ITEMS_REMAIND_DAY > 0 ? 0 : GameData.WIFE_BUSINESS_ITEMS_WILL_GET.Count(item => item >= 0);
        });
        // The index is the number of small goods, with 0 for a big one: 9 + 40 + 24 + 8 = 81.
        Assert.All(new[] { 9, 40, 24, 8 }, (days, goods) => Assert.Equal(days / 81.0, counts[goods] / (double)draws, 0.01));
    }

    [Theory]
    [InlineData(BigEventTypeName.EidFitr, 9, ItemEnum.Permen)]
    [InlineData(BigEventTypeName.EidFitr, 10, ItemEnum.saladBuah)]
    [InlineData(BigEventTypeName.EidFitr, 25, ItemEnum.ruby)]
    [InlineData(BigEventTypeName.EidAdha, 0, ItemEnum.Permen)]
    [InlineData(BigEventTypeName.EidAdha, 2, ItemEnum.tiketKurban, ItemEnum.tiketKurban)]
    public void Holidays_pay_by_the_result(BigEventTypeName holiday, int score, params ItemEnum[] prizes) =>
        Assert.Equal(prizes, itemLibrary.getBigEventReward(holiday, score)!.Select(item => (ItemEnum)item));

    /// <summary>
    /// A result that never came up has no key here, which is why the luck test reads with
    /// GetValueOrDefault.
    /// </summary>
    private static Dictionary<int, int> Count(Func<int> draw) =>
        Enumerable.Range(0, draws).Select(_ => draw()).CountBy(item => item).ToDictionary();
}
