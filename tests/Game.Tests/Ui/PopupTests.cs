/*
 * Opens popups in an otherwise empty scene, lets game time run, taps or presses keys, then checks
 * the game data, the visible texts and the popup left open. Each test first writes the GameData
 * fields its popup reads, because opening alone can already pay money or change scene. The waits
 * between steps matter, since popups appear and scenes change over several frames. Most popups
 * come through Popups, while the coupon panel and the quest tile are added straight to the
 * interface.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

/// <summary>
/// The first test compares in enum order, as Enum.GetValues sorts by value, so a new popupName
/// without a template makes it fail.
/// </summary>
public sealed class PopupTests : PopupTest
{
    /// <summary>The queue itself plays cutscenes with this name; the other three names belong to no window.</summary>
    [Fact]
    public void Every_name_opens_its_popup() => Assert.Equal(
        [popupName.buy, popupName.cutsceneInstantiator, popupName.constructionScreen, popupName.openingWarung],
        Enum.GetValues<popupName>().Where(name => !PopupTemplates.Has(name)));

    [Fact]
    public void The_bedtime_reminder_sends_the_player_home()
    {
        GameData.KOSAN = 2;
        Popups.InstantiatePopup(popupName.generalNotice, new noticePacket("Time for bed", "TUTORIAL_SLEEP"));
        // This second notice waits in the queue while the first is open. It must outlive the
        // change of scene, because it is looked for only after inside_kosan02 has loaded.
        PopUpManager.queuePopup(new() { _popupName = popupName.generalNotice, passedData = "For later" });
        Host.Run(0.3f);
        Tap("OK");
        Host.Run(2.5f);

        Assert.Equal("inside_kosan02", App.Scenes.Current!.Name);
        Assert.Contains("For later", Seen);
        Assert.Equal([1, 0], GameData.TUTORIAL_SLEEP);
    }

    [Fact]
    public void A_rental_shop_pays_its_days_once()
    {
        GameData.money = 0;
        GameData.RENTAL_SHOP_DAY[0] = 5;

        // Opening the notice is enough to pay: nothing is tapped, yet 5 days have become 700 and
        // the shop has 0 left to collect.
        Popups.InstantiatePopup(popupName.generalNotice, new RentalShopPacket("inside_gym"));
        Assert.Equal((700, 0), (GameData.money, Stage.GetMoneyRentalShop("inside_gym")));
    }

    [Theory]
    [InlineData(0, true), InlineData(1, false)]
    public void The_last_rent_ends_the_leaders_round(int otherShopsPaid, bool goesOn)
    {
        Finish(ContentLibraries.LoadAll());
        QuestManager.Give(GuidanceQuestType.CollectingShopRent);
        // Fills the status of all shops, the gym's included. With 0 the others still owe, so the
        // gym's rent leaves the quest running and no popup follows. With 1 the gym is the last, so
        // the quest ends, event 11 is set to 1 and endQuest opens.
        Array.Fill(GameData.RENTAL_SHOP_QUEST_STATUS, otherShopsPaid);
        Popups.InstantiatePopup(popupName.generalNotice, new RentalShopPacket("inside_gym"));
        Host.Run(0.3f);
        Tap("OK");

        Assert.Equal(goesOn, QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CollectingShopRent));
        Assert.Equal(goesOn ? (0, null) : (1, "endQuest"), (GameData.BRANDON_ARRESTED_EVENT[11], Stage.PopUpObject?.Name));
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
        // Without focus no button can take the Enter key, so the popup itself has to answer it.
        // The four inputs give yes, no, yes, no: Enter counts as yes, and the cross runs the no
        // action before the popup goes.
        App.Scenes.Current!.Interface.Focus = null;
        Press(Key.Enter);
        Assert.NotNull(Stage.PopUpObject);
        Tap("close");

        Assert.Equal(["yes", "no", "yes", "no"], answers);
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

        // Only the key down is sent and no frame runs afterwards, so the notice has to vanish
        // within the key event itself, and that one press must not reach the popup below.
        App.Input.KeyDown(Key.Enter);
        Assert.Null(Stage.noticeObject);
        Assert.NotNull(Stage.PopUpObject);
    }

    [Fact]
    public void A_stacked_notice_gives_way_to_the_popup_below()
    {
        Popups.InstantiatePopup(popupName.ModularConfirmation);
        // Kept so that the check after OK can tell the same, still living popup from a newly
        // opened one.
        var below = Stage.PopUpObject;
        GeneralNoticeMultiple.Show(Stage, "wait");
        Host.Run(0.3f);

        Tap("OK");

        Assert.Same(below, Stage.PopUpObject);
        Assert.True(below!.IsAlive);

        GeneralNoticeMultiple.Show(Stage, "wait");
        // Opening an ordinary popup clears the whole stack, so a single child remains instead of
        // three.
        Popups.InstantiatePopup(popupName.generalNotice, "in place of both");
        Assert.Single(App.Scenes.Current!.Interface.Popups.Children);
    }

    [Theory]
    [InlineData(5, 0, 1)]
    [InlineData(4, 4, 0)]
    public void Coupons_are_taken_once_and_only_when_there_are_enough(int coupons, int left, int bought)
    {
        GameData.coupon = coupons;
        var times = 0;
        var panel = App.Scenes.Current!.Interface.Popups.Add(new couponPanelConfirmation());
        // The price is 5. With 5 coupons, yes leaves 0 and runs the callback once; with 4 it takes
        // nothing and skips the callback. The panel closes either way.
        panel.initializeCouponPanelConfirmation("Cooking", 5, _ => times++, popupName.hapeHint, "tX_buyHintWithCoupon");
        Host.Run(0.1f);

        Tap("yes");

        Assert.Equal((left, bought, false), (GameData.coupon, times, panel.IsAlive));
    }

    [Fact]
    public void A_due_break_leads_through_the_intermission_scene()
    {
        // The break has to be due before OK is tapped, since closing the popup is what starts it.
        GameData.adBreak = new("area03", "area03", new(1, 2), Direction.front, breakEnum.menuPopup, null);
        Popups.InstantiatePopup(popupName.generalNotice, "bye");
        Host.Run(0.3f);

        Tap("OK");

        Assert.Equal("breakScene", App.Scenes.Current!.Name);
        Assert.IsType<generalBreakPacket>(GameData.passedData);
    }

    [Fact]
    public void The_black_screen_says_its_line_and_goes_by_itself()
    {
        var talk =
            new ConversationPacket { _popupName = popupName.conversation, newSceneDialogues = [new() { TextByLanguage = ["Awake?"] }] };
        // The packet carries the conversation to open afterwards. Nothing is readable at 0.4
        // seconds, the line stands with the player's name filled in at 2.4, and by 2.8 the
        // conversation has taken over without any input.
        Popups.InstantiatePopup(popupName.blackscreen, new BlackScreenPacket("Later, $playerName", 2, talk));
        Host.Run(0.4f);
        Assert.Empty(Seen);
        Host.Run(2);
        Assert.Equal(["Later, Ujang"], Seen);
        Host.Run(0.4f);
        Assert.Equal("Awake?", Assert.IsType<DialogueSystem>(Stage.PopUpObject).currentSentence);
    }

    [Theory]
    [InlineData(NPCAlias.Milah, "WeddingSceneKampung"), InlineData(NPCAlias.Nabila, "WeddingScene")]
    public void The_bride_decides_where_the_wedding_is(NPCAlias bride, string scene)
    {
        // The popup gets no packet, so the bride saved here is all it has to choose the scene by.
        GameData.WIFE_ID = (int)bride;
        Popups.InstantiatePopup(popupName.black_sceneLoader);
        Host.Run(0.7f);
        Assert.Equal(scene, App.Scenes.Current!.Name);
    }

    [Theory]
    [InlineData(1, 0, null), InlineData(3, 0, "3x"), InlineData(3, 2, "2/3")]
    public void A_tile_counts_only_what_is_wanted_more_than_once(int wanted, int owned, string? count)
    {
        Finish(itemLibrary.instance.getLibrary());
        var tile = App.Scenes.Current!.Interface.Popups.Add(new questSlotScript());
        // With the description off, the count is the only text the tile can show. One wanted shows
        // none, three wanted with none owned shows 3x, and two owned of three shows 2/3.
        // SingleOrDefault gives null for no text and throws if there are several.
        tile.displayQuestSlot(itemLibrary.instance.ReferenceItemList[0], wanted, owned, false, false, showItemDescription: false);
        Assert.Equal(count, Seen.SingleOrDefault());
    }
}
