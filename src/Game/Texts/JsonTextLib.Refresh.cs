using System.Text;
using System.Text.Json;

namespace CoreGame;

public static partial class JsonTextLib
{
    // Behind the address of the content server
    private const string version_url_TextLibJson = "/version_textlibraryJson", url_TextLibJson = "/download_textlibraryJson";

    public static async Task<string> GetOnlineJsonTextLibVersion() =>
        await ContentServer.Get(version_url_TextLibJson) ?? "0.0.0";

    public static async Task<List<JsonTextLibraryModel>> LoadOnlineTextLibFromJson()
    {
        if (await ContentServer.Get(url_TextLibJson) is not { Length: > 0 } json || json == "ERROR") return [];
        try
        {
            return Parse(Encoding.UTF8.GetBytes(json));
        }
        catch (JsonException e)
        {
            JsonConvertionHelper.Note($"Erro load TextLibrary json online{e.Message}");
            return [];
        }
    }

    /// Fetches the texts when the content server has newer ones. They show at once and take the place of the cache.
    public static async Task InitTextLibraryFromJson()
    {
        var online = await GetOnlineJsonTextLibVersion();
        if (JsonConvertionHelper.ParseVersion(online) <= CachedVersion) return;

        var records = await LoadOnlineTextLibFromJson();
        TextLibrary.Update(records);
        if (CreateJsonFromTextLib(CacheFile, records)) JsonConvertionHelper.ReplaceLocalJsonVersion(online, VersionFile);
    }
}
