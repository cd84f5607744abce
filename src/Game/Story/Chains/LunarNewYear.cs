using static CoreGame.Chain;
using static CoreGame.CommonQuestType;
using static CoreGame.GuidanceQuestType;
using static CoreGame.LunarStep;

namespace CoreGame;

/// <summary>The Lunar New Year festival of Oma Lien, once every real year. The player collects what it needs, gets festive clothes and
/// dances in the lion; the evening on the square ends when he goes home. If he is not ready in time, he goes on next year.</summary>
public static class LunarNewYear
{
    private const string Talks = "Lunar2025";
    private const int Late = 23 * 60 + 55, Envelopes = 8, Consolation = 10;

    private static readonly Errand[] errands =
    [
        new(NPCAlias.PakTatang, LunarQuest01, "Lunar2025Tatang1", "Lunar2025Tatang2"),
        new(NPCAlias.Tio, LunarQuest02, "Lunar2025Tio1", "Lunar2025Tio2"),
        new(NPCAlias.BuTuti, LunarQuest03, "Lunar2025Tuti1", "Lunar2025Tuti2"),
        new(NPCAlias.PakSoleh, LunarQuest04, "Lunar2025Soleh", null),
        new(NPCAlias.MpokLela, LunarQuest05, "Lunar2025Lela", null),
    ];

    /// <summary>True when the player has danced at the festival; from then on he can call the lion again.</summary>
    public static bool HasDanced => IsDone(Accepted);

    /// <summary>False while the player's wife is kidnapped, because the story begins with a long talk at home.</summary>
    private static bool CanPromise => !IsDone(Promised) && !gameBase.IsWifeKidnapped();
    public static bool IsTimeToPromise => CanPromise && Taken(Lunar2025NewYear01);

    private static int[] Steps => GameData.LUNAR_EVENT;
    private static ref int LastYear => ref GameData.BIGEVENT[(int)BigEventTypeName.LunarNewYear];
    private static ref int EveningSeen => ref GameData.Seen(cutsceneTitleEnum.Lunar2025);

    private static GuidanceQuestType? NextStep =>
        !IsDone(Promised) ? CanPromise ? Lunar2025NewYear01 : null
        : !IsDone(Inspected) ? Lunar2025NewYear02
        : !IsDone(LionMet) ? Lunar2025NewYear03
        : !IsDone(Dressed) ? Taken(LunarQuest05) ? null : Lunar2025NewYear04
        : !IsDone(Accepted) ? Lunar2025NewYear05
        : null;

    /// <summary>Gives the player the next step. Called at the start of every scene, since the season may have opened meanwhile.</summary>
    public static void Begin()
    {
        if (!timeTool.isLunarNewYear() || LastYear == RealDate.Now.Year) return;
        if (IsDone(Over))
        {
            Array.Clear(Steps);
            EveningSeen = 0;
        }
        if (!QuestManager.takenGuidanceQuest.Exists(IsOurs) && NextStep is { } step) QuestManager.Give(step, showReminder: true);
    }

    /// <summary>Continues the story after one of its cutscenes. The reminder of a new step follows the reward of the last one.</summary>
    public static void LunarNewYearEvent(string cutscene, bool showReminder)
    {
        if (!timeTool.isLunarNewYear()) return;
        if (Array.Find(errands, errand => errand.Asks == cutscene) is { } asked && !IsDone(asked.Step))
            QuestManager.Give(asked.Quest, showReminder && asked.Quest != LunarQuest05);
        _ = Follow(
            When(cutscene == "StartEventImlek1", Give(Lunar2025NewYear02, showReminder: false).Then(ThinkAtHome)),
            When(cutscene.StartsWith("StartEventImlek1_", StringComparison.Ordinal), Finish(Lunar2025NewYear01)),
            When(cutscene == "Lunar2025Tatang2", Do(GoHome)),
            When(cutscene == "StartEventImlek2", GoOn(Lunar2025NewYear02)),
            When(cutscene == "StartEventImlek3", GoOn(Lunar2025NewYear03)),
            When(cutscene == "Lunar2025Lela", Finish(Lunar2025NewYear04)));
    }

