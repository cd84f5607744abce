/*
 * Drives a hidden-object search with the taps and key presses of a person. Begin opens a search in
 * a scene, and Solve then loops: AskForHint fetches a hint, and Do turns it into a Search, Use or
 * Combine until the packet reports success. Actions end in ReadOn, which clears popups with Enter
 * so that the next one meets a free screen. The state of the search stays in the running
 * HO_Manager, not here.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Solves any investigation by asking for one hint after another, with the mouse or with the keys.</summary>
public sealed class Detective(Player player, bool byKeys = false)
{
    private const int MostSteps = 20;
    private const float Glance = 0.1f;
    private readonly Habits he = new(player);

    /// <summary>
    /// Looked up anew at each access, so it throws as soon as the search has ended.
    /// </summary>
    private static HO_Manager Game => HO_Manager.Instance ?? throw new CannotException("no investigation is running");

    /// <summary>Begins a search at a spot of this scene.</summary>
    public void Begin(string spot)
    {
        he.Use(spot);
        player.Until(() => Habits.Popup is NPCOptionPopup, $"the offer to search {spot}", 5);
        player.Wait(3);
        player.Tap(TextLibrary.showText("tX_investigate"));
        Arrive();
    }

    /// <summary>Reads on through whatever leads to the search, and through its first words.</summary>
    public void Arrive()
    {
        he.ReadOn(() => HO_Manager.Instance is { Stage.gameIsReady: true });
        ReadOn();
    }

    /// <summary>Solves the investigation and waits until the player has left the scene.</summary>
    public void Solve()
    {
        Arrive();
        // Kept in a local because the last step can end the search, and then Game would throw; the
        // wait below still needs game.Scene.
        var game = Game;
        for (var steps = 0; !game.Packet.isSucces; steps++)
        {
            // Checked before asking, so 20 hints are carried out at most and a 21st pass throws.
            if (steps == MostSteps) throw new CannotException($"the hints of {player.Scene.Name} end at {game.Hint.Running}");
            Shortcuts.Afford(GameData.PriceHint_HiddenObject);
            Do(AskForHint());
        }
        player.Until(() => player.Scene != game.Scene, "the end of the search", 5);
    }

    public HintKey AskForHint()
    {
        if (byKeys) player.Press(nameof(Key.H), Glance);
        else player.Tap("hint");
        ReadOn();
        return Game.Hint.Running ?? throw new CannotException($"there is no hint in {player.Scene.Name}");
    }

    public void Search(HO_Interactive thing)
    {
        Approach(thing);
        if (byKeys) player.Press(nameof(Key.E), Glance);
        else player.Tap(PlaceOf(thing));
        ReadOn();
    }

    public void Use(HO_ItemID item, HO_Interactive thing)
    {
        // Walk first: PlaceOf gives a canvas place, which holds only for the camera as it stands
        // at that moment.
        Approach(thing);
        Carry(item, PlaceOf(thing), spot => spot.Thing == thing.Entity);
    }

    public void Combine(HO_ItemID item, HO_ItemID other) =>
        Carry(item, SlotOf(other).ToCanvas(Vector2.Zero), spot => spot.Widget == SlotOf(other));

    public void GiveUp()
    {
        // The old scene is noted before Escape, since the last wait compares with it. ReadOn's
        // Enter agrees to any question in between.
        var here = player.Scene;
        player.Press(nameof(Key.Escape), Glance);
        ReadOn();
        player.Until(() => player.Scene != here, "the way out of the search", 5);
    }

    private void Do(HintKey hint)
    {
        if (hint.type == HO_InteractType.Combine)
        {
            var pair = HO_Library.RecipeData.First(recipe => recipe.Item == hint.recipe).CombineItems;
            Combine(pair[0], pair[1]);
            return;
        }
        var thing = Game.Thing(hint.interactObject);
        if (!thing.IsActive) throw new CannotException($"the hint points at {hint.interactObject}, which is not there");
        if (hint.type == HO_InteractType.Drag) Use(thing.Data.dragItems, thing);
        else Search(thing);
    }

    private void Approach(HO_Interactive thing)
    {
        // On the way the player may say something about the place
        for (var turns = 0; !thing.testInteraction(); turns++)
        {
            if (turns == 100) throw new CannotException($"the player does not get to {thing.Entity.Name}");
            Game.Stage.Aim.WalkTo(thing.GetEntryPoint());
            player.Wait(0.3f);
            ReadOn();
        }
        player.Wait(0.5f);
    }

    private void Carry(HO_ItemID item, Vector2 to, Func<Spot, bool> isMeant)
    {
        var slot = SlotOf(item);
        if (byKeys)
        {
            // Number keys count from 1: the slot at index 0 is D1. SlotOf searches the same array,
            // so the index is never -1.
            player.Press($"D{Array.IndexOf(Game.Popup.Belt.itemSlots, slot) + 1}", Glance);
            var carried = Game.Canvas.Children.OfType<HO_KeyDrag>().Single();
            // Receiver is tested again after each D, and no key is needed when it is already the
            // meant one.
            for (var turns = 0; !isMeant(carried.Receiver) && turns < MostSteps; turns++) player.Press(nameof(Key.D), Glance);
            player.Press(nameof(Key.Enter), Glance);
        }
        else player.Drag(slot.ToCanvas(Vector2.Zero), to);
        ReadOn();
    }

    /// <summary>Reads on, and agrees to every question.</summary>
    private void ReadOn()
    {
        // The wait gives a popup time to appear before the loop looks for one.
        player.Wait(Glance);
        // A missing manager also ends the loop, so popups that come after the search are left
        // alone.
        for (var turns = 0; HO_Manager.Instance != null && Habits.Popup != null; turns++)
        {
            if (turns == 100) throw new CannotException($"{Habits.Popup.Name} does not close");
            player.Press(nameof(Key.Enter), Glance);
        }
    }

    private Vector2 PlaceOf(HO_Interactive thing) => player.Scene.Camera.ToCanvas(thing.Entity.WorldPosition + thing.Middle);

    private static HO_ItemSlot SlotOf(HO_ItemID item) =>
        Array.Find(Game.Popup.Belt.itemSlots, slot => slot.Clue == item) ?? throw new CannotException($"{item} is not on the belt");
}
