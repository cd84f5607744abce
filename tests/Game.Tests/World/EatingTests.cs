/*
 * Checks what happens when the player uses things from his backpack: what food gives him, when he
 * refuses it, and who is offered it first. The constructor loads the content, opens a room and
 * sets energy and money. Most tests then call Use, which adds an item and consumes it at once, and
 * compare GameData, the backpack and the open popup. An item still in the backpack afterwards was
 * refused.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Food and other things that the player uses himself.</summary>
public sealed class EatingTests : SceneTest
{
    /// <summary>
    /// Energy and money are set last, after the scene has opened. At 50 energy food can still give
    /// something, and from 0 money any gain is the whole sum.
    /// </summary>
    public EatingTests()
    {
        Finish(ContentLibraries.LoadAll());
        Open("inside_gudangPakRT");
        (GameData.energy, GameData.money) = (50, 0);
    }

    /// <summary>
    /// Returns the item so that a test can take the expected gain from its own points.
    /// </summary>
    private static InventoryItemBase Use(ItemEnum name)
    {
        var item = itemLibrary.Get(name);
        DataLoader.addItem(item);
        Controller.ConsumeItem(item, 0);
        return item;
    }

    [Theory]
    [InlineData(0, true), InlineData(23, true), InlineData(500, false)]
    public void Good_food_makes_strong_up_to_the_last_level(int experience, bool gains)
    {
        GameData.BODY_PHYSIC_XP = experience;
        // Takes the first strengthening food in the library instead of a fixed one, so the
        // expected numbers come from the item and not from the test.
        var food = Use((ItemEnum)itemLibrary.instance.ReferenceItemList
            .First(item => item is { type: itemTypeEnum.consumable, strengthPoint: > 0 }).libraryIndex);

        Assert.Equal(experience + (gains ? food.strengthPoint : 0), GameData.BODY_PHYSIC_XP);
        // From 0 the one meal is too little for a level; from 23 and 500 the level must be above
        // 0.
        Assert.Equal(experience > 0, GameData.BODY_PHYSIC > 0);
        // Energy stops at 100: a gain of 60 would give 100 and not 110.
        Assert.Equal((Math.Min(100, 50 + food.energyGain), 0), (GameData.energy, itemLibrary.countBackpackItem()));
    }

    [Fact]
    public void A_red_envelope_holds_money_and_a_flower_is_no_food()
    {
        Use(ItemEnum.Angpao);
        Use(ItemEnum.Bunga);
        Assert.Equal((GameData.AnpaoSelfEarn, 50), (GameData.money, GameData.energy));
        // Negative entries are empty slots. The envelope is used up and the flower stays.
        Assert.Equal([(int)ItemEnum.Bunga], GameData.BACKPACK_ITEM.Where(item => item >= 0));
        Assert.Contains(TextLibrary.showText("tX_itemCannotBeUsed"),
            Controller.Scene.Interface.Notices.Children.OfType<CanvasTextEffect>().Select(words => words.Text));
    }

    [Theory, InlineData(BigEventTypeName.None, true), InlineData(BigEventTypeName.EidAdha, false)]
    public void Nobody_trains_at_a_feast(BigEventTypeName feast, bool trains)
    {
        GameData.currentEnteringEvent = feast;
        Use(ItemEnum.gymTool1);
        Assert.Equal(trains ? nameof(popupName.training) : null, Popup);
    }

    /// <summary>Somebody else stands nearer. A hungry player eats what nobody waits for.</summary>
    [Theory]
    [InlineData(ItemEnum.Gorengan, nameof(NPCAlias.Tio)), InlineData(ItemEnum.gadoGado, ChildPlacer.Name), InlineData(ItemEnum.Roti, "player")]
    public void By_key_food_is_first_held_over_whoever_waits_for_it(ItemEnum food, string receiver)
    {
        // Tio waits for one gorengan and the child for food from a school quest; nobody waits for
        // the roti, which therefore goes to the player.
        QuestManager.takenSecondDateQuest.Add(new()
        {
            owner = (int)NPCAlias.Tio, ItemToGet = [ItemEnum.Gorengan], ItemsAmountTarget = new() { [ItemEnum.Gorengan] = 1 },
        });
        QuestManager.takenChildSchoolQuest.Add(new() { questType = ChildSchoolQuestType.giveFood });
        // Sarah stands nearest at 0.5 and wants nothing, Tio follows at 1 and the child at 1.5, so
        // mere nearness would pick the wrong one.
        NPCPlacer.instantiateNPC(new(NPCAlias.Sarah, Player.WorldPosition + new Vector2(0.5f, 0), Direction.front));
        NPCPlacer.instantiateNPC(new(NPCAlias.Tio, Player.WorldPosition + new Vector2(1, 0), Direction.front));
        ChildPlacer.Summon(App.Scenes.Current!, "child/maleToddler", Player.WorldPosition + new Vector2(1.5f, 0));
        GameData.energy = 20;
        DataLoader.addItem(itemLibrary.Get(food));
        Host.Run(1);
        Hold(Key.D1);
        Assert.Equal(receiver, Controller.PopUpObject!.Tree().OfType<KeyDrag>().Single().Receiver.Thing?.Name);
    }

    /// <summary>Food that teaches him something is the exception.</summary>
    [Theory]
    [InlineData(ItemEnum.Gorengan, 100, false), InlineData(ItemEnum.Gorengan, 99, true), InlineData(ItemEnum.TBoneSteak, 100, true)]
    public void Nobody_eats_for_nothing(ItemEnum food, int energy, bool isEaten)
    {
        GameData.energy = energy;
        Use(food);
        Assert.Equal(!isEaten, itemLibrary.checkBackpackItem(food));
        // A refusal is spoken as a conversation, while a meal opens nothing.
        Assert.Equal(isEaten ? null : nameof(popupName.conversation), Popup);
    }

    /// <summary>
    /// In the mosque gorengan is refused by day and by night in different words. Takjil depends on
    /// the part of the day alone: by day it is kept, at night it is eaten.
    /// </summary>
    [Theory]
    [InlineData("inside_masjid", ItemEnum.Gorengan, dayPart.day, "tX_noEatingInMosque_fast")]
    [InlineData("inside_masjid", ItemEnum.Gorengan, dayPart.night, "tX_noEatingInMosque")]
    [InlineData("inside_gudangPakRT", ItemEnum.takjil, dayPart.day, "tX_takjilNotToEat")]
    [InlineData("inside_gudangPakRT", ItemEnum.takjil, dayPart.night, null)]
    public void Not_everything_is_eaten_everywhere_and_at_once(string place, ItemEnum food, dayPart part, string? thought)
    {
        Open(place);
        (GameData.energy, GameData.daypart) = (50, part);
        // The part of the day was set directly, after Open and without moving the clock.
        Use(food);
        Assert.Equal(thought != null, itemLibrary.checkBackpackItem(food));
        if (thought != null)
            Assert.Equal(TextLibrary.showText(thought), Assert.IsAssignableFrom<DialogueSystem>(Controller.PopUpObject).currentSentence);
    }

    /// <summary>The tests' date lies in Ramadan.</summary>
    [Theory]
    [InlineData(false), InlineData(true)]
    public void Kolak_is_for_guests_unless_the_player_sells_it(bool sellsIt)
    {
        // The rest means something only in Ramadan, so a date outside it fails here first.
        Assert.True(timeTool.isOnRamadhan());
        GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS = sellsIt;
        Use(ItemEnum.Kolak);
        // A seller eats it, which raises energy above 50 and empties the slot; anyone else keeps
        // both as they were.
        Assert.Equal((sellsIt, !sellsIt), (GameData.energy > 50, itemLibrary.checkBackpackItem(ItemEnum.Kolak)));
    }
}
