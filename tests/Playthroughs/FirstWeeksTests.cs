using CoreGame;
using Tirovan.Tools;
using Xunit.Abstractions;

namespace Tirovan.Tests;

/// <summary>The first three weeks of somebody who has never played.</summary>
public sealed class FirstWeeksTests(ITestOutputHelper output) : IDisposable
{
    private const int LastWeek = 3;
    private readonly Player player = new(new() { Width = 192, Height = 108 });

    public void Dispose() => player.Dispose();

    /// <summary>This also holds for a player who talks to few people.</summary>
    [LongTheory, InlineData(100, 2), InlineData(4, 4)]
    public void Nearly_every_day_brings_something_new(int talksADay, int mostQuietDays)
    {
        var (life, chronicle, news) = (new PlainLife(player, talksADay), new Chronicle(), new List<(int Week, string[] New)>());
        life.Arrive();
        Note();
        while (GameData.CURRENT_WEEK <= LastWeek)
        {
            life.SpendTheDay();
            Note();
            life.Sleep();
        }
        string[] promises = ["tool scavengingGlove", "tool fishingRod", "a plant"];
        Assert.Empty(promises.Except(In(1)));
        // At most one a day: whoever talks to everybody sees five to seven
        Assert.InRange(In(2).Count(fact => fact.EndsWith("HeartEvent1", StringComparison.Ordinal)), 2, 7);
        Assert.InRange(In(3).Count(fact => fact.Contains("HeartEvent", StringComparison.Ordinal)), 2, 8);
        Assert.InRange(news.Count(day => day.New.Length == 0), 0, mostQuietDays);

        void Note()
        {
            news.Add((GameData.CURRENT_WEEK, chronicle.Look()));
            output.WriteLine($"{(dayEnum)GameData.DAY} of week {GameData.CURRENT_WEEK}, Rv {GameData.money}: {string.Join(", ", news[^1].New)}");
        }

        IEnumerable<string> In(int week) => news.Where(day => day.Week == week).SelectMany(day => day.New);
    }
}
