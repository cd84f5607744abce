/*
 * Gives phone tests their common start and gestures. The constructor finishes loading all content
 * before it resets the residents' data, and Open and Pull each run the host for 0.4 seconds so
 * that assertions see the settled stage.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Phone;

/// <summary>A player with the phone in his hand, who knows the people of the town.</summary>
public abstract class PhoneTest : PopupTest
{
    protected static readonly Vector2 BesideThePhone = new(-900, 0);

    protected PhoneTest()
    {
        Finish(ContentLibraries.LoadAll());
        NPCDataLibrary.resetNPCData(NPCAlias.none);
    }

    protected T Open<T>(popupName app) where T : hapeMenuBase
    {
        Popups.InstantiatePopup(app);
        Host.Run(0.4f);
        // A subclass of T passes too, so a test may ask for a base type.
        return Assert.IsType<T>(Stage.PopUpObject, exactMatch: false);
    }

    protected void Pull(Vector2 from, Vector2 to)
    {
        // Each step gets its own frame, so press, move and release are not merged into one.
        App.Input.PointerPress(from);
        Host.Frame();
        App.Input.PointerMove(to);
        Host.Frame();
        App.Input.PointerRelease(to);
        Host.Run(0.4f);
    }
}
