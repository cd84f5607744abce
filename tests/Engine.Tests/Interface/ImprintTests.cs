/*
 * Checks that an Imprint keeps what it has painted and reuses it at other places until its key,
 * here the colour, changes. Square counts inside the painting callback, so the count tells real
 * paintings from mere draws.
 */
using System.Numerics;
using Tirovan.Engine;

namespace Tirovan.Tests.Interface;

public sealed class ImprintTests : InterfaceTest
{
    /// <summary>A square that counts how often it is painted.</summary>
    private sealed class Square : Widget
    {
        private readonly Imprint<Color> imprint;

        /// <summary>
        /// The callback runs when the imprint needs new contents, whereas Paint runs each time the
        /// widget is drawn.
        /// </summary>
        public Square() => (Size, imprint) = (new(40), new((painter, color) =>
        {
            Painted++;
            painter.Fill(Box, color);
        }));

        public Color Color { get; set; } = new(0xFF, 0, 0);
        public int Painted { get; private set; }

        protected override void Paint(Painter painter) => imprint.Draw(painter, Box, Color);
    }

    [Fact]
    public void What_stays_the_same_is_painted_once_wherever_it_is()
    {
        var square = Window.Add(new Square());
        Vector2[] ways = [Vector2.Zero, new(300, -200), new(-50.3f, 77.7f)];
        foreach (var color in (Color[])[new(0xFF, 0, 0), new(0, 0, 0xFF)])
        {
            var before = square.Painted;
            square.Color = color;
            foreach (var place in ways)
            {
                square.Position = place;
                Host.Draw();
                Assert.Equal(color, ColorAt(place));
                // The square reaches 20 from its middle, so 18 is just inside the corner and 23
                // just outside the edge.
                Assert.Equal(color, ColorAt(place + new Vector2(18, -18)));
                Assert.NotEqual(color, ColorAt(place + new Vector2(23, 0)));
            }
            Assert.Equal(before + 1, square.Painted);
        }
    }

    [Fact]
    public void What_grows_is_painted_in_every_size()
    {
        var square = Window.Add(new Square());
        Host.Draw();
        square.Scale = 3;
        Host.Draw();
        // At scale 3 the square reaches 60 from its middle. The old size would end at 20.
        Assert.Equal(square.Color, ColorAt(new(55, 55)));
    }

    private Color ColorAt(Vector2 place) => Host.ColorAt(App.Scenes.Current!.Camera.ToWorld(place));
}
