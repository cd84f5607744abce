/*
 * Decides what happens when an item from the bag is offered to an extra. Offer picks the first
 * case that fits; if none does, HandIn tries the story quests, and Decline answers when that fails
 * too. An accepted item leaves the bag through Take or, for story quests, is passed with its belt
 * index to QuestManager. Answers are spoken through Say, in the name of the extra.
 */
namespace CoreGame;

/// <summary>Answers a player who offers an item from his bag to an extra, a person who is not a resident.</summary>
internal sealed partial class ExtraGift(gameBase scene, NPCInteraction extra, InventoryItemBase item, int beltIndex)
{
    private readonly extraNPC role = extra.Role;
    private readonly string name = extra.Entity.Name;
    private readonly ItemEnum thing = (ItemEnum)item.libraryIndex;

    public void Offer()
    {
        // The order matters. A child with a school quest is handled before the daily treat, so
        // kolak given then does not count as today's gift.
        var isChild = name == "playerChild";
        if (role is { NPCFunction: extraNPCFunction.unlistedQuestGiver, requirementType: extraNPCRequirementType.item }) Fulfil();
        else if (isChild && QuestManager.takenChildSchoolQuest.Count > 0) GiveForSchool();
        else if (name == nameof(NPCAlias.TehImas) && gameBase.isKakekSenGrieving() && !GameData.KAKEKSEN_EVENT_SKIPDAY) Console();
        else if (name == GameData.LAWYER_NAMES[0] && GameData.LAWYER_QUEST_COMPLETE[0] == 1 && thing == ItemEnum.BarangBukti)
            GiveEvidence();
        else if (name == KolakStall.Seller && thing == ItemEnum.KolakCup) ReturnCup();
        else if (isChild && thing == ItemEnum.Kolak && GameData.CHILD_GROWTHLEVEL >= GameData.ChildsmallLevel) TreatChild();
        else if (!HandIn()) Decline();
    }

    private void Fulfil()
    {
        // A request that is already done keeps the item in the bag and only plays the sound.
        if (extra.RequestIsDone) soundLibrary.playSound(soundEnum.zonk);
        else if (thing != role.itemType)
        {
            soundLibrary.playSound(soundEnum.zonk);
            // Somebody the player has not met yet says nothing; only the sound tells that the item
            // was wrong.
            if (extra.IsAlreadyFirstMeet && role.questRequirementRejectedDialogue.Length > 0)
                Say(Talk.Of(role.questRequirementRejectedDialogue));
        }
        else
        {
            Take();
            extra.NoteRequest();
            Say(Talk.Of(role.requestDoneDialogue), new ExtraNPCRequestPacket(role.onMissionCompleteCheck));
        }
    }

    private void GiveEvidence()
    {
        Take();
        // Offer asks for 1 here, so with 2 the evidence cannot be handed in again.
        GameData.LAWYER_QUEST_COMPLETE[0] = 2;
        Say(extra.Saying("tX_lawyer1_questComplete", expressionOption.Happy), NPCPlacer.Rewards(ItemEnum.unGuiltyLetter1_questOnly));
    }

    /// <summary>Returns the cups to the kolak seller, who takes them only all at once.</summary>
    private void ReturnCup()
    {
        // HandOverForCups comes last because it acts; the seller speaks these words only when it
        // returns false.
        if (Chain.Seen(cutsceneTitleEnum.IdulFItri2024) && timeTool.isOnRamadhan() && !KolakStall.HandOverForCups())
            Say(extra.Saying("tX_CandiedFruitCupReturn"));
    }

    /// <summary>Hands in an item that a story quest wants. Returns false when this person waits for nothing.</summary>
    private bool HandIn()
    {
        var brandon = GameData.BRANDON_ARRESTED_EVENT;
        // The `or` belongs to the name pattern, so the two conditions after it hold for both
        // parents.
        if (name.ToLowerInvariant() is "ayah" or "ibu" && brandon[BrandonStep.ParentsAsked] == 0
            && QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.VisitBojongLimaParent))
        {
            QuestManager.CheckAndFinishGuidanceQuest(GuidanceQuestType.VisitBojongLimaParent, item, beltIndex, name);
            // True means that a quest was waiting, not that the item was the right one. The
            // judgement is left to QuestManager, and Decline stays silent.
            return true;
        }
        // The first matching arm wins, and its list is in order of precedence: with BaskoroQuest2
        // and BaskoroQuest5 both taken, only BaskoroQuest2 is checked.
        CommonQuestType[] awaited = name.ToLowerInvariant() switch
        {
            "pakdukun_jokoasih" => [CommonQuestType.JokoAsihQuest05],
            "ayahbrandon" or "ibubrandon" or "ayahasli" or "ibuasli" when brandon[BrandonStep.Equipped] == 0 =>
                [CommonQuestType.BrandonQuest2],
            _ when ExtraOccasions.Says(name, "police") => [CommonQuestType.BaskoroQuest1],
            _ when ExtraOccasions.Says(name, nameof(portraitOption.BartoKelvan)) => [CommonQuestType.BaskoroQuest2],
            _ when ExtraOccasions.Says(name, nameof(portraitOption.SariLenora)) =>
            [
                CommonQuestType.BaskoroQuest2, CommonQuestType.BaskoroQuest5, CommonQuestType.BaskoroQuest6, CommonQuestType.BaskoroQuest7,
            ],
            _ => [],
        };
        if (awaited.Where(QuestManager.isAnyCommonQuestTaken).ToArray() is not [var quest, ..]) return false;
        QuestManager.CheckAndFinishCommonQuest(quest, item, beltIndex, name);
        return true;
    }

    /// <summary>The person declines in words, so that the player does not think that he has missed.</summary>
    private void Decline()
    {
        // The player's own child has answers that depend on its age and the hour, wherever it is
        // met.
        if (name == ChildPlacer.Name || Stroller.IsChild(name)) RefuseAsChild();
        else Say(extra.Saying(name switch { "Ibu" => "tX_motherDeclines", "Ayah" => "tX_fatherDeclines", _ => "tX_extraDeclines" }));
    }

    private void Take()
    {
        // Removes by place in the belt, not by item, so beltIndex must still point to the offered
        // item. Call it once for an offer.
        DataLoader.removeBackpackItemFromIndex(beltIndex);
        soundLibrary.playSound(soundEnum.success);
    }

    /// <summary>
    /// The packet goes along with the conversation, for example a reward or the note that a request
    /// is done; null when there is only talk.
    /// </summary>
    private void Say(Talk talk, object? packet = null) => scene.startConversation(talk, name, packet);
}
