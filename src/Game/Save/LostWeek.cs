namespace CoreGame;

/// <summary>Whoever cannot pay on a Sunday loses his whole life, and what he has saved on the evening before with it. So the first morning
/// of each week is kept beside the slots, in a file for each life, and after the bad ending the week can be lived once more.</summary>
internal static class LostWeek
{
    public static void Remember()
    {
        var (now, known) = (LifeMark.Now, Find());
        if (now.Week > GameData.weeklyDebt.Length)
        {
            // The oldest lives share one file
            if (known != null) Forget();
        }
        // On a Sunday it is too late
        else if (now.WeekDay != dayEnum.Sunday && (known == null || LifeMark.Of(known).Week != now.Week))
            saveHelper.SaveHere(SlotFiles.Week, saveHelper.Collect());
    }

    /// <summary>Puts the week's beginning where the game saves itself, as the newest of all games. The menu then offers it.</summary>
    public static async Task BringBack()
    {
        if (Find() is not { } values || await saveHelper.MakeRoom(LifeMark.Now, isLocal: true) != null) return;
        values = saveHelper.With(saveHelper.WithShared(values), "SAVE_TITLE", saveHelper.AutoSaveTitle);
        values = saveHelper.With(values, "SaveTime", timeTool.ToSaveDateString(RealDate.Now));
        GameData.hasLostWeek = saveHelper.SaveHere(saveHelper.AutoSaveSlot, values) == null;
    }

    /// <summary>Nothing is owed any more.</summary>
    private static void Forget()
    {
        try
        {
            SlotFiles.Delete(SlotFiles.Week);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{SlotFiles.NameOf(SlotFiles.Week)} cannot be deleted: {e.Message}");
        }
    }

    private static List<saveObject>? Find() => Array.ConvertAll([SlotFiles.Week, SlotFiles.LegacyWeek], slot => SlotFiles.Read(slot).Values)
        .FirstOrDefault(values => values.Count > 0 && LifeMark.Of(values).IsSameLife(LifeMark.Now));
}
