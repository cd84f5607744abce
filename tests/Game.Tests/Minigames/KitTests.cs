/*
 * Tries the common parts of the mini-games, such as results, popups, walking and freezing, on a
 * game that has no rules of its own. The constructor changes how scenes are built, so that
 * minigame_IdulAdha opens with the Trial object held by the test. Each test therefore opens that
 * scene first and then calls the same object directly.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>What all mini-games share, tried on one without rules.</summary>
public sealed class KitTests : SceneTest
{
    private readonly Trial game = new();

    public KitTests()
    {
        // The scene file is loaded as usual, and other scenes get null and so no replacement.
        // Area02, where Trial leads, is built that way.
        App.Scenes.Build = name => SceneBuilder.Build(SceneFile.Load(name), name == "minigame_IdulAdha" ? game : null);
    }

    private sealed class Trial : Minigame
    {
        public readonly shootingPacket Packet = new() { sceneToMoveTo = "area02" };

        public void LetWalk() => PlayerWalks = true;
        protected override void Begin() { }
        /// <summary>
        /// Leaving reports a defeat, which lets a test see whether a later result overwrites an
        /// earlier one.
        /// </summary>
        public override void exitGame() => Finish(Packet, isWinning: false);
    }

    [Fact]
    public void The_town_rests_meanwhile_and_only_the_first_result_counts()
    {
        (GameData.energy, GameData.currentTime) = (0, 600);
        PopUpManager.queuePopup(new() { _popupName = popupName.generalNotice, passedData = new noticePacket("Later") });
        Open("minigame_IdulAdha");
        game.Popups.startConversation("Hi");
        Host.Run(1);
        Hold(Key.Enter);
        Host.Run(3);
        // Even with no energy the clock stands still and the queued notice keeps waiting. Only the
        // talk of the game itself was shown, and Enter has closed it.
        Assert.Equal((null, 600, 1), (Popup, GameData.currentTime, GameData.popupQueue.Count));
        Assert.Null(Controller.hud);

        GameData.energy = 50;
        game.Finish(game.Packet, isWinning: true);
        // This second result says lost, but the packet must keep the victory reported just before.
        game.exitGame();
        UntilIn("area02");
        Assert.True(game.Packet.isWinning);
    }

    [Fact]
    public void Escape_is_the_cross()
    {
        Open("minigame_IdulAdha");
        Hold(Key.Escape);
        UntilIn("area02");
    }

    [Fact]
    public void Popups_come_in_turn_and_every_close_of_a_talk_has_its_follow_up()
    {
        Open("minigame_IdulAdha");
        var followed = new List<string>();
        MinigameDialogue Talk(string line) => new([line], null, null, "Anonim", () => followed.Add(line));
        game.Popups.queuePopup(Talk("one"));
        game.Popups.queuePopup(Talk("two"));
        game.Popups.queuePopup(Talk("three"), closeCurrentPopup: true);
        // The third talk closes the first but does not jump the queue, so the second comes up.
        Assert.Equal("two", ((DialogueSystem)Controller.PopUpObject!).currentSentence);
        Controller.PopUpObject!.closeMenu();
        Host.Run(1);
        Hold(Key.Enter);
        // The three talks were closed in different ways, by a newcomer, by closeMenu and by key,
        // and each follow-up ran once and in order.
        Assert.Equal(["one", "two", "three"], followed);
        Assert.Null(Popup);
    }

    [Fact]
    public void The_player_walks_when_he_may_and_greets_who_is_near()
    {
        Open("minigame_IdulAdha");
        var start = Player.WorldPosition;
        var reach = Player.Add(new interactionCollider());
        var neighbour = game.AddCharacter("Lina", "player");
        (neighbour.Position, reach.Chased) = (start + new Vector2(0, 3), neighbour.Entity);
        var resident = neighbour.Entity.Add(new MinigameResident(greeted => greeted.hasGiveReward = true));
        Hold(Key.W, 0.8f);
        Hold(Key.E);
        // The same keys as below, but before walking is allowed: neither the step nor the greeting
        // may happen.
        Assert.Equal((start, false, false), (Player.WorldPosition, reach.TouchesChased, resident.hasGiveReward));

        game.LetWalk();
        Hold(Key.W, 0.8f);
        Hold(Key.E);
        Assert.True(reach.TouchesChased && resident.hasGiveReward);
        Hold(Key.S, 0.8f);
        // Walking away again must also take the speech bubble with it.
        Assert.Null(neighbour.Entity.Child("speechBubble"));
    }

    [Fact]
    public void Who_is_frozen_goes_on_afterwards()
    {
        Open("minigame_IdulAdha");
        var customer = game.AddCharacter("customer", "player");
        (customer.Position, customer.speed) = (Player.WorldPosition, 2);
        customer.LeaveAt(customer.Position + new Vector2(0, 2));
        Host.Run(0.5f);
        game.Freeze(true);
        Host.Run(2);
        // Half a second at speed 2 makes 1 unit, and the 2 frozen seconds add nothing. The other
        // unit takes half a second more, within the limit of 1 below.
        Assert.Equal(1, Vector2.Distance(customer.Position, Player.WorldPosition), 0.1f);
        game.Freeze(false);
        Until(() => !customer.IsAlive, 1);
    }

    [Fact]
    public void A_runner_is_sent_elsewhere_if_there_is_anywhere()
    {
        Vector2 here = new(1, 1), there = new(2, 2);
        // Twenty draws, because a free choice between two places would avoid `here` every time
        // only once in about a million.
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(there, new coordinateLibrary([here, there]).getRandomCoordinate(here)));
        Assert.Equal(here, new coordinateLibrary([here]).getRandomCoordinate(here));
        Assert.Equal(Vector2.Zero, new coordinateLibrary([]).getRandomCoordinate(here));
        Assert.Equal(7, coordinateLibrary.collectAllPossibleCoordinates(SceneFile.Load("minigame_anakMakan")).entryLocations.Length);
    }
}
