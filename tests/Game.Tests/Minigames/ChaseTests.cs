/*
 * Plays the chase in which the player feeds a child that runs away, and checks the meter, the
 * growth it brings and the coupons that skip it. The constructor sets up the family, the feeding
 * quest and the way home, all of which must be in GameData before a test opens the scene. Stay
 * holds the player at a chosen distance from the child, which makes the meter rise or fall, and
 * Press sends single keys. Tests end at home and read the result from GameData.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Feeding a child that runs away.</summary>
public sealed class ChaseTests : SceneTest
{
    private const string House = "inside_rumah";

    public ChaseTests()
    {
        (GameData.KOSAN, GameData.MARRIED, GameData.WIFE_ID, GameData.energy) = (3, 1, (int)NPCAlias.Nabila, 100);
        (GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER, GameData.CHILD_GROWTHLEVEL) = (true, "Sari", 0, 20);
        QuestManager.takenChildGrowthQuest.Add(new() { questType = ChildGrowthQuestType.giveFood });
        GameData.minigameData = new feedChildPacket(House, new(0, -2), Direction.front, new(1, -2), Direction.front);
    }

    private static kejarAnak_gameBase Game => (kejarAnak_gameBase)Controller.minigame!;
    private static Entity Child => Player.Scene.Find($"/characters/{kejarAnak_gameBase.ChildName}")!;

    /// <summary>Keeps the player at this distance from the child until something has happened.</summary>
    private void Stay(float away, Func<bool> until) => Until(() =>
    {
        // Done again at each check of the condition, because the child keeps running and the
        // distance would not last.
        Put(Child.WorldPosition + new Vector2(away, 0));
        return until();
    });

    private void Press(Key key)
    {
        App.Input.KeyDown(key);
        // Held for a moment and followed by a pause, so that the game sees the key and can react
        // before the next one.
        Host.Run(0.1f);
        App.Input.KeyUp(key);
        Host.Run(0.5f);
    }

    /// <summary>
    /// An older child needs more spoonfuls: 3 at growth 20, and 5 at 60.
    /// </summary>
    [Theory]
    [InlineData(20, 3)]
    [InlineData(60, 5)]
    public void Keeping_up_fills_the_meter_and_the_last_spoonful_makes_the_child_grow(int growth, int spoonfuls)
    {
        GameData.CHILD_GROWTHLEVEL = growth;
        Open("minigame_anakMakan");
        Stay(0, () => Game.childGetMeter >= 60);
        var lost = App.Time.Seconds;
        Stay(3, () => Game.childGetMeter == 0);
        // From 60 the meter is empty after about 0.6 s, so it loses roughly 100 a second once the
        // child is 3 away.
        Assert.InRange(App.Time.Seconds - lost, 0.55, 0.7);
        Stay(0, () => !Game.PlayerWalks);
        Assert.Equal(spoonfuls, Game.currentGoal);
        UntilIn(House);
        // One meal adds 4 to the growth and removes the quest.
        Assert.Equal((growth + 4, 0), (GameData.CHILD_GROWTHLEVEL, QuestManager.takenChildGrowthQuest.Count));
        Assert.Equal(1, GameData.TUTORIAL_COMPLETED[kejarAnak_gameBase.FirstMeal]);
    }

    [Fact]
    public void One_click_on_the_child_is_enough_to_run_after_it()
    {
        Open("minigame_anakMakan");
        Host.Run(1);
        // Half a unit above the child's position, turned from world into canvas coordinates for
        // the pointer.
        var child = Controller.Scene.Camera.ToCanvas(Child.WorldPosition + new Vector2(0, 0.5f));
        App.Input.PointerMove(child);
        App.Input.PointerPress(child);
        // One frame between press and release lets the game see the button down.
        Host.Frame();
        App.Input.PointerRelease(child);
        // Reached without another click, so the player must keep following by himself.
        Until(() => Game.currentGoal == 2, 60);
    }

    /// <summary>Escape leaves; with too few coupons nothing else does.</summary>
    [Theory]
    [InlineData(5, 0, 24)]
    [InlineData(4, 4, 20)]
    public void Five_coupons_skip_the_chase(int coupons, int left, int growth)
    {
        GameData.coupon = coupons;
        Open("minigame_anakMakan");
        // With five coupons this pays for the meal: 0 are left and growth goes from 20 to 24. With
        // four nothing is taken.
        Press(Key.K);
        var place = Child.WorldPosition;
        Host.Run(1);
        // The child stands still only when the chase has been skipped.
        Assert.Equal(coupons == 5, place == Child.WorldPosition);
        Press(Key.Enter);
        Press(Key.Escape);
        UntilIn(House);
        Assert.Equal((left, growth), (GameData.coupon, GameData.CHILD_GROWTHLEVEL));
    }
}
