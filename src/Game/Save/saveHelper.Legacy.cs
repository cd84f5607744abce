namespace CoreGame;

public static partial class saveHelper
{
    /// Early versions kept three slots in one file. It is taken apart once and stays as it is.
    private static void convertOldSave(List<string> notices)
    {
        var (state, values) = SlotFiles.Read(SlotFiles.Legacy);
        if (Describe(state, SlotFiles.Legacy) is { } trouble) notices.Add(trouble);
        for (var slot = 0; slot <= 2; slot++)
        {
            var suffix = getPrefixName(slot);
            var own = values.Where(value => suffix == "" ? !value.key.EndsWith("_1") && !value.key.EndsWith("_2") : value.key.EndsWith(suffix))
                .Select(value => value with { key = BareKey(value.key, slot) }).ToList();
            if (own.Any(value => value.key == "PLAYER_NAME")) SlotFiles.Write(slot, own);
        }
    }
}
