using CoreGame;
using Tirovan.Engine;

/// Photographs of places as somebody enters them, and of all frames of the illustrated scenes; `montage` puts them on a sheet.
internal static class Places
{
    private const int Noon = 12 * 60, Evening = 20 * 60;
    /// No holiday is near.
    public static readonly DateTime Ordinary = new(2026, 9, 10, 12, 0, 0);

    /// Every place with its people, by day and by night, in week 25.
    public static void Enter(string folder, string[] parts)
    {
        using var host = Open(folder, Ordinary, 960, 540);
        foreach (var place in SceneFile.Names.Where(name => IsWanted(name, parts)).Order())
        foreach (var (hour, time) in new[] { ("day", Noon), ("night", Evening) })
        {
            Visit(host, place, time);
            host.Shot(Path.Combine(folder, $"{place}-{hour}.png"));
        }
    }

    public static void Illustrate(string folder, string[] parts)
    {
        using var host = Open(folder, Ordinary, 960, 540);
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

    public static void Visit(HeadlessHost host, string place, int time)
    {
        DataLoader.adjustTestingSceneData();
        GameData.currentTime = time;
        // Nobody gets to a feast without an invitation
        GameData.currentEnteringEvent = BigEventTypeName.EidFitr;
        App.Scenes.Load(place);
        host.Run(2.2f);
    }

    public static bool IsWanted(string name, string[] parts) =>
        parts.Length == 0 || parts.Any(part => name.Contains(part, StringComparison.OrdinalIgnoreCase));

    public static HeadlessHost Open(string folder, DateTime date, int width, int height)
    {
        Directory.CreateDirectory(folder);
        var host = new HeadlessHost(new() { Date = date, DataFolder = Path.Combine(Path.GetTempPath(), "tirovan-sheets") }, width, height);
        GameStart.Begin("area01");
        host.Run(3);
        return host;
    }
}
