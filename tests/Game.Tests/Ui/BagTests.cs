/*
 * Tests what becomes of items in the bag window, on the belt, in the cupboard and beside a stove.
 * Most tests fill the bag, open a window, act by pointer or key as a player would, and compare
 * `Bag`, which lists the filled places in order. Bread is the thing that may go, the wedding ring
 * the one that must not go without a question, and cement the neighbour that shows whether the
 * wrong item was taken. Several tests interrupt or disturb a drag, because the item must then
 * neither vanish nor be used.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

public sealed class BagTests : BagTest
{
    private const int bread = (int)ItemEnum.Roti, ring = (int)ItemEnum.CincinNikah, cement = (int)ItemEnum.SakSemen;

    /// <summary>What becomes of an item on each target, whether it is dragged there or chosen and the target pressed.</summary>
    [Theory]
    [InlineData(popupName.bagPopup, "sell", ItemEnum.Roti, false), InlineData(popupName.bagPopup, "sell", ItemEnum.CincinNikah, true)]
    [InlineData(popupName.bagPopup, "use", ItemEnum.Roti, false), InlineData(popupName.bagPopup, "use", ItemEnum.CincinNikah, true)]
    [InlineData(popupName.bagPopup, "bin", ItemEnum.Roti, false), InlineData(popupName.bagPopup, "bin", ItemEnum.CincinNikah, true)]
    [InlineData(popupName.quickbelt, "sell", ItemEnum.Roti, false), InlineData(popupName.quickbelt, "sell", ItemEnum.CincinNikah, true)]
    [InlineData(popupName.quickbelt, "bin", ItemEnum.Roti, false), InlineData(popupName.quickbelt, "bin", ItemEnum.CincinNikah, true)]
    public void Targets_take_what_nobody_needs(popupName window, string target, ItemEnum item, bool stays)
    {
        (GameData.money, GameData.energy) = (0, 50);
        var price = itemLibrary.Get(item).GetSellPrice();
        // The second number of a slot is not an amount: such a bread counts as one item and sells
        // at a single price.
        Fill(new((int)item, 3), new(cement));
        Open(window);
        Drag(Slot(0), Named(target));
        Check();

        // The second way, choosing the item and then pressing the target, is checked for the bag
        // window alone.
        if (window == popupName.quickbelt) return;
        (GameData.money, GameData.energy) = (0, 50);
        Fill(new((int)item, 3), new(cement));
        Open(window);
        Tap(itemLibrary.GetItemName(item));
        // For the ring no question is answered here, so it must still be in the bag.
        Tap(target);
        Check();

        void Check()
        {
            // The cement must be left in every case; if it were gone, the target would have taken
            // the wrong place.
            Assert.Equal(stays ? [new((int)item, 3), new(cement)] : [new(cement)], Bag);
            Assert.Equal(target == "sell" && !stays ? price : 0, GameData.money);
            Assert.Equal(target == "use" && !stays, GameData.energy > 50);
        }
    }

    /// <summary>There are fewer number keys than places.</summary>
    [Theory]
    [InlineData(0), InlineData(9), InlineData(11)]
    public void Keys_pick_up_whatever_is_in_the_bag(int place)
    {
        GameData.BACKPACK_SLOT = GameData.MAX_BACKPACK_SLOT;
        // `Repeat` hands out the same slot twelve times; `with { }` gives each place its own copy.
        Fill([.. Enumerable.Repeat(new BagSlot(bread, 3), 12).Select(thing => thing with { })]);
        Open(popupName.quickbelt);
        // Key 1 picks place 0 and key 0 picks place 9. From there each S goes one further, so
        // place 11 takes two presses.
        Press(place == 0 ? Key.D1 : Key.D0);
        for (var from = 9; from < place; from++) Press(Key.S);
        Assert.Equal(place, ((beltItemUI)Stage.PopUpObject!).inventoryDragIndex);
    }

    /// <summary>A wrong key must not sell a present.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void By_key_nothing_is_sold_without_a_yes(bool agrees)
    {
        Fill(new BagSlot(bread, 3));
        Open(popupName.quickbelt);
        Press(Key.D1);
        Press(Key.Enter);
        // The question starts on no. Left moves to yes; without it the second Enter declines and
        // the bread stays.
        if (agrees) Press(Key.Left);
        Press(Key.Enter);
        Assert.Equal(agrees ? 0 : 1, itemLibrary.countBackpackItem());
    }

    [Theory]
    [InlineData(popupName.quickbelt, false), InlineData(popupName.bagPopup, false), InlineData(popupName.bagPopup, true)]
    public void The_bin_takes_all_that_is_spoiled_at_once(popupName window, bool isDragged)
    {
        const int spoiled = (int)ItemEnum.makananBasi;
        Fill(new(spoiled), new(bread, 3), new(spoiled), new(cement), new(spoiled));
        Open(window);
        // One spoiled item is dragged, yet all three must go. A tap on the bin with nothing chosen
        // does the same.
        if (isDragged) Drag(Slot(2), Named("bin"));
        else Tap("bin");
        Assert.Equal([new(bread, 3), new(cement)], Bag);
    }

    /// <summary>
    /// The cement stays either way, so no leaves two items and yes leaves one.
    /// </summary>
    [Theory]
    [InlineData("no", 2), InlineData("yes", 1)]
    public void What_somebody_may_need_is_only_thrown_away_after_a_question(string answer, int left)
    {
        Fill(new(ring), new(cement));
        Open(popupName.bagPopup);

        Drag(Slot(0), Named("bin"));
        Tap(answer);

        Assert.Equal(left, Bag.Length);
    }

    [Fact]
    public void What_a_lesson_needs_stays_in_the_bag_and_in_its_place()
    {
        using var lesson = new Lesson(tutorialEnum.BuyRotiToOmegamart, 3);
        Fill(new(bread, 3), new(cement));
        Open(popupName.bagPopup);

        // The bread is dragged from the first place each time, so it has to survive every target.
        // Dropping it on the second slot must not swap it with the cement either.
        foreach (var target in (Widget[])[Named("sell"), Named("bin"), Named("use"), Slot(1)]) Drag(Slot(0), target);

        Assert.Equal([new(bread, 3), new(cement)], Bag);
    }

    [Fact]
    public void All_of_a_full_bag_is_seen_on_the_belt()
    {
        GameData.BACKPACK_SLOT = GameData.MAX_BACKPACK_SLOT;
        Fill([.. Enumerable.Range(0, GameData.MAX_BACKPACK_SLOT).Select(_ => new BagSlot(cement))]);
        Open(popupName.quickbelt);
        // Checks the left edge of each slot against the sides of the visible screen.
        Assert.All(Stage.PopUpObject!.Tree().OfType<ItemSlot>(),
            slot => Assert.InRange(slot.ToCanvas(new(-slot.Size.X / 2, 0)).X, App.Screen.Visible.Left, App.Screen.Visible.Right));
    }

    [Fact]
    public void The_card_follows_the_pointer_and_keeps_what_is_chosen()
    {
        Fill(new(bread, 1), new(cement));
        Open(popupName.bagPopup);
        // Chooses the bread. Over the cement the card shows the cement, and off the slots it must
        // return to the bread, whose 1 makes it spoil tonight.
        Tap(Slot(0).Name);

        App.Input.PointerMove(Slot(1).ToCanvas(default));
        Host.Frame();
        Assert.Contains(TextLibrary.showText(Slot(1).Item!.itemName), Seen);
        App.Input.PointerMove(Named("sell").ToCanvas(default));
        Host.Frame();
        Assert.Contains("spoils tonight", Seen);
    }

    /// <summary>Whatever happens while an item hangs at the pointer, it is in the bag afterwards and nobody has used it.</summary>
    [Fact]
    public void A_drag_that_is_cut_off_loses_nothing()
    {
        (string, Action)[] events =
        [
            ("another popup opens", () => Popups.InstantiatePopup(popupName.generalNotice, "hello")),
            ("the popup closes", () => Popups.CloseCurrentPopup(true)),
            ("the scene changes", () => GoTo("area04")),
            ("the window loses the focus", App.Input.ReleaseAll),
        ];
        // Every window meets every event, twelve rounds in all. Each begins by entering the scene
        // again and refilling the bag, so nothing carries over.
        foreach (var window in (popupName[])[popupName.quickbelt, popupName.bagPopup, popupName.cupboard])
        foreach (var (what, happens) in events)
        {
            GoTo("area03");
            AddPlayerUnder(default);
            GameData.energy = 50;
            Fill(new(bread, 3), new(cement));
            Open(window);
            Lift(Slot(0));
            // Without a drag under way the events would have nothing to cut off and the test would
            // pass for no reason.
            Assert.True(((InventoryPopup)Stage.PopUpObject!).dragItemExist());
            // Above the player, who would eat it
            App.Input.PointerMove(default);

            happens();
            Host.Run(0.1f);
            // The button is let go above the player only after the event. If the drag were still
            // alive, the bread would be eaten and the energy would rise above 50.
            App.Input.PointerRelease(default);
            Host.Run(0.1f);

            Assert.True(GameData.Backpack.Count(slot => slot.HasItem) == 2, $"{window}, {what}");
            Assert.Equal(50, GameData.energy);
            // No picture of the dragged item may be left hanging on the screen.
            Assert.Empty(App.Scenes.Current!.Interface.Notices.Children.OfType<Image>());
        }
    }

    /// <summary>Something else takes the bread out of the bag while the cement behind it is being dragged.</summary>
    [Fact]
    public void A_drag_keeps_hold_of_its_item_when_the_bag_changes()
    {
        Fill(new(bread, 3), new(cement), new(ring));
        Open(popupName.bagPopup);
        Lift(Slot(1));
        // With the bread gone the places behind it can move up, so an index kept from the lift
        // could point at the ring. The cement must be the one that goes.
        itemLibrary.removeFirstItems(bread, 1);
        Host.Run(0.1f);
        Drop(Named("bin"));

        Assert.Equal([new(ring)], Bag);
    }

    [Fact]
    public void An_item_dropped_on_the_player_is_eaten()
    {
        AddPlayerUnder(default);
        // So close to the top that the bread shows the limit: energy ends at 100.
        GameData.energy = 95;
        Fill(new(bread, 3), new(cement));
        Open(popupName.quickbelt);

        // `Drop` needs a widget as its target, but the player is a figure in the scene, so the
        // pointer is moved by hand to the point under which he was added.
        Lift(Slot(0));
        App.Input.PointerMove(default);
        App.Input.PointerRelease(default);
        Host.Run(0.1f);

        Assert.Equal([new(cement)], Bag);
        Assert.Equal(100, GameData.energy);
    }

    [Fact]
    public void The_arrows_move_an_item_without_dragging()
    {
        Fill(new(bread, 3), new(ring), new(cement));
        Open(popupName.bagPopup);

        Tap(itemLibrary.GetItemName(ItemEnum.Roti));
        // Swapping takes three taps: the item, the arrows, then the other item. The two trade
        // places and the ring between them stays.
        Tap("swap");
        Tap(itemLibrary.GetItemName(ItemEnum.SakSemen));
        Assert.Equal([new(cement), new(ring), new(bread, 3)], Bag);

        Tap(itemLibrary.GetItemName(ItemEnum.SakSemen));
        Tap("swap");
        // Moved to an empty place, the cement ends up behind the others, which keep their order.
        Tap("empty");
        Assert.Equal([new(ring), new(bread, 3), new(cement)], Bag);
    }

    [Fact]
    public void Things_beside_the_stove_stay_in_the_bag_until_they_are_used()
    {
        Fill(new(bread, 3), new(cement), new(bread, 5));
        var kitchen = new Kitchen { Name = "kitchen" };
        // This window is no `popupName`, so it is added to the scene and opened by hand.
        App.Scenes.Current!.Interface.Popups.Add(kitchen);
        kitchen.Open(Stage);
        Host.Run(0.1f);

        // The place shows the bread without taking it. The bag keeps it but no longer displays it,
        // until a click on the place gives it back.
        kitchen.Place.displayInventorySlot(itemLibrary.getBackpackItem(2), 2);
        kitchen.updateInventory();
        Assert.Equal([bread, cement], kitchen.Shown);
        kitchen.Place.Click();
        Assert.Equal([bread, cement, bread], kitchen.Shown);

        kitchen.Place.displayInventorySlot(itemLibrary.getBackpackItem(0), 0);
        kitchen.registerDragItem(itemLibrary.getBackpackItem(1)!, 1);
        // Moves the cement behind the second bread while the first one is at the stove. `Take`
        // must then remove that first bread, the one with 3, and not the other.
        kitchen.swapInventory(-1);
        kitchen.Place.Take();
        Assert.Equal([new(bread, 5), new(cement)], Bag);
    }

    [Theory]
    [InlineData(popupName.bagPopup), InlineData(popupName.cupboard)]
    public void Every_item_fits_its_card_in_every_language(popupName window)
    {
        Open(window);
        var card = Stage.PopUpObject!.Tree().OfType<ItemCard>().Single();
        var faults = new List<string>();
        for (GameData.language = 0; GameData.language < 8; GameData.language++)
            foreach (var item in itemLibrary.instance.ReferenceItemList)
            {
                card.Show(item, 12);
                // `AddRange` runs the query at once, so each fault is measured and labelled while
                // its language is set.
                faults.AddRange(TextFits.Faults(card).Select(fault => $"{(languageCode)GameData.language}, {fault}"));
            }
        Faults.None(faults);
    }

    /// <summary>A window with one place beside the bag.</summary>
    private sealed class Kitchen : InventoryPopup
    {
        public Kitchen()
        {
            Add(itemParent);
            // The place redraws the bag when it calls back, which is how a returned item reappears
            // there.
            Place = Add(new nonMovableItemSlot(_ => updateInventory()));
        }

        public nonMovableItemSlot Place { get; }
        /// <summary>
        /// Empty slots become -1 and are dropped, so the result lists the items on display in their
        /// order.
        /// </summary>
        public int[] Shown => [.. itemSlots.Select(slot => slot.Item?.libraryIndex ?? -1).Where(item => item >= 0)];
    }
}
