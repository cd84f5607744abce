using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Apartments;

/// <summary>The player lives in room 1 and writes to room 2.</summary>
public sealed class MessageTests : ServedTest
{
    private const string Own = "1", Other = "2";
    private static readonly RequestPipeline messages = new("Messages", "Apartments"), rooms = new("Rooms", "Apartments");

    public MessageTests()
    {
        Finish(GameManager.Initialize());
        GameData.localApartments = [new() { _id = "own", RoomId = Own, Name = "Home" }];
        Build(GameData.localApartments[0]);
        Build(new() { _id = "other", RoomId = Other, Name = "Next door" });
        foreach (var welcome in (List<ApartmentMessage>)[.. List(Own), .. List(Other)]) Forget(welcome);
    }

    [Fact]
    public void Whatever_arrives_costs_one_note_and_arrives_once_whichever_request_is_lost()
    {
        var (notes, reports) = (0, 0);
        CutEachRequest(
            prepare: () =>
            {
                FillUp();
                List(Own, isSender: true).ForEach(Forget);
                (notes, reports) = (Notes, Finish(ApartmentMessageManager.getNoteReportAmount())!.Value);
            },
            act: () => Send("Hello"),
            check: when =>
            {
                Assert.Equal(5, notes);
                var arrived = List(Own, isSender: true).Count;
                Assert.Equal((notes - arrived, when), (Notes, when));
                // After a failure that was reported, the player tries again
                if (when != "nothing is cut") Assert.Equal((LetterResult.Sent, when), (Send("Hello"), when));
                var sent = List(Own, isSender: true).Count;
                Assert.Equal((notes - sent, reports, when), (Notes, Finish(ApartmentMessageManager.getNoteReportAmount()), when));
            });
    }

    [Fact]
    public void A_message_of_unknown_fate_is_not_sent_twice()
    {
        for (var request = 1; request < 20; request++)
        {
            FillUp();
            Line.Cut(request, isHeard: true);
            var first = Send($"Try {request}");
            Line.Mend();
            if (first != LetterResult.Sent) Assert.Equal(LetterResult.Sent, Send($"Try {request}"));
            Assert.Single(List(Other), letter => letter.Message == $"Try {request}");
            Assert.Equal(4, Notes);
        }
    }

    [Fact]
    public void Five_messages_a_day_can_be_sent()
    {
        for (var i = 0; i < 5; i++) Assert.Equal(LetterResult.Sent, Send($"{i}"));
        Assert.Equal(LetterResult.NoNotes, Send("more"));
        Assert.Equal((0, 5), (Notes, List(Other).Count));
        FillUp();
        Assert.Equal(LetterResult.Sent, Send("more"));
    }

    [Fact]
    public void The_server_fills_up_the_notes_once_a_day()
    {
        using var documents = new Documents(Path.Combine(App.Files.Folder, "notes"));
        var morning = new DateTime(2026, 3, 20, 8, 0, 0);
        int After(double hours)
        {
            NoteSupply.Renew("Apartments", documents, morning.AddHours(hours));
            return (int)documents.Get("Apartments/Notes", "player")!["noteAmount"]!;
        }

        NoteSupply.Renew("Apartments", documents, morning);
        documents.Put("Apartments/Notes", new() { ["_id"] = "player", ["noteAmount"] = 1 });
        Assert.Equal((1, 5), (After(15), After(17)));
    }

    [Theory]
    [InlineData("CAN_RECEIVE_MESSAGE"), InlineData("CAN_ENTERING_ROOM"), InlineData("rule"), InlineData("ban"), InlineData("own")]
    public void What_the_owner_allows_is_asked_when_the_message_is_sent(string obstacle)
    {
        var settings = new ApartmentSetting { CAN_RECEIVE_MESSAGE = obstacle != "CAN_RECEIVE_MESSAGE", CAN_ENTERING_ROOM = obstacle != "CAN_ENTERING_ROOM" };
        settings.LIST_FILTERED.Add(new() { ROOMID = Own, CAN_SEND_MESSAGE = true, CAN_ENTERING_ROOM = true });
        if (obstacle == "rule") settings.LIST_FILTERED.Add(new() { ROOMID = Own, CAN_ENTERING_ROOM = true });
        Change("other", new() { ["Settings"] = settings });
        if (obstacle == "ban") Change("own", new() { ["isHaveBan"] = true, ["BanExpiredDate"] = "" });
        Assert.Equal(obstacle == "ban" ? LetterResult.Banned : LetterResult.Refused, Send("Hello", obstacle == "own" ? Own : Other));
        Assert.Equal((5, 0), (Notes, List(Other).Count));
    }

