/*
 * Checks that residents, wives and portraits are matched by name, since the same person may have a
 * different number in each enum.
 */
using CoreGame;

namespace Tirovan.Tests;

public class ResidentNumbersTests
{
    [Theory]
    [InlineData(NPCAlias.Citra, WifeAlias.Citra, portraitOption.Citra)]
    [InlineData(NPCAlias.Julia, WifeAlias.Julia, portraitOption.Julia)]
    [InlineData(NPCAlias.Joko, WifeAlias.none, portraitOption.Joko)]
    public void A_resident_keeps_her_name_whatever_her_number(NPCAlias resident, WifeAlias wife, portraitOption portrait)
    {
        Assert.Equal(wife, resident.ToWife());
        Assert.Equal(portrait, resident.ToPortrait());
        Assert.Equal(resident, portrait.ToResident());
        // Joko is no possible wife and maps to none, which could not lead back to him, so the way
        // back is tested only for real wives.
        if (wife != WifeAlias.none) Assert.Equal(resident, wife.ToResident());
    }

    [Fact]
    public void Speakers_who_are_no_residents_have_no_alias()
    {
        Assert.Equal(NPCAlias.none, portraitOption.TuanTanah.ToResident());
        Assert.Equal(NPCAlias.none, portraitOption.Player.ToResident());
        Assert.Equal(portraitOption.Anonim, NPCAlias.none.ToPortrait());
    }
}
