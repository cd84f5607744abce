/*
 * Hands a letter to one citizen: Deliver marks him as served, rewards the first contact of the day
 * through PleaseBoth, makes him at least an acquaintance and opens a talk that carries the quest
 * along.
 */
namespace CoreGame;

/// Letters to all citizens, which make the player known in town.
public static partial class QuestManager
{
    /// The end of the talk looks whether that was the last one.
    private static void Deliver(NPCData npc, GuidanceQuest letters)
    {
        GameData.CITIZEN_LETTERS_NPC[(int)npc.alias] = 1;
        // Asked before both flags are set below, otherwise the reward would be skipped for
        // everyone.
        if (!npc.hasReceivedGift && !npc.hasTalkedToday) PleaseBoth(npc);
        // Chosen before the status is raised to at least 1, or strangers would answer like
        // friends.
        var text = npc.friendshipStatus > 0 ? "tX_CitizenLetterReceiveFriend" : "tX_CitizenLetterReceiveUnknown";
        npc.friendshipStatus = Math.Max(1, npc.friendshipStatus);
        npc.hasReceivedGift = npc.hasTalkedToday = true;
        gameBase.instance?.startConversation(
            [TextLibrary.showText(text)], [npc.alias.ToString()], [nameof(expressionOption.Happy)], npc.alias.ToString(), letters);
    }

    /// <summary>
    /// The citizen gains a point in any case; the player's own gain depends on the daily limit and
    /// on his total.
    /// </summary>
    private static void PleaseBoth(NPCData npc)
    {
        npc.relationshipXp++;
        effectGenerator.generateEffectFromNPC(npc.alias, $"{npc.GetName} +1");
        soundLibrary.playSound(soundEnum.success);
        if (GameData.commGainToday >= GameData.skillGainLimit)
        {
            effectGenerator.generateEffectFromPlayer(TextLibrary.showText("tX_cantGainComm"));
            return;
        }
        // The bound is the next-to-last entry and is included: at 100, a total of 100 still rises
        // to 101 and then stops.
        if (GameData.COMMUNICATION_SKILL_XP <= GameData.xpRequired[^2])
        {
            GameData.COMMUNICATION_SKILL_XP++;
            GameData.commGainToday++;
            effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_comm")} +1");
        }
        DataLoader.ReviewExperience(0.25f);
    }
}
