namespace CoreGame;

/// What residents and pets think of things. "@name" stands for a group of items. A thing that is named itself counts
/// before its groups, and hate counts before love.
internal sealed class Tastes
{
    private static readonly NPCAlias[] residents = Alive<NPCAlias>();
    private static readonly petAlias[] pets = Alive<petAlias>();
    private static readonly reactionEnum[] fromWeakToStrong =
        [reactionEnum.suka, reactionEnum.favorit, reactionEnum.spesial, reactionEnum.benci];

    private readonly Dictionary<string, ItemEnum[]> groups = [];
    private readonly Dictionary<string, Dictionary<ItemEnum, reactionEnum>> tastes = [];

    public Tastes() => ContentFile.Read("people/tastes.json", record =>
    {
        if (record.Has("items")) groups[record.Name] = record.Many<ItemEnum>("items");
        else tastes[record.Name] = Taste(record);
        return record.Text("who");
    });

    /// Everybody has an entry, in the order of the aliases.
    public InventoryItemBase AddTo(InventoryItemBase item)
    {
        item.NPCReaction = [.. residents.Select(who => new NPCItemReaction(who, Find(who.ToString(), item)))];
        item.petReaction = [.. pets.Select(who => new petItemReaction(who, Find(who.ToString(), item)))];
        return item;
    }

    private reactionEnum Find(string who, InventoryItemBase item) =>
        (tastes.GetValueOrDefault(who) ?? tastes["everybody"]).GetValueOrDefault((ItemEnum)item.libraryIndex, reactionEnum.biasa);

    private Dictionary<ItemEnum, reactionEnum> Taste(ContentRecord record)
    {
        var taste = new Dictionary<ItemEnum, reactionEnum>(tastes.GetValueOrDefault("everybody") ?? []);
        foreach (var reaction in fromWeakToStrong)
        foreach (var group in record.Words(reaction.ToString()).Where(name => name.StartsWith('@')))
        foreach (var item in groups[group])
            taste[item] = reaction;
        foreach (var reaction in fromWeakToStrong)
        foreach (var name in record.Words(reaction.ToString()).Where(name => !name.StartsWith('@')))
            taste[Item(record, reaction, name)] = reaction;
        return taste;
    }

    private static ItemEnum Item(ContentRecord record, reactionEnum reaction, string name)
    {
        if (Enum.TryParse<ItemEnum>(name, out var item)) return item;
        record.Complain(reaction.ToString(), $"there is no item {name}");
        return ItemEnum.none;
    }

    private static T[] Alive<T>() where T : struct, Enum => [.. Enum.GetValues<T>().Where(alias => Convert.ToInt32(alias, null) >= 0).Order()];
}
