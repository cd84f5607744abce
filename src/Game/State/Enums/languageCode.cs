namespace CoreGame;

/// The languages, in the order of every per-language text.
public enum languageCode
{
    English, Indonesia, Tagalog, Thai, Vietname, Portuguese, Spanish, French,
}
