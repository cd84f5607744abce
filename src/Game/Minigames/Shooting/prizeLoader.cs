namespace CoreGame;

/// <summary>The week's prizes of the shooting gallery, and which of them the player has won.</summary>
public sealed class prizeLoader
{
    public const string Game = "ShooterGames";

    /// <summary>Empty until they have arrived.</summary>
    public IReadOnlyList<MiniGameRewardItem> prizeListData { get; private set; } = [];
    public bool rewardIsLoaded => prizeListData.Count > 0;

    /// <summary>With a new week the points start from zero, before anything can be claimed.</summary>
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

    /// <summary>What has been won once stays won for the week.</summary>
    public void Unlock(int rung) => GameData.claimablePrize[rung] = true;

    /// <summary>The prize is the player's, once. Nothing comes of one that this version of the game does not know.</summary>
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
