using CoreGame;

namespace Tirovan.Tests;

/// A test that needs the game's content.
public abstract class ContentTest : GameTest
{
    protected ContentTest() => Finish(Load());

    private static async Task<bool> Load()
    {
        await ContentLibraries.LoadAll();
        return ContentLibraries.AreReady;
    }
}
