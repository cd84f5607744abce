namespace CoreGame;

/// <summary>What stories need to go on: some of it happens in the middle of a cutscene, the rest when it is over.</summary>
public sealed partial class CutsceneManager
{
    private SpecialCutsceneActionEnum? specialEndingCondition;

    private void specialAction(CutsceneItem step)
    {
        switch (step.specialAction)
        {
            case SpecialCutsceneActionEnum.testingWifeClothes:
                // She still has it on while he makes up his mind, so only the end takes it off
                GameData.COSTUME_TEST_READY |= step.enableClothesTesting;
                break;
            case SpecialCutsceneActionEnum.setIntroCutsceneBridge:
                GameData.Seen(cutsceneTitleEnum.intro02) = 1;
                if (GameData.INTRO_CUTSCENE_BRIDGE_STATE == IntroBridge.None) TutorialManagerGlobal.StartIntro03ToIndomarket(0);
                else GameData.INTRO_CUTSCENE_BRIDGE_STATE++;
                break;
            case SpecialCutsceneActionEnum.GiveCitizenLetter:
                QuestManager.StartCitizenLettersQuest(isShowReminder: !Opening.IsFirstWorkday);
                break;
            case SpecialCutsceneActionEnum.endIntroCutsceneBridge:
                GameData.INTRO_CUTSCENE_BRIDGE_STATE = IntroBridge.None;
                break;
            case SpecialCutsceneActionEnum.startBabyFurnitureQuest:
                // The house makes room for the nursery
                needSceneRestart |= QuestManager.startFurnitureQuest();
                break;
            case SpecialCutsceneActionEnum.startNgidamQuest:
                QuestManager.startNgidamQuest();
                break;
            case SpecialCutsceneActionEnum.startSecondDateQuest:
                QuestManager.startSecondDateQuest(Cutscene!.eventOwner);
                break;
            case SpecialCutsceneActionEnum.JuliaQuest:
                JuliasStory.StartJuliaQuests(true);
                break;
            case SpecialCutsceneActionEnum.JokoAsihQuest:
                JokoAndAsih.StartJokoAsihQuest(true);
                break;
            case SpecialCutsceneActionEnum.BaskoroArrested:
                BaskorosArrest.StartBaskoroArrested(true);
                break;
            case SpecialCutsceneActionEnum.BrandonArrested:
                BrandonsArrest.StartBrandonArrested(true);
                break;
            case SpecialCutsceneActionEnum.StartIdulAdha2025:
                // The neighbours have come to the feast
                needSceneRestart |= OrphansFeast.GoOnAfterScene();
                break;
            case SpecialCutsceneActionEnum.getGasoline:
                Stage.localScript?.Help(step.specialAction);
                specialEndingCondition = step.specialAction;
                break;
            case SpecialCutsceneActionEnum.LunarNewYear:
                LunarNewYear.LunarNewYearEvent(Playing, true);
                break;
            case var action when LessonAfter(action) != null || IsForTheEnd(action):
                specialEndingCondition = action;
                break;
            default:
                Log.Warn($"{Playing}: nothing follows {step.specialAction}");
                break;
        }
    }

    /// <summary>The last condition that a step has set. False when the queue of popups may go on.</summary>
    private bool FollowUp(CutScene cutscene)
    {
        if (specialEndingCondition is not { } condition) return false;
        specialEndingCondition = null;
        switch (condition)
        {
            case SpecialCutsceneActionEnum.useTestWifeClothing:
                MoveAndAnimateCharacter.DressWife(GameData.CURRENTWIVECOSTUME_TOTEST);
                break;
            case SpecialCutsceneActionEnum.gotoUseWifeClothingMenuFail:
                PopUpManager.Queue(popupName.useWifeClothing, runImmediately: true);
                break;
            case SpecialCutsceneActionEnum.gotoBuyWifeClothingMenu:
                Stage.localScript?.Help(condition);
                PopUpManager.Queue(popupName.buyWifeClothing, runImmediately: true);
                break;
            case SpecialCutsceneActionEnum.gotoByWifeClothingConfirmationMenu:
                Stage.localScript?.Help(condition);
                PopUpManager.Queue(popupName.buyWifeClothing, GameData.CURRENTWIVECOSTUME_TOTEST, runImmediately: true);
                break;
            case SpecialCutsceneActionEnum.getGasoline:
                BackToGarage();
                break;
            case SpecialCutsceneActionEnum.secondDateCheating:
                CheatingFoundOut.Pay(Stage);
                break;
            default:
                var lesson = LessonAfter(condition)!.Value;
                // The first job begins on the second morning, once the player has thought of his debts
                if (lesson == tutorialEnum.jobTutorial && cutscene.cutsceneFor == cutsceneTitleEnum.intro05)
                {
                    GameData.INTRO_CUTSCENE_BRIDGE_STATE = IntroBridge.AtTheBoard;
                    tutorialManager.prepareToStartTutorial(lesson);
                }
                else tutorialManager.startTutorial(lesson, 0);
                break;
        }
        return true;
    }

    private static tutorialEnum? LessonAfter(SpecialCutsceneActionEnum action) => action switch
    {
        SpecialCutsceneActionEnum.moveTutorialOnCutsceneEnd => tutorialEnum.basicInteraction,
        SpecialCutsceneActionEnum.SellingTutorialOnCutsceneEnd => tutorialEnum.sellingItem,
        SpecialCutsceneActionEnum.DragTutorialOnCutsceneEnd => tutorialEnum.draggingObject,
        SpecialCutsceneActionEnum.GoToBuildingTutorialOnCutsceneEnd => tutorialEnum.goingToBuilding,
        SpecialCutsceneActionEnum.JobTutorialOnCutsceneEnd => tutorialEnum.jobTutorial,
        SpecialCutsceneActionEnum.ScavengingTutorialOnCutsceneEnd => tutorialEnum.scavengingTutorial,
        SpecialCutsceneActionEnum.fishingTutorialOnCutsceneEnd => tutorialEnum.fishingTutorial,
        SpecialCutsceneActionEnum.BuyingTutorialOnCutsceneEnd => tutorialEnum.buyingItem,
        SpecialCutsceneActionEnum.kampusTutorial => tutorialEnum.kampusTutorial,
        SpecialCutsceneActionEnum.GardeningTutorial => tutorialEnum.gardeningTutorial,
        _ => null,
    };

    private static bool IsForTheEnd(SpecialCutsceneActionEnum action) => action is SpecialCutsceneActionEnum.useTestWifeClothing
        or SpecialCutsceneActionEnum.gotoUseWifeClothingMenuFail or SpecialCutsceneActionEnum.gotoBuyWifeClothingMenu
        or SpecialCutsceneActionEnum.gotoByWifeClothingConfirmationMenu or SpecialCutsceneActionEnum.getGasoline
        or SpecialCutsceneActionEnum.secondDateCheating;

    private void BackToGarage()
    {
        const string garage = nameof(sceneName.garasi_rumah);
        var gained = GameData.currentGasolineValue[(int)GameData.currentCarProfile] - GameData.lastGasolineValue;
        GameData.passedData = new generalBreakPacket(garage, new(1.5f, 1.5f), Direction.front, breakEnum.loadingArea,
            [$"{TextLibrary.showText("tX_Gasoline")} +{gained}"]);
        Stage.GoToScene(garage);
    }
}
