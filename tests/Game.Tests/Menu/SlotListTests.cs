/*
 * Checks the slot lists of the main menu: what a card says about its slot, and what a tap on it
 * loads, deletes or hands on. Tests fill slots through saveHelper, call Start to bring up the
 * menu, tap the cards and read them with TextsOf. GameData is the state that both sides share, so
 * values are reset or overwritten between saving and loading; otherwise the old ones would pass
 * for loaded ones. Online tests put PlayedAccounts in place before they save.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Menu;

public sealed class SlotListTests : MenuTest
{
    private void Save(int slot) => Finish(saveHelper.savingData(slot, toLocalSave: true));

    /// <summary>
    /// Takes the last widget of that name and returns the visible texts of its whole tree, in tree
    /// order. Widgets without a text give null, which OfType leaves out.
    /// </summary>
    private static string[] TextsOf(string card)
    {
        var all = App.Scenes.Current!.Interface.All.Last(widget => widget.Name == card).Tree();
        return [.. all.Select(widget => widget.VisibleText).OfType<string>()];
    }

    [Fact]
    public void A_slot_tells_what_it_holds_and_goes_on_where_it_was_saved()
    {
        (GameData.saveTitle, GameData.playerName, GameData.money, GameData.COMMUNICATION_SKILL) = ("First week", "Budi", 1250, 7);
        GameData.cachedLastSceneSaved = "area03";
        Save(3);
        // Sixteen characters of an ISO time reach as far as the minutes, which is what the card
        // shows.
        var time = GameData.SaveTime.Replace('T', ' ')[..16];
        // Empties the running game, so that the title, the name and the money below can only come
        // from the slot.
        GameData.Reset();
        Start();
        Tap("Load Game");
        Assert.Equal(["4", "First week", "Name : Budi", "Money : 1,250", time, "January 2 Yr. 1", "5", "0", "0", "0"], TextsOf("slot 4"));
        Assert.Equal(["5", "-EMPTY-"], TextsOf("slot 5"));

        Tap("slot 4");
        // One tap is enough to load a game, so this second one must do no harm to what the first
        // has begun.
        Tap("slot 4");
        // Waiting for the loader to appear has to come first. The next condition is already true
        // in the menu and would end at once.
        Until(() => App.Scenes.Current!.Name == "dataLoader");
        Until(() => App.Scenes.Current!.Name != "dataLoader");
        Assert.Equal(("area03", 1250, "Budi"), (App.Scenes.Current!.Name, GameData.money, GameData.playerName));
    }

    [Fact]
    public void Enter_begins_a_game_for_a_newcomer_and_leads_everybody_else_to_the_last_one_saved()
    {
        Start();
        App.Input.KeyDown(Key.Enter);
        Assert.Equal("newGame", Open);

        // The last slot saved is neither the highest nor the lowest, so only the time of saving
        // can lead to slot 2.
        foreach (var slot in (int[])[0, 5, 2])
        {
            Host.Run(2);
            Save(slot);
        }
        App.Scenes.Load("mainMenu");
        // The first Enter leads to the list and the second loads the slot that is marked there.
        for (var i = 0; i < 2; i++)
        {
            Host.Run(0.5f);
            App.Input.KeyDown(Key.Enter);
        }
        Assert.Equal("_2", Assert.IsType<gameSavePacket>(GameData.passedData).prefix);
    }

    [Fact]
    public void Online_slots_come_when_they_answer_and_some_after_a_login()
    {
        using var online = new PlayedAccounts();
        (GameData.saveTitle, GameData.money) = ("Far away", 88);
        Finish(saveHelper.savingData(6, toLocalSave: false, isFbID: true));
        Finish(saveHelper.savingData(1, toLocalSave: false));
        // Set before the list opens, so that its downloads hang and the cards show what they say
        // while waiting. Uploads do not wait for it.
        online.IsSilent = true;
        Start();
        Tap("load game");
        Tap("Online");
        // A slot cannot be opened either while only its summary is known
        foreach (var slot in (int[])[1, 2]) Assert.Equal([$"{slot}", "-LOADING DATA-"], TextsOf($"online {slot}"));
        online.IsSilent = false;
        Finish(Wait.Until(() => TextsOf("online 1").Contains("-EMPTY-"), 10));
        Assert.Equal(["1", "-EMPTY-"], TextsOf("online 1"));
        Assert.Equal(["7", "Click to sign in and use this slot."], TextsOf("online 7"));

        Tap("online 7");
        // The first tap on this card only logs in, with the id that PlayedAccounts hands out. The
        // second one loads the game.
        Assert.Contains("ID FB: 4711", TextsOf("online 7"));
        // Wiped so that the 88 below must have come from the slot.
        GameData.money = 0;
        Tap("online 7");
        Until(() => DataLoader.dataAdjusted);
        Assert.Equal(88, GameData.money);
    }

    [Theory]
    [InlineData(false, "This slot needs an online account."), InlineData(true, "-EMPTY-")]
    public void Online_slots_say_what_they_need(bool hasService, string first)
    {
        // Without a service this is null, which a using declaration accepts. With one, saves are
        // available but no login is offered, so slot 8 is refused in both cases.
        using var online = hasService ? new PlayedAccounts { IsOffered = false } : null;
        Start();
        Tap("load game");
        Tap("Online");
        Assert.Equal(["1", first], TextsOf("online 1"));
        Assert.Equal(["8", "This slot needs a connection and a sign-in."], TextsOf("online 8"));
    }

    [Fact]
    public void A_deleted_game_is_asked_for_twice_and_never_loaded()
    {
        Save(0);
        Save(saveHelper.AutoSaveSlot);
        Start();
        Tap("Load Game");
        // The automatic save has a game in it, and yet its card shows no button to delete it.
        Assert.DoesNotContain(App.Scenes.Current!.Interface.All, widget => widget is { Name: "delete slot 10", IsOnScreen: true });
        Tap("delete slot 1");
        Assert.Contains("Delete the game saved in slot 1 Offline", Seen);
        Tap("Cancel");
        Assert.True(SlotFiles.Exists(0));

        Tap("delete slot 1");
        // A double click answers only the first question
        Tap("OK", twice: true);
        // The second half of the double click has not reached the second question, so the game is
        // still there.
        Assert.True(SlotFiles.Exists(0));
        Tap("OK");
        Assert.Contains("The saved game was deleted.", Seen);
        Tap("OK");
        Assert.Equal(["1", "-EMPTY-"], TextsOf("slot 1"));
        // No slot was handed on for loading at any point on the way.
        Assert.Equal((null, -1), (GameData.passedData, GameData.offlineSaveToUse));
    }

    [Fact]
    public void A_finished_game_gives_skills_and_things_to_the_next_but_few_clothes()
    {
        (GameData.GAME_END, GameData.LUCK, GameData.LUCK_XP, GameData.coupon) = (true, 3, 200, 12);
        GameData.Backpack[0] = new((int)ItemEnum.Roti, 4);
        (GameData.REFRIGATOR_ITEM[5], GameData.REFRIGATOR_ITEM_LOCKED[5]) = (2, 3);
        // Of these two only KokoUngu is carried over. The normal clothes are there as well,
        // although they are not set here.
        foreach (var owned in (costume[])[costume.KokoUngu, costume.Batik]) GameData.OWNED_COSTUME[(int)owned] = 1;
        Save(2);
        GameData.Reset();
        Start();
        Tap("new game plus");
        Tap("slot 3");
        var packet = Assert.IsType<newgamePacket>(GameData.passedData);
        // The refrigerator passes on the free and the locked pieces as one number: 2 + 3 = 5.
        Assert.Equal((3, 200, 12, 5), (packet.LUCK, packet.LUCK_XP, packet.COUPON, packet.REFRIGATOR_ITEM[5]));
        Assert.Equal(new((int)ItemEnum.Roti, 4), packet.Backpack[0]);
        int Owned(costume one) => packet.OWNED_COSTUME[(int)one];
        Assert.Equal((1, 1, 0), (Owned(costume.normal), Owned(costume.KokoUngu), Owned(costume.Batik)));
        GameData.GAME_END = false;
    }
}
