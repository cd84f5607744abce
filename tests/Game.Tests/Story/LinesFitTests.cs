/*
 * Collects the texts that characters can say, turns each into the string of the language under
 * test and reports those that overflow the box they are shown in. The theory runs once per value
 * of languageCode and sets the language and its fonts before anything is measured, because both
 * decide how wide a text gets. Talk panel, shop bubble and answer button are then checked in turn.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Everything that somebody says can be read to its end, in every language.</summary>
public sealed class LinesFitTests : ContentTest
{
    public static TheoryData<languageCode> Languages => [.. Enum.GetValues<languageCode>()];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Lines_and_answers_fit_their_boxes(languageCode language)
    {
        GameData.language = (int)language;
        TextLibrary.UseFontsOf(language);
        // Placeholders are filled in before measuring, since the box must hold the replaced text
        // and not the marker.
        string In(Dialogue line) =>
            TextDisplayHelper.replacePlaceholderText(JsonConvertionHelper.GetTextArrayOffsetHandler(line.TextByLanguage));
        Faults.None(Lines().Select(In).Where(text => !TextLayout.Of(text, Style.Speech, TalkPanel.TextBox).Fits).Distinct());
        // Each greeting gets a shop frame of its own. Single throws unless its tree holds exactly
        // one bubble with one label.
        Faults.None(NPCDataLibrary.NPCDataList.SelectMany(resident => resident.greetings.counter.Versions).Select(In)
            .Append(TextLibrary.showText("tX_toolShop_seeds")).Append(TextLibrary.showText("tX_toolShop_seeds_2"))
            .Where(text => !new ShopFrame("") { Greeting = text }.Tree().OfType<Bubble>().Single().Tree().OfType<Label>().Single().Layout.Fits));
        Faults.None(Steps.SelectMany(step => step.choices)
            .Select(answer => JsonConvertionHelper.GetTextArrayOffsetHandler(answer.TextByLanguage))
            .Where(text => !new AnswerButton(text).Fits).Distinct());
    }

    private static IEnumerable<CutsceneItem> Steps =>
        CutsceneLibrary.instance.ReferenceCutsceneList.SelectMany(cutscene => cutscene.cutsceneList);

    /// <summary>
    /// Picture scenes have another line type, so their texts are wrapped in a new Dialogue to join
    /// the rest.
    /// </summary>
    private static IEnumerable<Dialogue> Lines() =>
    [
        .. ConversationLibrary.instance.ReferenceConversationList
            .SelectMany(resident => resident.characterDialogues)
            .SelectMany(talk => talk.dialogueScript),
        .. ConversationLibrary.instance.tutorialConversationList.SelectMany(hint => hint.characterDialogues),
        .. Steps.SelectMany(step => (IEnumerable<Dialogue>)
            [step.ChoiceDialogue, .. step.dialogues, .. step.choices.SelectMany(answer => answer.ReactionDialogues)]),
        .. CGSceneLibrary.instance.ReferenceCGSceneList.SelectMany(scene => scene.cutsceneDialogues)
            .Select(line => new Dialogue { TextByLanguage = line.TextByLanguage }),
        .. OwnLines,
    ];
}
