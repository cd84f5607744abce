/*
 * Describes when a cutscene is due and what happens in it, and gathers its texts for translation.
 * Texts starts with the two descriptions and then walks the steps in order, with TextsOf choosing
 * by ItemFunction which fields of a step hold text. Translates turns that sequence into a list and
 * passes it on together with propertyTranslate.
 */
namespace CoreGame;

/// <summary>A cutscene: when it is due, and its steps.</summary>
public sealed class CutScene : IHandOver
{
    public string name = "";
    public cutsceneTitleEnum cutsceneFor = cutsceneTitleEnum.undefined;
    public NPCAlias eventOwner = NPCAlias.none;
    public sceneName scene = sceneName.none;
    public string roomName = "";
    public int heartRequirement;
    public musicEnum cutsceneMusic;
    public DayOption[] days = [];
    public dayPart[] timeOfDays = [];
    /// <summary>What it is about and how to get there, for the town book.</summary>
    public string[] statusDescription = [];
    public string[] cutsceneInfo = [];
    public bool usingOldCoordinateSystem = true;
    public List<CutsceneItem> cutsceneList = [];
    public bool relocatePlayerToCutscenePosition = true;
    public PropertyTranslate propertyTranslate = new();

    public void Translates() => TirovanTranslate.Translate(propertyTranslate, [.. Texts]);

    /// <summary>Every text in it, each in all languages.</summary>
    public IEnumerable<string[]> Texts => [statusDescription, cutsceneInfo, .. cutsceneList.SelectMany(TextsOf)];

    /// <summary>
    /// Only the kinds named here yield text; a new kind of step with words needs its own case, or
    /// its texts stay out of Texts. For a choice, the question comes first, then each answer
    /// followed by its reactions. Branches are sorted by key because a Dictionary promises no
    /// order.
    /// </summary>
    private static IEnumerable<string[]> TextsOf(CutsceneItem step) => step.ItemFunction switch
    {
        CutsceneEnum.StartAConversation => TextsOf(step.dialogues),
        CutsceneEnum.giveAChoice => step.ChoiceDialogue.Texts
            .Concat(step.choices.SelectMany(answer => TextsOf(answer.ReactionDialogues).Prepend(answer.TextByLanguage))),
        CutsceneEnum.addBlackscreen => [step.blackscreenTextByLanguage],
        CutsceneEnum.specialConditionChecker when step.checker is { } question =>
            question.branches.OrderBy(branch => branch.Key).SelectMany(branch => TextsOf(branch.Value.ReactionDialogues)),
        _ => [],
    };

    private static IEnumerable<string[]> TextsOf(Dialogue[] lines) => lines.SelectMany(line => line.Texts);
}
