namespace Tirovan.Engine;

/// <summary>A chord by its usual name, for players who read "string 3" instead of a fixed note.</summary>
internal sealed class Chord
{
    // Players have four strings, so a chord with a ninth leaves out the root, which the bass plays anyway
    private static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["69"] = [2, 4, 7, 9],
        ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11], ["add9"] = [0, 2, 4, 7],
        ["9"] = [2, 4, 7, 10], ["m9"] = [2, 3, 7, 10], ["maj9"] = [2, 4, 7, 11], ["13"] = [2, 4, 9, 10], ["7b9"] = [1, 4, 7, 10],
        ["sus4"] = [0, 5, 7], ["7sus4"] = [0, 5, 7, 10], ["dim7"] = [0, 3, 6, 9], ["m7b5"] = [0, 3, 6, 10],
    };

    private readonly int[] tones;

    public Chord(string name)
    {
        var symbol = name.Split('/')[0];
        var end = symbol.Length > 1 && symbol[1] is '#' or 'b' ? 2 : 1;
        if (!kinds.TryGetValue(symbol[end..], out var kind)) throw new FormatException($"\"{name}\" is no chord");
        var root = (int)Notation.Pitch(symbol[..end].ToLowerInvariant() + "0");
        tones = [.. kind.Select(step => (root + step) % 12)];
    }

    /// <summary>String 1 is the lowest tone of the chord from the given pitch upwards.</summary>
    public int String(int number, int pitch)
    {
        while (!tones.Contains(pitch % 12) || --number > 0) pitch++;
        return pitch;
    }
}
