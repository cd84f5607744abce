/*
 * Opens the apartment and lobby scenes on prepared GameData and checks what is shown, owned and
 * kept. The scene finds its room through GameData, so each scene test fills that first, then opens
 * the scene and runs frames until the room is there. Apartment_OthersRoomID decides between a
 * visit and the player's own room, and the tests that set it clear it again at the end. The last
 * test needs no scene and only checks how a position snaps to the grid.
 */
using System.Numerics;
using CoreGame;
using CoreGame.Locations;
using Tirovan.Engine;

namespace Tirovan.Tests.Apartments;

/// <summary>Who sees what in an apartment, and what becomes of a room that is damaged or cannot be had.</summary>
public sealed class RoomSceneTests : SceneTest
{
    /// <summary>
    /// Keeps the order of these two names and ignores other widgets, so the result can be compared
    /// with an expected list directly.
    /// </summary>
    private static string[] Tools => [.. new[] { "furnish", "saveOthersApartment" }
        .Where(name => App.Scenes.Current!.Interface.All.Any(widget => widget.Name == name && widget.IsOnScreen))];

    /// <summary>
    /// A scene without a furniture node counts as one with nothing in it.
    /// </summary>
    private static IEnumerable<Entity> Shown => App.Scenes.Current!.Find("/furniture")?.Children ?? [];

    /// <summary>
    /// The player's own room is empty here, so furniture on show proves that room 101 was loaded
    /// instead. The save button needs both a visit and a room of one's own; a visitor without a
    /// room gets neither button.
    /// </summary>
    [Theory]
    [InlineData(true, "", "furnish")]
    [InlineData(true, "101", "saveOthersApartment")]
    [InlineData(false, "101", "")]
    public void Who_owns_a_room_furnishes_his_own_and_remembers_others(bool ownsRoom, string visits, string tools)
    {
        if (ownsRoom) GameData.localApartments = [SampleRoom.Empty];
        GameData.Apartment_OthersRoomID = visits;
        Open(nameof(inside_apartment));
        Until(() => inside_apartment.instance!.currentApartment != null);
        Host.Run(0.1f);
        Assert.Equal(tools.Split(' ', StringSplitOptions.RemoveEmptyEntries), Tools);
        Assert.Equal(visits.Length > 0, Shown.Any());
        GameData.Apartment_OthersRoomID = "";
    }

    /// <summary>The letter N opens the message; beside its text field it must not close it.</summary>
    [Fact]
    public void A_message_to_a_neighbour_is_not_lost_by_writing_on()
    {
        (GameData.localApartments, GameData.Apartment_OthersRoomID) = ([SampleRoom.Empty], "101");
        Open(nameof(inside_apartment));
        Until(() => inside_apartment.instance!.currentApartment != null);
        foreach (var key in (Key[])[Key.N, Key.Down, Key.N])
        {
            Hold(key);
            // A full second after each key lets the popup finish opening, or closing, before the
            // next key and the final check.
            Host.Run(1);
        }
        Assert.Equal(nameof(popupName.apartmentMessagePopup), Popup);
        GameData.Apartment_OthersRoomID = "";
    }

    [Theory]
    [InlineData("")]
    [InlineData("no such room")]
    public void Without_a_room_one_is_back_in_the_lobby(string visits)
    {
        // Neither case gives the player a room of his own: one names no room to visit, the other a
        // number that leads to none. No currentApartment can be waited for, so the test waits for
        // the lobby.
        GameData.Apartment_OthersRoomID = visits;
        App.Scenes.Load(nameof(inside_apartment));
        Host.Frame();
        UntilIn(nameof(sceneName.inside_lobby));
        GameData.Apartment_OthersRoomID = "";
    }

