namespace CoreGame;

/// <summary>Whoever cannot pay on a Sunday loses his whole life, and what he has saved on the evening before with it. So the first morning
/// of each week is kept beside the slots, in files of its own for each life, and after the bad ending the week can be lived once
/// more.</summary>
internal static class LostWeek
{
    private static int LastWeek => GameData.weeklyDebt.Length;

    /// <summary>How the week began that was lost, until the player has said whether he wants it back.</summary>
    public static List<saveObject>? Offered { get; set; }

    /// <summary>The beginning lies in a slot, too.</summary>
    public static bool IsInSlot => Offered != null && saveHelper.LifeIn(saveHelper.AutoSaveSlot, isLocal: true) == LifeMark.Of(Offered);

    /// <summary>Who looks at an old game for a night leaves all beginnings as they are; who lives a week anew has a new one.</summary>
    public static void Remember()
    {
        // Whoever saves by day has begun already
        if (!GameData.changingDay) return;
        var now = LifeMark.Now;
        if (now.Week > LastWeek) Forget();
        // On a Sunday it is too late
        else if (now.WeekDay != dayEnum.Sunday && !(Find(now.Week) is { } known && LifeMark.Of(known).Day < now.Day))
            saveHelper.SaveHere(SlotFiles.BeginningOf(now.Week), saveHelper.Collect());
    }

    /// <summary>The menu offers the week's beginning. Where there is room it also lies where the game saves itself, as the newest of all
    /// games.</summary>
    public static async Task BringBack()
    {
        var last = Enumerable.Range(0, GameData.CURRENT_WEEK + 1).Reverse().Select(Find).FirstOrDefault(values => values != null);
        if (last is not { } values) return;
        values = saveHelper.With(saveHelper.WithShared(values), "SAVE_TITLE", saveHelper.AutoSaveTitle);
        Offered = saveHelper.With(values, "SaveTime", timeTool.ToSaveDateString(RealDate.Now));
        if (await saveHelper.MakeRoom(LifeMark.Now, isLocal: true) == null) saveHelper.SaveHere(saveHelper.AutoSaveSlot, Offered);
    }

    /// <summary>Nothing is owed any more.</summary>
    private static void Forget()
    {
        foreach (var week in Enumerable.Range(0, LastWeek + 1))
            try
            {
                // The oldest lives share one file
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
