using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Fishes by mouse or by keys as a person does: all that he sees reaches his hands a quarter of a second late.</summary>
public sealed class Fisher(Player player, bool byKeys = false)
{
    private const float Reaction = 0.25f, OneFrame = 1f / App.StepsPerSecond, NearEnough = 0.2f, LongestFight = 90;

    public Fishing_GameBase? Fight => player.Scene.First<Fishing_GameBase>();

    /// <summary>Casts from the bank, waits for the float to go under, and pulls.</summary>
    public void Hook()
    {
        if (byKeys) player.Press(nameof(Key.F), 0.1f);
        else player.Tap("rod");
        Pull();
    }

    /// <summary>Waits for a bite and pulls, once the float is in the water.</summary>
    public void Pull()
    {
        var popup = gameBase.instance?.PopUpObject as fishingPopup ?? throw new CannotException("one cannot fish here");
        player.Until(() => popup.Bites, "a bite", 5);
        player.Wait(Reaction);
        if (byKeys) player.Press(nameof(Key.Space), 0.1f);
        else player.Tap("pull");
        player.Until(() => !popup.IsAlive, "the catch", 2);
    }

    /// <summary>Follows the fish until the fight is over, or for so many seconds. Returns true when it is landed.</summary>
    public bool Follow(float seconds = LongestFight)
    {
        player.Until(() => Fight is { isPlaying: true }, "the fight", 5);
        var (fight, seen) = (Fight!, new Queue<Vector2>());
        for (var end = App.Time.Seconds + seconds; fight.isPlaying && App.Time.Seconds < end; player.Wait(OneFrame))
        {
            seen.Enqueue(fight.fish.Position);
            if (seen.Count * OneFrame <= Reaction) continue;
            var fish = seen.Dequeue();
            if (byKeys) Steer(fish - fight.crosshair.Coasts);
            else App.Input.PointerMove(player.Scene.Camera.ToCanvas(fish));
        }
        App.Input.ReleaseAll();
        return GameData.minigameData is fishingPacket { isWinning: true };
    }

    private static void Steer(Vector2 way)
    {
        Hold(Key.D, way.X > NearEnough);
        Hold(Key.A, way.X < -NearEnough);
        Hold(Key.W, way.Y > NearEnough);
        Hold(Key.S, way.Y < -NearEnough);
    }

    private static void Hold(Key key, bool isDown)
    {
        if (isDown) App.Input.KeyDown(key);
        else App.Input.KeyUp(key);
    }
}
