/*
 * Checks the residents and pets of the town: lookup by name, workplaces, hearts, birthdays,
 * roaming and training. The records in NPCDataLibrary are shared and changed in place, so tests
 * set levels, homes and skills on them directly and rely on ContentTest to reset them. Marriage,
 * wife and date come from GameData. Pets get their places for a day from setPetLocation.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class ResidentTests : ContentTest
{
    [Fact]
    public void Residents_are_found_by_alias_and_by_the_name_in_any_language()
    {
        Assert.Equal(34, NPCDataLibrary.NPCDataList.Length);
        // The alias is tried along with the name in each language. Assert.Same also means that no
        // two residents may share a name, as the lookup can return only one of them.
        Assert.All(NPCDataLibrary.NPCDataList, resident => Assert.All(resident.name.Append(resident.alias.ToString()),
            name => Assert.Same(resident, NPCDataLibrary.getCharacter(name))));
        Assert.Null(NPCDataLibrary.getCharacter(""));
        Assert.Null(NPCDataLibrary.getCharacter("none"));
        Assert.Equal("inside_omegamart", NPCDataLibrary.getWorkplace("Sarah"));
        Assert.Null(NPCDataLibrary.getWorkplace("Joko"));
    }

    [Fact]
    public void Who_serves_at_a_counter_works_there_and_sells_what_it_opens() => Assert.All(NPCDataLibrary.NPCDataList, resident =>
    {
        var counters = from place in Places.All.Values
                       from thing in place.Objects
                       where thing.Serves.Contains($"{resident.alias}")
                       select (place.Name, thing.Popup);
        var shop = NPCDataLibrary.getWorkplace($"{resident.alias}");
        // Someone without a shop may serve nowhere. With a shop there must be exactly one counter,
        // in that place, and its popup must be the one that buyAspect leads to.
        Assert.Equal(shop == null ? [] : [(shop, $"{new NPCOption("", new buyAspect(shop)).Destination?.Popup}")], counters);
    });

    /// <summary>Friends have three hearts, five once the player is married; the wife,
    /// and Joko before the wedding, all that are drawn.</summary>
    [Theory]
    [InlineData(NPCAlias.Tio, 1, 0, -1, 0, true, heartColor.blue)]
    [InlineData(NPCAlias.Tio, 1, 0, -1, 3, false, heartColor.grey)]
    [InlineData(NPCAlias.Tio, 1, 1, 0, 3, true, heartColor.grey)]
    [InlineData(NPCAlias.Isma, 3, 0, -1, 2, true, heartColor.red)]
    [InlineData(NPCAlias.Isma, 3, 1, 1, 2, true, heartColor.red)]
    [InlineData(NPCAlias.Isma, 3, 1, 0, 2, true, heartColor.blue)]
    [InlineData(NPCAlias.Isma, 3, 1, 1, 6, true, heartColor.grey)]
    [InlineData(NPCAlias.Isma, 3, 1, 0, 6, false, heartColor.grey)]
    [InlineData(NPCAlias.Joko, 2, 0, -1, 6, true, heartColor.grey)]
    [InlineData(NPCAlias.Joko, 2, 1, 0, 6, false, heartColor.grey)]
    public void Hearts(NPCAlias alias, int level, int married, int wife, int heart, bool visible, heartColor color)
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (married, wife);
        var resident = NPCDataLibrary.getCharacter(alias)!;
        resident.relationshipLevel = level;
        // Hearts count from 0, so level 3 fills 0 to 2 and heart 3 is the fourth. A filled heart
        // is red for Isma while the player is single or she is the wife, and blue once another is;
        // a heart at or above the level is grey.
        Assert.Equal(new heartStatus(visible, color), NPCDataLibrary.setNPCHeartVisibilityAndColor(resident, heart));
    }

    [Fact]
    public void Pets_roam_without_meeting_until_they_have_a_home()
    {
        // A pet with a home has the scene none in all its day parts, which takes the cat out of
        // the roaming count below.
        NPCDataLibrary.getPet("cat01")!.hasHome = true;
        for (var day = 0; day < 30; day++)
        {
            (GameData.CURRENT_WEEK, GameData.DAY) = (1 + day / 7, day % 7);
            NPCDataLibrary.resetPetLocation();
            NPCDataLibrary.setPetLocation();
            // Copied now, since a lazy query would read the pets only after the reset has changed
            // them.
            string[] before = [.. NPCDataLibrary.petDataList.SelectMany(pet => pet.locationScene)];
            // As after a load
            NPCDataLibrary.resetPetLocation();
            NPCDataLibrary.setPetLocation();
            // The same day must give the same places, so they may not depend on how often
            // setPetLocation was called.
            Assert.Equal(before, NPCDataLibrary.petDataList.SelectMany(pet => pet.locationScene));
            Assert.All(NPCDataLibrary.getPet("cat01")!.locationScene, scene => Assert.Equal("none", scene));
            for (var part = 0; part < 4; part++)
            {
                var roaming = NPCDataLibrary.petDataList.Where(pet => !pet.hasHome && pet.locationScene[part] != "none").ToArray();
                // The deer mostly stays in the woods
                Assert.InRange(roaming.Length, NPCDataLibrary.petDataList.Length - 2, NPCDataLibrary.petDataList.Length - 1);
                // Two pets may share a scene but not the same spot in it during one day part.
                Assert.Equal(roaming.Length, roaming.Select(pet => (pet.locationScene[part], pet.locationCoord[part])).Distinct().Count());
            }
        }
    }

    [Fact]
    public void The_same_dice_give_a_life_with_the_same_animals_in_the_same_places()
    {
        // Seeds 1, 1 and 2 each get a new host and a new game. The places are copied before the
        // host is disposed and the next game changes the shared pets.
        string[][] towns = [.. new[] { 1, 1, 2 }.Select(seed =>
        {
            using var host = new HeadlessHost(new() { Seed = seed, Quiet = true, DataFolder = App.Files.Folder }, 192, 108);
            DataLoader.BeginNewGame();
            NPCDataLibrary.setPetLocation();
            return NPCDataLibrary.petDataList.SelectMany(pet => pet.locationScene).ToArray();
        })];
        Assert.Equal(towns[0], towns[1]);
        Assert.NotEqual(towns[0], towns[2]);
    }

    [Fact]
    public void A_pet_learns_what_its_kind_can_and_forgets_it_in_a_new_game()
    {
        var dog = NPCDataLibrary.getPet("dog01")!;
        NPCDataLibrary.increasePetSkillXP(dog, petAbilityType.carryingItem, 25);
        // Of 25 points 20 are kept, the most that this skill takes, so carryingItem is no longer
        // in training below.
        Assert.Equal(20, NPCDataLibrary.getPetSkillXP(dog, petAbilityType.carryingItem));
        Assert.Equal([petAbilityType.followPlayer],
            Enum.GetValues<petAbilityType>().Where(skill => NPCDataLibrary.isPetStillTrainingSkill(dog, skill)));

        NPCDataLibrary.ConformPetDataToMaxByType(petAlias.dog01);
        (dog.userGivenPetName, dog.gettingItems) = ("Bono", true);
        Assert.Equal(("Bono", true, 241, -1), (NPCDataLibrary.choosePetName(dog), dog.hasHome, dog.carryBagType, dog.itemKitType));
        NPCDataLibrary.resetPetData(-1);
        Assert.Equal(("Belang", false, false, -1), (NPCDataLibrary.choosePetName(dog), dog.hasHome, dog.gettingItems, dog.carryBagType));
    }

    [Theory]
    [InlineData(NPCAlias.Tio, 1, NPCAlias.none, true)]
    [InlineData(NPCAlias.Tio, 0, NPCAlias.none, false)]
    [InlineData(NPCAlias.Joko, 1, NPCAlias.none, false)]
    [InlineData(NPCAlias.Imas, 1, NPCAlias.none, false)]
    [InlineData(NPCAlias.Asih, 1, NPCAlias.Isma, false)]
    [InlineData(NPCAlias.Asih, 1, NPCAlias.Asih, true)]
    public void The_phone_tells_the_birthdays_of_living_friends(NPCAlias alias, int friendship, NPCAlias wife, bool told)
    {
        // birthDate counts its day from 1 and DAY from 0, hence the - 1 below; its second number
        // is the week.
        var resident = NPCDataLibrary.getCharacter(alias)!;
        (resident.friendshipStatus, GameData.MARRIED, GameData.WIFE_ID) = (friendship, wife == NPCAlias.none ? 0 : 1, (int)wife);
        (GameData.DAY, GameData.CURRENT_WEEK) = (resident.birthDate[0] - 1, resident.birthDate[1]);
        NPCDataLibrary.setNPCBirthDayNotif();
        Assert.Equal(told, NPCDataLibrary.checkAnyBirthDayNPC());
        // The same weekday a week later is no birthday, so setNPCBirthDayNotif also has to switch
        // the notice off.
        GameData.CURRENT_WEEK++;
        NPCDataLibrary.setNPCBirthDayNotif();
        Assert.False(NPCDataLibrary.checkAnyBirthDayNPC());
    }

    /// <summary>Of 34 residents 12 can be married, two are only heard, and one is Joko.</summary>
    [Fact]
    public void The_whole_town_is_won_with_the_last_heart()
    {
        foreach (var resident in NPCDataLibrary.NPCDataList.Where(resident => !resident.isWifeCandidate)) resident.relationshipLevel = 5;
        // 34 - 12 - 2 - 1 leaves 19 to win. Kakek Sen at 4 makes it 18, while Joko at 4 does not
        // count.
        NPCDataLibrary.getCharacter("Joko")!.relationshipLevel = NPCDataLibrary.getCharacter("Kakek Sen")!.relationshipLevel = 4;
        NPCDataLibrary.GetCountCitizenFullHeart(out var won, out var all);
        Assert.Equal((18, 19, false), (won, all, NPCDataLibrary.IsAllCitizenFullHeart()));
        GameData.SPAWN_KAKEKSEN_GHOST = true;
        Assert.True(NPCDataLibrary.IsAllCitizenFullHeart());
    }
}
