/*
 * Tests what a trip by car takes and changes: time, fuel, school, the wife's income and who comes
 * along. Most tests prepare `GameData`, make a `Trip` and read its properties or call `Book`,
 * which carries the effects into `GameData`. Others go through the travel window with `Choose`,
 * let the travelling scene run, or buy fuel at a pump. The constructor gives the player a car and
 * marks the first visit to the parents as done, so that a test about that visit has to undo this.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Shops;

namespace Tirovan.Tests.Travel;

/// <summary>The road map and the pumps, with a family car in the garage.</summary>
public sealed class TripTests : ShopTest
{
    private static readonly Car car = Car.All[1];

    public TripTests()
    {
        (GameData.ABILITIES_DATA[(int)car.Ability], GameData.currentCarProfile) = (1, car.Profile);
        // While this is 0, the whole family comes along to `HomeTown` without a question.
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.bojongLimaIntro] = 1;
    }

    /// <summary>
    /// The last two cases differ in passengers alone: wife and child raise the fuel from 16 to 36
    /// but leave the 100 minutes as they are.
    /// </summary>
    [Theory]
    [InlineData(0, false, 120, 20), InlineData(1, false, 100, 16), InlineData(2, false, 70, 11), InlineData(1, true, 100, 36)]
    public void Time_and_fuel_go_by_car_and_passengers(int which, bool withFamily, int minutes, int fuel)
    {
        var trip = new Trip(Car.All[which], Destination.Town, Destination.Downtown) { bringWife = withFamily, bringChild = withFamily };
        Assert.Equal((minutes, fuel), (trip.Minutes, trip.Fuel));
    }

    /// <summary>
    /// One way takes this car 16, so 15 is too little, 16 just arrives and 32, twice 16, also
    /// brings it back.
    /// </summary>
    [Theory, InlineData(15, false, false), InlineData(16, true, false), InlineData(32, true, true)]
    public void The_tank_may_hold_enough_for_one_way_only(int fuel, bool arrives, bool returns)
    {
        car.Fuel = fuel;
        var trip = new Trip(car, Destination.Town, Destination.Downtown);
        Assert.Equal((arrives, returns), (trip.HasEnoughFuel, trip.HasFuelToReturn));
    }

    /// <summary>
    /// The child must be big enough and enrolled for a day to be missed. Tuesday at 9 costs one;
    /// Tuesday at 15 and Saturday do not. `currentTime` counts minutes, hence the factor 60.
    /// </summary>
    [Theory]
    [InlineData(dayEnum.Tuesday, 9, true), InlineData(dayEnum.Tuesday, 15, false), InlineData(dayEnum.Saturday, 9, false)]
    public void A_trip_can_cost_the_child_a_school_day(dayEnum day, int hour, bool misses)
    {
        Marry();
        (GameData.CHILD_GROWTHLEVEL, GameData.CHILD_SCHOOL_STATUS) = (GameData.ChildbigLevel, true);
        (GameData.DAY, GameData.currentTime) = ((int)day, hour * 60);
        var trip = new Trip(car, Destination.Town, Destination.Downtown) { bringChild = true };
        Assert.Equal(misses, trip.CostsSchool);
        // `CostsSchool` must follow the passenger when the choice is changed on the same trip.
        trip.bringChild = false;
        Assert.False(trip.CostsSchool);
    }

    [Fact]
    public void The_family_stays_with_the_player_until_he_is_home()
    {
        Marry();
        // Only the child is set here, yet the next leg has the wife along as well: she comes
        // unless she is taken off the trip.
        var there = new Trip(car, Destination.Town, Destination.Campus) { bringChild = true };
        Assert.True(there.AsksWhoComes);
        there.Book();
        // This leg starts away from town, so there is no question, and whoever came along stays
        // along.
        var onwards = new Trip(car, Destination.Campus, Destination.Downtown);
        Assert.Equal((false, true, true), (onwards.AsksWhoComes, onwards.bringWife, onwards.bringChild));
        // Booking the way home clears `BRING_FAMILY`; without that, the next trip from town would
        // start with old passengers.
        new Trip(car, Destination.Downtown, Destination.Town).Book();
        Assert.Equal([0, 0], GameData.BRING_FAMILY);
    }

    [Fact]
    public void Everybody_comes_on_the_first_visit_to_the_parents_and_nobody_to_the_police()
    {
        Marry();
        (GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.CHILD_GROWTHLEVEL) = (true, "Asep", 1);
        (GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.bojongLimaIntro], GameData.BRANDON_ARRESTED_EVENT[0]) = (0, 1);
        // With the intro back at 0, the visit to the parents takes both without asking. The arrest
        // event set above makes the trip downtown one for the player alone, also without asking.
        var (home, city) = (new Trip(car, Destination.Town, Destination.HomeTown), new Trip(car, Destination.Town, Destination.Downtown));
        Assert.Equal((false, true, true), (home.AsksWhoComes, home.bringWife, home.bringChild));
        Assert.Equal((false, false, false), (city.AsksWhoComes, city.bringWife, city.bringChild));
    }

    /// <summary>Without power her business earns nothing.</summary>
    [Fact]
    public void Nobody_earns_by_being_away()
    {
        // Her income for the day stays at 0 here, so the booking must neither add to it nor push
        // it below zero.
        Marry();
        (GameData.WIFEROOM_COMPLETE, GameData.WIFEROOM_TYPE, GameData.daypart) = (true, 1, dayPart.day);
        new Trip(car, Destination.Town, Destination.Campus).Book();
        Assert.Equal(0, GameData.WIFE_BUSINESS_INCOME[GameData.DAY]);
    }

    [Fact]
    public void While_her_captors_are_about_she_goes_nowhere()
    {
        Marry();
        // Alone, this would make her come to the parents. The captors must outweigh it.
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.bojongLimaIntro] = 0;
        GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Reported] = 1;
        Assert.False(new Trip(car, Destination.Town, Destination.HomeTown).bringWife);
    }

    /// <summary>
    /// Being away for the day part leaves half of the income, in whole numbers, and being away for
    /// the afternoon as well leaves nothing.
    /// </summary>
    [Fact]
    public void Two_absences_cost_the_wife_her_whole_day()
    {
        Marry();
        (GameData.WIFEROOM_COMPLETE, GameData.WIFEROOM_TYPE, GameData.WIFEROOM_LEVEL) = (true, 1, 1);
        var full = GameData.WIFE_BUSINESS_INCOME[GameData.DAY] = GameData.WifeRoomIncomeBase[(wifeBusinessRoom)1][1];
        foreach (var (part, left) in ((dayPart, int)[])[(dayPart.day, full / 2), (dayPart.afternoon, 0)])
        {
            GameData.daypart = part;
            new Trip(car, Destination.Town, Destination.Campus).Book();
            Assert.Equal(left, GameData.WIFE_BUSINESS_INCOME[GameData.DAY]);
        }
    }

    /// <summary>
    /// This trip needs 15. With 14 a dialogue appears instead of a travel packet. The tank is
    /// unchanged in both cases, because choosing a trip burns no fuel yet.
    /// </summary>
    [Theory]
    [InlineData(15, true), InlineData(14, false)]
    public void Nobody_leaves_town_without_the_fuel(int fuel, bool leaves)
    {
        car.Fuel = fuel;
        Choose(sceneName.garasi_rumah, sceneName.outdoor_kampus);
        Assert.Equal((leaves, !leaves, fuel), (GameData.passedData is travelingPacket, Stage.PopUpObject is DialogueSystem, car.Fuel));
        // Once the trip is chosen, Escape must not close the travel window. After the refusal no
        // travel window is left.
        Press(Key.Escape);
        Assert.Equal(leaves, Stage.PopUpObject is carTravelPopup);
    }

    [Fact]
    public void A_car_that_is_stranded_is_towed_into_its_garage()
    {
        Choose(sceneName.outdoor_downtown, sceneName.outdoor_kampus);
        // `Choose` has already confirmed the trip; this second yes accepts the tow.
        Tap("yes");
        var tow = Assert.IsType<generalBreakPacket>(GameData.passedData);
        // The tow ends at the garage in town, wherever the car stood, and sets the clock to 1560
        // minutes, which is 26 times 60.
        Assert.Equal(("garasi_rumah", Destination.Town.Arrival, 1560), (tow.sceneToMoveTo, tow.playerPosition, GameData.currentTime));
    }

    /// <summary>
    /// Covers all pairs, including a place to itself, so a way is never empty. Its ends may lie
    /// less than 0.2 from the places they belong to.
    /// </summary>
    [Fact]
    public void A_road_leads_from_every_place_to_every_other()
    {
        var map = new RoadMap(SceneFile.Load(nameof(sceneName.travelingScene)));
        Assert.All(from start in Destination.All from goal in Destination.All select (start, goal), trip =>
        {
            var way = map.Way(trip.start, trip.goal);
            Assert.True((way[0] - map.PlaceOf(trip.start)).Length() < 0.2f && (way[^1] - map.PlaceOf(trip.goal)).Length() < 0.2f);
        });
    }

    [Fact]
    public void The_journey_ends_at_the_broken_bridge()
    {
        // The drive burns 11 of these 50 in total. The check after 1.4 seconds shows that the fuel
        // goes down along the way and not all at the end.
        car.Fuel = 50;
        new Trip(car, Destination.Downtown, Destination.RumahBrandon).Book();
        // Only the travelling scene is really built. The scenes that follow are bare, so nothing
        // in them can change the outcome.
        App.Scenes.Build = name => name == nameof(sceneName.travelingScene) ? SceneBuilder.Build(name) : new Scene(name);
        App.Scenes.Load(nameof(sceneName.travelingScene));
        Host.Run(1.4f);
        Assert.InRange(car.Fuel, 40, 49);
        Host.Run(3);
        var journey = (travelingPacket)GameData.passedData!;
        Assert.Equal(("breakScene", "Outdoor_Jembatan", Destination.Jembatan.Arrival, 39),
            (App.Scenes.Current!.Name, journey.sceneToMoveTo, journey.playerPosition, car.Fuel));
    }

    /// <summary>
    /// In `area02` the 50 missing units cost 50 money; with 49, or with a full tank, nothing
    /// happens. At `outdoor_kampus` the same fill costs 30 coupons. From 40 units the 30 coupons
    /// are not enough, and the 99 money is not touched instead.
    /// </summary>
    [Theory]
    [InlineData("area02", 50, 50, 0, 0, 100), InlineData("area02", 50, 49, 49, 0, 50), InlineData("area02", 100, 9, 9, 0, 100)]
    [InlineData("outdoor_kampus", 50, 9, 9, 30, 100), InlineData("outdoor_kampus", 40, 99, 99, 0, 40)]
    public void Fuel_costs_money_in_town_and_coupons_by_the_road(string scene, int fuel, int money, int left, int coupons, int filled)
    {
        Finish(CutsceneLibrary.instance.getLibrary());
        GoTo(scene);
        (car.Fuel, GameData.money, GameData.coupon) = (fuel, money, 30);
        Open(popupName.buyGasolinePopup);
        Tap("yes");
        Assert.Equal((left, 30 - coupons, filled), (GameData.money, GameData.coupon, car.Fuel));
    }

    /// <summary>
    /// Sets up the marriage alone; tests about the child set its growth and name themselves.
    /// </summary>
    private static void Marry() => (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Nabila);

    /// <summary>
    /// Goes to the starting place first, because the trip begins where the player is. The targets
    /// in the window carry the names of their scenes.
    /// </summary>
    private void Choose(sceneName here, sceneName there)
    {
        GoTo(here.ToString());
        Open(popupName.carTravelingMenu);
        Tap(there.ToString());
        Tap("yes");
    }
}
