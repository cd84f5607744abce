/*
 * Checks the built-in texts against themselves and against the source and content that ask for
 * them. Some tests walk the text list for gaps, duplicates and placeholders that differ or remain.
 * Others read the `.cs` and `.json` files line by line and compare in both directions: a key in a
 * literal needs a text, and a text needs something that asks for it. Keys put together at run time
 * are turned into patterns by `Pattern`, with the generated regexes at the end finding literals
 * and holes. The tests hand what they find to `Faults.None`.
 */
using System.Text.RegularExpressions;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Every text that the game asks for is there, in every language.</summary>
public partial class TextKeysTests
{
    private static readonly List<JsonTextLibraryModel> texts = BuiltInTexts.Read();

    /// <summary>
    /// Index 0 is English, the measure for the other languages. Placeholders are compared as sets,
    /// so a translation may reorder or repeat them but not drop or add one.
    /// </summary>
    [Fact]
    public void Every_text_stands_in_every_language_with_the_same_placeholders()
    {
        // With an empty or cut-off list the query below would find no faults and the test would
        // prove nothing.
        Assert.True(texts.Count > 1900);
        var faults = from text in texts
                     from language in Enumerable.Range(0, 8)
                     let english = text.TextByLanguage![0]!
                     let translation = text.TextByLanguage![language]
                     where string.IsNullOrWhiteSpace(translation) || !Placeholders(english).SetEquals(Placeholders(translation))
                     select $"{text.TextName} {BuiltInTexts.LanguageTags[language]}: {translation}";
        Faults.None(faults);
    }

    /// <summary>Thai writes no blanks, and a placeholder that touches a letter is no word of its own.</summary>
    [Fact]
    public void Every_placeholder_gives_way() =>
        Faults.None(from text in texts
                    from language in Enumerable.Range(0, 8)
                    let shown = TextLibrary.showText(language, text.TextByLanguage!, "1", "2", "3")
                    where shown.Contains("VAR", StringComparison.Ordinal)
                    select $"{text.TextName}: {shown}");

    /// <summary>
    /// These keys are built from enum names and numbers, so no literal holds them whole. A new
    /// member such as `UITextDisplay.YES` needs `UIX_YES`; days run from `SDN_0` to `SDN_6`, months
    /// from `SDN_M1` to `SDN_M12`, each with a second form that has an A.
    /// </summary>
    [Fact]
    public void Whatever_is_shown_by_its_name_has_a_text()
    {
        string[] keys =
        [
            .. Keys<UITextDisplay>("UIX_"), .. Keys<sceneName>("DSN_"), .. Keys<jobType>("TJN_"), .. Keys<fishingLocation>("DFL_"),
            .. Keys<dayPart>("SDN_"),
            .. from day in Enumerable.Range(0, 7) from form in (string[])["SDN_", "SDN_A"] select form + day,
            .. from month in Enumerable.Range(1, 12) from form in (string[])["SDN_M", "SDN_AM"] select form + month,
        ];
        Faults.None(keys.Except(texts.Select(text => text.TextName)));

        static IEnumerable<string> Keys<T>(string prefix) where T : struct, Enum =>
            Enum.GetNames<T>().Except(["none", "None"]).Select(name => prefix + name);
    }

    [Fact]
    public void No_key_is_given_twice() =>
        Faults.None(texts.GroupBy(text => text.TextName).Where(group => group.Count() > 1).Select(group => group.Key));

