using System.Text.Json.Nodes;
using CoreGame;

namespace Tirovan.Tests.Apartments;

public sealed class ApartmentManagerTests : ServedTest
{
    private static readonly RequestPipeline rooms = new("Rooms", "Apartments");

    [Fact]
    public void Whoever_buys_a_room_has_paid_and_whoever_has_not_paid_has_none_whichever_request_is_lost() => CutEachRequest(
        prepare: () => (GameData.localApartments, GameData.onlineApartmentsReferences) = ([], []),
        act: () =>
        {
            Enrich();
            Finish(ApartmentManager.createNewOnlineApartment("Kamar"));
            Host.Run(0.1f);
        },
        check: when =>
        {
            Finish(AbandonedRooms.TakeBack());
            var own = GameData.localApartments.SingleOrDefault();
            Assert.True(own == null == (when != "nothing is cut"), when);
            Assert.Equal(own == null ? (75000, 3, 1) : (0, 0, 0), Purse);
            Assert.Equal(own == null ? [] : [own._id], PlayersRooms());
            Assert.Equal(own == null ? 0 : 10, GameData.onlineApartmentsReferences.Count);
            Forget();
        });

    [Fact]
    public void Who_leaves_the_counter_or_spends_the_money_meanwhile_buys_nothing()
    {
        Enrich();
        using var leaving = new CancellationTokenSource();
        var buying = ApartmentManager.createNewOnlineApartment("Kamar", leaving.Token);
        leaving.Cancel();
        Assert.False(Finish(buying).Success);
        buying = ApartmentManager.createNewOnlineApartment("Kamar");
        GameData.money--;
        Assert.False(Finish(buying).Success);
        Finish(AbandonedRooms.TakeBack());
        Assert.Equal((74999, 3, 1), Purse);
        Assert.Empty(GameData.localApartments);
        Assert.Empty(PlayersRooms());
    }

    [Fact]
    public void A_changed_room_arrives_sooner_or_later_and_leaves_a_ban_alone() => CutEachRequest(
        prepare: () =>
        {
            Forget();
            GameData.localApartments = [];
            Enrich();
            Assert.True(Finish(ApartmentManager.createNewOnlineApartment("Kamar")).Success);
            var ban = RequestPipeline.Set(new() { ["isHaveBan"] = true, ["BanExpiredDate"] = "soon" });
            Finish(MongoHelper.UpdateOne(rooms with { filter = new() { ["_id"] = GameData.localApartments[0]._id }, update = ban }));
        },
        act: () =>
        {
            GameData.localApartments[0].Furnitures.Add(new() { itemId = 20, positionX = 1.5f });
            Finish(ApartmentManager.Save(GameData.localApartments[0]));
        },
        check: when =>
        {
            Assert.True(GameData.APARTMENT_UNSENT == (when != "nothing is cut"), when);
            ApartmentManager.SendWhatIsLeft();
            for (var i = 0; i < 500 && GameData.APARTMENT_UNSENT; i++) Finish(Task.Delay(1));
            var stored = Finish(ApartmentManager.getApartment(GameData.localApartments[0].RoomId)).Data!;
            Assert.Equal((1.5f, true, "soon"), (Assert.Single(stored.Furnitures).positionX, stored.isHaveBan, stored.BanExpiredDate));
            Assert.True(GameData.localApartments[0].isHaveBan);
        });

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_room_that_the_database_has_lost_is_put_back_beside_whoever_has_its_number_now(bool isNumberTaken)
    {
        Enrich();
        Finish(ApartmentManager.createNewOnlineApartment("Kamar"));
        var (own, number) = (GameData.localApartments[0], GameData.localApartments[0].RoomId);
        Finish(MongoHelper.DeleteOne(rooms with { filter = new() { ["_id"] = own._id } }));
        if (isNumberTaken) Finish(MongoHelper.InsertOne(rooms with { document = new Apartment { _id = "neighbour", RoomId = number } }));

        Assert.True(Finish(ApartmentManager.Save(own)));
        Assert.Equal(!isNumberTaken, own.RoomId == number);
        Assert.Equal(own._id, Finish(ApartmentManager.getApartment(own.RoomId)).Data!._id);
    }

    [Fact]
    public void Favourites_have_one_entry_for_each_place_also_when_one_cannot_be_read()
    {
        GameData.onlineApartmentsReferences = [new() { roomId = "101" }, new(), new() { roomId = "99" }, new() { roomId = "102" }];
        Finish(MongoHelper.InsertOne(rooms with { document = new { RoomId = "99", Name = "No language" } }));
        Assert.Equal(["101", "", "", "102"], Finish(ApartmentManager.getAllApartmentByReference()).Select(room => room.RoomId));
        Assert.Equal<(bool?, bool?)>((true, false), (Finish(ApartmentManager.checkRoomExist("101")), Finish(ApartmentManager.checkRoomExist("5"))));
    }

    [Fact]
    public void A_silent_database_is_not_asked_for_every_favourite()
    {
        GameData.onlineApartmentsReferences = [new() { roomId = "101" }, new() { roomId = "102" }, new() { roomId = "103" }];
        Line.Cut(2, isHeard: false, staysCut: true);
        Assert.Equal(["101", "", ""], Finish(ApartmentManager.getAllApartmentByReference()).Select(room => room.RoomId));
        Assert.Equal(2, Line.Requests);
    }

