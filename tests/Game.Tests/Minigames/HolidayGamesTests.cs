/*
 * Plays the holiday games by simulated input and compares a skilled player with one who presses at
 * random. Play starts a scene, calls the given action before each frame and returns the score,
 * while Skill picks the action that suits the scene. All chance comes from App.Random, which the
 * players share with each other, so an extra draw anywhere changes the games after it. The other
 * tests check prizes, ways back and the mouse.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>The games of the holidays, each played once with skill and once at random.</summary>
public sealed class HolidayGamesTests : SceneTest
{
    private const int BestPrize = 41;
    private static readonly Key[] arrows = [Key.Left, Key.Down, Key.Up, Key.Right];

    private static readonly Key[] anyKey = [.. arrows, Key.S, Key.Space];

    private static ArcadeGame Game => App.Scenes.Current!.First<ArcadeGame>()!;

    /// <summary>
    /// Down and up follow each other without a frame between them, so the caller has to run the
    /// next frame himself.
    /// </summary>
    private static void Press(Key key)
    {
        App.Input.KeyDown(key);
        App.Input.KeyUp(key);
    }

    /// <summary>The score of a whole game, in which `act` is asked in every frame.</summary>
    private int Play(string scene, Action act, string shot = "")
    {
        Open(scene);
        // Kept in a variable, so the loop and the score stay with this game whatever scene is
        // current later.
        var game = Game;
        Hold(Key.Enter);
        Until(() => game.gameIsReady);
        for (var frame = 0; !game.gameIsFinished; frame++)
        {
            act();
            Host.Frame();
            // Pictures are taken at frames 300, 900, 1500 and so on, and only if there is a folder
            // and a name; the random player passes no name.
            if (ShotFolder != null && shot.Length > 0 && frame % 600 == 300) Host.Shot(Path.Combine(ShotFolder, $"{shot}-{frame}.png"));
        }
        return (game as panjatPinangMainScript)?.TotalScore ?? game.minigameScore;
    }

    private static Action Skill(string scene) => scene switch
    {
        "minigame_BalapKarung" => Race,
        "minigame_PanjatPinang" => Climb,
        _ => Dance,
    };

    /// <summary>Presses the arrow that is lit, but not at once: no player is that quick.</summary>
    private static void Dance()
    {
        // One chance in three per frame makes the answer come after three frames on average.
        if (((jogetDasterController)Game).Columns.FirstOrDefault(column => column.IsLit) is { } lit && App.Random.Next(3) == 0)
            Press(arrows[lit.direction]);
    }

    /// <summary>Jumps late over what lies on the track, and nowhere else.</summary>
    private static void Race()
    {
        var race = (balapKarung_gameBase)Game;
        // The reach grows with the speed of the track: at a speed of 5 it is 0.9, and with the 0.6
        // below he jumps at less than 1.5 away.
        var reach = race.Obstacles.moveSpeed * 0.18f;
        if (race.Obstacles.OnTheWay.Any(thing => !thing.IsCoin && !thing.IsHit && thing.Position.X - race.playerController.Position.X < reach + 0.6f))
            Press(Key.S);
    }

    /// <summary>Looks for the nearest parcel, but leaves it where mud or grass is nearer.</summary>
    private static void Climb()
    {
        var climb = (panjatPinangMainScript)Game;
        var me = climb.playerObj.Position;
        if (App.Random.Next(6) != 0) return;
        // Rates a lane by what hangs there. A parcel one unit above the climber is worth 1, one
        // three units above a third. Mud or grass closer than 2.6 above, or 1.8 while he is down,
        // takes off 9, more than a few parcels make good; farther up it counts 0. The lane is
        // compared exactly, so its numbers must be those of the things.
        float Worth(float x) => climb.Stuff.Where(thing => thing.Position.X == x && thing.Position.Y > me.Y - (climb.playerObj.isDown ? 1.5f : 0.5f) && thing.Position.Y < me.Y + 6)
            .Sum(thing => thing.isScore ? 1 / (1 + MathF.Abs(thing.Position.Y - me.Y - 1)) : thing.Position.Y < me.Y + (climb.playerObj.isDown ? 1.8f : 2.6f) ? -9 : 0);
        float[] lanes = [-1.5f, 0, 1.5f];
        // The player does not swing past the pole while there is mud beside him
        bool IsFree(float x) => MathF.Abs(x - me.X) < 2 || Worth(0) > -5;
        // The small cost of the way decides between equal lanes: a neighbouring lane costs 0.03,
        // so without a better offer he stays.
        var best = lanes.Where(IsFree).MaxBy(x => Worth(x) - MathF.Abs(x - me.X) * 0.02f);
        if (best != me.X) Press(best < me.X ? Key.Left : Key.Right);
    }

    private static void PressAnything()
    {
        if (App.Random.Next(15) == 0) Press(anyKey[App.Random.Next(anyKey.Length)]);
    }

    [Theory]
    [InlineData("minigame_JogetDaster", 1)]
    [InlineData("minigame_JogetDaster", 2)]
    [InlineData("minigame_BalapKarung", 1)]
    [InlineData("minigame_BalapKarung", 2)]
    [InlineData("minigame_PanjatPinang", 1)]
    [InlineData("minigame_PanjatPinang", 2)]
    [InlineData("minigame_PanjatPinang", 3)]
    public void Who_plays_well_wins_the_best_prize(string scene, int seed)
    {
        // Draws some numbers first, so that the cases of one scene do not play the same game.
        for (var i = 0; i < seed; i++) App.Random.Next();
        var skilled = Play(scene, Skill(scene), scene);
        var lucky = Play(scene, PressAnything);
        Console.WriteLine($"{scene} {seed}: {skilled} against {lucky}");
        // Both halves are needed: a skilled 41 reaches the prize, but then chance may bring 20 at
        // most, or the game would reward mere pressing.
        Assert.True(skilled >= BestPrize && lucky * 2 < skilled, $"{skilled} against {lucky}");
    }

    [Theory]
    [InlineData(26, true)]
    [InlineData(25, false)]
    public void The_lunar_dance_has_its_own_prize_and_way_back(int hits, bool winsRedPacket)
    {
        GameData.minigameData = new MinigamePacket { backToScene = "area05", backToPosition = new(1, 2) };
        Open("Minigame_Lunar");
        Hold(Key.Enter);
        Until(() => Game.gameIsReady);
        // The points are given directly to meet the border exactly: 26 win the red packet and 25
        // do not.
        Game.AddScore(hits, default);
        Hold(Key.Escape);
        Tap("Yes");
        Assert.Equal(winsRedPacket ? 1 : 0, itemLibrary.getTotalItemCount((int)ItemEnum.Angpao));
        Host.Run(1);
        Hold(Key.Enter);
        UntilIn("area05");
        // The dance shares its controls with the games of Independence Day, but it must not count
        // as one of them.
        Assert.Equal((0, false), (GameData.BIGEVENT[(int)BigEventTypeName.IndependenceDay], GameData.PlayIndependenceGamesToday));
    }

    [Fact]
    public void Goats_that_were_caught_for_the_town_are_not_the_orphans()
    {
        (GameData.idulAdhaMinigameScore, GameData.minigameData) = (GameData.GOATS_TO_CATCH, new goatChasePacket { backToScene = "area06" });
        // The goal is already reached when the scene opens, and the packet names the way back.
        // After leaving, the score must be 0 again.
        Open("minigame_IdulAdha");
        Hold(Key.Escape);
        UntilIn("area06");
        Assert.Equal(0, GameData.idulAdhaMinigameScore);
    }

    [Fact]
    public void Early_steps_cost_a_point_and_an_arrow_by_mouse_but_nothing_by_key()
    {
        Open("minigame_JogetDaster");
        Hold(Key.Enter);
        var dance = (jogetDasterController)Game;
        Until(() => dance.isAnyDirectionIconMove);
        // Gives points to lose, so that the cost of the early click shows as 3 down to 2.
        dance.AddScore(3, default);
        var column = dance.Columns.Single(column => column.isMove);
        Press(arrows[column.direction]);
        Host.Frame();
        // The arrow is still on its way and not yet lit, so the key press was too early and was
        // ignored.
        Assert.True(column is { isMove: true, IsLit: false });
        App.Input.PointerPress(column.Target);
        Assert.Equal((2, false), (dance.minigameScore, column.isMove));
        Host.Run(0.04f);
        // The arrow taken by the mouse must soon be followed by another, or the dance would stand
        // still.
        Assert.True(dance.isAnyDirectionIconMove);
    }

    /// <summary>The same press makes the racer jump and the climber move to the right.</summary>
    [Theory]
    [InlineData("minigame_BalapKarung")]
    [InlineData("minigame_PanjatPinang")]
    public void The_mouse_plays_too(string scene)
    {
        Open(scene);
        Hold(Key.Enter);
        Until(() => Game.gameIsReady);
        App.Input.PointerPress(new(500, -100));
        Host.Run(0.1f);
        if (Game is balapKarung_gameBase race) Assert.False(race.playerController.isGrounded);
        else Assert.Equal(panjatPinangDirection.Right, ((panjatPinangMainScript)Game).playerObj.Lane);
    }
}
