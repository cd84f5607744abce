using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>What every scene costs: the change to it, and a frame with whoever is there, beside copying one full picture.</summary>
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
            // No story begins, whose talk would blur the world
            Array.Fill(GameData.EVENT_COMPLETED, 1);
            Array.Fill(GameData.unlockedVillageBuildings, 1);
            GameData.allowedIntoVillageHall = true;
            // Nobody gets to a feast without an invitation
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

        // What somebody says would be measured in the place's stead
        void Draw()
        {
            if (gameBase.instance is { PopUpObject: not null } place) place._popupmanager.CloseCurrentPopup(false);
            host.Frame();
            host.Draw();
        }
    }

    /// <summary>An apartment needs somebody who lives there, and a fish somebody who holds on; `./bench` has both.</summary>
    private static bool IsPlace(string name, string[] parts) =>
        !name.Contains('+')
        && name is not ("inside_apartment" or "minigame_fishing" or "mainMenu")
        && (parts.Length == 0 || parts.Any(part => name.Contains(part, StringComparison.OrdinalIgnoreCase)));

    /// <summary>The machine has other work too, so the odd slow round says nothing.</summary>
    private static double Middle(Action work) =>
        Enumerable.Range(0, Rounds * 3).Select(_ => Report.Time(work)).Order().ElementAt(Rounds);
}
