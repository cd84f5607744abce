/*
 * Opens places under a chosen state of story, calendar and purchases and checks which things,
 * people and ways are there. A test fills the static game data first and opens the scene after
 * that, since the scene takes its look from the data; a later change of hour goes through At, and
 * other changes are followed by opening the scene again. Small helpers look things up by their
 * path in the scene.
 */
using System.Globalization;
using CoreGame;
using CoreGame.Locations;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>What the places show of the story, the calendar and what the player has bought.</summary>
public sealed class PlacesTests : SceneTest
{
    public PlacesTests()
    {
        Finish(ContentLibraries.LoadAll());
        // With the tutorials done, every test starts from the same quiet state in week 3 at 9:00,
        // and changes only what it is about.
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
        (GameData.CURRENT_WEEK, GameData.currentTime) = (3, 9 * 60);
    }

    private static Scene Here => App.Scenes.Current!;

    /// <summary>
    /// Groups go before objects of the same name. A name found in neither throws, so a misspelt one
    /// fails the test and does not pass as hidden.
    /// </summary>
    private static bool IsShown(string name) => (Here.Find($"/groups/{name}") ?? Here.Find($"/objects/{name}"))!.Active;

    /// <summary>
    /// Holds only for objects that show exactly one still; Single fails on none or several.
    /// </summary>
    private static string PieceOf(string name) => Find<Dressing>($"/objects/{name}").Stills.Single().Name;

    /// <summary>
    /// Gives the player a home, a wife and a baby at once. It is called before the scene is opened.
    /// </summary>
    private static void HasBaby(NPCAlias wife, int growth)
    {
        (GameData.KOSAN, GameData.MARRIED, GameData.WIFE_ID) = (3, 1, (int)wife);
        (GameData.WIFE_WANTTOHAVEBABY, GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER) = (true, true, "Sari", 0);
        GameData.CHILD_GROWTHLEVEL = growth;
    }

    private void At(int hour)
    {
        GameData.currentTime = hour * 60;
        // Setting the clock alone changes nothing in an open scene. This check lets it react, and
        // the frame after it lets the reaction take effect.
        Controller.CheckDayPartChange(withPopup: false);
        Host.Frame();
    }

    /// <summary>
    /// The things named here all exist in their scene but must be inactive.
    /// </summary>
    [Theory]
    [InlineData("inside_rumah", "crib babyShelf toybox babyCarpet childThings lemariIstri messyHouseParent")]
    [InlineData("inside_rumah_secondFloor", "childFurnitures childBed treasureToy WifeRoomPoint roomBuildingPoint petThings")]
    [InlineData("garasi_rumah", "junkcar normalcar elitecar bikeObject garageOnBuild")]
    [InlineData("area03", "garasi gerobakAbuGosok gerobakKolak")]
    [InlineData("outdoor_kampus", "mobil gerobakBensin")]
    [InlineData("bojongLima_outdoorKanan", "gerobakBensin")]
    [InlineData("inside_hotelRusak", "roomBuildingPoint")]
    public void What_is_not_earned_is_not_there(string scene, string things)
    {
        Open(scene);
        Assert.DoesNotContain(things.Split(' '), IsShown);
    }

    /// <summary>
    /// The cart is an object that is shown or hidden, while the seller is a person who is there or
    /// not, so both are asked.
    /// </summary>
    [Theory]
    [InlineData(9, false)]
    [InlineData(16, true)]
    public void The_compote_seller_comes_and_goes_with_his_cart(int hour, bool isThere)
    {
        GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS = true;
        Open("area03");
        At(hour);
        Assert.Equal((isThere, isThere), (IsShown("gerobakKolak"), Here.Find("/characters/penjualKolak") != null));
    }

    [Fact]
    public void A_room_shows_its_own_furniture_and_the_fridge()
    {
        (GameData.FURNITURE_LEVEL[1, 0], GameData.FURNITURE_LEVEL[2, 1], GameData.REFRIGATOR_UNIT) = (2, 3, 1);
        // The first index is the room and the second the kind of furniture, 0 for fitness and 1
        // for study. The pieces count from 1 and the levels from 0, so level 2 shows fitness-3 and
        // an untouched level shows study-1.
        Open("inside_kosan01");
        Assert.Equal(("upgrades/fitness-3", "upgrades/study-1"), (PieceOf("currentFitnessItem"), PieceOf("currentStudyItem")));
        Open("inside_kosan02");
        Assert.Equal(("upgrades/fitness-1", "upgrades/study-4"), (PieceOf("currentFitnessItem"), PieceOf("currentStudyItem")));
        Assert.Equal("furniture/fridge-2", PieceOf("kulkas"));
    }

