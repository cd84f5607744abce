/*
 * Tests gift codes from the request to the paid gift. The constructor writes the list of codes
 * that the service reads. Redeem then asks for a claim and lets ClaimBook pay it into the running
 * game. A payment lasts only once the game is saved, so the tests combine Redeem, Save and
 * SitDown, which starts the player's game afresh, to see whether a gift is still due. Refusals are
 * compared as displayed texts.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Referral;

public sealed class GiftCodeTests : ReferralTest
{
    /// <summary>
    /// These are text keys, which have to go through TextLibrary.showText before they can be
    /// compared with a refusal.
    /// </summary>
    private static readonly string notValid = "tX_claimToken_failed", used = "tX_claimToken_alreadyClaim";

    /// <summary>
    /// TEH has a line that names no known reward, with amount 0, and still pays. NEW is refused as
    /// a whole for its unknown item. BAD has an object where a list belongs, and NIL has an empty
    /// list. ALL joins a costume with money, to be tried when the costume is already owned.
    /// </summary>
    public GiftCodeTests() => File.WriteAllText(Path.Combine(App.Files.Folder, "served", "gift-codes.json"), """
        {"TEH": {"RewardClaim": [{"Identifier": "money", "Ammount": 100}, {"Identifier": "a word to the cook", "Ammount": 0}]},
         "ONE": {"GenerateBy": "NONE", "RewardClaim": [{"Identifier": "coupon", "Ammount": 5}]},
         "TWO": {"GenerateBy": "NONE", "RewardClaim": [{"Identifier": "coupon", "Ammount": 5}]},
         "NEW": {"RewardClaim": [{"Identifier": "money", "Ammount": 100}, {"Identifier": "item_99999", "Ammount": 1}]},
         "BAD": {"RewardClaim": {"Identifier": "money"}}, "NIL": {"RewardClaim": []},
         "FIT": {"RewardClaim": [{"Identifier": "costume_37", "Ammount": 1}]},
         "HAT": {"RewardClaim": [{"Identifier": "costume_5", "Ammount": 1}]},
         "DOG": {"RewardClaim": [{"Identifier": "pet_0", "Ammount": 1}]},
         "ALL": {"RewardClaim": [{"Identifier": "costume_5", "Ammount": 1}, {"Identifier": "money", "Ammount": 9}]}}
        """);

    [Fact]
    public void A_code_pays_once_whichever_request_is_lost()
    {
        var player = 0;
        // Each round gets a player who has redeemed nothing. The counter has moved on by the time
        // of the check: the first round sits down as "player 0" and leaves 1, so player - 1 names
        // the current one.
        CutEachRequest(
            prepare: () => SitDown($"player {player++}"),
            act: () => Redeem("TEH"),
            check: when =>
            {
                var first = paid;
                // Small letters must mean the same code. Whichever attempt got through, there is
                // one payment in total.
                Redeem("teh");
                // Comparing "when" with itself changes nothing in the result, but it puts the cut
                // request into the failure message.
                Assert.Equal((1, when), (paid, when));
                // The cut request may belong to something else, so the first attempt may have paid already
                if (when == "nothing is cut") Assert.Equal(1, first);
                Redeem("TEH");
                Assert.Equal((1, when), (paid, when));
                // A game that ends without being saved does not have the gift
                SitDown($"player {player - 1}");
                Redeem("TEH");
                Save();
                SitDown($"player {player - 1}");
                Redeem("TEH");
                // The restart without saving made the gift due again, hence 2. After Save the last
                // attempt adds nothing.
                Assert.Equal((2, when), (paid, when));
                // One test object runs all the rounds, so the counter has to start again from 0.
                paid = 0;
            });
    }

    [Fact]
    public void What_cannot_be_paid_as_a_whole_uses_up_nothing()
    {
        SitDown("ani");
        foreach (var code in (string[])["NEW", "BAD", "NIL", "nothing"]) Assert.Equal(TextLibrary.showText(notValid), Redeem(code));
        // A folder now has the name of the file that is used to try out saving, so that trial
        // fails. The code works once the folder is gone, so the refusal did not use it up.
        var trial = Directory.CreateDirectory(App.Files.PathOf("trial.new"));
        Assert.StartsWith("No game can be saved here.", Redeem("TEH"));
        trial.Delete();
        Assert.Equal("", Redeem("TEH") + Redeem("ONE"));
        // TWO is refused while this flag is set and paid after it is cleared below, as is FIT once
        // its costume is no longer owned.
        GameData.TOKEN_CLAIM_STATE = true;
        Assert.Equal(TextLibrary.showText(used), Redeem("TWO"));
        GameData.OWNED_COSTUME[37] = 1;
        Assert.Contains(TextLibrary.showText(CostumeLibrary.instance.ReferenceCostumeList[37].CostumeName), Redeem("FIT"));
        (GameData.TOKEN_CLAIM_STATE, GameData.OWNED_COSTUME[37]) = (false, 0);
        Assert.Equal("", Redeem("TWO") + Redeem("FIT"));
    }

    [Fact]
    public void A_code_that_brings_nothing_new_keeps()
    {
        SitDown("ani");
        (GameData.OWNED_COSTUME[5], NPCDataLibrary.petDataList[0].hasHome) = (1, true);
        Assert.Contains(TextLibrary.showText(CostumeLibrary.instance.ReferenceCostumeList[5].CostumeName), Redeem("HAT"));
        Assert.Contains(NPCDataLibrary.choosePetName(NPCDataLibrary.petDataList[0]), Redeem("DOG"));
        // The costume is owned already, but the money is new, so the code pays.
        Assert.Equal("", Redeem("ALL"));
        (GameData.OWNED_COSTUME[5], NPCDataLibrary.petDataList[0].hasHome) = (0, false);
        // ALL has just handed out costume 5, so ownership was cleared again above. Both codes pay
        // now, which shows that their refusals cost nothing.
        Assert.Equal("", Redeem("HAT") + Redeem("DOG"));
    }

    [Fact]
    public void A_missing_comma_in_the_list_of_codes_is_found_in_the_log()
    {
        SitDown("ani");
        File.WriteAllText(Path.Combine(App.Files.Folder, "served", "gift-codes.json"), "{\"TEH\": {}\n\"ONE\": {}}");
        List<string> logged = [];
        Log.Written += logged.Add;
        Assert.Equal(TextLibrary.showText("tX_claimToken_noAnswer"), Redeem("TEH"));
        // The event is static and would keep calling into this list. Removal works because both
        // delegates have the same target and method.
        Log.Written -= logged.Add;
        Assert.Contains(logged, line => line.Contains("gift-codes.json makes no sense in line 2"));
        Assert.Contains(logged, line => line.Contains("500"));
    }

    /// <summary>This holds whatever else was saved, and also when the program died before the preferences were written.</summary>
    [Fact]
    public void Each_game_of_one_life_gets_a_gift_once()
    {
        SitDown("ani");
        GameData.LIFE_ID = "first";
        Assert.True(Finish(saveHelper.savingData(0, toLocalSave: true)));
        Assert.Equal("", Redeem("TEH"));
        // Noted after the payment and put back after the second save. The claim then looks open
        // although slot 1 contains the gift, so the saved game itself has to show that it was
        // paid.
        var before = App.Preferences.Get("OPEN_CLAIMS");
        Assert.True(Finish(saveHelper.savingData(1, toLocalSave: true)));
        App.Preferences.Set("OPEN_CLAIMS", before);
        // The game without a number was saved before the gift and is still owed it. "_1" was saved
        // after it and gets nothing, neither before nor after the other game is paid.
        foreach (var (slot, isDue) in new[] { ("_1", false), ("", true), ("_1", false) })
        {
            GameData.Reset();
            saveHelper.Load(new(slot));
            ClaimBook.GameStarted();
            Assert.Equal(isDue ? "" : TextLibrary.showText(notValid), Redeem("TEH"));
            Assert.Equal(TextLibrary.showText(notValid), Redeem("TEH"));
        }
        (GameData.LIFE_ID, GameData.CLAIMS_PAID) = ("second", []);
        // Another life has no payment on record, and still it is not owed the gift of the first.
        Assert.Equal(TextLibrary.showText(notValid), Redeem("TEH"));
    }

    /// <summary>Here the service accepts the code again because it takes the player for another one.
    /// Each payment is as safe as the first.</summary>
    [Fact]
    public void A_code_pays_as_often_as_the_service_accepts_it()
    {
        SitDown("ani");
        Assert.Equal("", Redeem("TEH"));
        Save();
        SYSTEM.User.ID = "another ani";
        Assert.Equal("", Redeem("TEH"));
        // This time without saving
        SitDown("ani");
        // The second gift went with the unsaved game and is due again. Once it is saved, nothing
        // is left to pay and the last attempt is refused.
        Assert.Equal("", Redeem("TEH"));
        Save();
        SitDown("ani");
        Assert.Equal(TextLibrary.showText(notValid), Redeem("TEH"));
    }

    private int paid;

    /// <summary>
    /// An empty string means that the claim was paid, which is why tests can join two results and
    /// compare them with "". Only payments are counted, not attempts.
    /// </summary>
    private string Redeem(string code)
    {
        var (claim, refusal) = Await(GiftCode.Redeem(code));
        if (claim == null) return refusal;
        ClaimBook.Pay(claim);
        paid++;
        return "";
    }
}
