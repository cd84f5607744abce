namespace CoreGame;

/// <summary>The week's prizes of the shooting gallery, and which of them the player has won.</summary>
public sealed class prizeLoader
{
    public const string Game = "ShooterGames";

    /// <summary>The week's prizes; empty until they are loaded.</summary>
    public IReadOnlyList<MiniGameRewardItem> prizeListData { get; private set; } = [];
    public bool rewardIsLoaded => prizeListData.Count > 0;

    /// <summary>Loads the week's prizes. In a new week it first sets the points back to zero.</summary>
    public async Task Load()
    {
        var manager = MiniGameRewardsManager.instance;
        var prizes = await manager.getMiniGameReward(Game);
        if (await manager.checkMiniGameMustResetScore(Game, GameData.MINIGAME_SHOOTER_WEEK)) StartFromZero();
        if (await manager.Week(Game) is { Length: > 0 } week) GameData.MINIGAME_SHOOTER_WEEK = week;
        prizeListData = [.. prizes.Take(GameData.claimedPrize.Length)];
    }

    public bool IsClaimed(int rung) => GameData.claimedPrize[rung];
    public bool IsClaimable(int rung) => rung < prizeListData.Count && GameData.claimablePrize[rung] && !IsClaimed(rung);
    /// <summary>The lowest prize that waits for the player; -1 when there is none.</summary>
    public int FirstClaimable => Enumerable.Range(0, prizeListData.Count).FirstOrDefault(IsClaimable, -1);

    public bool HasAll => rewardIsLoaded && Enumerable.Range(0, prizeListData.Count).All(IsClaimed);

    /// <summary>Marks a prize as won. It stays won for the whole week.</summary>
    public void Unlock(int rung) => GameData.claimablePrize[rung] = true;

    /// <summary>Gives the player a prize that he has won, only once. Null when there is nothing to give or this version of the game
    /// does not know the prize.</summary>
    public MiniGameRewardItem? Claim(int rung)
    {
        if (!IsClaimable(rung)) return null;
        (GameData.claimedPrize[rung], GameData.claimablePrize[rung]) = (true, false);
        var prize = prizeListData[rung];
        if (!prize.CanBePaid)
        {
            Log.Warn($"{Game}: \"{prize.identifier}\" x {prize.ammount} is no prize");
            return null;
        }
        prize.Pay();
        return prize;
    }

    private static void StartFromZero()
    {
        Log.Info("Minigame Shooter Games score has reset");
        GameData.MINIGAME_SHOOTER_POINT = 0;
        for (var i = 0; i < GameData.claimedPrize.Length; i++) GameData.claimedPrize[i] = GameData.claimablePrize[i] = false;
    }
}