    /// <summary>
    /// At level 2 there is only the place for a crib, and at level 3 the baby lies in it, awake at
    /// 9 and asleep at 22. Asih's baby has a picture of its own, and a toddler leaves the crib
    /// empty.
    /// </summary>
    [Theory]
    [InlineData(NPCAlias.Nabila, 2, 0, 9, "crib-place", "03")]
    [InlineData(NPCAlias.Nabila, 3, 0, 9, "crib-awake", "04")]
    [InlineData(NPCAlias.Asih, 3, 0, 22, "crib-asleep-ghost", "05")]
    [InlineData(NPCAlias.Nabila, 3, GameData.ChildtoddlerLevel, 9, "crib", "00")]
    public void The_crib_follows_the_baby(NPCAlias wife, int level, int growth, int hour, string piece, string text)
    {
        HasBaby(wife, growth);
        GameData.BABY_ROOMREQLEVEL[0] = level;
        Open("inside_rumah");
        At(hour);
        Assert.True(IsShown("crib"));
        Assert.Equal($"baby/{piece}", PieceOf("crib"));
        // The description has to change together with the picture, or the crib would be described
        // as something it does not show.
        Assert.Equal($"tX_houseBabycribDesc{text}", Find<ObjectWithDescriptions>("/objects/crib").TextKey);
    }

