using static CoreGame.Chain;
using static CoreGame.CommonQuestType;
using static CoreGame.cutsceneTitleEnum;
using static CoreGame.GuidanceQuestType;
using static CoreGame.JokoAsihStep;

namespace CoreGame;

/// <summary>Joko has loved Asih since the night of the fire. The healer has the hotel restored, her memories come back one by one, and the
/// two say farewell. Nearly everything goes differently when she is the player's wife.</summary>
public static class JokoAndAsih
{
    public const string Healer = "pakDukun_JokoAsih";
    private const int NineInTheEvening = 21 * 60;

    private static int[] Steps => GameData.STORY_JOKOASIH;
    private static bool IsOpen => GameData.MARRIED > 0 && StoryFacts.HasKakekSenDied;
    private static bool JokoTrusts => HeartsOf(NPCAlias.Joko) >= 5;
    private static bool IsHisWife => IsMarriedTo(NPCAlias.Asih);
    private static bool AsihIsMissing => IsHisWife && gameBase.IsWifeKidnapped();

    /// <summary>Called when the player talks to Joko or to the healer. True when a scene begins.</summary>
    public static bool StartStoryJokoAsih(string who) => IsOpen && JokoTrusts && !AsihIsMissing && Follow(
        When(who == nameof(NPCAlias.Joko) && IsNext(Confided),
            Play(Version("JokoCurhat"), Mark(Steps, Confided) + Mark(JokoAsih_JokoCurhat))),
        When(who == Healer && IsNext(HealerMet), Play("JokoAsih_MeetKI", Mark(Steps, HealerMet) + Mark(JokoAsih_MeetKI))),
        When(who == Healer && IsDone(HotelBuilt) && !Seen(JokoAsih_RenovasiHotel),
            After(RenovasiHotel, Play(Version("RenovasiHotel"), Mark(JokoAsih_RenovasiHotel) + MeetAsih))),
        When(who == Healer && IsNext(RitualBegun),
            After(RitualPamungkas, Play(IsHisWife ? "JokoAsih_QuestReinkarnasi" : "JokoAsih_QuestPernikahan", Mark(Steps, RitualBegun)))));

    /// <summary>Gives the quest that is due, and at the very end what Joko leaves behind.</summary>
    public static void StartJokoAsihQuest(bool showReminder) => Follow(
        When(!Seen(JokoAsih_RenovasiHotel) || IsNext(RitualBegun), Do(CheckJokoAsihGuidanceQuest)),
        When(IsNext(FirstMemory), Give(JokoAsihQuest01, showReminder)),
        When(IsNext(FirstMemory + 1), Give(JokoAsihQuest02, showReminder)),
        When(IsNext(FirstMemory + 2), Give(JokoAsihQuest03, showReminder)),
        When(IsNext(LastMemory), Give(JokoAsihQuest04, showReminder)),
        When(IsNext(RitualReady), Give(JokoAsihQuest05, showReminder)),
        When(showReminder && IsDone(RitualReady) && Seen(AsihStories5) && !Holds(ItemEnum.HintWarisanJoko),
            Tell("tX_hintWarisanJokoReceive", Reward(ItemEnum.HintWarisanJoko))));

    /// <summary>Gives the quest that leads to the next scene, and ends the one before it.</summary>
    public static void CheckJokoAsihGuidanceQuest() => Follow(
        When(JokoTrusts && IsNext(Confided), Give(MeetJokoCurhat, showReminder: false)),
        When(IsNext(HealerMet), Give(MeetPamungkas, showReminder: false).Then(() => Finish(MeetJokoCurhat)())),
        When(IsNext(HotelBuilt), Give(RenovasiHotel, showReminder: false).Then(() => Finish(MeetPamungkas)())),
        When(IsNext(RitualBegun), Give(RitualPamungkas, showReminder: false)));

