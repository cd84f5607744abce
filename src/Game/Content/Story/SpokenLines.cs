/*
 * Turns JSON arrays into Dialogue objects, as extensions of ContentRecord. Lines, Talks and Line
 * differ in how the arrays are nested, but all pass each single line to Read, which splits the
 * speaker's text and gets the further languages from Translations. A line of the wrong shape is
 * reported and dropped, while a wrong name or mood is reported and the line kept.
 */
using System.Text.Json;

namespace CoreGame;

/// <summary>Reads what people say: ["Nabila/Happy", "English", "Indonesia"], or "@Old fisherman|Nelayan tua/Sad" for a speaker who has
/// no portrait. "Nabila/Happy/food" is not said while she fasts.</summary>
internal static class SpokenLines
{
    public static Dialogue[] Lines(this ContentRecord record, string field) =>
        [.. record.List(field).Select(line => Read(record, field, line)).OfType<Dialogue>()];

    /// <summary>A field with several talks, each a list of lines.</summary>
    public static extraNPCDialogue[] Talks(this ContentRecord record, string field) =>
    [
        .. record.Rows(field).Select(talk => new extraNPCDialogue
        {
            dialogueScript = [.. talk.Select(line => Read(record, field, line)).OfType<Dialogue>()],
        }),
    ];

    /// <summary>A field that is one line, or a list of lines that take turns.</summary>
    public static Dialogue Line(this ContentRecord record, string field)
    {
        // A missing field gives an empty Dialogue, so callers never get null.
        if (record.Value(field) is not { } line) return new();
        // One part that is no array is enough to make this a single line: ["Nabila", "Hi", "Hai"]
        // is one, [["Nabila", "Hi", "Hai"], ...] is a list.
        if (line.ValueKind != JsonValueKind.Array || line.EnumerateArray().Any(part => part.ValueKind != JsonValueKind.Array))
            return Read(record, field, line) ?? new();
        // Lines that can't be read are already gone, so the first good one carries the rest in
        // More. An empty list ends here too.
        if (record.Lines(field) is not [var first, .. var more]) return new();
        first.More = more;
        return first;
    }

    /// <summary>A text without a speaker, in English and Indonesian.</summary>
    public static string[] Both(this ContentRecord record, string field) => record.Words(field) switch
    {
        [] => [],
        [var english, var indonesian] => Translations.Complete(english, indonesian),
        _ => Fault<string[]>(record, field, "a text needs English and Indonesian") ?? [],
    };

    private static Dialogue? Read(ContentRecord record, string field, JsonElement line)
    {
        if (line.ValueKind != JsonValueKind.Array || line.GetArrayLength() != 3
            || line.EnumerateArray().Any(part => part.ValueKind != JsonValueKind.String))
            return Fault<Dialogue>(record, field, "a line has a speaker, English and Indonesian", line);

        var words = line[0].GetString()!.Split('/');
        // "Nabila/Happy/food" gives the mood Happy and marks the food; "Nabila" alone gets Normal.
        // The pattern wants exactly three parts, so a fourth undoes the mark and brings a
        // complaint.
        var (speaker, mood, isAboutFood) = (words[0], words.ElementAtOrDefault(1) ?? "Normal", words is [_, _, "food"]);
        if (words.Length > 2 && !isAboutFood) record.Complain(field, "behind the expression only \"food\" can stand", line);
        if (!Enum.TryParse<expressionOption>(mood, out var expression)) record.Complain(field, $"there is no expression \"{mood}\"", line);

        var dialogue = new Dialogue
        {
            expression = expression, IsAboutFood = isAboutFood,
            TextByLanguage = Translations.Complete(line[1].GetString()!, line[2].GetString()!),
        };
        if (speaker.StartsWith('@'))
        {
            var names = speaker[1..].Split('|');
            dialogue.portrait = portraitOption.otherCharacter;
            dialogue.NameByLanguage = Translations.Complete(names[0], names[^1]);
        }
        else if (!Enum.TryParse(speaker, out dialogue.portrait)) record.Complain(field, $"nobody is called \"{speaker}\"", line);
        return dialogue;
    }

    /// <summary>
    /// Reports and returns null in one expression, which lets a switch arm or a return statement
    /// use it.
    /// </summary>
    private static T? Fault<T>(ContentRecord record, string field, string problem, JsonElement? where = null) where T : class
    {
        record.Complain(field, problem, where);
        return null;
    }
}
