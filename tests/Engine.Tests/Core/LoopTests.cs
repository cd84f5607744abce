/*
 * Drives the main loop by hand on a headless host and checks steps, waits, background work, scene
 * changes, zones and the handling of failures. Loading a scene only asks for it and the next frame
 * opens it, so tests that need the current scene run a frame first. App is static and shared,
 * which is why each test gets a new host and data folder and disposes of them. Quiet counts its
 * turns and Failing throws in them, so that the effect of one component on another can be seen.
 */
using System.Globalization;
using System.Numerics;
using Tirovan.Tests;

namespace Tirovan.Engine.Tests;

public sealed class LoopTests : IDisposable
{
    private readonly HeadlessHost host =
        new(new AppOptions { Seed = 1, Quiet = true, DataFolder = Directory.CreateTempSubdirectory("tirovan").FullName }, 192, 108);

    public LoopTests() => App.Scenes.Load("first");

    public void Dispose()
    {
        // The host goes first, since anything it still wrote after the folder was deleted would
        // fail or leave files behind.
        host.Dispose();
        Directory.Delete(App.Files.Folder, recursive: true);
    }

    [Fact]
    public void Steps_keep_their_pace_whatever_the_frames_do()
    {
        foreach (var frame in new[] { 0.001f, 0.013f, 0.09f, 0.2f })
            for (var i = 0; i < 50; i++) App.Advance(frame);
        // The frames add up to 50 * 0.304 = 15.2 seconds. Time left over from a frame has to be
        // carried into the next, because frames of a millisecond would lose their share if each
        // were rounded. At the end less than one step may be outstanding, hence the tolerance of
        // 1.
        Assert.Equal(50 * (0.001 + 0.013 + 0.09 + 0.2) * App.StepsPerSecond, App.Time.StepCount, 1.0);
    }

    [Fact]
    public void Numbers_are_read_and_written_the_same_in_every_country()
    {
        // The invariant culture is read-only, so a clone is changed. Its minus sign is U+2212,
        // which would turn -1.5 into text that a parser of plain numbers refuses.
        var swedish = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        swedish.NumberFormat.NegativeSign = "\u2212";
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = swedish;
        App.Begin(new() { Quiet = true, DataFolder = App.Files.Folder });
        // The interpolated string is written with the current culture, so it shows that Begin has
        // replaced that one as well as the default for new threads.
        Assert.Equal((CultureInfo.InvariantCulture, "-1.5"), (CultureInfo.DefaultThreadCurrentCulture, $"{-1.5f}"));
    }

