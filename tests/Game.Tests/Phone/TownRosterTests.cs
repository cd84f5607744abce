/*
 * Checks TownRoster without opening the phone: who counts as a resident, and where a resident is
 * to be found. Both answers follow from story state in GameData, the residents' data and the
 * running quests, so each case sets that state first and asks afterwards.
 */
using CoreGame;

namespace Tirovan.Tests.Phone;

public sealed class TownRosterTests : ContentTest
{
    [Theory]
    [InlineData(false, false, -1, "KakekSen TehImas")]
    [InlineData(true, false, -1, "TehImas")]
    [InlineData(true, true, (int)NPCAlias.Imas, "Imas")]
    [InlineData(true, true, (int)NPCAlias.Asih, "Asih Imas")]
    public void The_phone_knows_who_lives_in_town(bool isKakekSenDead, bool isImasFree, int wife, string expected)
    {
        // A wife of -1 stands for a bachelor, so MARRIED becomes 0; any other value makes it 1.
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.KakekSenDieEvent] = isKakekSenDead ? 1 : 0;
        (GameData.IS_TEH_IMAS_BECOME_BACHELOR, GameData.MARRIED, GameData.WIFE_ID) = (isImasFree, wife < 0 ? 0 : 1, wife);
        NPCAlias[] special = [NPCAlias.KakekSen, NPCAlias.TehImas, NPCAlias.Imas, NPCAlias.Joko, NPCAlias.Asih,
            NPCAlias.GengGosip, NPCAlias.Anak_Magang];

        var listed = TownRoster.Residents.Select(resident => resident.alias).ToArray();

        // Names are sorted as text, so the expected string must be alphabetical, as in "Asih
        // Imas", whatever the roster's own order.
        Assert.Equal(expected, string.Join(' ', listed.Intersect(special).Select(alias => alias.ToString()).Order()));
        // Everybody outside the seven special names must be listed in all four cases. A new
        // resident with conditions of his own belongs in the special array, or this count breaks.
        Assert.Equal(NPCDataLibrary.NPCDataList.Length - special.Length, listed.Except(special).Count());
    }

    [Theory]
    [InlineData(dayPart.day, true, sceneName.inside_joysteak)]
    [InlineData(dayPart.night, true, sceneName.inside_joysteak)]
    [InlineData(dayPart.day, false, null)]
    [InlineData(dayPart.night, false, sceneName.area06)]
    public void Julia_keeps_to_her_own_plans(dayPart part, bool isBrandonSought, sceneName? expected)
    {
        (GameData.daypart, NPCDataLibrary.getCharacter(NPCAlias.Julia)!.friendshipStatus) = (part, 1);
        // With the quest running, Julia is in the restaurant by day and by night. Without it she
        // has no place by day and walks in area06 at night.
        if (isBrandonSought)
        {
            GameData.BRANDON_ARRESTED_EVENT[0] = GameData.BRANDON_ARRESTED_EVENT[1] = 1;
            QuestManager.takenGuidanceQuest.Add(new() { questType = GuidanceQuestType.MeetJuliaInJoysteak });
        }
        Assert.Equal(expected, TownRoster.PlaceOf(NPCAlias.Julia));
    }
}
