namespace CoreGame;

/// <summary>Checks whether a cutscene fits the moment, and queues it.</summary>
internal static class DueCutscene
{
    /// <summary>Queues a cutscene if it fits the scene, the day and the hour. True when it does.</summary>
    public static bool BeginIfItFits(string filename, bool runImmediately) =>
        CutsceneLibrary.GetCustsceneFromList(filename) is { } cutscene && FitsNow(cutscene) && Queue(cutscene, runImmediately);

    public static bool FitsNow(CutScene cutscene) =>
        (cutscene.scene == sceneName.any || cutscene.scene.ToString() == App.Scenes.Current?.Name) && FitsTheHour(cutscene);

    public static bool FitsTheHour(CutScene cutscene) =>
        (cutscene.days.Length == 0 || cutscene.days.Contains((DayOption)GameData.DAY) || cutscene.days.Contains(DayOption.Any))
        && (cutscene.timeOfDays.Length == 0
            || cutscene.timeOfDays.Any(part => part == GameData.daypart || part is dayPart.none or dayPart.any));

    /// <summary>Queues a cutscene, unless it waits in the queue already.</summary>
    public static bool Queue(CutScene cutscene, bool runImmediately)
    {
        if (GameData.popupQueue.Exists(packet => packet is cutsceneInstantiatePacket waiting && waiting.cutsceneName == cutscene.name))
            return true;
        PopUpManager.queuePopup(new cutsceneInstantiatePacket(cutscene.name), runImmediately);
        return true;
    }

    /// <summary>True when the cutscene has not been played yet.</summary>
    public static bool IsNew(cutsceneTitleEnum title) => GameData.Seen(title) != 1;
}
