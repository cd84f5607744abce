using CoreGame;
using Tirovan.Engine;

/// Photographs of places as somebody enters them, and of all frames of the illustrated scenes; `montage` puts them on a sheet.
internal static class Places
{
    private const int Noon = 12 * 60, Evening = 20 * 60;
    /// No feast is near, so nothing is announced.
    public static readonly DateTime QuietDay = new(2026, 5, 12, 8, 0, 0);

    /// Every place with its people, by day and by night, in week 25, and as it is at the start of a game.
    public static void Enter(string folder, string[] parts)
    {
        using var host = Open(folder, QuietDay, 960, 540);
        foreach (var place in SceneFile.Names.Where(name => IsWanted(name, parts)).Order())
        foreach (var (hour, time) in new[] { ("day", Noon), ("night", Evening), ("start", Noon) })
        {
            if (hour == "start") GameData.Reset();
            else DataLoader.adjustTestingSceneData();
            Visit(host, place, time);
            host.Shot(Path.Combine(folder, $"{place}-{hour}.png"));
        }
    }

    public static void Visit(HeadlessHost host, string place, int time)
    {
        GameData.currentTime = time;
        // Nobody gets to a feast without an invitation
        GameData.currentEnteringEvent = BigEventTypeName.EidFitr;
        App.Scenes.Load(place);
        host.Run(2.2f);
    }

    public static void Illustrate(string folder, string[] parts)
    {
        using var host = Open(folder, QuietDay, 960, 540);
        DataLoader.adjustTestingSceneData();
        foreach (var scene in CGSceneLibrary.instance.ReferenceCGSceneList.Where(scene => IsWanted(scene.name, parts)))
        {
            App.Scenes.Load("sheet");
            host.Run(0.1f);
            var stage = App.Scenes.Current!.Interface.Hud.Add(new PictureStage());
            for (var frame = 0; CGSceneLibrary.GetPicture($"{scene.name}/{frame}") is { } picture; frame++)
            {
                stage.Show(picture);
                host.Run(1);
                host.Shot(Path.Combine(folder, $"{scene.name}-{frame + 1}.png"));
            }
        }
    }

    public static bool IsWanted(string name, string[] parts) =>
        parts.Length == 0 || parts.Any(part => name.Contains(part, StringComparison.OrdinalIgnoreCase));

    public static HeadlessHost Open(string folder, DateTime date, int width, int height)
    {
        Directory.CreateDirectory(folder);
        var host = new HeadlessHost(new() { DataFolder = Path.Combine(Path.GetTempPath(), "tirovan-sheets"), Date = date }, width, height);
        GameStart.Begin("area01");
        host.Run(3);
        return host;
    }
}
