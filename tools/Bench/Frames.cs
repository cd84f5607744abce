using System.Diagnostics;
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// The cost of a frame of a lively street, beside that of copying one full picture to the same surface.
internal static class Frames
{
    private const int Rounds = 400;

    public static void Measure(string scene, int people)
    {
        using var host = Stage.Open(scene);
        Fill(App.Scenes.Current!, people);
        host.Run(5);
        // Everybody's pictures are painted once before the clock runs
        for (var i = 0; i < 200; i++) Frame(host);

        var copyPicture = host.Copy();
        double copy = 0, step = 0, draw = 0;
        for (var i = 0; i < Rounds; i++)
        {
            copy += Time(copyPicture);
            step += Time(host.Frame);
            draw += Time(host.Draw);
        }
        Report.Line("copying one full picture", copy / Rounds, "ms");
        Report.Line($"{scene}, {people} people: one step", step / Rounds, "ms");
        Report.Line($"{scene}, {people} people: drawing a frame", draw / Rounds, "ms");
        Report.Line($"{scene} frame", (step + draw) / copy, "x", atMost: 2.5);
        StandStill(host);
    }

    private static void StandStill(HeadlessHost host)
    {
        foreach (var walker in App.Scenes.Current!.All<Walker>().ToArray()) walker.Entity.Active = walker.Entity.Tag == "Player";
        for (var i = 0; i < 100; i++) Frame(host);
        GC.Collect();
        var (collections, bytes) = (GC.CollectionCount(0), new long[1000]);
        foreach (ref var allocated in bytes.AsSpan())
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frame(host);
            allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        collections = GC.CollectionCount(0) - collections;
        Report.Line("allocated in most frames of standing still", bytes.Order().ElementAt(bytes.Length * 9 / 10), "bytes", atMost: 0);
        Report.Line("on average, with new minutes and passers-by", bytes.Average(), "bytes");
        Report.Line("garbage collections in 1,000 such frames", collections, "", atMost: 0);
        Report.Line("memory", Environment.WorkingSet / 1048576.0, "MB");
    }

    private static void Frame(HeadlessHost host)
    {
        host.Frame();
        host.Draw();
    }

    /// People walk to and fro in what the camera shows.
    private static void Fill(Scene scene, int people)
    {
        var view = scene.Camera.View;
        var looks = Enum.GetNames<NPCAlias>().Where(Looks.Knows).ToArray();
        for (var i = 0; i < people; i++)
        {
            var place = new Vector2(view.Left + view.Width * App.Random.NextSingle(), view.Bottom + view.Height * App.Random.NextSingle());
            var person = scene.Add($"person{i}", scene.Paths?.Nearest(place) ?? place);
            var walker = person.Add(new Walker { Speed = 1.5f });
            var figure = person.Add(new PersonFigure(looks[i % looks.Length]));
            person.Add(new Feet(walker, figure));
            person.Add(new ToAndFro(walker, view));
        }
    }

    private sealed class ToAndFro(Walker walker, Rect area) : Component
    {
        public override void Frame()
        {
            if (!walker.HasGoal)
                walker.GoTo(new(area.Left + area.Width * App.Random.NextSingle(), area.Bottom + area.Height * App.Random.NextSingle()));
        }
    }

    private static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
