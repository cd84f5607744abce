namespace Tirovan.Engine;

/// <summary>A widget that shows a scene of its own, which lives as long as the widget. The corners are painted over in the colour around
/// them, since round clipping would slow down everything that is drawn inside.</summary>
public class SceneWindow(Scene scene, float radius, Color around) : Widget
{
    private long steps = App.Time.StepCount;

    public Scene Scene => scene;

    protected override void Update()
    {
        scene.Camera.Opening = Size;
        for (; steps < App.Time.StepCount; steps++) scene.FixedStep();
        scene.Frame();
    }

    protected override void Paint(Painter painter)
    {
        if (!IsAlive) return;
        painter.Push();
        painter.Clip(Box);
        scene.View.Draw(painter, scene.Camera);
        painter.Corners(Box, radius, around);
        painter.Pop();
    }

    protected override void Removed() => scene.Close();
}
