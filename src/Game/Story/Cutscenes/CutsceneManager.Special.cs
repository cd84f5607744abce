/*
 * Carries out the special action that a cutscene step names. specialAction either acts at once,
 * such as by starting a quest, or stores the action in specialEndingCondition. When the cutscene
 * finishes, finishCutscene calls FollowUp, which runs the stored action's entry in Endings or
 * begins the lesson that LessonAfter names. A restart asked for through needSceneRestart comes
 * after that.
 */
using static CoreGame.SpecialCutsceneActionEnum;

namespace CoreGame;

/// <summary>What stories need to go on: some of it happens in the middle of a cutscene, the rest when it is over.</summary>
public sealed partial class CutsceneManager
{
    /// <summary>
    /// Null while nothing is planned. There is room for one action, so a later step replaces what
    /// an earlier one has stored.
    /// </summary>
    private SpecialCutsceneActionEnum? specialEndingCondition;

    private void specialAction(CutsceneItem step)
    {
        switch (step.specialAction)
        {
            // A step without enableClothesTesting leaves the flag as it is, because |= can only
            // raise it; finishCutscene lowers it.
            case testingWifeClothes:
                // The wife keeps the clothes on while the player decides, so they are taken off only at the end
                GameData.COSTUME_TEST_READY |= step.enableClothesTesting;
                break;
            case setIntroCutsceneBridge:
                GameData.Seen(cutsceneTitleEnum.intro02) = 1;
                // Any state but None moves on to the next value of IntroBridge, so the order of
                // that enum matters.
                if (GameData.INTRO_CUTSCENE_BRIDGE_STATE == IntroBridge.None) TutorialManagerGlobal.StartIntro03ToIndomarket(0);
                else GameData.INTRO_CUTSCENE_BRIDGE_STATE++;
                break;
            case GiveCitizenLetter:
                QuestManager.StartCitizenLettersQuest(isShowReminder: !Opening.IsFirstWorkday);
                break;
            case endIntroCutsceneBridge:
                GameData.INTRO_CUTSCENE_BRIDGE_STATE = IntroBridge.None;
                break;
            // With |= a restart that an earlier step has asked for survives when
            // startFurnitureQuest returns false.
            case startBabyFurnitureQuest:
                // The restarted scene has room for the nursery
                needSceneRestart |= QuestManager.startFurnitureQuest();
                break;
            case startNgidamQuest:
                QuestManager.startNgidamQuest();
                break;
            case startSecondDateQuest:
                // The quest goes to the owner of the running cutscene, so this action needs
                // Cutscene to be set.
                QuestManager.startSecondDateQuest(Cutscene!.eventOwner);
                break;
            case JuliaQuest:
                JuliasStory.StartJuliaQuests(true);
                break;
            case JokoAsihQuest:
                JokoAndAsih.StartJokoAsihQuest(true);
                break;
            case BaskoroArrested:
                BaskorosArrest.StartBaskoroArrested(true);
                break;
            case BrandonArrested:
                BrandonsArrest.StartBrandonArrested(true);
                break;
            case StartIdulAdha2025:
                // The restarted scene shows the neighbours at the feast
                needSceneRestart |= OrphansFeast.GoOnAfterScene();
                break;
            // Works twice: the scene's script helps now, if there is one, and BackToGarage follows
            // at the end. This case must stand before the general one below, which would only
            // store the action.
            case getGasoline:
                Stage.localScript?.Help(getGasoline);
                specialEndingCondition = getGasoline;
                break;
            // The enum's name is written out because LunarNewYear alone means the class used in
            // the next line.
            case SpecialCutsceneActionEnum.LunarNewYear:
                LunarNewYear.LunarNewYearEvent(Playing, true);
                break;
            // A new ending needs no case of its own: an entry in Endings or an arm in LessonAfter
            // is enough to have it stored here. An action found in neither falls through to the
            // warning.
            case var action when LessonAfter(action) != null || Endings.ContainsKey(action):
                specialEndingCondition = action;
                break;
            default:
                Log.Warn($"{Playing}: nothing follows {step.specialAction}");
                break;
        }
    }

