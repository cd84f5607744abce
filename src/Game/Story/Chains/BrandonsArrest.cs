using static CoreGame.BrandonStep;
using static CoreGame.Chain;
using static CoreGame.CommonQuestType;
using static CoreGame.cutsceneTitleEnum;
using static CoreGame.GuidanceQuestType;

namespace CoreGame;

/// <summary>A report from the police tells the player whose son he is. Beyond a broken bridge he finds his parents and the man who has
/// feared his return, and in the end the town is left to him.</summary>
public static class BrandonsArrest
{
    private const int HalfPastFour = 990;

    private static int[] Steps => GameData.BRANDON_ARRESTED_EVENT;
    private static bool IsOpen => GameData.MARRIED != 0 && StoryFacts.HasKakekSenDied && !GameData.JULIA_HEARTQUESTSTATUS.Contains(0)
        && !GameData.BASKORO_ARRESTED_EVENT.Contains(0) && !GameData.STORY_JOKOASIH.Contains(0);

    /// <summary>Runs in the morning, at home. Plays what is due, or gives the quest of the current step again if it was lost.</summary>
    public static void CheckBrandonArrested()
    {
        if (!IsOpen || !Seen(JuliaHeartEvent5) || !Seen(AsihStories6) || !Seen(BaskoroArrested11)) return;
        Follow(
            When(!Seen(BrandonArrested1) && Holds(ItemEnum.HintWarisanJoko), PlayInTurn("01_DiteleponPolisi", Mark(BrandonArrested1))),
            When(Taken(BecomeTirovanLeader) && IsNext(MadeLeader) && NPCDataLibrary.IsAllCitizenFullHeart(),
                PlayInTurn("09_MenjadiPemimpinTirovan", Mark(BrandonArrested9) + Mark(Steps, MadeLeader))),
            When(IsNext(MovedUp), PlayInTurn(Penthouse, Mark(BrandonArrested10) + Mark(Steps, MovedUp))),
            WhenUnfinished(HiddenObjectName.HolidayHouse),
            When(IsNext(HidingFound), GoToTheHiding),
            When(true, () => GiveWhatIsDue(showReminder: true)));
    }

    /// <summary>Continues the story after one of its scenes.</summary>
    public static void StartBrandonArrested(bool showReminder) => _ = IsOpen && Follow(
        When(Seen(BrandonArrested7) && IsNext(HidingFound), Investigate(HiddenObjectName.HolidayHouse, "08_KonfrontasiBrandon",
            Mark(BrandonArrested8) + Mark(Steps, HidingFound) + (() => Wear(costume.normal)))),
        When(IsNext(Celebrated), Finish(BecomeTirovanLeader)
            .Then(() => itemLibrary.removeFirstItems(ItemEnum.MapWarisanMbahSen_questonly, 1))),
        When(true, () => GiveWhatIsDue(showReminder)));

    /// <summary>Called when the player talks to a resident. True when it is Julia, who has been waiting for him in the
    /// restaurant.</summary>
    public static bool Answers(NPCAlias resident) =>
        resident == NPCAlias.Julia && IsIn(sceneName.inside_joysteak) && !IsDone(JuliaMet) && Finish(MeetJuliaInJoysteak)();

    /// <summary>Continues the story after the reward for one of its quests, wherever the player is.</summary>
    public static void CheckBrandonArrestedQuest(StoryQuest finished) => _ = (finished switch
    {
        GuidanceQuest { questType: GetReportFromPolice } =>
            PlayInItsScene("02_GalauMikirinBrandon", Mark(BrandonArrested2) + Mark(Steps, ReportFetched)),
        GuidanceQuest { questType: VisitBojongLimaParent } =>
            PlayInItsScene("03_PenjelasanOrtuAngkat", Mark(BrandonArrested3) + Mark(Steps, ParentsAsked)),
        GuidanceQuest { questType: MeetJuliaInJoysteak } =>
            PlayInItsScene("04_MenemuiJulia", Mark(BrandonArrested4) + Mark(Steps, JuliaMet)),
        CommonQuest { questType: BrandonQuest1 } => Do(Mark(Steps, Dressed)).Then(() => GiveWhatIsDue(showReminder: true)),
        GuidanceQuest { questType: GoToBrandonParent } => PlayHereOrThere("05_JembatanRoboh", Mark(BrandonArrested5)),
        GuidanceQuest { questType: FixBrokenBridge } => MeetTheParents,
        CommonQuest { questType: BrandonQuest2 } => GoToTheHiding,
        GuidanceQuest { questType: FindOlderSenDocument } => Do(Mark(Steps, MapFound)).Then(() => GiveWhatIsDue(showReminder: true)),
        _ => () => false,
    })();

