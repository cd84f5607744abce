namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>Without this mark the old games would be back as soon as the last slot is deleted.</summary>
    private const string ConvertedKey = "OLD_SAVE_CONVERTED";
    private const int LegacySlots = 3;

    /// <summary>Early versions kept three slots in one file. Copies them into slots of their own, once; the old file stays as it
    /// is.</summary>
    private static void convertOldSave()
    {
        if (!SlotFiles.Exists(SlotFiles.Legacy) || App.Preferences.Has(ConvertedKey)) return;
        var isMissing = !App.Files.Exists(SlotFiles.NameOf(SlotFiles.Legacy));
        var (state, values) = SlotFiles.Read(SlotFiles.Legacy);
        if (Describe(state, SlotFiles.Legacy) != null) notices.Add(() => Describe(state, SlotFiles.Legacy)!);
        else if (isMissing) notices.Add(() => TextLibrary.showText("tX_savegameIsMIssing_loadingFromBackup"));
        if (values.Count == 0) return;

        saveToPlayerPref();
        var isDone = true;
        for (var slot = 0; slot < LegacySlots; slot++)
        {
            var own = values.FindAll(value => SlotShelf.IsCommon(value.key) || LegacySlotOf(value.key) == slot)
                .ConvertAll(value => value with { key = BareKey(value.key, slot) });
            if (own.Exists(value => value.key == "PLAYER_NAME")) isDone &= SaveHere(slot, own) == null;
        }
        if (isDone) App.Preferences.Set(ConvertedKey, "1");
    }

    private static int LegacySlotOf(string key) => key is [.., '_', '1' or '2'] ? key[^1] - '0' : 0;
}
