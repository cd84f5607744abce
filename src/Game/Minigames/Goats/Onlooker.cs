/*
 * Fills fixed seats behind the fence with figures and lets each cheer on its own timing. Gather
 * builds them when the chase is set up, and Cheer is called on all of them after each caught goat.
 */
namespace CoreGame;

/// <summary>A neighbour who watches the chase from behind the fence.</summary>
public sealed class Onlooker(PersonFigure figure) : Component
{
    private const float LongestWonder = 0.5f, CheersFor = 1.6f;
    private static readonly (string Look, Vector2 Seat)[] village =
    [
        ("anakyatim/2", new(-3.2f, 4.4f)), ("penjualKurban", new(3.3f, 4.4f)), ("anakyatim", new(-4.3f, 4.3f)),
        ("anakyatim/3", new(4.4f, 4.3f)), ("pedestrian/6", new(-6, 4.5f)), ("ibuArisan", new(6.1f, 4.5f)),
        ("pedestrian/12", new(-7.4f, 4.3f)), ("pedestrian/1", new(7.5f, 4.3f)), ("pedestrian/9", new(-8.9f, 4.5f)),
        ("pedestrian/2", new(9, 4.5f)), ("anakLebaran", new(-10.4f, 4.3f)), ("pedestrian/5", new(10.5f, 4.3f)),
        ("pedestrian/11", new(-5.2f, 5.9f)), ("pedestrian/4", new(5.3f, 5.9f)), ("pedestrian/8", new(-8.2f, 5.8f)),
        ("anakLebaran/2", new(8.3f, 5.8f)),
    ];

    public static Onlooker[] Gather(Scene scene) => [.. village.Select(one => Seat(scene.Add("onlooker", one.Seat), one.Look))];

    /// <summary>
    /// Waits a random time of up to half a second first, so that the crowd does not move as one. An
    /// empty pose ends the cheer.
    /// </summary>
    public void Cheer() => Run(async cancel =>
    {
        await Wait.Seconds(App.Random.NextSingle() * LongestWonder, cancel);
        figure.Pose = "cheer";
        await Wait.Seconds(CheersFor, cancel);
        figure.Pose = "";
    });

    /// <summary>
    /// The figure is added before the onlooker, which needs it to change the pose.
    /// </summary>
    private static Onlooker Seat(Entity entity, string look) => entity.Add(new Onlooker(entity.Add(new PersonFigure(look))));
}
