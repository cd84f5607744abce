/*
 * Plays the ways to get about, and what they open up, through the interface: a lent bicycle, a car
 * and its fuel, a course with graduation, new clothes and better tools. Each test sets its
 * starting values in the shared GameData, lets Habits visit windows and press buttons, and then
 * compares money, fuel, time or lessons. The player and his habits are made anew for each test, as
 * xUnit constructs the class each time. MoveIntoTheHouse must come before the steps that need the
 * garage or the car dealer.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>From the lent bicycle to the own car, and with that to the diploma.</summary>
public sealed class WheelsTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;

    public WheelsTests() => he = new(player);

    public void Dispose() => player.Dispose();

    [Fact]
    public void A_bicycle_is_lent_ridden_and_bought()
    {
        (GameData.money, GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.sepedaTutorial]) = (900, 0);
        he.GoTo(nameof(sceneName.inside_tokoSepeda));
        he.Visit(popupName.vehiclePopup);
        he.Press("Bicycle");
        he.GoTo(nameof(sceneName.area04));
        Assert.True(tutorialManager.IsRunning(tutorialEnum.vehicleTutorial));
        player.Press("V", 0.5f);
        he.Press("Bicycle");
        he.ReadOn();
        // Borrowing is free: he sits on the bicycle and still has all of his 900.
        Assert.Equal(("bicycle", 900), (gameBase.instance!.playerObject!.Get<PersonFigure>()!.Pose, GameData.money));
        Assert.Single(he.Read, nameof(popupName.generalNotice));
        // The trial has to be among the saved values, so it is checked only after loading.
        player.SaveAndRestart();
        Assert.True(gameBase.IsBikeTrialActive());

        he.Visit(popupName.vehiclePopup);
        he.Press("Bicycle");
        he.Press("yes");
        // Moves the day on by the whole length of the trial after the purchase, so that riding
        // must now rest on owning the bicycle and not on the loan.
        GameData.DAY += GameData.BIKE_TRIAL_DURATION_DAYS;
        he.GoTo(nameof(sceneName.area04));
        Assert.Equal((0, true), (GameData.money, vehicleUIScript.CanRide((int)AbilityId.bicycle)));
    }

    [Fact]
    public void A_car_is_bought_filled_and_driven_round_the_country()
    {
        MoveIntoTheHouse();
        // This pays for the car and a full tank to the last coin: the check below expects 0 money
        // and 100 fuel.
        GameData.money = 24100;
        he.Visit(popupName.buyCar);
        he.Press("Family Car");
        he.Press("yes");
        he.Visit(popupName.buyGasolinePopup);
        he.Press("yes");
        // The filling ends in the garage, and the first drive needs him there because the car is
        // an object of that scene.
        he.ReadOn(() => player.IsFreeIn(nameof(sceneName.garasi_rumah)));
        Assert.Equal((0, 100), (GameData.money, Car.Current!.Fuel));

        var start = GameData.currentTime;
        Drive("normalcar", sceneName.bojongLima_rumahOrangtua);
        Drive("travelObject", sceneName.outdoor_kampus);
        Drive("mobil", sceneName.outdoor_downtown);
        Drive("mobil", sceneName.garasi_rumah);
        // The four drives use 69 together, which leaves 31 of the 100.
        Assert.Equal(100 - 30 - 20 - 3 - 16, Car.Current.Fuel);
        // The clock counts minutes, so the round trip takes between 7 and 7.5 hours, both ends
        // included.
        Assert.InRange(GameData.currentTime - start, 420, 450);
    }

    [Fact]
    public void A_student_finishes_his_second_course_and_graduates()
    {
        // The values set here put him shortly before his goal: the gown is owned, the car has
        // fuel, and farming stands at 1 with 90 points.
        MoveIntoTheHouse();
        (GameData.ABILITIES_DATA[(int)AbilityId.eliteCar], GameData.currentGasolineValue[(int)carProfileEnum.elitecar]) = (1, 50);
        (GameData.money, GameData.OWNED_COSTUME[(int)costume.Toga]) = (10080, 1);
        (GameData.CONSTRUCTION_SKILL, GameData.FARMING_SKILL, GameData.FARMING_SKILL_XP) = (3, 1, 90);
        he.GoTo(nameof(sceneName.garasi_rumah));
        Drive("elitecar", sceneName.outdoor_kampus);
        he.GoTo(nameof(sceneName.inside_kampus));
        Assert.True(tutorialManager.IsRunning(tutorialEnum.kampusTutorial));
        // Two lessons come before the graduation, and the three payments together use up the 10080
        // set above, so a changed price shows in the check of the money.
        for (var lessons = 0; lessons < 2; lessons++)
        {
            he.Visit(popupName.collegeTraining);
            he.Press("Farming");
            he.Press("yes");
        }

        he.Visit(popupName.collegeTraining);
        he.Press("Graduation");
        he.Press("yes");
        he.ReadOn();
        Assert.Equal((0, 1, (int)costume.Toga), (GameData.money, GameData.GRADUATION_COMPLETE[0], GameData.CURRENT_COSTUME));
        Assert.Equal(1, itemLibrary.getTotalItemCount(ItemEnum.IjasahPlayer_questOnly));
        he.Use("/portals/to home");
        he.ReadOn(() => player.IsFreeIn(gameBase.HomeScene));
        // 21 * 60 is 1260 minutes, nine in the evening, read only once he is free to move at home.
        Assert.Equal(21 * 60, GameData.currentTime);
    }

    [Fact]
    public void The_first_new_clothes_lead_to_the_wardrobe_in_the_phone()
    {
        (GameData.DAY, GameData.currentTime, GameData.money) = ((int)dayEnum.Wednesday, 600, 2000);
        // 0 marks the lesson as not yet given; the check at the end expects 1 after the wardrobe
        // has been used.
        GameData.TUTORIAL_COMPLETED[ClothesLesson.Mark] = 0;
        he.Visit(popupName.costume);
        he.Press("Buy Parking Vest");
        he.Press("yes");
        he.Press("close");
        player.Press("P", 0.5f);
        player.Tap("Clothes");
        player.Wait(0.5f);
        he.Press("Everyday Clothes");
        he.Press("close");
        Assert.Equal((0, 1), (GameData.CURRENT_COSTUME, GameData.TUTORIAL_COMPLETED[ClothesLesson.Mark]));
        Assert.True(gameBase.instance!.CanWalk);
    }

    [Fact]
    public void Each_better_tool_is_explained_once_after_the_shop()
    {
        // Four coupons are just enough for both tools, so 0 are left below.
        GameData.coupon = 4;
        // The first two kinds of tool are owned already, but their lessons are still to come.
        foreach (var kind in ToolKind.All[..2])
            (GameData.ABILITIES_DATA[kind.Index], GameData.TUTORIAL_COMPLETED[(int)kind.Lesson]) = (1, 0);
        player.Open(nameof(popupName.buySpecialPakRT));
        player.Wait(1);
        foreach (var tool in (string[])["Light Rod (x10)", "Wide Glove (x5)"])
        {
            he.Press(tool);
            he.Press("yes");
        }
        he.Press("close");
        Assert.True(tutorialManager.IsRunning(tutorialEnum.specialToolScavenging));
        player.Press("B", 0.5f);
        he.Press(nameof(AbilityId.scavengingGlove));
        Assert.Equal((0, 5, 10), (GameData.coupon, GameData.gloveData[1], GameData.fishingRodData[1]));

        // Closing the shop starts one lesson at a time: the glove's came first, and the rod's is
        // expected after a second visit, even without a purchase.
        player.Open(nameof(popupName.buySpecialPakRT));
        player.Wait(1);
        he.Press("close");
        Assert.True(tutorialManager.IsRunning(tutorialEnum.specialToolFishing));
    }

    /// <summary>
    /// Sets directly what the car tests start from, so that they need not play the way there.
    /// </summary>
    private static void MoveIntoTheHouse()
    {
        (GameData.KOSAN, GameData.GARAGE_COMPLETE) = (3, true);
        GameData.unlockedVillageBuildings[(int)villageBuildings.cardealer] = 1;
    }

    /// <summary>
    /// Uses the object with this name in the current scene, picks the goal in the travel menu and
    /// returns once the player is free there. The name depends on where the car stands: "normalcar"
    /// or "elitecar" in the garage, "travelObject" or "mobil" elsewhere.
    /// </summary>
    private void Drive(string car, sceneName to)
    {
        he.Use(car);
        he.Reach(popupName.carTravelingMenu);
        he.Press(to.ToString());
        he.Press("yes");
        // Waiting for the road first proves that the trip led through the travelling scene and was
        // no direct change to the goal.
        player.Until(() => player.Scene.Name == nameof(sceneName.travelingScene), "the road", 10);
        he.ReadOn(() => player.IsFreeIn(to.ToString()));
    }
}
