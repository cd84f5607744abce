namespace CoreGame;

public static partial class saveHelper
{
    /// Early versions kept three slots in one file. It is taken apart once and stays as it is.
    private static void convertOldSave(List<string> notices)
    {
        var (state, values) = SlotFiles.Read(SlotFiles.Legacy);
        if (Describe(state, SlotFiles.Legacy) is { } trouble) notices.Add(trouble);
        foreach (var own in values.GroupBy(value => value.key.EndsWith("_1") ? 1 : value.key.EndsWith("_2") ? 2 : 0))
            if (own.Any(value => BareKey(value.key, own.Key) == "PLAYER_NAME"))
                SlotFiles.Write(own.Key, own.Select(value => value with { key = BareKey(value.key, own.Key) }));
    }
}
