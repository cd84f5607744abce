/*
 * Writes the cutscenes as nested entries of scene, step, answer and branch, and reads the
 * translated texts back into the same tree. CreateJson goes down through the two EntryOf methods,
 * which give steps of different kinds the same shape by filling unused places with noLine and
 * noChecker. The public-facing Match finds scenes by asset name and passes their steps by position
 * to the private Match, which picks the texts by the kind of step. Changes go to Corrections as
 * setters or as pairs of lines.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>The texts of the cutscenes. Steps and entries are matched by their position, and the kind of the game's own step decides what
/// is read of an entry.</summary>
internal sealed class JsonCutscene() : ContentCache(ContentKind.Cutscenes)
{
    /// <summary>
    /// Owner, place, heart requirement, music, days and the two switches are written but not read
    /// back; changing them in a download alters nothing in the game.
    /// </summary>
    private sealed record JsonCutsceneT1(
        string? AssetName, cutsceneTitleEnum cutsceneFor, NPCAlias eventOwner, sceneName scene, int heartRequirement,
        musicEnum cutsceneMusic, DayOption[]? days, dayPart[]? timeOfDays, string?[]? statusDescription, string?[]? cutsceneInfo,
        bool usingOldCoordinateSystem, JsonCutsceneT2?[]? cutsceneList, bool relocatePlayerToCutscenePosition);

    private sealed record JsonCutsceneT2(
        JsonCutsceneT3_checker? checker, CutsceneEnum ItemFunction, JsonActedLine?[]? StartAConversation, string?[]? BlackScreen,
        JsonActedLine? ChoiceDialogue, JsonCutsceneT3?[]? choices);

    private sealed record JsonCutsceneT3(string?[]? TextByLanguage, choiceEnum action, JsonActedLine?[]? ReactionDialogues);
    private sealed record JsonCutsceneT3_actionChoice(choiceEnum action, JsonActedLine?[]? ReactionDialogues);

    /// <summary>Each branch stands under its name.</summary>
    private sealed record JsonCutsceneT3_checker(ConditionCheckEnum condition)
    {
        /// <summary>
        /// Extension data lies beside the declared properties, so the branch names become keys next
        /// to condition instead of sitting in an object of their own. On reading, keys that match
        /// no property are gathered here.
        /// </summary>
        [JsonExtensionData] public Dictionary<string, JsonElement>? Branches { get; set; }
    }

    /// <summary>
    /// Fills ChoiceDialogue for steps that offer no choice. Match reads that place only for
    /// giveAChoice, so these empty texts do not reach a step.
    /// </summary>
    private static readonly JsonActedLine noLine = new(0, 0, null, null);
    /// <summary>
    /// Built once and shared by the steps without a checker, which therefore still carry the branch
    /// keys in their JSON.
    /// </summary>
    private static readonly JsonCutsceneT3_checker noChecker = EntryOf(new checker());

    private static CutScene[] Cutscenes => CutsceneLibrary.instance.ReferenceCutsceneList;

    public override byte[] CreateJson() => ContentJson.Write(Cutscenes.Select(cutscene => new JsonCutsceneT1(
        cutscene.name, cutscene.cutsceneFor, cutscene.eventOwner, cutscene.scene, cutscene.heartRequirement, cutscene.cutsceneMusic,
        cutscene.days, cutscene.timeOfDays, cutscene.statusDescription, cutscene.cutsceneInfo, cutscene.usingOldCoordinateSystem,
        [.. cutscene.cutsceneList.Select(EntryOf)], cutscene.relocatePlayerToCutscenePosition)));

    protected override void Match(byte[] json, Corrections corrections)
    {
        var entries = ContentJson.Read<JsonCutsceneT1>(json);
        foreach (var (cutscene, entry) in Cutscenes.Matched(entries, (cutscene, entry) => entry.AssetName == cutscene.name))
        {
            corrections.Text(entry.statusDescription, texts => cutscene.statusDescription = texts);
            corrections.Text(entry.cutsceneInfo, texts => cutscene.cutsceneInfo = texts);
            foreach (var (step, sent) in cutscene.cutsceneList.ByPosition(entry.cutsceneList)) Match(step, sent, corrections);
        }
    }

    /// <summary>
    /// ItemFunction is taken from the game's step and not from the entry, so a changed kind in the
    /// download cannot send texts to the wrong place. Steps of kinds not listed here are left as
    /// they are.
    /// </summary>
    private static void Match(CutsceneItem step, JsonCutsceneT2 sent, Corrections corrections)
    {
        switch (step.ItemFunction)
        {
            case CutsceneEnum.StartAConversation:
                corrections.Lines(step.dialogues, sent.StartAConversation);
                break;
            case CutsceneEnum.giveAChoice:
                corrections.Line(step.ChoiceDialogue, sent.ChoiceDialogue);
                // Answers have no key, so the first entry goes to the first answer and so on;
                // their action is not compared.
                foreach (var (answer, entry) in step.choices.ByPosition(sent.choices))
                {
                    corrections.Text(entry.TextByLanguage, texts => answer.TextByLanguage = texts);
                    corrections.Lines(answer.ReactionDialogues, entry.ReactionDialogues);
                }
                break;
            case CutsceneEnum.addBlackscreen:
                corrections.Text(sent.BlackScreen, texts => step.blackscreenTextByLanguage = texts);
                break;
            case CutsceneEnum.specialConditionChecker when step.checker is { } question:
                // Walks the branches that the game's step has, not those sent, so an unknown
                // branch name in the download is ignored. The key is the enum name, formatted as
                // in EntryOf. A branch that reads as null is skipped and keeps its lines.
                foreach (var (name, branch) in question.branches)
                    if (ContentJson.Read<JsonCutsceneT3_actionChoice>(ContentJson.Needed(sent.checker).Branches, $"{name}") is { } entry)
                        corrections.Lines(branch.ReactionDialogues, entry.ReactionDialogues);
                break;
        }
    }

    /// <summary>
    /// The question and the black screen text depend on ItemFunction, while dialogues and choices
    /// are written for all kinds. A black screen whose texts are null or an empty array gets the
    /// list from GetAllStringByLanguage instead; other kinds get null there.
    /// </summary>
    private static JsonCutsceneT2 EntryOf(CutsceneItem step) => new(
        step.checker is { } question ? EntryOf(question) : noChecker,
        step.ItemFunction,
        JsonActedLine.AllOf(step.dialogues),
        step.ItemFunction != CutsceneEnum.addBlackscreen ? null
            : step.blackscreenTextByLanguage is [_, ..] texts ? texts : JsonConvertionHelper.GetAllStringByLanguage(""),
        step.ItemFunction == CutsceneEnum.giveAChoice ? JsonActedLine.Of(step.ChoiceDialogue) : noLine,
        [.. step.choices.Select(one => new JsonCutsceneT3(one.TextByLanguage, one.action, JsonActedLine.AllOf(one.ReactionDialogues)))]);

    /// <summary>
    /// Writes a key for each name in checkerBranch, with null where the question lacks that branch:
    /// with one branch out of three, three keys appear and two hold null. Two enum members of equal
    /// value would yield the same name twice and make ToDictionary throw.
    /// </summary>
    private static JsonCutsceneT3_checker EntryOf(checker question) => new(condition: 0)
    {
        Branches = Enum.GetValues<checkerBranch>().ToDictionary(name => $"{name}", name => ContentJson.Element(
            question.branches.TryGetValue(name, out var branch)
                ? new JsonCutsceneT3_actionChoice(branch.action, JsonActedLine.AllOf(branch.ReactionDialogues))
                : null)),
    };
}