    /// <summary>A key put together from parts, such as $"tX_{name}_Name" or "SDN_M" and a number,
    /// needs at least one text that fits.</summary>
    [Fact]
    public void Every_key_in_the_code_and_the_content_has_a_text()
    {
        var keys = texts.Select(text => text.TextName!).ToHashSet();
        var root = Path.GetDirectoryName(Assets.Folder)!;
        var files = Files(Path.Combine(root, "src"), "*.cs").Concat(Files(Assets.Folder, "*.json"))
            .Where(file => !file.StartsWith(Path.Combine(Assets.Folder, "texts"), StringComparison.Ordinal));
        // A key with a hole, a trailing underscore or a plus sign behind its literal is a part,
        // and one fitting text is enough. Any other key must exist as it stands or with a 1 behind
        // it, the first of several numbered versions.
        var missing = from file in files
                      from line in File.ReadLines(file)
                      from Match match in KeyLiteral().Matches(line)
                      let key = match.Groups["key"].Value
                      let isPart = key.Contains('{') || key.EndsWith('_') || match.Groups["more"].Success
                      where isPart ? !keys.Any(Pattern(key).IsMatch) : !keys.Contains(key) && !keys.Contains(key + "1")
                      select $"{Path.GetRelativePath(root, file)}: {key}";
        Faults.None(missing.Distinct());
    }

    /// <summary>
    /// A text counts as asked for if its key stands anywhere as a word, if it does so without its
    /// number (`tX_a_12` becomes `tX_a`), or if a composed key fits it.
    /// </summary>
    [Fact]
    public void Every_text_is_asked_for()
    {
        var root = Path.GetDirectoryName(Assets.Folder)!;
        // These folders are left out because a key that occurs nowhere else would otherwise count
        // as asked for.
        string[] translations = [Path.Combine(Assets.Folder, "texts"), Path.Combine(Assets.Folder, "lines")];
        var lines = Files(Path.Combine(root, "src"), "*.cs").Concat(Files(Assets.Folder, "*.json"))
            .Where(file => !translations.Any(folder => file.StartsWith(folder, StringComparison.Ordinal)))
            .SelectMany(File.ReadLines).ToArray();
        var words = lines.SelectMany(line => Word().Matches(line)).Select(match => match.Value).ToHashSet();
        // A key that is almost nothing but placeholders would fit every text
        var composed = lines.SelectMany(line => Composed().Matches(line)).Select(match => match.Groups["key"].Value).Distinct()
            .Where(key => (key.Contains('{') || key.EndsWith('_')) && Hole().Replace(key, "").Count(char.IsLetter) > 2)
            .Select(key => Pattern(key.EndsWith('_') ? key + "{}" : key)).ToArray();
        // Further versions of a text have a number behind their key
        Faults.None(texts.Select(text => text.TextName!).Where(key =>
            !words.Contains(key) && !words.Contains(key.TrimEnd([.. "0123456789"]).TrimEnd('_')) && !composed.Any(form => form.IsMatch(key))));
    }

    private static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(match => match.Value)];

    /// <summary>
    /// Leaves out whatever lies below an `obj` folder, where builds put generated code.
    /// </summary>
    private static IEnumerable<string> Files(string folder, string pattern) =>
        Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories)
            .Where(file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}"));

    /// <summary>
    /// Each hole becomes `.+`: `tX_{name}_Name` gives `^tX_.+_Name`. There is no anchor at the end,
    /// so `SDN_M` fits `SDN_M1`. A capturing group in `Hole` would make `Split` return the captured
    /// text too and spoil the pattern.
    /// </summary>
    private static Regex Pattern(string key) =>
        new("^" + string.Join(".+", Hole().Split(key).Select(Regex.Escape)), RegexOptions.CultureInvariant);

    [GeneratedRegex(@"VAR\d|\$\w+")]
    private static partial Regex Placeholder();

    /// <summary>
    /// `more` notes a plus sign behind the closing quote. Files are read by line, so a plus sign on
    /// the next line is not seen.
    /// </summary>
    [GeneratedRegex(@"""(?<key>(tX|tx|UIX|DSN|DFL|SDN|TJN)_[^""\s]*)""(?<more>\s*\+)?")]
    private static partial Regex KeyLiteral();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    /// <summary>
    /// Matches a quoted string made of nothing but word characters and holes, even an empty one.
    /// The caller then drops those with two letters or fewer outside the holes, such as `tX_{id}`.
    /// </summary>
    [GeneratedRegex(@"""(?<key>(\w|\{[^}]*\})*)""")]
    private static partial Regex Composed();

    [GeneratedRegex(@"\{[^}]*\}")]
    private static partial Regex Hole();
}
