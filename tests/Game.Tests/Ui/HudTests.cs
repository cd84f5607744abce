/*
 * Checks the heads-up display in a running stage: the values it shows, whether its texts fit in
 * eight languages, its keys and clicks, and when fishing at the farm is refused. A test first
 * writes static GameData fields and sets Stage.isDisableUI to false, directly or through Show.
 * Then it lets the host run for a moment, and only after that reads Seen or Stage.PopUpObject.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

public sealed class HudTests : PopupTest
{
    private void Show()
    {
        Stage.isDisableUI = false;
        Host.Run(0.1f);
    }

    [Fact]
    public void It_follows_the_game_and_gives_way()
    {
        (GameData.money, GameData.coupon, GameData.energy, GameData.currentTime) = (12450, 6, 57, 560);
        Show();
        // The first argument of Assert.Subset is the larger set, so these six texts must be among
        // those seen, and others may be there too. The time counts minutes from midnight: 560 is 9
        // * 60 + 20, hence 09:20.
        Assert.Subset(Seen.ToHashSet(), new HashSet<string> { "12,450", "6", "57%", "09:20", "Monday", "KENANGA STREET" });

        GameData.money -= 450;
        Host.Run(1.5f);
        Assert.Contains("12,000", Seen);

        Stage.SetActiveHUD(false);
        Host.Run(0.1f);
        Assert.DoesNotContain("12,000", Seen);
    }

    /// <summary>With the longest names, sums and dates, and a belt that is full.</summary>
    [Fact]
    public void Nothing_on_it_runs_into_something_else()
    {
        Finish(ContentLibraries.LoadAll());
        (GameData.money, GameData.coupon) = (GameData.MONEY_LIMIT, 9999);
        (GameData.DAY, GameData.CURRENT_WEEK, GameData.BACKPACK_SLOT) = (2, 9, 15);
        GameData.Backpack = [.. Enumerable.Range(0, 15).Select(item => new BagSlot(item, 3))];
        GameData.ABILITIES_DATA[(int)AbilityId.bicycle] = 1;
        var faults = new List<string>();
        // The static field itself is the loop variable, and the scene is entered again after each
        // change of language.
        for (GameData.language = 0; GameData.language < 8; GameData.language++)
        {
            GoTo("area03");
            Stage.isDisableUI = false;
            var names = Enum.GetNames<sceneName>().Select(name => TextDisplayHelper.DisplaySceneName(name));
            Stage.hud!.Tree().OfType<PlaceName>().Single().Show(names.MaxBy(name => name.Length)!);
            Host.Run(0.5f);
            var all = Stage.hud.Parent!.Parent!;
            faults.AddRange(TextFits.Faults(all).Concat(TextFits.Overlaps(all))
                .Select(fault => $"{(languageCode)GameData.language}, {fault}"));
        }
        Faults.None(faults);
    }

    [Fact]
    public void Keys_press_its_buttons_and_a_click_leaves_the_keys_to_the_world()
    {
        Show();
        App.Input.KeyDown(Key.B);
        Assert.IsType<bagPopUp>(Stage.PopUpObject);

        Popups.CloseCurrentPopup(true);
        Tap("bagPopup");
        Popups.CloseCurrentPopup(true);
        App.Input.KeyDown(Key.Space);
        Assert.IsNotType<bagPopUp>(Stage.PopUpObject);
        // Space must neither open the bag again after the click nor be used up: the world still
        // sees it pressed.
        Assert.True(App.Input.Pressed(Key.Space));
    }

    /// <summary>The fish farm: the rod in hand, empty nets, the largest fish, and whether the player is told why not.</summary>
    [Theory]
    [InlineData(0, 5, 90, false), InlineData(0, 6, 90, true), InlineData(2, 0, 90, true)]
    [InlineData(3, 0, 89, true), InlineData(3, 0, 90, false)]
    public void At_the_fish_farm_the_nets_must_hold_something(int rod, int empty, int largest, bool refused)
    {
        GoTo("garden_balaiDesa");
        GameData.ABILITIES_DATA[(int)AbilityId.fishingRod] = 1;
        GameData.currentFishrod = rod;
        // The first nets, as many as `empty` says, hold nothing. With 5 only the last of the six
        // is filled, which is enough for rod 0, while rod 3 is refused at 89 and accepted at 90.
        for (var i = 0; i < 6; i++)
            GameData.fishProbTambak[i] = i < empty ? new((int)ItemEnum.none, 0) : new((int)ItemEnum.IkanGurame, largest);
        Show();

        Stage.EnableFishing(fishingLocation.fishery);
        Stage.hud!.FishingButton.startFishing();

        Assert.Equal(refused ? nameof(popupName.conversation) : nameof(popupName.fishing), Stage.PopUpObject?.Name);
    }
}
