/*
 * Gathers what the player can do with a resident at this moment, as one list in a fixed order that
 * starts with plain talk. ResidentTap asks for it last, after due stories, dates and finished
 * quests have had their turn, and opens the choice popup only if there is more than talk. Each
 * group is a lazy iterator that reads the live game state, and the list runs them all at once.
 * Building it mostly just reads, but an open second-date question also records whom the player is
 * talking to.
 */
namespace CoreGame;

/// <summary>All that can be done with a resident now.</summary>
public static class ResidentOptions
{
    private const string Gym = "inside_gym";

    /// <summary>
    /// The talk option comes first and has no condition, so the list is never empty. ResidentTap
    /// relies on this: a count of 1 means nothing but talk, and it then starts the conversation
    /// without a popup.
    /// </summary>
    public static List<NPCOption> Of(NPCData resident, NPCInteraction interaction, gameBase scene) =>
    [
        .. Quests(resident).Prepend(new conversationAspect(interaction))
            .Concat(Business(resident, scene.GetSceneName()))
            .Concat(Marriage(resident, scene))
            .Concat(SecondDate(resident))
            .Concat(Reminders(resident))
            .Concat(Holidays(resident))
            .Select(aspect => new NPCOption("", aspect)),
    ];

    /// <summary>The quests that the resident offers or waits for. A resident whom the player has not met offers none.</summary>
    private static IEnumerable<OptionAspect> Quests(NPCData resident)
    {
        var name = resident.alias.ToString();
        if (resident.friendshipStatus >= 1)
        {
            foreach (var quest in QuestManager.CheckIfAvailableDailyQuestForNPCExist(name))
                yield return new giveQuestAspect(quest, QuestManagerType.DailyQuest);
            foreach (var quest in QuestManager.CheckIfAvailableFurnitureQuestForNPCExist(name))
                yield return new giveQuestAspect(quest, QuestManagerType.FurnitureQuest);
            foreach (var quest in QuestManager.CheckIfAvailableAbilityToyQuestForNPCExist(name))
                yield return new giveQuestAspect(quest, QuestManagerType.childAbilityQuest);
        }
        // Quests already accepted are listed whatever the friendship. The array is a snapshot,
        // because both the payments and the reminders below go through it.
        var taken = QuestManager.CheckIfAcceptedQuestForNPCExist(name)
            .Concat(QuestManager.CheckIfAcceptedFurnitureQuestForNPCExist(name)).ToArray();
        // One payment option for each unpaid money wish the player can afford now. With 300 in
        // hand, a wish for 100 gets an option and one for 500 gets none; its quest still has a
        // reminder below.
        foreach (var quest in taken)
            foreach (var wish in quest.requirement)
                if (wish.money is { moneyAmount: >= 1, hasPayed: false } money && GameData.money >= money.moneyAmount)
                    yield return new giveMoneyAspect(quest, money.moneyAmount);
        // Only a wife has cravings. They stay out of the taken quests, so they get a reminder but
        // never a payment option.
        var cravings = StoryFacts.IsWife(resident.alias) ? QuestManager.CheckIfAcceptedNgidamQuestForNPCExist(name) : [];
        foreach (var quest in taken.Concat(cravings).Concat(QuestManager.CheckIfAcceptedAbilityToyQuestForNPCExist(name)))
            yield return new reminderAspect(quest);
        if (!StoryFacts.IsWife(resident.alias)) yield break;
        foreach (var quest in QuestManager.takenChildGrowthQuest) yield return new ChildGrowthreminderAspect(quest);
    }

    private static IEnumerable<OptionAspect> Business(NPCData resident, string scene)
    {
        if (NPCDataLibrary.getWorkplace(resident.alias.ToString()) == scene)
        {
            yield return new buyAspect(scene);
            if (gameBase.IsRentalShopReady(scene)) yield return new rentalShopAspect(new(scene));
        }
        var isKnown = resident.friendshipStatus >= 1;
        switch (resident.alias)
        {
            case NPCAlias.PakSoleh when isKnown:
                yield return new functionAspect(NPCOptionButtonFunctionsEnum.specialStorePakRT);
                yield return new functionAspect(NPCOptionButtonFunctionsEnum.buyCoupon);
                break;
            case NPCAlias.BuNoer:
                if (GameData.GET_FRIDGE_ACCESS) yield return new fridgeAspect();
                // On Tuesday any amount from 1 up can be paid; on other days only while the bill
                // is marked unpaid. So 50 due on a Wednesday with the paid mark set gives no
                // option.
                if (isKnown && GameData.OwnsHouse && GameData.UtilitybillToBePaid >= 1
                    && (GameData.DAY == (int)dayEnum.Tuesday || !GameData.utilityBillIsPaid))
                    yield return new functionAspect(NPCOptionButtonFunctionsEnum.payBills);
                break;
            // Inside the gym only the workplace rule above can offer its rental shop, so the offer
            // does not appear twice.
            case NPCAlias.BangTigor when scene != Gym && gameBase.IsRentalShopReady(Gym):
                yield return new rentalShopAspect(new(Gym));
                break;
        }
    }

    private static IEnumerable<OptionAspect> Holidays(NPCData resident)
    {
        if (QuestManager.CheckNPCSignBigEvent(BigEventTypeName.LunarNewYear, $"{resident.alias}"))
            yield return new functionAspect(NPCOptionButtonFunctionsEnum.Lunar2025, null, BigEventTypeName.LunarNewYear,
                LunarNewYear.NumberOf(resident.alias));
        if (QuestManager.CheckNPCSignBigEvent(BigEventTypeName.EidAdha, $"{resident.alias}")) yield return OrphansFeast.Offer(resident.alias);
    }

    private static IEnumerable<OptionAspect> Marriage(NPCData resident, gameBase scene)
    {
        if (!StoryFacts.IsWife(resident.alias)) yield break;
        if (CutsceneManager.checkWifeRomanceCutscene() is { } romance) yield return new runCutsceneAspect(romance);
        if (scene.isInsideHome() && WifeRequest.CanAsk) yield return new functionAspect(NPCOptionButtonFunctionsEnum.husbandRequest);
    }

    /// <summary>The options for a second date:
    /// a helper's offer, the partner's open question, or a reminder of what is still wanted.</summary>
    private static IEnumerable<OptionAspect> SecondDate(NPCData resident)
    {
        var name = resident.alias.ToString();
        if (QuestManager.getAvailableSecondDateQuestByOwner(name) is { } offer) yield return new SecondDatereminderAspect(offer);
        if (SecondDates.WaitsForAnswer(resident))
        {
            // The answers are fetched without naming a partner, so her number is stored first. It
            // stays stored even if the player picks no answer.
            GameData.currentSecondDateOwnerTalk = (int)resident.alias;
            foreach (var answer in SecondDates.Answers) yield return answer;
        }
        else if (QuestManager.getTakenSecondDateQuestByOwner(name) is { } wish) yield return new SecondDatereminderAspect(wish);
    }

    /// <summary>
    /// Finished story quests seldom reach this point, since ResidentTap hands in a successful one
    /// before it asks for options. Owners are compared by the number of their alias.
    /// </summary>
    private static IEnumerable<OptionAspect> Reminders(NPCData resident)
    {
        foreach (var quest in QuestManager.takenGuidanceQuest)
            if (quest.owner == (int)resident.alias) yield return new GuidancereminderAspect(quest);
        foreach (var quest in QuestManager.takenCommonQuest)
            if (quest.owner == (int)resident.alias) yield return new CommonreminderAspect(quest);
    }
}