    /// <summary>Called when Asih has got what she asked for, or the player talks to her. True when one of her memories is played.</summary>
    public static bool CheckJokoAsihQuest()
    {
        if (!HasMet(NPCAlias.Asih)) return false;
        if (Follow(Remember(1, AsihStories1), Remember(2, AsihStories2), Remember(3, AsihStories3), Remember(4, AsihStories4))) return true;
        if (IsNext(RitualReady)) CallToTheHotel();
        return false;
    }

    /// <summary>Runs in the morning, if no other great event takes place that day, and plays the ritual or the farewell if it is due. Both
    /// wait while the player's wife is missing.</summary>
    public static void CheckStoryJokoAsih()
    {
        if (!IsOpen) return;
        var isTime = IsDone(RitualReady) && IsIn(sceneName.inside_rumah) && !gameBase.IsWifeKidnapped();
        var isRitual = isTime && !Seen(AsihStories5) && GameData.DAY == (int)dayEnum.Sunday;
        Follow(
            When(IsNext(Confided), Do(CheckJokoAsihGuidanceQuest)),
            When(isRitual && IsHisWife, CallToTheOtherSide("JokoAsih_AsihRenkarnasi")),
            When(isRitual && !IsHisWife, PlayInTurn("JokoAsih_PernikahanJokoAsih")),
            When(isTime && Seen(AsihStories5) && !Seen(AsihStories6), CallToTheOtherSide(Version("Perpisahan"))));
    }

    /// <summary>Takes the player to the ritual or the farewell, at nine in the evening. The ritual sets its own flag at its end, since Asih
    /// stays a ghost until then.</summary>
    public static bool CrossOver(CutScene cutscene) =>
        PlayInItsScene(cutscene.name, cutscene.cutsceneFor == AsihStories6 ? Mark(AsihStories6) : null)
            .Then(() => StoryTime.PassUntil(NineInTheEvening))();

    /// <summary>Called when the player talks to a resident. True when the story answers.</summary>
    public static bool Answers(NPCAlias resident) =>
        resident == NPCAlias.Asih ? CheckJokoAsihQuest() : StartStoryJokoAsih(resident.ToString());

    private static bool IsDone(int step) => Steps[step] == 1;
    private static bool IsNext(int step) => Array.IndexOf(Steps, 0) == step;
    private static string Version(string scene) => $"JokoAsih_{scene}_{(IsHisWife ? "Wife" : "NoWife")}";

    /// <summary>Ends the quest that has led here, with its reward, before the scene begins.</summary>
    private static Beat After(GuidanceQuestType step, Beat scene) => () =>
    {
        Finish(step)();
        return scene();
    };

    /// <summary>Plays one of Asih's memories. As the player's wife she tells it where she is; otherwise the player is taken to the hotel of
    /// that time.</summary>
    private static Rule Remember(int number, cutsceneTitleEnum memory) => When(IsNext(FirstMemory + number) && !Seen(memory),
        IsHisWife ? Play(Version($"Story{number}"), Mark(memory)) : PlayInItsScene(Version($"Story{number}"), Mark(memory)));

    private static Beat CallToTheOtherSide(string scene) =>
        () => CutsceneLibrary.GetCustsceneFromList(scene) is { } found && Tell("tX_gotSomethingWeird", found)();

    /// <summary>Makes Asih known to a player who has never met her in the ruin at night.</summary>
    private static void MeetAsih()
    {
        if (NPCDataLibrary.getCharacter(NPCAlias.Asih) is { } asih)
            (asih.friendshipStatus, asih.firstMeetCutscenePlayed) = (Math.Max(1, asih.friendshipStatus), true);
    }

    /// <summary>Queues the healer's call to the hotel, so it comes after Asih's talk.</summary>
    private static void CallToTheHotel()
    {
        var voice = new Dialogue
        {
            portrait = portraitOption.otherCharacter, NameByLanguage = [TextLibrary.showText("tX_ParanormalName")],
            TextByLanguage = [TextLibrary.showText("tX_notifikasiStartRitual")],
        };
        var call = new ConversationPacket { newSceneDialogues = [voice] };
        call.initializePopup(popupName.conversation, null);
        PopUpManager.queuePopup(call);
    }
}