    [Fact]
    public void Waits_end_in_time_with_their_owner_and_with_the_program()
    {
        host.Frame();
        var owner = App.Scenes.Current!.Add("owner").Add(new Quiet());
        var told = new List<string>();
        Wait.Run(async () =>
        {
            await Wait.Seconds(0.5f);
            told.Add("half a second");
            told.Add(await Wait.Until(() => false, atMost: 0.2f) ? "held" : "given up");
        });
        owner.Run(async alive =>
        {
            await Wait.Seconds(0.4f, alive);
            told.Add("never");
        });
        // At 0.3 no wait is over. The owner is destroyed then, before its 0.4 are up, so its task
        // never goes on. At 0.6 the first wait has ended, and the condition begun at 0.5 gives up
        // at 0.7, which the last run to 0.8 covers.
        host.Run(0.3f);
        Assert.Empty(told);
        owner.Entity.Destroy();
        host.Run(0.3f);
        Assert.Equal(["half a second"], told);
        host.Run(0.2f);
        Assert.Equal(["half a second", "given up"], told);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_scene_may_rest_while_the_player_is_busy_elsewhere(bool rests)
    {
        host.Frame();
        (App.Scenes.Current!.RestsUnwatched, var before) = (rests, App.Time.Seconds);
        App.TellFocus(false);
        host.Run(1);
        // A second without focus counts nothing for a scene that rests and a full second for
        // another. After the focus returns both go on from where they were, so the missed second
        // is not made up.
        Assert.Equal(rests ? 0 : 1, App.Time.Seconds - before, 1e-3);
        App.TellFocus(true);
        host.Run(1);
        Assert.Equal(rests ? 1 : 2, App.Time.Seconds - before, 1e-3);
    }

    [Fact]
    public void Background_work_comes_back_in_the_order_it_was_begun()
    {
        var told = new List<int>();
        async Task Work(int number, int milliseconds)
        {
            await Background.Run(() => Thread.Sleep(milliseconds));
            told.Add(number);
        }
        // The second job is done long before the first, which sleeps 30 ms. Still both have to be
        // told after a single frame, and in the order they were begun.
        Wait.Run(() => Work(1, 30));
        Wait.Run(() => Work(2, 0));
        host.Frame();
        Assert.Equal([1, 2], told);
    }

    [Fact]
    public void Background_work_ends_even_when_the_program_has_ended()
    {
        // Waiting with a limit makes work that never ends fail the test instead of hanging it.
        static bool Ends(IAsyncResult work) => work.AsyncWaitHandle.WaitOne(TimeSpan.FromSeconds(20));
        var begun = Background.Run(() => Thread.Sleep(20));
        App.End();
        Assert.True(Ends(begun));
        // Work begun after the end has to finish too, not just work that was under way.
        Assert.True(Ends(Background.Run(() => { })));
    }

    [Fact]
    public void What_fails_in_every_frame_is_logged_once()
    {
        LoggedErrors.Expect("on purpose");
        var told = new List<string>();
        // The event is static, so the handler is taken off again below. Both uses of told.Add make
        // equal delegates, since target and method are the same.
        Log.ErrorWritten += told.Add;
        App.EveryFrame += () => throw new InvalidOperationException("one on purpose");
        App.EveryFrame += () => throw new InvalidOperationException("another on purpose");
        host.Run(0.2f);
        Log.ErrorWritten -= told.Add;
        // The run lasts many frames and both handlers throw in each, yet each of the two messages
        // is written once. The second shows that a different error is not swallowed as a
        // repetition.
        Assert.Equal(2, told.Count);
    }

    [Fact]
    public void What_outlives_the_program_writes_nothing_more()
    {
        App.Preferences.Set("room", "kept");
        App.End();
        App.Preferences.Set("room", "given back");
        // A new Preferences reads what is on disk, so it shows the value from before End and not
        // the one set afterwards.
        Assert.Equal("kept", new Preferences(App.Files).Get("room"));
    }

    [Fact]
    public void The_last_scene_asked_for_opens_and_a_broken_one_leaves_the_old_one_open()
    {
        LoggedErrors.Expect("bad file");
        // Build makes a scene from its name, so throwing here stands for a scene whose file cannot
        // be read.
        App.Scenes.Build = name => name == "broken" ? throw new FormatException("bad file") : new(name);
        App.Scenes.Load("second");
        // Both requests are made before a frame runs, so the later one replaces the earlier.
        App.Scenes.Load("third");
        host.Frame();
        Assert.Equal("third", App.Scenes.Current!.Name);
        App.Scenes.Load("broken");
        host.Frame();
        Assert.Equal("third", App.Scenes.Current!.Name);
        Assert.False(App.Scenes.Current.IsClosed);
    }

    /// <summary>What a component did in the old scene would be lost, or happen twice.</summary>
    [Fact]
    public void Nobody_has_another_turn_in_a_scene_that_is_being_left()
    {
        host.Frame();
        var bystander = App.Scenes.Current!.Add("bystander").Add(new Quiet());
        host.Frame();
        App.Scenes.Load("next");
        host.Frame();
        // The one turn is from the frame before Load. The frame that changes the scene must not
        // give the bystander a second.
        Assert.Equal(("next", 1), (App.Scenes.Current!.Name, bystander.Frames));
    }

    [Fact]
    public void Zones_report_who_comes_and_goes_but_not_when_the_scene_closes()
    {
        host.Frame();
        var scene = App.Scenes.Current!;
        var door = scene.Add("door").Add(new Zone(new(1, 1)) { Watches = true });
        var player = scene.Add("player", new(5, 0));
        player.Add(new Zone(new(0.5f, 0.5f)) { Round = true });
        var told = new List<string>();
        door.Entered += who => told.Add("in " + who.Name);
        door.Left += who => told.Add("out " + who.Name);
        // Zones are compared during a frame, so one is run after each move. The player is clear of
        // the door at 5 and 3 and overlaps it at 0.6 and 0. He is still inside when the scene
        // closes, and no third "out" may follow.
        host.Frame();
        player.Position = new Vector2(0.6f, 0);
        host.Frame();
        player.Position = new Vector2(3, 0);
        host.Frame();
        player.Position = default;
        host.Frame();
        App.Scenes.Load("next");
        host.Run(0.1f);
        Assert.Equal(["in player", "out player", "in player"], told);
    }

    [Fact]
    public void A_component_that_fails_is_switched_off_and_the_others_go_on()
    {
        LoggedErrors.Expect("broken on purpose");
        host.Frame();
        var scene = App.Scenes.Current!;
        var broken = scene.Add("broken").Add(new Failing());
        var fine = scene.Add("fine").Add(new Quiet());
        host.Run(0.1f);
        Assert.False(broken.Enabled);
        // A tenth of a second is five frames on this host. The component added after the broken
        // one gets its turn in each of them, including the one in which the other failed.
        Assert.Equal(5, fine.Frames);
    }

    [Fact]
    public void A_scene_whose_vital_component_fails_is_given_up()
    {
        LoggedErrors.Expect("broken on purpose");
        string? failed = null;
        App.Scenes.Failed += name => failed = name;
        host.Frame();
        App.Scenes.Current!.Add("heart").Add(new Failing { IsHeart = true });
        host.Run(0.1f);
        // The scene is reported by its name, so that a listener can tell which one was given up.
        Assert.Equal("first", failed);
    }

    [Fact]
    public void Who_fails_in_his_turn_keeps_no_other_from_it()
    {
        LoggedErrors.Expect("on purpose");
        var told = new List<string>();
        static void Fail() => throw new InvalidOperationException("on purpose");
        // The failing handler is added before the good one each time. A plain call of the event
        // would stop at the exception and never reach the second.
        App.EveryFrame += Fail;
        App.EveryFrame += () => told.Add("frame");
        App.FocusChanged += _ => Fail();
        App.FocusChanged += focused => told.Add($"focus {focused}");
        App.Ending += Fail;
        App.Ending += () => told.Add("end");
        host.Frame();
        App.TellFocus(false);
        App.End();
        Assert.Equal(["frame", "focus False", "end"], told);
    }

    private sealed class Quiet : Component
    {
        public int Frames { get; private set; }
        public override void Frame() => Frames++;
    }

    private sealed class Failing : Component
    {
        public bool IsHeart { get; init; }
        /// <summary>
        /// Chooses between the two outcomes of a failure: the component is switched off, or its
        /// whole scene is given up.
        /// </summary>
        protected internal override bool IsVital => IsHeart;
        public override void Frame() => throw new InvalidOperationException("broken on purpose");
    }
}
