/*
 * Tests how the player finds his way: which places the map offers, where it leads him, which thing
 * the key E means, and what a window does to a walk under way. A test sets GameData first and then
 * opens the scene, which takes the player's position and the passed packet from there. Host.Run
 * lets game time pass between an input and the check. BeLedTo sends the player off through the
 * map, and BeDriven lets him arrive by car. What he has in reach is read from Controller.Aim.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

public sealed class WalkToTests : SceneTest
{
    /// <summary>
    /// The places and waypoints come from the content libraries, so the load has to end before a
    /// test asks for them.
    /// </summary>
    public WalkToTests() => Finish(ContentLibraries.LoadAll());

    /// <summary>Gives the town all its buildings, and the player a house and a car, without which he cannot get downtown.</summary>
    private static void LetTheTownGrow()
    {
        (GameData.unlockedVillageBuildings, GameData.KOSAN, GameData.GARAGE_COMPLETE) = ([1, 1, 1, 1, 1], 3, true);
        (GameData.ABILITIES_DATA[(int)AbilityId.junkCar], GameData.currentCarProfile) = (1, carProfileEnum.junkcar);
    }

    /// <summary>Buildings that the town has not built yet, garages and secrets are no places to send the player to.</summary>
    [Theory]
    [InlineData("area03", false, "HiddenObject_GedungTerbengkalai garasi_rumah"), InlineData("area04", true, "inside_secretStore")]
    [InlineData("area06", false, "inside_balaiDesa inside_bengkel inside_daycare inside_petshop"), InlineData("area06", true, "")]
    [InlineData("area02", false, "minigame_BalapKarung minigame_JogetDaster minigame_PanjatPinang"), InlineData("inside_gym", true, "area03")]
    public void The_map_leaves_out_what_the_player_cannot_reach(string scene, bool grown, string leftOut)
    {
        if (grown) LetTheTownGrow();
        // Takes the names that the map offers away from the exits in the scene file; what is left
        // must be just the listed ones. Ordinal order keeps the joined text the same under any
        // culture, and an empty text means that the map offers every exit.
        var named = pathfinderPopup.Places(scene).Select(place => place.Name);
        Assert.Equal(leftOut, string.Join(' ', SceneFile.Load(scene).Exits.Select(exit => exit.To).Except(named).Order(StringComparer.Ordinal)));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_petrol_cart_waits_for_a_car_owner(bool grown)
    {
        if (grown) LetTheTownGrow();
        // The same flag sets up the town and is the expected answer, so the cart must also be
        // missing while there is no car.
        Assert.Equal(grown, pathfinderPopup.Places("outdoor_downtown").Any(place => place.Name == "petrol_cart"));
    }

    [Theory]
    [InlineData("area01"), InlineData("area02"), InlineData("area03"), InlineData("area04"), InlineData("area05"), InlineData("area06")]
    [InlineData("outdoor_downtown")]
    public void Whoever_the_map_sends_somewhere_can_use_what_is_there(string scene)
    {
        const string sportsField = "lapangan";
        LetTheTownGrow();
        Open(scene);
        // The query is lazy: each walk takes place while the faults are being read. Gates and the
        // sports field are left out, as nothing there has to be in reach.
        Faults.None(pathfinderPopup.Places(scene)
            .Where(place => place.type != WaypointLibrary.Type.Gate && place.Name != sportsField && !LeadsTo(place))
            .Select(place => $"{place.Name}: nothing is in reach where the way ends"));
    }

    /// <summary>
    /// Puts him on the spot and then lets the map lead him there, so that what counts is the point
    /// where the map's way ends. A fishing bank counts when he stands inside it, other things when
    /// they are active and answer to testInteraction. Things that only have descriptions do not
    /// count.
    /// </summary>
    private bool LeadsTo(WaypointLibrary.Item place)
    {
        Put(place.Position);
        BeLedTo(place.Name);
        var scene = App.Scenes.Current!;
        return scene.All<fishingPlace>().Any(bank => bank.Contains(Player.WorldPosition)) || scene.All<interactiveObject>()
            .Any(thing => thing is { IsActive: true } and not ObjectWithDescriptions && thing.testInteraction());
    }

    /// <summary>He stands beside the notice board, which is a place of its own.</summary>
    [Fact]
    public void The_map_first_offers_the_person_to_whom_the_arrow_leads()
    {
        Open("area01");
        var board = pathfinderPopup.Places("area01").Single(place => place.Name == "papanPengumuman").Position;
        Put(board - new Vector2(9, 0));
        // Sarah stands 1 to the right of the board and he 9 to the left, so the board is the
        // nearer place. Her card must be chosen all the same, because the arrow points at her.
        NPCPlacer.instantiateNPC(new(NPCAlias.Sarah, board + new Vector2(1, 0), Direction.front));
        ArrowPointer.SetTarget(NPCAlias.Sarah);
        Host.Run(0.3f);
        Hold(Key.M);
        Host.Run(0.6f);
        Assert.Equal($"{NPCAlias.Sarah}",
            Assert.Single(Controller.PopUpObject!.Tree().OfType<pathfinderButton>(), card => card.Chosen).Name);
        // He picks no card himself: E alone has to send him off, and the wait below ends only when
        // she is in reach.
        foreach (var key in (Key[])[Key.E, Key.E])
        {
            Hold(key);
            Host.Run(0.6f);
        }
        Until(() => Find<ITappable>($"/characters/{NPCAlias.Sarah}").testInteraction());
    }

    /// <summary>Elsewhere a click beside the list sends him to that place.</summary>
    [Theory, InlineData(popupName.hapeMain, "hapeMain"), InlineData(popupName.pathfinder, null)]
    public void The_buttons_at_the_edge_work_beside_the_list_of_places(popupName button, string? opened)
    {
        Open("area03");
        Put(new(4, -8));
        Hold(Key.M);
        Host.Run(1);
        var at = Controller.hud!.Tree().First(widget => widget.Name == $"{button}").ToCanvas(default);
        App.Input.PointerPress(at);
        App.Input.PointerRelease(at);
        Host.Run(1);
        // The phone button puts the phone in place of the list, and the map button closes the
        // list. In both cases he must not have moved, which shows that the click did not pass
        // through to the ground.
        Assert.Equal((opened, new Vector2(4, -8)), (Popup, Player.WorldPosition));
    }

    /// <summary>A hasty second press does not count, even when the first window takes the computer a moment.</summary>
    [Theory, InlineData(Key.M), InlineData(Key.P), InlineData(Key.B)]
    public void The_key_that_opens_a_popup_closes_it(Key key)
    {
        Open("area03");
        // The first press opens the window. The second comes only 0.25 seconds later and is
        // ignored, so the window is still open after another second. The third comes after that
        // second and closes it.
        foreach (var (pause, isOpen) in ((float, bool)[])[(0.25f, true), (1, true), (1, false)])
        {
            Hold(key);
            Host.Run(pause);
            Assert.Equal(isOpen, Popup != null);
        }
    }

    /// <summary>
    /// Opens the map and presses the card of the place, which must be there exactly once. Then he
    /// has two seconds to walk; whether he arrived is for the caller to check, so he should start
    /// close by.
    /// </summary>
    private void BeLedTo(string place)
    {
        Controller.InstantiatePopup(popupName.pathfinder);
        Host.Run(0.3f);
        Controller.PopUpObject!.Tree().OfType<pathfinderButton>().Single(button => button.Name == place).Press();
        Host.Run(2);
    }

    /// <summary>Garden beds lie so close together that several are in reach.</summary>
    [Theory]
    [InlineData("garden_kosan02")]
    [InlineData("garden_rumah")]
    public void The_key_means_the_thing_before_which_one_stands(string garden)
    {
        Open(garden);
        foreach (var bed in App.Scenes.Current!.All<gardenSlotObject>())
        {
            // No frame runs after the move, so the aim has to go by where he stands now and not by
            // an earlier search.
            Player.WorldPosition = bed.GetEntryPoint();
            Assert.Same(bed, Controller.Aim.ThingInReach());
        }
    }

    [Theory]
    [InlineData("inside_rumah", "kompor")]
    [InlineData("inside_lobby", "resepsionis")]
    public void The_key_reaches_over_half_a_step_all_along_a_thing(string room, string name)
    {
        Open(room);
        var thing = App.Scenes.Current!.Find($"/objects/{name}")!;
        var box = thing.Get<Zone>()!.Bounds;
        // Tries points from the left edge to the right in steps of an eighth of the width, 0.6
        // below the lower edge.
        for (var x = box.Left; x <= box.Right; x += box.Width / 8)
        {
            Player.WorldPosition = new(x, box.Bottom - 0.6f);
            Assert.Same(thing, Controller.Aim.ThingInReach()?.Entity);
        }
    }

    /// <summary>Whoever speaks to him keeps him.</summary>
    [Theory]
    [InlineData(popupName.bagPopup, true), InlineData(popupName.hapeMain, true), InlineData(popupName.pathfinder, true)]
    [InlineData(popupName.CupboardInstant, true), InlineData(popupName.abilitySelection, true), InlineData(popupName.conversation, false)]
    public void Who_looks_into_bag_phone_or_map_on_his_way_walks_on_afterwards(popupName popup, bool walksOn)
    {
        Vector2 start = new(4, -8), goal = new(10, -8);
        Open("area03");
        Put(start);
        Controller.Aim.WalkTo(goal);
        Host.Run(0.5f);
        if (popup == popupName.conversation) Controller.startConversation("Good morning!");
        else Controller.InstantiatePopup(popup);
        Host.Run(0.5f);
        // Half a second after the window opened he must have come to rest; the next second shows
        // that he does not creep on behind it.
        var place = Player.WorldPosition;
        Host.Run(1);
        Assert.NotNull(Popup);
        Assert.Equal(place, Player.WorldPosition);
        Controller._popupmanager.CloseCurrentPopup(true);
        Host.Run(3);
        // The positions are compared exactly, so he has to end right on the goal. After a
        // conversation he stays where it stopped him.
        Assert.Equal(walksOn ? goal : place, Player.WorldPosition);
    }

    [Fact]
    public void Who_lets_his_messages_show_another_way_no_longer_goes_the_old_one()
    {
        (GameData.DAY, GameData.currentTime) = (2, 600);
        QuestManager.Give(GuidanceQuestType.MeetWithGirls);
        Open("area03");
        Put(new(4, -8));
        // He needs a walk under way when the messages open, because a window of this sort would
        // otherwise let him go on with it when it closes.
        Controller.Aim.WalkTo(new(12, -8));
        Host.Run(0.5f);
        Controller.InstantiatePopup(popupName.smsQuest);
        Host.Run(0.5f);
        Tap(TextLibrary.showText("tX_guidanceQuestSmsTitle_0"));
        Tap(TextLibrary.showText("tX_clicktoshowtheway"));
        // The arrow now shows the new way, and the old walk must not have been taken up again.
        Assert.Equal((true, false), (ArrowPointer.IsActive, Controller.PlayerBody!.PlayerIsWalking()));
    }

    [Fact]
    public void On_a_journey_the_key_means_wife_and_child_in_turns()
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BRING_FAMILY) = (1, (int)NPCAlias.Nabila, [1, 1]);
        (GameData.BABY_NAME, GameData.BABY_GENDER, GameData.CHILD_GROWTHLEVEL) = ("Sari", 0, 100);
        Open("outdoor_downtown");
        var met = new List<string?>();
        for (var i = 0; i < 4; i++)
        {
            // Read before the key is pressed, since each talk passes the turn to the other. Four
            // rounds show that it also comes back.
            met.Add(Controller.Aim.ThingInReach()?.Entity.Name);
            Hold(Key.E);
            Host.Run(1);
            Assert.NotNull(Popup);
            Controller._popupmanager.CloseCurrentPopup(false);
            Host.Run(1);
        }
        Assert.Equal([$"{NPCAlias.Nabila}", ChildPlacer.Name, $"{NPCAlias.Nabila}", ChildPlacer.Name], met);
    }

    [Fact]
    public void Who_was_driven_to_a_door_means_it()
    {
        LetTheTownGrow();
        var door = WaypointLibrary.GetDataWithoutPlace(nameof(sceneName.inside_rumah))!;
        BeDriven($"{door.From}", door.PositionOutdoor);
        // He neither walks nor uses the map: arriving by car is enough for the key to mean the
        // door.
        Hold(Key.E);
        UntilIn(nameof(sceneName.inside_rumah));
    }

    [Fact]
    public void Who_was_driven_to_a_street_does_not_go_on_to_the_next()
    {
        foreach (var stop in TownPlan.Areas.Select(RideStop.Of))
        {
            BeDriven($"{stop.Area}", stop.Position);
            // Something else may be in reach, or nothing at all; only a way into the next street
            // is ruled out.
            Assert.IsNotType<ScenePortal>(Controller.Aim.ThingInReach());
        }
    }

    /// <summary>
    /// Position and packet have to be set before the scene opens. The Ride mark in the packet tells
    /// an arrival by car from coming out of a door, where the key would not mean the door.
    /// </summary>
    private void BeDriven(string scene, Vector2 place)
    {
        GameData.playerPosition = place;
        GameData.passedData = new generalBreakPacket(generalBreakPacket.Ride, scene, place, Direction.front, breakEnum.loadingArea, null);
        Open(scene);
    }

    /// <summary>Otherwise whoever taps through the words of the morning could sleep the new day away.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Who_has_just_got_up_does_not_mean_the_bed(bool hasGotUp)
    {
        (GameData.playerPosition, GameData.passedData) = (gameBase.findWakingPosition(), hasGotUp ? new wakingUpPacket() : null);
        Open(nameof(sceneName.inside_gudangPakRT));
        // Covers both cases: the bed must be meant without the packet, and must not be meant with
        // it.
        Assert.NotEqual(hasGotUp, Controller.Aim.ThingInReach() is interactiveObject { IsBed: true });
    }

    /// <summary>He steps aside for a lamp, but not for what he can use.</summary>
    [Fact]
    public void Who_walks_up_to_a_garden_bed_by_key_stops_before_it()
    {
        Open("garden_kosan02");
        Put(new(-2.67f, -2.5f));
        // The key is never let go, so for two seconds he keeps pushing against the bed and must
        // neither pass it nor slide off to another.
        App.Input.KeyDown(Key.W);
        Host.Run(2);
        Assert.Equal("gardenSlot06", Controller.Aim.ThingInReach()?.Entity.Name);
    }

    [Fact]
    public void Who_has_just_come_out_does_not_mean_the_door_until_the_map_leads_him_to_it()
    {
        const string home = nameof(sceneName.inside_rumah);
        LetTheTownGrow();
        var door = WaypointLibrary.GetDataWithoutPlace(home)!;
        // Only the position is set and no ride is passed, so he counts as having just come out.
        GameData.playerPosition = door.PositionOutdoor;
        Open(door.From.ToString());
        Assert.Null(Controller.Aim.ThingInReach());
        // He stands at the door already, so it is the choice on the map that makes the key mean
        // it.
        BeLedTo(home);
        Hold(Key.E);
        UntilIn(home);
    }
}
