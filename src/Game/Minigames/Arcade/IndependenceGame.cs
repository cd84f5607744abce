namespace CoreGame;

/// The three games of Independence Day: one a year, for a prize that fits the score.
public abstract class IndependenceGame : ArcadeGame
{
    protected override IReadOnlyList<int> Prizes() => [itemLibrary.getMiniGameRandomRewards(minigameScore)];

    public override void exitMiniGame()
    {
        GameData.BIGEVENT[(int)BigEventTypeName.IndependenceDay] = RealDate.Now.Year;
        GameData.PlayIndependenceGamesToday = true;
        Leave(nameof(sceneName.area02));
    }
}
