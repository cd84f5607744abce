using static CoreGame.OpeningStep;

namespace CoreGame;

/// <summary>Leads the player through the first days. Cutscenes and lessons start one another and note how far they are; when a scene opens
/// and none of them runs, as after a load, `Resume` starts the next one.</summary>
public static class Opening
{
    private const int WorkBegins = 8 * 60;

    private static gameBase Stage => gameBase.instance!;

    /// <summary>True before Tio's first coffee; he says nothing until then.</summary>
    public static bool IsBeforeCoffee => GameData.OPENING is > Over and < CoffeeGiven;

    /// <summary>The player's name on the door of his room; empty until he moves in.</summary>
    public static string NameOnDoor => GameData.OPENING is > Over and <= CoffeeGiven ? "" : GameData.playerName;

    /// <summary>Called before the scene checks its clock and its cutscenes.</summary>
    public static void Arrive()
    {
        if (Stage.GetCurrentSceneType() == sceneName.area01 && TutorialManagerGlobal.IsRunning(tutorialEnum.basicInteraction))
            TutorialManagerGlobal.StartIntro01ToArea01(1);
    }

    public static void Resume()
    {
        if (GameData.OPENING == Over || Stage.cutSceneIsRunning || Stage.tutorialIsRunning || TutorialManagerGlobal.isRunning
            || Stage.PopUpObject is { Name: nameof(popupName.work) }
            || PopUpManager.isPopupQueueExist(popupName.cutsceneInstantiator) || App.Scenes.IsLoading) return;
        switch (GameData.OPENING)
        {
            case Village: TutorialManagerGlobal.StartIntro01ToArea01(0); break;
            case NecklaceSold: Play("intro03"); break;
            case FetchCoffee: TutorialManagerGlobal.StartIntro03ToIndomarket(0); break;
            case HasCoffee: Play("intro03_branch2", IntroBridge.WithCoffee); break;
            case GiveCoffee or FirstShift:
                Teach(GameData.OPENING == GiveCoffee ? tutorialEnum.draggingObject : tutorialEnum.jobTutorial, IntroBridge.AtTheBoard);
                break;
            case CoffeeGiven: Play("intro04"); break;
            case FindHome: Teach(tutorialEnum.goingToBuilding); break;
            case FirstNight when GameData.DAY == (int)dayEnum.Monday:
                Teach(tutorialEnum.Sleeping, place: sceneName.inside_gudangPakRT);
                break;
            // In the morning the story goes on; later in the day the lesson about work begins at once
            case FirstNight when GameData.currentTime < WorkBegins: Play("intro05"); break;
            case FirstNight: Teach(tutorialEnum.jobTutorial, IntroBridge.AtTheBoard); break;
            case Eat: Teach(tutorialEnum.draggingObject); break;
            case HasEaten: Play("intro03_branch4"); break;
            case LastHour: Teach(tutorialEnum.jobTutorial); break;
            case Errands: GoOnWithErrands(); break;
            case CupboardApp: tutorialManager.prepareToStartTutorial(tutorialEnum.CupboardInstant); break;
            case QuickSale when !Stage.isIndoor && GameData.Backpack.Any(IsScrap):
                tutorialManager.prepareToStartTutorial(tutorialEnum.jualInstant, stillFor: 3);
                break;
        }
    }

    public static void Play(string cutscene, int bridge = IntroBridge.None)
    {
        if (IsAt(sceneName.area01, bridge)) Stage.instantiateCutscene(cutscene);
    }

    /// <summary>Notes the step that the opening has reached. Once the opening is over, this does nothing, since its lessons can still be
    /// started.</summary>
    public static void Reach(OpeningStep step)
    {
        if (GameData.OPENING != Over) GameData.OPENING = step;
    }

    private static void Teach(tutorialEnum lesson, int bridge = IntroBridge.None, sceneName place = sceneName.area01)
    {
        if (IsAt(place, bridge)) tutorialManager.startTutorial(lesson, 0);
    }

    /// <summary>Takes the player to the place if he is elsewhere. True when he is there already.</summary>
    private static bool IsAt(sceneName place, int bridge)
    {
        GameData.INTRO_CUTSCENE_BRIDGE_STATE = bridge;
        if (Stage.GetCurrentSceneType() != place) Stage.instantlyGoToScene(place.ToString());
        return Stage.GetCurrentSceneType() == place;
    }

    /// <summary>True on the first day of work. Tio's bread is enough for that day; the letters wait until the next morning.</summary>
    public static bool IsFirstWorkday => GameData.OPENING == Errands && (GameData.CURRENT_WEEK, GameData.DAY) == (1, (int)dayEnum.Tuesday);

    private static void GoOnWithErrands()
    {
        if (QuestManager.GetGuidanceQuest(GuidanceQuestType.MeetWithGirls) is { } bread) GoOnWithBread(bread);
        else if (IsFirstWorkday) return;
        else if (QuestManager.GetGuidanceQuest(GuidanceQuestType.CitizenLetters01) is { isAlreadyAnnounce: false }) CitizenLetters.Begin(isShowReminder: true);
        else LetterGuidance.CheckAfterLoadgame();
    }

    private static void GoOnWithBread(GuidanceQuest bread)
    {
        if (bread.isAlreadyAnnounce) BreadGuidance.Resume();
        else if (Stage.GetCurrentSceneType() == sceneName.area01 && !PopUpManager.isPopupQueueExist(popupName.remindQuest))
            QuestManager.showReminderGuidanceQuest(bread, false);
    }

    private static bool IsScrap(BagSlot slot) =>
        slot.HasItem && itemLibrary.instance.ReferenceItemList[slot.Item].type == itemTypeEnum.trash;
}
