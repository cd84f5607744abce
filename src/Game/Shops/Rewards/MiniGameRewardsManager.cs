using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Reads the prizes of the mini-games from the database, once for as long as the scene is open.</summary>
public sealed class MiniGameRewardsManager : Component
{
    /// <summary>The manager of the open scene.</summary>
    public static MiniGameRewardsManager instance
    {
        get
        {
            var scene = App.Scenes.Current!;
            return scene.First<MiniGameRewardsManager>() ?? scene.Add("miniGameRewards").Add(new MiniGameRewardsManager());
        }
    }

    /// <summary>What went wrong with the last read; empty after a good one.</summary>
    public string resultString { get; private set; } = "";
    public IReadOnlyList<MiniGamesRewards> ListMiniGamesRewards { get; private set; } = [];

    public async Task<(bool ok, IReadOnlyList<MiniGamesRewards> tables)> GetMiniGameRewards(bool useProxy = false)
    {
        var reply = await MongoHelper.FindAll(new("Rewards", "MiniGames"), useProxy);
        (var tables, resultString) = DocumentReader.ReadEach(reply, "mini-games' prizes", TableOf);
        ListMiniGamesRewards = tables == null ? ListMiniGamesRewards : [.. tables.OfType<MiniGamesRewards>()];
        return (tables != null, ListMiniGamesRewards);
    }

    /// <summary>The prizes of a mini-game; empty when the database does not answer or does not have the game.</summary>
    public async Task<IReadOnlyList<MiniGameRewardItem>> getMiniGameReward(string minigameName) =>
        (await Table(minigameName))?.Rewards ?? [];

    /// <summary>True when a new prize week has begun since the one in which the score was made.</summary>
    public async Task<bool> checkMiniGameMustResetScore(string minigameName, string scoredWeek) =>
        scoredWeek.Length > 0 && await Week(minigameName) is { Length: > 0 } week && week != scoredWeek;

    /// <summary>The present prize week; empty when it is unknown.</summary>
    public async Task<string> Week(string minigameName) =>
        await Table(minigameName) is { } table && RealDate.IsKnown && RealDate.Now >= table.StartWeekDate ? table.Week : "";

    private async Task<MiniGamesRewards?> Table(string minigameName)
    {
        if (ListMiniGamesRewards.Count == 0) await GetMiniGameRewards();
        return ListMiniGamesRewards.FirstOrDefault(table => table.minigameName == minigameName);
    }

    private static MiniGamesRewards TableOf(JsonNode document) => new(
        DocumentReader.Text(document, "minigameName"), DocumentReader.Date(document, "StartWeekDate"),
        [.. (document["Rewards"] as JsonArray ?? throw new FormatException("\"Rewards\" is missing")).Select(RowOf)]);

    private static MiniGameRewardItem RowOf(JsonNode? row) => new(DocumentReader.Number(row, "minScore"),
        DocumentReader.Number(row, "maxScore"), DocumentReader.Text(row, "identifier"), DocumentReader.Number(row, "ammount"));
}
