/*
 * Tests fishing from the first lesson to the hardest fish, by mouse and by keys. Open loads a
 * scene and waits until the player is free in it; Fisher.Hook brings a fish to the line and
 * Fisher.Follow fights it and tells whether it was landed. Landed skips the hooking by preparing
 * the packet in GameData.minigameData itself, and returns the share of fights won. Results are
 * read from static GameData, so tests set luck, energy and time there before or between these
 * calls.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Fishing from the lesson to the proudest fish, with the hands and eyes of a person.</summary>
public sealed class FishingTests(Xunit.Abstractions.ITestOutputHelper output) : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Counts bag slots whose item is a known fish, not the pieces in a slot.
    /// </summary>
    private static int FishInBag => GameData.Backpack.Count(slot => FishLibrary.Difficulties.Any(fish => (int)fish.fishName == slot.Item));

    private void Open(string scene)
    {
        App.Scenes.Load(scene);
        // Gives the load a moment to begin before IsFreeIn is asked, which matters when the same
        // scene is opened again and again, as in Landed.
        player.Wait(0.1f);
        player.Until(() => player.IsFreeIn(scene), scene, 5);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void He_is_taught_lands_a_fish_and_loses_one(bool byKeys)
    {
        var (he, fisher) = (new Habits(player), new Fisher(player, byKeys));
        // Clears two entries from index 4, that is 4 and 5; both must be back at 1 after the first
        // catch.
        Array.Fill(GameData.TUTORIAL_COMPLETED, 0, 4, 2);
        GameData.passedData = CutsceneLibrary.GetCustsceneFromList("PakTatangHeartEvent2");
        Open("area01");
        he.ReadOn(() => tutorialManager.IsRunning(tutorialEnum.fishingTutorial) && gameBase.instance is { CanUseThings: true });
        GoToTheWater();
        // Walking away from the water has to take the lesson back from step 2 to step 1, so he
        // must go there once more.
        player.Press(nameof(Key.W), 1.5f);
        Assert.Equal(1, tutorialManager.currentStep);
        GoToTheWater();

        var (energy, time) = (GameData.energy, GameData.currentTime);
        fisher.Hook();
        // Follow(1) returns with the fish not yet landed and the fight still on, which leaves time
        // to look for the hint about the keys.
        Assert.False(fisher.Follow(1));
        Assert.Contains(player.Scene.Interface.All, widget => widget.VisibleText?.Contains("W, A, S, D") == true);
        Assert.True(fisher.Follow());
        he.ReadOn(() => player.IsFreeIn("area01"));
        // The first cast yields one fish and one point of luck experience and costs 5 energy,
        // while the clock stands still.
        Assert.Equal((1, energy - 5, time, 1), (FishInBag, GameData.energy, GameData.currentTime, GameData.LUCK_XP));
        Assert.Equal([1, 1], GameData.TUTORIAL_COMPLETED[4..6]);

        he.ReadOn();
        // A player with full luck never hooks rubbish
        GameData.LUCK = GameData.MAX_STAT_LEVEL;
        fisher.Hook();
        player.Until(() => fisher.Fight is { isPlaying: true }, "the fight", 5);
        (GameData.LUCK, GameData.LUCK_XP) = (1, 1);
        // The pointer is moved far off and left there, so nobody follows the fish and it gets
        // away.
        App.Input.PointerMove(new(-900, -500));
        player.Until(() => player.IsFreeIn("area01"), "the bank", 30);
        // The lost fish costs another 5 energy, 10 in all, but adds neither a fish nor luck
        // experience.
        Assert.Equal((1, energy - 10, 1), (FishInBag, GameData.energy, GameData.LUCK_XP));
        player.Wait(0.1f);
        Assert.True(gameBase.instance!.hud!.FishingButton.VisibleInTree);

        void GoToTheWater()
        {
            if (byKeys) player.Press(nameof(Key.E), 0.1f);
            else player.Tap(player.Scene.Camera.ToCanvas(player.Scene.Find("tutorialPoint04")!.WorldPosition));
            player.Until(() => tutorialManager.currentStep == 2, "the second step", 10);
            player.Wait(0.5f);
        }
    }

    /// <summary>
    /// The first row leaves 3 energy, less than the 5 a cast costs; the second sets the clock to
    /// 1559 minutes, which is 25:59 counted from midnight.
    /// </summary>
    [Theory]
    [InlineData("area01", 14.2f, -16.2f, 3, 600), InlineData("area06", 25.8f, 0.5f, 80, 1559)]
    public void A_fish_from_the_end_of_a_jetty_is_kept_though_it_ends_the_day(string scene, float x, float y, int energy, int time)
    {
        var (he, fisher) = (new Habits(player), new Fisher(player));
        (GameData.ABILITIES_DATA[(int)AbilityId.fishingRod], GameData.LUCK) = (1, 5);
        Open(scene);
        he.ReadOn();
        player.Walk(new(x, y));
        player.Wait(0.5f);
        // Energy and time are lowered only after the fish has bitten, so the cast itself happens
        // in good condition and the day can end with the catch.
        fisher.Hook();
        (GameData.energy, GameData.currentTime) = (energy, time);
        Assert.True(fisher.Follow());
        he.ReadOn(() => GameData.DAY == (int)dayEnum.Wednesday);
        Assert.Equal(1, FishInBag);
    }

    [Fact]
    public void Every_water_can_be_walked_to_and_fished()
    {
        (GameData.ABILITIES_DATA[(int)AbilityId.fishingRod], GameData.LUCK) = (1, 5);
        (GameData.unlockedVillageBuildings[2], FishFarm.Nets[0]) = (1, new((int)ItemEnum.IkanMas, 90));
        Array.Fill(GameData.EVENT_COMPLETED, 1);
        (GameData.LANDLORD_EVENT_FIRSTDAY, GameData.CURRENT_WEEK) = (false, 2);
        var fished = new List<fishingLocation>();
        foreach (var scene in SceneFile.Names.Where(name => SceneFile.Load(name).Objects.Any(thing => thing.Is == nameof(fishingPlace))))
        {
            Open(scene);
            new Habits(player).ReadOn();
            var button = gameBase.instance!.hud!.FishingButton;
            // The button must stay hidden until he has walked to the water.
            Assert.False(button.Visible, scene);
            player.Walk(player.Scene.First<fishingPlace>()!.Position);
            player.Wait(0.5f);
            new Fisher(player).Hook();
            fished.Add(((fishingPacket)GameData.minigameData!)._fishingLocation);
            // The packet is static and would otherwise still be there when the next scene loads.
            GameData.minigameData = null;
        }
        // Both lists are sorted and compared whole, so a water that no scene offers fails the
        // test, and so does one found in two scenes.
        Assert.Equal(Enum.GetValues<fishingLocation>().Where(water => water != fishingLocation.none).Order(), fished.Order());
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void The_plain_rod_lands_most_common_fish_and_few_of_the_proudest(bool byKeys)
    {
        var common = Enum.GetValues<fishingLocation>().SelectMany(itemData.FishIn).Where(row => row.probScore >= 90);
        var proud = FishLibrary.Difficulties.Where(fish => fish.difficulty >= 9);
        // Common fish get two tries per kind and at least 90 per cent must be landed. The proud
        // ones get eight, and between 5 and 49 per cent may succeed, so they stay possible but
        // hard.
        Assert.InRange(Landed("common", common.Select(row => row.objValue), 2, byKeys), 0.9, 1);
        Assert.InRange(Landed("proud", proud.Select(fish => (int)fish.fishName), 8, byKeys), 0.05, 0.49);
    }

    private double Landed(string what, IEnumerable<int> kinds, int tries, bool byKeys)
    {
        var (results, start) = (new List<bool>(), App.Time.Seconds);
        foreach (var kind in kinds.SelectMany(kind => Enumerable.Repeat(kind, tries)))
        {
            var packet = new fishingPacket(fishingLocation.river);
            // Fills the packet as if this very fish had bitten in area01, so the fight can be
            // opened directly and luck has no say in the kind.
            packet.activateFishing("area01", Vector2.Zero, Direction.front, Catch.Item(kind)!);
            GameData.minigameData = packet;
            Open("minigame_fishing");
            results.Add(new Fisher(player, byKeys).Follow());
        }
        var seconds = (App.Time.Seconds - start) / results.Count;
        output.WriteLine($"{what}: {results.Count(won => won)} of {results.Count} landed, in {seconds:0.0} s each");
        // Wins count as 1 and losses as 0, so three wins in four fights give 0.75.
        return results.Average(won => won ? 1 : 0);
    }
}
