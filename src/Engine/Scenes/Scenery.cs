using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Everything in a scene that stands still.
/// It is painted once for each light, and the moving figures are drawn into that picture.</summary>
public sealed class Scenery
{
    /// <summary>The share of lamplight that figures get where no lamp is near, so that their faces can be seen.</summary>
    private const float Glimmer = 0.4f;
    private const float FadeSeconds = 1.6f;
    private readonly List<Still> stills = [];
    private Still[] order = [];
    // The standing pieces from the end of `order`, packed tightly because every figure searches them in every frame
    private (float Depth, Rect Box)[] standing = [];
    private (Vector2 Foot, float Radius)[] lamps = [];
    private bool sorted = true;
    private Backdrop? shown, coming;
    private double fadeStart, lastDrawn;
    private float faded;

    public SceneLight Light { get; private set; } = new(Color.White);
    /// <summary>The only area that is lit, such as the inside of a room; null when everything is lit.</summary>
    public Rect? LitArea { get; set; }

    /// <summary>True when the picture behind the scenery shows where no piece covers it. This takes longer to draw.</summary>
    public bool SeeThrough { get; init; }

    internal bool IsEmpty => stills.Count == 0;

    public void Add(Still still)
    {
        stills.Add(still);
        Changed(still);
    }

    public void Remove(Still still)
    {
        if (stills.Remove(still)) Changed(still);
    }

    /// <summary>Paints an area again. To be called when the code of a floor would paint it differently now.</summary>
    public void Repaint(Rect area)
    {
        shown?.Forget(area);
        coming?.Forget(area);
    }

    /// <summary>Changes the light. Once the scene has been seen, one light fades softly into the other.</summary>
    public void Shine(SceneLight light)
    {
        if (light == Light) return;
        Light = light;
        coming?.Dispose();
        coming = shown == null ? null : new(light, shown.Density, LitArea, SeeThrough);
        (fadeStart, faded) = (double.MaxValue, 0);
    }

    /// <summary>Draws the scenery. The visuals are the figures that will be drawn into it afterwards.</summary>
    internal void Draw(Painter painter, Rect view, List<Visual> visuals)
    {
        Sort();
        // A change of light is not faded any more when the scene was out of sight meanwhile
        var wasMissed = coming != null && App.Time.Seconds - lastDrawn > FadeSeconds;
        if (wasMissed || (shown != null && shown.Density != painter.Density)) Close();
        lastDrawn = App.Time.Seconds;
        if (shown == null)
        {
            shown = new(Light, painter.Density, LitArea, SeeThrough);
            shown.Begin(view, order, WhatCovers(visuals, view));
        }
        shown.Draw(painter, view, order, 1);
        if (coming == null) shown.Prepare(view, order);
        else Fade(painter, view, coming);
    }

    private void Fade(Painter painter, Rect view, Backdrop next)
    {
        if (fadeStart == double.MaxValue && !next.IsReady(view, order)) return;
        if (fadeStart == double.MaxValue) fadeStart = App.Time.Seconds;
        faded = Math.Min((float)(App.Time.Seconds - fadeStart) / FadeSeconds, 1);
        next.Draw(painter, view, order, faded);
        if (faded < 1) return;
        shown?.Dispose();
        (shown, coming, faded) = (next, null, 0);
    }

    /// <summary>Draws the pieces that stand in front of a figure over it. Returns true when they hide its middle.</summary>
    internal bool Cover(Painter painter, Rect box, float depth)
    {
        if (shown == null) return false;
        var hidden = false;
        // The nearest pieces are at the end of the list, and the first one behind the figure ends the search
        for (var i = standing.Length - 1; i >= 0 && standing[i].Depth < depth; i--)
        {
            if (!standing[i].Box.Overlaps(box)) continue;
            var still = order[order.Length - standing.Length + i];
            hidden |= shown.Cover(painter, still, order, box, 1);
            if (faded > 0) coming?.Cover(painter, still, order, box, faded);
        }
        return hidden;
    }

    private Still[] WhatCovers(List<Visual> visuals, Rect view)
    {
        var seen = visuals.Where(v => v is { IsActive: true, NeverHidden: false } && v.Bounds.Overlaps(view))
            .Select(v => (v.Bounds, v.Depth)).ToArray();
        return [.. order.Where(still => still.Layer == Layer.Standing
            && Array.Exists(seen, who => still.Depth < who.Depth && still.Bounds.Overlaps(who.Bounds)))];
    }

    /// <summary>Sets the painter's light to that of the place where a figure stands.</summary>
    internal void LightUp(Painter painter, Vector2 feet)
    {
        var light = shown?.Light ?? Light;
        painter.Light = light.Sky;
        painter.NextLight = (Light.Sky, faded);
        painter.LampLight = (Light.Lamp, Light.LampsOn ? NearLamps(feet) * (light == Light ? 1 : faded) : 0);
    }

    private float NearLamps(Vector2 feet)
    {
        var dark = 1 - Glimmer;
        foreach (var (foot, radius) in lamps)
            dark *= Math.Clamp(((feet - foot) * new Vector2(1, 1.6f)).Length() / (radius * 2), 0, 1);
        return (1 - dark) * 0.95f;
    }

    internal void Close()
    {
        shown?.Dispose();
        coming?.Dispose();
        (shown, coming, faded) = (null, null, 0);
    }

    private void Changed(Still still)
    {
        sorted = false;
        Repaint(still.LitBounds);
    }

    private void Sort()
    {
        if (sorted) return;
        // A new list each time: painters in the background still read the old one
        order = [.. stills.OrderBy(s => s.Layer).ThenByDescending(s => s.Layer == Layer.Floor ? 0 : s.Depth)];
        standing = [.. order.Where(s => s.Layer == Layer.Standing).Select(s => (s.Depth, s.Bounds))];
        lamps = [.. order.SelectMany(s => s.Lamps.Select(l => (s.Position + new Vector2(l.Offset.X, -l.Foot - 0.4f), l.Radius)))];
        sorted = true;
    }
}
