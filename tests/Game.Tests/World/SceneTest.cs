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
    /// <summary>The name of the open popup, or null. The belt does not count, since it fills every pause.</summary>
    protected static string? Popup => gameBase.instance?.PopUpObject is { IsQuickBelt: false } popup ? popup.Name : null;

    /// <summary>Goes to a scene and waits until the player can act there.</summary>
    protected void Open(string scene)
    {
        // A feast only opens with an invitation
        if (scene is nameof(sceneName.IdulFitriScene) or nameof(sceneName.IdulAdhaScene))
            GameData.currentEnteringEvent = BigEventTypeName.EidFitr;
        // The morning of the day that the test has chosen counts as over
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
