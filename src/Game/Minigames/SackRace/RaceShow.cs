/*
 * Builds the track, the crowd and the rivals from the scene layout, then drives them on each fixed
 * step from the game's state. The track passes at the obstacles' speed. While the game is not
 * running, it passes by 0, hopping is switched off and the obstacles are put to rest.
 */
namespace CoreGame;

/// <summary>The scenery that passes by, the crowd and the other racers. All of it stands still when the game does.</summary>
public sealed class RaceShow(balapKarung_gameBase game) : Component
{
    private const float Lead = 0.09f, FarthestLead = 2.6f, PointsASecond = 0.5f, Pull = 0.02f;
    private static readonly string[] rivalLooks = ["panitiaBalapKarung", "PakTatang"];
    /// <summary>
    /// Start is the x a rival holds when lead is 0; his target is measured from it.
    /// </summary>
    private readonly List<(SackRacer Racer, float Start)> rivals = [];
    private PassingScenery track = null!;

    public Crowd Crowd { get; private set; } = null!;

    public override void Created()
    {
        var file = Scene.First<SceneLayout>()!.File;
        track = Mainmenu.sceneAnimator.Lay(Scene, file, "track", distance: 10);
        Crowd = Crowd.Gather(Scene, file.Start, track);
        foreach (var (i, look) in rivalLooks.Index())
        {
            var place = file.Points[$"rival{i}"];
            rivals.Add((Scene.Add("rival", place).Add(new SackRacer(look) { Scale = 1.05f }), place.X));
        }
    }

    public override void FixedStep()
    {
        track.Pass(game.IsRunning ? game.Obstacles.moveSpeed / App.StepsPerSecond : 0);
        game.playerController.Hops = game.IsRunning;
        if (!game.IsRunning) game.Obstacles.Rest();
        // When the player collects many points, the others fall behind
        var lead = Math.Clamp((game.minigameScore - game.SecondsPlayed * PointsASecond) * Lead, -FarthestLead, FarthestLead);
        foreach (var (racer, start) in rivals)
        {
            racer.Hops = game.IsRunning;
            // Closes 2 percent of the gap on each step, so a change of score does not make him
            // jump. With 20 points after 10 seconds, lead is (20 - 5) * 0.09 = 1.35, and he drifts
            // towards 1.35 left of his start.
            racer.Position = racer.Position with { X = float.Lerp(racer.Position.X, start - lead, Pull) };
        }
    }
}
