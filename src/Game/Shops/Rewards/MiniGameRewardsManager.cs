using System.Text.Json.Nodes;

namespace CoreGame;

/// Reads the prizes of the mini-games from the database, once for as long as the scene is open.
public sealed class MiniGameRewardsManager : Component
{
    /// That of the open scene.
    public static MiniGameRewardsManager instance
    {
        get
        {
            var scene = App.Scenes.Current!;
            return scene.First<MiniGameRewardsManager>() ?? scene.Add("miniGameRewards").Add(new MiniGameRewardsManager());
        }
    }

    /// What went wrong with the last read; empty after a good one.
    public string resultString { get; private set; } = "";
    public IReadOnlyList<MiniGamesRewards> ListMiniGamesRewards { get; private set; } = [];

    public async Task<(bool ok, IReadOnlyList<MiniGamesRewards> tables)> GetMiniGameRewards(bool useProxy = false)
    {
        var reply = await MongoHelper.FindAll(new("Rewards", "MiniGames"), useProxy);
        (var tables, resultString) = DocumentReader.Read(
            reply, "mini-games' prizes", static all => all["documents"]!.AsArray().Select(TableOf).ToArray());
        ListMiniGamesRewards = tables ?? ListMiniGamesRewards;
        return (tables != null, ListMiniGamesRewards);
    }

    /// Nothing when the database does not answer or has no such game.
    public async Task<IReadOnlyList<MiniGameRewardItem>> getMiniGameReward(string minigameName) =>
        (await Table(minigameName))?.Rewards ?? [];

    /// Whether a new prize week has begun since the one in which the score was made.
    public async Task<bool> checkMiniGameMustResetScore(string minigameName, string scoredWeek) =>
        scoredWeek.Length > 0 && await Week(minigameName) is { Length: > 0 } week && week != scoredWeek;

    /// The prize week that has begun; empty while nobody knows.
    public async Task<string> Week(string minigameName) =>
        await Table(minigameName) is { } table && RealDate.IsKnown && RealDate.Now >= table.StartWeekDate ? table.Week : "";

    private async Task<MiniGamesRewards?> Table(string minigameName)
    {
        if (ListMiniGamesRewards.Count == 0) await GetMiniGameRewards();
        return ListMiniGamesRewards.FirstOrDefault(table => table.minigameName == minigameName);
    }

    private static MiniGamesRewards TableOf(JsonNode? document) => new(
        DocumentReader.Text(document, "minigameName"), DocumentReader.Date(document, "StartWeekDate"),
        [.. (document!["Rewards"] as JsonArray ?? throw new FormatException("\"Rewards\" is missing")).Select(RowOf)]);

    private static MiniGameRewardItem RowOf(JsonNode? row) => new(DocumentReader.Number(row, "minScore"),
        DocumentReader.Number(row, "maxScore"), DocumentReader.Text(row, "identifier"), DocumentReader.Number(row, "ammount"));
}
