using CoreGame;

namespace breakScene;

public enum popupName
{
    commercial = 0, generalNotice = 2, commercial03 = 7, commercialOffline = 10, commercial06, waitingOnlineAds,
    commercialToBorela = 15, commercial07, commercialCustom,
}

/// <summary>A popup in the queue. `passedData` tells a commercial whether it earns a reward, and a notice its text.</summary>
public sealed record popupPacket(popupName _popupName, object? passedData = null);

/// <summary>The intermission's own popups, one at a time. The open one is the head of the queue.</summary>
public sealed class PopUpManagerBreak(mainBreakScript scene)
{
    private readonly Queue<popupPacket> popupQueue = [];

    public PopupBase? PopUpObject { get; private set; }

    public void queuePopup(popupPacket packet, bool closeCurrentPopup = false)
    {
        if (closeCurrentPopup) CloseCurrentPopup(false);
        popupQueue.Enqueue(packet);
        gotoNextInQueue();
    }

    /// <summary>Closes the open popup. Returns false when none was open.</summary>
    public bool CloseCurrentPopup(bool gotoNextQueue)
    {
        if (PopUpObject == null) return false;
        PopUpObject.FadeAway();
        PopUpObject = null;
        popupQueue.Dequeue();
        if (gotoNextQueue) gotoNextInQueue();
        return true;
    }

    /// <summary>Tells the player that there is no internet, in place of the open popup.</summary>
    public void showNoticeNoInternet() =>
        queuePopup(new(popupName.generalNotice, TextLibrary.showText("tX_noInternet")), closeCurrentPopup: true);

    private void gotoNextInQueue()
    {
        if (PopUpObject != null || !popupQueue.TryPeek(out var next)) return;
        PopUpObject = scene.Scene.Interface.Popups.Add<PopupBase>(next._popupName switch
        {
            popupName.generalNotice => new generalNoticePopup(scene, next.passedData as string ?? ""),
            popupName.waitingOnlineAds => new waitingOnlineAds(scene),
            var name => new CommercialPopup(scene, name, isRewarded: next.passedData is true),
        });
        PopUpObject.Name = next._popupName.ToString();
        PopUpObject.TakeFocus();
    }
}
