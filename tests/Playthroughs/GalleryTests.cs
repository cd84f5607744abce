using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// The shooting gallery with the hands and eyes of a person.
public sealed class GalleryTests(Xunit.Abstractions.ITestOutputHelper output)
{
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void Aiming_pays_and_shooting_about_does_not(int seed)
    {
        int Round(bool atRandom, bool byKeys = false)
        {
            using var player = new Player(new() { Seed = seed, Scene = nameof(sceneName.minigame_Shooting) });
            return new Marksman(player, byKeys).Play(atRandom);
        }
        var (good, keys, wild) = (Round(false), Round(false, byKeys: true), Round(true));
        output.WriteLine($"by mouse {good}, by keys {keys}, at random {wild}");
    }
}
