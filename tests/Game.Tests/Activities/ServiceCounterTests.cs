/*
 * Works the counters as a player does, by tapping and typing, and then compares money, coupons and
 * names in GameData. The bank rows fix both balances before and after, so money that vanishes or
 * appears is noticed. Other tests cover paid names, the doubtful offer of money for coupons, and
 * films. Write types into the open entry and confirms with Enter.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Shops;

namespace Tirovan.Tests.Activities;

/// <summary>The bank, the village office and the box office.</summary>
public sealed class ServiceCounterTests : ShopTest
{
    private const int Limit = GameData.MONEY_LIMIT;

    /// <summary>
    /// A withdrawal takes what still fits: with room for 20 in the purse, 70 asked leaves 50 saved.
    /// A deposit that does not fit is refused whole. 2147483648 is one more than an int can hold
    /// and must be refused, not wrapped round.
    /// </summary>
    [Theory]
    [InlineData("Deposit", "1000", 1000, 0, 0, 1000, null)]
    [InlineData("Withdraw", "70", 0, 70, 70, 0, null)]
    [InlineData("Withdraw", "70", Limit - 20, 70, Limit, 50, null)]
    [InlineData("Deposit", "1", 1, Limit - 1, 0, Limit, null)]
    [InlineData("Deposit", "2", 2, Limit - 1, 2, Limit - 1, "tX_moneyMoreThanLimit")]
    [InlineData("Withdraw", "71", 500, 70, 500, 70, "tX_dontHaveMoney")]
    [InlineData("Deposit", "0", 5, 5, 5, 5, "tX_bank_entryAlert")]
    [InlineData("Deposit", "2147483648", 5, 5, 5, 5, "tX_bank_entryAlert")]
    public void The_bank_loses_no_money(string way, string amount, int purse, int saved, int purseAfter, int savedAfter, string? refusal)
    {
        (GameData.money, GameData.BANK_MONEY_SAVING) = (purse, saved);
        Open(popupName.transactionBank);
        Tap(way);
        Write(amount);
        if (refusal != null) Assert.Contains(TextLibrary.showText(refusal), Seen);
        // Write has already pressed Enter, so this second one must not move the money again. The
        // entry is still there only after a refusal.
        Press(Key.Enter);
        Assert.Equal((purseAfter, savedAfter), (GameData.money, GameData.BANK_MONEY_SAVING));
        Assert.Equal(refusal != null, Stage.PopUpObject!.Tree().OfType<AmountEntry>().Any());
    }

    [Fact]
    public void A_new_name_is_paid_once_and_must_be_given()
    {
        GoTo(nameof(sceneName.inside_kantorLurah));
        GameData.coupon = 199;
        Open(popupName.civilOffice);
        Tap("My name");
        Tap("yes");
        Write("A-l ");
        // The 100 coupons are already paid, so neither Enter nor Escape may end the naming without
        // a name. The hyphen is dropped and "Al " stays in the field, which is why typing "Fatih"
        // completes "Al Fatih".
        Press(Key.Escape);
        Assert.Equal(("Ujang", 99), (GameData.playerName, GameData.coupon));
        Write("Fatih");
        Assert.Equal(("Al Fatih", null), (GameData.playerName, Stage.PopUpObject));

        Open(popupName.civilOffice);
        Tap("My name");
        Assert.Contains(TextLibrary.showText("tX_couponNotEnoughInfo"), Seen);
    }

    [Fact]
    public void A_double_click_answers_no_question()
    {
        GameData.coupon = 100;
        var offer = TextLibrary.showText("tX_Pesugihan", "3500");
        Open(popupName.pesugihanPopup);
        Tap(offer);
        // The place of the yes button is noted while the question is open, so that the clicks
        // below can land there after "no" has closed it.
        var yes = Stage.PopUpObject!.Tree().Single(widget => widget.Name == "yes").ToCanvas(default);
        Tap("no");
        for (var click = 0; click < 2; click++)
        {
            App.Input.PointerPress(yes);
            App.Input.PointerRelease(yes);
            Host.Run(0.15f);
        }
        Assert.Equal((1000, 100), Purse);
        // The question is open again by now, but an answer counts only after it has stood for a
        // moment. Then 100 coupons bring 3500.
        Host.Run(Glance);
        Tap("yes");
        Assert.Equal((4500, 0), Purse);
    }

    [Fact]
    public void Names_are_changed_nowhere_else()
    {
        Open(popupName.playerName);
        Assert.Null(Stage.PopUpObject);
    }

    [Theory]
    [InlineData("inside_cinemak", "Documentary", 0, 5), InlineData("inside_rumah", "Documentary", 0, 4)]
    [InlineData("inside_cinemak", "Feel-good film", 1, 100), InlineData("inside_rumah", "Feel-good film", 1, 75)]
    public void The_cinema_does_more_good_than_the_television(string scene, string film, int reward, int amount)
    {
        GoTo(scene);
        Open(popupName.watchMovie);
        Tap(film);
        Tap("yes");
        var show = Assert.IsType<rewardedAdPacket>(GameData.passedData);
        // Both places take 60 minutes and lead back to the scene they started from; only the
        // amount differs.
        Assert.Equal((reward, amount, 60, scene), (show.type, show.amount, show.timeNeeded, show.sceneToMoveTo));
    }

    [Fact]
    public void One_film_a_day_is_enough()
    {
        GameData.haveRewardedAdToday = true;
        Open(popupName.watchMovie);
        Assert.Equal([TextLibrary.showText("tX_haveRewardedAdDone"), "OK"], Seen);
    }

    private void Write(string text)
    {
        App.Input.Text(text);
        Host.Run(0.1f);
        Press(Key.Enter);
    }
}
