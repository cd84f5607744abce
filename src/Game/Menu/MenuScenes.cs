using CoreGame;

namespace Mainmenu;

/// Builds the scenes in which nobody plays yet: the logo, the menu and the start of a game.
public static class MenuScenes
{
    /// Nothing for a scene of the game itself.
    public static Scene? Build(string name) => name.ToLowerInvariant() switch
    {
        "intro" => Make(nameof(intro), new intro()),
        "mainmenu" => MainMenu([.. ContentLibraries.All, soundLibrary.instance]),
        "dataloader" => Make("dataLoader", new dataCheck()),
        _ => null,
    };

    internal static Scene MainMenu(ContentLibrary[] libraries) => Make("mainMenu",
        new sceneAnimator(SceneFile.Load("mainMenu").Look()), new ScriptLoader(libraries), new PopUpManager(), new MainmenuScript());

    private static Scene Make(string name, params Component[] scripts)
    {
        var scene = new Scene(name);
        var script = scene.Add("Script");
        foreach (var component in scripts) script.Add(component);
        return scene;
    }
}
