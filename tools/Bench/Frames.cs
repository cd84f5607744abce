using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>The cost of a frame of a lively street, beside that of copying one full picture to the same surface.</summary>
internal static class Frames
{
    public const double MostCopies = 2.5;
    private const int Rounds = 400;

    public static void Measure(string scene, int people)
    {
        using var host = Stage.Open(scene);
        Fill(App.Scenes.Current!, people);
        host.Run(5);
        Compare(host, scene, $"{scene}, {people} people", host.Frame);
        StandStill(host);
    }

    /// <summary>Measures the fight with a first fish, which fights longest. The ring is kept on it.</summary>
    public static void MeasureFishing()
    {
        using var host = Stage.Open(nameof(sceneName.minigame_fishing));
        var fight = App.Scenes.Current!.First<Fishing_GameBase>()!;
        Compare(host, "fishing", "fishing", () =>
        {
            App.Input.PointerMove(fight.Scene.Camera.ToCanvas(fight.fish.Position));
            host.Frame();
        });
        Report.Line("allocated in most frames of the fight", Allocated(host, 100).Order().ElementAt(90), "bytes", atMost: 0);
        if (!fight.isPlaying) throw new InvalidOperationException("The fight was over before it was measured");
    }

    /// <summary>Measures the player's apartment, as full as it may be.</summary>
    public static void MeasureApartment(int people)
    {
        const string scene = nameof(sceneName.inside_apartment);
        using var host = Stage.Open("area01");
        GameData.localApartments = [new() { RoomId = "1", Name = "Full" }];
        var plan = new RoomPlan(GameData.localApartments[0], SceneFile.Load(scene));
        Array.Fill(GameData.APARTMENT_INVENTORY, 100);
        var (area, goods) = (plan.Floor.Area.Union(plan.Wall.Area), itemLibrary.instance.ReferenceApartmentItemList);
        while (!plan.IsFull)
            plan.Add(plan.At(goods[App.Random.Next(goods.Length)], App.Random.Next(4),
                new(area.Left + area.Width * App.Random.NextSingle(), area.Bottom + area.Height * App.Random.NextSingle())));
        Stage.ChangeTo(host, scene);
        MeasureFurnishing(host, plan);
        Fill(App.Scenes.Current!, people);
        host.Run(5);
        Compare(host, scene, $"an apartment with {GameData.APARTMENT_FURNITURE_LIMIT} pieces and {people} people", host.Frame);
    }

    /// <summary>Takes up and puts down one piece of furniture after the other, as quickly as a hand can do it. As with a window, nothing
    /// waits for what is painted in the background.</summary>
    private static void MeasureFurnishing(HeadlessHost host, RoomPlan plan)
    {
        const int pieces = 50, pause = 25;
        var hand = App.Scenes.Current!.Add("hand").Add(new DragController(plan, App.Scenes.Current.First<RoomView>()!));
        Background.LoopWaits = false;
        var times = new double[pieces];
        for (var i = 0; i < pieces; i++)
        {
            times[i] = Report.Time(() =>
            {
                hand.initDrag(plan.Room.Furnitures[i * 3]);
                hand.Drop();
                Frame(host);
            });
            for (var frame = 0; frame < pause; frame++) Frame(host);
        }
        Background.LoopWaits = true;
        Report.Line("the frame in which a piece is put down", times.Order().ElementAt(pieces / 2), "ms", atMost: 30);
    }

    /// <summary>Measures the middle of a minigame, while a key is pressed now and then.</summary>
    public static void MeasureGame(sceneName scene)
    {
        using var host = Stage.Open($"{scene}");
        host.Run(1);
        Press(Key.Enter);
        host.Run(5);
        var frame = 0;
        Compare(host, $"{scene}", $"{scene}", () =>
        {
            // An open talk would be measured instead of the game
            if (gameBase.instance!.PopUpObject != null) gameBase.instance._popupmanager.CloseCurrentPopup(false);
            if (++frame % 40 == 0) Press(frame % 80 == 0 ? Key.Left : Key.S);
            host.Frame();
        });
        if (App.Scenes.Current!.Name != $"{scene}") throw new InvalidOperationException($"{scene} was over before it was measured");
    }

    public static void Press(Key key)
    {
        App.Input.KeyDown(key);
        App.Input.KeyUp(key);
    }

    private static void Compare(HeadlessHost host, string scene, string what, Action play)
    {
        var (copy, step, draw) = Time(host, play);
        Report.Line("copying one full picture", copy, "ms");
        Report.Line($"{what}: one step", step, "ms");
        Report.Line($"{what}: drawing a frame", draw, "ms");
        Report.Line($"{scene} frame", (step + draw) / copy, "x", MostCopies);
    }

    /// <summary>Milliseconds for copying one full picture, for a step and for drawing a frame.</summary>
    public static (double Copy, double Step, double Draw) Time(HeadlessHost host, Action play)
    {
        // The pictures of all figures are painted before the clock runs
        for (var i = 0; i < 200; i++) Frame(host);

        var copyPicture = host.Copy();
        double copy = 0, step = 0, draw = 0;
        for (var i = 0; i < Rounds; i++)
        {
            copy += Report.Time(copyPicture);
            step += Report.Time(play);
            draw += Report.Time(host.Draw);
        }
        return (copy / Rounds, step / Rounds, draw / Rounds);
    }

    private static void StandStill(HeadlessHost host)
    {
        foreach (var walker in App.Scenes.Current!.All<Walker>().ToArray()) walker.Entity.Active = walker.Entity.Tag == "Player";
        for (var i = 0; i < 100; i++) Frame(host);
        GC.Collect();
        var collections = GC.CollectionCount(0);
        var bytes = Allocated(host, 1000);
        collections = GC.CollectionCount(0) - collections;
        Report.Line("allocated in most frames of standing still", bytes.Order().ElementAt(bytes.Length * 9 / 10), "bytes", atMost: 0);
        Report.Line("on average, with new minutes and passers-by", bytes.Average(), "bytes");
        Report.Line("garbage collections in 1,000 such frames", collections, "", atMost: 0);
        Report.Line("memory", Environment.WorkingSet / 1048576.0, "MB");
    }

    public static long[] Allocated(HeadlessHost host, int frames)
    {
        var bytes = new long[frames];
        foreach (ref var allocated in bytes.AsSpan())
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frame(host);
            allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        return bytes;
    }

    private static void Frame(HeadlessHost host)
    {
        host.Frame();
        host.Draw();
    }

    /// <summary>Adds people who walk to and fro in the part that the camera shows.</summary>
    public static void Fill(Scene scene, int people)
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
}
