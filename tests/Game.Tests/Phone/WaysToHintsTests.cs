/*
 * Follows the buttons that lead from a shop, a stove or a talk to a page of hints, and the way
 * back from there. The tests open a popup or start a talk, press its button, and then look at the
 * popup on the stage and, through Marked, at the row it has chosen. The host runs between the
 * steps because popups replace one another over several frames. The way back matters as much as
 * the way there: what was left must return once, and must not return after the player has gone
 * elsewhere.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Phone;

/// <summary>Buttons outside the phone that lead to a hint.</summary>
public sealed class WaysToHintsTests : StoryStage
{
    /// <summary>
    /// Takes the first chosen row and throws if there is none, so a page that opens without marking
    /// anything fails the test.
    /// </summary>
    private static HintRow Marked => Stage.PopUpObject!.Tree().OfType<HintRow>().First(row => row.Chosen);

    [Theory]
    [InlineData("craftingMenu", "tX_SeeCraftRecipe", "Smelter"), InlineData("cookingMenu", "tX_SeeCookingRecipe", "Cooking")]
    [InlineData("recycleMan", "tX_SeeRecycleManRecipe", "Recycle Man"), InlineData("petFollow", "tX_SeeCatItemRecipe", "Pet Finds")]
    [InlineData("fishing", "tX_SeeFishingItems", "Fish of Bojong Lima")]
    [InlineData("buyWarung", "tX_SeeWarungSellSchedule", "Bu Noer's Stall")]
    [InlineData("buyTatang", "tX_SeeTatangSellSchedule", "Pak Tatang's Stall")]
    [InlineData("buyTokobuku", "tX_SeeBookstoreSellSchedule", "Bookshop")]
    public void A_popup_leads_to_its_own_row(string popup, string textKey, string row)
    {
        // Marks all tutorials as completed, so that none begins when the popup opens.
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
        PopupSamples.Open(popup);
        Host.Run(1);
        // The button is found by its library text, so the test holds when the wording changes.
        // Single also demands that no second button bears the same text.
        Stage.PopUpObject!.Tree().OfType<PushButton>().Single(button => button.Text == TextLibrary.showText(textKey)).Press();
        Host.Run(1);
        // Being chosen is not enough: the list must also have scrolled so far that the row can be
        // seen.
        Assert.Equal((row, true), (Marked.Name, Marked.IsOnScreen));
    }

    [Fact]
    public void From_the_recipes_one_comes_back_to_the_stove_whatever_else_was_looked_up()
    {
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
        PopupSamples.Open("cookingMenu");
        Host.Run(1);
        Tap("recipes");
        Host.Run(1);
        // Goes from the recipes to the phone's home page, from which another app can be opened.
        Stage.PopUpObject!.backToCellphone();
        Host.Run(1);
        Tap("hapeCalendar");
        Host.Run(1);
        Assert.Equal("hapeCalendar", Stage.PopUpObject!.Name);
        // Closing the calendar must bring back the stove, although the recipes and the home page
        // came in between.
        Stage.PopUpObject.closeMenu();
        Host.Run(1);
        Assert.Equal("cookingMenu", Stage.PopUpObject!.Name);
        Stage.PopUpObject.closeMenu();
        // The stove has been closed by now, so opening and closing the phone once more must not
        // bring it back. Only the quick belt or nothing may remain.
        Stage.InstantiatePopup(popupName.hapeMain);
        Stage.PopUpObject!.closeMenu();
        Assert.True(Stage.PopUpObject is null or { IsQuickBelt: true });
    }

    /// <summary>He has looked at the recipes, and then follows a message or orders a ride.</summary>
    [Theory, InlineData(popupName.smsQuest, "guide"), InlineData(popupName.hapeGojek, "yes")]
    public void Whoever_sets_off_by_phone_leaves_the_stove_behind(popupName app, string way)
    {
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
        // Time is counted in minutes, so this is noon.
        GameData.currentTime = 12 * 60;
        // The message must exist before the phone shows its list, and its title is what the test
        // taps later.
        var message = QuestManager.Give(GuidanceQuestType.MeetWithGirls)!.smsInfoTitle;
        PopupSamples.Open("cookingMenu");
        Host.Run(1);
        Tap("recipes");
        Stage.InstantiatePopup(app);
        Host.Run(1);
        // The message app lists the message by its title, the ride app lists the stop by its name.
        Tap(app == popupName.smsQuest ? message : RideStop.Home.Name);
        Host.Run(1);
        Tap(way);
        Host.Run(1);
        // Both traces of the stove must be gone: the work left behind and its place in the popup
        // queue. If either stayed, cooking could come back after the player has set off.
        Assert.Equal((null, false), (GameData.workLeft, PopUpManager.isPopupQueueExist(popupName.cookingMenu)));
        Assert.IsNotType<cookingBasePopup>(Stage.PopUpObject);
    }

    [Theory, InlineData("buyWarung", false), InlineData("buyTatang", false), InlineData("buyTokobuku", false), InlineData("buyWarung", true)]
    public void From_a_shops_stock_Escape_leads_back_to_the_counter(string shop, bool isPaid)
    {
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
        PopupSamples.Open(shop);
        Host.Run(1);
        // The shops label this button in two ways, and each counter must have exactly one of them.
        Stage.PopUpObject!.Tree().OfType<PushButton>().Single(button => button.Text is "Her Stock" or "Sale Days").Press();
        Host.Run(1);
        Assert.Equal("warungHint", Stage.PopUpObject!.Name);
        if (isPaid)
        {
            // What the commercial leads back to
            Stage.InstantiatePopup(popupName.hapeHint, new popupOriginPacket(popupName.hapeHint, (string[])[warungHintMenu.Topic, "Noer"]));
            Host.Run(1);
            // The second hint page lies one step further from the counter, so the paid case needs
            // one Escape more than the other.
            Press(Key.Escape);
        }
        Press(Key.Escape);
        Host.Run(1);
        Assert.Equal(shop, Stage.PopUpObject!.Name);
    }

    /// <summary>At a feast the player has no phone, and so no such button.</summary>
    [Fact]
    public void A_talk_leads_to_what_the_resident_loves()
    {
        Say(null, "Hello");
        // The button exists in both talks and only its visibility differs, so Single succeeds here
        // too.
        Assert.False(Talk.Tree().OfType<LovedItemsButton>().Single().Visible);
        Stage.PopUpObject!.closeMenu();
        // With the interface enabled again, a new talk is needed for the button to appear.
        Stage.isDisableUI = false;
        Say(null, "Hello");
        Host.Run(1);
        Talk.Tree().OfType<LovedItemsButton>().Single().Press();
        Host.Run(1);
        // The list must open at the person he is talking to, with the entry free and in view.
        Assert.True(Marked is HintItemButton { IsFree: true, IsOnScreen: true, Entry.Subject: NPCAlias.Isma });
    }

    /// <summary>It comes when he puts the phone away.</summary>
    [Fact]
    public void The_intermission_after_a_call_waits_until_he_has_looked_them_up()
    {
        Stage.isDisableUI = false;
        Say(null, "Hello");
        // The break is set while the talk is still open, so it is already due when the button is
        // pressed.
        GameData.adBreak = new("area01", "area01", default, Direction.front, breakEnum.menuPopup, null);
        Host.Run(1);
        Talk.Tree().OfType<LovedItemsButton>().Single().Press();
        Host.Run(1);
        Assert.IsType<giftingHintMenu>(Stage.PopUpObject);
        // A break that had been shown would no longer be set here.
        Assert.NotNull(GameData.adBreak);
    }

    /// <summary>That list has neither voices nor ghosts.</summary>
    [Theory, InlineData(NPCAlias.GengGosip, false), InlineData(NPCAlias.KakekSen, false), InlineData(NPCAlias.Tio, true)]
    public void Only_who_stands_in_that_list_has_its_button(NPCAlias speaker, bool hasButton)
    {
        // Makes the old man one of the dead, which is the case his row tests.
        GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent) = 1;
        Stage.isDisableUI = false;
        Stage.startConversation("Hello", $"{speaker}");
        Host.Run(1);
        Assert.Equal(hasButton, Talk.Tree().OfType<LovedItemsButton>().Single().Visible);
    }
}
