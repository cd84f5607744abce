/*
 * Breaks one piece of static game state per test and checks what the player gets to see of the
 * failure. LoggedErrors.Expect comes first and names the message the failure will log; then the
 * scene is loaded and the player waits. Two tests finish in UntilSentHome, the third expects the
 * scene to open in spite of the failure.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>What the player sees of a fault in the game itself.</summary>
public class FaultTests
{
    [Fact]
    public void A_place_that_cannot_go_on_sends_him_home_with_a_word()
    {
        LoggedErrors.Expect("loses its gameBase");
        using var player = Habits.AfterTheOpening();
        Lives.Become(player, "newcomer");
        App.Scenes.Load("area01");
        player.Until(() => player.IsFreeIn("area01"), "the street", 10);
        // The street must be up and free before this, because the field is taken from the gameBase
        // instance of the running scene.
        gameBase.instance!._popupmanager = null!;
        UntilSentHome(player);
    }

    [Fact]
    public void Nobody_is_caught_in_a_game_that_cannot_begin()
    {
        LoggedErrors.Expect("loses its Fishing_GameBase");
        using var player = Habits.AfterTheOpening();
        GameData.minigameData = new fishingPacket(fishingLocation.river) { fishRewards = [null!] };
        App.Scenes.Load("minigame_fishing");
        player.Until(() => player.Scene.Name == "minigame_fishing", "the lake", 5);
        UntilSentHome(player);
    }

    [Fact]
    public void A_place_is_seen_although_a_duty_on_the_way_in_fails()
    {
        LoggedErrors.Expect("TellOfQuests failed");
        using var player = Habits.AfterTheOpening();
        GameData.questsToAnnounce = null!;
        App.Scenes.Load("area01");
        player.Until(() => player.IsFreeIn("area01"), "the street", 10);
        // The field is static and outlives this test's player, so the null is replaced before the
        // test ends.
        GameData.questsToAnnounce = [];
    }

    private static void UntilSentHome(Player player)
    {
        player.Until(() => player.IsFreeIn(gameBase.HomeScene), "home", 10);
        // The apology is fetched by its key and compared with whole widget texts, so a new wording
        // in the library needs no change here.
        var apology = TextLibrary.showText("tX_sceneGaveUp");
        player.Until(() => player.Scene.Interface.All.Any(widget => widget.VisibleText == apology), "an apology", 5);
    }
}
