/*
 * Checks what the game derives from the family values in GameData: the wife's number, figure and
 * wardrobe, and the child's picture. Each test writes the values and then asks the libraries,
 * which must answer from the state at that moment without a reload. Only the last test also loads
 * a scene, because the place decides whether a small child rides in a pushchair.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class FamilyTests : ContentTest
{
    [Theory]
    [InlineData(NPCAlias.Citra, 4, "Citra", "tX_loveCall_Citra")]
    [InlineData(NPCAlias.Asih, 9, "Asih", "tX_loveCall_Asih")]
    [InlineData(NPCAlias.Imas, 11, "Imas", "tX_loveCall_Default")]
    [InlineData(NPCAlias.Julia, 12, "Julia", "tX_loveCall_Default")]
    [InlineData(NPCAlias.Tio, -1, "Nabila", "tX_loveCall_Default")]
    public void A_wife_has_a_number_a_figure_and_a_name_for_her_husband(NPCAlias wife, int number, string figure, string call)
    {
        // MARRIED is left alone, so a wife is chosen but GetWifeName still answers NotMarried.
        GameData.WIFE_ID = (int)wife;
        // The numbers must lead back to the alias: Asih gives 9 and 9 gives Asih. Tio has no such
        // number, so he gives -1, and -1 gives -1 again.
        Assert.Equal((number, number < 0 ? -1 : (int)wife), (NPCDataLibrary.NPCToWife((int)wife), NPCDataLibrary.wifeToNPC(number)));
        Assert.Equal((figure, "NotMarried"), (NPCDataLibrary.getWifeData(-1), NPCDataLibrary.GetWifeName()));
        // Without this, two empty texts would pass as equal below.
        Assert.NotEmpty(NPCDataLibrary.lovecall());
        Assert.Equal(TextLibrary.showText(call), NPCDataLibrary.lovecall());
    }

    [Fact]
    public void The_wardrobe_is_that_of_the_wife_as_she_is_now()
    {
        GameData.WIFE_ID = (int)NPCAlias.Asih;
        Assert.Empty(WifeCostumeLibrary.instance.ReferenceWifeCostumeList);
        GameData.MARRIED = 1;
        Assert.Equal("Asih/2", WifeCostumeLibrary.instance.ReferenceWifeCostumeList[2].costumeAnimator);
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.AsihStories5] = GameData.STORY_JOKOASIH[8] = 1;
        Assert.Equal("AsihJadul/2", WifeCostumeLibrary.instance.ReferenceWifeCostumeList[2].costumeAnimator);
        // The worn costume counts for the look of Wife; asked for by the figure's own name, the
        // look is the plain one.
        GameData.CURRENTWIVECOSTUME = 2;
        Assert.Equal(("AsihJadul/2", "AsihJadul"), (NPCPortraitLibrary.LookOf("Wife"), NPCPortraitLibrary.LookOf("AsihJadul")));
    }

    /// <summary>
    /// The cases sit on the edges: growth 50 is a toddler and 51 a small child, but only once the
    /// child's room is complete. The school picture of day 4 ends between 899 and 900, and day 5
    /// has none.
    /// </summary>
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

    [Theory]
    [InlineData("outdoor_kampus", NPCAlias.Isma, 20, genderEnum.male, "child/strollermale")]
    [InlineData("outdoor_kampus", NPCAlias.Asih, 0, genderEnum.female, "child/strollerfemaleTuyul")]
    [InlineData("outdoor_kampus", NPCAlias.Isma, 100, genderEnum.male, "child/maleBig")]
    [InlineData("area01", NPCAlias.Asih, 100, genderEnum.male, "child/tuyul_maleBig/school")]
    [InlineData("area01", NPCAlias.Isma, 0, genderEnum.none, null)]
    public void Little_ones_travel_in_a_pushchair_and_a_ghost_has_a_pale_child(
        string scene, NPCAlias mother, int growth, genderEnum gender, string? look)
    {
        App.Scenes.Build = name => new(name);
        App.Scenes.Load(scene);
        Host.Frame();
        (GameData.MARRIED, GameData.WIFE_ID, GameData.CHILD_SCHOOL_STATUS) = (1, (int)mother, true);
        (GameData.BABY_GENDER, GameData.CHILD_GROWTHLEVEL) = ((int)gender, growth);
        Assert.Equal(look, NPCDataLibrary.getChildData()?.gameObj);
    }
}
