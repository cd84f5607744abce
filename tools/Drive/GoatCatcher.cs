using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Runs after goats by mouse or by keys as a person does: what he sees reaches his hands a quarter of a second late.</summary>
public sealed class GoatCatcher(Player player, bool byKeys = false)
{
    private const float Reaction = 0.25f, OneFrame = 1f / App.StepsPerSecond, NearEnough = 0.25f;
    private static readonly Key[] keys = [Key.W, Key.A, Key.S, Key.D, Key.Space];

    public IdulAdha_gameBase Game => player.Scene.First<IdulAdha_gameBase>() ?? throw new CannotException("there are no goats here");

    /// <summary>Closes the panel that explains the game, and waits for the start.</summary>
    public void Begin()
    {
        player.Until(() => Game.IsInPlay, "the goats", 10);
        player.Wait(1);
        if (byKeys) player.Press(nameof(Key.Enter), 0.1f);
        else player.Tap(TextLibrary.showText("tX_START"));
        player.Until(() => Game.IsRunning, "the start", 5);
    }

    /// <summary>Runs after the nearest goat and holds on when it rears, until all are caught or time is up.</summary>
    public int Catch()
    {
        var (game, seen) = (Game, new Queue<(Vector2 Way, Vector2 Goat, bool Rears)>());
        for (var wasRearing = false; game.IsRunning; player.Wait(OneFrame))
        {
            var me = game.Player!.Position;
            var goat = player.Scene.All<RunawayGoat>().Where(goat => !goat.IsCaught).MinBy(goat => Vector2.Distance(goat.Position, me))!;
            seen.Enqueue((goat.Position - me, goat.Position, goat.IsRearing));
            if (seen.Count * OneFrame <= Reaction) continue;
            var (way, place, rears) = seen.Dequeue();
            if (byKeys) Steer(way, holdsOn: rears);
            else if (!rears || wasRearing) Follow(place);
            else App.Input.PointerRelease(App.Input.Pointer);
            wasRearing = rears;
        }
        App.Input.ReleaseAll();
        return game.minigameScore;
    }

    /// <summary>Presses keys at random, like a player who has not read the panel.</summary>
    public int PressAnything(Random random)
    {
        for (var game = Game; game.IsRunning; player.Wait(0.2f))
        {
            App.Input.ReleaseAll();
            App.Input.KeyDown(keys[random.Next(keys.Length)]);
        }
        App.Input.ReleaseAll();
        return Game.minigameScore;
    }

    private void Follow(Vector2 place)
    {
        var at = player.Scene.Camera.ToCanvas(place);
        App.Input.PointerMove(at);
        if (!App.Input.PointerDown) App.Input.PointerPress(at);
    }

    private static void Steer(Vector2 way, bool holdsOn)
    {
        Hold(Key.D, way.X > NearEnough);
        Hold(Key.A, way.X < -NearEnough);
        Hold(Key.W, way.Y > NearEnough);
        Hold(Key.S, way.Y < -NearEnough);
        Hold(Key.Space, holdsOn);
    }

    private static void Hold(Key key, bool isDown)
    {
        if (isDown) App.Input.KeyDown(key);
        else App.Input.KeyUp(key);
    }
}
