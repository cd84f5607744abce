/*
 * Tests what the child does at home, tending plants and bringing finds, depending on school and
 * score. The constructor loads the libraries and marries the player, and each test then sets
 * school, score and ability before it calls ChildBehaviourLibrary.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class ChildHelpTests : SceneTest
{
    public ChildHelpTests()
    {
        Finish(ContentLibraries.LoadAll());
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Nabila);
    }

    [Theory]
    [InlineData(true, 50, 0)]
    [InlineData(true, 51, 3)]
    [InlineData(true, 100, 6)]
    [InlineData(false, 0, 3)]
    public void The_child_tends_as_many_plants_as_school_allows(bool school, int score, int plants)
    {
        (GameData.CHILD_SCHOOL_STATUS, GameData.CHILD_SCHOOL_SCORE) = (school, score);
        GameData.CHILD_ABILITY[2] = GameData.TOMORROW_CHILD_ABILITY[2] = 1;
        plantSlot dead = new() { potType = 0, potCondition = 1, plantID = 0 };
        plantSlot weak = new() { potType = 0, potCondition = 1, plantID = 0, plantCondition = 2 };
        // The dead plant comes first, to show that it is passed over without using up any of the
        // child's care.
        plantLibrary.instance.plantSlotList =
        [
            dead, weak,
            .. Enumerable.Range(0, 9)
                .Select(_ => new plantSlot { potType = 0, potCondition = 1, plantID = 0, plantCondition = 6, weedCondition = 2 }),
        ];
        ChildBehaviourLibrary.transferAbilityValues();
        ChildBehaviourLibrary.careForPlant();
        Assert.Equal(plants, GameData.child_plantCareCount);
        Assert.Equal((0, plants > 0 ? 5 : 2), (dead.plantCondition, weak.plantCondition));
        // One of the tended plants is the weak one, which rises from 2 to 5. The others go from 6
        // to 8, the top, and lose their weeds: with 3 plants that makes 2. Max covers the case
        // where none is tended.
        Assert.Equal(Math.Max(0, plants - 1),
            plantLibrary.instance.plantSlotList.Count(slot => slot is { plantCondition: 8, weedCondition: 0 }));
    }

    [Theory]
    [InlineData(50, 0, 1)]
    [InlineData(60, 1, 0)]
    [InlineData(100, 2, 0)]
    public void A_find_a_day_for_good_pupils(int score, int finds, int leftToday)
    {
        Open("inside_gudangPakRT");
        (GameData.CHILD_SCHOOL_STATUS, GameData.CHILD_SCHOOL_SCORE, GameData.TODAY_CHILD_ABILITY[1]) = (true, score, 1);
        ChildBehaviourLibrary.generateFish();
        Host.Frame();
        Assert.Equal(nameof(popupName.conversation), Popup);
        // Stops after 20 presses, so a conversation that never ends fails the test and does not
        // hang it.
        for (var i = 0; i < 20 && Popup != null; i++)
        {
            App.Input.KeyDown(Key.Enter);
            App.Input.KeyUp(Key.Enter);
            Host.Run(1);
        }
        // At a score of 50 there is no find, and the day's ability is not used up.
        Assert.Equal((finds, leftToday), (itemLibrary.countBackpackItem(), GameData.TODAY_CHILD_ABILITY[1]));
    }
}
