namespace CoreGame;

/// <summary>Whoever cannot pay on a Sunday loses his whole life, and what he has saved on the evening before with it. So the first morning
/// of each week is kept beside the slots, and after the bad ending the week can be lived once more.</summary>
internal static class LostWeek
{
    public static void Remember()
    {
        var now = LifeMark.Now;
        // By then it is too late
        if (now.IsSunday) return;
        var (_, values) = SlotFiles.Read(SlotFiles.Week);
        if (values.Count > 0 && LifeMark.Of(values) is var known && known.IsSameLife(now) && known.Week == now.Week) return;
        saveHelper.SaveHere(SlotFiles.Week, saveHelper.Collect());
    }

    /// <summary>Puts the week's beginning where the game saves itself, as the newest of all games. The menu then offers it.</summary>
    public static void BringBack()
    {
        var (_, values) = SlotFiles.Read(SlotFiles.Week);
        if (values.Count == 0 || !LifeMark.Of(values).IsSameLife(LifeMark.Now) || saveHelper.MakeRoom() != null) return;
        values = saveHelper.With(saveHelper.WithShared(values), "SAVE_TITLE", saveHelper.AutoSaveTitle);
        values = saveHelper.With(values, "SaveTime", timeTool.ToSaveDateString(RealDate.Now));
        GameData.hasLostWeek = saveHelper.SaveHere(saveHelper.AutoSaveSlot, values) == null;
    }
}
