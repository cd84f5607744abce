/*
 * Gives popup tests a running scene in area03 with a gameBase in it, plus helpers to change scene
 * and press keys.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

/// <summary>An empty scene in which popups can open.</summary>
public abstract class PopupTest : GameTest
{
    protected PopupTest()
    {
        App.Scenes.Build = name =>
        {
            var scene = new Scene(name);
            if (name != "breakScene") scene.Add("Script").Add(new gameBase());
            return scene;
        };
        GoTo("area03");
    }

    protected static gameBase Stage => gameBase.instance!;
    protected static PopUpManager Popups => Stage._popupmanager;

    protected void GoTo(string scene)
    {
        // After loading, one frame must pass before Stage is used, so that it refers to the new
        // scene's gameBase and the flag lands there.
        App.Scenes.Load(scene);
        Host.Frame();
        // Here popups open only when a test wants them
        Stage.isDisableUI = true;
        Host.Run(1.1f);
    }

    protected void Press(params Key[] keys)
    {
        foreach (var key in keys)
        {
            App.Input.KeyDown(key);
            App.Input.KeyUp(key);
            Host.Run(Glance);
        }
    }
}
