namespace CoreGame;

/// <summary>The changes that a list of texts asks for. They are gathered first, so that a list with a fault changes nothing.</summary>
public sealed class Corrections
{
    private readonly List<Action> changes = [];

    public bool IsEmpty => changes.Count == 0;

    public void Add(Action change) => changes.Add(change);

    /// <summary>A text that was not sent stays. In one that was, English stands in for the languages that are missing.</summary>
    public void Text(string?[]? sent, Action<string[]> take)
    {
        if (sent is not { Length: > 0 }) return;
        var english = sent[0] ?? throw new InvalidDataException("A text has no English");
        string[] texts = [.. BuiltInTexts.LanguageTags.Select((_, language) => sent.ElementAtOrDefault(language) ?? english)];
        Add(() => take(texts));
    }

    public void Line(Dialogue line, JsonDialoge? sent)
    {
        Text(sent?.TextByLanguage, texts => line.TextByLanguage = texts);
        Text(sent?.NameByLanguage, names => line.NameByLanguage = names);
    }

    public void Lines(Dialogue[] lines, IReadOnlyList<JsonDialoge?>? sent)
    {
        foreach (var (line, entry) in lines.ByPosition(sent)) Line(line, entry);
    }

    internal void Apply() => changes.ForEach(change => change());
}
