using System.Numerics;
using CoreGame;
using CoreGame.Locations;
using Tirovan.Engine;

namespace Tirovan.Tests.Apartments;

/// <summary>Furnishing the player's apartment by mouse and by keys.</summary>
public sealed class FurnishingTests : SceneTest
{
    private static ApartmentInventoryBase[] Catalogue => itemLibrary.instance.ReferenceApartmentItemList;
    private static Apartment Room => GameData.localApartments[0];
    private static DragController Hand => App.Scenes.Current!.First<DragController>()!;
    private static int Stock(string name) => GameData.APARTMENT_INVENTORY[SampleRoom.Item(name).libraryIndex];

    private void EnterOwnRoom(params string[] owned)
    {
        if (GameData.localApartments.Count == 0) GameData.localApartments = [SampleRoom.Empty];
        foreach (var name in owned) GameData.APARTMENT_INVENTORY[SampleRoom.Item(name).libraryIndex]++;
        Open(nameof(inside_apartment));
    }

    private void Build()
    {
        Hold(Key.R);
        Host.Run(0.6f);
        Assert.Equal(nameof(apartmentEditor), Popup);
    }

    private static Vector2 OnScreen(float x, float y) => App.Scenes.Current!.Camera.ToCanvas(new(x, y));

    private void Point(Vector2 to)
    {
        App.Input.PointerMove(to);
        Host.Run(0.04f);
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        Point(from);
        App.Input.PointerPress(from);
        for (var i = 1; i <= 5; i++) Point(Vector2.Lerp(from, to, i / 5f));
        App.Input.PointerRelease(to);
        Host.Run(0.1f);
    }

    private static Vector2 Card(string name) =>
        App.Scenes.Current!.Interface.All.Last(widget => widget is apartmentInventoryButton && widget.Name == name).ToCanvas(default);

    [Fact]
    public void What_was_furnished_is_saved_in_the_lobby_whatever_came_between()
    {
        EnterOwnRoom("Sofa");
        Build();
        Drag(Card("Sofa"), OnScreen(3, 1));
        foreach (var scene in (string[])[nameof(inside_apartment), nameof(sceneName.inside_lobby)])
        {
            GameData.passedData = new generalBreakPacket(nameof(inside_apartment), scene, default, Direction.front, breakEnum.loadingArea, null);
            Open(scene);
            Host.Run(0.5f);
            Assert.Equal(scene == nameof(inside_apartment) ? null : nameof(popupName.savegame), Popup);
        }
    }

    [Fact]
    public void A_sofa_is_put_up_turned_moved_and_put_away_with_the_mouse()
    {
        EnterOwnRoom("Sofa");
        Build();
        Drag(Card("Sofa"), OnScreen(3, 1));
        var sofa = Assert.Single(Room.Furnitures);
        Assert.Equal((3, 0, 0), (sofa.positionX, sofa.rotation, Stock("Sofa")));
        // A click takes it into the hand, the next one puts it down
        var place = OnScreen(3, 1);
        App.Input.PointerMove(place);
        App.Input.PointerPress(place);
        App.Input.PointerRelease(place);
        App.Input.Wheel(-1);
        Point(OnScreen(-3, 1));
        App.Input.PointerPress(App.Input.Pointer);
        App.Input.PointerRelease(App.Input.Pointer);
        Assert.Equal((-3, 1), (sofa.positionX, sofa.rotation));
        // Nothing can stand in front of the door, so it goes back to where it was
        Drag(OnScreen(-3, 1), OnScreen(0, -2));
        Assert.Equal(-3, sofa.positionX);
        Drag(OnScreen(-3, 1), new(0, -450));
        Assert.Empty(Room.Furnitures);
        Assert.Equal(1, Stock("Sofa"));
    }

    [Fact]
    public void What_stands_on_a_table_comes_along_needs_its_room_too_and_is_put_away_with_it()
    {
        EnterOwnRoom("Dining Table", "Fish Bowl", "Fish Bowl");
        Build();
        void Place(string name, float x, float y)
        {
            Hand.initDrag(SampleRoom.Item(name), new(x, y));
            Assert.True(Hand.Drop());
        }
        Place("Dining Table", 3, 0);
        Place("Fish Bowl", 3, 0.5f);
        Place("Fish Bowl", -4, 0.5f);
        var (table, bowl) = (Room.Furnitures[0], Room.Furnitures[1]);
        Vector2 OnTable() => new(bowl.positionX - table.positionX, bowl.positionY - table.positionY);
        var before = OnTable();
        void Carry(float x)
        {
            Hand.initDrag(table, new(table.positionX, 0));
            Hand.Point(new(x, 0));
            Hand.Drop();
        }
        Carry(-1);
        Assert.Equal((-1, before), (table.positionX, OnTable()));
        // The other bowl hangs where this one would have to go
        Carry(-4);
        Assert.Equal((-1, before), (table.positionX, OnTable()));
        Hand.initDrag(table);
        Hand.deleteDraggableObject();
        Assert.Equal(-4, Assert.Single(Room.Furnitures).positionX);
        Assert.Equal((1, 1), (Stock("Dining Table"), Stock("Fish Bowl")));
    }

