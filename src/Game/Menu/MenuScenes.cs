using CoreGame;

namespace Mainmenu;

/// Builds the scenes in which nobody plays yet: the logo, the menu and the start of a game.
public static class MenuScenes
{
    /// Nothing for a scene of the game itself.
    public static Scene? Build(string name) => name.ToLowerInvariant() switch
    {
        "intro" => Make(nameof(intro), new intro()),
        "mainmenu" => MainMenu(StartStep.All),
        "dataloader" => Make("dataLoader", new dataCheck()),
        _ => null,
    };

    /// Without its own files there is no menu; the player then reads what is wrong.
    internal static Scene MainMenu(IReadOnlyList<StartStep> steps, string file = "mainMenu")
    {
        try
        {
            return Make("mainMenu",
                new sceneAnimator(SceneFile.Load(file).Look()), new ScriptLoader(steps), new PopUpManager(), new MainmenuScript());
        }
        catch (Exception e)
        {
            Log.Error("The menu cannot be built", e);
            return Make("mainMenu", new StartFailure(e.GetBaseException().Message));
        }
    }

    private static Scene Make(string name, params Component[] scripts)
    {
        var scene = new Scene(name);
        var script = scene.Add("Script");
        foreach (var component in scripts) script.Add(component);
        return scene;
    }
}
