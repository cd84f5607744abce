namespace Tirovan.Engine;

/// <summary>A theme (sections in an order of play) or an effect (takes), as it stands in its file.</summary>
internal sealed class Score
{
    public string? About { get; init; }
    /// <summary>Quarter notes a minute.</summary>
    public double Tempo { get; init; } = 120;
    public string Metre { get; init; } = "4/4";
    /// <summary>How late the second of two eighths comes: 0 even, 0.33 triplets.</summary>
    public double Swing { get; init; }
    /// <summary>Small liberties in time and touch: 0 a machine, 1 relaxed players.</summary>
    public double Human { get; init; } = 1;
    public int Seed { get; init; } = 1;
    /// <summary>Loudness in dB beside others of its kind.</summary>
    public double Level { get; init; }
    /// <summary>Instruments of this score alone.</summary>
    public Dictionary<string, Instrument> Instruments { get; init; } = [];
    public Dictionary<string, Dictionary<string, string>> Sections { get; init; } = [];
    public string[] Order { get; init; } = [];
    /// <summary>For effects: the versions of the sound, each with a line for every player. One version is chosen at random.</summary>
    public Dictionary<string, string>[] Takes { get; init; } = [];

    /// <summary>In quarter notes.</summary>
    public double BarLength =>
        Metre.Split('/') is [var beats, var unit] && int.TryParse(beats, out var count) && int.TryParse(unit, out var part)
            ? 4.0 * count / part
            : throw new FormatException($"\"{Metre}\" is no metre");

    /// <summary>In seconds.</summary>
    public double Quarter => Tempo > 0 ? 60 / Tempo : throw new FormatException("the tempo must be above 0");

    public string Chords(string section) => Line(section, "chords") ?? throw new FormatException("there are no chords");

    /// <summary>The line of a player in a section. A missing line comes from the section that this one is "like"; a line that begins with
    /// "..." replaces only its last bars.</summary>
    public string? Line(string section, string name, int models = 0)
    {
        var lines = Sections.GetValueOrDefault(section) ?? throw new FormatException($"there is no section \"{section}\"");
        var own = lines.GetValueOrDefault(name);
        if (own != null && !own.StartsWith("...", StringComparison.Ordinal)) return own;
        if (models > Sections.Count) throw new FormatException($"section {section} is like itself");
        var model = lines.TryGetValue("like", out var other) ? Line(other, name, models + 1) : null;
        if (own == null || model == null) return model;
        var ending = own[3..].Split('|');
        return string.Join('|', [.. model.Split('|').SkipLast(ending.Length), .. ending]);
    }
}
