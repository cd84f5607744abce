/*
 * Each Step counts down to the next obstacle with its coins, moves the things on the track,
 * removes those past the end, and counts down to the next speed-up. The list onTheWay follows the
 * scene: Spawn adds a thing to both, and Remove takes it out of both. RaceShow reads moveSpeed so
 * that the scenery keeps pace, and calls Rest while the race stands still.
 */
namespace CoreGame;

/// <summary>Sends obstacles and coins down the track, ever faster and closer together.</summary>
public sealed class ObstacleGenerator(Scene scene, Vector2 spawnPoint)
{
    private const float maxSpeed = 7.5f, speedMultiplier = 0.5f, speedMultiplyInterval = 10;
    private const float maxobstacleSpawnInterval = 1, _obstacleEndPoint = -11;
    private static readonly (string Piece, float Scale)[] obstacles =
        [("street/hurdle", 1), ("street/jars", 1), ("street/hay-bale", 0.66f), ("street/stool-plastic", 1.2f)];
    private static readonly Rect obstacleBody = new(-0.38f, 0, 0.38f, 0.6f), coinBody = Rect.Around(Vector2.Zero, new(0.8f));
    /// <summary>Where a single coin hangs, seen from the obstacle that comes with it; and a whole bow of coins over it.</summary>
    private static readonly Vector2[] coinPlaces = [new(0, 1.5f), new(-1.5f, 0), new(3.5f, 1.5f)];
    private static readonly Vector2[] collectibleGroup = [new(-1.7f, 0.5f), new(-0.9f, 1.5f), new(0.3f, 2), new(1.5f, 1.7f)];
    private static readonly Vector2 coinHeight = new(0, 0.55f);

    private static readonly Picture coin = Picture.Record(Rect.Around(Vector2.Zero, new(70)), static painter =>
        painter.Draw(Icons.Get("coin"), new(-32, 32), 0.64f));

    private readonly List<RaceThing> onTheWay = [];
    /// <summary>
    /// The first obstacle comes after 3 seconds, and the first speed-up after 10.
    /// </summary>
    private float obstacleSpawnInterval = 3, timer = 3, untilFaster = speedMultiplyInterval;

    public float moveSpeed { get; private set; } = 5;
    public IReadOnlyList<RaceThing> OnTheWay => onTheWay;

    public void Step()
    {
        const float seconds = 1f / App.StepsPerSecond;
        if ((timer -= seconds) <= 0)
        {
            SpawnObstacle();
            SpawnCollectible();
            timer = obstacleSpawnInterval;
        }
        // Backwards, since Remove shortens the list during the loop.
        for (var i = onTheWay.Count - 1; i >= 0; i--)
        {
            var thing = onTheWay[i];
            // Set on each step, so that a speed-up also reaches things already under way and Rest
            // is undone when Step runs again.
            thing.moveSpeed = moveSpeed;
            thing.Step();
            if (thing.Position.X <= _obstacleEndPoint) Remove(thing);
        }
        if ((untilFaster -= seconds) <= 0) SpeedUp();
    }

    public void Remove(RaceThing thing)
    {
        onTheWay.Remove(thing);
        thing.Entity.Destroy();
    }

    public void Rest()
    {
        foreach (var thing in onTheWay) thing.moveSpeed = 0;
    }

    private void SpeedUp()
    {
        moveSpeed = Math.Min(maxSpeed, moveSpeed + speedMultiplier);
        // Each speed-up takes about 0.3 seconds off the interval, from 3 down to 1 at the seventh;
        // moveSpeed goes from 5 to its limit of 7.5 at the fifth.
        obstacleSpawnInterval = Math.Max(maxobstacleSpawnInterval, obstacleSpawnInterval - speedMultiplier / 1.65f);
        untilFaster = speedMultiplyInterval;
    }

    private void SpawnObstacle()
    {
        var (piece, scale) = obstacles[App.Random.Next(obstacles.Length)];
        Spawn(spawnPoint, new(Picture.Load($"art/outdoor/{piece}.svg"), obstacleBody, isCoin: false) { Scale = scale });
    }

    private void SpawnCollectible()
    {
        // Next gives 0 to 10, so 2 times in 11 the whole bow comes, otherwise one coin at one of
        // three places.
        ReadOnlySpan<Vector2> places = App.Random.Next(11) >= 9 ? collectibleGroup : [coinPlaces[App.Random.Next(coinPlaces.Length)]];
        foreach (var place in places)
            Spawn(spawnPoint + place + coinHeight, new(coin, coinBody, isCoin: true) { Lift = 4, Height = place.Y + coinHeight.Y });
    }

    private void Spawn(Vector2 place, RaceThing thing) => onTheWay.Add(scene.Add("raceThing", place).Add(thing));
}
