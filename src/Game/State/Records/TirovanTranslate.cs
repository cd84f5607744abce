namespace CoreGame;

/// <summary>The game's languages by their numbers at a translating machine.</summary>
public enum TirovanLanguage
{
    All = -1, English = 22, Indonesian = 43, Filipino = 25, Thai = 94, Vietnamese = 99, Portuguese = 73, Spanish = 87, French = 27,
}

/// <summary>Between which languages a machine may translate the texts of a record.</summary>
public sealed record PropertyTranslate(
    TirovanLanguage fromLanguage = TirovanLanguage.English, TirovanLanguage intoLanguage = TirovanLanguage.All,
    TirovanLanguage exceptLanguage = TirovanLanguage.Indonesian);

/// <summary>The one place where a record's texts could be given to a translating machine.</summary>
public static class TirovanTranslate
{
    /// <summary>Leaves the texts as they are, on purpose: all that players read is translated by hand,
    /// in assets/texts and assets/lines.</summary>
    public static void Translate(PropertyTranslate property, List<string[]> texts) { }
}
