/*
 * Checks when doors are open, how the player passes through doors and street exits, and how ways
 * are locked and windows lit. Opening hours are asked directly, while the rest opens a scene and
 * then clicks, holds a key or puts the player onto a portal. UntilIn waits for the scene he should
 * reach, and a refusal is seen as a popup. Day and time live in the static GameData, so each test
 * sets those it depends on.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class DoorTests : SceneTest
{
    /// <summary>
    /// The tests of opening hours open no scene, so the content is loaded here.
    /// </summary>
    public DoorTests() => Finish(ContentLibraries.LoadAll());

    /// <summary>
    /// The opening minute counts and the closing one does not: 420 is 7:00 and open, 1200 is 20:00
    /// and closed. On day 2 the laundry is shut even at 10:00, while the garden is open at 1500,
    /// one at night.
    /// </summary>
    [Theory]
    [InlineData("inside_laundry", 0, 419, false)]
    [InlineData("inside_laundry", 0, 420, true)]
    [InlineData("inside_laundry", 0, 1199, true)]
    [InlineData("inside_laundry", 0, 1200, false)]
    [InlineData("inside_laundry", 2, 600, false)]
    [InlineData("garden_gudang", 0, 1500, true)]
    public void Doors_keep_their_hours_and_days(string place, int day, int time, bool isOpen)
    {
        (GameData.DAY, GameData.currentTime) = (day, time);
        Assert.Equal(isOpen, OpeningHours.IsOpen(place));
    }

    [Fact]
    public void Married_people_find_the_gym_open_every_day()
    {
        (GameData.DAY, GameData.currentTime) = (6, 600);
        Assert.False(OpeningHours.IsOpen("inside_gym"));
        GameData.MARRIED = 1;
        Assert.True(OpeningHours.IsOpen("inside_gym"));
    }

    [Fact]
    public void One_tap_walks_to_a_door_and_through_it()
    {
        Open("area01");
        // Ten o'clock lies within the laundry's hours. The next test clicks the same spot without
        // setting the time and finds the door closed.
        GameData.currentTime = 600;
        Controller.ClickGameFunction(new(6.5f, 0));
        UntilIn("inside_laundry");
    }

    [Fact]
    public void A_closed_door_says_when_it_opens()
    {
        Open("area01");
        Controller.ClickGameFunction(new(6.5f, 0));
        Until(() => Popup != null);
        // All visible texts are joined, so it does not matter which widget shows the hour.
        Assert.Contains("07:00", string.Join(' ', App.Scenes.Current!.Interface.All.Select(widget => widget.VisibleText)));
    }

    [Fact]
    public void Whoever_arrives_in_a_way_out_is_not_sent_back_at_once()
    {
        Open("area01");
        var exit = App.Scenes.Current!.Find("/portals/to area03")!.WorldPosition;
        // The scene is opened again with the player's position on the exit itself, as if he had
        // just come through it.
        GameData.playerPosition = exit;
        Open("area01");
        Host.Run(2);
        Assert.Equal("area01", App.Scenes.Current!.Name);
        // He has to leave the exit for a moment before it works again; the short run lets the game
        // notice that he is gone.
        Put(exit + new Vector2(0, 3));
        Host.Run(0.1f);
        Put(exit);
        UntilIn("area03");
    }

    /// <summary>Streets are wider than their exits, and one road has none.</summary>
    [Theory]
    [InlineData("area04", -10.5f, -22, Key.A, "area03"), InlineData("area05", -2, 6.5f, Key.W, "area06")]
    [InlineData("bojongLima_outdoorKiri", 14, -2, Key.D, "bojongLima_rumahOrangtua"), InlineData("area01", -10, -7, Key.A, null)]
    [InlineData("area04", 40, -8.3f, Key.D, null)]
    public void Nobody_walks_out_of_the_picture(string street, float x, float y, Key way, string? leadsTo)
    {
        // From day 2 the village road leads to bojongLima_rumahOrangtua, which one of the rows
        // expects.
        GameData.DAY = 2;
        Open(street);
        Put(new(x, y));
        // The key stays down, so he keeps pushing against the edge, or through the exit, until the
        // check.
        App.Input.KeyDown(way);
        if (leadsTo != null) UntilIn(leadsTo);
        else Host.Run(3);
        Assert.True(App.Scenes.Current!.Camera.View.Contains(Player.WorldPosition));
    }

    [Fact]
    public void A_locked_way_refuses_and_the_player_can_turn_round()
    {
        Open("area01");
        var way = App.Scenes.Current!.Find("/portals/to area03")!;
        way.Get<ScenePortal>()!.SetActive(false);
        Put(way.WorldPosition);
        Until(() => Popup == "generalNotice");
        Controller._popupmanager.CloseCurrentPopup(true);
        // He was put right on the locked exit, so a refusal that repeated itself would show up
        // within this second.
        Host.Run(1);
        Assert.Null(Popup);
    }

    [Fact]
    public void Also_beside_a_locked_way_he_is_refused_before_he_leaves_the_picture()
    {
        Open("bojongLima_rumahOrangtua");
        Find<ScenePortal>("/portals/to bojongLima_outdoorKanan").SetActive(false);
        // Starts beside the portal and not on it, so the refusal has to cover the whole edge of
        // the street.
        Put(new(15, 0));
        App.Input.KeyDown(Key.D);
        Until(() => Popup == "generalNotice");
        Assert.True(App.Scenes.Current!.Camera.View.Contains(Player.WorldPosition));
    }

    /// <summary>On the first days the road from the village only leads to town.</summary>
    [Theory]
    [InlineData(1, "area01"), InlineData(2, "bojongLima_rumahOrangtua")]
    public void The_road_from_the_village(int day, string leadsTo)
    {
        GameData.DAY = day;
        Open("bojongLima_outdoorKiri");
        // The portal keeps its name on both days; on day 1 it leads to area01 all the same.
        Put(App.Scenes.Current!.Find("/portals/to bojongLima_rumahOrangtua")!.WorldPosition);
        UntilIn(leadsTo);
    }

    [Fact]
    public void A_guided_player_has_one_way_only()
    {
        Open("area01");
        // Lists what leads somewhere and is not locked, sorted by name so that the lists before
        // and after can be compared as a whole.
        string[] OpenWays() => [.. App.Scenes.Current!.All<interactiveObject>()
            .Where(thing => thing is { LeadsTo: not null, IsLocked: false }).Select(thing => thing.Entity.Name).Order()];
        var all = OpenWays();
        Assert.Contains("outdoorStorePakTatang", all);
        // False locks everything except the named place, so the laundry door alone remains. True
        // with none, further down, must restore exactly the first list.
        Controller.SetActivePortalAndBuilding(false, sceneName.inside_laundry);
        Assert.Equal(["pintuLaundry"], OpenWays());
        Put(App.Scenes.Current!.Find("/portals/to area03")!.WorldPosition);
        Until(() => Popup == "generalNotice");
        Controller.PopUpObject!.closeMenu();
        // A door is locked, but a stall only says that there is no time for it yet
        App.Scenes.Current!.Find("/objects/outdoorStorePakTatang")!.Get<interactiveObject>()!.Use();
        Assert.Contains(TextLibrary.showText("tX_notYet_stall"), Controller.PopUpObject!.Tree().OfType<Label>().Select(label => label.Text));
        Controller.PopUpObject.closeMenu();
        Controller.SetActivePortalAndBuilding(true, sceneName.none);
        Assert.Equal(all, OpenWays());
    }

    /// <summary>The laundry closes at eight, the player's home is never dark, and the neighbours sleep from ten on.</summary>
    [Theory]
    [InlineData(1190, true, true, true), InlineData(1200, false, true, true), InlineData(1320, false, true, false)]
    public void Windows_tell_who_is_there(int time, params bool[] lit)
    {
        GameData.currentTime = time;
        Open("area01");
        // The expected values follow the order of these names. At 1200 only the laundry goes dark,
        // at 1320 the neighbours as well.
        Assert.Equal(lit, new[] { "pintuLaundry", "gudangPakRT", "buildings/landlord-house" }.Select(name =>
            App.Scenes.Current!.All<buildingLight>().Single(light => light.Entity.Name == name).Entity.Get<Dressing>()!.LampsOn));
    }

    [Fact]
    public void What_the_town_has_not_built_yet_has_no_door()
    {
        // Only the pet shop is unlocked. The daycare door is still found in the scene but is
        // inactive, and the last call passes if locking all ways copes with that.
        GameData.unlockedVillageBuildings[(int)villageBuildings.petshop] = 1;
        Open("area06");
        Assert.True(App.Scenes.Current!.Find("/objects/pintuPetshop")!.Active);
        Assert.False(App.Scenes.Current!.Find("/objects/pintuDaycare")!.Active);
        // A lesson locks all ways
        Controller.SetActivePortalAndBuilding(false, sceneName.none);
    }
}
