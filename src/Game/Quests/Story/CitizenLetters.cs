namespace CoreGame;

/// <summary>Letters to all citizens, which make the player known in town.</summary>
internal static class CitizenLetters
{
    /// <summary>Gives the step that is due: first to fetch the letters from the cupboard, then to deliver them.</summary>
    public static void Begin(bool isShowReminder)
    {
        if (GameData.CITIZEN_LETTERS_QUEST is [1, 0]) QuestManager.Give(GuidanceQuestType.CitizenLetters02);
        if (GameData.CITIZEN_LETTERS_QUEST[0] != 0) return;
        if (QuestManager.Give(GuidanceQuestType.CitizenLetters01) != null) LayOutLetters();
        if (isShowReminder && QuestManager.GetGuidanceQuest(GuidanceQuestType.CitizenLetters01) is { isAlreadyAnnounce: false } quest)
            QuestManager.showReminderGuidanceQuest(quest, isForce: true);
    }

    /// <summary>True when fewer letters are left than there are neighbours who wait for one.</summary>
    public static bool AreMissing => itemLibrary.getTotalItemCount(ItemEnum.SuratWarga) < Readers
        && (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CitizenLetters01)
            || QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CitizenLetters02));

    private static int Readers => GameData.CITIZEN_LETTERS_NPC.Count(letter => letter == 0);

    private static void LayOutLetters()
    {
        GameData.INVENTORY_ITEM[(int)ItemEnum.SuratWarga] = Readers;
        GameData.INVENTORY_ITEM_EXPIRED[(int)ItemEnum.SuratWarga] = GameData.CITIZEN_LETTERS_QUEST[1] = 0;
        if (NPCDataLibrary.getCharacter(NPCAlias.PakSoleh) is { friendshipStatus: < 1 } sender) sender.friendshipStatus = 1;
    }

    public static bool HandOver(NPCData npc, ItemEnum item)
    {
        if (item != ItemEnum.SuratWarga || GameData.CITIZEN_LETTERS_NPC[(int)npc.alias] != 0) return false;
        // A player who has found the letters by himself needs no lesson
        if (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CitizenLetters01) && !TutorialManagerGlobal.isRunning)
        {
            QuestManager.RemoveGuidanceQuest(GuidanceQuestType.CitizenLetters01);
            GameData.CITIZEN_LETTERS_QUEST[0] = GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.CitizensLetter] = 1;
            Begin(isShowReminder: false);
        }
        if (QuestManager.GetGuidanceQuest(GuidanceQuestType.CitizenLetters02) is not { } letters) return false;
        Deliver(npc, letters);
        BagLessons.GoesOn(LetterStep.HandOver);
        return true;
    }

    /// <summary>Gives a letter to a resident. The end of the talk checks whether it was the last one.</summary>
    private static void Deliver(NPCData npc, GuidanceQuest letters)
    {
        GameData.CITIZEN_LETTERS_NPC[(int)npc.alias] = 1;
        if (!npc.hasReceivedGift && !npc.hasTalkedToday) PleaseBoth(npc);
        var (answer, otherwise) = npc.friendshipStatus > 0
            ? (npc.letterFriend, "tX_CitizenLetterReceiveFriend") : (npc.letter, "tX_CitizenLetterReceiveUnknown");
        if (answer.TextByLanguage.Length == 0)
            answer = Dialogue.Of(npc.alias.ToPortrait(), TextLibrary.showText(otherwise), expressionOption.Happy);
        npc.friendshipStatus = Math.Max(1, npc.friendshipStatus);
        npc.hasReceivedGift = npc.hasTalkedToday = true;
        gameBase.instance?.startConversation(Talk.Of([answer]), npc.alias.ToString(), letters);
    }

    private static void PleaseBoth(NPCData npc)
    {
        if (npc.relationshipXp < DataLoader.findNPCXPlimit(npc))
            effectGenerator.generateEffectFromNPC(npc.alias, $"{npc.GetName} +1");
        npc.relationshipXp++;
        soundLibrary.playSound(soundEnum.success);
        Skill.PractiseTalking();
    }
}
