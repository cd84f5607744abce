using CoreGame;

namespace Tirovan.Tests;

public class ResidentTests : ContentTest
{
    public ResidentTests()
    {
        NPCDataLibrary.resetNPCData(NPCAlias.none);
        NPCDataLibrary.resetPetData(-1);
    }

    [Fact]
    public void Residents_are_found_by_alias_and_by_the_name_in_any_language()
    {
        Assert.Equal(34, NPCDataLibrary.NPCDataList.Length);
        Assert.All(NPCDataLibrary.NPCDataList, resident => Assert.Contains(resident, new[]
        {
            NPCDataLibrary.getCharacter(resident.alias.ToString()), NPCDataLibrary.getCharacter(resident.name[(int)languageCode.Thai]),
        }));
        Assert.Null(NPCDataLibrary.getCharacter(""));
        Assert.Null(NPCDataLibrary.getCharacter("none"));
        Assert.Equal("inside_omegamart", NPCDataLibrary.getWorkplace("Sarah"));
        Assert.Null(NPCDataLibrary.getWorkplace("Joko"));
    }

    /// Friends have three hearts, five once the player is married; the wife, and Joko before the wedding, all that are drawn.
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
        Assert.Equal(new heartStatus(visible, color), NPCDataLibrary.setNPCHeartVisibilityAndColor(resident, heart));
    }

    [Fact]
    public void Pets_roam_without_meeting_until_they_have_a_home()
    {
        NPCDataLibrary.getPet("cat01")!.hasHome = true;
        for (var day = 0; day < 30; day++)
        {
            NPCDataLibrary.resetPetLocation();
            NPCDataLibrary.setPetLocation();
            Assert.All(NPCDataLibrary.getPet("cat01")!.locationScene, scene => Assert.Equal("none", scene));
            for (var part = 0; part < 4; part++)
            {
                var roaming = NPCDataLibrary.petDataList.Where(pet => !pet.hasHome && pet.locationScene[part] != "none").ToArray();
                Assert.InRange(roaming.Length, 8, 9);
                Assert.Equal(roaming.Length, roaming.Select(pet => (pet.locationScene[part], pet.locationCoord[part])).Distinct().Count());
            }
        }
    }

    [Theory]
    [InlineData(10, true, 0, 600, false, "child/femaleBaby")]
    [InlineData(50, true, 0, 600, false, "child/femaleToddler")]
    [InlineData(51, false, 0, 600, false, "child/femaleToddler")]
    [InlineData(51, true, 0, 600, false, "child/femaleSmall")]
    [InlineData(130, true, 4, 899, true, "child/femaleBig/school")]
    [InlineData(130, true, 4, 900, true, "child/femaleBig")]
    [InlineData(130, true, 5, 600, true, "child/femaleBig")]
    public void The_child_grows_and_goes_to_school(int growth, bool room, int day, int time, bool school, string look)
    {
        (GameData.BABY_GENDER, GameData.CHILD_GROWTHLEVEL, GameData.CHILDROOM_COMPLETE) = ((int)genderEnum.female, growth, room);
        (GameData.DAY, GameData.currentTime, GameData.CHILD_SCHOOL_STATUS) = (day, time, school);
        Assert.Equal(look, NPCDataLibrary.getChildData()!.gameObj);
    }
}
