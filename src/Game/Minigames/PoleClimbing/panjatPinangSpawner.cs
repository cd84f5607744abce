namespace CoreGame;

/// <summary>Adds parcels, mud and grass above the part of the pole that the player sees. After a slip it adds nothing until he is
/// higher than ever before.</summary>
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

    /// <summary>True when both other lanes are blocked by mud or grass. This lane must then stay free.</summary>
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