    /// <summary>Does what a step has planned for the end of the cutscene. False when there is nothing, and the queue of popups may go
    /// on.</summary>
    private bool FollowUp(CutScene cutscene)
    {
        if (specialEndingCondition is not { } condition) return false;
        // Cleared before the ending runs, so that the next cutscene can't repeat it.
        specialEndingCondition = null;
        // Endings go before lessons. The lesson can't be null here, since specialAction stores
        // only actions that have one or the other.
        if (Endings.TryGetValue(condition, out var end)) end();
        else BeginLesson(LessonAfter(condition)!.Value, cutscene);
        return true;
    }

    /// <summary>
    /// Built on first use, because the entries call instance members. GameData is read when an
    /// entry runs, so the costume is the one being tested at that moment.
    /// </summary>
    private Dictionary<SpecialCutsceneActionEnum, Action> Endings => field ??= new()
    {
        [useTestWifeClothing] = () => MoveAndAnimateCharacter.DressWife(GameData.CURRENTWIVECOSTUME_TOTEST),
        [gotoUseWifeClothingMenuFail] = () => PopUpManager.Queue(popupName.useWifeClothing, runImmediately: true),
        [gotoBuyWifeClothingMenu] = () => BackToShop(gotoBuyWifeClothingMenu, null),
        [gotoByWifeClothingConfirmationMenu] = () => BackToShop(gotoByWifeClothingConfirmationMenu, GameData.CURRENTWIVECOSTUME_TOTEST),
        [getGasoline] = BackToGarage,
        [secondDateCheating] = () => CheatingFoundOut.Pay(Stage),
    };

    /// <summary>
    /// A null costume opens the shop without a chosen piece; the confirmation passes the costume
    /// that was tried on.
    /// </summary>
    private void BackToShop(SpecialCutsceneActionEnum action, object? costume)
    {
        Stage.localScript?.Help(action);
        PopUpManager.Queue(popupName.buyWifeClothing, costume, runImmediately: true);
    }

    private static void BeginLesson(tutorialEnum lesson, CutScene cutscene)
    {
        // The first job begins on the second morning, once the player has thought of his debts
        if (lesson == tutorialEnum.jobTutorial && cutscene.cutsceneFor == cutsceneTitleEnum.intro05)
        {
            // Only this pairing is prepared and waits; jobTutorial after any other cutscene starts
            // directly like the other lessons.
            GameData.INTRO_CUTSCENE_BRIDGE_STATE = IntroBridge.AtTheBoard;
            tutorialManager.prepareToStartTutorial(lesson);
        }
        else tutorialManager.startTutorial(lesson, 0);
    }

    /// <summary>
    /// Null means that the action is no lesson, which specialAction relies on to tell endings from
    /// unknown actions.
    /// </summary>
    private static tutorialEnum? LessonAfter(SpecialCutsceneActionEnum action) => action switch
    {
        moveTutorialOnCutsceneEnd => tutorialEnum.basicInteraction,
        SellingTutorialOnCutsceneEnd => tutorialEnum.sellingItem,
        DragTutorialOnCutsceneEnd => tutorialEnum.draggingObject,
        GoToBuildingTutorialOnCutsceneEnd => tutorialEnum.goingToBuilding,
        JobTutorialOnCutsceneEnd => tutorialEnum.jobTutorial,
        ScavengingTutorialOnCutsceneEnd => tutorialEnum.scavengingTutorial,
        fishingTutorialOnCutsceneEnd => tutorialEnum.fishingTutorial,
        BuyingTutorialOnCutsceneEnd => tutorialEnum.buyingItem,
        kampusTutorial => tutorialEnum.kampusTutorial,
        GardeningTutorial => tutorialEnum.gardeningTutorial,
        _ => null,
    };

    private void BackToGarage()
    {
        const string garage = nameof(sceneName.garasi_rumah);
        // The gain for the current car since lastGasolineValue was noted: 12 then and 30 now give
        // "+18" in the text.
        var gained = GameData.currentGasolineValue[(int)GameData.currentCarProfile] - GameData.lastGasolineValue;
        GameData.passedData = new generalBreakPacket(garage, new(1.5f, 1.5f), Direction.front, breakEnum.loadingArea,
            [$"{TextLibrary.showText("tX_Gasoline")} +{gained}"]);
        // The packet has to be in passedData before the scene changes, the same order as in
        // Restart.
        Stage.GoToScene(garage);
    }
}
