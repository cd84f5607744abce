using System.Globalization;

namespace Tirovan.Engine;

/// <summary>A written note. Times are in quarter notes and pitches are MIDI numbers; the note glides in from the pitch `From`. `Stroke`
/// is the letter of a drum stroke.</summary>
internal readonly record struct Note(double Start, double Length, float Pitch, float From, float Stress, char Stroke = ' ');

/// <summary>Reads written lines; assets/music/README.md explains the signs.</summary>
internal static class Notation
{
    /// <summary>A sign and its time in the bar. Signs that name strings get their pitch later, from the chords.</summary>
    private readonly record struct Sign(string Text, double Start, double Length);

    public static float Pitch(string name)
    {
        var step = name.Length > 1 ? "c d ef g a b".IndexOf(name[0]) : -1;
        var at = 1;
        var shift = 0;
        for (; at < name.Length && name[at] is '#' or 'b'; at++) shift += name[at] == '#' ? 1 : -1;
        return step >= 0 && name[0] != ' ' && int.TryParse(name.AsSpan(at), NumberStyles.None, null, out var octave)
            ? step + shift + 12 * (octave + 1)
            : throw new FormatException($"\"{name}\" is no note");
    }

    /// <summary>The notes of a line over a number of bars; a line that is too short starts again.</summary>
    public static List<Note> Read(string line, double barLength, int bars, string chords, Instrument player)
    {
        var isDrum = player.Strokes.Count > 0;
        var written = line.Split('|', StringSplitOptions.TrimEntries);
        var signs = new List<Sign>[written.Length];
        var harmony = chords.Split('|');
        var notes = new List<Note>();
        var length = 1.0;
        var bar = 0;
        try
        {
            for (; bar < written.Length; bar++)
                signs[bar] = written[bar] == "%" && bar > 0 ? signs[bar - 1]
                    : isDrum ? ReadGrid(written[bar].Replace(" ", ""), barLength)
                    : ReadBar(written[bar], barLength, ref length);

            for (bar = 0; bar < bars; bar++)
            {
                Chord[] names =
                    [.. harmony[bar % harmony.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(name => new Chord(name))];
                foreach (var sign in signs[bar % signs.Length])
                {
                    var chord = names.Length == 0 ? null : names[(int)(sign.Start / barLength * names.Length + 1e-6)];
                    var start = bar == 0 ? sign.Start : sign.Start + bar * barLength;
                    if (isDrum) notes.Add(Strike(sign.Text[0], start));
                    else Place(sign with { Start = start }, chord, player, notes);
                }
            }
            return notes;
        }
        catch (FormatException e)
        {
            throw new FormatException($"bar {bar + 1}: {e.Message}");
        }
    }

    /// <summary>Drums: each character is one step, and the steps share the bar evenly.</summary>
    private static List<Sign> ReadGrid(string steps, double length) =>
        [.. steps.Select((stroke, i) => new Sign(stroke.ToString(), i * length / steps.Length, length / steps.Length))
            .Where(sign => sign.Text != "-")];

    /// <summary>Small letters are soft strokes. A drum rings on after its step.</summary>
    private static Note Strike(char letter, double start) =>
        new(start, 2, 0, 0, char.IsLower(letter) ? -0.3f : 0, char.ToUpperInvariant(letter));

    private static List<Sign> ReadBar(string text, double barLength, ref double length)
    {
        var signs = new List<Sign>();
        var at = 0.0;
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = word.Split('/');
            if (parts.Length > 1) length = Length(parts[1]);
            if (parts[0].Length == 0) throw new FormatException($"\"{word}\" has no note");
            if (parts[0] != "-") signs.Add(new(parts[0], at, length));
            at += length;
        }
        return double.IsInfinity(barLength) || Math.Abs(at - barLength) < 0.01
            ? signs
            : throw new FormatException(string.Create(CultureInfo.InvariantCulture, $"{at:0.##} of {barLength:0.##} quarters: {text}"));
    }

    private static double Length(string text) =>
        int.TryParse(text.TrimEnd('.'), NumberStyles.None, null, out var part) && part > 0
            ? 4.0 / part * (text.EndsWith('.') ? 1.5 : 1)
            : throw new FormatException($"\"/{text}\" is no length");

    private static void Place(Sign sign, Chord? chord, Instrument player, List<Note> notes)
    {
        var (text, start, length) = sign;
        if (text == "~")
        {
            // A tie prolongs the last note, or all notes of the last chord
            for (var i = notes.Count - 1; i >= 0 && notes[i].Start > notes[^1].Start - 0.2; i--)
                notes[i] = notes[i] with { Length = start + length - notes[i].Start };
            return;
        }

        var stress = text.EndsWith('!') ? 0.2f : text.EndsWith('?') ? -0.25f : 0;
        text = text.TrimEnd('!', '?');
        if (text.EndsWith('\'')) (text, length) = (text[..^1], Math.Min(length * 0.45, 0.3));
        if (text.StartsWith('(') && text.IndexOf(')') is > 0 and var end)
        {
            // A grace note takes its short time from the note that it leads to
            var (grace, share) = (Pitch(text[1..end]), Math.Min(0.14, length / 3));
            notes.Add(new(start, share, grace, grace, stress - 0.1f));
            (start, length, text) = (start + share, length - share, text[(end + 1)..]);
        }

        if (text == "^") stress -= 0.12f;
        foreach (var (i, (pitch, from)) in Tones(text, chord, player).Index())
            notes.Add(new(start + i * player.Strum, length, pitch, from, stress));
    }

    /// <summary>Pitches that sound together, each with the one that it glides in from: chord strings by number, or written notes.</summary>
    private static IEnumerable<(float Pitch, float From)> Tones(string text, Chord? chord, Instrument player)
    {
        var strings = text switch { "v" => "1234", "^" => "4321", _ when text.Length > 0 && text.All(char.IsAsciiDigit) => text, _ => "" };
        if (strings.Length == 0) return text.Split('+').Select(name => name.Split('>')).Select(ends => (Pitch(ends[^1]), Pitch(ends[0])));
        if (chord == null) throw new FormatException($"\"{text}\" needs a chord");
        var low = (int)Pitch(player.Low);
        return strings.Select(number => (float)chord.String(number - '0', low)).Select(pitch => (pitch, pitch));
    }
}