    /// <summary>Called when the player talks to `who`, or has brought all that `who` asked for. False when the story has no scene for
    /// that.</summary>
    public static bool CheckLunarNewYear(string who) => timeTool.isLunarNewYear() && who.ToLowerInvariant() switch
    {
        "nenektuaimlek" => Follow(
            When(IsTimeToPromise, Play("StartEventImlek1", Mark(Steps, Promised))),
            When(!IsDone(Inspected) && Taken(Lunar2025NewYear02) && Steps is [_, 1, 1, 1, 1, ..],
                TalkOnTheWay("AllQuestDone", "StartEventImlek2", Mark(Steps, Inspected)))),
        "lunar_barongsaiimlek" => Follow(
            When(!IsDone(LionMet) && Taken(Lunar2025NewYear03), Play("StartEventImlek3", Mark(Steps, LionMet))),
            When(Taken(Lunar2025NewYear05), AskTheLion)),
        _ => Array.Find(errands, errand => errand.Owner.ToString() == who) is { } brought && Thank(brought),
    };

    /// <summary>Plays the scene in which a helper asks for things. `number` is his index among the helpers.</summary>
    public static void Ask(int number)
    {
        if (errands.ElementAtOrDefault(number) is not { } errand) return;
        _ = errand.Owner switch
        {
            NPCAlias.PakTatang when !IsIn(sceneName.area01) => TalkOnTheWay("StartQuestTatang", errand.Asks)(),
            NPCAlias.Tio => TalkOnTheWay("StartQuestTio", errand.Asks)(),
            _ => PlayHereOrThere(errand.Asks)(),
        };
    }

    /// <summary>The resident's index among the helpers; -1 when he does not help with the festival.</summary>
    public static int NumberOf(NPCAlias resident) => Array.FindIndex(errands, errand => errand.Owner == resident);

    /// <summary>Called when the player joins the dance of the lion. Ends that step of the festival, and moves the clock to the hour when
    /// the festival begins, unless it is night.</summary>
    public static void Dance()
    {
        if (!IsDone(Dressed) || IsDone(Accepted)) return;
        Steps[Accepted] = 1;
        QuestManager.FinishIfTaken(Lunar2025NewYear05);
        if (GameData.daypart is not (dayPart.night or dayPart.midnight)) GameData.currentTime = LionDance.FestivalBegins;
    }

    /// <summary>Ends the festival when the player leaves the square. Returns the talk that gives him the red envelopes.</summary>
    public static ConversationPacket End()
    {
        (LastYear, Steps[Over]) = (RealDate.Now.Year, 1);
        (GameData.currentEnteringEvent, GameData.currentTime) = (BigEventTypeName.None, Late);
        var gifts = Enumerable.Repeat(new QuestReward(0, (int)ItemEnum.Angpao, 0), Envelopes);
        return ConversationPacket.Of(
            portraitOption.Anonim, new multipleRewardPacket([.. gifts]), Feast.LastThought(BigEventTypeName.LunarNewYear));
    }

    /// <summary>Runs after a load and every night. When the season is over, the open quests are removed; the finished steps stay for next
    /// year.</summary>
    public static void NormalizeLunarNewYearEvent()
    {
        if (!RealDate.IsKnown || timeTool.isLunarNewYear()) return;
        // If the player was at the feast but never went home, it is over; if he missed it, he may dance again next year
        if (IsDone(Accepted) && !IsDone(Over)) Steps[EveningSeen > 0 ? Over : Accepted] = EveningSeen > 0 ? 1 : 0;
        // Without an internet connection the clock may simply be wrong
        if (adTool.CheckForInternetConnection()) Withdraw();
    }

