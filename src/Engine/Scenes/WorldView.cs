using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Draws the scenery and the figures that move in it, from the far end to the near one.</summary>
public sealed class WorldView
{
    private const int SteadyFrames = 8;
    private readonly List<Visual> visuals = [];
    private float scale, last;
    private int steadyFor;

    public Scenery Scenery { get; } = new();
    /// <summary>False while something else covers the whole picture.</summary>
    public bool Visible { get; set; } = true;
    /// <summary>Seen where there is no scenery at all.</summary>
    public Color Sky { get; set; } = new(0x8F, 0xB9, 0x5C);

    internal void Add(Visual visual) => visuals.Add(visual);

    internal void Draw(Painter painter, Camera camera)
    {
        visuals.RemoveAll(static v => !v.IsAlive);
        Sort();
        // Pictures are painted anew for a zoom that stays; while it changes they are stretched
        steadyFor = camera.Scale == last ? steadyFor + 1 : 0;
        last = camera.Scale;
        if (scale == 0 || steadyFor >= SteadyFrames) scale = camera.Scale;
        var view = camera.View;
        painter.Push(Vector2.Zero, scale);
        var stretched = camera.Scale != scale;
        if (stretched) painter.Push(Vector2.Zero, camera.Scale / scale, animated: true);
        painter.Push(-camera.OnWholePixels(painter.Density));
        if (Scenery.IsEmpty) painter.Fill(view.Grow(1), Sky);
        else Scenery.Draw(painter, view, visuals);
        foreach (var visual in visuals)
            if (visual.IsActive && visual.Bounds.Overlaps(view)) TryDraw(painter, visual);
        painter.LightUp();
        painter.Pop();
        if (stretched) painter.Pop();
        painter.Pop();
    }

    private void TryDraw(Painter painter, Visual visual)
    {
        var mark = painter.Mark;
        try
        {
            Draw(painter, visual);
        }
        catch (Exception e)
        {
            painter.BackTo(mark);
            Log.Error($"{visual.Entity} cannot be drawn", e);
            visual.Enabled = false;
        }
    }

    private void Draw(Painter painter, Visual visual)
    {
        if (visual.Shines) painter.LightUp();
        else Scenery.LightUp(painter, visual.Position);
        visual.Draw(painter);
        if (visual.NeverHidden || !Scenery.Cover(painter, visual.Bounds, visual.Depth) || !visual.ShowsThrough) return;
        painter.Push(Vector2.Zero, opacity: 0.35f);
        visual.Draw(painter);
        painter.Pop();
    }

    internal void Close()
    {
        visuals.Clear();
        Scenery.Close();
    }

    /// <summary>The order hardly changes from frame to frame, so sorting in place is nearly free.</summary>
    private void Sort()
    {
        for (var i = 1; i < visuals.Count; i++)
        {
            var visual = visuals[i];
            var k = i;
            for (; k > 0 && visuals[k - 1].Depth < visual.Depth; k--) visuals[k] = visuals[k - 1];
            visuals[k] = visual;
        }
    }
}
