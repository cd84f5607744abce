namespace Tirovan.Tools;

/// <summary>What the player waits for between two fades: from the last picture of one scene to the first of the next.</summary>
internal static class SceneChanges
{
    public static void Measure(params string[] road)
    {
        using var host = Stage.Open(road[0]);
        foreach (var scene in road[1..])
        {
            var time = Report.Time(() => Stage.ChangeTo(host, scene));
            Report.Line($"change to {scene}", time, "ms", atMost: 250);
        }
    }
}
