namespace CoreGame;

/// <summary>The ways into the developer tools: the key F1, and the start arguments "--dev" and "--test KIND NAME".</summary>
public static class DevTools
{
    private const string FirstScene = nameof(sceneName.area01);
    private const float LongestStart = 30;

    /// <summary>Starts the game with the developer tools. To be called instead of `GameStart.Begin`.</summary>
    public static void Begin(string? scene, params string[] arguments)
    {
        Action? first = arguments switch
        {
            ["--dev", ..] => Open,
            ["--test", var kind, var name, ..] => () => TestOrOpen(kind, name),
            _ => null,
        };
        GameStart.Begin(first == null ? scene : FirstScene, arguments);
        (testingEditor.instance, DevCheats.Instance) = (new(), new());
        App.EveryFrame += Listen;
        if (first != null) WhenReady(first);
    }

    private static void Listen()
    {
        if (!App.Input.Use(Key.F1)) return;
        if (App.Scenes.Current?.Name != "mainMenu") Open();
        else if (ContentLibraries.AreReady)
        {
            DataLoader.BeginNewGame(withOpening: false);
            App.Scenes.Load(FirstScene);
            WhenReady(Open);
        }
    }

    /// <summary>Opens the panel, but not during a talk or a cutscene: the game would go on waiting for its end.</summary>
    private static void Open()
    {
        if (gameBase.instance is { gameIsReady: true, cutSceneIsRunning: false, PopUpObject: null or { IsQuickBelt: true } } scene)
            scene._popupmanager.Show(new DevPanel());
    }

    private static void TestOrOpen(string kind, string name)
    {
        if (testingEditor.instance.Test(kind, name)) return;
        Log.Warn($"There is no {kind} \"{name}\"");
        Open();
    }

    private static void WhenReady(Action work) => Wait.Run(async () =>
    {
        if (await Wait.Until(() => gameBase.instance is { gameIsReady: true }, LongestStart)) work();
    });
}
