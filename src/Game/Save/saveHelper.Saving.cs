namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>Writes the running game into a slot. Returns false when that fails; the slot then keeps its old game. With `toSleepScreen`,
    /// the intermission scene follows.</summary>
    public static Task<bool> savingData(int selectedSlot, bool toLocalSave, bool toSleepScreen = false, bool isFbID = false)
    {
        MarkCourse();
        return Save(Collect(), selectedSlot, toLocalSave, toSleepScreen, isFbID);
    }

    private static async Task<bool> Save(
        List<saveObject> values, int slot, bool toLocalSave, bool toSleepScreen = false, bool isFbSlot = false)
    {
        var trouble = toLocalSave ? SaveHere(slot, values) : await SaveOnline(slot, isFbSlot, values);
        if (trouble == null) SYSTEM.Tell(system => system.GameSaved());
        // If an online save fails, the night begins all the same, unless a story continues from this save. If a local save fails, the
        // player can try again
        if (toSleepScreen && (trouble == null || !toLocalSave && GameData.afterSave is not { Story.Length: > 0 })) GoToSleepScreen(trouble ?? "");
        return trouble == null;
    }

    /// <summary>Saves the settings, which belong to no slot.</summary>
    public static void saveToPlayerPref()
    {
        foreach (var setting in GameData.All.Where(value => value.Kind == SaveKind.Preference))
            App.Preferences.Set(setting.Key, setting.ToText());
    }

    /// <summary>Runs the code of a save once while a loading screen is up; otherwise the game would halt for a moment at the first
    /// save.</summary>
    internal static void WarmUp() => SlotFormat.Decode(SlotFormat.Encode(Collect()));

    /// <summary>Everything that a slot keeps.</summary>
    internal static List<saveObject> Collect()
    {
        GameData.SaveTime = timeTool.ToSaveDateString(RealDate.Now);
        GameData.DeviceID = UserSystem.Anonymous().ID;
        DataLoader.UpdatePlayerLogsList();
        return [.. Kept.Select(value => new saveObject(value.Key, value.ToText()))];
    }

    /// <summary>Why the last save has failed, for the player.</summary>
    internal static string WhyNotSaved { get; private set; } = "";

    /// <summary>Writes values into a slot on this computer. Returns null, or why it failed. The old file becomes the backup, unless
    /// `keepsBackup` is set.</summary>
    internal static string? SaveHere(int slot, List<saveObject> values, bool keepsBackup = false)
    {
        try
        {
            SlotFiles.Write(slot, values, keepsBackup);
            if (slot < 0) return null;
            states[slot] = SlotState.Good;
            local.Summarise(slot, values);
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{SlotFiles.NameOf(slot)} cannot be written", e);
            return WhyNotSaved = FolderTrouble.Describe(e);
        }
    }

    private static async Task<string?> SaveOnline(int slot, bool isFbSlot, List<saveObject> values)
    {
        var named = values.ConvertAll(value => value with { key = SlotShelf.NameOf(value.key, slot) });
        var reply = await Answer(OnlineSaves.Upload(slot, isFbSlot, named));
        if (reply.IsSuccess)
        {
            online.Summarise(slot, values);
            return null;
        }
        Log.Warn($"Online slot {slot} was not saved: {reply.Message}");
        return WhyNotSaved = reply.ErrorCode == ErrorCode.ServerFailure
            ? $"{TextLibrary.showText("tX_onlineSaveWarning_databaseError")}\n{reply.Message}"
            : TextLibrary.showText("tX_onlineSaveWarning_connectionError");
    }

    private static void GoToSleepScreen(string message)
    {
        GameData.passedData = new wakingUpPacket { message = message };
        App.Scenes.Load("breakScene");
    }
}
