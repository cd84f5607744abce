/*
 * Plays through the phone's hint pages: choosing a row, getting its answer for coupons, a
 * commercial or a free question, and finding the way back. Open and Ask put a page on Stage,
 * Press, Tap and Host.Run move it on, and Frame, Rows and Marked read what stands there
 * afterwards. The tests share the game's static state in GameData, so whether a value is set
 * before or after a page opens is part of what they try. The last tests go through the topics as a
 * whole, for legible text and for speed.
 */
using System.Diagnostics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Phone;

public sealed class HintTests : PhoneTest
{
    private static readonly popupName[] topics =
    [
        popupName.hapeHint, popupName.searchItemHintPopup, popupName.craftingHint, popupName.fishingHint, popupName.giftingHint,
        popupName.scavengingHint, popupName.warungHint, popupName.catItemHint,
    ];

    /// <summary>
    /// Looked up afresh on each call, so it follows whatever popup is open now; Single throws
    /// unless that popup holds exactly one frame.
    /// </summary>
    private static HintFrame Frame => Stage.PopUpObject!.Tree().OfType<HintFrame>().Single();
    /// <summary>
    /// Hidden rows are left out, so after a search Rows[0] is the first match and not the first row
    /// of the topic.
    /// </summary>
    private static HintItemButton[] Rows => [.. Frame.Rows.Children.OfType<HintItemButton>().Where(row => row.Visible)];
    private static string[] Marked => [.. Frame.Rows.Children.OfType<HintRow>().Where(row => row.Chosen).Select(row => row.Name)];

    /// <summary>
    /// A hint costs 5 coupons: 5 leaves 0, 20 leaves 15, and with 4 nothing is bought or taken. Two
    /// rows are pressed, yet only one "yes" may be on the stage, and its second click must not take
    /// another 5 from the 15 that are left.
    /// </summary>
    [Theory]
    [InlineData(5, 0, true), InlineData(4, 4, false), InlineData(20, 15, true)]
    public void A_hint_is_paid_for_once_however_often_one_clicks(int before, int after, bool isShown)
    {
        GameData.coupon = before;
        Open<HintTopic>(popupName.craftingHint);
        Rows[0].CouponButton.Press();
        Rows[1].CouponButton.Press();
        var yes = Assert.Single(Stage.PopUpObject!.Tree(), widget => widget.Name == "yes");
        yes.Click();
        yes.Click();
        Assert.Equal((after, isShown), (GameData.coupon, Frame.ShowsAnswer));
    }

    [Fact]
    public void Keys_lead_from_the_topics_to_a_things_sources_and_back()
    {
        GameData.coupon = 5;
        Open<hintMenu>(popupName.hapeHint);
        Press(Key.Down, Key.Enter);
        // Typed in another case than the row's name, to show that case does not matter to the
        // search.
        App.Scenes.Current!.Interface.Text("SURPRISE e");
        Assert.Equal("Surprise Egg", Assert.Single(Rows).Name, ignoreCase: true);
        Press(Key.Enter, Key.Enter, Key.Enter);
        Assert.Equal(2, Seen.Count(text => text.StartsWith("Buy it here", StringComparison.Ordinal)));
        Press(Key.Escape);
        Assert.True(Rows[0].CouponButton.IsFocused);
        // The 5 coupons went into the first answer, so the same button now finds 0 and has to
        // refuse.
        Press(Key.Enter);
        Assert.Contains("I don't have enough coupons.", Seen);
        Press(Key.Escape, Key.Escape);
        Assert.IsType<hintMenu>(Stage.PopUpObject);
        Press(Key.Escape);
        Assert.IsType<cellphoneMenu>(Stage.PopUpObject);
    }

    [Fact]
    public void A_watched_commercial_leads_back_to_its_page()
    {
        foreach (var topic in topics)
        {
            Open<HintTopic>(topic);
            var row = Rows[1];
            row.AdsButton.Press();
            Host.Run(0.2f);
            Assert.Equal("breakScene", App.Scenes.Current!.Name);
            // No commercial plays here. The test grants the reward by hand, and entering area03
            // again must then open the answer under the name of the pressed row.
            Assert.IsType<rewardedAdPacket>(GameData.passedData).isRewarded = true;
            GoTo("area03");
            Assert.Equal((true, row.Name), (Frame.ShowsAnswer, Frame.Title));
        }
    }

