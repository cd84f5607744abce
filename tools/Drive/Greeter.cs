/*
 * Plays a greeting minigame against the clock and returns its score. `Play` picks the nearest
 * guest not yet greeted and keeps after him by `Click` or `WalkUpTo`, while `Fumble` gives random
 * input instead. Both go through `Start` first, which waits until the game is running.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Shakes hands on the morning of Eid: looks around,
/// makes for the nearest neighbour and greets him, by mouse or by keys.</summary>
public sealed class Greeter(Player player, bool byKeys = false)
{
    private const float Reaction = 0.25f, OneFrame = 1f / App.StepsPerSecond, GivesUpAfter = 4, NearEnough = 0.15f;

    private readonly List<Vector2> corners = [];

    private IdulFitri_gameBase Game => player.Scene.First<IdulFitri_gameBase>()!;
    private Vector2 Place => Game.Player!.Position;

    /// <summary>Starts the game and plays it to the end of its time.</summary>
    public int Play()
    {
        Start();
        while (Game.IsRunning)
        {
            player.Wait(Reaction);
            // `MinBy` gives null when nobody is left to greet, and that ends the loop before the
            // time is up.
            if (player.Scene.All<EidGuest>().Where(guest => !guest.IsGreeted).MinBy(guest => Vector2.Distance(guest.Position, Place))
                is not { } next) break;
            // After four seconds without a greeting the choice is made anew, and it may fall on
            // the same guest.
            for (var end = App.Time.Seconds + GivesUpAfter; Game.IsRunning && !next.IsGreeted && App.Time.Seconds < end;)
                if (byKeys) WalkUpTo(next);
                else Click(next);
            // `WalkUpTo` leaves keys held between its calls, so they are let go before the next
            // pause.
            App.Input.ReleaseAll();
        }
        player.Until(() => !Game.IsRunning, "the end of the time", 70);
        return Game.minigameScore;
    }

    /// <summary>Clicks anywhere and presses the key now and then.</summary>
    public int Fumble(Random chance)
    {
        for (Start(); Game.IsRunning; player.Wait(Reaction))
            if (chance.Next(2) == 0) player.Press(nameof(Key.E), OneFrame);
            else player.Tap(new Vector2(chance.Next(-900, 900), chance.Next(-500, 400)));
        return Game.minigameScore;
    }

    private void Start()
    {
        player.Press(nameof(Key.Enter), 0.1f);
        player.Until(() => Game.IsRunning, "the start of the game", 3);
    }

    private void Click(EidGuest guest)
    {
        // Aims a little above the guest's position. A guest outside the view is clicked at the
        // edge: canvas point (1200, 100) becomes (900, 100).
        player.Tap(Vector2.Clamp(player.Scene.Camera.ToCanvas(guest.Position + new Vector2(0, 0.8f)), new(-900, -480), new(900, 400)));
        player.Wait(Reaction);
    }

    private void WalkUpTo(EidGuest guest)
    {
        // Take the way round whatever stands between them
        corners.Clear();
        player.Scene.Paths!.FindPath(Place, guest.Position, corners);
        // Corners within 0.3 count as reached. With none further away the index is -1, and he
        // heads straight for the guest.
        var next = corners.FindIndex(corner => Vector2.Distance(corner, Place) > 2 * NearEnough);
        var way = (next < 0 ? guest.Position : corners[next]) - Place;
        // Each axis is judged alone: a way of (0.5, -0.1) holds D and lets go of A, W and S.
        Hold(Key.D, way.X > NearEnough);
        Hold(Key.A, way.X < -NearEnough);
        Hold(Key.W, way.Y > NearEnough);
        Hold(Key.S, way.Y < -NearEnough);
        if (guest.Entity.Get<MinigameResident>()!.testInteraction()) player.Press(nameof(Key.E), OneFrame);
        else player.Wait(OneFrame);
    }

    private static void Hold(Key key, bool isDown)
    {
        if (isDown) App.Input.KeyDown(key);
        else App.Input.KeyUp(key);
    }
}
