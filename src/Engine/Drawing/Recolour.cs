namespace Tirovan.Engine;

/// <summary>Exchanges colours of a drawing, all in one pass. Two with the same rule are equal, so that pictures can be shared.</summary>
public sealed class Recolour(IReadOnlyDictionary<Color, Color> colours) : IEquatable<Recolour>
{
    private readonly string key = string.Join(',', colours.Select(c => $"{c.Key}>{c.Value}").Order(StringComparer.Ordinal));

    public Color Apply(Color color) =>
        colours.TryGetValue(color with { A = 255 }, out var other) ? other with { A = color.A } : color;

    /// <summary>First this exchange, then the other on what it left.</summary>
    public Recolour Then(Recolour next)
    {
        var both = new Dictionary<Color, Color>();
        foreach (var (from, to) in colours) both[from] = next.Apply(to);
        foreach (var (from, to) in next.Pairs) both.TryAdd(from, to);
        return new(both);
    }

    public IReadOnlyDictionary<Color, Color> Pairs => colours;

    public bool Equals(Recolour? other) => other != null && key == other.key;
    public override bool Equals(object? obj) => Equals(obj as Recolour);
    public override int GetHashCode() => key.GetHashCode(StringComparison.Ordinal);
}
