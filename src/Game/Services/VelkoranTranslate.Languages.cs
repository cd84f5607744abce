/*
 * Gives the translator its languages and the code that each one has in a request's `sl` and `tl`
 * parameters. The enum and the table are tied only by position.
 */
namespace CoreGame;

public static partial class VelkoranTranslate
{
    /// <summary>
    /// The numbers are implicit, from `Auto` at 0, and index `codes`: `ChineseSimplified` is 15,
    /// and `codes[15]` is "zh-cn". Insert or move a language in both lists at once, or all entries
    /// in between get a wrong code. `TranslateAsync` also casts `TirovanLanguage` values to this
    /// enum by number, so renumbering changes what those casts mean.
    /// </summary>
    public enum Language
    {
        Auto, Afrikaans, Albanian, Amharic, Arabic, Armenian, Azerbaijani, Basque, Belarusian, Bengali, Bosnian, Bulgarian, Catalan,
        Cebuano, Chichewa, ChineseSimplified, ChineseTraditional, Corsican, Croatian, Czech, Danish, Dutch, English, Esperanto,
        Estonian, Filipino, Finnish, French, Frisian, Galician, Georgian, German, Greek, Gujarati, HaitianCreole, Hausa, Hawaiian,
        Hebrew, Hindi, Hmong, Hungarian, Icelandic, Igbo, Indonesian, Irish, Italian, Japanese, Javanese, Kannada, Kazakh, Khmer,
        Korean, Kurdish, Kyrgyz, Lao, Latin, Latvian, Lithuanian, Luxembourgish, Macedonian, Malagasy, Malay, Malayalam, Maltese, Maori,
        Marathi, Mongolian, Myanmar, Nepali, Norwegian, Pashto, Persian, Polish, Portuguese, Punjabi, Romanian, Russian, Samoan,
        ScotsGaelic, Serbian, Sesotho, Shona, Sindhi, Sinhala, Slovak, Slovenian, Somali, Spanish, Sundanese, Swahili, Swedish, Tajik,
        Tamil, Telugu, Thai, Turkish, Ukrainian, Urdu, Uzbek, Vietnamese, Welsh, Xhosa, Yiddish, Yoruba, Zulu,
    }

    /// <summary>In the order of the languages.</summary>
    private static readonly string[] codes =
    [
        "auto", "af", "sq", "am", "ar", "hy", "az", "eu", "be", "bn", "bs", "bg", "ca", "ceb", "ny", "zh-cn", "zh-tw", "co", "hr", "cs",
        "da", "nl", "en", "eo", "et", "tl", "fi", "fr", "fy", "gl", "ka", "de", "el", "gu", "ht", "ha", "haw", "iw", "hi", "hmn", "hu",
        "is", "ig", "id", "ga", "it", "ja", "jw", "kn", "kk", "km", "ko", "ku", "ky", "lo", "la", "lv", "lt", "lb", "mk", "mg", "ms",
        "ml", "mt", "mi", "mr", "mn", "my", "ne", "no", "ps", "fa", "pl", "pt", "pa", "ro", "ru", "sm", "gd", "sr", "st", "sn", "sd",
        "si", "sk", "sl", "so", "es", "su", "sw", "sv", "tg", "ta", "te", "th", "tr", "uk", "ur", "uz", "vi", "cy", "xh", "yi", "yo",
        "zu",
    ];

    /// <summary>
    /// A number outside the table, negative or too large, yields null from the lookup and so falls
    /// back to English.
    /// </summary>
    public static string GetLanguageCode(Language language) => codes.ElementAtOrDefault((int)language) ?? "en";
}
