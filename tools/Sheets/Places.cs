using CoreGame;
using Tirovan.Engine;

/// Photographs of places as somebody enters them, and of all frames of the illustrated scenes; `montage` puts them on a sheet.
internal static class Places
{
    private const int Noon = 12 * 60, Evening = 20 * 60;
    /// No holiday is near.
    private static readonly DateTime OrdinaryDay = new(2026, 9, 10, 8, 0, 0);

    /// Every place with its people, by day and by night, in week 25.
    public static void Enter(string folder, string[] parts)
    {
        using var host = Open(folder);
        foreach (var place in SceneFile.Names.Where(name => IsWanted(name, parts)).Order())
        foreach (var (hour, time) in new[] { ("day", Noon), ("night", Evening) })
        {
            DataLoader.adjustTestingSceneData();
            GameData.currentTime = time;
            // Nobody gets to a feast without an invitation
            GameData.currentEnteringEvent = BigEventTypeName.EidFitr;
            App.Scenes.Load(place);
            host.Run(2.2f);
            host.Shot(Path.Combine(folder, $"{place}-{hour}.png"));
        }
    }

    /// Every place whole, with its people at an hour. `at=17` sets another hour, `+petshop` shows a group of the scene and `-petshop` hides it.
    public static void Survey(string folder, string[] words)
    {
        using var host = Open(folder, 2880, 1620);
        var hour = words.Where(word => word.StartsWith("at=", StringComparison.Ordinal)).Select(word => int.Parse(word[3..])).FirstOrDefault(12);
        var parts = words.Where(word => !word.StartsWith("at=", StringComparison.Ordinal) && word[0] is not ('+' or '-')).ToArray();
        foreach (var place in SceneFile.Names.Where(name => IsWanted(name, parts)).Order())
        {
            DataLoader.adjustTestingSceneData();
            (GameData.currentTime, GameData.currentEnteringEvent) = (hour * 60, BigEventTypeName.EidFitr);
            App.Scenes.Load(place);
            host.Run(2.2f);
            var scene = App.Scenes.Current!;
            foreach (var word in words.Where(word => word[0] is '+' or '-'))
                if (scene.Find("/groups/" + word[1..]) is { } group) group.Active = word[0] == '+';
            foreach (var framing in scene.All<LandscapeFraming>()) framing.Enabled = false;
            var (camera, all) = (scene.Camera, scene.Camera.Bounds!.Value);
            (camera.Target, camera.Position, camera.Bounds) = (null, all.Center, null);
            scene.Interface.Hud.Visible = scene.Interface.Popups.Visible = false;
            camera.Zoom = Math.Min(camera.Size.X / all.Width, camera.Size.Y / all.Height) / Camera.UnitSize;
            host.Run(0.5f);
            host.Shot(Path.Combine(folder, $"{place}-{hour}.png"));
        }
    }

    public static void Illustrate(string folder, string[] parts)
    {
        using var host = Open(folder);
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

    private static bool IsWanted(string name, string[] parts) =>
        parts.Length == 0 || parts.Any(part => name.Contains(part, StringComparison.OrdinalIgnoreCase));

    private static HeadlessHost Open(string folder, int width = 960, int height = 540)
    {
        Directory.CreateDirectory(folder);
        var host = new HeadlessHost(new() { Date = OrdinaryDay, DataFolder = Path.Combine(Path.GetTempPath(), "tirovan-sheets") }, width, height);
        GameStart.Begin("area01");
        host.Run(3);
        return host;
    }
}
