namespace CoreGame;

/// The three games of Independence Day: one a day, for a prize that fits the score.
public abstract class IndependenceGame : ArcadeGame
{
    /// Where their hosts wait.
    private static readonly Vector2 field = new(2, -6.5f);

    protected override IReadOnlyList<int> Prizes() => [itemLibrary.getMiniGameRandomRewards(minigameScore)];

    protected override void Remember()
    {
        Feast.EndGame(BigEventTypeName.IndependenceDay);
        GameData.PlayIndependenceGamesToday = true;
    }

    protected override void GoBack() => Leave(nameof(sceneName.area02), field);
}
