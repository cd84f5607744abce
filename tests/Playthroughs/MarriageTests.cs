/*
 * Plays married life through the interface and checks the game's static state after each stretch.
 * The test class is built anew for each test, with one player past the opening, and Habits,
 * Courtship and Marriage act on that same player. A wedding must come first: the tests run a
 * courtship, and then the steps of Marriage or a single favour, dress or business. The long way is
 * written once and serves every partner, while Saving puts saves and loads between its steps.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Married life, played through the interface.</summary>
public sealed class MarriageTests : IDisposable
{
    /// <summary>Each of these partners comes with a story and has a wedding of her own.
    /// The other nine share one way, which the tests below take, too.</summary>
    private static readonly NPCAlias[] telling = [NPCAlias.Imas, NPCAlias.Milah, NPCAlias.Asih];

    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;
    private readonly Marriage marriage;

    /// <summary>
    /// The assignment inside the argument list sets the field before Marriage is built, so the
    /// tests and Marriage share one Habits and its record of what was read.
    /// </summary>
    public MarriageTests() => marriage = new(player, he = new(player));

    public void Dispose() => player.Dispose();

    public static TheoryData<NPCAlias> TellingPartners => [.. telling];
    /// <summary>
    /// This is whatever Courtship.Partners holds beyond the telling ones, so a partner added there
    /// is tested here without further work.
    /// </summary>
    public static TheoryData<NPCAlias> OtherPartners => [.. Courtship.Partners.Except(telling)];

    [LongTheory, MemberData(nameof(OtherPartners))]
    public void Every_other_partner_goes_the_whole_way_too(NPCAlias partner) =>
        From_the_first_meeting_to_a_child_and_both_late_romances(partner);

    [Theory, MemberData(nameof(TellingPartners))]
    public void From_the_first_meeting_to_a_child_and_both_late_romances(NPCAlias partner)
    {
        // The array is static, so pictures unlocked by an earlier partner in the same process
        // could otherwise satisfy the check for 1 at the end.
        Array.Clear(GameData.CGDATA);
        var courtship = new Courtship(player, he, partner);
        courtship.SettleDown();
        // Between them the twelve save and load after every step, three times over
        var saves = new Saving(player, he, every: 4, first: Array.IndexOf(Courtship.Partners, partner)).CatchUp();
        saves.Play(courtship.Steps[1..]);
        Assert.Equal((1, (int)partner), (GameData.MARRIED, GameData.WIFE_ID));
        Assert.Equal(Honeymoon.Tokens, itemLibrary.getTotalItemCount(ItemEnum.loveToken));
        Assert.Empty(QuestManager.takenSecondDateQuest.Concat(QuestManager.AvailableSecondDateQuest));

        saves.Play(marriage.Steps);
        Assert.Equal((13, 20), (GameData.QUEST_BABYROOM_QUESTCOMPLETEDCOUNT, GameData.QUEST_NGIDAM_QUESTCOMPLETEDCOUNT));
        Assert.Equal(("Ayu", true), (GameData.BABY_NAME, GameData.GAME_END));

        // The childhood is built inside the lambda, so it is created only when its turn comes,
        // after the first romance.
        saves.Play(marriage.FirstRomance, () => new Childhood(player, he).GrowTo(GameData.MAXCHILD_GROWTHLEVEL), marriage.SecondRomance);
        // The names are put together from the picture and the partner, as in marriedRomance2Milah.
        // Enum.Parse throws if the game has no such entry, so a missing picture fails the test as
        // well.
        Assert.All((string[])["marriedRomance", "marriedRomance2"],
            picture => Assert.Equal(1, GameData.CGDATA[(int)Enum.Parse<CGenum>(picture + partner)]));
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void Saving_and_loading_changes_nothing_on_the_way_to_the_birth()
    {
        new Courtship(player, he, NPCAlias.Citra).Whole();
        marriage.WishForBaby();
        var saves = new Saving(player, he).CatchUp();
        while (QuestManager.QUEST_BABYROOM.Count > 0) saves.Play(marriage.DoFavour);
        saves.Play(marriage.Steps);
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void She_wears_what_was_bought_makes_what_she_is_asked_for_and_earns_with_her_business()
    {
        new Courtship(player, he, NPCAlias.Sarah).Whole();
        marriage.BuyDress(2);
        Assert.Equal("Sarah/2", HerLook());
        marriage.ChangeDress(6);
        Assert.Equal("Sarah/6", HerLook());
        marriage.AskHerToMake("tX_requestToWifeCraft");
        // The last thing read must be the notice of rewards, and the dress chosen before must
        // still be on her.
        Assert.Equal(("Sarah/6", nameof(popupName.multipleRewards)), (HerLook(), he.Read[^1]));

        marriage.BuildBusiness(wifeBusinessRoom.Salon);
        marriage.BuildBusiness(wifeBusinessRoom.Salon);
        var visits = new Visits(player, he);
        visits.SleepUntil(dayEnum.Wednesday);
        // The revenue is read just before the one night that counts, so 510 is that night's gain,
        // whatever earlier nights brought in.
        var before = GameData.revenue;
        visits.Sleep();
        Assert.Equal(510, GameData.revenue - before);
        Assert.Empty(player.Errors);

        // The figure is looked up again on each call, so the answer comes from the scene as it
        // stands now.
        string HerLook() => player.Scene.Find("/characters/Sarah")!.Get<PersonFigure>()!.Look;
    }

    [Fact]
    public void At_midnight_both_the_sleeping_wife_and_her_bed_can_be_tapped()
    {
        new Courtship(player, he, NPCAlias.Sarah).Whole();
        he.GoTo("garden_rumah");
        // The clock counts minutes and runs on past midnight: 24 * 60 + 10 is 1450, ten past
        // twelve. It is set in the garden so that the house is entered at that hour.
        GameData.currentTime = 24 * 60 + 10;
        he.GoTo("inside_rumah");
        // First she says good night
        he.Use("Sarah");
        he.ReadOn();
        he.Use("Sarah");
        Assert.True(Script.Run(player, new StringReader($"until \"{TextLibrary.showText("tX_wifeSleeping")}\""), TextWriter.Null));
        he.Sleep();
        Assert.Empty(player.Errors);
    }
}
