using System.Globalization;
using System.Text.Json;

namespace CoreGame;

/// <summary>Scores by name for memory ("ram"), processors ("soc") and graphics chips ("gpu"), and the limits of their sum
/// ("treshold"). The higher the score, the worse a computer copes with advertisements.</summary>
public sealed class DeviceTable
{
    public static readonly string[] Names = ["ram", "soc", "gpu", "treshold"];
    private readonly Dictionary<string, OrderedDictionary<string, float>> tables =
        Names.ToDictionary(name => name, _ => new OrderedDictionary<string, float>());

    public IReadOnlyDictionary<string, float> this[string name] => tables[name];

    public static DeviceTable BuiltIn()
    {
        var table = new DeviceTable();
        table.Merge(Names.Select(name => new JsonAssetResource(name, Assets.ReadText($"devices/{name}.json"))));
        return table;
    }

    /// <summary>Takes over the scores in a JSON text. When it throws an exception, nothing has changed.</summary>
    public void Merge(byte[] json) => Merge(JsonSerializer.Deserialize<JsonAssetResource[]>(json, Web.Strict) ?? []);

    private void Merge(IEnumerable<JsonAssetResource> resources)
    {
        var scores = from resource in resources
                     where Names.Contains(resource?.ResourceName)
                     from entry in JsonSerializer.Deserialize<OrderedDictionary<string, string>>(resource.AssetJson ?? "") ?? []
                     select (resource.ResourceName, entry.Key, float.Parse(entry.Value ?? "", CultureInfo.InvariantCulture));
        foreach (var (name, key, score) in scores.ToArray()) tables[name][key] = score;
    }

    public byte[] ToJson() => JsonSerializer.SerializeToUtf8Bytes(Names.Select(name => new JsonAssetResource(name, TextOf(name))));

    private string TextOf(string name) =>
        JsonSerializer.Serialize(tables[name].ToDictionary(pair => pair.Key, pair => pair.Value.ToString(CultureInfo.InvariantCulture)));
}
