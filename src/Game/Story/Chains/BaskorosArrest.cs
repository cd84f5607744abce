using static CoreGame.BaskoroStep;
using static CoreGame.Chain;
using static CoreGame.CommonQuestType;
using static CoreGame.cutsceneTitleEnum;
using static CoreGame.GuidanceQuestType;

namespace CoreGame;

/// <summary>The player takes Julia's evidence to the police and finds witnesses. Baskoro's men answer by taking his wife, and two
/// searches lead to the cabin where she is.</summary>
public static class BaskorosArrest
{
    private const string Talks = "BaskoroArrested";

    private static int[] Steps => GameData.BASKORO_ARRESTED_EVENT;
    private static bool IsOpen => GameData.MARRIED != 0 && StoryFacts.HasKakekSenDied && !GameData.JULIA_HEARTQUESTSTATUS.Contains(0)
        && Seen(JuliaHeartEvent5);
    /// <summary>True while the police still need `paper`: Julia's evidence or the player's own certificate.</summary>
    public static bool Awaits(ItemEnum paper) => Taken(BaskoroQuest1) ? Chain.Awaits(BaskoroQuest1, paper) : !IsDone(Evidence);

    private static bool HoldsPapers => Holds(ItemEnum.BuktiKejahatan) && Holds(ItemEnum.suratKelakuanBaik_questOnly);

    /// <summary>True from Julia's call on. The landlord's signs are gone from the village then.</summary>
    public static bool AreHisDeedsVoid => IsDone(NewsCalled);

    /// <summary>How many friendship tokens the player has given the two witnesses; each wants one, among other things.</summary>
    public static int FriendshipTokensSpent => TokensFor(DidisErrand, BaskoroQuest3) + TokensFor(RarasErrand, BaskoroQuest4);

    /// <summary>Plays the scene that is due. Called in the morning, at the police station and at home.</summary>
    public static void CheckBaskoroArrested() => _ = IsOpen && !IsSceneWaiting && Follow(
        When(!Seen(BaskoroArrested1) && HoldsPapers, PlayInTurn("ReportToThePolice", Mark(BaskoroArrested1))),
        When(Seen(BaskoroArrested1) && !Seen(BaskoroArrested2), Play("PoliceOffice1", Mark(BaskoroArrested2))),
        When(IsWifeMissed, PlayInTurn(Kidnapping, SheIsGone)),
        When(IsWifeMissed, PlayInItsScene(Kidnapping, SheIsGone)),
        When(Seen(BaskoroArrested10) && IsNext(NewsCalled),
            PlayInTurn("BaskoroArrested09_TeleponJulia", Mark(BaskoroArrested11) + Mark(Steps, NewsCalled))));

    /// <summary>Gives the quest that is due. Without `showReminder`, as after a load, nothing is shown and no search begins.</summary>
    public static void StartBaskoroArrested(bool showReminder) => _ = IsOpen && Follow(
        When(Seen(BaskoroArrested1) && !IsDone(Reported), Give(ReportToThePolice, showReminder)),
        When(Seen(BaskoroArrested2) && !IsDone(Evidence), Give(BaskoroQuest1, showReminder)),
        When(Seen(BaskoroArrested3) && IsNext(Statements), Give(BaskoroQuest2, showReminder)),
        When(Seen(BaskoroArrested4) && !IsDone(Kidnapped), Give(CheckWifeAtHome, showReminder)),
        // The restarted scene shows the house as the kidnappers have left it; in the morning it is built like that anyway
        When(Seen(BaskoroArrested5) && IsNext(FirstClues), Give(BaskoroQuest5, showReminder).Then(() =>
        {
            if (showReminder && !DataLoader.isOnDayStartFunction) gameBase.instance?.restartScene();
        })),
        When(Seen(BaskoroArrested6) && IsNext(DidisWatch), Give(BaskoroQuest6, showReminder)),
        When(showReminder && Seen(BaskoroArrested7) && IsNext(BuildingSearched), Investigate(HiddenObjectName.GedungTerbengkalai,
            $"PovDidi2{Isma}_AfterMinigame", Mark(BaskoroArrested8) + Mark(Steps, BuildingSearched))),
        When(Seen(BaskoroArrested8) && IsNext(LastClues), Give(BaskoroQuest7, showReminder)),
        When(showReminder && Seen(BaskoroArrested9) && IsNext(CabinRaided), Investigate(HiddenObjectName.KabinTengahHutan,
            "BaskoroArrested08_Penggerebekan_AfterMinigame", Mark(BaskoroArrested10) + Mark(Steps, CabinRaided))));

    /// <summary>Called when the player talks to a resident. True when the resident is a witness, who then says what he wants in
    /// return.</summary>
    public static bool Answers(NPCAlias resident) => IsOpen && Taken(BaskoroQuest2) && HasMet(resident) && Follow(
        When(resident == NPCAlias.UstadzDidi && !IsDone(DidisErrand), Ask("StartUztadDidiQuest", BaskoroQuest3)),
        When(resident == NPCAlias.Rara && !IsDone(RarasErrand), Ask("StartRaraQuest", BaskoroQuest4)));

