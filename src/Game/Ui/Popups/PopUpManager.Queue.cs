namespace CoreGame;

/// <summary>The queue of popups that wait until the scene is idle. It belongs to the game and outlives the scene.</summary>
public sealed partial class PopUpManager
{
    /// <summary>The packet whose popup, or what followed from it, is on the screen now.</summary>
    private popupPacket? shown;
    private double shownAt;
    private bool isHeld, isLeaving;

    /// <summary>With `runImmediately` the first in the queue is shown as soon as the scene allows.</summary>
    public static void queuePopup(popupPacket _packet, bool runImmediately = false)
    {
        GameData.popupQueue.Add(_packet);
        ReorderPopup();
        if (runImmediately) gameBase.instance?._popupmanager.gotoNextInQueue();
    }

    public static void Queue(popupName popup, object? data = null, bool runImmediately = false)
    {
        var packet = new popupPacket();
        packet.initializePopup(popup, data);
        queuePopup(packet, runImmediately);
    }

    public static bool isPopupQueueExist(popupName _popupname) => GameData.popupQueue.Exists(packet => packet._popupName == _popupname);

    /// <summary>Illustrated scenes come last, and a reminder of the daily reward gives way to them and to cutscenes.</summary>
    public static void ReorderPopup()
    {
        var queue = GameData.popupQueue;
        if (isPopupQueueExist(popupName.CGscene) || isPopupQueueExist(popupName.cutsceneInstantiator))
        {
            var reminder = queue.FindIndex(packet => packet._popupName == popupName.reminderDailyReward);
            if (reminder >= 0) queue.RemoveAt(reminder);
        }
        GameData.popupQueue = [.. queue.OrderBy(packet => packet._popupName == popupName.CGscene)];
    }

    /// <summary>Shows the first in the queue, unless one from the queue is still open or the scene is busy.
    /// It stays queued until it closes.</summary>
    public void gotoNextInQueue()
    {
        if (isHeld || (shown != null && Base.PopUpObject is { IsQuickBelt: false })) return;
        while (GameData.popupQueue.Count > 0 && !IsBusy)
        {
            var (next, before) = (GameData.popupQueue[0], Base.PopUpObject);
            Log.Info($"From the queue: {next._popupName}");
            (shown, shownAt) = (next, App.Time.Seconds);
            next.instantiatePopup(Base);
            if (Base.PopUpObject != null && Base.PopUpObject != before) return;
            // It did its work without a popup, or there is none of that name
            Finish(next);
        }
    }

    /// <summary>The player leaves the scene. What he has not seen yet waits for the next one, even when it has just been opened.</summary>
    public void CloseForLeaving()
    {
        isLeaving = true;
        CloseCurrentPopup(gotoNextQueue: !ShowsAgain);
    }

    /// <summary>The popup from the queue is being cut off unseen, and comes again in the next scene.</summary>
    public bool ShowsAgain => isLeaving && shown != null && shownAt >= App.Time.Seconds;

    /// <summary>A queued popup that a new scene has cut off is shown again there, but what it gives is given only once.</summary>
    public bool IsFirstTime(object? gift) => shown == null || gift == null || shown.Given.Add(gift);

    /// <summary>The popups that this work opens come before the queue.</summary>
    public void BeforeQueue(Action work)
    {
        var outermost = !isHeld;
        isHeld = true;
        try
        {
            work();
        }
        finally
        {
            isHeld = !outermost;
        }
        if (outermost && Base.PopUpObject == null) gotoNextInQueue();
    }

    /// <summary>Something waits in the queue and can be shown here.</summary>
    public bool HasNext => GameData.popupQueue.Count > 0 && !IsBusy;

    private bool IsBusy =>
        isLeaving || Base.cutSceneIsRunning || Base.cgsceneIsRunning || Base.tutorialIsRunning || Base.isInSpecialScene()
        || Base.minigame != null;

    /// <summary>The player is done with what came from the queue.</summary>
    internal void FinishShown()
    {
        if (shown != null) Finish(shown);
    }

    private void Finish(popupPacket packet)
    {
        GameData.popupQueue.Remove(packet);
        packet.Given.Clear();
        shown = null;
    }
}
