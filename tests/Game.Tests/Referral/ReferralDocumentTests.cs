/*
 * Tests how players' documents and lines of rewards are read when they are damaged, come from
 * others or add to what is known already. Most tests lay down documents with Meet and load them
 * with SitDown. They then compare what ReferalManager knows with the documents or with the game.
 * Rewards are tested at both ends: a single line is read by itself, and a horse noted in a
 * document has to arrive in a new game.
 */
using CoreGame;

namespace Tirovan.Tests.Referral;

public sealed class ReferralDocumentTests : ReferralTest
{
    /// <summary>
    /// Used to write to the documents directly, past ReferalManager, so that values of a wrong type
    /// can get in.
    /// </summary>
    private static readonly RequestPipeline players = new("UserReferal", UserReferalInitialize.Database);

    /// <summary>
    /// Each value has the wrong type for its member: a word for a number, a word for a list, a
    /// number for a list.
    /// </summary>
    [Theory]
    [InlineData("MentorXP", "many")]
    [InlineData("ListMentor", "nobody")]
    [InlineData("PlayerProgress", 5)]
    public void A_damaged_document_is_left_alone_and_a_students_hides_only_him(string member, object value)
    {
        Meet(Player(Ani, students: [Budi, Cici]), Player(Budi, Ani), Player(Cici, Ani));
        Damage(Budi);
        SitDown(Ani);
        // Budi's document cannot be read, so he has no name here, while Cici's is unharmed. Both
        // still count as students because the links are in Ani's own document.
        Assert.Equal((null, "Player c"), (ReferalManager.Met(Budi)?.PlayerName, ReferalManager.Met(Cici)?.PlayerName));
        Assert.Equal(2, Own.Students.Count());

        Damage(Ani);
        // Taken after the damage. Neither sitting down nor Refresh may replace the unreadable
        // document with a new one, as that would wipe out what is left in it.
        var before = $"{Stored(Ani)}";
        SitDown(Ani);
        Assert.Null(ReferalManager.UserReferal);
        Assert.Null(Await(ReferalManager.Refresh(default)));
        Assert.Equal(before, $"{Stored(Ani)}");

        // Sets one member and leaves the rest of the document as it was. "with" makes a copy, so
        // the shared pipeline keeps no filter or update.
        void Damage(string code) => Finish(MongoHelper.UpdateOne(players with
        {
            filter = new() { ["CodeReferal"] = code }, update = RequestPipeline.Set(new() { [member] = value }),
        }));
    }

    [Fact]
    public void Names_of_others_are_only_words_and_their_ids_stay_with_them()
    {
        var budi = Player(Budi, Ani);
        // Contains markup, a line break, the character that turns the writing direction, and far
        // more letters than a name may have.
        budi.PlayerName = "<color=red>Bu\ndi\u202E " + new string('x', 200);
        Meet(Player(Ani, students: [Budi]), budi);
        SitDown(Ani);
        var known = ReferalManager.Met(Budi)!;
        Assert.Equal("", known.UserID);
        Assert.DoesNotContain(UserReferalColletion.NameOf(known), letter => letter is '<' or '\n' or '\u202E');
        // The name is cut to the limit but must not be cleaned away to nothing.
        Assert.InRange(UserReferalColletion.NameOf(known).Length, 1, ForeignText.LongestName);
    }

    [Fact]
    public void Milestones_of_all_saved_games_count_and_are_never_forgotten()
    {
        Meet(Player(Ani, progress: 2));
        SitDown(Ani);
        GameData.Reset();
        // A fresh game reaches the first milestone and no other.
        Assert.Equal("100000", Flags(PlayerMilestones.Reached()));
        NPCDataLibrary.NPCDataList[^1].firstDateCompleted = true;
        (GameData.playerName, GameData.MARRIED) = ("Ani", 0);
        Assert.True(Finish(saveHelper.savingData(3, toLocalSave: true)));
        // The first date now exists only in the saved game, so the third flag below can come from
        // nowhere else.
        GameData.Reset();
        saveHelper.loadLocalSave();
        Assert.Equal("101000", Flags(PlayerMilestones.Reached()));
        Await(Reach());
        SitDown(Ani);
        // The stored document had the first two flags, 110000, and the games reach 101000.
        // Together they give 111000, so the second stays although no game here shows it.
        Assert.Equal("111000", Flags(Own.PlayerProgress));

        async Task<bool> Reach()
        {
            await ReferalManager.UpdatePlayerProgress(PlayerMilestones.Reached());
            return true;
        }
        string Flags(bool[] flags) => string.Concat(flags.Select(flag => flag ? 1 : 0));
    }

    /// <summary>
    /// Null means that the line is left out. This happens for a negative or far too large amount,
    /// an index outside the list, a number too big for an int, no number at all, an unknown kind
    /// and no identifier.
    /// </summary>
    [Theory]
    [InlineData("money", 50, "Rv 50")]
    [InlineData("item_money", 50, "Rv 50")]
    [InlineData("coupon", 5, "5 coupons")]
    [InlineData("item_4", 2, "2 Snack")]
    [InlineData("pet_7", 1, "horse01")]
    [InlineData("money", -5, null)]
    [InlineData("item_4", 1_000_000, null)]
    [InlineData("item_99999", 1, null)]
    [InlineData("item_99999999999999", 1, null)]
    [InlineData("item", 1, null)]
    [InlineData("pet_10", 1, null)]
    [InlineData("car_1", 1, null)]
    [InlineData(null, 1, null)]
    public void A_line_of_a_reward_is_read_or_left_out(string? identifier, int amount, string? expected) =>
        Assert.Equal(expected, new GiftLine(identifier, amount).Reward switch
        {
            { money: > 0 } reward => $"Rv {reward.money}",
            { coupon: > 0 } reward => $"{reward.coupon} coupons",
            { item: { } item } reward => $"{reward.itemAmmount} {(ItemEnum)item.libraryIndex}",
            { pet: { } pet } => $"{pet.alias}",
            _ => null,
        });

    [Fact]
    public void A_horse_that_was_won_comes_into_every_game()
    {
        var ani = Player(Ani);
        ani.SpesialReward = 1;
        Meet(ani);
        SitDown(Ani);
        GameData.Reset();
        // The game was reset, so the horse can come only from the document. The flag, the ability
        // and the pet's home must then all agree.
        SharedHorse.CheckReferralRewards();
        Assert.True(GameData.HAVE_HORSE01 && GameData.ABILITIES_DATA[(int)AbilityId.horse] > 0 && PetSystem.Pet(petAlias.horse01)!.hasHome);
    }
}
