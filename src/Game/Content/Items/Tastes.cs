namespace CoreGame;

/// <summary>What residents and pets think of items. "@name" stands for a group of items. The entry of an item itself counts before
/// its groups, and hate counts before love.</summary>
internal sealed class Tastes
{
    private const string everybody = "everybody";
    private static readonly NPCAlias[] residents = Alive<NPCAlias>();
    private static readonly petAlias[] pets = Alive<petAlias>();
    private static readonly reactionEnum[] fromWeakToStrong =
        [reactionEnum.suka, reactionEnum.favorit, reactionEnum.spesial, reactionEnum.benci];

    private readonly Dictionary<string, ItemEnum[]> groups = [];
    private readonly Dictionary<string, Dictionary<ItemEnum, reactionEnum>> tastes = [];

    public Tastes() => ContentFile.Read("people/tastes.json", Add);

    /// <summary>Reads one record. Groups and "everybody" must stand in the file before the records that use them.</summary>
    internal string Add(ContentRecord record)
    {
        var who = record.Text("who");
        if (who.StartsWith('@')) record.Enter(groups, who, record.Many<ItemEnum>("items"));
        else record.Enter(tastes, who, Taste(record));
        if (!who.StartsWith('@') && who != everybody && !Enum.TryParse<NPCAlias>(who, out _) && !Enum.TryParse<petAlias>(who, out _))
            record.Complain("who", $"nobody is called \"{who}\"");
        return who;
    }

    /// <summary>Gives the item the reactions of all residents and pets, in the order of their aliases.</summary>
    public InventoryItemBase AddTo(InventoryItemBase item)
    {
        item.NPCReaction = [.. residents.Select(who => new NPCItemReaction(who, Find(who.ToString(), item)))];
        item.petReaction = [.. pets.Select(who => new petItemReaction(who, Find(who.ToString(), item)))];
        return item;
    }

    private Dictionary<ItemEnum, reactionEnum> Common => tastes.GetValueOrDefault(everybody) ?? [];

    private reactionEnum Find(string who, InventoryItemBase item) =>
        (tastes.GetValueOrDefault(who) ?? Common).GetValueOrDefault((ItemEnum)item.libraryIndex, reactionEnum.biasa);

    private Dictionary<ItemEnum, reactionEnum> Taste(ContentRecord record)
    {
        var taste = new Dictionary<ItemEnum, reactionEnum>(Common);
        foreach (var reaction in fromWeakToStrong)
        foreach (var group in record.Words(reaction.ToString()).Where(name => name.StartsWith('@')))
        foreach (var item in Group(record, reaction, group))
            taste[item] = reaction;
        foreach (var reaction in fromWeakToStrong)
        foreach (var name in record.Words(reaction.ToString()).Where(name => !name.StartsWith('@')))
            taste[record.Item(reaction.ToString(), name)] = reaction;
        return taste;
    }

    private ItemEnum[] Group(ContentRecord record, reactionEnum reaction, string name)
    {
        if (!groups.ContainsKey(name)) record.Complain(reaction.ToString(), $"there is no group {name}");
        return groups.GetValueOrDefault(name, []);
    }

    private static T[] Alive<T>() where T : struct, Enum =>
        [.. Enum.GetValues<T>().Where(alias => Convert.ToInt32(alias, null) >= 0).Order()];
}
