/*
 * Writes rewards into the document database the first time they are asked for in a new period.
 * Renew picks the task by the database that the request names. The cycle and the prizes take their
 * turn from TurnAt and store its start as ticks; comparing these ticks on later requests shows
 * whether the turn is already published. The mentors' rewards depend only on whether their
 * document exists.
 */
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Publishes the contents of assets/server/rewards.json when they are due: a cycle of daily rewards every second Monday, the
/// mini-games' prizes every Monday, and once what mentors and students get.</summary>
internal static class RewardCalendar
{
    private const int CycleDays = 14, WeekDays = 7;
    /// <summary>
    /// Turns are counted from a Monday, so each one starts on a Monday at midnight.
    /// </summary>
    private static readonly DateTime firstMonday = new(1970, 1, 5);

    /// <summary>Publishes what is due now. To be called before a request reads in the database.</summary>
    public static void Renew(string database, Documents documents, DateTime now)
    {
        if (database == "DailyRewards") RenewCycle(documents, now);
        else if (database == "MiniGames") RenewPrizes(documents, now);
        else if (database == "ReferalProgram") PublishMentorRewards(documents);
    }

    /// <summary>Publishes these rewards only once, because the keeper may change them.</summary>
    private static void PublishMentorRewards(Documents documents)
    {
        const string name = "RewardReferal";
        if (documents.Get($"ReferalProgram/{name}", name) != null) return;
        // Each part of the plan is a list of lists of pairs, name first and amount second; the
        // pairs become objects and the nesting stays.
        var lists = Plan("mentors").AsObject().Select(part => KeyValuePair.Create(part.Key, (JsonNode?)new JsonArray(
        [
            .. part.Value!.AsArray().Select(lines => new JsonArray([.. lines!.AsArray().Select(line => new JsonObject
            {
                ["Identifier"] = Identifier(line![0]!), ["Ammount"] = (int)line[1]!,
            })])),
        ])));
        documents.Put($"ReferalProgram/{name}", new(lists.Prepend(new("_id", name))));
    }

    private static void RenewCycle(Documents documents, DateTime now)
    {
        var (turn, start) = TurnAt(now, CycleDays);
        // Without an entry the left side is null, which differs from the text, so the first
        // request publishes too.
        if (documents.Get("DailyRewards/Entry", "Entry")?["StartWeekTick"]?.ToString() == $"{Ticks(start)}") return;
        var cycles = Plan("cycles").AsObject();
        // The cycles take turns in the order of the plan: with 3 of them, turn 7 uses index 1 and
        // announces index 2 as the next.
        var (name, rewards) = cycles.GetAt(turn % cycles.Count);
        // The last run of this cycle may have had more days, and Put would leave the surplus ones
        // standing.
        documents.Clear($"DailyRewards/{name}");
        foreach (var (i, reward) in rewards!.AsArray().Index())
            documents.Put($"DailyRewards/{name}", new()
            {
                ["_id"] = $"day{i + 1}", ["day"] = i + 1, ["identifier"] = Identifier(reward![0]!), ["amount"] = (int)reward[1]!,
            });
        documents.Put("DailyRewards/Entry", new()
        {
            ["_id"] = "Entry", ["CurrentCycle"] = name, ["NextCycle"] = cycles.GetAt((turn + 1) % cycles.Count).Key,
            ["StartWeekDate"] = $"{start:s}", ["StartWeekTick"] = Ticks(start),
        });
    }

    private static void RenewPrizes(Documents documents, DateTime now)
    {
        var (turn, start) = TurnAt(now, WeekDays);
        foreach (var (game, table) in Plan("prizes").AsObject())
        {
            // This is checked for each game by itself, so a game added to the plan gets its prizes
            // in the middle of a week.
            if (documents.Get("MiniGames/Rewards", game)?["StartWeekDate"]?.ToString() == $"{Ticks(start)}") continue;
            var (scores, weeks) = (table!["scores"]!.AsArray(), table["weeks"]!.AsArray());
            // Each range begins one above the end of the one before: scores of 10 and 50 give 0 to
            // 10 and 11 to 50. The scores must rise and be at least as many as the week's prizes.
            var rows = weeks[turn % weeks.Count]!.AsArray().Select((prize, i) => new JsonObject
            {
                ["minScore"] = i == 0 ? 0 : (int)scores[i - 1]! + 1, ["maxScore"] = (int)scores[i]!,
                ["identifier"] = Identifier(prize![0]!), ["ammount"] = (int)prize[1]!,
            });
            documents.Put("MiniGames/Rewards", new()
            {
                ["_id"] = game, ["minigameName"] = game, ["StartWeekDate"] = Ticks(start), ["Rewards"] = new JsonArray([.. rows]),
            });
        }
    }

    private static (int Turn, DateTime Start) TurnAt(DateTime now, int days)
    {
        // With 14 days to a turn, day 20 after the first Monday falls in turn 1, which began on
        // day 14. A clock set before that Monday gives turn 0.
        var turn = Math.Max(0, (now - firstMonday).Days / days);
        return (turn, firstMonday.AddDays(turn * days));
    }

    /// <summary>
    /// Counted from the Unix epoch in steps of 100 nanoseconds, unlike DateTime.Ticks, which counts
    /// from the year 1.
    /// </summary>
    private static long Ticks(DateTime date) => (date - DateTime.UnixEpoch).Ticks;
    private static JsonNode Plan(string part) => JsonNode.Parse(Assets.Read("server/rewards.json"))![part]!;

    /// <summary>The name of a reward as the game expects it. The plan names items and animals, but the game needs their numbers.</summary>
    private static string Identifier(JsonNode name) =>
        $"{name}" is "money" or "coupon" ? $"{name}"
        : Enum.TryParse<petAlias>($"{name}", out var pet) ? $"pet_{(int)pet}"
        : $"item_{(int)Enum.Parse<ItemEnum>($"{name}")}";
}
