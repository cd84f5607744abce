using System.Text.RegularExpressions;
using CoreGame;

namespace Tirovan.Tests;

/// Everything that people say and do can be read and leads somewhere.
public sealed partial class StoryTests : ContentTest
{
    private const int longestLine = 150;

    private static IEnumerable<CutsceneItem> Steps => CutsceneLibrary.instance.ReferenceCutsceneList.SelectMany(scene => scene.cutsceneList);

    [Fact]
    public void All_files_are_read_without_a_complaint()
    {
        Assert.Empty(ContentLibraries.Failed);
        Faults.None(ContentProblems.All.Where(problem => !problem.StartsWith("test.json", StringComparison.Ordinal)));
        Assert.Equal(Enum.GetValues<NPCAlias>().ToHashSet(),
            ConversationLibrary.instance.ReferenceConversationList.Select(resident => resident.dialogueFor).ToHashSet());
        Assert.All(CutsceneLibrary.instance.ReferenceCutsceneList, scene => Assert.NotEmpty(scene.cutsceneList));
    }

    [Fact]
    public void Scenes_lead_to_scenes_that_exist()
    {
        var ways = Steps.SelectMany(step => step.choices.Concat(step.checker?.branches.Values.AsEnumerable() ?? []));
        var cutscenes = Steps.Select(step => step.cutsceneToChange).Concat(Steps.Select(step => step.newStartCutscene))
            .Concat(ways.Select(way => way.CutsceneName));
        Faults.None(cutscenes.Where(name => name != "" && CutsceneLibrary.GetCustsceneFromList(name) == null));
        Faults.None(Steps.Select(step => step.CGSceneToPlay).Where(name => name != "" && CGSceneLibrary.GetCGScenebyFileName(name) == null));
    }

    [Fact]
    public void Everybody_who_appears_has_a_body()
    {
        var figures = CGSceneLibrary.instance.ReferenceCGSceneList.SelectMany(scene => scene.cutsceneDialogues)
            .SelectMany(line => CGSceneLibrary.GetPicture(line.sceneImageRef)!.Figures).Select(figure => figure.Who);
        Faults.None(Steps.Select(step => step.characterToSummon).Concat(figures).Where(who => !Looks.Knows(who) && who is not ("" or "GenericWife" or "GenericChild" or "Wife" or "PlayerChild")).Distinct());
    }

    [Fact]
    public void Residents_and_pets_have_lines_of_their_own()
    {
        var lines = from speaker in NPCDataLibrary.NPCDataList.Cast<object>().Concat(NPCDataLibrary.petDataList)
                    from field in speaker.GetType().GetFields()
                    where field.FieldType == typeof(Dialogue) && !IsForWives(speaker, field.Name)
                    where ((Dialogue)field.GetValue(speaker)!).TextByLanguage.Length == 0
                    select $"{(speaker as NPCData)?.alias.ToString() ?? ((petData)speaker).alias.ToString()} has no {field.Name}";
        Faults.None(lines);

        static bool IsForWives(object speaker, string field) =>
            speaker is NPCData { isWifeCandidate: false } && (field.StartsWith("Wife", StringComparison.Ordinal) || field.StartsWith("ngidam", StringComparison.Ordinal));
    }

    /// Hearts match exactly, so a resident needs something to say at each of them.
    [Fact]
    public void Everybody_has_something_to_say_at_every_heart() => Assert.All(ConversationLibrary.instance.ReferenceConversationList, resident =>
        Assert.All(Enum.GetValues<heartOption>(), heart => Assert.True(resident.characterDialogues.Any(talk =>
            (talk.heart == heart || talk.heart == heartOption.any) && talk is
            {
                location: sceneName.any, TimeOfDay: dayPart.any, Day: DayOption.Any,
                NPCCondition: DialogueBundle.NPCOption.none, otherCondition: DialogueBundle.specialConditionOption.none,
            }), $"{resident.dialogueFor} is silent at heart {heart}")));

    [Fact]
    public void Lines_fit_their_box_in_every_language_and_keep_their_placeholders()
    {
        var lines = ConversationLibrary.instance.ReferenceConversationList.SelectMany(resident => resident.characterDialogues)
            .SelectMany(talk => talk.dialogueScript)
            .Concat(NPCDataLibrary.NPCDataList.SelectMany(OwnLinesOf)).Concat(NPCDataLibrary.petDataList.SelectMany(OwnLinesOf))
            .Concat(Steps.SelectMany(step => step.dialogues.Append(step.ChoiceDialogue)
                .Concat(step.choices.SelectMany(choice => choice.ReactionDialogues))))
            .Select(line => line.TextByLanguage)
            .Concat(CGSceneLibrary.instance.ReferenceCGSceneList.SelectMany(scene => scene.cutsceneDialogues).Select(line => line.TextByLanguage));
        Faults.None(from line in lines
                         from text in line
                         where text.Replace("\u200b", "").Length > longestLine || !Placeholders(text).SetEquals(Placeholders(line[0]))
                         select text);
    }

    private static IEnumerable<Dialogue> OwnLinesOf(object speaker) =>
        speaker.GetType().GetFields().Select(field => field.GetValue(speaker)).OfType<Dialogue>();

    private static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(match => match.Value)];

    [GeneratedRegex(@"\$[a-zA-Z]+")]
    private static partial Regex Placeholder();
}
