/*
 * Lets Ani and Budi write letters between their rooms and checks the masking of rude words, the
 * reward, reporting, answering, blocking and broken connections. Both live in one Neighbours town:
 * MoveIn begins a player, Return changes back to one, and GameData then describes whoever is
 * playing. Input goes as short scripts to town.Play. Pause moves real time and game time on
 * together, and Await, Answer and Open wait by repeating it.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Two players of one served stand-in write to each other, until one has had enough.</summary>
public sealed class LetterTests : IDisposable
{
    private readonly Neighbours town = new();

    public void Dispose() => town.Dispose();

    [Fact]
    public void One_writes_is_reported_answered_and_blocked()
    {
        var ani = MoveIn("Ani");
        // Budi moves in last, so he is the one playing when the first letter is written.
        var budi = MoveIn("Budi");
        VisitAndWriteTo(ani, "Kamar Ani", "I <3 it bastard");

        town.Return("Ani");
        town.GoHome();
        town.Play("key n");
        // The seven letters of the rude word become seven stars, while the "<3" must come through
        // unchanged.
        town.See("I <3 it *******");
        var coupons = GameData.coupon;
        town.Play("tap \"I <3 it *******\"");
        // The reward is awaited, since it need not be there at the moment of the tap.
        town.Player.Until(() => GameData.coupon == coupons + GameData.READING_MESSAGE_COUPON_REWARD, "the reward", 1000);
        town.Play("""
            wait 0.5
            tap report
            wait 0.5
            tap "Rude language"
            tap yes
            wait 0.5
            tap yes
            """);
        town.See("We'll look into it");
        town.Play("""
            key Enter
            wait 1
            tap visit
            """);
        town.See($"Kamar Budi (ID:{budi})");
        Write("It is only a floor");

        town.GoHome();
        town.Play($"""
            key o
            wait 0.5
            tap "new rule"
            wait 0.5
            type {budi}
            tap "May enter"
            tap yes
            """);
        town.See($"ID : {budi}");
        town.Play("key Escape");
        // The rule must have left this player before the change to Budi, or he might still meet
        // the old one.
        town.Player.Until(() => !GameData.APARTMENT_UNSENT, "the new rule at the server", 1000);

        town.Return("Budi");
        town.GoHome();
        town.Play("key n");
        town.See("It is only a floor");
        town.Play("key Escape");
        new Habits(town.Player).GoTo(nameof(sceneName.inside_lobby));
        town.Visit(ani);
        town.See("Kamar Ani");
        town.Play("key n");
        // The rule lets Budi into the room, as its name shows, and refuses only his letters.
        town.See("The owner isn't receiving messages.");
    }

    /// <summary>The writer tries again when he is told that it failed; the reader opens what still counts as new.</summary>
    [Fact]
    public void Wherever_the_line_breaks_each_letter_arrives_once_costs_one_note_and_is_rewarded_once()
    {
        var ani = MoveIn("Ani");
        MoveIn("Budi");
        new Habits(town.Player).GoTo(nameof(sceneName.inside_lobby));
        town.Visit(ani);
        town.See("Kamar Ani");
        List<string> sent = [];
        // Goes through both kinds of cut, each at request 1, 2, 3 and so on. If sending takes 7
        // requests, cuts 1 to 7 are met; the eighth letter goes through uncut, which makes wasCut
        // false and ends the inner loop.
        foreach (var isHeard in (bool[])[false, true])
            for (var (request, wasCut) = (1, true); wasCut; request++)
            {
                sent.Add($"{request} {(isHeard ? "heard" : "lost")}");
                // Each letter starts from 5 notes, so the 4 expected below means exactly one was
                // spent, even after a second try.
                FillUpNotes();
                Send(sent[^1], () => town.Line.Cut(request, isHeard));
                var hasFailed = Await("on its way", "No answer") == "No answer";
                wasCut = town.Line.Requests >= request;
                // The line is mended before the second try and before the notes are counted, as
                // both need requests of their own.
                town.Line.Mend();
                town.Play("key Enter");
                town.Player.Wait(1);
                if (hasFailed)
                {
                    // Only confirms again without typing, so the form must have kept the text.
                    Confirm();
                    town.See("on its way");
                    town.Play("key Enter");
                    town.Player.Wait(1);
                }
                // The letter's text stands on both sides, so a failure names the cut that caused
                // it.
                Assert.Equal((4, sent[^1]), (Answer(ApartmentMessageManager.getNoteAmount()), sent[^1]));
            }

        // Guards against loops that end too early. Each kind of cut adds one uncut letter, so more
        // than 12 letters means at least 11 real cuts.
        Assert.True(sent.Count > 12, "Sending takes more requests than that");

        town.Return("Ani");
        town.GoHome();
        var coupons = GameData.coupon;
        town.Play("key n");
        town.See(sent[0]);
        foreach (var isHeard in (bool[])[false, true])
        {
            // Cuts the first request after the tap, for letter 0 unheard and for letter 1 heard.
            // Neither may change the coupons yet.
            Open(sent[isHeard ? 1 : 0], () => town.Line.Cut(1, isHeard));
            Assert.Equal(coupons, GameData.coupon);
            town.Line.Mend();
        }
        // The first round earns three rewards. The second opens the same letters against the same
        // total, so reading again must earn nothing.
        for (var round = 0; round < 2; round++)
        {
            foreach (var letter in sent.Take(3)) Open(letter);
            var rewarded = coupons + 3 * GameData.READING_MESSAGE_COUPON_REWARD;
            for (var i = 0; i < 1000 && GameData.coupon < rewarded; i++) Pause();
            Assert.Equal(rewarded, GameData.coupon);
        }
        var received = Answer(ApartmentMessageManager.getMessagesForRoom(ani, isSender: false))!.Select(letter => letter.Message);
        // Compares order and number too, so a letter that arrived twice or not at all fails here.
        Assert.Equal(sent, received.Where(text => text.EndsWith("heard") || text.EndsWith("lost")));
    }

    /// <summary>
    /// Opens a letter and closes it again. The preparation runs once the letter is visible, so a
    /// cut applies to the requests that follow the tap.
    /// </summary>
    private void Open(string letter, Action? prepared = null)
    {
        town.See(letter);
        prepared?.Invoke();
        var requests = town.Line.Requests;
        town.Play($"tap \"{letter}\"");
        // Waits at most 40 pauses for a request, because opening a letter need not cause one. Five
        // more pauses leave time for the answer.
        for (var i = 0; i < 40 && town.Line.Requests == requests; i++) Pause();
        for (var i = 0; i < 5; i++) Pause();
        town.Play("""
            key Escape
            wait 1
            """);
    }

    private void Pause()
    {
        // The sleep gives work outside the game real time, and the wait lets the game take it up.
        // A limit of 1000 pauses is thus at least 10 real seconds and 100 in the game.
        Thread.Sleep(10);
        town.Player.Wait(0.1f);
    }

    /// <summary>Waits for the first of these texts that can be read, and returns it.</summary>
    private string Await(params string[] texts)
    {
        // Looks before the first pause, and prefers the earlier text when several can be read.
        for (var i = 0; i < 1000; i++, Pause())
            if (texts.FirstOrDefault(town.Sees) is { } seen) return seen;
        throw new TimeoutException($"Neither of {string.Join(", ", texts)}");
    }

    /// <summary>
    /// Keeps the game running while the task is under way, instead of blocking on it at once.
    /// </summary>
    private T Answer<T>(Task<T> asked)
    {
        for (var i = 0; i < 1000 && !asked.IsCompleted; i++) Pause();
        return asked.Result;
    }

    /// <summary>
    /// Sets the amount in the database itself, under the player's own id, so that the long series
    /// of letters does not run out of notes for the day.
    /// </summary>
    private void FillUpNotes()
    {
        Answer(ApartmentMessageManager.getNoteAmount());
        Answer(MongoHelper.UpdateOne(new("Notes", "Apartments", filter: new() { ["_id"] = App.Preferences.Get("default.userId") },
            update: RequestPipeline.Set(new() { ["noteAmount"] = 5 }))));
    }

    private string MoveIn(string name)
    {
        town.Begin(name, sceneName.inside_lobby);
        town.BuyRoom($"Kamar {name}");
        // Single throws unless the player has exactly one room.
        return GameData.localApartments.Single().RoomId;
    }

    private void VisitAndWriteTo(string room, string name, string text)
    {
        new Habits(town.Player).GoTo(nameof(sceneName.inside_lobby));
        town.Visit(room);
        town.See(name);
        Write(text);
    }

    private void Write(string text)
    {
        Send(text);
        town.See("on its way");
        town.Play("key Enter");
        town.Player.Wait(1);
    }

    /// <summary>
    /// Returns without waiting for the outcome, which is left to the caller. The preparation runs
    /// after typing, so the requests counted are those of the sending.
    /// </summary>
    private void Send(string text, Action? prepared = null)
    {
        town.Play("key n");
        town.See("Messages left today");
        town.Play($"type \"{text}\"");
        prepared?.Invoke();
        Confirm();
    }

    private void Confirm() => town.Play("""
        tap send
        wait 0.5
        tap yes
        """);
}
