using System.Text.Json;

namespace CoreGame;

/// <summary>The talks and scenes in the further languages: assets/lines holds a folder for each, whose files give the translation of
/// every English line.</summary>
internal static class Translations
{
    private const int written = 2;
    private static readonly Lazy<Dictionary<string, string>>[] all =
        [.. BuiltInTexts.LanguageTags.Skip(written).Select(language => new Lazy<Dictionary<string, string>>(() => Read(language)))];

    /// <summary>Begins to read all languages, each on a thread of its own: most libraries wait for them.</summary>
    public static void Begin()
    {
        foreach (var lines in all) Task.Run(() => lines.Value);
    }

    /// <summary>The line in all languages; English stands in for those that miss it.</summary>
    public static string[] Complete(string english, string indonesian) =>
        [english, indonesian, .. all.Select(lines => lines.Value.GetValueOrDefault(english, english))];

    public static bool Have(string english) => all.All(lines => lines.Value.ContainsKey(english));

    private static Dictionary<string, string> Read(string language)
    {
        var lines = new Dictionary<string, string>();
        foreach (var file in Assets.List($"lines/{language}", "*.json"))
            try
            {
                var found = JsonSerializer.Deserialize(Assets.Read(file), TextJson.Default.DictionaryStringString) ?? [];
                foreach (var (english, translation) in found)
                    if (!string.IsNullOrEmpty(translation)) lines[english] = translation;
            }
            catch (JsonException e)
            {
                Log.Error($"{file}, line {e.LineNumber + 1}: {e.Message}");
            }
        return lines;
    }
}
