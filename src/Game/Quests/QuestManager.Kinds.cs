/*
 * Forwards calls on the manager to the class that handles each kind of quest, with arguments and
 * results unchanged. It keeps no state and checks nothing itself. Other methods of the manager
 * call these classes directly: CheckQuestItem reaches ChildNeeds.Finish and SchoolWishes.Finish
 * without the methods here. A new rule therefore belongs in the class that is called, since one
 * added here would be skipped on those paths.
 */
namespace CoreGame;

/// <summary>Each kind of quest has a class that makes and ends it. Here they can be reached by the manager's own operations.</summary>
public static partial class QuestManager
{
    // Errands
    public static void startNewDailyQuest(QuestCategory questCategory, NPCAlias QuestOwner) =>
        DailyErrands.Offer(questCategory, QuestOwner);
    internal static QuestTexts generateDailyQuestDescription(Quest newQuest) => ErrandTexts.Of(newQuest);

    // The wife's cravings
    public static void startNgidamQuest() => Cravings.Begin();
    public static List<Quest> CheckReadyNgidamQuest() => Cravings.Ready();

    // The baby's room
    public static bool startFurnitureQuest() => BabyRoom.Begin();
    /// <summary>
    /// Accept already runs this step after a quest is taken, so calling it as well would run it a
    /// second time.
    /// </summary>
    public static void checkFurnitureQuestStartActions(Quest quest) => BabyRoom.GoOnWhenTaken(quest);
    /// <summary>
    /// DetectIfQuestIsCompleted runs this step too, once the quest is buried and its ending popup
    /// queued.
    /// </summary>
    public static void checkFurnitureQuestEndActions(Quest quest) => BabyRoom.GoOnWhenDone(quest);
    public static void FixCerminQuest() => BabyRoom.PassMirrorOn();

    // The growing child and its toys
    public static void startNewChildGrowthQuest() => ChildNeeds.Begin();
    public static List<ChildGrowthQuest> CheckReadyChildgrowthQuest() => ChildNeeds.Ready();
    public static void finishChildGrowthQuest(ChildGrowthQuest quest) => ChildNeeds.Finish(quest);
    public static void failTheChildGrowthQuest(ChildGrowthQuest quest) => ChildNeeds.Fail(quest);
    /// <summary>
    /// deleteQuest accepts only Quest, so this kind needs its own way out.
    /// </summary>
    public static void deleteChildGrowthQuest(ChildGrowthQuest quest) => ChildNeeds.Delete(quest);
    /// <summary>
    /// When such a quest is completed, DetectIfQuestIsCompleted carries on with
    /// ToyPlans.GoOnWhenDone.
    /// </summary>
    public static void checkChildAbilityToysQuests() => ToyPlans.Offer();

    // The schoolchild
    public static ChildSchoolQuest? startChildSchoolQuest() => SchoolWishes.Begin();
    /// <summary>
    /// The result can be null, so a caller has to check it before use.
    /// </summary>
    public static List<ChildSchoolQuest> CheckReadyChildSchoolQuest() => SchoolWishes.Ready();
    public static void finishChildSchoolQuest(ChildSchoolQuest quest) => SchoolWishes.Finish(quest);
    public static void failTheChildSchoolQuest(ChildSchoolQuest quest) => SchoolWishes.Fail(quest);
    public static void failAvailableChildSchoolQuest(ChildSchoolQuest quest) => SchoolWishes.Miss(quest);
    public static void deleteChildSchoolQuest(ChildSchoolQuest quest) => SchoolWishes.Delete(quest);
    public static void childSchoolBadScore() => SchoolWishes.RegretMarks();
    public static bool checkChildSchoolQuestDelivery() => SchoolHours.ArriveAtSchool();
    public static void checkChildSchoolQuestTimeOutAndScore() => SchoolHours.Check();
    /// <summary>
    /// Accept calls the same method for homework on offer and passes the quest; without an
    /// argument, DoHomework receives null.
    /// </summary>
    public static void startChildSchoolQuestHomeWork(ChildSchoolQuest? quest = null) => SchoolHours.DoHomework(quest);

    // Second dates
    public static void startSecondDateQuest(NPCAlias npcOwner) => SecondDates.Begin(npcOwner);
    public static SecondDateQuest? getAvailableSecondDateQuestByOwner(string name) => SecondDates.OfferOf(name);
    /// <summary>
    /// Looks up by name, while Begin takes the alias. The result can be null; HasTaken serves when
    /// only a yes or no is needed.
    /// </summary>
    public static SecondDateQuest? getTakenSecondDateQuestByOwner(string name) => SecondDates.TakenOf(name);
    public static bool checkAvailableSeconDateQuestByNPCName(string name) => SecondDates.HasOffer(name);
    public static bool checkTakenSeconDateQuestByNPCName(string name) => SecondDates.HasTaken(name);
    public static void reSetSecondDateSmsInfo(SecondDateQuest quest) => SecondDates.RenewMessage(quest);
    public static void deleteSecondDateQuest(SecondDateQuest quest) => SecondDates.Delete(quest);
    public static void SecondDateGiveOption(NPCAlias npcOwner) => SecondDates.LetAnswer(npcOwner);
    public static void SecondDateAnswerOption(bool isAccept) => SecondDates.Answer(isAccept);

    // The story's steps
    public static void checkAddGuidanceQuest() => DueSteps.GiveAll();
    public static void normalizeGuidanceQuestOwner() => DueSteps.RenewPlans();
    public static void StartCitizenLettersQuest(bool isShowReminder) => CitizenLetters.Begin(isShowReminder);
}