    [Fact]
    public void The_first_reading_pays_once_and_only_when_it_is_stored() => CutEachRequest(
        prepare: () =>
        {
            Put($"{Guid.NewGuid()}", "Read me");
            GameData.coupon = 0;
        },
        act: () => Read(),
        check: when =>
        {
            Assert.Equal((when == "nothing is cut" ? 3 : 0, when), (GameData.coupon, when));
            Assert.Equal((when != "nothing is cut", when), (Finish(ApartmentMessageManager.checkHaveNewMessage()), when));
            Read();
            Read();
            Assert.Equal((3, when), (GameData.coupon, when));
            // The game was not saved
            GameData.coupon = 0;
            GameData.APARTMENT_LETTERS_PAID.RemoveAt(GameData.APARTMENT_LETTERS_PAID.Count - 1);
            Read();
            Read();
            Assert.Equal((3, when), (GameData.coupon, when));
        });

    [Fact]
    public void Each_side_removes_a_message_only_for_itself_and_hears_when_it_could_not()
    {
        Send("Hello");
        var letter = Assert.Single(List(Other));
        Line.Cut(1, isHeard: false);
        Assert.False(Finish(ApartmentMessageManager.updateMessageToDelete(letter, isSender: false)));
        Line.Mend();
        Assert.Single(List(Other));
        Assert.True(Finish(ApartmentMessageManager.updateMessageToDelete(letter, isSender: false)));
        Assert.Equal((0, 1), (List(Other).Count, List(Own, isSender: true).Count));
        Assert.True(Finish(ApartmentMessageManager.updateMessageToDelete(letter, isSender: true)));
        Assert.Empty(List(Own, isSender: true));
    }

    [Fact]
    public void A_report_arrives_once_and_costs_one_note()
    {
        var report = new ApartmentMessageReport { SenderId = Own, OffenderId = Other, Message = "*****", Reason = "Spam" };
        for (var request = 1; request < 10; request++)
        {
            Line.Cut(request, isHeard: true);
            Finish(ApartmentMessageManager.sendReportToAdmin(report));
            Line.Mend();
        }
        Assert.Equal(LetterResult.Sent, Finish(ApartmentMessageManager.sendReportToAdmin(report)));
        var stored = Assert.Single(Finish(MongoHelper.FindAll(new("Messages-report", "Apartments"))).Data!["documents"]!.AsArray())!;
        Assert.Equal(("1", "2", "Spam", ""), ($"{stored["SenderId"]}", $"{stored["OffenderId"]}", $"{stored["Reason"]}", $"{stored["AdminHandleStatus"]}"));
        Assert.Equal(29, Finish(ApartmentMessageManager.getNoteReportAmount()));
    }

    [Fact]
    public void A_malformed_message_hides_only_itself_and_markup_is_not_shown()
    {
        Put("1", "<color=red>Hi</color>\u202E you bastard in room 455");
        Finish(MongoHelper.InsertOne(messages with { document = new { _id = "2", DestinationRoomId = Own, isDeleted = "0" } }));
        Put("3", "Hi", sender: "<size=99>");
        Put("4", "Bye");
        Assert.Equal(["Hi you ******* in room 455", "Bye"], List(Own).Select(letter => letter.Message));
    }

    [Fact]
    public void The_list_shows_markup_that_arrived_in_pieces_as_text()
    {
        var letter = new ApartmentMessage { Message = ApartmentMessage.CleanMessage("<colo<color=red>r=red>a") };
        var row = new apartmentMessageButton(letter, isSent: false, 900, static () => { });
        Assert.Contains(row.Tree(), widget => widget.VisibleText == "<color=red>a");
    }

    [Fact]
    public void A_letter_tells_what_the_room_at_the_other_end_is_called()
    {
        Put("1", "Hi");
        Put("2", "Hi", sender: "999");
        Send("Hello");
        string[] Names(bool isSender) =>
            [.. Finish(ApartmentMessageManager.getMessagesWithNames(Own, isSender))!.Select(letter => letter.Neighbour)];
        Assert.Equal(["Next door", ""], Names(isSender: false));
        Assert.Equal(["Next door"], Names(isSender: true));
    }

    /// <summary>In the game's own stand-in everybody lives in room 1.</summary>
    [Fact]
    public void Who_brings_his_room_from_another_database_gets_a_number_and_letters_of_his_own()
    {
        Put("1", "For somebody else");
        var room = new Apartment { _id = "brought along", RoomId = Own, Name = "Home" };
        GameData.localApartments = [room];
        for (var i = 0; i < 2; i++)
        {
            // Several windows may ask at once
            var lists = Finish(Task.WhenAll(Enumerable.Range(0, 3).Select(_ => ApartmentMessageManager.GetOwn(isSender: false))));
            Assert.All(lists, letters => Assert.Equal((3, false), (letters!.Count, letters.Exists(letter => letter._id == "1"))));
            Assert.DoesNotContain(room.RoomId, (string[])[Own, Other]);
            // An older saved game
            room.RoomId = Own;
        }
        Line.Cut(1, isHeard: false);
        Assert.Null(Finish(ApartmentMessageManager.GetOwn(isSender: false)));
    }

