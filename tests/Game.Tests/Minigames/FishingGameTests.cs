/*
 * Follows fishing from the button at the river bank, through the bite and the fight, to the
 * rewards and the way home. Cast plays the part at the bank with real keys, while Fight skips it
 * and opens the fight with a prepared packet. Land then wins by keeping the crosshair on the fish.
 * What a catch, a chest or a retreat costs is read from GameData, which the constructor sets to 50
 * energy and a clock of 600 before each test.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests;

/// <summary>From the cast to the catch in the bag.</summary>
public sealed class FishingGameTests : SceneTest
{
    private const ItemEnum Snail = ItemEnum.IkanTutut;
    private static readonly Vector2 bank = new(12.5f, -13.5f);
    private readonly fishingPacket packet = new(fishingLocation.river);

    public FishingGameTests()
    {
        // With the tutorials marked as done no hint stands in the way; tests about the first hint
        // set that one entry back to 0.
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
        (GameData.energy, GameData.currentTime) = (50, 600);
    }

    private static Fishing_GameBase Game => App.Scenes.Current!.First<Fishing_GameBase>()!;

    private void Fight(Rod rod = Rod.Bamboo, int fish = 1)
    {
        // Rod and packet must be in GameData before the scene opens. The packet holds the same
        // snail `fish` times, so the catch is known beforehand.
        GameData.currentFishrod = (int)rod;
        packet.activateFishing("area01", bank, Direction.front, [.. Enumerable.Repeat(Catch.Item((int)Snail)!, fish)]);
        GameData.minigameData = packet;
        Open("minigame_fishing");
    }

    /// <summary>
    /// The condition itself plays the game: whenever it is asked, it puts the crosshair back on the
    /// fish, until a popup is fully opaque.
    /// </summary>
    private void Land() => Until(() =>
    {
        Game.crosshair.Position = Game.fish.Position;
        return Controller.PopUpObject is { Opacity: 1 };
    });

    /// <summary>
    /// The key stays down for exactly one frame, so the game sees a short press and not a held key.
    /// </summary>
    private void Press(Key key)
    {
        App.Input.KeyDown(key);
        Host.Frame();
        App.Input.KeyUp(key);
    }

    /// <summary>
    /// The rod must be owned and the player must stand at the bank for a moment before F casts. The
    /// cast to fishingPopup fails the test if another popup has opened.
    /// </summary>
    private fishingPopup Cast()
    {
        GameData.ABILITIES_DATA[(int)AbilityId.fishingRod] = 1;
        Open("area01");
        Put(bank);
        Host.Run(0.1f);
        Press(Key.F);
        return (fishingPopup)Controller.PopUpObject!;
    }

    [Fact]
    public void The_button_needs_a_rod_and_the_bank()
    {
        Open("area01");
        bool IsThereAt(Vector2 place)
        {
            Put(place);
            Host.Run(0.1f);
            return Controller.hud!.FishingButton.Visible;
        }
        Assert.False(IsThereAt(bank));
        GameData.ABILITIES_DATA[(int)AbilityId.fishingRod] = 1;
        // The places are tried from left to right, away, at the bank and away again, so the button
        // must also vanish when the player leaves.
        Assert.Equal([false, true, false], [IsThereAt(bank + new Vector2(0, 3)), IsThereAt(bank), IsThereAt(bank + new Vector2(0, 3))]);
    }

    [Fact]
    public void An_early_pull_hooks_nothing_and_giving_up_costs_nothing()
    {
        var popup = Cast();
        // This pull comes before the bite. The bite must still follow within 3 seconds, so the
        // early press has not ended the cast.
        Press(Key.Space);
        Until(() => popup.Bites, 3);
        Press(Key.Space);
        Press(Key.Escape);
        Host.Run(2);
        Assert.Equal(("area01", 50, ""), (App.Scenes.Current!.Name, GameData.energy, Player.Get<PersonFigure>()!.Pose));
        Assert.True(Controller.hud!.FishingButton.VisibleInTree);
    }

    [Fact]
    public void Rubbish_is_given_at_the_bank()
    {
        var popup = Cast();
        GameData.LUCK = -5;
        Until(() => popup.Bites, 3);
        Press(Key.Space);
        Until(() => Popup == nameof(popupName.generalReward), 1.1f);
        // Hooking something costs 5 energy, 50 down to 45, even if it is rubbish.
        Assert.Equal(45, GameData.energy);
        Assert.Contains(itemData.fishProbSampah, row => row.objValue == GameData.Backpack[0].Item);
    }

    [Fact]
    public void The_ring_answers_in_the_same_frame_and_the_clock_goes_at_half_speed()
    {
        Fight();
        var before = Game.crosshair.Position;
        Press(Key.D);
        Assert.True(Game.crosshair.Position.X > before.X);
        Land();
        // The clock started at 600, and the whole fight may move it on by one only.
        Assert.Equal(601, GameData.currentTime);
    }

    [Theory]
    [InlineData(2, 1, Rod.Treasure), InlineData(1, 0, Rod.Bamboo), InlineData(0, 0, Rod.Bamboo)]
    public void The_treasure_rod_always_brings_its_chest_and_wears_out(int uses, int left, Rod after)
    {
        // Two uses leave one and the rod stays in hand; one use leaves none and the hand goes back
        // to bamboo. With 0 the count must not fall below zero, and the chest still comes.
        GameData.fishingRodData[(int)Rod.Treasure] = uses;
        Fight(Rod.Treasure);
        Land();
        Host.Run(0.3f);
        // The second of two quick presses does not put the treasure away unseen
        Press(Key.Enter);
        ((rewardPopup)Controller.PopUpObject!).GoToNextReward();
        Assert.Contains(Controller.PopUpObject!.Tree(), widget => widget.VisibleText?.StartsWith("A treasure!") == true);
        // Enter has moved on to the treasure and the call right after it was ignored. Only after
        // this pause does a press count again.
        Host.Run(0.3f);
        Press(Key.Enter);
        UntilIn("area01");
        Assert.Equal((2, left, after), (itemLibrary.countBackpackItem(), GameData.fishingRodData[(int)Rod.Treasure], Rods.InHand));
    }

    [Theory]
    [InlineData(0, Rod.Bamboo, fishingLocation.river, 0), InlineData(2, Rod.Light, fishingLocation.pond, 0.2)]
    [InlineData(9, Rod.Bamboo, fishingLocation.lake, 0.5), InlineData(5, Rod.Net, fishingLocation.lake, 0)]
    [InlineData(5, Rod.Treasure, fishingLocation.fishery, 0)]
    public void Luck_brings_chests(int luck, Rod rod, fishingLocation water, double share)
    {
        (GameData.LUCK, GameData.currentFishrod) = (luck, (int)rod);
        // The allowed error is a fifth of the share: 0.5 may be off by 0.1 and 0.2 by 0.04. For a
        // share of 0 it is 0, so a single chest in 2000 draws fails.
        Assert.Equal(share, Enumerable.Range(0, 2000).Count(_ => mysteryGift.decideIfGiftIsGenerated(water) != null) / 2000.0, share / 5);
    }

    [Theory]
    [InlineData(true, 3.5f), InlineData(false, 11)]
    public void A_chest_is_held_or_sinks(bool isCovered, float seconds)
    {
        Open("inside_gudangPakRT");
        var gift = Controller.Scene.Add("gift").Add(new mysteryGift(new() { hasGift = isCovered }));
        // Looks shortly before and shortly after the limit: a covered chest is still there at 2.8
        // seconds and captured by 3.6, an uncovered one is there at 10.3 and gone by 11.1.
        Host.Run(seconds - 0.7f);
        Assert.True(gift.isEnabled);
        Host.Run(0.8f);
        Assert.Equal((isCovered, false), (gift.IsCaptured, gift.IsAlive));
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_captured_chest_stays_when_the_fish_gets_away(bool givesUp)
    {
        GameData.fishingRodData[(int)Rod.Treasure] = 2;
        Fight(Rod.Treasure);
        Until(() =>
        {
            Game.crosshair.Position = Game.fish.Position;
            return Game.gift is { IsCaptured: true };
        });
        if (givesUp) Press(Key.Escape);
        else
            Until(() =>
            {
                // The mirrored position keeps the crosshair away from the fish until the game is
                // lost.
                Game.crosshair.Position = -Game.fish.Position;
                return !Game.isPlaying;
            });
        Until(() => Controller.PopUpObject is { Opacity: 1 });
        Assert.Contains(Seen, text => text.StartsWith("A treasure!"));
        Host.Run(0.3f);
        Press(Key.Enter);
        UntilIn("area01");
        // One item is the chest without a fish. The rod has still lost a use, 2 down to 1, and no
        // luck experience is earned.
        Assert.Equal((1, 1, 0), (itemLibrary.countBackpackItem(), GameData.fishingRodData[(int)Rod.Treasure], GameData.LUCK_XP));
    }

    [Fact]
    public void Nothing_is_lost_to_a_full_bag_an_early_close_or_the_end_of_the_day()
    {
        (GameData.energy, GameData.currentTime) = (3, 1559);
        while (itemLibrary.getAvailableBackpackSlotIndex() >= 0) DataLoader.addItem(Catch.Item((int)ItemEnum.Roti)!);
        // This notice was queued before the fishing and must still be waiting afterwards.
        var waiting = new popupPacket { _popupName = popupName.generalNotice, passedData = new noticePacket("Later") };
        PopUpManager.queuePopup(waiting);
        Fight(Rod.Net, fish: 3);
        // An exit asked for before the fish is landed must not cost the catch; Land still has to
        // bring up the reward.
        Game.exitGame();
        Land();
        Assert.Contains(Controller.noticeObject!.Tree(), widget => widget.VisibleText?.Contains("x3. Since your backpack is full") == true);
        Press(Key.Escape);
        Press(Key.Escape);
        // Only 3 energy was left, less than the usual 5, so it stops at 0. The three snails count
        // although the backpack had no free slot.
        Assert.Equal((0, 3), (GameData.energy, itemLibrary.getTotalItemCount(Snail)));
        Assert.Contains(waiting, GameData.popupQueue);
        UntilIn(gameBase.HomeScene);
        // Counted again at home, since the change of scene must neither lose the snails nor give
        // them twice.
        Assert.Equal((3, 1), (itemLibrary.getTotalItemCount(Snail), GameData.LUCK_XP));
    }

    [Fact]
    public void The_cross_lets_the_fish_go_and_spares_the_rod_and_the_hints()
    {
        (GameData.fishingRodData[(int)Rod.Light], GameData.TUTORIAL_COMPLETED[Fishing_GameBase.FirstFish]) = (3, 0);
        Fight(Rod.Light);
        Press(Key.Escape);
        UntilIn("area01");
        // Giving up during the fight costs the 5 energy, unlike giving up at the bank, but the rod
        // keeps its 3 uses.
        Assert.Equal((45, 0, 3), (GameData.energy, itemLibrary.countBackpackItem(), GameData.fishingRodData[(int)Rod.Light]));
        Assert.Equal((0, bank), (GameData.TUTORIAL_COMPLETED[Fishing_GameBase.FirstFish], Player.WorldPosition));
    }

    [Fact]
    public void Hint_and_reward_can_be_read_in_every_language()
    {
        // Enum values below zero are left out. The hint is set back in each round, or it would not
        // be there to measure.
        foreach (var language in Enum.GetValues<languageCode>().Where(language => language >= 0))
        {
            (GameData.language, GameData.TUTORIAL_COMPLETED[Fishing_GameBase.FirstFish]) = ((int)language, 0);
            Fight();
            Faults.None(TextFits.Faults(Game.Canvas));
            // An empty reward with the longest name is enough, because only the room for the text
            // is tested.
            Game.Popups.queuePopup(new rewardPopup([], PopupSamples.LongestName, () => { }));
            Host.Run(0.3f);
            Faults.None(TextFits.Faults(Controller.PopUpObject!));
        }
    }
}