    [Fact]
    public void A_commercial_that_was_cut_short_shows_nothing()
    {
        Open<hintMenu>(popupName.hapeHint);
        Rows[0].AdsButton.Press();
        Host.Run(0.2f);
        // isRewarded was not set on the way, so the return to the same scene must not open a topic
        // page.
        GoTo("area03");
        Assert.False(Stage.PopUpObject is HintTopic);
    }

    [Fact]
    public void Without_a_connection_only_the_scrap_is_free()
    {
        adTool.offlineInternet = true;
        Open<HintTopic>(popupName.craftingHint);
        // The connection is back before anything is checked, so the buttons must have kept the
        // state they got when the page was opened offline.
        adTool.offlineInternet = false;
        Assert.Equal([false, false, false, true], Rows.Select(row => row.AdsButton.Enabled));
        Tap("free");
        Assert.Contains("Wood scrap", Seen);
    }

    [Fact]
    public void Where_commercials_are_risky_the_angler_is_asked_first()
    {
        Open<HintTopic>(popupName.fishingHint);
        GameData.currentAdProfile = adProfileEnum.offlineOnly;
        Rows[0].AdsButton.Press();
        // The profile counts at the moment of the press. It is put back at once, and passedData
        // must stay null until "Continue" is tapped.
        GameData.currentAdProfile = adProfileEnum.allAds;
        Host.Run(0.4f);
        Assert.Null(GameData.passedData);
        Tap("Continue");
        Assert.IsType<rewardedAdPacket>(GameData.passedData);
    }

    /// <summary>
    /// Names holds the rows that must be marked, in their order on the page; one subject can mark
    /// two, as the lake does. Where no names follow the subject, as for the fishery and Joko, the
    /// page must open with nothing marked.
    /// </summary>
    [Theory]
    [InlineData(popupName.hapeHint, "RecycleMan", "Recycle Man"), InlineData(popupName.hapeHint, "CatPet", "Pet Finds")]
    [InlineData(popupName.craftingHint, "Smelter", "Smelter"), InlineData(popupName.warungHint, "Bookstore", "Bookshop")]
    [InlineData(popupName.fishingHint, fishingLocation.lake, "Fish in the lake", "Treasures in the lake")]
    [InlineData(popupName.fishingHint, fishingLocation.fishery), InlineData(popupName.giftingHint, NPCAlias.Joko)]
    public void A_button_elsewhere_brings_its_row_into_sight(popupName topic, object subject, params string[] names)
    {
        Ask(topic, subject);
        Assert.Equal(names, Marked);
        Assert.Empty(names.Except(Seen));
    }

    [Fact]
    public void Only_the_first_question_from_a_talk_is_free()
    {
        // Opened without a subject, the page offers nothing free. Asking about Isma does, but once
        // that is used, neither her page nor a later question about Tio may offer it again.
        Open<HintTopic>(popupName.giftingHint);
        Assert.DoesNotContain(Rows, row => row.IsFree);
        Ask(popupName.giftingHint, NPCAlias.Isma);
        Tap("free");
        Assert.Equal((true, "Isma"), (Frame.ShowsAnswer, Frame.Title.Split(' ')[0]));
        Assert.DoesNotContain(Rows, row => row.IsFree);
        Ask(popupName.giftingHint, NPCAlias.Tio);
        Assert.DoesNotContain(Rows, row => row.IsFree);
    }

