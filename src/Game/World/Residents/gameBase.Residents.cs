/*
 * Decides what happens when the player turns to a resident. interactWithNPC runs through a fixed
 * order of checks: the wife's own words, special scenes, then due business such as dates, quests
 * and story answers, and last a choice popup or a plain talk. Apart from IsWife, the helpers that
 * return bool both test and act: true means that something has already been started, so the caller
 * stops there. They read and change state in GameData and QuestManager, so calling one merely to
 * ask a question can have effects.
 */
namespace CoreGame;

/// What happens when the player turns to a resident.
public sealed partial class gameBase
{
    /// What is due comes first; else there is a choice, or the two just talk.
    public void interactWithNPC(NPCData? resident)
    {
        if (resident is null or { alias: NPCAlias.GengGosip or NPCAlias.Anak_Magang }) return;
        // A resident without an NPCInteraction at this path in the open scene cannot be talked to,
        // and nothing happens.
        if (Scene.Find($"/characters/{resident.alias}")?.Get<NPCInteraction>() is not { } interaction) return;
        if (IsWife(resident) && WifeHasHerOwnWords(resident, interaction)) return;
        // Special scenes allow just the talk. The test stands before the hand-ins, so that no
        // date, quest or popup can start there.
        if (isInSpecialScene())
        {
            startConversation(interaction, null);
            return;
        }
        // Evaluation stops at the first true, so the order of the terms is their order of
        // importance. With a finished story quest and a finished errand, HandInStory returns true
        // and the errand stays for the next turn.
        if ((IsWife(resident) && Honeymoon.Start(resident, this)) || HandInStory(resident) || StartDate(resident) || HandInErrand(resident)
            || OffersFridge(resident) || (IsWife(resident) && isInsideHome() && requestToWifePopup.HandOver())) return;
        // Julia has two stories; where the later one has sent the player to her table, she does not speak of the other
        if (BrandonsArrest.Answers(resident.alias) || JuliasStory.Answers(resident.alias)
            || JokoAndAsih.Answers(resident.alias) || BaskorosArrest.Answers(resident.alias)) return;
        var options = ResidentOptions.Of(resident, interaction, this);
        // One option is no choice, so the talk starts without the popup; an empty list leads there
        // too.
        if (options.Count > 1)
            InstantiatePopup(
                popupName.NPCOption, new NPCOptionPacket { NPCGameObject = interaction.Entity, buttonIdentifierList = options });
        else startConversation(interaction, null);
    }

    /// <summary>
    /// MARRIED must be exactly 1; with another value WIFE_ID does not count.
    /// </summary>
    internal static bool IsWife(NPCData resident) => GameData.MARRIED == 1 && GameData.WIFE_ID == (int)resident.alias;

    /// <summary>
    /// Midnight wins over the unpaid bill, and the bill over her customers. False means that she
    /// has nothing of her own to say and the normal order goes on.
    /// </summary>
    private bool WifeHasHerOwnWords(NPCData wife, NPCInteraction interaction)
    {
        if (GameData.daypart == dayPart.midnight) startConversation(TextLibrary.showText("tX_wifeSleeping"), "Anonim", "Normal", null);
        else if (!GameData.utilityBillIsPaid && GetSceneName() is "inside_rumah" or "inside_rumah_secondFloor" or "garden_rumah")
            startConversation(TextLibrary.showText("tX_wifeCOmplainBills"), wife.alias.ToString(), "Sad", null);
        // At her stall she has customers
        else if (wife.alias == NPCAlias.Milah && GetSceneName() == "inside_warungMilah" && interaction.ConversationList.Count > 0)
            startConversation(interaction.NextTalk(), wife.alias.ToString(), null);
        else return false;
        return true;
    }

    /// The first thing that is done and only waits for its owner.
    private static bool HandInStory(NPCData resident)
    {
        // A finished guidance quest ends the method here, before the common quests are even
        // checked.
        if (QuestManager.takenGuidanceQuest.Find(quest => quest.owner == (int)resident.alias
                && quest is { isDone: true, isOtherConditionDone: true, status: QuestStatus.Success }) is { } step)
        {
            QuestManager.finishGuidanceQuest(step);
            return true;
        }
        // This check has to run before the search below, which relies on the state of the common
        // quests.
        QuestManager.checkCurrentCommonQuest(false);
        if (QuestManager.takenCommonQuest.Find(quest => quest.owner == (int)resident.alias
                && quest is { isDone: true, isOtherConditionDone: true, status: QuestStatus.Success }) is not { } done) return false;
        QuestManager.finishCommonQuest(done);
        return true;
    }

    private static bool HandInErrand(NPCData resident)
    {
        var name = resident.alias.ToString();
        // The kinds are tried in turn until one is completed. When HandIn returns false, the next
        // kind gets its chance.
        return HandIn(QuestManager.CheckIfAcceptedQuestForNPCExist(name), QuestManagerType.DailyQuest)
            || HandIn(QuestManager.CheckIfAcceptedFurnitureQuestForNPCExist(name), QuestManagerType.FurnitureQuest)
            || HandIn(QuestManager.CheckIfAcceptedAbilityToyQuestForNPCExist(name), QuestManagerType.childAbilityQuest);
    }

    /// <summary>
    /// Tries to complete just the first quest whose wishes are fulfilled. TrueForAll is true for an
    /// empty list, so a quest without requirements counts as fulfilled.
    /// </summary>
    private static bool HandIn(List<Quest> taken, QuestManagerType type) =>
        taken.Find(quest => quest.requirement.TrueForAll(wish => wish.OnValidate())) is { } done
        && QuestManager.DetectIfQuestIsCompleted(done, type);

    /// The quest announces itself: Bu Noer says what a shelf in her fridge would cost.
    private bool OffersFridge(NPCData resident)
    {
        if (resident.alias != NPCAlias.BuNoer || GameData.GET_FRIDGE_ACCESS || TutorialManagerGlobal.isRunning
            || QuestManager.KulkasBuNoerCommonQuest() == null) return false;
        _popupmanager.gotoNextInQueue();
        return true;
    }

    /// Whoever was asked out waits for the player on Sunday.
    private bool StartDate(NPCData partner)
    {
        if (GameData.DAY != (int)dayEnum.Sunday) return false;
        var (name, isGhost) = (partner.alias.ToString(), partner.alias == NPCAlias.Asih);
        if (partner.scheduledForDating && DataLoader.isBachelorette(partner)
            && (GameData.daypart == dayPart.morning || (isGhost && GameData.daypart == dayPart.afternoon)))
        {
            var date = new CGScenePacket(CGSceneType.FirstDate, name);
            if (partner.alias == NPCAlias.Imas) StartExtraDialogue("FirstDateImas", "FirstDateImasStartDate", date);
            else startConversation(TextLibrary.showText("tX_startDate"), name, "Happy", date);
            return true;
        }
        // A second date has hours of its own: the morning for those who can be courted, and for
        // Asih also night and midnight if the player wears the Pocong costume. On a Sunday
        // afternoon isTime is false for everybody.
        var isTime = GameData.daypart == dayPart.morning ? DataLoader.isBachelorette(partner)
            : isGhost && GameData.daypart is dayPart.night or dayPart.midnight && GameData.CURRENT_COSTUME == (int)costume.Pocong;
        if (!partner.scheduledForDating_SecondDate || !isTime || NPCPlacer.SecondDateOf(partner.alias) is not { } cutscene) return false;
        if (isGhost) partner.scheduledForDating_SecondDate = false;
        PopUpManager.queuePopup(new cutsceneInstantiatePacket(cutscene.name), runImmediately: true);
        return true;
    }
}
