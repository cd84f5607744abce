/*
 * Turns each step record of a cutscene into a CutsceneItem. Read looks up the first field of the
 * record in a table of small readers, lets the one it finds fill the fields that belong to its
 * ItemFunction, and then adds the condition that all kinds share. Answers and branches, which can
 * lead on to other scenes, go through Fill. Nothing is kept between calls; the table is built once
 * and stays as it is.
 */
using System.Collections.Frozen;

namespace CoreGame;

/// <summary>Reads the steps of a cutscene.
/// Each is named by its first field, such as {"walk": "ibu", "to": [2, 3.5], "wait": true}.</summary>
internal static class CutsceneSteps
{
    /// <summary>
    /// The key is the word that must come first in the step, and the same word is usually read
    /// again as the field that holds the main value. A new kind of step needs an entry here, or
    /// Read reports it as unknown. For "music", the first argument of musicChoice records whether
    /// Value found anything, which keeps a missing value apart from a track that is named.
    /// </summary>
    private static readonly FrozenDictionary<string, Func<ContentRecord, CutsceneItem>> kinds =
        new Dictionary<string, Func<ContentRecord, CutsceneItem>>
        {
            ["summon"] = step => new()
            {
                ItemFunction = CutsceneEnum.SummonCharacter, characterToSummon = step.Text("summon"), SummonLocation = step.Point("at"),
            },
            ["walk"] = Walk,
            ["face"] = step => new()
            {
                ItemFunction = CutsceneEnum.changeCharacterFacing,
                characterToFace = step.Text("face"),
                directionToFace = step.One<Direction>("to"),
            },
            ["pose"] = Pose,
            ["remove"] = step => new() { ItemFunction = CutsceneEnum.removeCharacter, characterToRemove = step.Text("remove") },
            ["camera"] = step => new() { ItemFunction = CutsceneEnum.changeCameraToNPC, cameraToNPC = step.Text("camera") },
            ["show"] = step => new() { ItemFunction = CutsceneEnum.showGroup, groupToShow = step.Text("show") },
            ["pause"] = step => new() { ItemFunction = CutsceneEnum.Wait, WaitInSecond = step.Fraction("pause") },
            ["say"] = step => new() { ItemFunction = CutsceneEnum.StartAConversation, dialogues = step.Lines("say") },
            ["ask"] = step => new()
            {
                ItemFunction = CutsceneEnum.giveAChoice,
                ChoiceDialogue = step.Line("ask"),
                choices = [.. step.Records("answers").Select(Answer)],
            },
            ["when"] = step => new()
            {
                ItemFunction = CutsceneEnum.specialConditionChecker,
                checker = new()
                {
                    condition = step.One<ConditionCheckEnum>("when"),
                    branches = step.Inner("branches", Branches) ?? [],
                },
            },
            ["special"] = step => new()
            {
                ItemFunction = CutsceneEnum.special,
                specialAction = step.One<SpecialCutsceneActionEnum>("special"),
                enableClothesTesting = step.Flag("on"),
            },
            ["picture"] = step => new() { ItemFunction = CutsceneEnum.playCGScene, CGSceneToPlay = step.Text("picture") },
            ["black"] = step => new()
            {
                ItemFunction = CutsceneEnum.addBlackscreen,
                timeInSeconds = step.Fraction("black"),
                blackscreenTextByLanguage = step.Both("text"),
            },
            ["time"] = Time,
            ["until"] = Until,
            ["daypart"] = step => new() { ItemFunction = CutsceneEnum.changeDayPart, changedaypart = step.One<dayPart>("daypart") },
            ["music"] = step => new()
            {
                ItemFunction = CutsceneEnum.playMusicBackground,
                musicChoice = new(step.Value("music") != null, step.One("music", musicEnum.none)),
            },
            ["give"] = step => new() { ItemFunction = CutsceneEnum.giveItem, itemToGive = step.One("give", ItemEnum.none) },
            ["costume"] = step => new() { ItemFunction = CutsceneEnum.giveCostume, costumeToGive = step.One<costume>("costume") },
            ["ability"] = step => new() { ItemFunction = CutsceneEnum.addAbility, ability = step.One<abilityEnum>("ability") },
            ["energy"] = step => new() { ItemFunction = CutsceneEnum.AddEnergy, addedEnergy = step.Number("energy") },
            ["befriend"] = step => new()
            {
                ItemFunction = CutsceneEnum.addRelationshipExperience,
                characterToAddXP = step.One("befriend", NPCAlias.none),
                addedRelationshipXP = step.Number("by"),
            },
            ["go"] = step => new()
            {
                ItemFunction = CutsceneEnum.changeScene,
                SceneName = step.One("go", sceneName.none),
                CharacterStartingPosition = step.Point("at"),
                CharacterStartingFacing = step.One<Direction>("facing"),
                isInstantChange = step.Flag("instant"),
            },
            ["play"] = step => new() { ItemFunction = CutsceneEnum.changeCutscene, cutsceneToChange = step.Text("play") },
            ["goAndPlay"] = GoAndPlay,
        }.ToFrozenDictionary();

    /// <summary>Reads one step; null when there is no such step. The others are played without it.</summary>
    public static CutsceneItem? Read(ContentRecord step)
    {
        // The order of fields matters: {"walk": "ibu", "to": [2, 3.5]} finds Walk, while the same
        // step with "to" in front would look for a kind called "to" and be refused. An empty
        // record gives "", which is no key either.
        if (kinds.TryGetValue(step.Fields.FirstOrDefault(""), out var read))
        {
            var item = read(step);
            // Set here for all kinds, so the readers in the table need not know of it. They must
            // return an item and not null, or this line would throw.
            item.after = step.One("after", cutsceneTitleEnum.undefined);
            return item;
        }
        step.Complain(step.Fields.FirstOrDefault(""), "there is no such step");
        // No reader has run, so all fields of the step are passed over together, after the one
        // complaint about its name.
        step.Skip([.. step.Fields]);
        return null;
    }