    [Fact]
    public void Nobody_can_write_to_a_room_that_was_sold_until_its_owner_goes_on_with_an_older_game()
    {
        var (own, sold) = (GameData.localApartments[0], new Apartment { _id = "other", RoomId = Other, Name = "Next door" });
        for (var request = 1; request <= 3; request++)
        {
            GameData.localApartments = [sold];
            Finish(ApartmentManager.Save(sold));
            Line.Cut(request, isHeard: false);
            Assert.True(ApartmentManager.deleteApartment());
            Finish(AbandonedRooms.TakeBack());
            Line.Mend();
            GameData.localApartments = [own];
            Finish(AbandonedRooms.TakeBack());
            Assert.Equal(LetterResult.Refused, Send("Hello"));
        }
        GameData.localApartments = [sold];
        Assert.True(Finish(ApartmentManager.Settle(sold)) && GameData.APARTMENT_UNSENT);
    }

    [Fact]
    public void Residents_welcome_and_answer_once_in_the_language_of_the_room()
    {
        foreach (var language in Enum.GetValues<languageCode>())
        {
            var home = new Apartment { _id = $"home {language}", RoomId = $"{20 + (int)language}", Name = "Home", Language = (int)language };
            Build(home);
            Assert.Equal(3, List(home.RoomId).Count);
            GameData.localApartments = [home];
            FillUp();
            for (var door = 1; door <= 4; door++)
                Assert.Equal(LetterResult.Sent, Send("Hello", $"{(int)language + 1}0{door}", home.RoomId));
            Assert.Equal(LetterResult.Sent, Send("Again", $"{(int)language + 1}01", home.RoomId));
            var received = List(home.RoomId);
            Assert.Equal(7, received.Count);
            Assert.All(received, letter => Assert.True(letter.Message.Length < ApartmentMessage.LongestText && !letter.Message.Contains("**"), letter.Message));
        }
    }

    [Fact]
    public void Dates_are_written_as_other_games_read_them()
    {
        Assert.Equal("3/7/2024 09:05:00", DocumentFields.DateText(new(2024, 3, 7, 9, 5, 0)));
        Assert.Equal("3/7/2024 09:05:00.5000000", DocumentFields.DateText(new(2024, 3, 7, 9, 5, 0, 500)));
    }

    private int Notes => Finish(ApartmentMessageManager.getNoteAmount()) ?? -1;

    private LetterResult Send(string text, string to = Other, string from = Own) =>
        Finish(ApartmentMessageManager.sendNewMessagesToRoom(from, to, text));

    private List<ApartmentMessage> List(string room, bool isSender = false) =>
        Finish(ApartmentMessageManager.getMessagesForRoom(room, isSender)) ?? throw new InvalidOperationException("No answer");

    private void Read()
    {
        if (Finish(ApartmentMessageManager.getMessagesForRoom(Own, isSender: false))?.LastOrDefault() is { } letter)
            Finish(ApartmentMessageManager.updateMessageToRead(letter));
    }

    private void Put(string id, string text, string sender = Other) => Assert.True(Finish(MongoHelper.InsertOne(messages with
    {
        document = new ApartmentMessage { _id = id, SenderRoomId = sender, DestinationRoomId = Own, Message = text, CreatedDate = "3/7/2024 09:05:00" },
    })).Success);

    private void Forget(ApartmentMessage letter) => Finish(MongoHelper.DeleteOne(messages with { filter = new() { ["_id"] = letter._id } }));

    private void Build(Apartment room) => Assert.True(Finish(MongoHelper.InsertOne(rooms with { document = room })).Success);

    private void Change(string id, Dictionary<string, object?> members) =>
        Finish(MongoHelper.UpdateOne(rooms with { filter = new() { ["_id"] = id }, update = RequestPipeline.Set(members) }));

    /// <summary>The server fills up the notes when it has not done so on that day.</summary>
    private void FillUp()
    {
        var notes = new RequestPipeline("Notes", "Apartments", filter: new() { ["_id"] = SYSTEM.User.ID });
        Finish(ApartmentMessageManager.getNoteAmount());
        Finish(MongoHelper.UpdateOne(notes with { update = RequestPipeline.Set(new() { ["noteAmount"] = 5 }) }));
    }
}
