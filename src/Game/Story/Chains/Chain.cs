namespace CoreGame;

/// <summary>An action of a story. Returns false when it cannot be done here and now; then nothing has changed.</summary>
public delegate bool Beat();

public readonly record struct Rule(bool Holds, Beat Beat);

/// <summary>The building blocks of the long stories. A story keeps no state of its own: each time it is asked, it reads its flags and
/// quests anew and follows the first of its rules that holds.</summary>
public static class Chain
{
    private const float BlackSeconds = 3;

    /// <summary>Tries the rules that hold, in order, until one has acted. True when one has.</summary>
    public static bool Follow(params ReadOnlySpan<Rule> rules)
    {
        foreach (var rule in rules)
            if (rule.Holds && rule.Beat()) return true;
        return false;
    }

    public static Rule When(bool holds, Beat beat) => new(holds, beat);

    public static bool Seen(cutsceneTitleEnum title) => GameData.HasSeen(title);
    public static bool Taken(CommonQuestType quest) => QuestManager.isAnyCommonQuestTaken(quest);
    public static bool Taken(GuidanceQuestType quest) => QuestManager.isAnyGuidanceQuestTaken(quest);
    public static bool Holds(ItemEnum item) => itemLibrary.getTotalItemCount(item) > 0;
    public static bool IsIn(sceneName scene) => App.Scenes.Current?.Name == scene.ToString();
    public static bool IsMarriedTo(NPCAlias wife) => GameData.Wife == wife;
    public static int HeartsOf(NPCAlias resident) => NPCDataLibrary.getCharacter(resident)?.relationshipLevel ?? 0;
    public static bool HasMet(NPCAlias resident) => NPCDataLibrary.getCharacter(resident) is { friendshipStatus: > 0 };

    /// <summary>True while the quest is taken and the thing has not been handed in yet.</summary>
    public static bool Awaits(CommonQuestType quest, ItemEnum item) =>
        QuestManager.GetCommonQuest(quest) is { } open && open.reqItemsAmount.GetValueOrDefault(item) == 0;

    /// <summary>True when a cutscene, an illustrated scene, or a talk that leads to one is in the queue.</summary>
    public static bool IsSceneWaiting => GameData.popupQueue.Exists(packet =>
        packet._popupName is popupName.CGscene or popupName.cutsceneInstantiator or popupName.SaveConfirm
        || packet.passedData is CutScene);

    /// <summary>The flags that a scene sets once it has begun. Several are joined with `+`.</summary>
    public static Action Mark(cutsceneTitleEnum title) => () => GameData.Seen(title) = 1;
    public static Action Mark(int[] steps, int step) => () => steps[step] = 1;

    public static Beat Do(Action work) => () =>
    {
        work();
        return true;
    };

    /// <summary>Runs `next` only when the beat has acted.</summary>
    public static Beat Then(this Beat beat, Action next) => () => beat() && Do(next)();

    /// <summary>A quest that runs already is not given again. Its reminder waits in the queue until a scene that plays is over.</summary>
    public static Beat Give(CommonQuestType quest, bool showReminder) => () => QuestManager.Give(quest, showReminder) != null;
    public static Beat Give(GuidanceQuestType quest, bool showReminder) => () => QuestManager.Give(quest, showReminder) != null;

    /// <summary>Ends a step that is taken, with its last words and its reward.</summary>
    public static Beat Finish(GuidanceQuestType step) => () =>
    {
        if (QuestManager.GetGuidanceQuest(step) is not { } quest) return false;
        (quest.isDone, quest.isOtherConditionDone, quest.status) = (true, true, QuestStatus.Success);
        QuestManager.finishGuidanceQuest(quest);
        return true;
    };

    /// <summary>Shows one thought of the player, as soon as there is time for it; `followUp` is what its end leads to.</summary>
    public static Beat Tell(string key, object? followUp = null) => () =>
    {
        Remark.Think(key, followUp: followUp);
        return true;
    };

    public static RewardItem Reward(ItemEnum item) => new(itemLibrary.Get(item));

    /// <summary>Plays a cutscene here, if place, day and hour fit it.</summary>
    public static Beat Play(string cutscene, Action? marks = null) => Queue(cutscene, marks, runImmediately: true);

