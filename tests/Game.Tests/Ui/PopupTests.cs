using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

public sealed class PopupTests : PopupTest
{
    [Fact]
    public void The_bedtime_reminder_sends_the_player_home()
    {
        GameData.KOSAN = 2;
        Popups.InstantiatePopup(popupName.generalNotice, new noticePacket("Time for bed", "TUTORIAL_SLEEP"));
        Host.Run(0.3f);
        Tap("OK");
        Host.Run(1);

        Assert.Equal("inside_kosan02", App.Scenes.Current!.Name);
        Assert.Equal([1, 0], GameData.TUTORIAL_SLEEP);
    }

    [Fact]
    public void A_rental_shop_pays_its_days_once()
    {
        GameData.money = 0;
        GameData.RENTAL_SHOP_DAY[0] = 5;

        Popups.InstantiatePopup(popupName.generalNotice, new RentalShopPacket("inside_gym"));
        Assert.Equal((700, 0), (GameData.money, Stage.GetMoneyRentalShop("inside_gym")));
    }

    [Fact]
    public void Answers_run_what_the_asker_wants_and_only_the_cross_closes()
    {
        var answers = new List<string>();
        var question = new ModularConfirmPacket
        {
            descOnlyTx = "Sure?", onYesAction = () => answers.Add("yes"), onNoAction = () => answers.Add("no"),
        };
        Popups.InstantiatePopup(popupName.ModularConfirmation, question);
        Host.Run(0.3f);

        Tap("yes");
        Tap("no");
        Assert.NotNull(Stage.PopUpObject);
        Tap("close");

        Assert.Equal(["yes", "no", "no"], answers);
        Assert.Null(Stage.PopUpObject);
    }

    [Fact]
    public void A_notice_lies_over_the_popup_and_leaves_it_open()
    {
        Popups.InstantiatePopup(popupName.generalNotice, "below");
        Stage._noticeManager.instantiateNotice("selfnotice", "first");
        Stage._noticeManager.instantiateNotice("selfnotice", "second");
        Host.Run(0.3f);
        Assert.Contains("second", Seen);
        Assert.DoesNotContain("first", Seen);

        App.Input.KeyDown(Key.Enter);
        Assert.Null(Stage.noticeObject);
        Assert.NotNull(Stage.PopUpObject);
    }

    [Fact]
    public void A_stacked_notice_gives_way_to_the_popup_below()
    {
        Popups.InstantiatePopup(popupName.ModularConfirmation);
        var below = Stage.PopUpObject;
        GeneralNoticeMultiple.Show(Stage, "wait");
        Host.Run(0.3f);

        Tap("OK");

        Assert.Same(below, Stage.PopUpObject);
    }

    [Theory]
    [InlineData(5, 0, 1)]
    [InlineData(4, 4, 0)]
    public void Coupons_are_taken_once_and_only_when_there_are_enough(int coupons, int left, int bought)
    {
        GameData.coupon = coupons;
        var times = 0;
        var panel = App.Scenes.Current!.Interface.Popups.Add(new couponPanelConfirmation());
        panel.initializeCouponPanelConfirmation("Cooking", 5, _ => times++, popupName.hapeHint, "tX_buyHintWithCoupon");
        Host.Run(0.1f);

        Tap("yes");

        Assert.Equal((left, bought, false), (GameData.coupon, times, panel.IsAlive));
    }

    [Fact]
    public void A_due_break_leads_through_the_intermission_scene()
    {
        GameData.adBreak = new("area03", "area03", new(1, 2), Direction.front, breakEnum.menuPopup, null);
        Popups.InstantiatePopup(popupName.generalNotice, "bye");
        Host.Run(0.3f);

        Tap("OK");

        Assert.Equal("breakScene", App.Scenes.Current!.Name);
        Assert.IsType<generalBreakPacket>(GameData.passedData);
    }

    [Fact]
    public void The_black_screen_goes_by_itself()
    {
        Popups.InstantiatePopup(popupName.blackscreen, new BlackScreenPacket("Some time later, $playerName", 2));
        GameData.playerName = "Budi";
        Host.Run(2);
        Assert.NotNull(Stage.PopUpObject);
        Host.Run(0.7f);
        Assert.Null(Stage.PopUpObject);
    }
}
