/*
 * Checks bathing, toilet, prayer and the utility bill through their popups. What takes time ends
 * in a break, whose packet lies in GameData.passedData and is read through Break. ComeBackAt
 * clears that packet, sets the clock and enters a scene, so a test can go on later in the day. The
 * constructor starts each test at nine in the morning, from which the expected times are counted.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Shops;

namespace Tirovan.Tests.Activities;

/// <summary>Bath, toilet, bills and prayer.</summary>
public sealed class HouseholdTests : ShopTest
{
    private const int Morning = 9 * 60;

    public HouseholdTests() => (GameData.currentTime, GameData.daypart) = (Morning, dayPart.morning);

    /// <summary>
    /// Fails the test when no break has begun, because passedData is then null or another packet.
    /// </summary>
    private static generalBreakPacket Break => Assert.IsType<generalBreakPacket>(GameData.passedData);

    private void ComeBackAt(int time, string scene = "inside_rumah")
    {
        (GameData.passedData, GameData.currentTime) = (null, time);
        GoTo(scene);
    }

    /// <summary>
    /// Energy stops at 100, but the news names the full gain: 85 with a gain of 30 becomes 100 and
    /// still announces +30.
    /// </summary>
    [Theory]
    [InlineData(popupName.bathingPopup, 20, 80, 60, breakEnum.bathing, "Energy +60")]
    [InlineData(popupName.bathingPopup, 100, 100, 60, breakEnum.bathing, "Energy +60")]
    [InlineData(popupName.peeingPopup, 85, 100, 30, breakEnum.toilet, "Energy +30")]
    public void The_bathroom_turns_minutes_into_strength_once_however_quick_the_hand(
        popupName room, int energy, int energyAfter, int minutes, breakEnum mode, string news)
    {
        GameData.energy = energy;
        Open(room);
        var yes = Stage.PopUpObject!.Tree().First(widget => widget.Name == "yes");
        yes.Click();
        // Clicked again before any frame has run. If it counted twice, the first row would end at
        // 100 energy and 120 minutes instead of 80 and 60.
        yes.Click();
        Host.Frame();

        Assert.Equal((energyAfter, Morning + minutes), (GameData.energy, GameData.currentTime));
        Assert.Equal(("breakScene", "area03", mode), (App.Scenes.Current!.Name, Break.sceneToMoveTo, Break.breakMode));
        Assert.Equal([news], Break.thingsToAnnounce!);
    }

    [Theory]
    [InlineData(popupName.bathingPopup, "tX_bathPanelOverTime", "yes")]
    [InlineData(popupName.peeingPopup, "tX_peeingPanelOverTime", "yes")]
    [InlineData(popupName.praying, "tX_prayedInvalidMorning", "Fortune", "yes")]
    public void Each_part_of_the_day_allows_it_once(popupName what, string refusalKey, params string[] buttons)
    {
        var refusal = TextLibrary.showText(refusalKey, TextDisplayHelper.ShowTimeName(dayPart.morning));
        Open(what);
        foreach (var button in buttons) Tap(button);

        // Half past ten is still morning and therefore refused; from eleven on the next part of
        // the day allows it again.
        ComeBackAt(10 * 60 + 30);
        Open(what);
        Assert.Contains(refusal, Seen);

        ComeBackAt(11 * 60);
        Open(what);
        foreach (var button in buttons) Tap(button);
        Assert.True(GameData.currentTime > 11 * 60);
    }

    /// <summary>
    /// The text names five as the limit, and only a count above it is refused.
    /// </summary>
    [Theory]
    [InlineData(5, false), InlineData(6, true)]
    public void One_can_bathe_too_often(int baths, bool isRefused)
    {
        GameData.bathCount = baths;
        Open(popupName.bathingPopup);
        Assert.Equal(isRefused, Seen.Contains(TextLibrary.showText("tX_bathPanelOverCount", "5")));
    }

    /// <summary>
    /// Index 0 is fortune, index 1 relation, and a prayer changes only the chosen one. Festive
    /// clothes in the mosque raise 25 to 37 and 3 to 4, but the same clothes in the church leave 3.
    /// Fortune gets three charges, relation one.
    /// </summary>
    [Theory]
    [InlineData("inside_masjid", costume.normal, "Fortune", "+25%", new[] { 3, 1 }, new[] { 25, 3 })]
    [InlineData("inside_masjid", costume.KokoUngu, "Fortune", "+37%", new[] { 3, 1 }, new[] { 37, 3 })]
    [InlineData("inside_masjid", costume.KokoUngu, "Relation", "+4", new[] { 1, 1 }, new[] { 25, 4 })]
    [InlineData("inside_gereja", costume.KokoUngu, "Relation", "+3", new[] { 1, 1 }, new[] { 25, 3 })]
    public void A_prayer_gives_what_it_promises(string place, costume clothes, string wish, string promise, int[] charges, int[] sizes)
    {
        (GameData.CURRENT_COSTUME, GameData.prayerEffectActive) = ((int)clothes, [1, 1]);
        ComeBackAt(Morning, place);
        Open(popupName.praying);
        Tap(wish);
        // The space or full stop after the number keeps +3 from being found inside +37%.
        Assert.Equal(2, Seen.Count(text => text.Contains(promise + " ") || text.Contains(promise + ".")));
        Tap("yes");

        Assert.Equal(charges, GameData.prayerEffectActive);
        Assert.Equal(sizes, GameData.prayerEffectActiveRewards);
        Assert.Equal((Morning + 15, breakEnum.praying), (GameData.currentTime, Break.breakMode));
    }

    [Fact]
    public void Every_language_names_the_size_of_a_blessing_so_that_it_can_grow()
    {
        GameData.CURRENT_COSTUME = (int)costume.KokoUngu;
        // Clothes and mosque together give the larger size, so a translation with the plain number
        // written into it fails.
        ComeBackAt(Morning, "inside_masjid");
        for (GameData.language = 0; GameData.language < 8; GameData.language++)
            foreach (var blessing in (Blessing[])[Blessing.Fortune, Blessing.Relationship])
                Assert.All([blessing.Promise, blessing.Question], text => Assert.Contains($"+{blessing.Festive}", text));
    }

    /// <summary>A salon of the first level earns 250 a day.</summary>
    [Theory]
    [InlineData(175, dayPart.day, 0, 250), InlineData(200, dayPart.afternoon, 25, 125), InlineData(200, dayPart.night, 25, 0)]
    [InlineData(174, dayPart.day, 174, 0), InlineData(175, dayPart.day, 0, 0, true)]
    public void Paid_bills_bring_back_the_power_and_the_wifes_customers(
        int money, dayPart part, int left, int income, bool isWifeMissing = false)
    {
        // With a bill of 175, having 200 leaves 25, while 174 pays nothing and changes nothing.
        // Paying by day earns the whole 250, in the afternoon half, at night nothing, and nothing
        // either while the wife is missing.
        GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped] = isWifeMissing ? 1 : 0;
        (GameData.money, GameData.UtilitybillToBePaid, GameData.utilityBillIsPaid) = (money, 175, false);
        (GameData.WIFEROOM_COMPLETE, GameData.WIFEROOM_TYPE, GameData.WIFEROOM_LEVEL) = (true, (int)wifeBusinessRoom.Salon, 1);
        Open(popupName.payUtilityBills);
        // Set after the popup has opened, so that the income follows the hour of paying.
        GameData.daypart = part;
        Tap("yes");

        var isPaid = money >= 175;
        Assert.Equal((left, isPaid ? 0 : 175, isPaid), (GameData.money, GameData.UtilitybillToBePaid, GameData.utilityBillIsPaid));
        Assert.Equal(income, GameData.WIFE_BUSINESS_INCOME[GameData.DAY]);
        Assert.Equal(!isPaid, Seen.Contains(TextLibrary.showText("tX_Nomoney")));
        // Closes what came after the tap; the bill must not be on the screen again, whether paid
        // or not.
        Press(Key.Enter);
        Assert.IsNotType<payBillsPopup>(Stage.PopUpObject);
    }
}
