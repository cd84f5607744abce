namespace CoreGame;

/// <summary>A player who cannot pay on a Sunday loses the game, and saving on Saturday does not help. So the first morning of each week is
/// kept in files beside the slots, and after the bad ending the week can be played once more.</summary>
internal static class LostWeek
{
    private static int LastWeek => GameData.weeklyDebt.Length;

    /// <summary>The beginning of the lost week while the menu offers it; null otherwise.</summary>
    public static List<saveObject>? Offered { get; set; }

    /// <summary>True when the offered game is also in the slot for automatic saves.</summary>
    public static bool IsInSlot => Offered != null && saveHelper.LifeIn(saveHelper.AutoSaveSlot, isLocal: true) == LifeMark.Of(Offered);

    /// <summary>Keeps this morning as the beginning of its week, unless an earlier morning of the same week is kept already.</summary>
    public static void Remember()
    {
        // Only a save at bedtime leads to a new morning
        if (!GameData.changingDay) return;
        var now = LifeMark.Now;
        if (now.Week > LastWeek) Forget();
        // On a Sunday the player can no longer earn what he has to pay
        else if (now.WeekDay != dayEnum.Sunday && !(Find(now.Week) is { } known && LifeMark.Of(known).Day < now.Day))
            saveHelper.SaveHere(SlotFiles.BeginningOf(now.Week), saveHelper.Collect());
    }

    /// <summary>Offers the week's beginning in the menu. If the slot for automatic saves is free for it, saves it there too, as the newest
    /// game.</summary>
    public static async Task BringBack()
    {
        var last = Enumerable.Range(0, GameData.CURRENT_WEEK + 1).Reverse().Select(Find).FirstOrDefault(values => values != null);
        if (last is not { } values) return;
        values = saveHelper.With(saveHelper.WithShared(values), "SAVE_TITLE", saveHelper.AutoSaveTitle);
        Offered = saveHelper.With(values, "SaveTime", timeTool.ToSaveDateString(RealDate.Now));
        // This Sunday is not over: a game that has got past it stays
        var lost = LifeMark.Now with { Day = timeTool.StoryToday };
        if (await saveHelper.MakeRoom(lost, isLocal: true) == null) saveHelper.SaveHere(saveHelper.AutoSaveSlot, Offered);
    }

    /// <summary>Deletes the beginnings of all weeks, when the player has no more debts.</summary>
    private static void Forget()
    {
        foreach (var week in Enumerable.Range(0, LastWeek + 1))
            try
            {
                // Lives of early versions share one file, so delete it only if this life is in it
                if (SlotFiles.Exists(SlotFiles.BeginningOf(week)) && Find(week) != null) SlotFiles.Delete(SlotFiles.BeginningOf(week));
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Log.Warn($"{SlotFiles.NameOf(SlotFiles.BeginningOf(week))} cannot be deleted: {e.Message}");
            }
    }

    private static List<saveObject>? Find(int week) =>
        Array.ConvertAll([SlotFiles.BeginningOf(week), SlotFiles.LegacyWeek], slot => SlotFiles.Read(slot).Values).FirstOrDefault(values =>
            values.Count > 0 && LifeMark.Of(values) is var begun && begun.IsSameLife(LifeMark.Now) && begun.Week == week);
}
