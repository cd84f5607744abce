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

    /// Opens the scene once more, in a game whose opening story is over; otherwise that would cover the street.
    public static void PassOpening(HeadlessHost host, string scene)
    {
        for (var seen = cutsceneTitleEnum.intro01; seen <= cutsceneTitleEnum.intro05; seen++) GameData.EVENT_COMPLETED[(int)seen] = 1;
        App.Scenes.Load(scene);
        host.Run(2);
    }
}
