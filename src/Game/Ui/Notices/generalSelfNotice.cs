namespace CoreGame;

/// <summary>Tells a text that the caller has made.</summary>
public sealed class generalSelfNotice : noticeBase
{
    public override void processStoredData(object storedData)
    {
        base.processStoredData(storedData);
        Text = storedData as string ?? TextLibrary.showText("tX_FailConnection");
    }
}