    /// <summary>
    /// Runs through the whole course of a construction: the spot offers it, the player walks there
    /// and is asked, and after the work is finished the place looks different.
    /// </summary>
    [Theory]
    [InlineData("inside_rumah_secondFloor", itemToBuild.childRoom)]
    [InlineData("inside_rumah_secondFloor", itemToBuild.treasureToy)]
    [InlineData("inside_rumah_secondFloor", itemToBuild.fishingToy)]
    [InlineData("inside_rumah_secondFloor", itemToBuild.gardeningToy)]
    [InlineData("garasi_rumah", itemToBuild.carGarage)]
    [InlineData("bojongLima_rumahOrangtua", itemToBuild.parentHouse1)]
    [InlineData("bojongLima_rumahOrangtua", itemToBuild.parentHouse2)]
    [InlineData("inside_hotelRusak", itemToBuild.hotelEnaEna)]
    [InlineData("Outdoor_Jembatan", itemToBuild.jembatanRusak)]
    public void A_construction_is_offered_at_its_place_and_changes_it(string scene, itemToBuild target)
    {
        HasBaby(NPCAlias.Nabila, GameData.MAXCHILD_GROWTHLEVEL);
        // The plan tells whether the target is a toy, and for a toy the child's room is set as
        // finished. The second parent house likewise gets the first one as finished.
        var plan = Construction.Of(target)!;
        (GameData.CHILDROOM_COMPLETE, GameData.CHILD_ABILITY) = (plan.Toy != null, [1, 1, 1]);
        (GameData.PARENT_HOUSE_COMPLETE[0], GameData.STORY_JOKOASIH[1]) = (target == itemToBuild.parentHouse2, 1);
        Array.Fill(GameData.EVENT_COMPLETED, 1);
        // The child's room is offered while this quest is running.
        QuestManager.takenChildGrowthQuest = [new() { questType = ChildGrowthQuestType.buildRoom }];
        itemBuildingCaller? Opener() =>
            Here.All<itemBuildingCaller>().LastOrDefault(one => one.toBuild == target && one.Entity.ActiveInScene);

        Open(scene);
        // The player walks to the spot first, so the question appears only after a while.
        Controller.Aim.GoAndUse(Opener()!);
        Until(() => Popup == nameof(popupName.itemBuild), 40);
        Assert.Single(Controller.PopUpObject!.Tree().OfType<BuildQuestion>());

        // Finishes the work at once without waiting for it. The scene is then opened again to show
        // the result.
        plan.Finish();
        Open(scene);
        // A finished building is no longer offered. A toy keeps its spot, but its piece must no
        // longer be the one that marks an empty place.
        if (plan.Toy == null) Assert.Null(Opener());
        else Assert.DoesNotContain("place", PieceOf($"{target}"), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(0, "Telur")]
    [InlineData(1, "Seblak Gorengan Cilok Bakso MieAyam")]
    [InlineData(2, "sate gadoGado jengkolBalado saladBuah")]
    public void Mother_cooks_once_a_day_in_the_house_that_she_has(int stage, string dishes)
    {
        // Stage 0 is the old house, stage 1 sets the first flag and stage 2 both. The door then
        // leads to the house numbered one higher.
        GameData.PARENT_HOUSE_COMPLETE = [stage > 0, stage > 1];
        Open("bojongLima_rumahOrangtua");
        Find<enterBuilding>("/objects/pintuRumahOrangtua").Use();
        UntilIn($"inside_parentHouse{stage + 1}");
        // The first talk brings a dish and the second, on the same day, nothing.
        for (var talk = 0; talk < 2; talk++)
        {
            Find<ITappable>("/characters/Ibu").Use();
            Host.Frame();
            Assert.IsType<DialogueSystem>(Controller.PopUpObject).EndDialogue();
            Host.Run(1);
            Assert.Equal(talk == 0, Popup == nameof(popupName.generalReward));
            Controller.PopUpObject?.closeMenu();
        }
        // Which of the dishes she cooks is left open; together they must come to exactly one.
        Assert.Equal(1, dishes.Split(' ').Sum(dish => itemLibrary.getTotalItemCount(Enum.Parse<ItemEnum>(dish))));
    }

    [Fact]
    public void The_car_and_the_stroller_come_along_and_fuel_is_sold()
    {
        HasBaby(NPCAlias.Nabila, 0);
        (GameData.BRING_FAMILY, GameData.GARAGE_COMPLETE, GameData.currentCarProfile) = ([1, 1], true, carProfileEnum.junkcar);
        Open("outdoor_downtown");
        Assert.True(IsShown("carProfile.junkcar") && IsShown("mobil") && IsShown("gerobakBensin"));
        Assert.False(IsShown("carProfile.normalcar"));
        Assert.NotNull(Here.Find("/characters/baby"));
        // At night the baby is replaced by a sleeping one, which is a person with another name.
        At(22);
        Assert.Equal((false, true), (Here.Find("/characters/baby") != null, Here.Find("/characters/babySleep") != null));
        // A grown child needs no stroller, but the scene must be opened again to notice it.
        GameData.CHILD_GROWTHLEVEL = GameData.MAXCHILD_GROWTHLEVEL;
        Open("outdoor_downtown");
        Assert.Null(Here.Find("/characters/babySleep"));
    }

    [Fact]
    public void The_ironing_cart_leaves_at_night_and_frees_its_ground()
    {
        GameData.KOSAN = 3;
        Open("area03");
        // The place is noted before the cart leaves, because it has to be asked about again
        // afterwards.
        var ground = Find<Dressing>("/groups/gerobakAbuGosok/gerobakAbuGosok").Blocks[0].Center;
        At(12);
        Assert.True(Here.Paths!.IsBlocked(ground));
        At(19);
        // Hiding the cart is not enough: its ground must be free for walking too.
        Assert.False(Here.Paths.IsBlocked(ground));
    }

    /// <summary>
    /// Each case names one decoration that belongs to the date and one that does not, so a place
    /// that showed everything would fail.
    /// </summary>
    [Theory]
    [InlineData("2025-12-25", "area05", "XmasTree", "regularTree")]
    [InlineData("2026-02-14", "area05", "ValentineTree", "XmasTree")]
    [InlineData("2025-08-17", "area02", "showIndependenceObject", "showNormalObject")]
    [InlineData("2025-06-01", "area06", "ListObjectIdulAdha2025", "LunarDecoration._lanterns")]
    [InlineData("2025-01-29", "area01", "LunarDecoration._lanterns", "LunarDecoration._tents")]
    [InlineData("2025-04-20", "inside_gereja", "listOfEasterDecoration", "listOfChristmasDecoration")]
    public void Places_dress_for_their_holidays(string date, string scene, string shown, string hidden)
    {
        App.Clock.Start = DateTime.Parse(date, CultureInfo.InvariantCulture);
        // The game takes its calendar date from the clock set above, before the scene chooses its
        // decoration.
        RealDate.Take(true, App.Clock.Now);
        GameData.LUNAR_EVENT[1] = 1;
        Open(scene);
        Assert.Equal((true, false), (IsShown(shown), IsShown(hidden)));
    }

    [Fact]
    public void The_leader_leaves_his_celebration_only_by_his_own_door()
    {
        (GameData.KOSAN, GameData.BRANDON_ARRESTED_EVENT[8]) = (3, 1);
        Open("area03");
        Assert.True(Controller.isDisableUI);
        // A way out is a thing that is active, not locked and leads somewhere. Only the door of
        // his house may be left.
        var ways = Here.All<interactiveObject>().Where(one => one is { IsLocked: false, Entity.ActiveInScene: true, LeadsTo: not null });
        Assert.Equal("rumah", Assert.Single(ways).Entity.Name);
        Assert.NotNull(Here.Find("/objects/rumah/secondArrowObject"));
    }

    [Fact]
    public void The_eviction_begins_although_the_scene_is_locked()
    {
        // Marks the events before this one as seen, but neither the eviction itself nor those
        // after it, so it is the next to play.
        Array.Fill(GameData.EVENT_COMPLETED, 1, 0, (int)cutsceneTitleEnum.LandLordEvent);
        GameData.LANDLORD_EVENT_FIRSTDAY = true;
        App.Scenes.Load("area01");
        // The cutscene has to open its conversation even though the interface is disabled.
        Until(() => Popup == nameof(popupName.conversation));
        Assert.Equal(("LandLordEvent", true), (CutsceneManager.instance!.Playing, Controller.isDisableUI));
    }

    [Theory]
    [InlineData(GuidanceQuestType.GoToBrandonParent, false, "05_JembatanRoboh")]
    [InlineData(GuidanceQuestType.FixBrokenBridge, true, "06_BertemuOrtuAsli")]
    public void Who_comes_to_the_bridge_has_done_his_errand(GuidanceQuestType errand, bool isMended, string scene)
    {
        // The first four parts of the story are over when the bridge is still broken, and the
        // first five when it is mended.
        Array.Fill(GameData.BRANDON_ARRESTED_EVENT, 1, 0, isMended ? 5 : 4);
        (GameData.BRIDGE_HAS_FIXED, GameData.Seen(cutsceneTitleEnum.BrandonArrested5)) = (isMended, isMended ? 1 : 0);
        // The errand is given before the scene loads, because arriving there is what completes it.
        QuestManager.Give(errand);
        App.Scenes.Load("Outdoor_Jembatan");
        Until(() => CutsceneManager.instance?.Playing == scene);
        Assert.False(QuestManager.isAnyGuidanceQuestTaken(errand));
        // The reward waits until the scene is over
        Assert.True(PopUpManager.isPopupQueueExist(popupName.endQuest));
    }

    [Fact]
    public void Wife_and_child_come_into_the_boutique_once()
    {
        HasBaby(NPCAlias.Indah, 0);
        Open("inside_buTik");
        // The second call must neither add the baby again nor lengthen the wife's conversation.
        for (var call = 0; call < 2; call++) Assert.IsType<inside_buTik>(Controller.localScript).summonWifeAndChild();
        Assert.Equal(2, Find<NPCInteraction>("/characters/Indah").ConversationList.Count);
        Assert.Single(Here.Entities, entity => entity.Name == "baby");
    }

    /// <summary>
    /// The same spot only gives a remark in ordinary times and offers a choice while the quest is
    /// running.
    /// </summary>
    [Theory]
    [InlineData(false, nameof(popupName.conversation))]
    [InlineData(true, nameof(popupName.NPCOption))]
    public void A_spot_can_be_searched_while_its_story_asks_for_it(bool isSought, string answer)
    {
        GameData.KOSAN = 3;
        if (isSought) QuestManager.takenCommonQuest.Add(new() { questType = CommonQuestType.BaskoroQuest5 });
        Open("inside_rumah");
        Find<InvestigationSpot>("/objects/papanNama").Use();
        Assert.Equal(answer, Popup);
    }

    [Fact]
    public void The_cat_with_the_duck_spins_once_in_a_rest()
    {
        GameData.DRUSEL_INDICATOR = true;
        Open("inside_gudangPakRT");
        var cat = NPCPlacer.instantiatePet(new(petAlias.cat02, Player.WorldPosition, Direction.left))!;
        // Its own daily life would give the cat other things to do, so only the figure is left.
        cat.Get<PetLife>()!.Destroy();
        var figure = cat.Get<PetFigure>()!;
        // The spin comes between 4.5 and 6.5 seconds of rest: not before this check, and within
        // the two seconds after it.
        Host.Run(4.5f);
        Assert.NotEqual(Trick.Spin, figure.Doing);
        Until(() => figure.Doing == Trick.Spin, 2);
        Host.Run(2);
        // The spin is over by now. Twelve looks, one second apart, must not find another in the
        // same rest.
        for (var i = 0; i < 12; i++, Host.Run(1)) Assert.NotEqual(Trick.Spin, figure.Doing);
    }

    [Fact]
    public void Butterflies_and_dragonflies_keep_to_their_circles()
    {
        Open("inside_gudangPakRT");
        var (calm, restless) = (Here.Add("butterfly"), Here.Add("dragonfly"));
        // With a radius of 1 and no randomness the butterfly has a single place, one unit above
        // its start.
        calm.Add(new Butterfly(calm.Add(new PersonFigure("butterfly")), radius: 1, moveRandomness: 0));
        restless.Add(new Dragonfly(restless.Add(new PersonFigure("dragonfly")), radius: 2));
        Host.Run(2);
        var first = restless.WorldPosition;
        Host.Run(3);
        // The dragonfly rests between the second and the fifth second, so its place is the same at
        // both.
        Assert.Equal((new(0, 1), first), (calm.WorldPosition, restless.WorldPosition));
        Host.Run(3);
        Assert.NotEqual(first, restless.WorldPosition);
        // It has moved on but is still two units from the origin, where it was added, so it has
        // kept to its circle.
        Assert.Equal(2, restless.WorldPosition.Length(), 0.01);
    }
}
