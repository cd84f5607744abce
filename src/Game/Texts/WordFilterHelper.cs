namespace CoreGame;

/// Masks rude words in what players write to each other. Only whole words count.
public static class WordFilterHelper
{
    private static readonly Lazy<HashSet<string>> words = new(() =>
    [
        .. Assets.ReadText("texts/rude-words.txt").Split('\n').Where(line => !line.StartsWith('#'))
            .SelectMany(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)),
    ]);

    public static IReadOnlySet<string> badWords => words.Value;

    public static string Mask(string text) =>
        string.Join(' ', text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(word => IsRude(word) ? new string('*', word.Length) : word));

    private static bool IsRude(string word)
    {
        if (!word.Any(char.IsLetter)) return false;
        var small = word.ToLowerInvariant();
        return badWords.Contains(small) || badWords.Contains(WithoutDisguise(small));
    }

    /// Figures and signs that stand for letters, and dashes and line breaks between them.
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
