namespace CoreGame;

/// <summary>What bachelorettes ask for before a second date, and how the player answers.</summary>
internal static class SecondDates
{
    /// <summary>True for the partner's own quest, and false for that of a helper.</summary>
    public static bool IsPartnersOwn(SecondDateQuest quest) => ((NPCAlias)quest.owner).ToString() == quest.linkName;

    /// <summary>Gives the player the partner's quest. If a neighbour can help, he offers a quest of his own.</summary>
    public static void Begin(NPCAlias npcOwner)
    {
        // A cutscene that was cut short plays again, so the quest may be there already
        if (TakenOf($"{npcOwner}") == null && SecondDateWishes.Of(npcOwner) is { } wish)
        {
            QuestManager.takenSecondDateQuest.Add(wish);
            UnreadQuests.Add(wish);
            if (SecondDateWishes.OfHelper(npcOwner) is { } errand) QuestManager.AvailableSecondDateQuest.Add(errand);
        }
        QuestManager.QuestRefresh();
    }

    public static SecondDateQuest? OfferOf(string name) => LastOf(name, QuestManager.AvailableSecondDateQuest);
    public static SecondDateQuest? TakenOf(string name) => LastOf(name, QuestManager.takenSecondDateQuest);

    /// <summary>True when the resident offers a quest. Nothing is offered at a feast.</summary>
    public static bool HasOffer(string name) =>
        OfferOf(name) != null && gameBase.instance?.isInSpecialScene() != true;

    public static bool HasTaken(string name) =>
        TakenOf(name) != null && gameBase.instance?.isInWeddingScene() != true;

    private static SecondDateQuest? LastOf(string owner, List<SecondDateQuest> quests) =>
        quests.FindLast(quest => $"{(NPCAlias)quest.owner}" == owner);

    /// <summary>The things that helpers have paid with, while the partners still wait for them.</summary>
    public static IEnumerable<ItemEnum> PaidByHelpers =>
        from quest in QuestManager.takenSecondDateQuest
        where quest is { isDone: false } && IsPartnersOwn(quest)
        where !QuestManager.takenSecondDateQuest.Concat(QuestManager.AvailableSecondDateQuest)
            .Any(errand => errand.linkName == quest.linkName && !IsPartnersOwn(errand))
        from reward in SecondDateWishes.OfHelper((NPCAlias)quest.owner)?.questReward ?? []
        select reward.rewardItem;

    /// <summary>Sets the message again, in the current language.</summary>
    public static void RenewMessage(SecondDateQuest quest)
    {
        var writer = (NPCAlias)quest.owner switch
        {
            NPCAlias.BangTigor => "tigor",
            NPCAlias.BuTuti => "tuti",
            NPCAlias.MpokLela => "mpokLela",
            NPCAlias.BuNoer => "buNoer",
            NPCAlias.Milah => "Milah",
            NPCAlias.Imas => "Imas",
            var owner => owner.ToString().ToLowerInvariant(),
        };
        quest.smsInfoDetail = TextLibrary.Find("tX_secondDateSmsInfoDetail_", writer) ?? quest.smsInfoDetail;
    }

    public static void Delete(SecondDateQuest quest)
    {
        QuestManager.takenSecondDateQuest.Remove(quest);
        UnreadQuests.Remove(quest);
        if (!quest.isDone) gameBase.instance?.startConversation(TextLibrary.showText("tX_secondDateQuestCancel"));
    }

    private static void FailTaken(SecondDateQuest quest) => Fail(quest, QuestManager.takenSecondDateQuest);
    private static void FailOffer(SecondDateQuest quest) => Fail(quest, QuestManager.AvailableSecondDateQuest);

    private static void Fail(SecondDateQuest quest, List<SecondDateQuest> open)
    {
        (quest.status, quest.isDone) = (QuestStatus.Failed, true);
        open.Remove(quest);
        UnreadQuests.Remove(quest);
    }

