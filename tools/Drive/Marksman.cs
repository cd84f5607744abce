/*
 * Plays the shooting gallery through simulated pointer or key input and returns its score. Play
 * waits for the gallery, starts it with Enter and then makes one attempt after another until the
 * gallery stops running. An aimed attempt picks a target, spoils the aim with a random shake, and
 * either clicks where the target will be or steers the crosshair there with held keys.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Plays the shooting gallery by mouse or by keys as a person does: he sees everything a quarter of a second late,
/// aims ahead of what moves, and needs a moment between two shots.</summary>
public sealed class Marksman(Player player, bool byKeys = false)
{
    private const float Reaction = 0.25f, OneFrame = 1f / App.StepsPerSecond, BetweenShots = 0.7f, Shaking = 0.22f, NearEnough = 0.3f;

    public tembakMainScript? Gallery => player.Scene.First<tembakMainScript>();

    /// <summary>Plays from the start panel to the summary, and returns the score.</summary>
    public int Play(bool atRandom = false)
    {
        player.Until(() => Gallery is { IsInPlay: true }, "the gallery", 5);
        var gallery = Gallery!;
        player.Press(nameof(Key.Enter), 0.1f);
        player.Until(() => gallery.IsRunning, "the start", 5);
        while (gallery.IsRunning)
            if (atRandom) ShootAnywhere();
            else ShootAtTheBest(gallery);
        return gallery.minigameScore;
    }

    private void ShootAnywhere()
    {
        player.Wait(BetweenShots / 2);
        var window = App.Screen.Visible.Size / 2 - new Vector2(0, 200);
        Click(new Vector2(App.Random.NextSingle() * 2 - 1, App.Random.NextSingle() * 2 - 1) * window);
    }

    /// <summary>Shoots at the target that scores most and is not about to leave.</summary>
    private void ShootAtTheBest(tembakMainScript gallery)
    {
        // Together with the wait before the click this makes 0.45 + 0.25 = 0.7 seconds for one
        // shot by mouse. It comes before the choice of a target, so time passes even when there is
        // none.
        player.Wait(BetweenShots - Reaction);
        // The place one second ahead must lie within 8 of x = 0: a target at 7 moving at 2 would
        // be at 9 and is passed over.
        var target = gallery.Targets.Where(one => one.IsStanding && Math.Abs(one.Position.X + one.Velocity.X) < 8)
            .OrderByDescending(one => one.Score).ThenBy(one => Vector2.Distance(one.Middle, gallery.Crosshair.Position)).FirstOrDefault();
        if (target == null) return;
        var (seen, speed) = (target.Middle, target.Velocity);
        // Each axis strays by up to 0.22 for a target at rest, and by up to 0.44 at speed 4.
        var shake = new Vector2(App.Random.NextSingle() - 0.5f, App.Random.NextSingle() - 0.5f) * 2 * Shaking * (1 + speed.Length() / 4);
        if (byKeys) SteerTo(gallery, target, shake);
        else
        {
            player.Wait(Reaction);
            Click(gallery.Scene.Camera.ToCanvas(seen + speed * Reaction + shake));
        }
    }

    private void SteerTo(tembakMainScript gallery, targetShooting target, Vector2 shake)
    {
        for (var tries = 0; gallery.IsRunning && target.IsStanding && tries < 150; tries++, player.Wait(OneFrame))
        {
            var way = target.Middle + shake / 2 - gallery.Crosshair.Position;
            if (way.Length() < NearEnough)
            {
                App.Input.ReleaseAll();
                player.Press(nameof(Key.Space), OneFrame);
                return;
            }
            // An axis rests within 0.15. With both at rest the distance is at most about 0.21,
            // below 0.3, so the crosshair does not stop without a shot.
            Hold(Key.D, way.X > NearEnough / 2);
            Hold(Key.A, way.X < -NearEnough / 2);
            Hold(Key.W, way.Y > NearEnough / 2);
            Hold(Key.S, way.Y < -NearEnough / 2);
        }
        App.Input.ReleaseAll();
    }

    private static void Click(Vector2 at)
    {
        App.Input.PointerMove(at);
        App.Input.PointerPress(at);
        App.Input.PointerRelease(at);
    }

    private static void Hold(Key key, bool isDown)
    {
        if (isDown) App.Input.KeyDown(key);
        else App.Input.KeyUp(key);
    }
}
