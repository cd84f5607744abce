using System.Text;

namespace CoreGame;

/// <summary>The texts of things and of small parts, in groups.
/// Each group's list travels as a text inside an envelope with its name.</summary>
internal sealed class JsonResource() : ContentCache(ContentKind.Resources)
{
    private static ResourceGroup[] Groups =>
    [
        ThingTexts.Abilities, ThingTexts.Costumes, SmallPartTexts.ExtraDialogues, SmallPartTexts.ExtraNPCs, ThingTexts.Items,
        ThingTexts.Plants, ThingTexts.Pots, SmallPartTexts.Hints, ThingTexts.Vehicles, ThingTexts.WifeCostumes, ThingTexts.Furnishings,
    ];

    public override byte[] CreateJson() =>
        ContentJson.Write(Groups.Select(group => new JsonAssetResource(group.Name, Encoding.UTF8.GetString(group.Write()))));

    protected override void Match(byte[] json, Corrections corrections)
    {
        var envelopes = ContentJson.Read<JsonAssetResource>(json);
        foreach (var (group, envelope) in Groups.Matched(envelopes, (group, envelope) => envelope.ResourceName == group.Name))
            group.Match(Encoding.UTF8.GetBytes(ContentJson.Needed(envelope.AssetJson)), corrections);
    }
}

internal sealed record ResourceGroup(string Name, Func<byte[]> Write, Action<byte[], Corrections> Match)
{
    /// <summary>An entry is meant for the record whose own entry has the same key.</summary>
    public static ResourceGroup Of<TRecord, TEntry>(string name, IEnumerable<TRecord> records, Func<TRecord, TEntry> entryOf,
        Func<TEntry, object?> keyOf, Action<TRecord, TEntry, Corrections> match) where TEntry : class =>
        new(name, () => ContentJson.Write(records.Select(entryOf)), (json, corrections) =>
        {
            var sent = ContentJson.Read<TEntry>(json).ToLookup(entry => keyOf(ContentJson.Needed(entry)));
            foreach (var record in records)
                if (sent[keyOf(entryOf(record))].FirstOrDefault() is { } entry) match(record, entry, corrections);
        });
}
