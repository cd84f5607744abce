/*
 * Plays the mentor and gift code apps of the in-game phone with the players of Neighbours, who
 * take turns on one server. GameData and ReferalManager are static and belong to whoever sat down
 * last, so figures must be read again after each change of player. OpenApp starts a new game and
 * opens an app, Write fills in a field, and the hand-in helpers prepare the bag before they tap.
 * Texts from the server are awaited with See, since its answers take real time.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>One player teaches, the other learns, and somebody has given both the same gift code.</summary>
public sealed class MentorTests : IDisposable
{
    private readonly Neighbours town = new();

    public void Dispose() => town.Dispose();

    [Fact]
    public void One_becomes_the_others_student_and_both_get_their_rewards_once()
    {
        OpenApp("Ani", "Invite", "By what name");
        Write("Ani");
        town.See("Copy");
        town.Play("tap copy");
        // Ani's code has to be kept here, because the next OpenApp replaces her game with Budi's.
        var code = Clipboard.Text;

        OpenApp("Budi", "Invite", "By what name");
        Write("Budi");
        town.See("Copy");
        town.Play("tap Mentor");
        // By now UserReferal is Budi's, so this enters his own code, which must be refused.
        Write(ReferalManager.UserReferal!.CodeReferal);
        town.See("You can't be your own mentor. Nice try!");
        // Eight presses clear the refused code from the field before Ani's is typed. A code of
        // more than eight letters would leave some behind.
        for (var i = 0; i < 8; i++) town.Play("key backspace");
        Write(code);
        town.See("Hand In");
        // The bag does not hold the wanted items yet, so the first attempt must end in a refusal.
        town.Play("""
            tap "hand in"
            wait 1
            expect "I don't have what my mentor asked for yet."
            key enter
            wait 1
            """);
        HandInWithoutConnection();
        var money = GameData.money;
        for (var quest = 1; quest <= 5; quest++) HandIn();
        // Five quests at Rv 50 make 250. The experience must be exactly 25, so the attempt without
        // a connection may not have counted.
        Assert.Equal((money + 250, 25), (GameData.money, ReferalManager.UserReferal.MentorXP));
        Take("level 1", ItemEnum.MinumanEnergi, 3);

        OpenApp("Ani", "Invite", "Budi");
        TurnWithoutConnection();
        // The money is read again because GameData now holds Ani's game, not Budi's.
        money = GameData.money;
        town.Play("tap \"milestone 1\"");
        town.See("I got Rv 50!");
        town.Play("key enter");
        Assert.Equal(money + 50, GameData.money);
        Assert.False(Cell("milestone 1").CanClick);

        OpenApp("Budi", "Invite", "Copy");
        UserReferalColletion.UserStatus gone = new() { CodeReferal = ReferalManager.UserReferal!.CodeReferal, Rewards = [] };
        // This changes the mentor's record directly in the database. The filter finds Ani by her
        // code, and her list of students becomes one entry with Budi's code and no rewards, which
        // the app must report as the end of his time as a student. The game runs on while the
        // request is under way.
        var isGone = MongoHelper.UpdateOne(new RequestPipeline("UserReferal", UserReferalInitialize.Database)
        {
            filter = new() { ["CodeReferal"] = code }, update = RequestPipeline.Set(new() { ["ListStudent"] = new[] { gone } }),
        });
        while (!isGone.IsCompleted) town.Player.Wait(0.1f);
        town.Play("tap Mentor");
        town.See("You are no longer a student of your mentor Ani");
        town.Play("""
            key enter
            wait 1
            """);
        Write(code);
        // Having left does not clear the way back: the same mentor's code must be refused a second
        // time.
        town.See("You have already been this mentor's student.");
    }

    [Fact]
    public void A_gift_code_is_taken_once_and_leads_to_a_save()
    {
        // The code grants two things, which are announced one after the other: pet_7 shows up as
        // Gagah and sets HAVE_HORSE01, and the coupons add 7.
        File.WriteAllText(Path.Combine(town.Served, "gift-codes.json"),
            """{"GAGAH": {"RewardClaim": [{"Identifier": "pet_7", "Ammount": 1}, {"Identifier": "coupon", "Ammount": 7}]}}""");
        OpenApp("Ani", "Gift Code", "Claim");
        Write("GAGAH");
        town.See("Look what I got: Gagah!");
        town.Play("""
            key enter
            wait 1
            expect "I got 7 coupons!"
            key enter
            """);
        Assert.Equal((7, true), (GameData.coupon, GameData.HAVE_HORSE01));
        town.Player.Until(() => gameBase.instance?.PopUpObject is savegamePopup, "the list of slots", 30);
        // Each round gives the server 10 ms of real time and the game 0.02 s of its own, up to
        // about 5 s and 10 s in all. The loop ends without complaint if the game is still
        // connecting.
        for (var i = 0; i < 500 && GameData.connectingToServers; i++)
        {
            Thread.Sleep(10);
            town.Player.Wait(0.02f);
        }
        town.Player.Wait(1);
        town.Player.SaveInFirstSlot();

        // Ani goes on from the saved slot, so the rewards must have been saved, and the code must
        // still count as used after loading.
        town.Return("Ani");
        Assert.Equal((7, true), (GameData.coupon, GameData.HAVE_HORSE01));
        Open("Gift Code", "Claim");
        Write("GAGAH");
        town.See("This code doesn't work. A wrong letter, or used already?");
        Assert.Equal(7, GameData.coupon);
    }

    private void OpenApp(string player, string app, string sight)
    {
        town.Begin(player, sceneName.area01);
        Open(app, sight);
    }

    private void Open(string app, string sight)
    {
        // Talk that is still open is read to its end before the phone is brought up.
        new Habits(town.Player).ReadOn();
        town.Play($"""
            popup hapeMain
            wait 1
            tap "{app}"
            """);
        town.See(sight);
    }

    private void Write(string text) => town.Play($"""
        type "{text}"
        key enter
        """);

    /// <summary>Empties the bag, since a full one would bring up a notice in the middle of everything.</summary>
    private static void EmptyBag() => GameData.Backpack = BagSlot.Make(GameData.BACKPACK_SLOT, GameData.MAX_BACKPACK_SLOT);

    /// <summary>
    /// Puts exactly the wanted number of items into an emptied bag. A quest must already be loaded,
    /// so the Mentor page has to be open.
    /// </summary>
    private static MentorQuest GetReady()
    {
        var quest = QuestReferal.CurrentLoadedQuest!;
        EmptyBag();
        for (var i = 0; i < quest.Count; i++) DataLoader.addItem(quest.Item);
        return quest;
    }

    /// <summary>
    /// Tries to hand in while the line is cut. The quest cannot be done during the attempt but can
    /// be again afterwards, so failure costs the player nothing. The items are then removed, and
    /// HandIn starts without them.
    /// </summary>
    private void HandInWithoutConnection()
    {
        var quest = GetReady();
        town.Line.Cut(1, isHeard: false, staysCut: true);
        town.Play("tap \"hand in\"");
        Assert.False(quest.CanBeDone);
        town.See("Mentors and students meet online. There is no connection right now.");
        town.Play("key enter");
        town.Line.Mend();
        Assert.True(quest.CanBeDone);
        itemLibrary.removeFirstItems(quest.Item.libraryIndex, quest.Count);
    }

    /// <summary>A mentor who comes back to the list of his students sees how they stand now, or that this is not known.</summary>
    private void TurnWithoutConnection()
    {
        // The line stays cut until Mend is called, which must happen before the notice is closed,
        // because the list is then expected to load.
        town.Line.Cut(1, isHeard: false, staysCut: true);
        town.Play("""
            tap Mentor
            wait 1
            tap Students
            """);
        town.See("Try Again");
        town.Line.Mend();
        town.Play("key enter");
        town.See("Budi");
    }

    private void HandIn()
    {
        GetReady();
        town.Play("tap \"hand in\"");
        town.See("I got Rv 50!");
        town.Play("""
            key enter
            wait 1
            key enter
            wait 1
            """);
    }

    /// <summary>
    /// Takes a reward by its cell. The count is read after the bag is emptied, so the difference is
    /// the reward alone, and the cell must not be clickable a second time.
    /// </summary>
    private void Take(string cell, ItemEnum item, int count)
    {
        EmptyBag();
        var before = itemLibrary.getTotalItemCount(item);
        town.Play($"tap \"{cell}\"");
        town.See(TextLibrary.showText("tX_iGotItem", itemLibrary.GetItemName(item)));
        town.Play("key enter");
        Assert.Equal((before + count, false), (itemLibrary.getTotalItemCount(item), Cell(cell).CanClick));
    }

    /// <summary>
    /// Takes the last widget of that name in the current scene, and throws if there is none.
    /// </summary>
    private static Widget Cell(string name) => App.Scenes.Current!.Interface.All.Last(widget => widget.Name == name);
}
