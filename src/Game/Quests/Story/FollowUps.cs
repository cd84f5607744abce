/*
 * Carries a story on once the player has closed a reminder or received a reward. Both entry points
 * take a plain object, match it by kind and quest type, and pass control to the story concerned,
 * to a tutorial, to a conversation or to the next reminder. A quest that matches no case simply
 * has no sequel here. The class holds no state: what has happened is kept in the quests, in
 * GameData and in QuestManager's lists.
 */
using static CoreGame.CommonQuestType;
using static CoreGame.GuidanceQuestType;

namespace CoreGame;

/// <summary>How stories go on after the reminder of a quest, and after its reward.</summary>
internal static class FollowUps
{
    /// <summary>Called when the player has been told what to do.</summary>
    public static void AfterReminder(object reminded)
    {
        // Done before the switch, since a case may finish quests or restart the scene.
        // QuestManager sets the flag to false when it prepares a quest.
        if (reminded is StoryQuest announced) announced.isAlreadyAnnounce = true;
        switch (reminded)
        {
            // Level 2 counts as reached in DueSteps.IsReached, and IsDue wants 0, so the guidance
            // step for the crib can end and is not given again.
            case Quest { id: "BabyEquipmentBaby_TempatTidur" } crib:
                BabyRoom.OfferLostTools(crib);
                GameData.BABY_ROOMREQLEVEL[FurnitureStep.Crib] = 2;
                break;
            case GuidanceQuest { questType: CheckWifeAtHome } or CommonQuest { questType: BaskoroQuest2 }:
                gameBase.instance?.restartScene();
                break;
            // The guard keeps a repeated reminder from throwing a running tutorial back to its
            // start at 0. The bread tutorial below follows the same rule.
            case GuidanceQuest { questType: CitizenLetters01 } when !TutorialManagerGlobal.IsRunning(tutorialEnum.CitizensLetter):
                TutorialManagerGlobal.StartCitizensLetter(0);
                break;
            case GuidanceQuest { questType: MeetWithGirls } when !TutorialManagerGlobal.IsRunning(tutorialEnum.BuyRotiToOmegamart):
                TutorialManagerGlobal.StartBuyRotiToOmegamart(0);
                break;
            case CommonQuest { questType: BaskoroQuest1 or BaskoroQuest5 }:
                BaskorosArrest.CheckBaskoroArrestedGuidanceQuest();
                break;
            case CommonQuest { questType: JuliaQuest00 }:
                JuliasStory.CheckJuliaGuidanceQuest();
                break;
            case CommonQuest { questType: JuliaQuest04 }:
                GiveAgain(ItemEnum.TekaTeki);
                break;
            case CommonQuest { questType: JuliaQuest07 }:
                GiveAgain(ItemEnum.KertasPolaAngka);
                break;
            // The announcement of the first errand is what ends the introductory step; if that
            // step is no longer held, nothing happens.
            case CommonQuest { questType: IdulAdha2025Quest1 } when QuestManager.GetGuidanceQuest(IdulAdha2025) is { } step:
                QuestManager.finishGuidanceQuest(step);
                break;
        }
    }

    /// <summary>Called when the player has got his reward.</summary>
    public static void AfterReward(object? finished)
    {
        // The first matching case wins, so narrow cases must stand above the ranges that contain
        // them.
        switch (finished)
        {
            // finishGuidanceQuest has already called CheckBrandonArrestedQuest for these steps.
            // This case must stay first, or one that lies in the police range below would trigger
            // it a second time.
            case GuidanceQuest { Plan.LeadsOn: true }:
                break;
            case GuidanceQuest { questType: MeetWithGirls } quest:
                gameBase.instance?.startConversation(
                    TextLibrary.showText("tX_meetPakRTArea01"), nameof(NPCAlias.Tio), nameof(expressionOption.Normal), quest);
                break;
            // Gives the next step without waiting for another check: a second date can make
            // BuyingHouse due, and MarriedAnyGirls can follow only once BuyingHouse has left the
            // taken list.
            case GuidanceQuest { questType: DatingAnyGirls or BuyingHouse }:
                DueSteps.GiveAll();
                break;
            case GuidanceQuest { questType: MeetPamungkas or BecomeTirovanLeader }:
                gameBase.instance?.restartScene();
                break;
            case GuidanceQuest { questType: CollectingShopRent }:
                gameBase.StartExtraDialogue("BrandonArrested", "AllRentIsIn", null);
                break;
            // Relies on the Lunar steps being neighbours in the enum: after 01 the reminder of 02
            // is shown, if it is held. Step 04 has its own case because its sequel is a common
            // quest.
            case GuidanceQuest { questType: >= Lunar2025NewYear01 and <= Lunar2025NewYear03 } quest
                when QuestManager.GetGuidanceQuest(quest.questType + 1) is { } next:
                QuestManager.showReminderGuidanceQuest(next, false);
                break;
            case GuidanceQuest { questType: Lunar2025NewYear04 } when QuestManager.GetCommonQuest(LunarQuest05) is { } clothes:
                QuestManager.showReminderCommonQuest(clothes, false);
                break;
            // The owner is stored as a number, and the cast turns it into the alias name that the
            // story expects as text.
            case CommonQuest { questType: >= LunarQuest01 and <= LunarQuest05 } errand:
                LunarNewYear.CheckLunarNewYear($"{(NPCAlias)errand.owner}");
                break;
            case CommonQuest { questType: >= BaskoroQuest1 and <= BaskoroQuest7 } quest:
                BaskorosArrest.CheckBaskoroArrestedQuest(quest.questType);
                break;
            // An or-pattern cannot bind a variable, hence the cast; both kinds are story quests.
            case CommonQuest { questType: BrandonQuest1 or BrandonQuest2 }
                or GuidanceQuest { questType: >= GetReportFromPolice and <= FindOlderSenDocument }:
                BrandonsArrest.CheckBrandonArrestedQuest((StoryQuest)finished);
                break;
            case CommonQuest { questType: JuliaQuest04 or JuliaQuest07 }:
                JuliasStory.StartJuliaQuests(showReminder: true);
                break;
            case CommonQuest { questType: JuliaQuest05 or JuliaQuest06 }:
                JuliasStory.CheckAndRunKakSenoMasaLalu();
                break;
            // In effect this serves quests 00 to 03 and 08, since 04 to 07 are caught by the two
            // cases above.
            case CommonQuest { questType: >= JuliaQuest00 and <= JuliaQuest08 }:
                JuliasStory.CheckHeartQuestJulia();
                break;
            case CommonQuest { questType: >= JokoAsihQuest01 and <= JokoAsihQuest04 }:
                JokoAndAsih.CheckJokoAsihQuest();
                break;
            case CommonQuest { questType: IdulAdha2025Quest1 or IdulAdha2025Quest5 or IdulAdha2025Quest6 }:
                OrphansFeast.HearPakSoleh();
                break;
        }
    }

    /// <summary>Gives the player an item again that the story needs, if he has lost it.</summary>
    private static void GiveAgain(ItemEnum item)
    {
        // Only a count of zero brings a new one, so hearing the reminder again does not pile up
        // copies.
        if (itemLibrary.getTotalItemCount(item) == 0)
            PopUpManager.Queue(popupName.generalReward, Chain.Reward(item), runImmediately: true);
    }
}
