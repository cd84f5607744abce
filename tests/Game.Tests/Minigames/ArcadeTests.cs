/*
 * Tests what ArcadeGame does for its games: the tutorial, the clock, the score, the prize and the
 * ways out. Trial is a game without rules that counts how often its hooks are called, and the
 * constructor puts it into a minigame scene in place of the usual one. Tests drive it with keys or
 * call its methods directly, then compare the counters with the prizes in the player's possession.
 * Prizes and exits are counted because each may happen once only.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>The frame of all games against the clock, tried on one without rules.</summary>
public sealed class ArcadeTests : SceneTest
{
    private const int Prize = (int)ItemEnum.Permen;
    private readonly Trial game = new();

    public ArcadeTests()
    {
        // Only this one scene gets the trial game. For others, such as area02, null is passed.
        App.Scenes.Build = name => SceneBuilder.Build(SceneFile.Load(name), name == "minigame_IdulAdha" ? game : null);
        Open("minigame_IdulAdha");
    }

    private sealed class Trial : ArcadeGame
    {
        /// <summary>
        /// A test can put -1 here for a game that gives no prize.
        /// </summary>
        public int[] Won = [Prize];
        public int StepsPlayed, Played, Exits;
        public bool Rests = true;

        protected override int Seconds => 3;
        protected override string Tutorial => "Do nothing.";
        protected override string[] Keys => ["A", "D"];
        protected override bool RestsWhileAsked => Rests;
        protected override void SetUp() { }
        protected override void Play() => StepsPlayed++;
        protected override IReadOnlyList<int> Prizes() => Won;

        protected override void Remember() => Played++;

        protected override void GoBack()
        {
            Exits++;
            Leave("area02");
        }
    }

    private static int Prizes => itemLibrary.getTotalItemCount(Prize);

    private void Start()
    {
        // Enter answers the tutorial. The game is not ready at once, so the wait belongs to
        // starting it.
        Hold(Key.Enter);
        Until(() => game.gameIsReady, 3);
    }

    /// <summary>Answers yes with the keys. The first press marks an answer, and the second goes on to yes.</summary>
    private void SayYes()
    {
        Hold(Key.Left);
        Hold(Key.Left);
        Hold(Key.Enter);
    }

    [Fact]
    public void It_is_played_for_its_time_and_pays_once()
    {
        Host.Run(2);
        Assert.Equal(0, game.StepsPlayed);
        Start();
        game.AddScore(2, default);
        game.AddScore(-5, default);
        // The score does not fall below zero: 2 - 5 stops at 0, and 4 more make 4. Without that
        // floor it would be 1.
        game.AddScore(4, default);
        Host.Run(3.1f);
        // Three seconds at 50 steps each make 150, although the host ran for 3.1 s.
        Assert.Equal((150, 4, true, 1), (game.StepsPlayed, game.minigameScore, game.gameIsFinished, Prizes));

        game.exitGame();
        game.finishGame();
        game.AddScore(1, default);
        // Pressed too early, right after the end, and therefore without effect. The same key
        // leaves two seconds later.
        Hold(Key.Enter);
        Assert.Equal((0, 4), (game.Exits, game.minigameScore));
        Host.Run(2);
        Hold(Key.Enter);
        UntilIn("area02");
        Assert.Equal((1, 1), (game.Exits, Prizes));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_wants_to_leave_is_asked_and_paid_once(bool rests)
    {
        game.Rests = rests;
        Start();
        Hold(Key.Escape);
        var played = game.StepsPlayed;
        Host.Run(0.5f);
        Assert.Equal(rests, game.StepsPlayed == played);
        // Enter without a choice means no, so the game goes on.
        Hold(Key.Enter);
        Assert.True(game.IsRunning);
        Hold(Key.Escape);
        // A resting game is left with yes. One that does not rest runs out of time behind the
        // question, and must pay once all the same.
        if (rests) SayYes();
        else Host.Run(3);
        Assert.Equal((true, 1), (game.gameIsFinished, Prizes));
    }

    [Fact]
    public void Who_changes_his_mind_at_the_start_does_not_play()
    {
        Hold(Key.Enter);
        // Comes before the game is ready, so it leads back without play, prize or record.
        Hold(Key.Escape);
        UntilIn("area02");
        Assert.Equal((false, 0, 0, 1), (game.gameIsReady, game.Played, Prizes, game.Exits));
    }

    [Fact]
    public void Without_a_prize_the_player_leaves_at_once()
    {
        game.Won = [-1];
        Start();
        game.finishGame();
        UntilIn("area02");
        Assert.Equal(0, Prizes);
    }
}
