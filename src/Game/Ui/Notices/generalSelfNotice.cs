namespace CoreGame;

/// <summary>A notice with a text from the caller.</summary>
public sealed class generalSelfNotice : noticeBase
{
    public override void processStoredData(object storedData)
    {
        base.processStoredData(storedData);
        Text = storedData as string ?? TextLibrary.showText("tX_FailConnection");
    }
}
