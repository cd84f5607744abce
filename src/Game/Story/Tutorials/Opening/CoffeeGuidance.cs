/*
 * Brings the player to the minimarket and frames the buying lesson there. Run notes the progress
 * of the opening, while Refresh sets up the arrow or, inside the market, the meeting with the
 * clerk, which leads to InTheMarket. That step starts BuyingLesson, whose Finish calls back with
 * Done.
 */
namespace CoreGame;

/// <summary>Leads the player to the minimarket, where the lesson about buying takes over.</summary>
[Lesson(tutorialEnum.Intro03ToIndomarket)]
public sealed class CoffeeGuidance : Guidance
{
    private const int OnTheWay = 0, InTheMarket = 1, Done = 3;
    private const sceneName Market = sceneName.inside_indomarket;

    public override void Run(int step)
    {
        switch (step)
        {
            case OnTheWay:
                TirovanFirebase.SendStartTutorialAnalytic(Name);
                Opening.Reach(OpeningStep.FetchCoffee);
                GameData.INTRO_CUTSCENE_BRIDGE_STATE = IntroBridge.ToTheMarket;
                Refresh(step);
                break;
            case InTheMarket:
                GameData.INTRO_CUTSCENE_BRIDGE_STATE = IntroBridge.WithCoffee;
                foreach (var thing in Stage.Scene.All<ObjectWithDescriptions>()) thing.Entity.Active = false;
                tutorialManager.startTutorial(tutorialEnum.buyingItem, 0);
                CloseAllWays();
                break;
            case Done:
                End();
                break;
        }
    }

    public override void Refresh(int step)
    {
        // The other steps have no way to show: in the market BuyingLesson gives the hints, and
        // Done only ends the guidance.
        if (step != OnTheWay) return;
        if (Stage.GetCurrentSceneType() == Market) MeetTheClerk(() => TutorialManagerGlobal.StartIntro03ToIndomarket(InTheMarket));
        else Lead(Text("tX_Intro03ToIndomarket1", gameBase.SceneToTx(Market)), () => ArrowPointer.SetTarget(Market));
    }
}