    /// <summary>
    /// The same person and place go into different fields of the item, depending on "wait": the
    /// waiting and the plain walk each have a pair of their own.
    /// </summary>
    private static CutsceneItem Walk(ContentRecord step)
    {
        step.Needs("to");
        var (who, to) = (step.Text("walk"), step.Point("to"));
        return step.Flag("wait")
            ? new() { ItemFunction = CutsceneEnum.MoveCharacterAndWait, characterToMoveAndWait = who, MoveAndWaitLocation = to }
            : new() { ItemFunction = CutsceneEnum.MoveCharacter, characterToMove = who, MoveLocation = to };
    }

    /// <summary>
    /// As with Walk, "wait" picks both the function and the set of fields that is filled. Without
    /// it the values go into the fields that end in NoWait.
    /// </summary>
    private static CutsceneItem Pose(ContentRecord step)
    {
        var (who, pose, seconds) = (step.Text("pose"), step.One<characterAnimation>("as"), step.Fraction("seconds"));
        return step.Flag("wait")
            ? new()
            {
                ItemFunction = CutsceneEnum.playCharacterAnimation,
                characterToAnimate = who, animationToPlay = pose, AnimationTimeInSeconds = seconds,
            }
            : new()
            {
                ItemFunction = CutsceneEnum.playCharacterAnimationNoWaiting,
                characterToAnimateNoWait = who, animationToPlayNoWait = pose, AnimationTimeInSecondsNoWait = seconds,
            };
    }

    private static CutsceneItem Time(ContentRecord step)
    {
        // A missing "restart" counts as true, so Has is asked before Flag. Only a step that has
        // the field with a false flag turns the restart off.
        var restart = !step.Has("restart") || step.Flag("restart");
        var item = new CutsceneItem { ItemFunction = CutsceneEnum.addTime, needSceneRestart = restart };
        // The lambda fills the item made above and returns the same object. When Inner gives null,
        // that item is still returned, with day, hour and minutes as they were created.
        return step.Inner("time", time =>
        {
            (item.day, item.hour, item.minutes) = (time.Number("day"), time.Number("hour"), time.Number("minutes"));
            return item;
        }) ?? item;
    }

    /// <summary>
    /// Shares the function addTime with Time, but fills only `until`, a clock time turned into one
    /// value, and leaves day, hour and minutes alone.
    /// </summary>
    private static CutsceneItem Until(ContentRecord step)
    {
        var (hour, minute) = step.Time("until");
        return new() { ItemFunction = CutsceneEnum.addTime, until = timeTool.convertHourMinutetoTime((int)hour, (int)minute) };
    }

    private static CutsceneItem GoAndPlay(ContentRecord step)
    {
        var target = step.Words("goAndPlay");
        // Exactly two words are needed, and the first must be a sceneName. The second is taken as
        // it stands, so a misspelt cutscene is not noticed here.
        if (target.Length == 2 && Enum.TryParse<sceneName>(target[0], out var scene))
            return new() { ItemFunction = CutsceneEnum.changeSceneAndCutscene, moveToNewScene = scene, newStartCutscene = target[1] };
        step.Complain("goAndPlay", "this needs a scene and a cutscene");
        // An empty item instead of null, because Read sets `after` on whatever it gets. The step
        // thus stays in the list after the complaint.
        return new();
    }

    private static choiceItem Answer(ContentRecord answer) => Fill(answer, new choiceItem { TextByLanguage = answer.Both("text") });

    /// <summary>
    /// Goes through the names of checkerBranch and not through the fields of the record, so just
    /// the branches that are present get an entry. One whose content can't be read becomes an empty
    /// ActionChoice.
    /// </summary>
    private static Dictionary<checkerBranch, ActionChoice> Branches(ContentRecord branches) =>
        Enum.GetValues<checkerBranch>().Where(name => branches.Has($"{name}"))
            .ToDictionary(name => name, name => branches.Inner($"{name}", way => Fill(way, new ActionChoice())) ?? new());

    /// <summary>Reads what an answer or a branch leads to.</summary>
    private static T Fill<T>(ContentRecord record, T way) where T : ActionChoice
    {
        // The action is read first because it decides below how "who" is understood.
        way.action = record.One<choiceEnum>("do");
        way.ReactionDialogues = record.Lines("reply");
        way.CutsceneName = record.Text("cutscene");
        way.sceneName = record.One("scene", sceneName.none);
        // One point serves both a move to a scene and the summoning of a person, whichever the
        // action uses.
        way.startingPosition = way.summonLocation = record.Point("at");
        way.startingDirection = record.One<Direction>("facing");
        // For summonCharacter "who" is plain text and "by" is not read. Otherwise "who" is an
        // NPCAlias and "by" an amount: with "by": 5, decreaseRelationship sets amountToReduce to
        // 5, and any other action sets amountToAdd to 5.
        if (way.action == choiceEnum.summonCharacter) way.characterToSummon = record.Text("who");
        else if (way.action == choiceEnum.decreaseRelationship)
            (way.NPCToReduce, way.amountToReduce) = (record.One("who", NPCAlias.none), record.Number("by"));
        else (way.NPCToAdd, way.amountToAdd) = (record.One("who", NPCAlias.none), record.Number("by"));
        return way;
    }
}
