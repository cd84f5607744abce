namespace CoreGame;

/// <summary>The three games of Independence Day: one a day, for a prize that fits the score.</summary>
public abstract class IndependenceGame : ArcadeGame
{
    /// <summary>Where the hosts of the games wait, and where the player comes back to.</summary>
    private static readonly Vector2 field = new(2, -6.5f);

    protected override IReadOnlyList<int> Prizes() => [itemLibrary.getMiniGameRandomRewards(minigameScore)];

    protected override void Remember()
    {
        Feast.EndGame(BigEventTypeName.IndependenceDay);
        GameData.PlayIndependenceGamesToday = true;
    }

    protected override void GoBack() => Leave(nameof(sceneName.area02), field);
}
