/*
 * Exercises the windows that store things, the cupboard and the fridge, and the bag beside them,
 * through taps, drags and keys. Each test first writes the stocks and their days into GameData and
 * fills the bag, then opens a window, since the window shows what it finds. After the input it
 * compares GameData, the bag and the focus with what is expected. The stock arrays are indexed by
 * item number, and the days stand in a second array under the same index. Some tests also start a
 * step of the letter lesson, which changes what the windows allow.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

public sealed class StorageTests : BagTest
{
    private static readonly int bread = (int)ItemEnum.Roti, egg = (int)ItemEnum.Telur, cement = (int)ItemEnum.SakSemen;

    /// <summary>
    /// xUnit builds a new object for each case, so this home is set anew before each one. A test
    /// that needs another home sets it before it opens the window.
    /// </summary>
    public StorageTests() => GameData.KOSAN = 2;

    /// <summary>
    /// Reads the grid anew at each use, so tiles fetched before a move are not mistaken for those
    /// shown after it.
    /// </summary>
    private static StoredItem[] Tiles => [.. Named("grid").Children.Cast<StoredItem>()];

    /// <summary>Old and fresh food keep for the days that they have on average, with the fraction dropped.</summary>
    [Theory]
    [InlineData(3, 4, 8, 5), InlineData(2, 5, 2, 4), InlineData(0, 0, 6, 6)]
    public void Food_that_joins_a_stack_shares_its_days(int stored, int storedDays, int days, int expected)
    {
        (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]) = (stored, storedDays);
        // The days are averaged over the pieces: (3 * 4 + 8) / 4 gives 5, and (2 * 5 + 2) / 3
        // gives 4. With nothing stored the new piece keeps its 6 days.
        Fill(new BagSlot(bread, days));
        Open(popupName.cupboard);

        Drag(Slot(0), Stage.PopUpObject!.Tree().First(widget => widget.Name == "shelf"));

        Assert.Equal((stored + 1, expected), (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]));
        Assert.Empty(Bag);
    }

    /// <summary>Each way of asking moves one piece; the sixth finds the bag full.</summary>
    [Theory]
    [InlineData("tap"), InlineData("drag"), InlineData("keys")]
    public void What_is_taken_out_keeps_its_days_until_the_bag_is_full(string way)
    {
        (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]) = (7, 2);
        Open(popupName.cupboard);
        if (way == "keys") Press(Key.Tab);

        // The label counts down with each piece, from "7x" to "2x", so a tap finds its tile only
        // if the move before it worked. The bag holds five, so the sixth try must leave 2 in the
        // cupboard.
        for (var i = 0; i < 6; i++)
            if (way == "keys") Press(Key.Enter);
            else if (way == "drag") Drag(Tiles[0], Slot(i % 5));
            else Tap($"{7 - i}x");

        Assert.Equal(2, GameData.INVENTORY_ITEM[bread]);
        // Pieces of one kind do not stack in the bag: five loaves fill five slots.
        Assert.Equal(Enumerable.Repeat(new BagSlot(bread, 2), 5), Bag);
    }

    [Fact]
    public void The_keyboard_goes_on_where_the_last_piece_was()
    {
        foreach (var item in (int[])[egg, bread, cement]) GameData.INVENTORY_ITEM[item] = 1;
        Open(popupName.cupboard);

        // There is no arrow key between the last two Enters, and three Enters take only two
        // pieces: the egg stays behind.
        Press(Key.Enter, Key.Right, Key.Enter, Key.Enter);

        Assert.Equal([bread, cement], Bag.Select(slot => slot.Item));
    }

    [Theory]
    [InlineData(popupName.cupboard), InlineData(popupName.CupboardInstant)]
    public void The_keyboard_begins_on_the_shelf_and_finds_it_again_from_the_bag(popupName window)
    {
        foreach (var item in (int[])[egg, bread, cement]) GameData.INVENTORY_ITEM[item] = 1;
        Fill(new BagSlot(bread, 3));
        Open(window);

        Press(Key.Down);
        Assert.True(Tiles[0].IsFocused);
        Press(Key.Down);
        Assert.True(Slot(0).IsFocused);
        Press(Key.Up);
        // Which tile gets the focus on the way back is left open.
        Assert.Contains(Tiles, tile => tile.IsFocused);
    }

    /// <summary>A pull to the side turns the page; a pull down takes the item out.</summary>
    [Theory]
    [InlineData(-400, 0, 1, 0), InlineData(-200, 0, 0, 0), InlineData(-400, -460, 0, 1)]
    public void A_pull_at_a_stored_item_turns_the_page_or_takes_it_out(float x, float y, int page, int taken)
    {
        // One piece each of the first 40 item numbers, enough to fill more than one page.
        Array.Fill(GameData.INVENTORY_ITEM, 1, 0, 40);
        Open(popupName.cupboard);
        var from = Tiles[13].ToCanvas(default);

        App.Input.PointerPress(from);
        // The pull grows in twenty small moves. In the last case each goes 20 to the left and 23
        // down, so the downward part outweighs the sideways one and the page stays. A pull of 200
        // is too short to turn it.
        for (var i = 1; i <= 20; i++) App.Input.PointerMove(from + new Vector2(x, y) * i / 20);
        App.Input.PointerRelease(App.Input.Pointer);
        Host.Run(0.3f);

        Assert.Equal((page, taken), (((PageGrid)Named("grid")).Page, Bag.Length));
    }

    [Theory]
    [InlineData(1, false, null), InlineData(1, true, 1), InlineData(2, true, 0)]
    public void From_afar_only_the_players_fridges_open(int home, bool mayUseShop, int? fridge)
    {
        (GameData.KOSAN, GameData.GET_FRIDGE_ACCESS) = (home, mayUseShop);
        Open(popupName.CupboardInstant);
        Tap("Fridge");

        var window = (CupboardInstantPopup)Stage.PopUpObject!;
        // The chosen fridge counts only while the fridge tab is open; null means that the tap did
        // not get there.
        Assert.Equal(fridge, window.selectedTabIndex == 1 ? window.selectedFridge : null);
    }

    /// <summary>
    /// The share of days left does not decide alone: 1 of 2 is rose, although 5 of 10, also a half,
    /// is leaf.
    /// </summary>
    [Theory]
    [InlineData(1, 2, "rose"), InlineData(2, 10, "rose"), InlineData(3, 10, "sun"), InlineData(5, 10, "leaf")]
    public void The_colour_warns_of_old_food(int daysLeft, int fullDays, string family) =>
        Assert.Equal(family, Freshness.ColorOf(daysLeft, fullDays));

    [Theory]
    [InlineData(0, 1, LetterStep.PutIn)]
    [InlineData(1, 0, LetterStep.TakeLetter)]
    public void Whoever_has_put_his_letters_back_finds_no_second_drink(int read, int drinks, LetterStep next)
    {
        (GameData.CITIZEN_LETTERS_QUEST, GameData.Backpack) = ([read, 0], BagSlot.Make(5, GameData.MAX_BACKPACK_SLOT));
        // The step has to be set before the cupboard opens, because opening it moves the lesson
        // on. The bag starts empty, so whatever is counted there was given by the lesson.
        TutorialManagerGlobal.StartCitizensLetter((int)LetterStep.OpenCupboard);
        Open(popupName.cupboard);
        Assert.Equal((drinks, next), (itemLibrary.countBackpackItem(), BagLessons.Letter));
    }

    [Fact]
    public void Letters_that_are_in_the_bag_already_need_not_be_fetched()
    {
        Fill(new BagSlot((int)ItemEnum.SuratWarga));
        TutorialManagerGlobal.StartCitizensLetter((int)LetterStep.GoHome);
        Host.Run(0.1f);
        // The count of 1 shows that no second letter was handed out.
        Assert.Equal((LetterStep.AskForGuide, 1), (BagLessons.Letter, itemLibrary.getTotalItemCount(ItemEnum.SuratWarga)));
    }

    [Fact]
    public void In_the_lesson_only_the_letter_comes_out()
    {
        GameData.INVENTORY_ITEM[bread] = GameData.INVENTORY_ITEM[(int)ItemEnum.SuratWarga] = 1;
        using var lesson = new Lesson(tutorialEnum.CitizensLetter, (int)LetterStep.OpenCupboard);
        Open(popupName.cupboard);
        // The tiles are still clicked below, so Escape must not close the cupboard at this step.
        Press(Key.Escape);

        TutorialManagerGlobal.currentStep = (int)LetterStep.TakeLetter;
        foreach (var tile in Tiles) tile.Click();
        Assert.Equal([(int)ItemEnum.SuratWarga], Bag.Select(slot => slot.Item));
        Press(Key.Escape);
        Assert.IsType<smsQuestScreen>(Stage.PopUpObject);
    }

    [Fact]
    public void Dragging_in_the_bag_swaps_two_items_or_moves_one_to_the_end()
    {
        Fill(new(bread, 4), new(egg, 9), new(cement));
        Open(popupName.cupboard);

        Drag(Slot(0), Slot(1));
        Assert.Equal([new(egg, 9), new(bread, 4), new(cement)], Bag);

        // Slot 4 is empty, so nothing is swapped and the egg ends up behind the cement.
        Drag(Slot(0), Slot(4));
        Assert.Equal([new(bread, 4), new(cement), new(egg, 9)], Bag);
    }

    [Fact]
    public void A_full_fridge_refuses_new_kinds_of_food_only()
    {
        var otherFood = itemLibrary.instance.ReferenceItemList
            .Where(item => item.type == itemTypeEnum.consumable && item.libraryIndex != egg);
        foreach (var food in otherFood.Take(15))
            GameData.REFRIGATOR_ITEM[food.libraryIndex] = 1;
        Fill(new(egg, 5), new(bread, 5), new(cement));
        // Makes sure that bread is among the fifteen kinds, since the test needs one food that has
        // a stack already.
        Assert.Equal(1, GameData.REFRIGATOR_ITEM[bread]);
        Open(popupName.CupboardInstant);
        ((CupboardInstantPopup)Stage.PopUpObject!).showRefrigeratorItem();

        var shelf = Stage.PopUpObject.Tree().First(widget => widget.Name == "shelf");
        // The drags go from the last slot to the first, so a piece that leaves does not shift
        // those still to be dragged. Cement stays in the bag without a notice, bread joins its
        // stack, and only the egg brings the notice.
        Drag(Slot(2), shelf);
        Drag(Slot(1), shelf);
        Assert.Null(Stage.noticeObject);
        Drag(Slot(0), shelf);

        Assert.NotNull(Stage.noticeObject);
        Assert.Equal([new(egg, 5), new(cement)], Bag);
        Assert.Equal(2, GameData.REFRIGATOR_ITEM[bread]);
    }

    /// <summary>In the fridge's average a whole stack from the cupboard counts as one piece, and it comes back
    /// with the fridge's days.</summary>
    [Fact]
    public void Whole_stacks_go_between_cupboard_and_fridge()
    {
        (GameData.REFRIGATOR_ITEM[bread], GameData.REFRIGATOR_ITEM_EXPIRED[bread]) = (2, 10);
        (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]) = (4, 2);
        Open(popupName.refrigatorPopUp);
        ((refrigatorPopUp)Stage.PopUpObject!).showCupboardItem();

        Stored("cupboard").Click();
        // (2 * 10 + 2) / 3 gives 7 days, while the number of pieces rises by all four to 6.
        Assert.Equal((6, 7, 0), (GameData.REFRIGATOR_ITEM[bread], GameData.REFRIGATOR_ITEM_EXPIRED[bread], GameData.INVENTORY_ITEM[bread]));
        Stored("grid").Click();
        Assert.Equal((0, 6, 7), (GameData.REFRIGATOR_ITEM[bread], GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]));

        StoredItem Stored(string store) =>
            Named(store).Tree().OfType<StoredItem>().First(item => item.Name == itemLibrary.GetItemName(ItemEnum.Roti));
    }
}
