/*
 * Decides from Julia's hearts, the saved quest steps and the scenes already seen which quest,
 * scene or answer is due. StartJuliaQuests hands out the quests, while Answers starts the scenes
 * when the player talks to Julia or Kak Seno. Both sides test the same steps, so a heart scene and
 * its quest come due together. Finished quests are not recorded here; the one step this class
 * marks itself is Evidence.
 */
using static CoreGame.Chain;
using static CoreGame.CommonQuestType;
using static CoreGame.cutsceneTitleEnum;
using static CoreGame.JuliaStep;

namespace CoreGame;

/// <summary>A letter without a name leads to Julia, who trusts the player heart by heart, and to Kak Seno's past. It ends with the evidence
/// against Baskoro.</summary>
public static class JuliasStory
{
    /// <summary>
    /// Holds one entry per quest, counted from JuliaQuest00, and the Evidence entry; 1 means done.
    /// </summary>
    private static int[] Steps => GameData.JULIA_HEARTQUESTSTATUS;
    /// <summary>
    /// Quests 01 to 04 need as many hearts as their number, 05 to 08 need four, and the evidence
    /// needs five.
    /// </summary>
    private static int Hearts => HeartsOf(NPCAlias.Julia);

    /// <summary>
    /// Turns false once JuliaHeartEvent5 is marked as seen. Until then Answers lets the scene begin
    /// only at night; at other hours, midnight included, Julia just talks.
    /// </summary>
    private static bool WaitsForHerLastScene => Hearts >= 5 && IsDone(JuliaQuest08) && !Seen(JuliaHeartEvent5);

    /// <summary>Gives the quest that is due. Without `showReminder`, as after a load, nothing is shown.</summary>
    public static void StartJuliaQuests(bool showReminder) => Follow(
        When(!GameData.JULIA_UNKNOWN_LETTER_STATE, Do(() => GameData.JULIA_UNKNOWN_LETTER_STATE = true).Then(CheckJuliaGuidanceQuest)),
        When(HasMet(NPCAlias.Julia) && !IsDone(JuliaQuest00), Give(JuliaQuest00, showReminder)),
        When(Hearts >= 1 && IsNext(JuliaQuest01), Give(JuliaQuest01, showReminder)),
        When(Hearts >= 2 && IsNext(JuliaQuest02), Give(JuliaQuest02, showReminder)),
        When(Hearts >= 3 && IsNext(JuliaQuest03), Give(JuliaQuest03, showReminder)),
        When(Hearts >= 4 && IsNext(JuliaQuest04), Give(JuliaQuest04, showReminder)),
        When(Hearts >= 4 && IsNext(JuliaQuest05), Give(JuliaQuest05, showReminder)),
        When(Hearts >= 4 && IsNext(JuliaQuest06), Give(JuliaQuest06, showReminder)),
        When(Hearts >= 4 && IsNext(JuliaQuest07), Give(JuliaQuest07, showReminder)),
        When(Hearts >= 4 && IsNext(JuliaQuest08), Give(JuliaQuest08, showReminder)),
        When(Hearts >= 5 && IsDone(JuliaQuest08) && Steps[Evidence] == 0, Do(Mark(Steps, Evidence)).Then(() => Follow(
            When(showReminder && !Holds(ItemEnum.BuktiKejahatan), Tell("tX_crimeEvidenceReceive", Reward(ItemEnum.BuktiKejahatan)))))));

    /// <summary>
    /// The first quest ends only when JuliaQuest00 has been taken, not at the meeting itself; in
    /// between, neither rule applies.
    /// </summary>
    public static void CheckJuliaGuidanceQuest() => Follow(
        When(!HasMet(NPCAlias.Julia), Give(GuidanceQuestType.JuliaFirstMeet, showReminder: false)),
        When(HasMet(NPCAlias.Julia) && Taken(JuliaQuest00), Finish(GuidanceQuestType.JuliaFirstMeet)));

    /// <summary>True when one of her scenes begins.</summary>
    public static bool CheckHeartQuestJulia() => Follow(
        When(Hearts >= 1 && IsNext(JuliaQuest01), Once(JuliaHeartEvent1)),
        When(Hearts >= 2 && IsNext(JuliaQuest02) && GameData.CURRENT_COSTUME == (int)costume.SeragamBiru, Once(JuliaHeartEvent2)),
        When(Hearts >= 3 && IsNext(JuliaQuest03), Once(JuliaHeartEvent3)),
        When(Hearts >= 4 && IsNext(JuliaQuest04), Once(JuliaHeartEvent4)),
        When(WaitsForHerLastScene, Once(JuliaHeartEvent5)));

    /// <summary>True when Kak Seno begins to tell about his past.</summary>
    public static bool CheckAndRunKakSenoMasaLalu() => Hearts >= 4 && Follow(
        When(IsNext(JuliaQuest06) && !Taken(JuliaQuest06), ShowPicture("KakSeno_MasaLalu_1")),
        When(IsNext(JuliaQuest07) && !Taken(JuliaQuest07), Play("KakSenoMasaLaluKedua")),
        When(IsNext(JuliaQuest07) && !Taken(JuliaQuest07), PlayInItsScene("KakSenoMasaLaluKedua")));

    /// <summary>Called when the player talks to a resident. True when the story answers.</summary>
    public static bool Answers(NPCAlias resident) => Follow(
        When(resident == NPCAlias.Julia && WaitsForHerLastScene && GameData.daypart != dayPart.night,
            Do(() => gameBase.instance?.startConversation(TextLibrary.showText("tX_questJuliaSekopDay"), nameof(NPCAlias.Julia)))),
        When(resident == NPCAlias.Julia, CheckHeartQuestJulia),
        When(resident == NPCAlias.KakSeno, CheckAndRunKakSenoMasaLalu));

    /// <summary>
    /// The enum distance is the index, so the JuliaQuest values must stay in the order of the saved
    /// array.
    /// </summary>
    private static bool IsDone(CommonQuestType quest) => Steps[quest - JuliaQuest00] == 1;
    /// <summary>
    /// Looks only at the quest just before: with steps 1, 1, 0, JuliaQuest02 is next. JuliaQuest00
    /// must not be passed, as its index would become -1.
    /// </summary>
    private static bool IsNext(CommonQuestType quest) => IsDone(quest - 1) && !IsDone(quest);
    /// <summary>
    /// The check runs when the beat does. It is needed because IsNext stays true after the scene
    /// until the quest is done, so the scene would otherwise repeat at each talk. The enum name
    /// doubles as the cutscene's name.
    /// </summary>
    private static Beat Once(cutsceneTitleEnum scene) => () => !Seen(scene) && Play(scene.ToString(), Mark(scene))();
}
