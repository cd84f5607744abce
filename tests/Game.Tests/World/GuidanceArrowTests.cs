/*
 * Checks the arrow that guides the player to a scene, a point or a person: the stops it leads
 * through, its place on the screen and the moment it ends. The first test only walks along the
 * stops that Route gives, without opening a scene. The others open a scene, set a target through
 * ArrowPointer, let the host run for a while and then read the state of the arrow or the picture.
 * Day, hour and bag are static game state, so a test that needs them sets them before it opens the
 * scene.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class GuidanceArrowTests : SceneTest
{
    private static IEnumerable<sceneName> Town => WaypointLibrary.List.Keys.Where(IsInTown);

    /// <summary>
    /// A building has the answer of the place its door leads from, so the search climbs door by
    /// door until it meets a name that starts with area0. Another area, or a place without a door
    /// on record, ends it with no.
    /// </summary>
    private static bool IsInTown(sceneName place) => place.ToString().StartsWith("area0", StringComparison.Ordinal)
        || (!WaypointLibrary.IsArea(place) && WaypointLibrary.GetDataWithoutPlace(place) is { } door && IsInTown(door.From));

    [Fact]
    public void From_every_place_in_town_the_stops_lead_to_every_other()
    {
        // This place does not begin with area0, so it is in the list only if the climb through the
        // doors works.
        Assert.Contains(sceneName.garden_gudang, Town);
        foreach (var start in Town)
        foreach (var goal in Town)
        {
            var here = start;
            // A route that runs in circles would never end, so nine stops are the limit. A start
            // that is its own goal needs none.
            for (var stops = 0; here != goal && stops < 9; stops++) here = Route.Next(here, goal)?.Scene ?? sceneName.none;
            Assert.True(here == goal, $"From {start} nobody gets to {goal}");
        }
    }

    [Fact]
    public void Clicks_on_the_arrow_lead_through_the_town_into_a_building()
    {
        var arrivals = 0;
        (GameData.DAY, GameData.currentTime) = (2, 600);
        Open("inside_gudangPakRT");
        ArrowPointer.SetTarget(sceneName.inside_masjid, () => arrivals++);
        // These are the scenes in the order of the route. Each click leads one scene further, and
        // the next waits until that scene is there.
        foreach (var next in (string[])["area01", "area03", "inside_masjid"])
        {
            Host.Run(0.5f);
            if (ShotFolder != null) Host.Shot(Path.Combine(ShotFolder, $"arrow-{next}.png"));
            ArrowPointer.Arrow!.Click();
            UntilIn(next);
        }
        // The callback has run once, at the last stop and not at the two before it, and the arrow
        // is gone.
        Assert.Equal((1, false), (arrivals, ArrowPointer.IsActive));
    }

    [Fact]
    public void Whoever_walks_after_the_arrow_can_press_every_button()
    {
        Open("area03");
        foreach (var exit in App.Scenes.Current!.All<ScenePortal>())
        {
            // Every round starts at the same spot with a walk of 16 units, long enough that the
            // player is still on his way after 0.7 seconds.
            Put(new(4, -8));
            ArrowPointer.SetTarget(sceneName.area03, exit.Entity.WorldPosition);
            Controller.Aim.WalkTo(new(12, -8));
            Host.Run(0.7f);
            Assert.True(Controller.PlayerBody!.PlayerIsWalking());
            // A button is covered if the interface finds something else at the button's own
            // position.
            Faults.None(Controller.hud!.Tree().OfType<PopupCallerBtn>()
                .Where(button => button.VisibleInTree && App.Scenes.Current!.Interface.At(button.ToCanvas(default)) != button)
                .Select(button => $"The arrow to {exit.SceneName} lies on {button.Name}"));
        }
    }

    /// <summary>With something in the bag the room stands higher, and its cashier right below the clock.</summary>
    [Fact]
    public void The_arrow_hides_no_face_below_the_clock()
    {
        GameData.Backpack[0] = new((int)ItemEnum.Roti);
        Open("inside_omegamart");
        ArrowPointer.SetTarget(NPCAlias.Sarah);
        Host.Run(2);
        // The arrow is placed on the canvas and the person in the world, so the face is converted
        // before the two are compared.
        var eyes = App.Scenes.Current!.Camera.ToCanvas(ArrowPointer.TargetPosition + new Vector2(0, 1.4f));
        Assert.False(Rect.Around(ArrowPointer.Arrow!.Position, new(80)).Contains(eyes));
    }

    [Fact]
    public void The_ring_round_a_goal_lies_behind_the_buttons()
    {
        Open("area03");
        Put(new(4, -8));
        Host.Run(2);
        var (bag, camera) = (Controller.hud!.BagButton.ToCanvas(default), App.Scenes.Current!.Camera);
        var plain = ColorOfBag();
        // The goal is put in the world exactly below the bag button, where the ring would change
        // the colour if it were drawn in front.
        ArrowPointer.SetTarget(sceneName.area03, camera.ToWorld(bag));
        Host.Run(0.5f);
        Assert.Equal(plain, ColorOfBag());

        // The ring is half as high as it is wide
        Color ColorOfBag()
        {
            // The colour is read from the last picture, so a new one has to be drawn first.
            Host.Draw();
            return Host.ColorAt(camera.ToWorld(bag + new Vector2(0, 36)));
        }
    }

    [Fact]
    public void A_point_is_reached_once_from_nearby_and_what_follows_may_set_the_next_goal()
    {
        Open("area01");
        // The callback sets a new target while the old one is being finished. If the arrow cleared
        // its target after the callback, area02 would be lost.
        ArrowPointer.SetTarget(sceneName.area01, "fishingSpot", () => ArrowPointer.SetTarget(sceneName.area02));
        // At 2.5 units the point is not reached yet, at 1.9 units further below it is, so the
        // limit lies between them.
        Put(ArrowPointer.TargetPosition + new Vector2(0, 2.5f));
        Host.Run(1);
        if (ShotFolder != null) Host.Shot(Path.Combine(ShotFolder, "arrow-point.png"));
        Assert.Equal(sceneName.area01, ArrowPointer.MainTargetScene);
        Put(ArrowPointer.TargetPosition + new Vector2(0, 1.9f));
        Host.Run(0.1f);
        Assert.Equal(sceneName.area02, ArrowPointer.MainTargetScene);
    }

    /// <summary>
    /// The first offset is diagonal and about 2.55 units long, the second is 1.95 units straight to
    /// the side. Neither counts as arrived, so the click still has a way to go.
    /// </summary>
    [Theory, InlineData(1.8f, 1.8f), InlineData(1.95f, 0)]
    public void The_arrow_to_a_person_ends_where_the_key_speaks_to_him(float x, float y)
    {
        Open("area03");
        Vector2 place = new(8, -8);
        NPCPlacer.instantiateNPC(new(NPCAlias.Sarah, place, Direction.front));
        Put(place + new Vector2(x, y));
        ArrowPointer.SetTarget(NPCAlias.Sarah);
        Host.Run(0.5f);
        Assert.True(ArrowPointer.IsActive);
        ArrowPointer.Arrow!.Click();
        Until(() => !ArrowPointer.IsActive);
        // The arrow may only end where the person is also the thing in reach, or the player would
        // stand there with a key that does nothing.
        Assert.Equal($"{NPCAlias.Sarah}", Controller.Aim.ThingInReach()?.Entity.Name);
    }

    [Fact]
    public void A_place_that_closes_ends_the_guidance()
    {
        (GameData.DAY, GameData.currentTime) = (2, 600);
        Open("area01");
        ArrowPointer.SetTarget(sceneName.inside_tokoBangunan);
        // The target was accepted at 10:00, and only then does the clock jump to 23:00, so the
        // shop closes while the player is on his way.
        GameData.currentTime = 23 * 60;
        Controller.updateTime();
        Host.Frame();
        Assert.Equal(("generalNotice", false), (Popup, ArrowPointer.IsActive));
    }
}
