using Mainmenu;

namespace CoreGame;

/// Puts the game on the engine and opens its first scene.
public static class GameStart
{
    /// Without a scene the game begins with its logo. A scene of the game needs all content, so it opens when that is read.
    public static void Begin(string? scene = null, params string[] arguments)
    {
        App.Scenes.Build = name => MenuScenes.Build(name) ?? SceneBuilder.Build(name);
        App.Scenes.Failed += GoElsewhere;
        Button.UsualSound = static () => soundLibrary.playSound(soundEnum.click02);
        AdNetwork.Show = NetworkAdScreen.Show;
        CGSceneLibrary.PictureServer = new ContentPictures();
        MainmenuScript.checkPlayerPref();
        DeepLinkManager.Arguments = arguments;
        // The services sign in and ask their servers while the logo shows
        var systems = GameManager.Initialize();
        var content = ContentLibraries.LoadAll();
        Wait.Run(ContentRefresh.RefreshAll);
        if (scene == null) App.Scenes.Load("intro");
        else Wait.Run(async () =>
        {
            await Task.WhenAll(content, systems);
            AssetHelper.initialize();
            adTool.initialize();
            DataLoader.BeginNewGame(withOpening: false);
            App.Scenes.Load(scene);
        });
    }

    /// The last word before everything is put away, which is when the filter of a catch runs; so it is always true.
    public static bool ReportCrash(Exception fault)
    {
        VelkorFirebase.Crashlytics?.ReportFatal(fault);
        return true;
    }

    /// What a second game says before it ends, in the language of the first.
    public static string RunsAlready()
    {
        MainmenuScript.checkPlayerPref();
        return TextLibrary.showText("tX_runsAlready");
    }

    /// A damaged scene must not leave the player before a black picture: he stays, goes home, or comes back to the menu.
    private static void GoElsewhere(string damaged)
    {
        var home = GameData.HOME_SCENE_NAME[GameData.KOSAN].ToString();
        if (damaged == "mainMenu") App.Quit();
        else if (gameBase.instance is { } open) open.Stay();
        else if (DataLoader.dataAdjusted && damaged != home)
        {
            GameData.playerPosition = gameBase.findWakingPosition();
            App.Scenes.Load(home);
        }
        else App.Scenes.Load("mainMenu");
    }
}