    /// <summary>Like `Play`, but after everything else in the queue.</summary>
    public static Beat PlayInTurn(string cutscene, Action? marks = null) => Queue(cutscene, marks, runImmediately: false);

    /// <summary>Takes the player to the place of the cutscene, and plays it there.</summary>
    public static Beat PlayInItsScene(string cutscene, Action? marks = null) => () =>
    {
        if (CutsceneLibrary.GetCustsceneFromList(cutscene) is not { } found || gameBase.instance is not { } stage) return false;
        GameData.marksOfCutscenes[cutscene] = marks;
        stage.PlayThere(found);
        return true;
    };

    /// <summary>Plays the cutscene here if it fits, or else in its own place.</summary>
    public static Beat PlayHereOrThere(string cutscene, Action? marks = null) =>
        () => Play(cutscene, marks)() || PlayInItsScene(cutscene, marks)();

    /// <summary>Offers to save before the cutscene. A game that is saved there begins with the cutscene, so the flags are set before the
    /// question.</summary>
    public static Beat PlayThroughSavePrompt(string cutscene, Action? marks = null, SaveConfirmPacket? question = null) => () =>
    {
        if (CutsceneLibrary.GetCustsceneFromList(cutscene) == null) return false;
        marks?.Invoke();
        GameData.MINIGAME_SAVE_CONFIRM_STATE = false;
        PopUpManager.Queue(popupName.SaveConfirm, (question ?? new()) with { btnNoAction = GoOn, passedData = cutscene }, runImmediately: true);
        return true;

        void GoOn()
        {
            GameData.MINIGAME_SAVE_CONFIRM_STATE = true;
            PlayInItsScene(cutscene)();
        }
    };

    /// <summary>An illustrated scene, after everything else in the queue.</summary>
    public static Beat ShowPicture(string name) => () =>
    {
        var picture = new CGScenePacket(name);
        picture.initializePopup(popupName.CGscene, picture);
        PopUpManager.queuePopup(picture);
        return true;
    };

    /// <summary>A text on black, and then a talk of `assets/extras`.</summary>
    public static Beat BlackScreenThenTalk(string key, string folder, string talk, object? followUp = null) => () =>
    {
        if (gameBase.instance is not { } stage) return false;
        var lines = gameBase.StartExtraDialogue(folder, talk, followUp, sendToPacket: true);
        stage.InstantiatePopup(popupName.blackscreen, new BlackScreenPacket(TextLibrary.showText(key), BlackSeconds, lines));
        return true;
    };

    /// <summary>The player goes to search a place; `afterwards` plays when he has found everything.</summary>
    public static Beat Investigate(HiddenObjectName place, string afterwards, Action? marks = null) => () =>
    {
        if (gameBase.instance is not { } stage) return false;
        GameData.minigameData = new HiddenObjectPacket(
            place, stage.GetSceneName(), stage.PlayerPlace, CutsceneLibrary.GetCustsceneFromList(afterwards));
        marks?.Invoke();
        stage.GoToScene(InvestigationSpot.SceneOf(place));
        return true;
    };

    /// <summary>A player who has left a search is not taken back to it, but reminded of where it is.</summary>
    public static Rule WhenUnfinished(HiddenObjectName place)
    {
        var search = StorySearch.Of(place)!;
        var way = TextDisplayHelper.DisplaySceneName($"{search.BackToScene}");
        return When(search.IsOpen, Do(() => Remark.Think("tX_searchUnfinished", way)));
    }

    /// <summary>Sets the flags of a cutscene that has just begun. They are not set earlier, since a cutscene that was lost before it began
    /// has to come again.</summary>
    internal static void HasBegun(CutScene cutscene)
    {
        if (GameData.marksOfCutscenes.Remove(cutscene.name, out var marks)) marks?.Invoke();
    }

    private static Beat Queue(string cutscene, Action? marks, bool runImmediately) => () =>
    {
        // The cutscene may begin before the next call returns
        GameData.marksOfCutscenes[cutscene] = marks;
        if (CutsceneManager.CheckAndRunCutsceneManual(cutscene, runImmediately)) return true;
        GameData.marksOfCutscenes.Remove(cutscene);
        return false;
    };
}
