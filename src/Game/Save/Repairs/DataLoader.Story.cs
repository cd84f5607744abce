/*
 * Brings story flags, quest lists and animal records in line with the progress that other saved
 * values prove. The methods return nothing and share no fields of their own: they change the
 * static state of GameData and QuestManager in place. Most test a condition before they write, so
 * a game that already agrees with itself stays as it is. Within a method the order counts, since
 * later steps read what earlier ones have set.
 */
namespace CoreGame;

/// Corrections of how far the story has come.
public static partial class DataLoader
{
    private static void CheckLandlord()
    {
        // Until this scene has played, both day flags and the landlord's scene are cleared on
        // every run, even if they were set.
        if (Seen(cutsceneTitleEnum.KakekSenDieEvent) > 0) return;
        (GameData.LANDLORD_EVENT_FIRSTDAY, GameData.LANDLORD_EVENT_SECONDDAY) = (false, false);
        Seen(cutsceneTitleEnum.LandLordEvent) = 0;
    }

    /// The travel package is asked for between the wedding and the honeymoon.
    private static void CheckHoneymoon()
    {
        if (GameData.MARRIED > 0 && NPCDataLibrary.getCharacterFromIndex(GameData.WIFE_ID) is { } wife)
        {
            var isPlanned = wife.honeymoonCompleted || wife.scheduledForHoneymoon;
            // A planned or finished honeymoon gives 2, a travel quest in hand gives 1. A stored 2
            // survives without either, but a stored 1 whose quest is gone falls back to 0.
            GameData.honeyMoonItemQuestState = isPlanned ? 2
                : QuestManager.takenCommonQuest.Exists(IsTravelPackage) ? 1
                : GameData.honeyMoonItemQuestState == 2 ? 2 : 0;
            // Only -1 leads to a token, and the 1 set below keeps the next run from giving
            // another.
            if (wife.honeymoonCompleted && GameData.alreadyReceiveHoneymoonToken == -1)
            {
                addItem(itemLibrary.instance.ReferenceItemList[(int)ItemEnum.loveToken]);
                GameData.alreadyReceiveHoneymoonToken = 1;
            }
        }
        // Must come after the state is settled above, because only a married player in state 1
        // keeps the quest.
        if (GameData.MARRIED == 0 || GameData.honeyMoonItemQuestState != 1) QuestManager.takenCommonQuest.RemoveAll(IsTravelPackage);

        static bool IsTravelPackage(CommonQuest quest) => quest.questType == CommonQuestType.QuestTravelPaket;
    }

    /// Quests that life has overtaken.
    private static void DropStaleQuests()
    {
        if (GameData.MARRIED > 0) QuestManager.takenGuidanceQuest.RemoveAll(quest => quest.questType == GuidanceQuestType.DatingAnyGirls);
        if (GameData.JULIA_UNKNOWN_LETTER_STATE && Seen(cutsceneTitleEnum.JuliaHeartEvent1) > 0)
            QuestManager.takenGuidanceQuest.RemoveAll(quest => quest.questType == GuidanceQuestType.JuliaFirstMeet);
        if (GameData.CHILD_GROWTHLEVEL >= GameData.ChildsmallLevel)
        {
            QuestManager.takenChildGrowthQuest.RemoveAll(quest => quest.questType == ChildGrowthQuestType.giveFood);
            QuestManager.AvailableChildGrowthQuest.RemoveAll(quest => quest.questType == ChildGrowthQuestType.giveFood);
        }
        KeepOneQuestOfAlex();
    }

    /// The one he was promised, or else the newest on offer.
    private static void KeepOneQuestOfAlex()
    {
        static bool IsHis(Quest quest) => quest.owner == (int)NPCAlias.Alex;
        // With two taken and one offered, the later taken one stays and the other two go. If he
        // has none, kept is null and nothing is removed.
        var kept = QuestManager.takenDailyQuest.FindLast(IsHis) ?? QuestManager.AvailableDailyQuest.FindLast(IsHis);
        QuestManager.takenDailyQuest.RemoveAll(quest => IsHis(quest) && quest != kept);
        QuestManager.AvailableDailyQuest.RemoveAll(quest => IsHis(quest) && quest != kept);
    }

    private static void CheckAnimals()
    {
        if (NPCDataLibrary.getPet(nameof(petAlias.rusa02)) is { hasHome: true }) GameData.REINDEER_UNLOCKED = true;
        if (GameData.HAVE_HORSE01 && !Owns(AbilityId.horse)) GameData.ABILITIES_DATA[(int)AbilityId.horse] = 1;
        // Leaves only the goats out, so the reindeer and horse have to be handled above.
        if (!GameData.GOAT_IDUL_ADHA) return;
        NPCDataLibrary.ConformPetDataToMaxByType(petAlias.kambing01);
        if (GameData.IDUL_ADHA_2025_EVENT[^1] > 0 || GameData.BIGEVENT[(int)BigEventTypeName.EidAdha] >= 2025)
            NPCDataLibrary.ConformPetDataToMaxByType(petAlias.kambing02);
    }

    /// Lessons about what the player does already.
    private static void PassLessons()
    {
        if (GameData.CURRENT_WEEK > 1) GameData.TUTORIAL_SLEEP = [1, 1];
        if (GameData.KOSAN > 0) GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.fishingTutorial] = 1;
        // By reference, so that the assignment below reaches the table itself.
        ref var bicycle = ref GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.sepedaTutorial];
        // A lesson already passed ends here, which leaves the data of a running loan untouched.
        if (!Owns(AbilityId.bicycle) || bicycle > 0) return;
        bicycle = GameData.BIKE_HAS_OWNED = 1;
        (GameData.BIKE_TRIAL_STATUS, GameData.BIKE_TRIAL_VALID) = (true, false);
        GameData.LAST_TIME_BIKE_RENTED = [GameData.DAY, GameData.CURRENT_WEEK];
    }
}
