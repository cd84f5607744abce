namespace CoreGame;

/// <summary>A message over an open popup, which is there again afterwards.</summary>
public sealed class GeneralNoticeMultiple : menuBase
{
    private readonly QuestionFrame frame;
    private menuBase? previousPopUp;

    public GeneralNoticeMultiple() => frame = AddMessage();

    protected override float Darkness => 0;

    /// <summary>Shows a message over the popup that is open now.</summary>
    public static GeneralNoticeMultiple Show(gameBase scene, object storedData)
    {
        var notice = scene.Scene.Interface.Popups.Add(new GeneralNoticeMultiple { Name = nameof(popupName.generalNotice) });
        notice.previousPopUp = scene.PopUpObject;
        notice.TakeFocus();
        scene.PopUpObject = notice;
        notice.Open(scene);
        notice.processStoredData(storedData);
        return notice;
    }

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        frame.Text = storedData as string ?? (storedData as noticePacket)?.whatToSay ?? "";
    }

    public override void closeMenu()
    {
        if (!IsAlive) return;
        (_gamebase.PopUpObject, previousPopUp) = (previousPopUp, null);
        FadeAway();
    }

    /// <summary>When this popup is closed or replaced, the one below goes, too.</summary>
    protected override void Removed()
    {
        base.Removed();
        previousPopUp?.Remove();
    }

    protected override void Paint(Painter painter) => Shapes.Darken(painter);
}
