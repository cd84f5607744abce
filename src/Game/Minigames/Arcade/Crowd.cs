namespace CoreGame;

/// <summary>Neighbours who watch a game from the scene's points "crowd…", sway to the music and jump when something goes well.</summary>
public sealed class Crowd(Vector2 stage, PassingScenery? street) : Component
{
    private const string Point = "crowd";
    private const float CheerSeconds = 0.9f, Slowest = 0.25f;
    private static readonly string[] looks = [.. Looks.Names.Where(look => look.StartsWith("pedestrian/", StringComparison.Ordinal))];
    private readonly List<Fan> fans = [];

    /// <summary>Adds the crowd. Everybody looks at the `stage`; on a `street` that passes by, the crowd moves with it.</summary>
    public static Crowd Gather(Scene scene, Vector2 stage, PassingScenery? street = null) =>
        scene.Add(Point).Add(new Crowd(stage, street));

    public override void Created()
    {
        var first = App.Random.Next(looks.Length);
        var places = Scene.First<SceneLayout>()!.File.Points.Where(point => point.Key.StartsWith(Point, StringComparison.Ordinal));
        foreach (var (i, place) in places.Index())
        {
            var fan = Scene.Add("fan", place.Value).Add(new Fan(looks[(first + i) % looks.Length], stage));
            if (street != null) fan.Entity.Add(new StandsThere(street, place.Value.X));
            fans.Add(fan);
        }
    }

    /// <summary>Makes this number of people cheer; without a number, all of them.</summary>
    public void Cheer(int people = int.MaxValue)
    {
        if (people >= fans.Count) soundLibrary.playSound(soundEnum.crowdCheer);
        var first = App.Random.Next(Math.Max(1, fans.Count));
        for (var i = 0; i < Math.Min(people, fans.Count); i++)
            fans[(first + i) % fans.Count].Cheer(App.Random.NextSingle() * Slowest);
    }

    private sealed class Fan(string look, Vector2 stage) : PersonFigure(look)
    {
        private double from, to;

        public void Cheer(float delay) => (from, to) = (App.Time.Seconds + delay, App.Time.Seconds + delay + CheerSeconds);

        public override void Frame()
        {
            Facing = Feet.Of(stage - Position);
            Pose = App.Time.Seconds >= from && App.Time.Seconds < to ? "applaud" : "groove";
            base.Frame();
        }
    }
}
