using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>What every scene costs: the change to it, and a frame with the people who are there, beside copying one full picture.</summary>
internal static class Scenes
{
    private const int Rounds = 60;
    private const double MostCopies = 2.5, MostWait = 250;

    public static void Measure(string[] parts)
    {
        using var host = Stage.Open(nameof(sceneName.area01));
        host.Run(2);
        var slow = new List<string>();
        foreach (var scene in SceneFile.Names.Where(name => IsPlace(name, parts)).Order())
        {
            DataLoader.adjustTestingSceneData();
            // No story may begin, since its talk would blur the world
            Array.Fill(GameData.EVENT_COMPLETED, 1);
            Array.Fill(GameData.unlockedVillageBuildings, 1);
            GameData.allowedIntoVillageHall = true;
            // A feast only opens with an invitation
            GameData.currentEnteringEvent = BigEventTypeName.EidFitr;
            var change = Report.Time(() => Stage.ChangeTo(host, scene));
            // Games begin behind a panel
            host.Run(1);
            Frames.Press(Key.Enter);
            host.Run(3);
            for (var i = 0; i < Rounds; i++) Draw();
            var copies = Middle(Draw) / Middle(host.Copy());
            Report.Line($"{scene}: change", change, "ms", MostWait);
            Report.Line($"{scene}: frame", copies, "x", MostCopies);
            if (copies > MostCopies || change > MostWait) slow.Add(scene);
        }
        Console.WriteLine(slow.Count == 0 ? "No scene is too slow" : $"Too slow: {string.Join(", ", slow)}");

        // An open talk would be measured instead of the place
        void Draw()
        {
            if (gameBase.instance is { PopUpObject: not null } place) place._popupmanager.CloseCurrentPopup(false);
            host.Frame();
            host.Draw();
        }
    }

    /// <summary>True when the scene is measured here. `./bench` measures the apartment and the fishing on their own.</summary>
    private static bool IsPlace(string name, string[] parts) =>
        !name.Contains('+')
        && name is not ("inside_apartment" or "minigame_fishing" or "mainMenu")
        && (parts.Length == 0 || parts.Any(part => name.Contains(part, StringComparison.OrdinalIgnoreCase)));

    /// <summary>A typical time in milliseconds. Slow rounds do not count, since the machine has other work too.</summary>
    private static double Middle(Action work) =>
        Enumerable.Range(0, Rounds * 3).Select(_ => Report.Time(work)).Order().ElementAt(Rounds);
}
