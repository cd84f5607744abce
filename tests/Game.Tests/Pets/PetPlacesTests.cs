/*
 * Checks where pets stand, how they follow and what they search for. Most tests set week, time,
 * pet houses and vehicle in GameData, then open a scene and compare PetsHere, the names of the
 * pets in it. The order matters: the state has to be complete before Open, because opening a scene
 * places its pets, and later changes need respawnNPC or another Open to show. The last tests let
 * time run and watch a pet walk, rummage or dig.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class PetPlacesTests : PetTest
{
    /// <summary>
    /// The first row meets all conditions, and each other row breaks one: the wrong part of the
    /// day, too early a week, or pets not unlocked.
    /// </summary>
    [Theory]
    [InlineData(12, true, dayPart.morning, "dog01")]
    [InlineData(12, true, dayPart.night, "")]
    [InlineData(1, true, dayPart.morning, "")]
    [InlineData(12, false, dayPart.morning, "")]
    public void A_stray_is_where_its_table_says_once_there_are_pets(int week, bool areUnlocked, dayPart part, string seen)
    {
        (GameData.CURRENT_WEEK, GameData.petUnlocked, GameData.currentTime) = (week, areUnlocked, 6 * 60);
        // The clock stands at 6:00, which is morning. The night row therefore fills in a place for
        // a part of the day that isn't now, and no dog may appear.
        Pet(petAlias.dog01).locationScene[(int)part] = "area02";
        Open("area02");
        Assert.Equal(seen, PetsHere);
    }

    /// <summary>
    /// Without a big house both presents wait in town. With one, the garden shows only kambing01,
    /// because it is the current big pet, and the horse is seen in neither place.
    /// </summary>
    [Theory]
    [InlineData(0, "kambing01 horse01", "")]
    [InlineData(1, "", "kambing01")]
    public void Presents_wait_in_town_until_the_big_house_holds_them(int level, string inTown, string inGarden)
    {
        (GameData.GOAT_IDUL_ADHA, GameData.petHouses[1], GameData.currentBigPetAlias) = (true, level, Tame(petAlias.kambing01).alias);
        PetSystem.UnlockFullSkill_Horse01();
        Open("area03");
        Assert.Equal(inTown, PetsHere);
        Open(Garden);
        Assert.Equal(inGarden, PetsHere);
    }

    /// <summary>
    /// The text and the real place must agree. In week 1 without a house the player is told to
    /// wait, and the empty scene name means that the horse is found in neither of the two places.
    /// </summary>
    [Theory]
    [InlineData(12, 1, "House Garden", Garden)]
    [InlineData(12, 0, "Kenanga Street", "area03")]
    [InlineData(1, 0, "second week on: Kenanga Street", "")]
    public void A_horse_that_is_a_present_is_at_once_where_the_player_is_told(int week, int level, string told, string scene)
    {
        (GameData.CURRENT_WEEK, GameData.petHouses[1]) = (week, level);
        PetSystem.Adopt(Pet(petAlias.horse01));
        Assert.EndsWith(told, PetSystem.PlaceToMeet(Pet(petAlias.horse01)));
        foreach (var place in (string[])["area03", Garden])
        {
            Open(place);
            Assert.Equal(place == scene ? "horse01" : "", PetsHere);
        }
    }

    [Fact]
    public void The_reindeer_without_a_home_comes_at_midnight()
    {
        GameData.REINDEER_UNLOCKED = true;
        Open("area05");
        Assert.Equal("", PetsHere);
        GameData.daypart = dayPart.midnight;
        // The scene is already open, so the new part of the day only takes effect when the
        // characters are placed again.
        Controller.respawnNPC();
        Assert.Equal("rusa02", PetsHere);
    }

    [Fact]
    public void The_ridden_horse_follows_into_the_garden_and_frees_the_player_when_sent_home()
    {
        PetSystem.UnlockFullSkill_Horse01();
        (GameData.usingVehicle, GameData.currentVehicle, GameData.petHouses[1]) = (true, (int)AbilityId.horse, 1);
        Open("area03");
        // A horse that is being ridden isn't listed as a pet. In the garden it must still be ready
        // as a vehicle.
        Assert.Equal("", PetsHere);
        Open(Garden);
        Assert.True(PetSystem.IsReadyVehicle(petAlias.horse01));

        // The player dismounts before speaking to the horse. The last option sends it home: it
        // stops being the walking pet and the vehicle, but stays visible in the garden.
        GameData.usingVehicle = false;
        Controller.interactWithPet(Pet(petAlias.horse01));
        Host.Run(3);
        Controller.PopUpObject!.Tree().OfType<NPCOptionButton>().Last().Press();
        Assert.Equal((petAlias.none, false, "horse01"), (GameData.currentWalkPetAlias, PetSystem.HorseIsHisVehicle, PetsHere));
    }

    [Fact]
    public void A_horse_that_cannot_come_to_a_feast_trots_home()
    {
        PetSystem.UnlockFullSkill_Horse01();
        (GameData.usingVehicle, GameData.currentVehicle, GameData.petHouses[1]) = (true, (int)AbilityId.horse, 1);
        Open("area03");
        // The horse is left behind in town, yet it must be found in the garden when that is opened
        // next.
        PetSystem.LeaveHorse();
        Open(Garden);
        Assert.Equal("horse01", PetsHere);
    }

    [Fact]
    public void Nobody_gets_out_of_a_car_on_horseback()
    {
        PetSystem.UnlockFullSkill_Horse01();
        (GameData.usingVehicle, GameData.currentVehicle, GameData.petHouses[1]) = (true, (int)AbilityId.horse, 1);
        Open("garasi_rumah");
        // The vehicle fields still say horse when the trip is booked. On arrival the player must
        // have no riding pose and no horse beside him, and the horse waits at home.
        new Trip(Car.All[1], Destination.Town, Destination.Campus).Book();
        Open("outdoor_kampus");
        Assert.Equal(("", ""), (Player.Get<PersonFigure>()!.Pose, PetsHere));
        Open(Garden);
        Assert.Equal("horse01", PetsHere);
    }

    [Fact]
    public void Another_pet_of_the_house_takes_the_place_of_the_one_that_walked()
    {
        // House 0 is the one for small pets. Choosing dog02 there also ends the walk with dog01,
        // so only one of them is seen upstairs.
        GameData.petHouses[0] = 1;
        Tame(petAlias.dog02);
        WalkWith(petAlias.dog01, Upstairs);
        Controller.InstantiatePopup(popupName.petHouse, new petHousePacket(0));
        Click("Hitam");
        Assert.Equal((petAlias.none, petAlias.dog02, "dog02"), (GameData.currentWalkPetAlias, GameData.currentSmallPetAlias, PetsHere));
    }

    /// <summary>
    /// With one marble the house reaches level 2, 3 - 3 = 0 terpal are left and the clock moves
    /// from 540 to 840. Without marble the same formulas give 3 and 540: nothing is used up and no
    /// time passes.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    public void The_big_house_grows_when_all_materials_are_there(int marble, int level)
    {
        GameData.petHouses[1] = 1;
        (GameData.INVENTORY_ITEM[(int)ItemEnum.terpal], GameData.INVENTORY_ITEM[(int)ItemEnum.kaca]) = (3, 2);
        GameData.INVENTORY_ITEM[(int)ItemEnum.batuMarmer] = marble;
        Open(Garden);
        Controller.InstantiatePopup(popupName.petHouse, new petHousePacket(1));
        Click("upgrade", "yes");
        Assert.Equal((level, 3 - 3 * marble, 9 * 60 + 300 * marble),
            (GameData.petHouses[1], GameData.INVENTORY_ITEM[(int)ItemEnum.terpal], GameData.currentTime));
    }

    [Fact]
    public void The_pet_trots_behind_and_stays_when_the_others_go()
    {
        var dog = WalkWith(petAlias.dog01, "area01");
        Controller.Aim.WalkTo(Player.WorldPosition + new Vector2(9, -3));
        var (stops, walked) = (0, false);
        // The checks run each time the condition is asked, until the player reaches his goal, so
        // the dog is watched during the whole walk and not just at its end.
        Until(() =>
        {
            Assert.InRange(Apart(dog), 0, 4.5f);
            // Counts changes from walking to standing, so walked must still hold the previous
            // value here. At most one stop is allowed, which rules out a dog that moves in jerks.
            stops += walked && !dog.Figure.IsWalking ? 1 : 0;
            walked = dog.Figure.IsWalking;
            return !Player.Get<Walker>()!.HasGoal;
        });
        Host.Run(2);
        Assert.InRange(stops, 0, 1);
        Assert.InRange(Apart(dog), 1.4f, 2.4f);
        Controller.respawnNPC();
        // Placing the characters again must keep the very same object for the walking pet, not a
        // new one at another spot.
        Assert.Same(dog, PetLife.Of(Pet(petAlias.dog01)));
    }

    /// <summary>
    /// kambing01 only rummages, cat01 only digs, kambing03 does both and dog01 neither. The fourth
    /// row shows that gettingItems switches both off.
    /// </summary>
    [Theory]
    [InlineData(petAlias.kambing01, true, true, false)]
    [InlineData(petAlias.cat01, true, false, true)]
    [InlineData(petAlias.kambing03, true, true, true)]
    [InlineData(petAlias.kambing03, false, false, false)]
    [InlineData(petAlias.dog01, true, false, false)]
    public void Each_kind_searches_its_own_places(petAlias alias, bool mayLook, bool rummages, bool digs)
    {
        GameData.ABILITIES_DATA[(int)AbilityId.scavengingGlove] = 1;
        // Marks every place as still full. A searched place turns false, which is how the test
        // tells afterwards what the pet has done.
        GameData.activeGarbagePlaces = [.. GameData.garbagePlaces.Select(_ => true)];
        GameData.activePetTreasurePlaces = [.. GameData.petTreasurePlaces.Select(_ => true)];
        var pet = WalkWith(alias, "area01");
        Pet(alias).gettingItems = mayLook;
        var (heap, mound) = (scavengingManager.instance!.Spots[0], scavengingManager.instance.Mounds[0]);
        foreach (var spot in (Component[])[heap, mound])
        {
            // Puts pet and player together on the nearest walkable ground, as the point two units
            // beside the spot may be blocked.
            Put(pet.Position = spot.Scene.Paths!.Nearest(spot.Position + new Vector2(2, 0)));
            // Gives the pet twelve seconds at each spot. A popup that comes up meanwhile is closed
            // within a second, so it doesn't hold up the search.
            for (var second = 0; second < 12; second++)
            {
                Host.Run(1);
                if (Popup != null) Controller.PopUpObject!.closeMenu();
            }
        }
        Assert.Equal((rummages, digs),
            (!GameData.activeGarbagePlaces[heap.Number], !GameData.activePetTreasurePlaces[mound.activePetTreasurePlaces_index]));
        if (rummages) Assert.True(itemLibrary.countBackpackItem() > 0);
    }

    [Fact]
    public void A_mound_is_kept_when_the_player_leaves_in_the_middle_of_the_digging()
    {
        GameData.activePetTreasurePlaces = [.. GameData.petTreasurePlaces.Select(_ => true)];
        var cat = WalkWith(petAlias.cat01, "area01");
        Pet(petAlias.cat01).gettingItems = true;
        Put(cat.Position = scavengingManager.instance!.Mounds[0].Position + new Vector2(1, 0));
        // Waits until the digging has really begun, since leaving earlier would prove nothing. The
        // three seconds in the garden leave time for a dig that wrongly went on to mark the mound
        // as used.
        Until(() => cat.Figure.Doing == Trick.Dig);
        Open(Garden);
        Host.Run(3);
        Assert.DoesNotContain(false, GameData.activePetTreasurePlaces);
    }
}
