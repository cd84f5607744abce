using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// The game on a headless host, always in the same state.
internal static class Stage
{
    public static HeadlessHost Open(string scene)
    {
        var host = new HeadlessHost(new AppOptions
        {
            Seed = 1, Date = new(2026, 3, 10, 8, 0, 0), Quiet = true, DataFolder = Path.Combine(Path.GetTempPath(), "tirovan-bench"),
        });
        GameStart.Begin(scene);
        // The first frame opens the scene, in the second it can be seen
        host.Frame();
        host.Frame();
        host.Draw();
        return host;
    }
}