    [Theory, InlineData(0, "Buy it"), InlineData(1, "No. My heart belongs to Isma.")]
    public void A_husband_is_not_sent_to_look_for_date_tickets(int married, string answer)
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (married, (int)NPCAlias.Isma);
        Open<HintTopic>(popupName.searchItemHintPopup);
        // Writes the row's entry straight into the answer list, which spares the test the coupons
        // and the clicks.
        Rows.Single(row => row.Name == itemLibrary.GetItemName(ItemEnum.TiketBioskop)).Entry.Write(new(Frame.Answer));
        var words = Frame.Answer.Tree().Select(widget => widget.VisibleText).OfType<string>();
        Assert.Contains(words, text => text.StartsWith(answer, StringComparison.Ordinal));
    }

    [Fact]
    public void What_an_errand_needs_stands_on_top_of_the_recipes()
    {
        // Taken from the last smelter recipe, so that it can only come first on the page if the
        // errand moves it there.
        var thing = itemData.craftingRecipesSmelter[^1].recipeResults[0];
        QuestManager.takenDailyQuest.Add(new()
        {
            requirement = [new(itemLibrary.instance.ReferenceItemList[thing], 1, isHidden: false)],
        });
        Open<HintTopic>(popupName.craftingHint);
        Rows[1].Entry.Write(new(Frame.Answer));
        var recipes = Frame.Answer.Children.OfType<recipeItem>().ToArray();
        Assert.Contains(recipes[0].Children, cell => cell.Name == HintCell.NameOf(thing));
        Assert.Equal((true, false), (recipes[0].Chosen, recipes[^1].Chosen));
    }

    [Fact]
    public void Finds_stand_under_the_least_luck_that_draws_them()
    {
        // Chances sort into groups: 95 falls in 0, 60 in 1, 30 in 2, 20 in 3 and 1 in 4, while 0.5
        // is left out. Thing 2 is listed with 95 and with 30 and may stand only under 95;
        // otherwise group 2 would hold two things and Single would throw. Groups keep the order in
        // which the table first reaches them.
        Randomizer.ProbItem<int>[] table = [new(1, 30), new(2, 95), new(3, 60), new(4, 20), new(5, 0.5f), new(6, 1), new(2, 30)];
        Assert.Equal([(2, 1), (0, 2), (1, 3), (3, 4), (4, 6)], LuckGroups.Of(table).Select(group => (group.Key, group.Single())));
    }

    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7)]
    public void Every_row_and_every_page_can_be_read(int language)
    {
        GameData.language = language;
        // A set, because one bad label can turn up on several pages and should be reported once.
        HashSet<string> faults = [];
        foreach (var topic in topics)
        {
            Open<HintTopic>(topic);
            faults.UnionWith(Unreadable(Frame.Rows));
            foreach (var row in Rows)
            {
                Frame.ShowAnswer(row.Name);
                row.Entry.Write(new(Frame.Answer));
                Assert.NotEmpty(Frame.Answer.Children);
                faults.UnionWith(Unreadable(Frame.Answer));
            }
        }
        Faults.None(faults);

        // A label is at fault when it overflows, still holds a "VAR" placeholder, or is empty
        // outside a push button. A cell's position counts from the middle of the row: at 100 with
        // a width of 80 it reaches 140, which must not pass half the row width by more than 1.
        static IEnumerable<string> Unreadable(ScrollList list) =>
            from label in list.Tree().OfType<Label>()
            where !label.Layout.Fits || label.Text.Contains("VAR", StringComparison.Ordinal)
                || (label.Parent is not PushButton && label.Text.Length == 0)
                || (label.Parent is HintCell cell && Math.Abs(cell.Position.X) + cell.Size.X / 2 > list.RowWidth / 2 + 1)
            select $"{label.Parent!.GetType().Name}: {label.Text}";
    }

    [Fact]
    public void The_search_answers_within_a_frame()
    {
        var search = Open<searchItemHintMenu>(popupName.searchItemHintPopup);
        Assert.True(Rows.Length > 400);
        // 16 milliseconds is about one frame at sixty frames a second.
        Assert.InRange(Quickest(() => search.onItemNameChanged("e")), 0, 16);
        Assert.InRange(Quickest(() => ItemSources.Of(ItemEnum.kawat)), 0, 16);
        search.onItemNameChanged("no such thing");
        Assert.Contains(TextLibrary.showText("tX_hintNoSuchItem"), Seen);

        // In milliseconds; the best of several, since other work shares the machine
        static double Quickest(Action work) => Enumerable.Range(0, 10).Min(_ =>
        {
            var start = Stopwatch.GetTimestamp();
            work();
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        });
    }

    private void Ask(popupName topic, object subject)
    {
        Popups.InstantiatePopup(topic, new popupAutoScrollPacket(subject));
        // Gives the page time to scroll to the subject before the caller reads Marked and Seen.
        Host.Run(1);
    }
}
