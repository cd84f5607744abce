using CoreGame;
using Tirovan.Engine;

/// <summary>Photographs of places as somebody enters them, of all frames of the illustrated scenes and of their small pictures in the
/// phone; `montage` puts them on a sheet.</summary>
internal static class Places
{
    private const int Noon = 12 * 60, Evening = 20 * 60;
    /// <summary>A day with no holiday near.</summary>
    private static readonly DateTime QuietDay = new(2026, 9, 10, 12, 0, 0);

    /// <summary>Every place with its people, by day and by night, in week 25, and as it is at the start of a game.</summary>
    public static void Enter(string folder, string[] parts)
    {
        using var host = Open(folder);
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
        // A feast only opens with an invitation
        GameData.currentEnteringEvent = BigEventTypeName.EidFitr;
        App.Scenes.Load(place);
        host.Run(2.2f);
    }

    public static void Illustrate(string folder, string[] parts)
    {
        using var host = Open(folder);
        HaveFamily();
        foreach (var scene in CGSceneLibrary.instance.ReferenceCGSceneList.Where(scene => IsWanted(scene.name, parts)))
        {
            // A new part of the day would be announced in front of the pictures
            GameData.currentTime = Noon;
            App.Scenes.Load("sheet");
            host.Run(0.1f);
            var stage = App.Scenes.Current!.Interface.Hud.Add(new PictureStage());
            for (var frame = 0; CGSceneLibrary.GetPicture($"{scene.name}/{frame}") is { } picture; frame++)
            {
                stage.Show(picture);
                host.Run(1);
                host.Shot(Path.Combine(folder, $"{scene.name}-{frame + 1}.png"));
            }
            stage.Remove();
        }
    }

    /// <summary>Photographs the small pictures that the gallery shows of every scene.</summary>
    public static void Shrink(string folder, string[] parts)
    {
        using var host = Open(folder);
        HaveFamily();
        App.Scenes.Load("sheet");
        host.Run(0.1f);
        var hud = App.Scenes.Current!.Interface.Hud;
        foreach (var memory in Album.All.SelectMany(album => album.Memories).Where(memory => IsWanted(memory.Scene.name, parts)))
        {
            hud.Clear();
            hud.Add(new Image(new Thumbnails().Of(memory)) { Size = Thumbnails.Size * 7 });
            host.Run(0.02f);
            host.Shot(Path.Combine(folder, $"{memory.Scene.name}.png"));
        }
    }

    /// <summary>Gives the player a wife and a child, who are in many pictures.</summary>
    private static void HaveFamily()
    {
        DataLoader.adjustTestingSceneData();
        (GameData.MARRIED, GameData.WIFE_ID, GameData.WIFE_HASBABY) = (1, (int)NPCAlias.Nabila, true);
    }

    public static bool IsWanted(string name, string[] parts) =>
        parts.Length == 0 || parts.Any(part => name.Contains(part, StringComparison.OrdinalIgnoreCase));

    public static HeadlessHost Open(string folder, DateTime? date = null, int width = 960, int height = 540)
    {
        Directory.CreateDirectory(folder);
        var data = Path.Combine(Path.GetTempPath(), "tirovan-sheets");
        var host = new HeadlessHost(new() { Date = date ?? QuietDay, DataFolder = data }, width, height);
        GameStart.Begin("area01");
        host.Run(3);
        return host;
    }
}
