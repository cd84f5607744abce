namespace Mainmenu;

/// <summary>Shows the menu's popups, one at a time. The first in the queue is the open one.</summary>
public sealed class PopUpManager : Component
{
    private readonly List<popupPacket> popupQueue = [];

    public PopupBase? PopUpObject { get; private set; }

    /// <summary>Adds a popup to the queue. With `closeCurrentPopup`, the open popup closes, and the one that has waited longest
    /// opens.</summary>
    public void queuePopup(popupPacket packet, bool closeCurrentPopup = false)
    {
        if (closeCurrentPopup) CloseCurrentPopup(false);
        popupQueue.Add(packet);
        if (PopUpObject == null) gotoNextInQueue();
    }

    public void queuePopup(popupName popup, object? data = null, bool closeCurrentPopup = false) =>
        queuePopup(new(popup, data), closeCurrentPopup);

    /// <summary>False when nothing was open.</summary>
    public bool CloseCurrentPopup(bool gotoNextQueue)
    {
        if (PopUpObject is not { } popup) return false;
        PopUpObject = null;
        popupQueue.RemoveAt(0);
        popup.Remove();
        if (gotoNextQueue) gotoNextInQueue();
        return true;
    }

    /// <summary>Opens the first popup in the queue. Skips a name that has no popup, so that it does not block the queue.</summary>
    public void gotoNextInQueue()
    {
        if (popupQueue is not [var packet, ..]) return;
        if (TryInstantiate(packet._popupName) is not { } popup)
        {
            Log.Error($"The menu has no popup \"{packet._popupName}\"");
            popupQueue.RemoveAt(0);
            gotoNextInQueue();
            return;
        }
        PopUpObject = Scene.Interface.Popups.Add(popup);
        PopUpObject.Name = packet._popupName.ToString();
        PopUpObject.Open(this, packet.passedData);
    }

    private static PopupBase? TryInstantiate(popupName popup)
    {
        try
        {
            return InstantiatePopup(popup);
        }
        catch (Exception e)
        {
            Log.Error($"{popup} cannot be shown", e);
            return null;
        }
    }

    private static PopupBase? InstantiatePopup(popupName popup) => popup switch
    {
        popupName.newGame => new namePopup(),
        popupName.loadGame => new loadGameScript(),
        popupName.newgamePlus => new newgamePlusScript(),
        popupName.generalNotice => new generalNoticePopup(),
        popupName.language => new languagePopup(),
        popupName.copyUserID => new copyUserIDPopup(),
        popupName.creditScreen => new CreditScreen(),
        popupName.newVersionNotice => new newVersionNoticePopup(),
        popupName.newsPopup => new newsPopup(),
        popupName.saveLocalContent => new DownloadToLocalPopup(),
        popupName.settings => new SettingsPopup(),
        popupName.exitConfirmation => new ExitConfirmation(),
        popupName.lostWeek => new LostWeekPopup(),
        _ => null,
    };
}
