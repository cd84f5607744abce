using System.Globalization;
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

/// <summary>Whole places seen from above, with everybody who is there at some hour.</summary>
internal static class Maps
{
    private const int Width = 2880, Height = 1620;

    /// <summary>Photographs places. The words are parts of their names, hours such as `at=17`, a date such as `on=2026-12-20`, and groups
    /// of the scene to show or hide, such as `+petshop.not -petshop`.</summary>
    public static void Survey(string folder, string[] words)
    {
        var hours = Options(words, "at=").Select(int.Parse).DefaultIfEmpty(12).ToArray();
        DateTime? date = Options(words, "on=").FirstOrDefault() is { } day ? DateTime.Parse(day, CultureInfo.InvariantCulture) : null;
        var groups = words.Where(word => word[0] is '+' or '-').ToArray();
        var parts = words.Except(groups).Where(word => !word.Contains('=')).ToArray();
        using var host = Places.Open(folder, date, Width, Height);
        foreach (var place in SceneFile.Names.Where(name => Places.IsWanted(name, parts)).Order())
        foreach (var hour in hours)
        {
            HaveSeenAll();
            Places.Visit(host, place, hour * 60);
            var scene = App.Scenes.Current!;
            foreach (var group in groups) scene.Find("/groups/" + group[1..])?.Active = group[0] == '+';
            // Holidays are announced in a window, which blurs the world behind it
            while (gameBase.instance is { PopUpObject: not null } controller) controller._popupmanager.CloseCurrentPopup(false);
            StepBack(scene);
            host.Run(0.5f);
            host.Shot(Path.Combine(folder, $"{place}-{hour:00}.png"));
            foreach (var person in scene.All<PersonFigure>().Where(person => person.IsActive)) Tell($"{place}-{hour:00}", person);
        }
    }

    private static IEnumerable<string> Options(string[] words, string key) =>
        words.Where(word => word.StartsWith(key, StringComparison.Ordinal)).Select(word => word[key.Length..]);

    /// <summary>Makes sure that no story begins, and that the village has all its buildings.</summary>
    private static void HaveSeenAll()
    {
        DataLoader.adjustTestingSceneData();
        Array.Fill(GameData.EVENT_COMPLETED, 1);
        Array.Fill(GameData.unlockedVillageBuildings, 1);
        GameData.allowedIntoVillageHall = GameData.petUnlocked = true;
    }

    /// <summary>Moves the camera back until the whole place is in the picture.</summary>
    private static void StepBack(Scene scene)
    {
        foreach (var framing in scene.All<LandscapeFraming>()) framing.Enabled = false;
        foreach (var framing in scene.All<RoomFraming>()) framing.Enabled = false;
        scene.Interface.Hud.Visible = scene.Interface.Popups.Visible = false;
        var (camera, all) = (scene.Camera, scene.Camera.Bounds!.Value);
        (camera.Target, camera.Bounds, camera.Position) = (null, null, all.Center);
        camera.Zoom = Math.Min(camera.Size.X / all.Width, camera.Size.Y / all.Height) / Camera.UnitSize;
    }

    /// <summary>Prints where a person stands in the place, and where in the picture.</summary>
    private static void Tell(string picture, PersonFigure person)
    {
        var camera = person.Scene.Camera;
        var pixel = (camera.ToCanvas(person.Position) * new Vector2(1, -1) / camera.Size + new Vector2(0.5f)) * new Vector2(Width, Height);
        Console.WriteLine(FormattableString.Invariant(
            $"{picture} {person.Entity.Name} {person.Position.X:0.0},{person.Position.Y:0.0} {pixel.X:0},{pixel.Y:0}"));
    }
}
