/*
 * Tells watching zones which other zones come and go. After the components have had their fixed
 * step, the scene calls Check, which compares present overlaps with the watcher's Inside list and
 * reports only the differences. Dead zones are dropped first, because the scene's sweep takes them
 * out of the component list, where the comparison could no longer find them.
 */
using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A shape in the world that can be pointed at, and that notices other zones when they overlap it.
/// Zones never push each other.</summary>
public class Zone(Vector2 size, Vector2 offset = default) : Component
{
    internal readonly List<Zone> Inside = [];

    public Vector2 Size { get; set; } = size;
    public Vector2 Offset { get; set; } = offset;
    public bool Round { get; init; }
    /// <summary>Only zones that watch report who comes and goes.</summary>
    public bool Watches { get; set; }

    public Rect Bounds => Rect.Around(Position + Offset, Size);

    public event Action<Entity>? Entered;
    /// <summary>Not called when the scene closes.</summary>
    public event Action<Entity>? Left;

    public bool Contains(Vector2 point) =>
        Round ? Vector2.Distance(point, Position + Offset) <= Size.X / 2 : Bounds.Contains(point);

    public bool Overlaps(Zone other)
    {
        if (!Bounds.Overlaps(other.Bounds)) return false;
        if (!Round && !other.Round) return true;
        if (Round && other.Round)
            return Vector2.Distance(Position + Offset, other.Position + other.Offset) < (Size.X + other.Size.X) / 2;
        var (circle, box) = Round ? (this, other) : (other, this);
        var center = circle.Position + circle.Offset;
        // The point of the box nearest to the centre decides: with a right edge at 3 and a circle
        // of size 2 centred at 3.5 on the same height, the distance 0.5 is below 1, so they
        // overlap.
        return Vector2.Distance(box.Bounds.Clamp(center), center) < circle.Size.X / 2;
    }

    internal void Report(Zone other, bool came) =>
        Log.Try(() => (came ? Entered : Left)?.Invoke(other.Entity), $"{Entity} does not notice {other.Entity}");
}

internal static class Triggers
{
    public static void Check(Scene scene)
    {
        var components = scene.Components;
        for (var i = 0; i < components.Count; i++)
        {
            // A watcher that is switched off keeps its Inside list; what changed meanwhile is
            // reported once it is active again.
            if (components[i] is not Zone { Watches: true, IsActive: true } watcher) continue;
            DropDead(watcher);
            for (var k = 0; k < components.Count && !scene.IsClosed; k++)
            {
                if (components[k] is not Zone other || other.Entity == watcher.Entity) continue;
                // A zone that is switched off counts as gone, even if it has not moved.
                var inside = other.IsActive && watcher.Overlaps(other);
                if (inside == watcher.Inside.Contains(other)) continue;
                // The list changes before the report, so handlers already find the new state in
                // it.
                if (inside) watcher.Inside.Add(other);
                else watcher.Inside.Remove(other);
                watcher.Report(other, inside);
            }
        }
    }

    private static void DropDead(Zone watcher)
    {
        // Backwards, so that a removal does not shift the entries still to be checked.
        for (var i = watcher.Inside.Count - 1; i >= 0; i--)
        {
            var zone = watcher.Inside[i];
            if (zone.IsAlive) continue;
            watcher.Inside.RemoveAt(i);
            watcher.Report(zone, false);
        }
    }
}
