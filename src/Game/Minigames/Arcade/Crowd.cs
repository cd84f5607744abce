namespace CoreGame;

/// Neighbours who watch a game from the scene's points "crowd…", sway to the music and jump when something goes well.
public sealed class Crowd(Vector2 stage) : Component
{
    private const string Point = "crowd";
    private const float CheerSeconds = 0.9f, Slowest = 0.25f;
    private static readonly string[] looks = [.. Looks.Names.Where(look => look.StartsWith("pedestrian/", StringComparison.Ordinal))];
    private readonly List<Fan> fans = [];

    /// They all look at the `stage`.
    public static Crowd Gather(Scene scene, Vector2 stage) => scene.Add(Point).Add(new Crowd(stage));

    public override void Created()
    {
        var first = App.Random.Next(looks.Length);
        var places = Scene.First<SceneLayout>()!.File.Points.Where(point => point.Key.StartsWith(Point, StringComparison.Ordinal));
        foreach (var (i, place) in places.Index())
            fans.Add(Scene.Add("fan", place.Value).Add(new Fan(looks[(first + i) % looks.Length], Feet.Of(stage - place.Value))));
    }

    /// All of them, or only as many as a small success deserves.
    public void Cheer(int people = int.MaxValue)
    {
        var first = App.Random.Next(Math.Max(1, fans.Count));
        for (var i = 0; i < Math.Min(people, fans.Count); i++)
            fans[(first + i) % fans.Count].Cheer(App.Random.NextSingle() * Slowest);
    }

    private sealed class Fan(string look, Direction facing) : PersonFigure(look, facing)
    {
        private double from, to;

        public void Cheer(float delay) => (from, to) = (App.Time.Seconds + delay, App.Time.Seconds + delay + CheerSeconds);

        public override void Frame()
        {
            Pose = App.Time.Seconds >= from && App.Time.Seconds < to ? "applaud" : "groove";
            base.Frame();
        }
    }
}
