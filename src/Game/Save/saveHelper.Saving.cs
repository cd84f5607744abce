namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>Writes the running game into a slot. When that fails the slot keeps what it held, and the answer is false.
    /// On the way to bed the intermission scene follows.</summary>
    public static Task<bool> savingData(int selectedSlot, bool toLocalSave, bool toSleepScreen = false, bool isFbID = false) =>
        Save(Collect(), selectedSlot, toLocalSave, toSleepScreen, isFbID);

    private static async Task<bool> Save(
        List<saveObject> values, int slot, bool toLocalSave, bool toSleepScreen = false, bool isFbSlot = false)
    {
        var trouble = toLocalSave ? SaveHere(slot, values) : await SaveOnline(slot, isFbSlot, values);
        if (trouble == null) SYSTEM.Tell(system => system.GameSaved());
        // Without a network the night goes on all the same, unless a story is to continue from this save. A full disk needs another try
        if (toSleepScreen && (trouble == null || !toLocalSave && GameData.afterSave is not { Story.Length: > 0 })) GoToSleepScreen(trouble ?? "");
        return trouble == null;
    }

    /// <summary>The settings outlive all slots.</summary>
    public static void saveToPlayerPref()
    {
        foreach (var setting in GameData.All.Where(value => value.Kind == SaveKind.Preference))
            App.Preferences.Set(setting.Key, setting.ToText());
    }

    /// <summary>Does once what every save does, while a loading screen is up; otherwise the first save would be felt.</summary>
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

    /// <summary>The answer is the reason when it has not worked. The backup of a slot is the game before, or stays as it is.</summary>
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
