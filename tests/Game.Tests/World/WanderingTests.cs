/*
 * Checks where the player can stand and what he can see in whole scenes. The tests place him or
 * drive him with clicks and keys, let the game run, and then compare world positions with the path
 * grid, or turn them into canvas positions through the camera to compare them with the interface.
 * Tests that go through many scenes or things collect their complaints and pass them to
 * Faults.None at the end, so that one run names them all.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class WanderingTests : SceneTest
{
    /// <summary>The ways out are locked, so that the player stays. Popups that come up are closed.</summary>
    [Theory]
    [InlineData("kampungHalaman"), InlineData("bojongLima_outdoorKiri"), InlineData("area01")]
    [InlineData("inside_gudangPakRT"), InlineData("garden_gudang")]
    public void Whoever_clicks_and_presses_at_random_never_stands_in_a_wall_and_always_finds_the_way_out(string name)
    {
        Open(name);
        // The fixed seed repeats the same clicks and keys, so a failure can be played again. The
        // scene is kept for all turns, which is why the player must not leave it.
        var (scene, random) = (App.Scenes.Current!, new Random(7));
        Controller.SetActivePortalAndBuilding(false, sceneName.none);
        Key[] keys = [Key.W, Key.A, Key.S, Key.D];
        for (var turn = 0; turn < 80; turn++)
        {
            Controller._popupmanager.CloseCurrentPopup(true);
            // Even turns click and odd turns hold keys. The two keys are drawn with repetition, so
            // W and D go together, W and S work against each other, and W twice is a single key.
            Key[] held = turn % 2 == 0 ? [] : random.GetItems(keys, 2);
            // The upper bound of Next is exclusive, so the click lies up to 9 units to either side
            // and up to 6 above or below.
            if (held.Length == 0) Controller.ClickGameFunction(Player.WorldPosition + new Vector2(random.Next(-9, 10), random.Next(-6, 7)));
            foreach (var key in held) App.Input.KeyDown(key);
            // Looks at the place before every frame of the 1.5 seconds, so a short slip into a
            // wall is caught too. One cell of distance from the nearest walkable point is
            // tolerated.
            for (var end = App.Time.Seconds + 1.5; App.Time.Seconds < end; Host.Frame())
                Assert.InRange(Vector2.Distance(scene.Paths!.Nearest(Player.WorldPosition), Player.WorldPosition), 0, PathGrid.Cell);
            foreach (var key in held) App.Input.KeyUp(key);
            // Standing on free ground is not enough, since it could be a pocket without an exit.
            Assert.True(scene.Paths!.FindPath(Player.WorldPosition, scene.First<ScenePortal>()!.GetEntryPoint(), []));
        }
    }

    [Fact]
    public void Whoever_has_grazed_a_house_cannot_walk_through_it()
    {
        Open("area01");
        // The player starts inside a blocked place, which the next check makes sure of. Holding W
        // may then raise him by less than 0.15, from -0.55 to below -0.4.
        Put(new(-5, -0.55f));
        Assert.True(App.Scenes.Current!.Paths!.IsBlocked(Player.WorldPosition));
        App.Input.KeyDown(Key.W);
        Host.Run(0.6f);
        Assert.True(Player.WorldPosition.Y < -0.4f);
    }

    [Theory]
    [InlineData("inside_gereja"), InlineData("inside_lobby"), InlineData("inside_rumah")]
    public void A_hall_shows_its_back_wall_clear_of_the_clock_then_who_came_in(string name)
    {
        Open(name);
        var (camera, room) = (App.Scenes.Current!.Camera, new Room(SceneFile.Load(name)).Inside);
        // At first the view takes in the full width of the room, and the top of the back wall lies
        // more than 100 canvas units below the upper edge, where the clock is.
        Assert.True(camera.View.Width >= room.Width && camera.ToCanvas(new(0, room.Top)).Y < App.Screen.Visible.Top - 100);
        Host.Run(3);
        Assert.Equal(Player, camera.Target);
        Assert.True(camera.View.Contains(Player.WorldPosition));
    }

    [Fact]
    public void Whoever_comes_into_a_shop_sees_himself_and_the_face_behind_the_counter()
    {
        var faults = new List<string>();
        // All places count as seen, so that no shop is opened as a first visit.
        GameData.placesSeen = [.. SceneFile.Names];
        foreach (var shop in SceneFile.Names.Select(SceneFile.Load).Where(file => file.Points.ContainsKey("clerk")))
        {
            Open(shop.Name);
            var display = Controller.hud!.Tree().Where(part => part is ClockPill or EnergyBar or Purse or PlaceName)
                .Select(part => Rect.Around(part.ToCanvas(default), part.Size)).ToArray();
            foreach (var (who, place) in new[] { ("the player", Player.WorldPosition), ("the keeper", shop.Points["clerk"]) })
            {
                // The face is a box of 40 by 40 canvas units, 1.25 world units above the feet. Its
                // centre must be on the screen, and no part of it may touch the display.
                var face = Rect.Around(App.Scenes.Current!.Camera.ToCanvas(place + new Vector2(0, 1.25f)), new(40));
                if (!App.Screen.Visible.Contains(face.Center) || display.Any(face.Overlaps))
                    faults.Add($"{shop.Name}: {who} is out of sight");
            }
        }
        Faults.None(faults);
    }

    [Theory]
    [InlineData("inside_gudangPakRT"), InlineData("inside_gym"), InlineData("area01")]
    public void The_name_of_what_one_stands_before_lies_neither_on_the_display_nor_on_a_lesson(string name)
    {
        Open(name);
        var (scene, faults) = (App.Scenes.Current!, new List<string>());
        GameData.Backpack[0] = new((int)ItemEnum.Roti);
        // Puts a lesson on the screen, so that there is one the name could collide with.
        tutorialManager.instance!.Hints.Instruct("What to do now", top: true);
        // The things are copied into an array first, because the loop moves the player and runs
        // the game, which may change what the scene holds.
        foreach (var thing in scene.All<interactiveObject>().Where(thing => thing is { IsActive: true, IsLocked: false }).ToArray())
        {
            Put(thing.GetEntryPoint());
            Host.Run(0.8f);
            var tag = scene.Interface.All.OfType<CaptionTag>().Single();
            // A hidden tag is no fault, so things that show no name pass.
            if (tag.Visible && scene.Interface.All.Where(part => part is ClockPill or EnergyBar or Purse or tutorialInstruction)
                    .Any(part => BoxOf(part).Overlaps(BoxOf(tag)))) faults.Add($"{thing.Entity.Name}: {tag.Text}");
        }
        Faults.None(faults);
    }

    private static Rect BoxOf(Widget part) => Rect.Around(part.ToCanvas(default), part.Size);

    /// <summary>A low room shows its way out wherever the player stands, and a higher one when he is near it.
    /// Only the lobby shows its porter instead.</summary>
    [Fact]
    public void The_way_out_of_a_room_is_not_under_the_belt()
    {
        var faults = new List<string>();
        GameData.placesSeen = [.. SceneFile.Names];
        GameData.Backpack[0] = new((int)ItemEnum.Roti);
        foreach (var room in SceneFile.Names.Except(["inside_lobby"]).Select(SceneFile.Load).Where(file => file.Walk && file.Look().IsRoom))
        foreach (var exit in room.Exits.Where(exit => exit is { By: "portal", Dir: "down" }))
        {
            Open(room.Name);
            var (scene, wayOut) = (App.Scenes.Current!, exit.At!.Value);
            // If opening the room has led to another scene, the position of this exit means
            // nothing there.
            if (scene.Name != room.Name) continue;
            // A room lower than 8 is also tried from its far end: a height of 7 gives the depths 1
            // and 5, a height of 10 only 1.
            foreach (var depth in room.Bounds.Height < 8 ? new[] { 1, room.Bounds.Height - 2 } : [1])
            {
                Controller._popupmanager.CloseCurrentPopup(true);
                Put(scene.Paths!.Nearest(wayOut + new Vector2(0, depth)));
                Host.Run(1.5f);
                var place = scene.Camera.ToCanvas(wayOut);
                // An open popup over the exit is accepted, but the belt or another widget there is
                // a fault.
                if (!App.Screen.Visible.Contains(place) || scene.Interface.At(place) is { } cover and not menuBase { IsQuickBelt: false })
                    faults.Add($"{room.Name}: it cannot be clicked from {depth} away");
            }
        }
        Faults.None(faults);
    }
}
