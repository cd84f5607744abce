namespace CoreGame;

/// <summary>Answers a tap on a resident: first quests, dates and stories that are due, otherwise a choice of options or a talk.</summary>
internal sealed class ResidentTap(gameBase stage, NPCData resident, NPCInteraction interaction)
{
    private readonly string name = resident.alias.ToString();
    private readonly bool isWife = StoryFacts.IsWife(resident.alias);

    public void Answer()
    {
        if (isWife && WifeHasHerOwnWords()) return;
        if (stage.isInSpecialScene())
        {
            stage.startConversation(interaction, null);
            return;
        }
        if ((isWife && Honeymoon.Start(resident, stage)) || HandInStory() || StartDate() || HandInErrand()
            || AsksForHelp() || (isWife && stage.isInsideHome() && WifeRequest.HandOver())) return;
        // Julia has two stories; where the later one has sent the player to her table, she does not speak of the other
        if (BrandonsArrest.Answers(resident.alias) || JuliasStory.Answers(resident.alias)
            || JokoAndAsih.Answers(resident.alias) || BaskorosArrest.Answers(resident.alias)) return;
        var options = ResidentOptions.Of(resident, interaction, stage);
        if (options.Count > 1)
            stage.InstantiatePopup(
                popupName.NPCOption, new NPCOptionPacket { NPCGameObject = interaction.Entity, buttonIdentifierList = options });
        else stage.startConversation(interaction, null, greets: true);
    }

    private bool WifeHasHerOwnWords()
    {
        if (StoryFacts.IsWifeAsleep)
        {
            if (BeforeSleep() is { } talk) stage.startConversation(talk, name, null);
            else stage.startConversation(TextLibrary.showText("tX_wifeSleeping"));
        }
        else if (!GameData.utilityBillIsPaid && gameBase.IsFamilyHome(stage.GetSceneName()))
            stage.startConversation(TextLibrary.showText(PowerCut.Complaint("tX_wifeCOmplainBills")), name, "Sad");
        // At her own stall Milah is at work, so she only talks
        else if (resident.alias == NPCAlias.Milah && stage.GetSceneName() == "inside_warungMilah" && interaction.ConversationList.Count > 0)
            stage.startConversation(interaction.NextTalk(), name, null);
        else return false;
        return true;
    }

    /// <summary>What the wife says before she sleeps, at most once a night, or null. She repeats an old talk only after a week.</summary>
    private Talk? BeforeSleep()
    {
        if (SceneDialogueManager.TalkInBed(resident, stage.GetSceneName()) is not { } talk) return null;
        var (today, pause) = (timeTool.getTotalDay(), HeardTalks.Recency(talk.Key) < 0 ? 1 : timeTool.DaysPerWeek);
        if (today - GameData.LAST_TALK_IN_BED < pause) return null;
        GameData.LAST_TALK_IN_BED = today;
        HeardTalks.Note(talk.Key);
        return talk;
    }

    /// <summary>Hands in the first story quest that is done and belongs to this resident. Returns false when there is none.</summary>
    private bool HandInStory()
    {
        if (QuestManager.takenGuidanceQuest.Find(IsReady) is { } step)
        {
            QuestManager.finishGuidanceQuest(step);
            return true;
        }
        QuestManager.checkCurrentCommonQuest(false);
        if (QuestManager.takenCommonQuest.Find(IsReady) is not { } done) return false;
        QuestManager.finishCommonQuest(done);
        return true;

        bool IsReady(StoryQuest quest) => quest.owner == (int)resident.alias
            && quest is { isDone: true, isOtherConditionDone: true, status: QuestStatus.Success };
    }

    private bool HandInErrand() =>
        HandIn(QuestManager.CheckIfAcceptedQuestForNPCExist(name), QuestManagerType.DailyQuest)
        || HandIn(QuestManager.CheckIfAcceptedFurnitureQuestForNPCExist(name), QuestManagerType.FurnitureQuest)
        || HandIn(QuestManager.CheckIfAcceptedAbilityToyQuestForNPCExist(name), QuestManagerType.childAbilityQuest);

    private static bool HandIn(List<Quest> taken, QuestManagerType type) =>
        taken.Find(quest => quest.requirement.TrueForAll(wish => wish.OnValidate())) is { } done
        && QuestManager.DetectIfQuestIsCompleted(done, type);

    /// <summary>Gives the player a new quest of this resident, if there is one.
    /// The quest's popup opens at once, or after a greeting if the two have never talked.</summary>
    private bool AsksForHelp()
    {
        if (QuestSigns.NewErrandOf(resident.alias) is not { } errand) return false;
        QuestManager.Give(errand);
        if (HeardTalks.HasTalked(resident)) stage._popupmanager.gotoNextInQueue();
        else stage.startConversation(interaction, null);
        return true;
    }

    /// <summary>Starts a date with a girl whom the player has asked out and who waits for him today. Returns false without one.</summary>
    private bool StartDate()
    {
        if (GameData.DAY != (int)dayEnum.Sunday) return false;
        var isGhost = resident.alias == NPCAlias.Asih;
        if (resident.scheduledForDating && DataLoader.isBachelorette(resident)
            && (GameData.daypart == dayPart.morning || (isGhost && GameData.daypart == dayPart.afternoon)))
        {
            var date = new CGScenePacket(CGSceneType.FirstDate, name);
            if (resident.firstDateCompleted) date.CGname = $"AnotherDate_{name}";
            if (resident.alias == NPCAlias.Imas) gameBase.StartExtraDialogue("FirstDateImas", "FirstDateImasStartDate", date);
            else
                stage.startConversation(
                    Talk.Of(resident.dateMeeting, TextLibrary.showText("tX_startDate"), name, expressionOption.Happy), name, date);
            return true;
        }
        var isTime = GameData.daypart == dayPart.morning ? DataLoader.isBachelorette(resident)
            : isGhost && GameData.daypart is dayPart.night or dayPart.midnight && GameData.CURRENT_COSTUME == (int)costume.Pocong;
        if (!resident.scheduledForDating_SecondDate || !isTime || NPCPlacer.SecondDateOf(resident.alias) is not { } cutscene) return false;
        if (isGhost) resident.scheduledForDating_SecondDate = false;
        PopUpManager.queuePopup(new cutsceneInstantiatePacket(cutscene.name), runImmediately: true);
        return true;
    }
}
