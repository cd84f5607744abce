using CoreGame;

namespace Tirovan.Tests;

/// A test that needs the game's content.
public abstract class ContentTest : GameTest
{
    protected ContentTest()
    {
        Finish(ContentLibraries.LoadAll());
        Faults.None(ContentLibraries.All.Select(library => library.Failure?.ToString()).Where(failure => failure != null));
        // The records outlive a test
        NPCDataLibrary.resetNPCData(NPCAlias.none);
        NPCDataLibrary.resetPetData(-1);
    }
}
