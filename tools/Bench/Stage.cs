using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>The game on a headless host, always in the same state.</summary>
internal static class Stage
{
    public static HeadlessHost Empty() => new(new AppOptions
    {
        Seed = 1, Date = new(2026, 3, 10, 8, 0, 0), Quiet = true, DataFolder = Path.Combine(Path.GetTempPath(), "tirovan-bench"),
    });

    /// <summary>Starts the game in a scene and draws the first picture of it.</summary>
    public static HeadlessHost Open(string scene)
    {
        var host = Empty();
        // As with a window, the logo does not wait for what is loaded behind it
        if (scene == "intro") Background.LoopWaits = false;
        GameStart.Begin(scene == "intro" ? null : scene);
        Show(host, scene);
        return host;
    }

    public static void ChangeTo(HeadlessHost host, string scene)
    {
        App.Scenes.Load(scene);
        Show(host, scene);
    }

    private static void Show(HeadlessHost host, string scene)
    {
        for (var frames = 0; App.Scenes.IsLoading || App.Scenes.Current is not { View.Visible: true } open || open.Name != scene; frames++)
        {
            if (frames > 100) throw new InvalidOperationException($"{scene} does not open");
            host.Frame();
        }
        host.Draw();
    }
}
