/*
 * Shows a waiting text while an address is fetched, then opens the address and closes, or stays
 * open with a text that says a connection is needed.
 */
namespace CoreGame;

/// <summary>Waits for the address of a help page and opens it in the browser.</summary>
public sealed class linkCallerNotice : noticeBase
{
    public linkCallerNotice() => Text = TextLibrary.showText("tX_fetchingLink");

    public override void processStoredData(object storedData)
    {
        base.processStoredData(storedData);
        if (storedData is linkToCall link) Run(_ => Fetch(link));
    }

    private async Task Fetch(linkToCall link)
    {
        var address = await webLinkCaller.getLink(link);
        // The player may have closed the notice during the wait. Going on would open the browser
        // unasked, and closeMenu would close whichever notice is current by then.
        if (!IsAlive) return;
        if (address.IsSuccess)
        {
            gotoLink(address.Result!);
            return;
        }
        Log.Warn($"No address of the help page: {address.Message}");
        Text = TextLibrary.showText("tX_mustOnlineFunction");
    }

    public void gotoLink(string linkToGo)
    {
        if (!Clipboard.OpenAddress(linkToGo)) Log.Warn($"The address \"{linkToGo}\" was not opened");
        closeMenu();
    }
}
