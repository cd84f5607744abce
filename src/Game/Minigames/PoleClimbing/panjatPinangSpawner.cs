namespace CoreGame;

/// <summary>Goes ahead of the climber and lets things appear above what he sees.
/// After a slip it rests until it is higher than ever.</summary>
public sealed class panjatPinangSpawner(Scene scene, float[] lanes, float finishPoint)
{
    private const float timeSpawn = 0.42f, Ahead = 7.9f, Forgotten = 12, Room = 3.6f;
    private readonly List<panjatPinangStuff> stuff = [];
    private float currentTime = timeSpawn, currentLastPos = float.MinValue;

    public IReadOnlyList<panjatPinangStuff> Stuff => stuff;

    public void Step(float climber)
    {
        var height = climber + Ahead;
        for (var i = stuff.Count - 1; i >= 0; i--)
            if (stuff[i].Position.Y < climber - Forgotten) Remove(stuff[i]);
        if (height >= finishPoint || height <= currentLastPos || (currentTime -= 1f / App.StepsPerSecond) >= 0) return;
        currentTime = timeSpawn;
        var x = lanes[App.Random.Next(lanes.Length)];
        stuff.Add(scene.Add("stuff", new(x, height)).Add(panjatPinangStuff.At(x, App.Random.Next(2) == 0 || IsLastWay(x, height))));
    }

    /// <summary>Nobody is walled in: where both other lanes are smeared, the third stays clean.</summary>
    private bool IsLastWay(float lane, float height) =>
        Array.TrueForAll(lanes, x => x == lane
            || stuff.Exists(thing => !thing.isScore && thing.Position.X == x && height - thing.Position.Y < Room));

    public void PauseControl(float climber) => currentLastPos = climber + Ahead;

    public void Remove(panjatPinangStuff thing)
    {
        stuff.Remove(thing);
        thing.Entity.Destroy();
    }
}