    /// <summary>
    /// Six pieces go in and must split three ways: the two unknown ids stay in the list without
    /// being shown, one sofa stays and is shown, and three sofas move to the inventory. The
    /// unreadable floor and wall entries only have to let the scene open.
    /// </summary>
    [Fact]
    public void What_cannot_be_shown_hides_only_itself_and_what_stands_in_the_door_is_put_away()
    {
        var sofa = SampleRoom.Item("Sofa").libraryIndex;
        GameData.localApartments = [SampleRoom.Empty];
        var room = GameData.localApartments[0];
        (room.Flooring, room.Wallpaper) = ([["abc", "999", "003"], [], ["-4"]], [["003"]]);
        room.Furnitures =
        [
            new() { itemId = 5000 }, new() { itemId = -1 }, new() { itemId = sofa, positionX = 4, positionY = 1, rotation = 77 },
            new() { itemId = sofa, positionX = 0.5f, positionY = -2 }, new() { itemId = sofa, positionX = 400 },
            new() { itemId = sofa, positionX = float.NaN },
        ];
        Open(nameof(inside_apartment));
        Assert.Single(Shown);
        Assert.Equal(3, GameData.APARTMENT_INVENTORY[sofa]);
        Assert.Equal([5000, -1, sofa], room.Furnitures.Select(piece => piece.itemId));
    }

    [Fact]
    public void A_room_that_is_only_known_by_its_number_is_replaced_by_what_the_database_has()
    {
        // Only the two ids are set, so a name and furniture can come from nowhere but the
        // database.
        GameData.localApartments = [new() { _id = "mine", RoomId = "103" }];
        Open(nameof(inside_apartment));
        Until(() => inside_apartment.instance!.currentApartment != null);
        // The list must hold the very object that the scene shows, not an equal one, or changes
        // made in the scene would miss the player's data.
        Assert.Same(GameData.localApartments[0], inside_apartment.instance!.currentApartment);
        Assert.NotEmpty(GameData.localApartments[0].Name);
        Assert.NotEmpty(GameData.localApartments[0].Furnitures);
    }

    /// <summary>Earlier versions sold rooms whose names had only signs that the database uses for itself.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_room_without_a_name_can_be_entered_and_keeps_what_is_only_here(bool isUnsent)
    {
        Assert.Equal("", ApartmentManager.CleanName("$ $$"));
        var room = SampleRoom.Empty;
        (room._id, room.RoomId, room.Name) = ("nameless", "4711", "");
        // The insert has to finish before the sofa is added. The stored room is then empty and the
        // local one is not, so the number of pieces tells at the end which of them was kept: the
        // local one if it is unsent, else the stored one.
        Finish(MongoHelper.InsertOne(new("Rooms", "Apartments") { document = room }));
        room.Furnitures.Add(new() { itemId = SampleRoom.Item("Sofa").libraryIndex, positionX = 4, positionY = 1 });
        (GameData.localApartments, GameData.APARTMENT_UNSENT) = ([room], isUnsent);
        Open(nameof(inside_apartment));
        Until(() => inside_apartment.instance?.currentApartment != null);
        Assert.Equal(isUnsent, GameData.localApartments[0].Furnitures.Count > 0);
    }

    [Theory]
    [InlineData("place 1", false)]
    [InlineData("place 2", true)]
    public void Only_his_own_room_among_the_favourites_can_be_sold(string place, bool isOwn)
    {
        // The own room is the second favourite, so "place 2" must offer the sale and "place 1",
        // which is room 101, must not.
        GameData.localApartments = [new() { _id = "mine", RoomId = "3", Name = "Home" }];
        GameData.onlineApartmentsReferences = [new() { roomId = "101" }, new() { roomId = "3" }];
        Open(nameof(sceneName.inside_lobby));
        Controller.InstantiatePopup(popupName.goApartmentPopup);
        Host.Run(0.5f);
        Tap("visit");
        Host.Run(1);
        Tap(place);
        Assert.Equal(isOwn, Array.Exists(Seen, text => text.StartsWith("Sell", StringComparison.Ordinal)));
    }

    /// <summary>
    /// The second coordinate is one higher throughout, as is the grid's origin, so a lost offset
    /// would show. 2.5 goes down to 2 but 3.5 goes up to 4, as in rounding to even.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 2)]
    [InlineData(3.5f, 4)]
    [InlineData(-0.4f, 0)]
    public void Halfway_between_two_points_of_the_net_the_even_one_wins(float from, float to) =>
        Assert.Equal(new Vector2(to, to + 1), new Grille(1, new(0, 1)).GetNearestPointOnGrid(new(from, from + 1)));
}
