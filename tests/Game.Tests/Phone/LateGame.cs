/*
 * Puts the static game state into a late stage for tests of the phone and clears it again. Begin
 * builds on MeetEverybody and then sets the marriage, the child and the events that were seen; End
 * resets it all, and has to be called by whoever called Begin or the state leaks into later tests.
 */
using CoreGame;

namespace Tirovan.Tests.Phone;

/// <summary>A player who knows the whole town, is married to Nabila and has a child.</summary>
public static class LateGame
{
    public static void MeetEverybody()
    {
        foreach (var resident in NPCDataLibrary.NPCDataList)
            (resident.friendshipStatus, resident.firstMeetCutscenePlayed, resident.relationshipLevel, resident.relationshipXp) =
                (1, true, 2, 99);
    }

    public static void Begin()
    {
        // Has to come first: it puts all residents at level 2 and would overwrite the wife's 5.
        MeetEverybody();
        var wife = NPCDataLibrary.getCharacter(NPCAlias.Nabila)!;
        (wife.relationshipLevel, wife.relationshipXp, wife.hasTalkedToday, wife.hasReceivedGift) = (5, 640, true, true);
        (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN, GameData.DAY, GameData.CURRENT_WEEK) = (1, (int)wife.alias, 3, 2, 2);
        (GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER, GameData.CHILD_GROWTHLEVEL) = (true, "Ayu", 0, 45);
        (GameData.WIFE_PREGNANTLEVEL, GameData.WIFE_SKILL[0], GameData.WIFE_SKILL[2]) = (25, 3, 1);
        Array.Fill(GameData.unlockedVillageBuildings, 1);
        foreach (var title in wife.cutscenes.Append(cutsceneTitleEnum.pregnant).Append(cutsceneTitleEnum.TioHeartEvent1))
            GameData.EVENT_COMPLETED[(int)title] = 1;
    }

    public static void End()
    {
        // Reset would lose these two, so they are carried across it.
        var (language, name) = (GameData.language, GameData.playerName);
        GameData.Reset();
        NPCDataLibrary.resetNPCData(NPCAlias.none);
        (GameData.language, GameData.playerName) = (language, name);
    }
}
