namespace Tirovan.Engine;

/// Draws what stands in the world, from the far end to the near one.
public sealed class WorldView
{
    private readonly List<Visual> visuals = [];

    public Color Sky { get; set; } = new(0x8F, 0xB9, 0x5C);

    internal void Add(Visual visual) => visuals.Add(visual);

    internal void Draw(Painter painter, Camera camera)
    {
        painter.Fill(App.Screen.Visible, Sky);
        visuals.RemoveAll(static v => !v.IsAlive);
        Sort();
        painter.Push(-camera.Position * camera.Scale, camera.Scale);
        var view = camera.View;
        foreach (var visual in visuals)
            if (visual.IsActive && visual.Bounds.Overlaps(view)) visual.Draw(painter);
        painter.Pop();
    }

    internal void Close() => visuals.Clear();

    /// The order hardly changes from frame to frame, so sorting in place is nearly free.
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
