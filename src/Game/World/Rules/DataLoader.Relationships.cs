namespace CoreGame;

/// <summary>How close residents can get to the player, and what happens when they do.</summary>
public static partial class DataLoader
{
    /// <summary>The highest experience that the friendship with this resident can reach.</summary>
    public static int findNPCXPlimit(NPCData npc) => GameData.m_requiredXP[HighestLevel(npc) - 1];

    /// <summary>Updates level and experience after the experience has changed, and celebrates a new level.</summary>
    public static void ReviewNPCRelationship(NPCData npc)
    {
        var before = Math.Clamp(npc.relationshipLevel, 0, GameData.m_requiredXP.Length);
        // A resident who has become a friend stays one
        npc.relationshipXp = Math.Max(npc.relationshipXp, before >= 2 ? GameData.m_requiredXP[before - 2] : 0);
        npc.relationshipLevel = Math.Max(before, GameData.m_requiredXP.Count(required => npc.relationshipXp >= required));
        npc.relationshipXp = Math.Min(npc.relationshipXp, findNPCXPlimit(npc));
        npc.relationshipLevel = Math.Min(npc.relationshipLevel, HighestLevel(npc));
        if (npc.relationshipLevel <= before) return;
        QuestManager.checkCurrentGuidanceQuest();
        Celebrate(npc);
    }

    internal static bool IsWife(NPCData npc) => StoryFacts.IsWife(npc.alias) && isBachelorette(npc);

    private static int HighestLevel(NPCData npc) =>
        IsWife(npc) ? GameData.maxWifeRelationshipLevel
        : GameData.MARRIED > 0 || isBachelorette(npc) || npc.alias == NPCAlias.Joko ? GameData.maxRelationshipLevel
        : GameData.maxNormalNPCLevel;

    /// <summary>Celebrates a new level. An open talk that leads nowhere or to a reward now leads to the celebration, which pays the reward;
    /// otherwise the celebration waits in the queue.</summary>
    private static void Celebrate(NPCData npc)
    {
        Log.Info($"{npc.alias} is now at level {npc.relationshipLevel}");
        if (gameBase.instance is not { } scene) return;
        soundLibrary.playSound(soundEnum.levelUp);
        var celebration = new RelationshipIncreasePacket(npc);
        switch (scene.PopUpObject)
        {
            case null or { IsQuickBelt: true }:
                celebration.startConversation(scene);
                break;
            case DialogueSystem { HasFollowUp: true } talk when talk.FollowUpPacket is giveItemToNPCPacket present:
                celebration.additionalReward = present.additionalPacket as multipleRewardPacket;
                present.additionalPacket = celebration;
                break;
            case DialogueSystem { HasFollowUp: true, FollowUpPacket: null or multipleRewardPacket } talk:
                celebration.additionalReward = talk.FollowUpPacket as multipleRewardPacket;
                talk.SetManualStoredData(celebration);
                break;
            default:
                PopUpManager.queuePopup(new FriendshipTalk(celebration));
                break;
        }
    }
}
