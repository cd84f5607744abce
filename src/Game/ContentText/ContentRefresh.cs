namespace CoreGame;

/// <summary>Brings corrected texts into the game while it starts; the start does not wait for them. Without a content server, its stand-in
/// is asked, as soon as the data folder holds lists for it.</summary>
public static class ContentRefresh
{
    public static IReadOnlyList<ContentCache> Caches { get; } =
    [
        new JsonInterfaceTexts(), new JsonResource(), new JsonCGScene(), new JsonConversation(), new JsonCutscene(), new JsonNPCData(),
        new JsonPetData(),
    ];

    /// <summary>What is being done, for the loading screen; empty between refreshes.</summary>
    public static string progressText => Caches.FirstOrDefault(cache => cache.IsRunning)?.Progress ?? "";

    /// <summary>Returns one result for each cache; none when there are no lists, or when the game's content is missing.</summary>
    public static async Task<RefreshResult[]> RefreshAll()
    {
        if (!Service.Content.IsOutside && !Directory.Exists(App.Files.PathOf(ContentRoute.Folder))) return [];
        var quitting = App.Quitting;
        await ContentLibraries.LoadAll();
        quitting.ThrowIfCancellationRequested();
        return ContentLibraries.AreReady ? await Task.WhenAll(Caches.Select(cache => cache.Refresh())) : [];
    }
}
