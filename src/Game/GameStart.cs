using Mainmenu;

namespace CoreGame;

/// <summary>Puts the game on the engine and opens its first scene.</summary>
public static class GameStart
{
    /// <summary>Without a scene the game begins with its logo.
    /// A scene of the game needs all content, so it opens when that is read.</summary>
    public static void Begin(string? scene = null, params string[] arguments)
    {
        App.Scenes.Build = name => MenuScenes.Build(name) ?? SceneBuilder.Build(name);
        App.Scenes.Failed += GoElsewhere;
        App.MayClose = ClosingWindow.IsMeant;
        Button.UsualSound = static () => soundLibrary.playSound(soundEnum.click02);
        AdNetwork.Show = NetworkAdScreen.Show;
        CGSceneLibrary.PictureServer = new ContentPictures();
        MainmenuScript.checkPlayerPref();
        DeepLinkManager.Arguments = arguments;
        UserSystem.Correct(saveHelper.LastPlayer);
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

    /// <summary>Reports a crash. Called in the filter of a catch, before anything is cleaned up, and always true, so that the catch
    /// runs.</summary>
    public static bool ReportCrash(Exception fault)
    {
        VelkorFirebase.Crashlytics?.ReportFatal(fault);
        return true;
    }

    /// <summary>The message on a computer without fonts, on which the game cannot show texts. It uses only plain letters.</summary>
    public const string NeedsFonts =
        "This computer has no fonts, so Tirovan cannot show any words. Please install the fonts \"Dosis\" and \"Noto Sans\".";
    public static string HasCrashed => InHisLanguage("tX_crashed", App.Files.PathOf("log.txt"));
    public static string RunsAlready => InHisLanguage("tX_runsAlready");

    private static string InHisLanguage(string key, string file = "")
    {
        MainmenuScript.checkPlayerPref();
        return TextLibrary.showText(key, file);
    }

    /// <summary>Called when a scene cannot be built. The player stays where he is, or goes home or to the menu, instead of seeing a black
    /// or frozen picture.</summary>
    private static void GoElsewhere(string damaged)
    {
        var home = GameData.HOME_SCENE_NAME[GameData.KOSAN].ToString();
        if (damaged == "mainMenu") App.Quit();
        else if (gameBase.instance is { Scene.CanGoOn: true } open) open.Stay();
        else if (DataLoader.dataAdjusted && damaged != home)
        {
            GameData.playerPosition = gameBase.findWakingPosition();
            // A minigame that was not played to its end has no result
            if (Minigame.Has(damaged)) GameData.minigameData = null;
            App.Scenes.Load(home);
            // Insert it before all other popups
            GameData.popupQueue.Insert(0, new()
            {
                _popupName = popupName.generalNotice, passedData = new noticePacket(TextLibrary.showText("tX_sceneGaveUp")),
            });
        }
        else App.Scenes.Load("mainMenu");
    }
}
