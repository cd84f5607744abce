/*
 * Checks what a husband can do for and with his wife: build or change her business, buy and choose
 * clothes, ask a favour and name the baby. The constructor loads the costume library and sets a
 * marriage to Sarah and a car, without which most of the windows refuse. Supply puts the materials
 * for one room into the inventory, and Choose walks through a chain of windows by the names of
 * their buttons. The outcome is read from GameData or from the window left open.
 */
using CoreGame;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Activities;

/// <summary>The wife's business, her clothes, her favours and the baby's name.</summary>
public sealed class WifeTests : BagTest
{
    public WifeTests()
    {
        Finish(WifeCostumeLibrary.instance.getLibrary());
        (GameData.MARRIED, GameData.WIFE_ID, GameData.currentCarProfile) = (1, (int)NPCAlias.Sarah, carProfileEnum.junkcar);
    }

    /// <summary>
    /// Read afresh at each use, so it lists the rows of whichever window is open at that time.
    /// </summary>
    private static IEnumerable<string> Clothes => Stage.PopUpObject!.Tree().OfType<buyWifeClothingButton>().Select(row => row.Name);

    [Theory, InlineData(0, 3, false), InlineData(1, 2, false), InlineData(1, 3, true)]
    public void A_kitchen_takes_both_of_her_skills_and_three_tokens(int crafts, int tokens, bool isBuilt)
    {
        // Catering asks for the first two skills, and the rows leave out either the second skill
        // or one of the three tokens.
        GameData.WIFE_SKILL = [1, crafts, 0, 0, 0, 0, 0];
        Supply(new(wifeBusinessRoom.Catering, 1));
        GameData.INVENTORY_ITEM[(int)ItemEnum.friendshipToken] = tokens;
        Popups.InstantiatePopup(popupName.itemBuild, itemToBuild.wifeBusiness);
        Choose("Catering", "yes");
        // The first income of 220 is booked on the day of building. A refusal books nothing.
        Assert.Equal((isBuilt, isBuilt ? 220 : 0), (GameData.WIFEROOM_COMPLETE, GameData.WIFE_BUSINESS_INCOME[GameData.DAY]));
        // A refusal leads back to the six kinds
        if (isBuilt) Assert.Equal((0, 1), (GameData.INVENTORY_ITEM.Sum(), GameData.WIFE_BUSINESS_LEVEL_PASS[0]));
        else Assert.True(Named("Salon").VisibleInTree);
    }

