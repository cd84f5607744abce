using System.Text;
using System.Text.Unicode;

namespace CoreGame;

public enum RefreshResult { UpToDate, Corrected, Failed }

/// <summary>Keeps one kind of texts up to date: a copy in the data folder with its version beside it, renewed from the content server. A
/// list is applied as a whole or not at all, and its version is noted only when its texts are on the disk.</summary>
public abstract class ContentCache(ContentKind kind)
{
    private Task<RefreshResult>? running;
    private CancellationToken quitting;

    public ContentKind Kind => kind;
    public bool IsRunning => running is { IsCompleted: false } && quitting == App.Quitting;
    /// <summary>The step that the refresh has come to.</summary>
    public string Progress { get; private set; } = "";

    private Version systemversion => JsonConvertionHelper.ParseVersion(kind.BuiltInVersion);
    private Version persistentversion => JsonConvertionHelper.ParseVersion(JsonConvertionHelper.GetLocalJsonVersion(kind.jsonfileversion));

    /// <summary>The texts as they are now, in the form of the download. May run in the background.</summary>
    public abstract byte[] CreateJson();

    /// <summary>Collects the changes that a list would make, and throws when the list makes no sense. May run in the background.</summary>
    protected abstract void Match(byte[] json, Corrections corrections);

    /// <summary>What the cache is to hold after a download.</summary>
    protected virtual byte[] ToKeep(byte[] download) => CreateJson();

    /// <summary>Updates the texts; the records must have been read before. A call during a refresh gets the result of that
    /// refresh.</summary>
    public Task<RefreshResult> Refresh()
    {
        if (IsRunning) return running!;
        quitting = App.Quitting;
        return running = Run();
    }

    /// <summary>Applies a list to the records.</summary>
    internal async Task Apply(byte[] json) => (await InBackground(() => Read(json))).Apply();

    /// <summary>Applies a cache that is newer than the game's own texts. An older or a damaged one is written again, so that the server's
    /// texts are fetched again.</summary>
    protected virtual async Task UseCache()
    {
        var version = persistentversion;
        if (version == systemversion) return;
        if (version > systemversion && await Attempt($"Error Initialize {kind.Subject} resource : ", ApplyCache)) return;
        await Attempt($"Error create json from {kind.Subject} ", () => Keep(CreateJson, kind.BuiltInVersion));
    }

    private async Task<RefreshResult> Run()
    {
        Progress = TextLibrary.showText("tX_content_local", kind.Subject);
        await UseCache();
        var result = RefreshResult.Failed;
        await Attempt($"Error updating {kind.Subject} , ", async () => result = await InitUpdateJson());
        return result;
    }

    private async Task ApplyCache()
    {
        var files = App.Files;
        await Apply(await InBackground(() => MorluDataFormat.Decode(files.Read(kind.jsonfilename)))
            ?? throw new InvalidDataException("The cache is missing or cut off"));
    }

    private async Task<RefreshResult> InitUpdateJson()
    {
        Progress = TextLibrary.showText("tX_content_version", kind.Subject);
        if (await ContentServer.Get(kind.VersionPath) is not { } reply) return RefreshResult.Failed;
        var onlineversion = Encoding.UTF8.GetString(reply);
        if (!JsonConvertionHelper.IsVersion(onlineversion)) throw new InvalidDataException("The reply is no version");
        var version = JsonConvertionHelper.ParseVersion(onlineversion);
        if (version <= systemversion || version <= persistentversion) return RefreshResult.UpToDate;

        Progress = TextLibrary.showText("tX_content_download", kind.Subject);
        if (await ContentServer.Get(kind.DownloadPath) is not { } download) return RefreshResult.Failed;
        // Some editors put a mark in front of the text
        if (download.AsSpan().StartsWith(Encoding.UTF8.Preamble)) download = download[Encoding.UTF8.Preamble.Length..];
        await Apply(download);
        await Keep(() => ToKeep(download), onlineversion);
        return persistentversion == version ? RefreshResult.Corrected : RefreshResult.Failed;
    }

    private Corrections Read(byte[] json)
    {
        if (!Utf8.IsValid(json)) throw new InvalidDataException("The list is no text");
        var corrections = new Corrections();
        Match(json, corrections);
        return corrections.IsEmpty ? throw new InvalidDataException("The list holds none of the game's texts") : corrections;
    }

    private async Task Keep(Func<byte[]> json, string version)
    {
        var files = App.Files;
        await InBackground(() =>
        {
            files.Write(kind.jsonfilename, MorluDataFormat.Encode(json()));
            return true;
        });
        JsonConvertionHelper.ReplaceLocalJsonVersion(version, kind.jsonfileversion);
    }

    private static async Task<T> InBackground<T>(Func<T> work)
    {
        var quitting = App.Quitting;
        var result = await Background.Run(work);
        quitting.ThrowIfCancellationRequested();
        return result;
    }

    /// <summary>The player sees nothing of a failure: the game goes on with the texts that it has.</summary>
    private static async Task<bool> Attempt(string failure, Func<Task> work)
    {
        var quitting = App.Quitting;
        try
        {
            await work();
            return true;
        }
        catch (Exception e)
        {
            quitting.ThrowIfCancellationRequested();
            JsonConvertionHelper.Note(failure + e.Message);
            Log.Warn(failure + e.Message);
            return false;
        }
    }
}
