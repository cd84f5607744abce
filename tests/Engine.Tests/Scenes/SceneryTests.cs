/*
 * Draws a small scene without a window and reads back single pixels to see what covers what and
 * how light changes. The constructor loads a scene, then lays a green ground and a red wall into
 * its scenery; the tests add blue figures, further pieces or lamps. Seen runs and draws one frame
 * before it reads a colour, so calling it in a loop also lets gradual changes go on.
 */
using System.Numerics;

namespace Tirovan.Engine.Tests;

public sealed class SceneryTests : IDisposable
{
    private static readonly Color red = new(255, 0, 0), blue = new(0, 0, 255), green = new(0, 255, 0);
    private readonly HeadlessHost host = new(new() { Seed = 1, Quiet = true, DataFolder = Path.GetTempPath() }, 960, 540);
    private readonly Scene scene;
    private readonly Still wall = new(new Vector2(0, 0), Block(red, 100, 300));

    public SceneryTests()
    {
        App.Scenes.Load("yard");
        host.Frame();
        // Current is read after a frame has run, and the scenery is added to the scene found then.
        scene = App.Scenes.Current!;
        scene.View.Scenery.Add(new(new Rect(-20, -20, 20, 20), 1, (painter, _, _) => painter.Fill(new Rect(-20, -20, 20, 20), green)));
        scene.View.Scenery.Add(wall);
    }

    public void Dispose() => host.Dispose();

    private static Picture Block(Color color, float halfWidth, float height) =>
        Picture.Record(new(-halfWidth, 0, halfWidth, height), painter => painter.Fill(new Rect(-halfWidth, 0, halfWidth, height), color));

    private Color Seen(Vector2 at)
    {
        host.Frame();
        host.Draw();
        return host.ColorAt(at);
    }

    /// <summary>
    /// A higher y stands farther back: 1 is behind the wall at 0, -0.5 before it. Shown through,
    /// the figure makes up 35 percent of the colour: 0.65 * 255 = 166 red and 0.35 * 255 = 89 blue.
    /// </summary>
    [Theory]
    [InlineData(1, false, 255, 0, 0)]    // behind the wall
    [InlineData(1, true, 166, 0, 89)]    // behind it, but to be made out
    [InlineData(-0.5f, false, 0, 0, 255)] // before it
    public void Whoever_stands_behind_a_wall_is_hidden(float y, bool showsThrough, byte r, byte g, byte b)
    {
        scene.Add("somebody", new(0, y)).Add(new Sprite(Block(blue, 30, 200)) { ShowsThrough = showsThrough });
        var seen = Seen(new(0, 1.2f));
        Assert.InRange(Math.Abs(seen.R - r) + Math.Abs(seen.G - g) + Math.Abs(seen.B - b), 0, 6);
    }

    [Fact]
    public void A_new_piece_hides_whoever_stood_there_before_it_came()
    {
        scene.Add("somebody", new(5, 1)).Add(new Sprite(Block(blue, 30, 200)));
        Assert.Equal(blue, Seen(new(5, 1.5f)));
        scene.View.Scenery.Add(new(new Vector2(5, 0), Block(red, 100, 300)));
        // The new piece need not show at once; it has twenty drawn frames to get there.
        for (var i = 0; i < 20; i++) Seen(default);
        Assert.Equal(red, Seen(new(5, 1.5f)));
    }

    [Fact]
    public void A_light_hides_nobody_who_walks_over_it()
    {
        scene.View.Scenery.Add(new(new Vector2(5, 0), null) { Lamps = [new(Vector2.Zero, 2)] });
        // At y = 0.05 the figure is just behind the lamp's place, yet its blue must come out
        // unchanged.
        scene.Add("somebody", new(5, 0.05f)).Add(new Sprite(Picture.Record(
            new(-30, -10, 30, 200), painter => painter.Fill(new Rect(-30, -10, 30, 200), blue))));
        Assert.Equal(blue, Seen(new(5, 1)));
    }

    [Fact]
    public void A_piece_that_goes_leaves_the_ground()
    {
        Assert.Equal(red, Seen(new(0, 1)));
        scene.View.Scenery.Remove(wall);
        for (var i = 0; i < 5; i++) Seen(default);
        Assert.Equal(green, Seen(new(0, 1)));
    }

    [Fact]
    public void Whoever_looks_again_after_a_while_finds_the_new_light()
    {
        Seen(default);
        scene.View.Scenery.Shine(new(new(80, 80, 160)));
        host.Run(3);
        // The ground's green of 255 under a light of 80 gives 255 * 80 / 255 = 80. A single look
        // after the pause must already show this.
        Assert.Equal(80, Seen(new(-5, 0)).G, 3.0);
    }

    [Fact]
    public void Evening_falls_softly_and_leaves_a_lamp()
    {
        scene.View.Scenery.Add(new(new Vector2(5, 0), null) { Lamps = [new(Vector2.Zero, 1.5f)] });
        var day = Seen(new(-5, 0));
        scene.View.Scenery.Shine(new(new(80, 80, 160)) { LampsOn = true });
        for (var i = 0; i < 40; i++) Seen(default);
        var dusk = Seen(new(-5, 0));
        for (var i = 0; i < 100; i++) Seen(default);
        var night = Seen(new(-5, 0));
        // After 40 frames the light must be partway, and after 100 more at its end; a sudden
        // change would make dusk equal to night.
        Assert.True(day.G > dusk.G && dusk.G > night.G, $"{day} {dusk} {night}");
        Assert.Equal(80, night.G, 3.0);
        Assert.True(Seen(new(5, 0)).G > 180);
    }
}
