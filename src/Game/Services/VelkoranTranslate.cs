using System.Text;
using System.Text.Json;

namespace CoreGame;

/// <summary>Translates by machine, at the address in the setting "translate_server". The developer tools ask it for drafts; nothing
/// that players read comes from it. Where no translation is obtained, the answer is the text itself.</summary>
public static partial class VelkoranTranslate
{
    public static readonly Service Server = new("translate_server");

    private const float LongestWait = 15;

    /// <summary>`OutputLanguage` is null and the score is 0 when no reply could be read.</summary>
    public readonly record struct TranslationResult(
        string OriginalText, string TranslationText, string? OutputLanguage = null, float ConfidenceScore = 0)
    {
        public static implicit operator string(TranslationResult result) => result.TranslationText;
    }

    public static Task<TranslationResult> TranslateAsync(string text, Language toLanguage) =>
        TranslateAsync(text, Language.Auto, toLanguage);

    public static Task<string[]> TranslateAsync(string text, Language[]? toLanguages) => TranslateAsync(text, Language.Auto, toLanguages);

    public static async Task<TranslationResult> TranslateAsync(string text, Language fromLanguage, Language toLanguage)
    {
        if (string.IsNullOrWhiteSpace(text)) return new(text, text);
        var languages = $"sl={GetLanguageCode(fromLanguage)}&tl={GetLanguageCode(toLanguage)}";
        var path = $"/translate_a/single?client=gtx&{languages}&dt=t&dt=bd&dt=rm&dt=at&q={Uri.EscapeDataString(text)}";
        var reply = await Web.Get(Server.At(path), LongestWait);
        if (reply.IsSuccess) return GetTranslateResult(text, Encoding.UTF8.GetString(reply.Result!));
        Log.Warn($"Translation {text} failed : {reply.Message}");
        return new(text, text);
    }

    /// <summary>Translates into several languages, with one request after the other.</summary>
    public static async Task<string[]> TranslateAsync(string text, Language fromLanguage, Language[]? toLanguages)
    {
        if (toLanguages is not { Length: > 0 }) return [text];
        var texts = new List<string>();
        foreach (var language in toLanguages) texts.Add(await TranslateAsync(text, fromLanguage, language));
        return [.. texts];
    }

    /// <summary>Translates the first of the texts, which is English. For a single language the translation is written into its place
    /// in `texts`; for several languages the result is a new list.</summary>
    public static async Task<string[]> TranslateAsync(string[] texts, TirovanLanguage[] targetLanguage)
    {
        if (texts is [] || targetLanguage is []) throw new ArgumentException("A text and a language are needed");
        if (targetLanguage is not [not TirovanLanguage.All and var only])
            return await TranslateAsync(texts[0], [.. targetLanguage.Select(language => (Language)language)]);

        var place = Array.IndexOf(BuiltInTexts.LanguageTags, GetLanguageCode((Language)only));
        if (place >= texts.Length) throw new ArgumentException($"The texts have no place for {only}");
        if (place > 0) texts[place] = await TranslateAsync(texts[0], (Language)only);
        return texts;
    }

    /// <summary>The reply is a list: first the translated sentences, the language in third place, the confidence in seventh.</summary>
    public static TranslationResult GetTranslateResult(string originalText, string response)
    {
        string? language = null;
        try
        {
            using var json = JsonDocument.Parse(response);
            var reply = json.RootElement;
            var translation = string.Concat(reply[0].EnumerateArray().Select(segment => segment[0].GetString()));
            language = reply[2].GetString();
            return new(originalText, translation, language, reply[6].GetSingle());
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or IndexOutOfRangeException or FormatException)
        {
            Log.Warn($"Fail to parse : {e.Message}");
            return new(originalText, originalText, language);
        }
    }
}
