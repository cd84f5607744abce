/*
 * Checks how pictures are read from SVG, recoloured, kept for later use, painted into rasters and
 * outlined. The reading tests compare messages and measures. The cache tests compare references,
 * since a kept picture has to come back as the same object. The outline test needs a headless host
 * with an open scene, draws a sprite there and reads colours back at world positions.
 */
using System.Numerics;

namespace Tirovan.Engine.Tests;

public class DrawingsTests
{
    [Theory]
    [InlineData("<svg viewBox='0 0 10 10'><blob/></svg>", "line 1: <blob> is no shape")]
    [InlineData("<svg viewBox='0 0 10 10'>\n<rect width='x'/></svg>", "line 2: <rect> has the wrong number \"x\"")]
    [InlineData("<svg><rect/></svg>", "has no viewBox")]
    [InlineData("<svg viewBox='0 0 10 10'><use href='#a'/></svg>", "uses the unknown \"a\"")]
    [InlineData("<svg viewBox='0 0 10 10'><g id='a'><use href='#a'/></g></svg>", "uses itself")]
    [InlineData("<svg viewBox='0 0 10 10'><g clip-path='c'/></svg>", "<g> uses the unknown \"c\"")]
    [InlineData("<svg viewBox='0 0 10 10'><clipPath id='c'><use/></clipPath><g clip-path='url(#c)'/></svg>", "<use> uses the unknown")]
    [InlineData("<svg viewBox='0 0 10 10'>\n<g transform='scale(big)'/></svg>", "line 2: <g> has the wrong numbers \"big\"")]
    public void A_damaged_drawing_says_what_is_wrong_and_where(string svg, string message) =>
        Assert.Contains(message, Assert.Throws<FormatException>(() => Picture.FromSvg(svg)).Message, StringComparison.Ordinal);

    [Fact]
    public void Colours_are_exchanged_in_one_pass()
    {
        // The two entries map to each other. Applying them one after the other would turn #111111
        // into #222222 and back again.
        var swap = new Recolour(new Dictionary<Color, Color>
        {
            [Color.Hex("#111111")] = Color.Hex("#222222"), [Color.Hex("#222222")] = Color.Hex("#111111"),
        });
        Assert.Equal(Color.Hex("#222222"), swap.Apply(Color.Hex("#111111")));
        // The table holds opaque colours, yet the half transparent one is matched too and keeps
        // its alpha of 80.
        Assert.Equal(Color.Hex("#11111180"), swap.Apply(Color.Hex("#22222280")));
    }

    [Fact]
    public void A_drawing_knows_where_it_is_painted()
    {
        var picture = Picture.FromSvg("""
            <svg viewBox='0 0 100 100'><defs><clipPath id='c'><path d='M10 10H30V50H10Z'/></clipPath></defs>
            <g clip-path='url(#c)'><path d='M0 20H100V90H0Z' fill='#112233'/></g></svg>
            """);
        // The clip spans 10 to 30 across and 10 to 50 down, the path 0 to 100 and 20 to 90, so 10
        // to 30 and 20 to 50 remain. SVG counts downwards and the engine upwards, which turns 20
        // to 50 into -50 to -20.
        Assert.Equal(new Rect(10, -50, 30, -20), picture.Inked);
    }

    [Fact]
    public void Of_many_drawings_those_in_use_are_kept()
    {
        var (forgotten, used) = (Tinted(0), Tinted(1));
        // Shade 1 is asked for again after each new one, so it stays recently used, while shade 0
        // is left alone until more than MostKept others have come.
        for (var shade = 2; shade < 3 * Picture.MostKept; shade++)
        {
            Tinted(shade);
            Assert.Same(used, Tinted(1));
        }
        Assert.NotSame(forgotten, Tinted(0));

        // Each call builds a new Recolour, so the pictures can be the same only if recolourings
        // are compared by content. The shade is spread over two bytes to stay distinct above 255.
        static Picture Tinted(int shade) => Picture.Load("art/people/wear-badge-left.svg",
            new Recolour(new Dictionary<Color, Color> { [Color.White] = new((byte)(shade >> 8), (byte)shade, 0) }));
    }

    [Fact]
    public void A_picture_does_not_hold_on_to_what_was_painted_long_ago()
    {
        var (first, second) = (Dot(), Dot());
        var painted = Paint(first);
        Thread.Sleep(Raster.InUse + 50);
        Paint(second);
        Picture.ForgetUnused();
        GC.Collect();
        Assert.False(painted.IsAlive);
        // The picture itself has to live until here. Otherwise its raster could be collected along
        // with it, and the test would prove nothing.
        GC.KeepAlive(first);

        static Picture Dot() => Picture.Record(Rect.Around(Vector2.Zero, new(9)), painter => painter.Circle(Vector2.Zero, 4, Color.White));
        // The raster is touched in a method of its own, so that no local of the test holds on to
        // it when the collector runs.
        static WeakReference Paint(Picture picture) => new(picture.At(1, Color.White));
    }

    [Fact]
    public void An_outline_goes_around_the_picture_and_leaves_its_shadow_out()
    {
        using var host = new HeadlessHost(new(), 200, 200);
        App.Scenes.Load("outline");
        host.Frame();
        var picture = Picture.FromSvg("""
            <svg viewBox='-50 -50 100 100'><path d='M-20 -20H45V20H-20Z' fill='#34245A' opacity='.24'/>
            <path d='M-20 -20H20V20H-20Z' fill='#EC6457'/></svg>
            """);
        var white = Color.White;
        var scene = App.Scenes.Current!;
        (scene.View.Sky, scene.Camera.Position) = (Color.Hex("#000000"), Vector2.Zero);
        // Taking a hundred drawing units to one world unit, 0.96 at scale 4 is 24 units, inside
        // the white ring from 20 to 28. 1.5 is 37.5 units, beyond both rings but over the shadow,
        // which would be ringed if it counted.
        scene.Add("line").Add(new Sprite(picture.Outline(white, 8, Color.Hex("#404F96"), 2)) { Scale = 4 });
        host.Draw();
        Assert.Equal((white, white), (host.ColorAt(new(-0.96f, 0)), host.ColorAt(new(0.96f, 0))));
        Assert.NotEqual(white, host.ColorAt(Vector2.Zero));
        Assert.NotEqual(white, host.ColorAt(new(1.5f, 0)));
    }
}
