/*
 * Puts a question with its answers, carries out the chosen one and shows the reaction.
 * processStoredData turns the stored data into a question through Ask, or directly into an answer
 * through Take. A pressed button also calls Take, which applies the effect and starts the reaction
 * in the same popup. EndDialogue is therefore reached after the question and again after the
 * reaction, and alreadySelectedOption tells the two apart. What the cutscene has to do next waits
 * in forceQuit and altCutscene until the popup closes.
 */
namespace CoreGame;

/// <summary>A question whose answer has consequences: in a cutscene, or before the player leaves a place. The reaction follows in the
/// same popup.</summary>
[Popup(popupName.giveOption)]
public sealed partial class giveOption : DialogueSystem
{
    private readonly AnswerList interactionButtons;
    private bool alreadySelectedOption, forceQuit;
    private string altCutscene = "";

    public giveOption() => LateAnswers = interactionButtons = Add(new AnswerList());

    public override bool HasFollowUp => false;
    protected override bool EndsInChoice => !alreadySelectedOption;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        switch (storedData)
        {
            case CutsceneItem { ItemFunction: CutsceneEnum.giveAChoice } step:
                Ask(step.ChoiceDialogue, step.choices);
                break;
            // Nothing is asked here: the checker decides, and its branch runs through Take like a
            // pressed answer. Without a branch, an empty ActionChoice takes its place.
            case CutsceneItem { ItemFunction: CutsceneEnum.specialConditionChecker, checker: { } checker }:
                Take(FamilyBranch.Of(checker) ?? new ActionChoice());
                break;
            case giveOptionPacket question:
                Ask(question.optionDialogue, question.choices);
                // The last answer always means no
                Back += () => interactionButtons.Children.LastOrDefault()?.Press();
                break;
            // Counts as answered, because otherwise EndDialogue would return early and this popup,
            // having no buttons, would stay open.
            default:
                Log.Warn($"{storedData} is no question");
                selectionDone();
                startDialogue();
                break;
        }
    }

    public void startDialogue(params Dialogue[] dialogues) => StartConversation(
        ConversationPacket.TextsOf(dialogues),
        ConversationPacket.SpeakersOf(dialogues),
        ConversationPacket.ExpressionsOf(dialogues),
        "Anonim");

    /// <summary>After the question, the popup waits for an answer; after the reaction, the cutscene goes on.</summary>
    public override void EndDialogue()
    {
        if (!alreadySelectedOption) return;
        // Null outside a running cutscene, so that the quit or the branch below then does nothing.
        var cutscene = _gamebase.cutSceneIsRunning ? CutsceneManager.instance : null;
        _popupmanager.CloseCurrentPopup(true);
        // Quitting goes before branching if both are set.
        if (forceQuit) cutscene?.forceQuit();
        else if (altCutscene.Length > 0) cutscene?.startBranchCutscene(altCutscene);
    }

    private void Ask(Dialogue question, IReadOnlyCollection<ActionChoice> answers)
    {
        // Entries that are not a choiceItem get no button.
        interactionButtons.Show(answers.OfType<choiceItem>().Select(answer => new giveOptionButton(answer, Take)));
        startDialogue(question);
    }

    private void selectionDone()
    {
        alreadySelectedOption = true;
        interactionButtons.Show([]);
    }

    private void Take(ActionChoice answer)
    {
        // Comes before the effect and the reaction: it removes the buttons, so no second answer
        // can be given, and lets the next EndDialogue close the popup.
        selectionDone();
        switch (answer.action)
        {
            case choiceEnum.increaseRelationship:
                Befriend(answer.NPCToAdd, answer.amountToAdd);
                break;
            case choiceEnum.decreaseRelationship:
                // A loss is a gain with the sign turned: an amountToReduce of 3 arrives in
                // Befriend as -3 and is shown as "-3".
                Befriend(answer.NPCToReduce, -answer.amountToReduce);
                break;
            case choiceEnum.goToCutscene:
                altCutscene = answer.CutsceneName;
                break;
            case choiceEnum.quitCutscene:
                forceQuit = true;
                break;
            case choiceEnum.summonCharacter:
                CutsceneManager.instance?.summonCharacter(answer.characterToSummon, answer.summonLocation);
                break;
            case choiceEnum.gotoScene:
                Leave(answer);
                // Leave has already closed the menu and queued its own last talk, so no reaction
                // may be started here.
                return;
        }
        startDialogue(answer.ReactionDialogues);
    }

    /// <summary>
    /// Does nothing for an alias without a resident. The floating text and the sound appear only
    /// while the points are below the limit, measured before the change; the points are changed and
    /// the relationship reviewed in either case.
    /// </summary>
    private static void Befriend(NPCAlias alias, int by)
    {
        if (NPCDataLibrary.getCharacter(alias) is not { } resident) return;
        if (resident.relationshipXp < DataLoader.findNPCXPlimit(resident))
        {
            effectGenerator.generateEffectFromNPC($"{alias}Cutscene", $"{resident.GetName} {(by < 0 ? "-" : "+")}{Math.Abs(by)}");
            soundLibrary.playSound(by < 0 ? soundEnum.zonk : soundEnum.success);
        }
        resident.relationshipXp += by;
        DataLoader.ReviewNPCRelationship(resident);
    }
}