    /// <summary>Removes the festival's quests. A player without festive clothes gets red envelopes as a consolation, once a year.</summary>
    private static void Withdraw()
    {
        var (steps, wishes) = (QuestManager.takenGuidanceQuest.FindAll(IsOurs), QuestManager.takenCommonQuest.FindAll(IsOurs));
        steps.ForEach(QuestManager.RemoveGuidanceQuest);
        wishes.ForEach(QuestManager.RemoveCommonQuest);
        if (steps.Count + wishes.Count == 0 || GameData.OWNED_COSTUME[(int)costume.BajuLunar] > 0
            || GameData.lunarConsoledYear == RealDate.Now.Year) return;
        GameData.lunarConsoledYear = RealDate.Now.Year;
        GameData.INVENTORY_ITEM[(int)ItemEnum.Angpao] += Consolation;
        Remark.Think("tX_LunarMissed", $"{Consolation}");
    }

    private static bool IsDone(int step) => Steps[step] > 0;
    private static bool IsOurs(GuidanceQuest quest) => quest.questType is >= Lunar2025NewYear01 and <= Lunar2025NewYear05;
    private static bool IsOurs(CommonQuest quest) => quest.questType is >= LunarQuest01 and <= LunarQuest05;

    private static Beat GoOn(GuidanceQuestType step) => Give(step + 1, showReminder: false).Then(() => Finish(step)());

    private static void ThinkAtHome()
    {
        CutsceneManager.instance?.forceQuit();
        PlayInItsScene($"StartEventImlek1_Kosan{GameData.KOSAN}")();
    }

    private static void GoHome()
    {
        CutsceneManager.instance?.forceQuit();
        gameBase.instance?.instantlyGoToScene(gameBase.HomeScene);
    }

    /// <summary>Starts a talk, and at its end the cutscene, in the place where it plays.</summary>
    private static Beat TalkOnTheWay(string talk, string cutscene, Action? marks = null) => () =>
    {
        if (CutsceneLibrary.GetCustsceneFromList(cutscene) is not { } scene) return false;
        GameData.marksOfCutscenes[cutscene] = marks;
        gameBase.StartExtraDialogue(Talks, talk, scene);
        return true;
    };

    private static bool AskTheLion()
    {
        var isDressed = GameData.CURRENT_COSTUME == (int)costume.BajuLunar;
        gameBase.StartExtraDialogue(Talks, isDressed ? "BarongsaiApprove" : "BarongsaiReject",
            isDressed ? (Action)LionDance.Begin : null);
        return true;
    }

    private static bool Thank(Errand errand) => errand switch
    {
        { Quest: LunarQuest05 } => IsDone(LionMet) && !IsDone(Dressed)
            && BlackScreenThenTalk("tX_someTimeLater", Talks, "EndQuestLela2", (Action)GetDressed).Then(Mark(Steps, Dressed))(),
        _ when !IsDone(errand.Step) || !Taken(Lunar2025NewYear02) => false,
        { Shows: { } cutscene } => PlayHereOrThere(cutscene)(),
        _ => ShowPicture(errand.Asks)(),
    };

    /// <summary>Gives the player the festive clothes, unless he has them from an earlier year, and the next quest.</summary>
    private static void GetDressed()
    {
        if (GameData.OWNED_COSTUME[(int)costume.BajuLunar] == 0)
            gameBase.instance?.InstantiatePopup(
                popupName.generalReward, new RewardItem(CostumeLibrary.instance.ReferenceCostumeList[(int)costume.BajuLunar]));
        QuestManager.Give(Lunar2025NewYear05, showReminder: true);
    }

    /// <summary>What a helper wants, with the scenes in which he asks for it and shows what he has made of it.</summary>
    private sealed record Errand(NPCAlias Owner, CommonQuestType Quest, string Asks, string? Shows)
    {
        public int Step => Quest == LunarQuest05 ? Dressed : 1 + (Quest - LunarQuest01);
    }
}