    /// <summary>Plays the meeting with the player's parents, in a borrowed suit and by daylight. False when it is not due.</summary>
    public static bool MeetTheParents()
    {
        if (!IsNext(Equipped) || Seen(BrandonArrested6) || Taken(BrandonQuest2)) return false;
        QuestManager.RemoveGuidanceQuest(FixBrokenBridge);
        Wear(costume.BlackSuit);
        if (GameData.daypart is dayPart.afternoon or dayPart.night or dayPart.midnight) GameData.currentTime = HalfPastFour;
        return PlayInItsScene("06_BertemuOrtuAsli", Mark(BrandonArrested6))();
    }

    public static void NormalizeBrandonEvent()
    {
        if (!IsDone(ReportFetched) && !Taken(GetReportFromPolice)) GameData.Seen(BrandonArrested1) = 0;
        if (IsDone(HidingFound)) Mark(BrandonArrested8)();
        if (IsDone(MapFound))
            itemLibrary.removeFirstItems(ItemEnum.HintWarisanJoko, itemLibrary.getTotalItemCount(ItemEnum.HintWarisanJoko));
        GameData.BRIDGE_HAS_FIXED |= IsDone(BridgeMended);
        if (IsNext(RentCollected) && Seen(BrandonArrested10) && !Taken(CollectingShopRent)) Steps[RentCollected] = 1;
        if (IsOpen) GiveWhatIsDue(showReminder: false);
    }

    private static string Penthouse => IsMarriedTo(NPCAlias.Imas) ? "10_PenthouseHasOwnedWife"
        : GameData.IS_TEH_IMAS_BECOME_BACHELOR ? "10_PenthouseHasOwned_Imas" : "10_PenthouseHasOwned_TehImas";

    private static bool IsDone(int step) => Steps[step] == 1;
    private static bool IsNext(int step) => IsDone(step - 1) && !IsDone(step);
    private static bool GoToTheHiding() => PlayThroughSavePrompt("07_KePersembunyianBrandon", Mark(BrandonArrested7))();
    private static void Wear(costume clothes) => GameData.CURRENT_COSTUME = (int)clothes;

    private static bool GiveWhatIsDue(bool showReminder) => Follow(
        When(Seen(BrandonArrested1) && !IsDone(ReportFetched), Give(GetReportFromPolice, showReminder)),
        When(IsNext(ParentsAsked), Give(VisitBojongLimaParent, showReminder)),
        When(IsNext(JuliaMet), Give(MeetJuliaInJoysteak, showReminder)),
        When(IsNext(Dressed), Give(BrandonQuest1, showReminder)),
        When(IsNext(BridgeMended), Give(Seen(BrandonArrested5) ? FixBrokenBridge : GoToBrandonParent, showReminder)),
        When(Seen(BrandonArrested6) && IsNext(Equipped), Give(BrandonQuest2, showReminder).Then(() =>
        {
            if (GameData.OWNED_COSTUME[(int)costume.BlackSuit] == 0) Wear(costume.normal);
        })),
        When(IsNext(MapFound), Give(FindOlderSenDocument, showReminder).Then(() => StoryThings.GiveBack(ItemEnum.HintWarisanJoko))),
        When(IsNext(MadeLeader), Give(BecomeTirovanLeader, showReminder)),
        When(IsNext(RentCollected), Give(CollectingShopRent, showReminder)));
}
