namespace CoreGame;

/// <summary>The colours that people wear, by name: "top" is what a shirt is drawn in, "teal2" what it may become.</summary>
internal static class Tones
{
    private static readonly Lazy<Dictionary<string, Color[]>> tones = new(() => Looks.Open("colours.json").ToDictionary(
        static tone => tone.Key,
        static tone => tone.Value.EnumerateArray().Select(c => Color.Hex(c.GetString()!)).ToArray(),
        StringComparer.Ordinal));

    public static Recolour Exchange(Look look, string part)
    {
        var colours = new Dictionary<Color, Color>();
        foreach (var (slot, tone) in look.Colours) Add(colours, slot, tone);
        if (look.Own.TryGetValue(part, out var own))
            foreach (var (slot, tone) in own) Add(colours, slot, tone);
        return new(colours);
    }

    /// <summary>Throws when a look uses an unknown colour.</summary>
    public static void Check(Look look)
    {
        foreach (var (field, colours) in look.Own.Select(own => ($"own.{own.Key}", own.Value)).Prepend(("colours", look.Colours)))
        foreach (var (slot, tone) in colours)
            if (!tones.Value.ContainsKey(slot) || !tones.Value.ContainsKey(tone))
                throw new FormatException($"{field}.{slot}: \"{tone}\" is no colour");
    }

    private static void Add(Dictionary<Color, Color> colours, string slot, string tone)
    {
        foreach (var (from, to) in tones.Value[slot].Zip(tones.Value[tone])) colours[from] = to;
    }
}
