using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// The games of the holidays, played through by somebody who knows how and by somebody who presses whatever comes.
public sealed class HolidayGamesTests : SceneTest
{
    private const int BestPrize = 41;
    private static readonly Key[] arrows = [Key.Left, Key.Down, Key.Up, Key.Right];

    private static ArcadeGame Game => App.Scenes.Current!.First<ArcadeGame>()!;

    private static void Press(Key key)
    {
        App.Input.KeyDown(key);
        App.Input.KeyUp(key);
    }

    /// The score of a whole game, in which `act` is asked in every frame.
    private int Play(string scene, Action act, string shot = "")
    {
        Open(scene);
        var game = Game;
        Hold(Key.Enter);
        Until(() => game.gameIsReady);
        for (var frame = 0; !game.gameIsFinished; frame++)
        {
            act();
            Host.Frame();
            if (ShotFolder != null && shot.Length > 0 && frame % 600 == 300) Host.Shot(Path.Combine(ShotFolder, $"{shot}-{frame}.png"));
        }
        return game.minigameScore;
    }

    private static Action Skill(string scene) => scene switch
    {
        _ => Dance,
    };

    /// Nobody is faster than his fingers.
    private static void Dance()
    {
        if (((jogetDasterController)Game).Columns.FirstOrDefault(column => column.IsLit) is { } lit && App.Random.Next(3) == 0)
            Press(arrows[lit.direction]);
    }

    private static void PressAnything()
    {
        if (App.Random.Next(15) == 0) Press(arrows[App.Random.Next(arrows.Length)]);
    }

    [Theory]
    [InlineData("minigame_JogetDaster", 1)]
    [InlineData("minigame_JogetDaster", 2)]
    public void Who_plays_well_wins_the_best_prize(string scene, int seed)
    {
        for (var i = 0; i < seed; i++) App.Random.Next();
        var skilled = Play(scene, Skill(scene), scene);
        var lucky = Play(scene, PressAnything);
        Console.WriteLine($"{scene} {seed}: {skilled} against {lucky}");
        Assert.True(skilled >= BestPrize && lucky * 2 < skilled, $"{skilled} against {lucky}");
    }
}
