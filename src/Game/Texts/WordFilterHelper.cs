namespace CoreGame;

/// <summary>Masks rude words in what players write to each other. Only whole words count.</summary>
public static class WordFilterHelper
{
    private static readonly Lazy<HashSet<string>> words = new(() => [.. Read("texts/rude-words.txt").SelectMany(line => line)]);
    /// <summary>Words that are harmless in some language, by the tag of that language.</summary>
    private static readonly Lazy<Dictionary<string, string[]>> harmless = new(() =>
        Read("texts/harmless-words.txt").ToDictionary(line => line[0], line => line[1..]));

    public static IReadOnlySet<string> badWords => words.Value;

    public static string Mask(string text) =>
        string.Join(' ', text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(word => IsRude(word) ? new string('*', word.Length) : word));

    private static bool IsRude(string word)
    {
        if (!word.Any(char.IsLetter)) return false;
        var small = word.ToLowerInvariant();
        return Counts(small) || Counts(WithoutDisguise(small));
    }

    private static bool Counts(string word) => badWords.Contains(word)
        && harmless.Value.GetValueOrDefault(BuiltInTexts.LanguageTags[GameData.language])?.Contains(word) != true;

    private static IEnumerable<string[]> Read(string file) => Assets.ReadText(file).Split('\n').Where(line => !line.StartsWith('#'))
        .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        .Where(line => line.Length > 0);

    /// <summary>Replaces digits and signs that stand for letters, and removes dashes and invisible breaks between letters.</summary>
    private static string WithoutDisguise(string word) =>
        string.Concat(word.Where(letter => letter is not ('-' or '_' or '\u200B')).Select(letter => letter switch
        {
            '0' => 'o',
            '1' => 'i',
            '3' => 'e',
            '4' or '@' => 'a',
            '5' or '$' => 's',
            _ => letter,
        }));
}