    /// <summary>Plays what follows a quest that has been handed in.</summary>
    public static void CheckBaskoroArrestedQuest(CommonQuestType finished) => Follow(
        When(finished == BaskoroQuest3, BlackScreenThenTalk(
            "tX_questBaskoroUztadCallSomeone", Talks, "EndUztadDidiQuest", Reward(ItemEnum.EyewitnessStatement1_questOnly))),
        When(finished == BaskoroQuest4, BlackScreenThenTalk(
            "tX_questBaskoroRaraTakingItem", Talks, "EndRaraQuest", Reward(ItemEnum.EyewitnessStatement2_questOnly))),
        When(true, PlayWhatIsOwed));

    /// <summary>Ends the quest that has led to the next one. Called with the reminder of the next one.</summary>
    public static void CheckBaskoroArrestedGuidanceQuest() => Follow(
        When(!IsDone(Reported), Finish(ReportToThePolice).Then(Mark(Steps, Reported))),
        When(IsDone(Kidnapped), Finish(CheckWifeAtHome)));

    /// <summary>Runs in the morning, if no other great event takes place that day. Plays the scene that is due, or gives the next quest,
    /// also when one was lost because the game was closed.</summary>
    public static void GoOnInTheMorning()
    {
        CheckBaskoroArrested();
        if (IsOpen && !IsSceneWaiting && !PlayWhatIsOwed()) StartBaskoroArrested(showReminder: true);
    }

    public static void NormalizeBaskoroEvent()
    {
        if (!IsOpen) return;
        if (IsDone(Evidence)) CloseTheReport();
        else if (!IsDone(Reported) && Taken(ReportToThePolice))
        {
            (GameData.Seen(BaskoroArrested1), GameData.Seen(BaskoroArrested2)) = (1, 0);
            QuestManager.RemoveCommonQuest(BaskoroQuest1);
        }
        if (IsNext(DidisWatch)) Mark(BaskoroArrested6)();
        if (IsDone(BuildingSearched)) Mark(BaskoroArrested8)();
        if (IsDone(CabinRaided)) Mark(BaskoroArrested10)();
        if (!Seen(BaskoroArrested11)) Steps[NewsCalled] = 0;
        if (IsDone(Kidnapped) && Taken(BaskoroQuest5)) QuestManager.RemoveGuidanceQuest(CheckWifeAtHome);
        StartBaskoroArrested(showReminder: false);
    }

    private static bool IsWifeMissed => Taken(CheckWifeAtHome) && Seen(BaskoroArrested4) && !IsDone(Kidnapped);
    /// <summary>Sets the flags of the kidnapping. The player's thought about the ransacked house counts as heard today, so it does not
    /// follow at once.</summary>
    private static Action SheIsGone =>
        Mark(BaskoroArrested5) + Mark(Steps, Kidnapped) + (() => OnceADay.IsFirst("tX_ransackedAlone"));
    private static string Kidnapping => IsMarriedTo(NPCAlias.Isma) ? "WifeKidnappedIsma" : "WifeKidnapped";
    /// <summary>The end of a scene's name when the player's wife is Isma: her father, Ustadz Didi, says something else then.</summary>
    private static string Isma => IsMarriedTo(NPCAlias.Isma) ? "_Isma" : "";

    private static int TokensFor(int errand, CommonQuestType quest) => IsDone(errand) ? 1
        : QuestManager.GetCommonQuest(quest)?.reqItemsAmount.GetValueOrDefault(ItemEnum.friendshipToken) ?? 0;

    private static bool IsDone(int step) => Steps[step] == 1;
    private static bool IsNext(int step) => IsDone(step - 1) && !IsDone(step);

    private static bool PlayWhatIsOwed() => Follow(
        When(IsDone(Evidence) && !Seen(BaskoroArrested3), PlayHereOrThere("PoliceOffice2", Mark(BaskoroArrested3))),
        When(IsDone(Statements) && !Seen(BaskoroArrested4), PlayHereOrThere("PoliceOffice3", Mark(BaskoroArrested4))),
        When(IsDone(FirstClues) && !Seen(BaskoroArrested6), PlayInItsScene($"CurhatAndPovDidi1{Isma}", Mark(BaskoroArrested6))),
        WhenUnfinished(HiddenObjectName.GedungTerbengkalai),
        WhenUnfinished(HiddenObjectName.KabinTengahHutan),
        When(IsNext(BuildingSearched), PlayThroughSavePrompt($"PovDidi2{Isma}", Mark(BaskoroArrested7))),
        When(IsNext(CabinRaided), PlayThroughSavePrompt("BaskoroArrested08_Penggerebekan", Mark(BaskoroArrested9))));

    private static Beat Ask(string talk, CommonQuestType errand) => () =>
    {
        if (Taken(errand)) return false;
        gameBase.StartExtraDialogue(Talks, talk, () => { QuestManager.Give(errand); });
        return true;
    };

    private static void CloseTheReport()
    {
        (Mark(BaskoroArrested1) + Mark(BaskoroArrested2) + Mark(Steps, Reported))();
        QuestManager.RemoveGuidanceQuest(ReportToThePolice);
        if (!IsDone(Statements)) Mark(BaskoroArrested3)();
        foreach (var paper in (ItemEnum[])[ItemEnum.BuktiKejahatan, ItemEnum.suratKelakuanBaik_questOnly])
            itemLibrary.removeFirstItems(paper, itemLibrary.getTotalItemCount(paper));
    }
}
