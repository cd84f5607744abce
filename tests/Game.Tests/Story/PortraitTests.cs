/*
 * Checks which portrait NPCPortraitLibrary.LookOf gives for a speaker's name. The answer depends
 * on the open scene, on costumes and marriage in GameData and on how far the landlord's arrest has
 * come. So each test sets that state first and then compares the returned path, which is empty for
 * a speaker without a portrait.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class PortraitTests : ContentTest
{
    [Theory]
    [InlineData("Isma", "area01", "Isma")]
    [InlineData("Isma", "inside_indomarket", "Isma/work")]
    [InlineData("Bu Tuti", "area01", "BuTuti")]
    [InlineData("TehImas", "area01", "Imas/work")]
    [InlineData("Player", "area01", "player/Parkir")]
    [InlineData("Mother", "kampungHalaman", "ibu")]
    [InlineData("Ibu", "kampungHalaman", "ibu")]
    [InlineData("Anonim", "area01", "")]
    [InlineData("The door", "area01", "")]
    public void Speakers_wear_what_fits_the_place(string speaker, string scene, string look)
    {
        GameData.CURRENT_COSTUME = (int)costume.Parkir;
        Open(scene);
        Assert.Equal(look, NPCPortraitLibrary.LookOf(speaker));
    }

    [Fact]
    public void A_wife_wears_her_own_costumes_everywhere()
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.CURRENTWIVECOSTUME) = (1, (int)NPCAlias.Nabila, 3);
        Open("inside_indomarket");
        Assert.Equal("Nabila/3", NPCPortraitLibrary.LookOf("Wife"));
        (GameData.COSTUME_TEST_READY, GameData.CURRENTWIVECOSTUME_TOTEST) = (true, 5);
        // While a costume is being tried on, its number 5 outranks the worn 3. "Wife" and her own
        // name lead to the same person.
        Assert.Equal("Nabila/5", NPCPortraitLibrary.LookOf("Nabila"));
    }

    [Fact]
    public void The_landlord_is_free_until_the_cabin_is_raided()
    {
        // This fills the flags before CabinRaided only, so he is still free.
        Array.Fill(GameData.BASKORO_ARRESTED_EVENT, 1, 0, BaskoroStep.CabinRaided);
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.BaskoroArrested4] = 1;
        Assert.False(NPCPlacer.extraNPCSummonCheck("BaskoroQuestArrested"));
        Assert.Equal("TuanTanah", NPCPortraitLibrary.LookOf("TuanTanah"));
        GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.CabinRaided] = GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.BaskoroArrested10] = 1;
        Assert.True(NPCPlacer.extraNPCSummonCheck("BaskoroQuestArrested"));
        Assert.Equal("TuanTanahTahanan", NPCPortraitLibrary.LookOf("TuanTanah"));
    }

    private void Open(string scene)
    {
        // A scene made from the name alone is enough here; the frame after Load lets it take
        // effect.
        App.Scenes.Build = static name => new(name);
        App.Scenes.Load(scene);
        Host.Frame();
    }
}
