namespace CoreGame;

/// Waits for the address of a help page and opens it in the browser.
public sealed class linkCallerNotice : noticeBase
{
    public override void Start() => Text = TextLibrary.showText("tX_fetchingLink");

    public override void processStoredData(object storedData)
    {
        base.processStoredData(storedData);
        if (storedData is linkToCall link) Run(_ => Fetch(link));
    }

    private async Task Fetch(linkToCall link)
    {
        var address = await webLinkCaller.getLink(link);
        if (!IsAlive) return;
        if (address.IsFail) gameBase.instance?._noticeManager.instantiateNotice("selfnotice", address.Message);
        else gotoLink(address.Result!);
    }

    public void gotoLink(string linkToGo)
    {
        if (!Clipboard.OpenAddress(linkToGo)) Log.Warn($"The address \"{linkToGo}\" was not opened");
        closeMenu();
    }
}
