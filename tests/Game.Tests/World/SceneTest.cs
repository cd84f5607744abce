using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>A test that plays in a scene of the game.</summary>
public abstract class SceneTest : ContentTest
{
    protected SceneTest()
    {
        SceneBuilder.Install();
        GameData.TUTORIAL_SLEEP[0] = 1;
        // The opening is over
        Array.Fill(GameData.EVENT_COMPLETED, 1, 0, (int)cutsceneTitleEnum.intro05 + 1);
        QuestManager.hasBroughtBread = true;
    }

    protected static gameBase Controller => gameBase.instance!;
    protected static Entity Player => Controller.playerObject!;
    /// <summary>The belt fills every pause and does not count.</summary>
    protected static string? Popup => gameBase.instance?.PopUpObject is { IsQuickBelt: false } popup ? popup.Name : null;

    /// <summary>Goes to a scene and waits until the player can act there.</summary>
    protected void Open(string scene)
    {
        // Nobody gets to a feast without an invitation
        if (scene is nameof(sceneName.IdulFitriScene) or nameof(sceneName.IdulAdhaScene))
            GameData.currentEnteringEvent = BigEventTypeName.EidFitr;
        // Whatever day the test has chosen, it had its morning
        GameData.lastDayBegun = timeTool.getTotalDay();
        App.Scenes.Load(scene);
        Host.Frame();
        Until(() => gameBase.instance is { gameIsReady: true });
        Host.Run(0.1f);
    }

    protected void UntilIn(string scene) => Until(() => App.Scenes.Current!.Name == scene && gameBase.instance is { gameIsReady: true });

    protected static T Find<T>(string name) where T : class => App.Scenes.Current!.Find(name)!.Get<T>()!;

    protected static void Put(Vector2 place) => Player.WorldPosition = place;
}
