namespace CoreGame;

/// <summary>All content of the game. It is read in the background while the first picture shows.</summary>
public static class ContentLibraries
{
    public static IReadOnlyList<ContentLibrary> All { get; } =
    [
        ResourceLibrary.instance, itemLibrary.instance, NPCScheduleLibrary.instance, NPCDataLibrary.instance, CostumeLibrary.instance,
        WifeCostumeLibrary.instance, JobLibrary.instance, vehicleLibrary.instance, plantLibrary.instance, FontLibrary.instance,
        FishLibrary.instance, GalleryLibrary.instance, BankCustomers.instance, ConversationLibrary.instance,
        CutsceneLibrary.instance, CGSceneLibrary.instance,
        ExtraDialogueLibrary.instance, QuestLibrary.instance, HO_Library.Instance,
    ];

    public static bool AreReady => All.All(library => library.isReady);

    /// <summary>The names of the libraries that could not be read. The game cannot start without them.</summary>
    public static IEnumerable<string> Failed => All.Where(library => library.Failure != null).Select(library => library.Name);

    /// <summary>Loads all libraries. It never throws: afterwards each library is ready or named in `Failed`.</summary>
    public static Task LoadAll()
    {
        Translations.Begin();
        Task.Run(WaypointLibrary.Initialize);
        return Task.WhenAll(All.Select(library => library.getLibrary()));
    }
}