    /// <summary>The partner's wish is fulfilled, so from now on she waits for the player's answer.</summary>
    public static void AskForSecondDate(NPCAlias partner)
    {
        if (partner.ToWife() is var wife and not WifeAlias.none)
            GameData.SECOND_DATE_QUEST_STATUS[(int)wife] = GameData.Seen(GameData.heart4EventOwner[(int)wife]) = 1;
        GameData.secondDatePlayerHasAsnwer = false;
        NPCDataLibrary.getCharacter(partner)?.secondDateAnswer = 0;
    }

    /// <summary>True when the partner has asked for a second date and has no answer yet.</summary>
    public static bool WaitsForAnswer(NPCData partner) => GameData.ENGAGED + GameData.MARRIED == 0
        && partner.alias.ToWife() is var wife and not WifeAlias.none
        && GameData.SECOND_DATE_QUEST_STATUS.ElementAtOrDefault((int)wife) >= 1
        && partner is { secondDateAnswer: 0, secondDateCompleted: false }
        && partner is { scheduledForDating_SecondDate: false, scheduledForDatingNextWeek_SecondDate: false };

    /// <summary>Lets the player answer. When he is engaged or married, the answer is no without a question.</summary>
    public static void LetAnswer(NPCAlias npcOwner)
    {
        GameData.currentSecondDateOwnerTalk = (int)npcOwner;
        if (GameData.ENGAGED > 0 || GameData.MARRIED > 0) Answer(false);
        else if (gameBase.instance is { } scene)
            scene.InstantiatePopup(popupName.NPCOption, new NPCOptionPacket
            {
                NPCGameObject = scene.Scene.Find($"/characters/{npcOwner}"),
                buttonIdentifierList = [.. Answers.Select(answer => new NPCOption("", answer))],
            });
    }

    public static OptionAspect[] Answers =>
    [
        new functionAspect(NPCOptionButtonFunctionsEnum.acceptSecondDate),
        new functionAspect(NPCOptionButtonFunctionsEnum.declineSecondDate),
    ];

    /// <summary>Gives the player's answer. In both cases all errands for this partner end, and the reward follows her reply.</summary>
    public static void Answer(bool isAccept)
    {
        if (NPCDataLibrary.getCharacterFromIndex(GameData.currentSecondDateOwnerTalk) is not { } partner) return;
        var name = $"{partner.alias}";
        var quest = TakenOf(name);
        (GameData.secondDatePlayerHasAsnwer, partner.secondDateAnswer) = (true, isAccept ? 1 : 2);
        if (isAccept) partner.scheduledForDatingNextWeek_SecondDate = true;
        else GameData.Seen(GameData.secondDateEventOwner[(int)partner.alias.ToWife()]) = -1;
        gameBase.instance?.startConversation(ReplyOf(partner.alias, isAccept), name, quest);
        if (quest is { isDone: true }) Delete(quest);
        QuestManager.takenSecondDateQuest.FindAll(errand => errand.linkName == name).ForEach(FailTaken);
        QuestManager.AvailableSecondDateQuest.FindAll(errand => errand.linkName == name).ForEach(FailOffer);
        QuestManager.QuestRefresh();
        if (isAccept && HandOver.IsForNextWeek) Remark.Think("tX_nextSunday");
        if (isAccept) Dates.NoticeClash();
    }

    private static Talk ReplyOf(NPCAlias partner, bool isAccept)
    {
        var moment = isAccept
            ? DialogueBundle.specialConditionOption.SecondDateAccept
            : DialogueBundle.specialConditionOption.SecondDateReject;
        return ConversationLibrary.instance.getSecondDateConversation((int)partner, moment, $"{partner}") is { } reply
            ? Talk.Of(reply.dialogueScript)
            : Talk.Of([]).With(TextLibrary.showText(isAccept ? "tX_askingDate" : "tX_secondDateDeclineAnswer"), $"{partner}", "Happy");
    }
}
