using System.Text.Json;

namespace CoreGame;

/// <summary>Finds the texts: those that come with the game, or a newer copy that was fetched from the content server earlier.</summary>
public static class JsonTextLib
{
    internal const string CacheFile = "TextLibaryJson.txt";
    internal const string VersionFile = "TextLibaryVersion.txt";

    public static Dictionary<string, string> GetDirTextLibrary(int language)
    {
        var texts = new Dictionary<string, string>();
        foreach (var record in ReadNewest())
            if (record.TextIn(language) is { } text)
                texts[record.TextName!] = text;
        return texts;
    }

    public static bool CreateJsonFromTextLib(string file, List<JsonTextLibraryModel> records)
    {
        if (records.Count == 0) return false;
        try
        {
            var json = JsonSerializer.SerializeToUtf8Bytes(records, TextJson.Default.ListJsonTextLibraryModel);
            App.Files.Write(file, MorluDataFormat.Encode(json));
            return true;
        }
        catch (Exception e)
        {
            JsonConvertionHelper.Note($"Error create json from Textlib List {e.Message}");
            return false;
        }
    }

    private static List<JsonTextLibraryModel> Parse(byte[] json) =>
        [.. JsonSerializer.Deserialize(json, TextJson.Default.ListJsonTextLibraryModel)?.OfType<JsonTextLibraryModel>() ?? []];

    private static Version CachedVersion =>
        JsonConvertionHelper.ParseVersion(JsonConvertionHelper.GetLocalJsonVersion(VersionFile));

    /// <summary>Later records replace earlier ones, so a fetched copy need not hold every text.</summary>
    private static IEnumerable<JsonTextLibraryModel> ReadNewest()
    {
        var builtIn = BuiltInTexts.Read();
        var builtInVersion = JsonConvertionHelper.ParseVersion(GameData.jsonTextLibraryVersion);
        var cachedVersion = CachedVersion;
        if (cachedVersion == builtInVersion) return builtIn;
        if (cachedVersion > builtInVersion && ReadCache() is { Count: > 0 } newer) return builtIn.Concat(newer);

        if (CreateJsonFromTextLib(CacheFile, builtIn))
            JsonConvertionHelper.ReplaceLocalJsonVersion(GameData.jsonTextLibraryVersion, VersionFile);
        return builtIn;
    }

    /// <summary>Null when the cache is missing or damaged; the built-in texts then take its place.</summary>
    private static List<JsonTextLibraryModel>? ReadCache()
    {
        try
        {
            return MorluDataFormat.Decode(App.Files.Read(CacheFile)) is { } json ? Parse(json) : null;
        }
        catch (Exception e)
        {
            JsonConvertionHelper.Note($"Error Load TextLibrary from local {e.Message}");
            return null;
        }
    }
}
