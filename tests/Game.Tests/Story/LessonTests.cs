/*
 * Plays the lessons and errands of tutorialManager, TutorialManagerGlobal and BagLessons in open
 * scenes, with the keys, clicks and drags a player would use. GameData has to be set before the
 * scene is opened or the lesson begun, since both read it at the start. The tests then let time
 * run and check the step reached, the bag, the money and whether the scene is free again. Items in
 * the bag are chosen by the number key of their slot and handed over with Enter.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class LessonTests : SceneTest
{
    /// <summary>
    /// Starts the lesson at its first step in a fresh scene. The second that follows gives it time
    /// to set up its hints, or to give up, before a test looks.
    /// </summary>
    private void Begin(string scene, tutorialEnum lesson)
    {
        Open(scene);
        tutorialManager.startTutorial(lesson, 0);
        Host.Run(1);
        if (ShotFolder != null) Host.Shot(Path.Combine(ShotFolder, $"lesson-{lesson}.png"));
    }

    private static InventoryItemBase Item(ItemEnum item) => itemLibrary.Get(item);

    [Fact]
    public void A_strict_lesson_lets_only_its_target_be_used_and_E_goes_there()
    {
        GameData.DAY = 2;
        Begin("inside_gudangPakRT", tutorialEnum.Sleeping);
        var start = Player.WorldPosition;
        Controller.ClickGameFunction(Find<Zone>("lemari").Bounds.Center);
        Controller.ClickGameFunction(start + new Vector2(2, 0));
        Host.Run(2);
        // Neither the cupboard nor the ground two units away is the target, so both clicks must
        // leave the player where he stood with no popup open.
        Assert.Equal((start, null), (Player.WorldPosition, Popup));
        Assert.False(tutorialManager.checkForNextStep("lemari"));

        Hold(Key.E);
        Until(() => Popup == "sleeping");
        Assert.Equal(2, tutorialManager.currentStep);
        Assert.True(tutorialManager.checkForNextStep("sleeping"));
        Assert.False(tutorialManager.IsRunning(tutorialEnum.Sleeping));
        // The call above ended the lesson, so the same name no longer counts as a step.
        Assert.False(tutorialManager.checkForNextStep("sleeping"));
        Assert.Empty(tutorialManager.instance!.Hints.Children);
    }

    [Fact]
    public void A_lesson_whose_target_is_missing_gives_the_scene_back()
    {
        Begin("area02", tutorialEnum.Sleeping);
        // With nothing to lead to, the lesson must let go of the controls, or the player would be
        // stuck in area02.
        Assert.False(Controller.tutorialIsRunning);
        Assert.Null(GameData.afterSave);
    }

    [Fact]
    public void A_lesson_about_dragging_takes_only_its_item_on_its_receiver_and_replaces_what_is_lost()
    {
        while (itemLibrary.getAvailableBackpackSlotIndex() >= 0) DataLoader.addItem(Item(ItemEnum.Roti));
        Begin("area01", tutorialEnum.draggingObject);
        // The bag was full of bread, so one piece moved to the cupboard to make room for the item
        // of the lesson.
        Assert.Equal(1, ItemStore.Cupboard.Count(Item(ItemEnum.Roti)));
        // The item is taken away in the middle of the lesson and has to be back within 0.2
        // seconds, as the steps below need it.
        DataLoader.removeBackpackItemFromIndex(itemLibrary.GetIndexBackpack(ItemEnum.Gorengan));
        Host.Run(0.2f);
        var bag = GameData.Backpack.ToArray();

        // Slots count from 0 and the keys from D1, so slot 3 is reached with D4. Bread is the
        // wrong item here, and the drop below has the right item in the wrong place, so neither
        // may change the bag.
        Hold(Key.D1 + itemLibrary.GetIndexBackpack(ItemEnum.Roti));
        Hold(Key.Enter);
        Assert.False(tutorialManager.instance!.Handover!.Drop(Player.WorldPosition + new Vector2(3, 0), Item(ItemEnum.Gorengan), 0));
        Assert.Equal(bag, GameData.Backpack);

        Hold(Key.D1 + itemLibrary.GetIndexBackpack(ItemEnum.Gorengan));
        Hold(Key.Enter);
        Assert.False(itemLibrary.checkBackpackItem(ItemEnum.Gorengan));
        Assert.Equal("intro03_branch4", CutsceneManager.instance!.Playing);
    }

    /// <summary>A player who is almost full wants to give the food to the other person.</summary>
    [Theory, InlineData(20, true), InlineData(95, false)]
    public void Food_is_eaten_by_its_number_key_though_somebody_stands_near(int energy, bool isEaten)
    {
        Open("area01");
        NPCPlacer.instantiateNPC(new(NPCAlias.Tio, Player.WorldPosition + new Vector2(1, 0), Direction.left));
        GameData.energy = energy;
        DataLoader.addItem(Item(ItemEnum.Roti));
        Host.Run(0.5f);
        Hold(Key.D1);
        Hold(Key.Enter);
        // At energy 20 the bread is eaten and its gain added. At 95 the energy stays and a talk
        // with Tio opens instead.
        Assert.Equal(energy + (isEaten ? Item(ItemEnum.Roti).energyGain : 0), GameData.energy);
        Assert.Equal(isEaten, Controller.PopUpObject is not DialogueSystem);
    }

    [Fact]
    public void The_bread_errand_waits_while_the_market_is_closed_and_nobody_is_too_poor_for_it()
    {
        (GameData.DAY, GameData.currentTime, GameData.money) = (2, 23 * 60 + 30, 0);
        Open("area01");
        TutorialManagerGlobal.StartBuyRotiToOmegamart(0);
        // At 23:30 the errand doesn't start at all, and no arrow may point to a closed door.
        Assert.False(TutorialManagerGlobal.isRunning || ArrowPointer.IsActive);

        GameData.currentTime = 600;
        Open("inside_omegamart");
        TutorialManagerGlobal.StartBuyRotiToOmegamart(1);
        // The player had no money, so the errand has given him exactly the price of one bread.
        Assert.Equal(Item(ItemEnum.Roti).GetBuyPrice(), GameData.money);
    }

    /// <summary>The keys offer it to him from further away than the arrow leads.</summary>
    [Fact]
    public void Tio_takes_his_bread_as_soon_as_the_keys_offer_it_to_him()
    {
        (GameData.DAY, GameData.currentTime, QuestManager.hasBroughtBread) = (2, 600, false);
        DataLoader.addItem(Item(ItemEnum.Roti));
        Open("area01");
        TutorialManagerGlobal.StartBuyRotiToOmegamart(2);
        var place = ArrowPointer.TargetPosition + new Vector2(0, 3.4f);
        Put(place);
        Host.Run(0.5f);
        // He still stands 3.4 units off, so the handover below works from there and not because
        // something moved him closer.
        Assert.Equal(place, Player.WorldPosition);
        Hold(Key.D1);
        Hold(Key.Enter);
        Assert.Equal((false, false), (itemLibrary.checkBackpackItem(ItemEnum.Roti), TutorialManagerGlobal.isRunning));
    }

    /// <summary>He stands two steps away, where the arrow still leads on.</summary>
    [Fact]
    public void The_first_letter_is_taken_as_soon_as_the_keys_offer_it()
    {
        (GameData.DAY, GameData.currentTime) = (2, 600);
        DataLoader.addItem(Item(ItemEnum.SuratWarga));
        Open("area01");
        TutorialManagerGlobal.StartCitizensLetter((int)LetterStep.FindReader);
        Put(ArrowPointer.Arrow!.Resident!.Entity.WorldPosition + new Vector2(2.4f, 0));
        Host.Run(0.5f);
        // Standing near is not enough: the letter changes its step only when it is handed over.
        Assert.Equal(LetterStep.FindReader, BagLessons.Letter);
        Hold(Key.D1);
        Hold(Key.Enter);
        Assert.Equal(LetterStep.Delivered, BagLessons.Letter);
    }

    [Fact]
    public void A_door_that_an_errand_keeps_shut_names_the_errand()
    {
        (GameData.DAY, GameData.currentTime) = (2, 600);
        Open("area01");
        TutorialManagerGlobal.StartBuyRotiToOmegamart(0);
        Find<LivingSpace>("/objects/gudangPakRT").Use();
        Host.Run(Glance);
        Assert.Contains(Seen, text => text.StartsWith(TextLibrary.showText("tX_notToday")) && text.Contains("Tio is hungry"));
    }

    [Fact]
    public void The_first_scrap_in_the_bag_brings_the_last_lesson_of_the_opening_and_keys_can_do_it()
    {
        // Sets the opening just before its last lesson. It still waits for scrap in the bag, so
        // entering area02 without any must not start it.
        GameData.OPENING = OpeningStep.QuickSale;
        Open("area02");
        Assert.False(Controller.tutorialIsRunning);
        DataLoader.addItem(Item(ItemEnum.SampahKaleng));
        Open("area01");
        // The lesson does not begin while the player is walking
        Controller.Aim.WalkTo(Player.WorldPosition + new Vector2(12, -8));
        Host.Run(3.5f);
        Assert.False(Controller.tutorialIsRunning);
        // From here the player stands still, and the open question about the coin is the only
        // thing that holds the lesson back.
        Controller.Aim.Stop();
        Host.Run(0.1f);
        // Nor while the coin asks for a yes
        foreach (var key in (Key[])[Key.D1, Key.Left, Key.Enter]) Hold(key);
        Host.Run(3.5f);
        Assert.False(Controller.tutorialIsRunning);
        Hold(Key.Escape);
        // With the question closed by Escape, the same 3.5 seconds that brought nothing twice
        // before are now enough.
        Host.Run(3.5f);
        Assert.True(tutorialManager.IsRunning(tutorialEnum.jualInstant));
        Hold(Key.D1);
        Hold(Key.Enter);
        Assert.Equal(OpeningStep.Over, GameData.OPENING);
    }

    [Fact]
    public void The_typing_box_completes_a_line_before_it_goes_on_and_closes_once()
    {
        Open("area01");
        var closed = 0;
        var box = App.Scenes.Current!.Interface.Notices.Add(new ConversationBox { onClose = () => closed++ });
        box.SetText(["The first line", "The second"]);
        var (label, next) = (box.Children.OfType<Label>().Single(), box.Children.OfType<Button>().Single());
        // The first press completes the line being typed, and only the next one goes on to the
        // second.
        next.Press();
        Assert.Equal(("The first line", false), (label.Text, box.stillTalking));
        next.Press();
        box.SetText("");
        Host.Run(0.3f);
        // The empty text added nothing: the second line is still there in full and the box has not
        // closed.
        Assert.Equal(("The second", false, 0), (label.Text, box.stillTalking, closed));
        next.Press();
        next.Press();
        // The first of the two presses closes the box. The second must not call onClose again.
        Assert.Equal(1, closed);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_bag_comes_back_after_the_quick_sale_also_when_the_scene_closes_in_its_middle(bool sells)
    {
        foreach (var item in (ItemEnum[])[ItemEnum.SuratWarga, ItemEnum.SuratWarga, ItemEnum.Roti]) DataLoader.addItem(Item(item));
        // A copy of the slots, since the lesson changes the bag itself. Two equal letters are in
        // it so that losing a duplicate would show.
        var (bag, money) = (GameData.Backpack.ToArray(), GameData.money);
        Begin("area01", tutorialEnum.jualInstant);
        Assert.Equal([ItemEnum.SampahKaleng], GameData.Backpack.Where(slot => slot.HasItem).Select(slot => (ItemEnum)slot.Item));
        if (sells)
        {
            // The hint shows where to drag from and to, so the pointer follows the very way that
            // the player is shown.
            var hand = tutorialManager.instance!.Hints.Children.OfType<dragIndicator>().Single();
            App.Input.PointerPress(hand.Start);
            App.Input.PointerMove(hand.Aim!.Value);
            App.Input.PointerRelease(hand.Aim.Value);
            Host.Run(0.2f);
        }
        else Open("area02");
        Assert.False(Controller.tutorialIsRunning);
        // The slots must match in order and content, after a sale as well as after leaving for
        // area02 halfway.
        Assert.Equal(bag, GameData.Backpack);
        Assert.Equal(sells, GameData.money > money);
    }
}
