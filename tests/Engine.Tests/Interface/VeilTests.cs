/*
 * Checks that the world behind a closed veil is drawn once more and then left out until the veil
 * lifts. Watched counts its draws, and DrawnNow tells how many a single Host.Draw has caused.
 */
using Tirovan.Engine;

namespace Tirovan.Tests.Interface;

public sealed class VeilTests : InterfaceTest
{
    private sealed class Watched : Visual
    {
        public int Drawn { get; private set; }
        public override Rect Bounds => new(-1, -1, 1, 1);
        public override void Draw(Painter painter) => Drawn++;
    }

    [Fact]
    public void A_hidden_world_is_not_drawn_until_it_is_seen_again()
    {
        var scene = App.Scenes.Current!;
        var world = scene.Add("world").Add(new Watched());
        int DrawnNow()
        {
            var before = world.Drawn;
            Host.Draw();
            return world.Drawn - before;
        }

        scene.Interface.Veil.Show();
        Host.Run(0.5f);
        Assert.Equal(1, DrawnNow());
        Assert.Equal(0, DrawnNow());

        scene.Interface.Veil.Hide();
        // One frame is enough, since the world shows as soon as the veil begins to lift.
        Host.Frame();
        Assert.Equal(1, DrawnNow());
    }
}
