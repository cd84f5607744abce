using System.Globalization;
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

/// Whole places seen from above, with everybody who is there at some hour.
internal static class Maps
{
    /// Words are parts of names, hours such as `at=17`, a date such as `on=2026-12-20`, and groups of the scene to show or hide: `+petshop -petshop.not`.
    public static void Survey(string folder, string[] words)
    {
        var hours = Options(words, "at=").Select(int.Parse).DefaultIfEmpty(12).ToArray();
        var date = Options(words, "on=").Select(text => DateTime.Parse(text, CultureInfo.InvariantCulture)).FirstOrDefault(Places.QuietDay);
        var parts = words.Where(word => !word.Contains('=') && word[0] is not ('+' or '-')).ToArray();
        using var host = Places.Open(folder, date, 2880, 1620);
        foreach (var place in SceneFile.Names.Where(name => Places.IsWanted(name, parts)).Order())
        foreach (var hour in hours)
        {
            DataLoader.adjustTestingSceneData();
            // No story begins, and the village has all its buildings
            Array.Fill(GameData.EVENT_COMPLETED, 1);
            Array.Fill(GameData.unlockedVillageBuildings, 1);
            GameData.allowedIntoVillageHall = GameData.petUnlocked = true;
            Places.Visit(host, place, hour * 60);
            var scene = App.Scenes.Current!;
            foreach (var word in words)
                if (word[0] is '+' or '-' && scene.Find("/groups/" + word[1..]) is { } group) group.Active = word[0] == '+';
            // A holiday is announced, and a window blurs the world behind it
            while (gameBase.instance is { PopUpObject: not null } controller) controller._popupmanager.CloseCurrentPopup(false);
            StepBack(scene);
            host.Run(0.5f);
            var file = $"{place}-{hour:00}.png";
            host.Shot(Path.Combine(folder, file));
            foreach (var person in scene.All<PersonFigure>().Where(person => person.IsActive && person.Look.Length > 0))
            {
                var at = (scene.Camera.ToCanvas(person.Position) * new Vector2(1, -1) / scene.Camera.Size + new Vector2(0.5f)) * new Vector2(2880, 1620);
                Console.WriteLine(FormattableString.Invariant(
                    $"{file} {person.Entity.Name} {person.Position.X:0.0},{person.Position.Y:0.0} {at.X:0},{at.Y:0} {scene.Camera.Scale * 1.5f:0}"));
            }
        }
    }

    private static IEnumerable<string> Options(string[] words, string key) =>
        words.Where(word => word.StartsWith(key, StringComparison.Ordinal)).Select(word => word[key.Length..]);

    /// Until the whole place is in the picture.
    private static void StepBack(Scene scene)
    {
        foreach (var framing in scene.All<LandscapeFraming>()) framing.Enabled = false;
        foreach (var framing in scene.All<RoomFraming>()) framing.Enabled = false;
        foreach (var director in scene.All<CutsceneCamera>()) director.Enabled = false;
        scene.Interface.Hud.Visible = scene.Interface.Popups.Visible = false;
        var (camera, all) = (scene.Camera, scene.Camera.Bounds!.Value);
        (camera.Target, camera.Bounds, camera.Position) = (null, null, all.Center);
        camera.Zoom = Math.Min(camera.Size.X / all.Width, camera.Size.Y / all.Height) / Camera.UnitSize;
    }
}
