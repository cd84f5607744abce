namespace CoreGame;

/// <summary>The queue of popups that wait until the scene is idle. It belongs to the game and outlives the scene.</summary>
public sealed partial class PopUpManager
{
    private const int SaveTurn = 2;
    /// <summary>The packet whose popup, or what followed from it, is on the screen now; null when it did not come from the queue.</summary>
    private popupPacket? shown;
    private bool isAsked;

    /// <summary>Adds a popup to the queue. With `runImmediately` the first in the queue is shown as soon as the scene allows.</summary>
    public static void queuePopup(popupPacket _packet, bool runImmediately = false)
    {
        GameData.popupQueue.Add(_packet);
        ReorderPopup();
        if (runImmediately) gameBase.instance?._popupmanager.gotoNextInQueue();
    }

    /// <summary>Adds a popup in front of all others that wait.</summary>
    public static void QueueFirst(popupPacket packet)
    {
        GameData.popupQueue.Insert(0, packet);
        gameBase.instance?._popupmanager.gotoNextInQueue();
    }

    public static void Queue(popupName popup, object? data = null, bool runImmediately = false)
    {
        var packet = new popupPacket();
        packet.initializePopup(popup, data);
        queuePopup(packet, runImmediately);
    }

    public static bool isPopupQueueExist(popupName _popupname) => GameData.popupQueue.Exists(packet => packet._popupName == _popupname);

    /// <summary>Sorts the queue. A reminder of the daily reward is dropped when a cutscene or an illustrated scene waits.</summary>
    public static void ReorderPopup()
    {
        var queue = GameData.popupQueue;
        if (isPopupQueueExist(popupName.CGscene) || isPopupQueueExist(popupName.cutsceneInstantiator))
        {
            var reminder = queue.FindIndex(packet => packet._popupName == popupName.reminderDailyReward);
            if (reminder >= 0) queue.RemoveAt(reminder);
        }
        GameData.popupQueue = [.. queue.OrderBy(packet => TurnOf(packet._popupName))];
    }

    /// <summary>Illustrated scenes come after everything else, then whatever saves the game, and last the bed. The daily present may hold
    /// the money that the week still lacks.</summary>
    private static int TurnOf(popupName popup) => popup switch
    {
        popupName.dailyRewards when isPopupQueueExist(popupName.weeklySummary) => -1,
        popupName.CGscene => 1,
        popupName.SaveConfirm or popupName.savegame => SaveTurn,
        popupName.sleeping => SaveTurn + 1,
        _ => 0,
    };

    /// <summary>Puts a popup that saves or sleeps behind the others in the queue, because a saved game holds no queue.
    /// Returns false when the popup can open now.</summary>
    private bool GivesWay(popupName popup, object? data)
    {
        if (TurnOf(popup) < SaveTurn || !HasNext) return false;
        var others = GameData.popupQueue.FindAll(packet => packet != shown);
        if (others.TrueForAll(packet => TurnOf(packet._popupName) >= TurnOf(popup))) return false;
        if (!others.Exists(packet => packet._popupName == popup)) Queue(popup, data);
        CloseCurrentPopup(false);
        gotoNextInQueue();
        return true;
    }

    /// <summary>Shows the first in the queue at the end of the frame, unless something else has been opened by then.
    /// It stays in the queue until it closes.</summary>
    public void gotoNextInQueue() => isAsked = true;

    public override void LateFrame()
    {
        if (!isAsked || Base.IsHandFull) return;
        isAsked = false;
        while (HasNext && Base.PopUpObject is null or { IsQuickBelt: true })
        {
            shown = GameData.popupQueue[0];
            Log.Info($"From the queue: {shown._popupName}");
            shown.instantiatePopup(Base);
            // Some packets do their work without a popup
            if (Base.PopUpObject is null or { IsQuickBelt: true }) FinishShown();
            else if (Base.PopUpObject.type == menuType.normal) App.Input.Surprise();
        }
    }

    /// <summary>True when a popup waits in the queue and can be shown here.</summary>
    public bool HasNext => GameData.popupQueue.Count > 0 && !IsBusy;

    private bool IsBusy =>
        Base.IsLeaving || Base.cutSceneIsRunning || Base.cgsceneIsRunning || Base.tutorialIsRunning || Base.isInSpecialScene()
        || Base.minigame != null;

    /// <summary>Runs when the scene ends. The popup on the screen counts as seen, and a waiting popup for sleep is dropped.</summary>
    protected override void Ended()
    {
        FinishShown();
        GameData.popupQueue.RemoveAll(packet => packet._popupName == popupName.sleeping);
    }

    /// <summary>Removes the packet that the player has finished with from the queue.</summary>
    private void FinishShown()
    {
        if (shown != null) GameData.popupQueue.Remove(shown);
        shown = null;
    }
}