    [Fact]
    public void A_random_room_is_one_whose_owner_speaks_the_players_language()
    {
        foreach (var language in Enum.GetValues<languageCode>())
        {
            GameData.language = (int)language;
            Assert.Equal((int)language, Finish(ApartmentManager.getRandomApartment()).Data!.Language);
        }
    }

    [Fact]
    public void Value_and_income_go_by_what_stands_in_the_room()
    {
        Assert.Equal((0, 0, false), (ApartmentManager.calculateApartmentAsset(), ApartmentManager.getApartmentRevenue(), ApartmentManager.deleteApartment()));
        var catalogue = itemLibrary.instance.ReferenceApartmentItemList;
        var paw = Array.Find(catalogue, item => item.buyPrice == 100)!;
        GameData.localApartments = [new()];
        Assert.Equal((22500, 1500), (ApartmentManager.calculateApartmentAsset(), ApartmentManager.getApartmentRevenue()));
        GameData.localApartments[0].Furnitures = [.. Enumerable.Repeat(new ApartmentItems { itemId = paw.libraryIndex }, 6)];
        // In single precision three tenths of 100 are a little more than 30
        Assert.Equal((22500 + 6 * 31, 1500 + 5 * paw.itemValue), (ApartmentManager.calculateApartmentAsset(), ApartmentManager.getApartmentRevenue()));
        Assert.True(ApartmentManager.getAnyItemReachLimit().IsReached);
        Assert.True(ApartmentManager.deleteApartment());
        Assert.Empty(GameData.localApartments);
    }

    [Theory]
    [InlineData("""{"document": {}}""", null)]
    [InlineData("""{"documents": []}""", null)]
    [InlineData("""{"document": {"RoomId": 7, "Name": "a", "Language": "2", "isHaveBan": "True"}}""", "7 a 2 True")]
    [InlineData("""{"documents": [{"RoomId": "7", "Name": "<color=red>a\n", "Language": 2, "BanExpiredDate": "x"}]}""", "7 a 2 False")]
    [InlineData("""{"document": {"RoomId": "7", "Name": "a"}}""", null)]
    [InlineData("""{"document": {"RoomId": "<size=99>7", "Name": "a", "Language": 2}}""", null)]
    [InlineData("""{"document": {"RoomId": "7", "Name": "a", "Language": 2, "Settings": {"CAN_RECEIVE_MESSAGE": true, "CAN_ENTERING_ROOM": true}}}""", null)]
    [InlineData("""{"document": {"RoomId": "7", "Name": "a", "Language": 2, "Furnitures": [{"itemId": 1, "positionX": 1, "positionY": 1}]}}""", null)]
    [InlineData("""{"document": {"RoomId": "7", "Name": "a", "Language": 2, "Furnitures": [{"itemId": 1, "positionX": "NaN", "positionY": 1, "rotation": 0}]}}""", null)]
    [InlineData("""{"document": {"RoomId": "7", "Name": "a", "Language": 2, "Flooring": [["1;2"], 5]}}""", null)]
    [InlineData("""{"document": {"RoomId": "7", "Name": "a", "Language": 2, "Flooring": [["newer", "004"]]}}""", "7 a 2 False")]
    [InlineData("not json", null)]
    public void A_document_is_a_whole_room_or_none(string reply, string? room)
    {
        var read = ApartmentManager.deserializeApartment(reply);
        Assert.Equal(room, read == null ? null : $"{read.RoomId} {read.Name} {read.Language} {read.isHaveBan}");
        Assert.Equal("", read?.BanExpiredDate ?? "");
    }

    [Fact]
    public void Every_resident_lives_in_a_room_that_can_be_built()
    {
        var file = SceneFile.Load("inside_apartment");
        Assert.Equal(file.Bounds, TownRooms.Ground);
        Faults.None(
            from door in Enumerable.Range(0, 6)
            let room = ApartmentManager.deserializeApartment(new JsonObject { ["document"] = TownRooms.Write(0, door) })!
            let plan = new RoomPlan(room, file)
            from piece in room.Furnitures
            where !plan.Fits(piece)
            select $"{room.Name}: {itemLibrary.instance.ReferenceApartmentItemList[piece.itemId].icon} at {piece.positionX}, {piece.positionY}");
    }

    private static (int, int, int) Purse => (GameData.money, itemLibrary.getTotalItemCount(ItemEnum.friendshipToken),
        itemLibrary.getTotalItemCount(ItemEnum.GoldenFriendshipToken));

    private static void Enrich()
    {
        GameData.money = GameData.APARTMENT_BUILT_COST[0];
        (GameData.INVENTORY_ITEM[(int)ItemEnum.friendshipToken], GameData.INVENTORY_ITEM[(int)ItemEnum.GoldenFriendshipToken]) = (3, 1);
    }

    private string[] PlayersRooms() =>
    [
        .. Finish(MongoHelper.FindAll(rooms)).Data!["documents"]!.AsArray().Select(room => $"{room!["_id"]}").Where(id => !id.StartsWith("town-")),
    ];

    private void Forget()
    {
        foreach (var id in PlayersRooms()) Finish(MongoHelper.DeleteOne(rooms with { filter = new() { ["_id"] = id } }));
    }
}