    [Fact]
    public void Without_a_car_there_is_no_room()
    {
        GameData.currentCarProfile = carProfileEnum.none;
        Popups.InstantiatePopup(popupName.itemBuild, itemToBuild.wifeBusiness);
        Assert.Equal(TextLibrary.showText("tX_unBuildWifeRoom"), Assert.IsType<DialogueSystem>(Stage.PopUpObject).currentSentence);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Another_business_begins_at_the_first_level_unless_he_thinks_better_of_it(bool builds)
    {
        (GameData.WIFEROOM_COMPLETE, GameData.WIFEROOM_TYPE, GameData.WIFEROOM_LEVEL) = (true, (int)wifeBusinessRoom.Author, 2);
        (GameData.WIFE_BUSINESS_LEVEL_PASS, GameData.WIFE_BUSINESS_ITEMS_HAVE_REWARDS) = ([1, 1, 0], true);
        Array.Fill(GameData.WIFE_SKILL, 1);
        Supply(new(wifeBusinessRoom.Salon, 1));
        // There are no tokens in the bag, so the row that builds proves that a change of business
        // costs none.
        Assert.Equal(0, itemLibrary.getTotalItemCount(ItemEnum.friendshipToken));
        Open(popupName.wifeBusinessRoom);
        Assert.Equal((false, 2400), (Named("upgrade").Enabled, ((Amount)Named("tX_Week")).Value));
        Choose("change", "yes");
        // The change is already agreed to here, but nothing is lost yet: closing the choice keeps
        // Author at level 2.
        Choose(builds ? ["Salon", "yes"] : ["close"]);
        Assert.Equal(builds ? new(wifeBusinessRoom.Salon, 1) : new(wifeBusinessRoom.Author, 2), WifeRoom.Built);
        // The mark for a change is cleared either way. Rewards that were waiting are lost only
        // when the new business is built.
        Assert.Equal((false, !builds), (GameData.WIFE_BUSINESS_ROOM_CHANGE, GameData.WIFE_BUSINESS_ITEMS_HAVE_REWARDS));
    }

    [Theory, InlineData(NPCAlias.Sarah, 7), InlineData(NPCAlias.Isma, 8)]
    public void The_boutique_has_one_dress_more_for_Isma_and_the_wardrobe_only_what_is_hers(NPCAlias wife, int offered)
    {
        GameData.WIFE_ID = (int)wife;
        Open(popupName.buyWifeClothing);
        Assert.Equal(offered, Clothes.Count());
        Open(popupName.useWifeClothing);
        // Nothing has been bought, so the wardrobe holds just the dress she starts with.
        Assert.Equal(["Everyday Clothes"], Clothes);
    }

    [Theory, InlineData(9, 9, 0), InlineData(10, 0, 1)]
    public void A_dress_that_was_tried_on_is_offered_and_worn_once_it_is_paid(int coupons, int left, int worn)
    {
        GameData.coupon = coupons;
        // The 1 is the dress that was tried on, so the window goes straight to the question. It
        // costs 10 coupons.
        Popups.InstantiatePopup(popupName.buyWifeClothing, 1);
        Choose("yes");
        Assert.Equal((left, worn, worn), (GameData.coupon, GameData.CURRENTWIVECOSTUME, GameData.WIFE_COSTUMES[(int)WifeAlias.Sarah, 1]));
    }

    [Fact]
    public void Nothing_is_sold_to_a_bachelor_or_while_she_is_missing()
    {
        GameData.MARRIED = 0;
        Open(popupName.buyWifeClothing);
        Assert.Contains(TextLibrary.showText("tX_noWifeNotif"), Seen);
        Choose("yes");
        Assert.Null(Stage.PopUpObject);

        (GameData.MARRIED, GameData.BASKORO_ARRESTED_EVENT[5]) = (1, 1);
        // Married again, but with the event set that takes her away: a conversation opens instead
        // of the shop.
        Open(popupName.buyWifeClothing);
        Assert.IsType<DialogueSystem>(Stage.PopUpObject);
    }

    [Fact]
    public void She_tries_what_she_has_never_done_but_only_one_thing_at_a_time()
    {
        Open(popupName.husbandRequestPopup);
        Choose("Cooking");
        Host.Frame();
        Assert.StartsWith("Me, and cooking?", Assert.IsType<DialogueSystem>(Stage.PopUpObject).currentSentence, StringComparison.Ordinal);
        // A request that was only just made cannot be handed over yet.
        Assert.False(WifeRequest.HandOver());
        Popups.CloseCurrentPopup(true);
        Open(popupName.husbandRequestPopup);
        // While the first request stands, the window closes itself and the request is kept.
        Assert.Equal((null, (int)wifeSkillType.culinary), (Stage.PopUpObject, GameData.HUSBAND_REQUEST));
    }

    [Theory, InlineData(95, "Ayu", ""), InlineData(100, "Ay", ""), InlineData(100, "Ayu", "Ayu")]
    public void A_baby_is_named_when_it_is_due(int pregnancy, string typed, string name)
    {
        (GameData.WIFE_PREGNANTLEVEL, GameData.GAME_END) = (pregnancy, false);
        Open(popupName.babyName);
        // At 95 no window opens, so both steps pass over null and the name stays empty. At 100 two
        // letters are too few and three are enough.
        Stage.PopUpObject?.Tree().OfType<NameField>().Single().Text = typed;
        Stage.PopUpObject?.closeMenu();
        Assert.Equal((name, name != "", name != ""), (GameData.BABY_NAME, GameData.WIFE_HASBABY, GameData.GAME_END));
        // The flag is static and would outlast this test, so it is put back by hand.
        GameData.GAME_END = false;
    }

    private static void Supply(WifeRoom room)
    {
        // Exactly what the plan asks for, so a sum of zero afterwards shows that all of it was
        // used.
        foreach (var (item, count) in room.Plan!.Materials.Things) GameData.INVENTORY_ITEM[(int)item] = count;
    }

    private void Choose(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            // A window that has just opened needs a moment before its buttons are there and take a
            // press.
            Host.Run(0.4f);
            Named(button).Press();
        }
    }
}
