/*
 * Helps tests work the windows that show the bag. The constructor loads the item and resource
 * libraries before a test begins. A test then puts things into the bag with `Fill`, shows a window
 * with `Open`, finds its widgets with `Slot` or `Named` and moves items with `Lift` and `Drop`.
 * The two finders search the window now on show, so one has to be open.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

/// <summary>Windows that show the bag, and a hand that drags.</summary>
public abstract class BagTest : PopupTest
{
    protected BagTest()
    {
        Finish(itemLibrary.instance.getLibrary());
        Finish(ResourceLibrary.instance.getLibrary());
    }

    /// <summary>
    /// Empty places are left out, so an index here is not a place in the bag.
    /// </summary>
    protected static BagSlot[] Bag => [.. GameData.Backpack.Where(slot => slot.HasItem)];

    /// <summary>
    /// Replaces the whole bag and fills it from the first place on. More slots than the bag has
    /// places make `CopyTo` throw.
    /// </summary>
    protected static void Fill(params BagSlot[] slots)
    {
        GameData.Backpack = BagSlot.Make(GameData.BACKPACK_SLOT, GameData.MAX_BACKPACK_SLOT);
        slots.CopyTo(GameData.Backpack, 0);
    }

    protected void Open(popupName popup)
    {
        Popups.InstantiatePopup(popup);
        Host.Run(Glance);
    }

    /// <summary>
    /// Counts from 0 in the order of the widget tree and throws if there are not enough slots.
    /// </summary>
    protected static ItemSlot Slot(int number) => Stage.PopUpObject!.Tree().OfType<ItemSlot>().ElementAt(number);
    protected static Widget Named(string name) => Stage.PopUpObject!.Tree().First(widget => widget.Name == name);

    protected void Drag(Widget from, Widget to)
    {
        Lift(from);
        Drop(to);
    }

    protected void Lift(Widget from)
    {
        App.Input.PointerPress(from.ToCanvas(default));
        // The pointer has to leave the point where it was pressed, or this would be a click and
        // not a drag.
        App.Input.PointerMove(from.ToCanvas(new(0, -20)));
        Host.Frame();
    }

    protected void Drop(Widget to)
    {
        // Moves before letting go, so that the target is under the pointer at the release.
        App.Input.PointerMove(to.ToCanvas(default));
        App.Input.PointerRelease(to.ToCanvas(default));
        Host.Run(0.1f);
    }

    /// <summary>Adds the player where the canvas shows this point.</summary>
    protected static void AddPlayerUnder(Vector2 canvas)
    {
        var scene = App.Scenes.Current!;
        scene.Add("player", scene.Camera.ToWorld(canvas) - new Vector2(0, 0.8f), "Player", scene.Reach("/characters"))
            .Add(new PersonFigure("player"));
    }

    /// <summary>Puts a lesson that leads through several scenes at one of its steps, until it is disposed.</summary>
    protected sealed class Lesson : IDisposable
    {
        public Lesson(tutorialEnum name, int step) =>
            (TutorialManagerGlobal.isRunning, TutorialManagerGlobal.tutorialName, TutorialManagerGlobal.currentStep) = (true, name, step);

        /// <summary>
        /// Switches the static lesson off but leaves its name and step as they are. Held with
        /// `using`, it ends even when an assertion fails.
        /// </summary>
        public void Dispose() => TutorialManagerGlobal.isRunning = false;
    }
}
