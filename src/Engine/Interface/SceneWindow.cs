namespace Tirovan.Engine;

/// A window in the interface onto a scene of its own. The scene lives as long as the window.
public class SceneWindow(Scene scene, float radius = 0) : Widget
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
        painter.Clip(Box, radius);
        scene.View.Draw(painter, scene.Camera);
        painter.Pop();
    }

    protected override void Removed() => scene.Close();
}
