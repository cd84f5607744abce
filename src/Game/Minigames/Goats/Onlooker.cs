namespace CoreGame;

/// Somebody behind the fence, who has come to see others run.
public sealed class Onlooker(PersonFigure figure) : Component
{
    private const float LongestWonder = 0.5f, CheersFor = 1.6f;
    private static readonly string[] looks =
    [
        "anakyatim/2", "penjualKurban", "anakyatim", "anakyatim/3", "pedestrian/6", "ibuArisan", "pedestrian/12", "pedestrian/1",
        "pedestrian/9", "pedestrian/2", "anakLebaran", "pedestrian/5", "pedestrian/11", "pedestrian/4", "pedestrian/8", "anakLebaran/2",
    ];

    /// One for each place of the scene that is kept for them.
    public static Onlooker[] Gather(Minigame game) =>
    [
        .. game.Scene.First<SceneLayout>()!.File.Points.Where(point => point.Key.StartsWith("seat", StringComparison.Ordinal))
            .Select((seat, i) => Seat(game.Scene.Add(seat.Key, seat.Value, parent: game.Scene.Reach("/characters")), looks[i % looks.Length])),
    ];

    public void Cheer() => Run(async cancel =>
    {
        await Wait.Seconds(App.Random.NextSingle() * LongestWonder, cancel);
        figure.Pose = "cheer";
        await Wait.Seconds(CheersFor, cancel);
        figure.Pose = "";
    });

    private static Onlooker Seat(Entity entity, string look) => entity.Add(new Onlooker(entity.Add(new PersonFigure(look))));
}
