/*
 * Tests how a character moves and looks: walks by click or by script, forced poses, the place of
 * followers and riding. Walks and poses are tasks that end as game time passes, so the tests let
 * Host run and then look at the body.
 */
using System.Numerics;
using CoreGame;

namespace Tirovan.Tests;

public sealed class CharacterTests : SceneTest
{
    private MoveAndAnimateCharacter Body => Player.Get<MoveAndAnimateCharacter>()!;

    [Fact]
    public void Whoever_clicks_fast_ends_up_where_he_clicked_last()
    {
        Open("area01");
        Controller.ClickGameFunction(new(-6, -5));
        Host.Run(0.1f);
        // The second click comes while he is still on his way to the first goal, in the other
        // direction.
        Controller.ClickGameFunction(new(2, -5));
        Host.Run(4);
        Assert.True(Vector2.Distance(new(2, -5), Player.WorldPosition) < 0.3f);
    }

    [Fact]
    public void A_scene_that_waits_for_somebody_never_waits_for_ever()
    {
        Open("area01");
        // At a thousandth of his speed he cannot arrive in 31 seconds; the walk must end anyway
        // and set him down on the goal.
        Body.speedMultiplier = 0.001f;
        var walk = Body.WalkTo(new(2, -5));
        Host.Run(31);
        Assert.True(walk.IsCompleted);
        Assert.Equal(new(2, -5), Player.WorldPosition);
    }

    [Fact]
    public void A_forced_pose_ends_and_a_later_one_replaces_it()
    {
        Open("area01");
        var first = Body.overrideAnimation(characterAnimation.idleleft, 1);
        var second = Body.overrideAnimation(characterAnimation.walkback, 2);
        // After 1.5 seconds the first pose, of 1 second, is over, while the second, of 2 seconds,
        // still shows.
        Host.Run(1.5f);
        Assert.True(first.IsCompleted);
        Assert.Equal(Direction.back, Body.CurrentDirection);
        Finish(second);
        Assert.False(Player.Get<PersonFigure>()!.IsWalking);
    }

    /// <summary>
    /// The position moves to the middle of its cell, (3.2, 2.9) to (3.5, 2.5), and then one step
    /// against the way he faces: facing left gives x 4.5.
    /// </summary>
    [Theory]
    [InlineData(Direction.left, 4.5f, 2.5f), InlineData(Direction.right, 2.5f, 2.5f), InlineData(Direction.back, 3.5f, 1.5f),
        InlineData(Direction.front, 3.5f, 3.5f)]
    public void Followers_keep_behind_the_players_back(Direction facing, float x, float y) =>
        Assert.Equal(new(x, y), FamilyFollower.Behind(new(3.2f, 2.9f), facing));

    [Fact]
    public void The_player_rides_outdoors_and_walks_indoors()
    {
        Finish(ContentLibraries.LoadAll());
        (GameData.usingVehicle, GameData.currentVehicle) = (true, (int)AbilityId.bicycle);
        GameData.ABILITIES_DATA[(int)AbilityId.bicycle] = 1;
        Open("area01");
        Assert.Equal(("bicycle", 1.6f), (Player.Get<PersonFigure>()!.Pose, Body.speedMultiplier));
        Open("inside_gudangPakRT");
        Assert.Equal(("", 1f), (Player.Get<PersonFigure>()!.Pose, Body.speedMultiplier));
    }
}
