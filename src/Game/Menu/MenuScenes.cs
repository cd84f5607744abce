using CoreGame;

namespace Mainmenu;

/// <summary>Builds the scenes in which nobody plays yet: the logo, the menu and the start of a game.</summary>
public static class MenuScenes
{
    /// <summary>Null for a scene of the game itself.</summary>
    public static Scene? Build(string name) => name.ToLowerInvariant() switch
    {
        "intro" => OrWhyNot(() => Make(nameof(intro), new intro())),
        "mainmenu" => MainMenu(StartStep.All),
        "dataloader" => Make("dataLoader", new dataCheck()),
        _ => null,
    };

    internal static Scene MainMenu(IReadOnlyList<StartStep> steps, string file = "mainMenu") => OrWhyNot(() => Make("mainMenu",
        new sceneAnimator(SceneFile.Load(file).Look()), new ScriptLoader(steps), new PopUpManager(), new MainmenuScript()));

    /// <summary>Builds a scene. If that fails, for example because files are missing, builds one that tells the player why.</summary>
    private static Scene OrWhyNot(Func<Scene> build)
    {
        try
        {
            return build();
        }
        catch (Exception e)
        {
            Log.Error("The menu cannot be built", e);
            return Make(nameof(StartFailure), new StartFailure(e.GetBaseException().Message));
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