    [Fact]
    public void All_can_be_done_by_keys()
    {
        EnterOwnRoom("Chair");
        Build();
        // The keys work wherever the pointer is
        App.Input.PointerMove(new(400, -300));
        foreach (var key in (Key[])[Key.Down, Key.Enter, Key.Left, Key.Left, Key.R, Key.Enter]) Hold(key);
        var chair = Assert.Single(Room.Furnitures);
        Assert.Equal((-0.5f, 1), (chair.positionX, chair.rotation));
        Hold(Key.Q);
        Hold(Key.Left);
        Hold(Key.Escape);
        Assert.Equal(-0.5f, chair.positionX);
        Hold(Key.Q);
        // Asked whether it is to go, the player says no, moves it, and then says yes
        foreach (var key in (Key[])[Key.Delete, Key.Escape, Key.Left, Key.Enter]) Hold(key);
        Assert.Equal(-0.75f, chair.positionX);
        foreach (var key in (Key[])[Key.Q, Key.Delete, Key.Enter]) Hold(key);
        Assert.Empty(Room.Furnitures);
        Assert.Equal(1, Stock("Chair"));
        Hold(Key.Escape);
        Host.Run(0.2f);
        Assert.NotEqual(nameof(apartmentEditor), Popup);
    }

    [Fact]
    public void A_brush_that_keys_lead_to_the_edge_still_paints()
    {
        EnterOwnRoom("Kawung Tiles");
        Build();
        Hand.initDrag(SampleRoom.Item("Kawung Tiles"), default);
        for (var i = 0; i < 12; i++) Hold(Key.W);
        Hold(Key.E);
        Assert.Contains(Room.Flooring, column => column[^1] == $"{SampleRoom.Item("Kawung Tiles").libraryIndex:D3}");
    }

    [Fact]
    public void Floor_and_wall_are_painted_by_dragging_and_each_takes_only_its_own()
    {
        EnterOwnRoom("Kawung Tiles", "Leaf Wallpaper");
        Build();
        Tap("Floor");
        Tap("Kawung Tiles");
        Drag(OnScreen(-8.5f, 3.5f), OnScreen(8.5f, 3.5f));
        Drag(OnScreen(-8.5f, 6.5f), OnScreen(8.5f, 6.5f));
        Tap("Wall");
        Tap("Leaf Wallpaper");
        Drag(OnScreen(-8.5f, 4.5f), OnScreen(-8.5f, 0));
        var (tile, paper) = ($"{SampleRoom.Item("Kawung Tiles").libraryIndex:D3}", $"{SampleRoom.Item("Leaf Wallpaper").libraryIndex:D3}");
        Assert.Equal((18, 8, 18, 3), (Room.Flooring.Count, Room.Flooring[0].Count, Room.Wallpaper.Count, Room.Wallpaper[0].Count));
        Assert.All(Room.Flooring, column => Assert.Equal([.. Enumerable.Repeat("000", 7), tile], column));
        Assert.Equal([paper, "006", "006"], Room.Wallpaper[0]);
        Assert.All(Room.Wallpaper.Skip(1), column => Assert.Equal(["006", "006", "006"], column));
        Assert.Equal((1, 1), (Stock("Kawung Tiles"), Stock("Leaf Wallpaper")));
    }

    [Fact]
    public void Nothing_is_made_or_lost_whatever_the_player_does()
    {
        EnterOwnRoom();
        foreach (var item in Catalogue) GameData.APARTMENT_INVENTORY[item.libraryIndex] = 1 + item.libraryIndex % 9;
        int[] owned = [.. GameData.APARTMENT_INVENTORY];
        Build();
        var (random, plan) = (new Random(7), new RoomPlan(Room, SceneFile.Load(nameof(inside_apartment))));
        Vector2 Somewhere() => new(random.NextSingle() * 20 - 10, random.NextSingle() * 13 - 5);
        for (var i = 0; i < 3000; i++)
        {
            switch (random.Next(9))
            {
                case 0 or 1 or 2: Hand.initDrag(Catalogue[random.Next(Catalogue.Length)], Somewhere()); break;
                case 3 when Room.Furnitures is { Count: > 0 } pieces: Hand.initDrag(pieces[random.Next(pieces.Count)], Somewhere()); break;
                case 4: Hand.rotateDraggabelObject(); break;
                case 5 when random.Next(6) == 0: Hand.deleteDraggableObject(); break;
                case 6 when random.Next(6) == 0: Hand.releaseDraggableObject(); break;
                case 7: Hand.paintFloorTile(); break;
                default: Hand.Point(Somewhere()); Hand.Drop(); break;
            }
            if (i % 10 == 0) Host.Frame();
        }
        Hand.releaseDraggableObject();
        Assert.True(Room.Furnitures.Count > 60, $"only {Room.Furnitures.Count} pieces were put up");
        var standing = Room.Furnitures.CountBy(piece => piece.itemId).ToDictionary();
        Assert.Equal(owned, GameData.APARTMENT_INVENTORY.Select((count, item) => count + standing.GetValueOrDefault(item)));
        Assert.All(Room.Furnitures, piece => Assert.True(plan.Fits(piece), $"{Catalogue[piece.itemId].itemName[0]} is in the way"));
    }

    [Fact]
    public void A_full_room_takes_no_more()
    {
        GameData.localApartments = [SampleRoom.Empty];
        var item = SampleRoom.Item("Pile of Books").libraryIndex;
        Room.Furnitures = [.. Enumerable.Range(0, GameData.APARTMENT_FURNITURE_LIMIT)
            .Select(i => new ApartmentItems { itemId = item, positionX = i % 20 * 0.75f - 7, positionY = i / 20 * 0.6f - 2 })];
        EnterOwnRoom("Chair");
        Assert.Equal(GameData.APARTMENT_FURNITURE_LIMIT, Room.Furnitures.Count);
        Build();
        Tap("Chair");
        Assert.Contains(Seen, text => text.Contains("200", StringComparison.Ordinal));
        Assert.Null(Hand.Item);
    }
}
