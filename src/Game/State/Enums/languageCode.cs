namespace CoreGame;

/// <summary>The languages, in the order of every per-language text.</summary>
public enum languageCode
{
    English, Indonesia, Tagalog, Thai, Vietname, Portuguese, Spanish, French,
}
