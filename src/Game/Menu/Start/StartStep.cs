using CoreGame;

namespace Mainmenu;

/// <summary>Something that has to be done before the menu shows. It has failed when it throws.</summary>
public sealed record StartStep(string Name, Func<Task> Start)
{
    public static StartStep MainMenu { get; } = Of("Main_Menu", () => MainmenuScript.instance!.ActivateScreen());

    private static readonly (string Name, ContentLibrary Library)[] libraries =
    [
        ("Resource_Library", ResourceLibrary.instance), ("Item_Library", itemLibrary.instance),
        ("Cutscene_Library", CutsceneLibrary.instance), ("Conversation_Library", ConversationLibrary.instance),
        ("CGScene_Library", CGSceneLibrary.instance), ("NPC_Schedule_Library", NPCScheduleLibrary.instance),
        ("NPC_Data_Library", NPCDataLibrary.instance), ("Costumes_Library", CostumeLibrary.instance),
        ("Job_Library", JobLibrary.instance), ("Vehicle_Library", vehicleLibrary.instance), ("Sound_Library", soundLibrary.instance),
        ("Plant_Library", plantLibrary.instance), ("Wife_Costumes_Library", WifeCostumeLibrary.instance),
        ("Font_Library", FontLibrary.instance),
    ];

    // A library that reads whatever a folder holds would not notice that the whole folder is gone
    private static readonly string[] folders = ["texts", "items", "conversations", "cutscenes", "pictures", "extras", "sounds", "music"];

    /// <summary>All steps in their order. A library without a name in `libraries` gets the name of its class.</summary>
    public static IReadOnlyList<StartStep> All =>
    [
        Of("Ad_Tool_Library", adTool.initialize),
        Of("Device_Performance", () => Wait.Run(Devices.loadJson)),
        .. folders.Select(OfFolder),
        .. libraries.Select(step => Of(step.Name, step.Library)),
        .. ContentLibraries.All.Except(libraries.Select(step => step.Library)).Select(library => Of(library.Name, library)),
        // Links are fetched when they are wanted
        Of("Web_Link_Library", () => webLinkCaller.isLoaded = false),
        new("Facebook_Library", FBHelper.initiliazeStart),
        Of("Asset_Helper_Library", AssetHelper.initialize),
        MainMenu,
        Of("Deep Link Manager", () => DeepLinkManager.initializeDeepLink(DeepLinkManager.Arguments)),
    ];

    /// <summary>Mostly the library has been read by now, while the logo showed.</summary>
    internal static StartStep Of(string name, ContentLibrary library) => new(name, async () =>
    {
        await library.getLibrary();
        if (!library.isReady) throw new InvalidDataException(library.Failure?.Message);
    });

    internal static StartStep OfFolder(string folder) => Of($"assets/{folder}", () =>
    {
        if (!Assets.List(folder).Any()) throw new DirectoryNotFoundException("There is nothing in the folder");
    });

    private static StartStep Of(string name, Action work) => new(name, () =>
    {
        work();
        return Task.CompletedTask;
    });
}
