namespace CoreGame;

/// <summary>The phone in the player's hand: its first page and every app.</summary>
public abstract class hapeMenuBase : menuBase
{
    private const float Rise = 240, RiseSeconds = 0.26f;
    private static long leftInFrame;
    protected readonly PhoneFrame frame;
    private (Widget Page, Widget? FocusBefore)? inner;
    private bool wasOut;

    protected hapeMenuBase(PhoneFrame frame)
    {
        this.frame = Add(frame);
        (backButton, closeButton) = (frame.BackButton, frame.CloseButton);
    }

    protected override bool IsPhoneApp => true;
    internal override bool IsGlance => true;
    protected override bool SoundsElectronic => true;
    /// <summary>True when going back leads to where the player has come from: the phone's first page, or the app's list.</summary>
    protected bool LeadsBack => wasOut || inner != null;
    /// <summary>The side from which the page comes when the phone is already out.</summary>
    protected virtual float Side => 1;

    public override void Start()
    {
        base.Start();
        // A tap beside the phone puts it away
        Clicked += closeMenu;
    }

    public override void closeMenu()
    {
        if (!IsAlive) return;
        var work = GameData.workLeft;
        base.closeMenu();
        _gamebase.RepaintSigns();
        if (work != null) PopUpManager.QueueFirst(work);
    }

    public override void backToCellphone()
    {
        if (inner != null) CloseInner();
        else base.backToCellphone();
    }

    /// <summary>Shows something in the place of the app's list. Going back leads to the list as it was left.</summary>
    protected void OpenInner(Widget page, Widget first)
    {
        soundLibrary.playSound(soundEnum.electronicClick);
        foreach (var part in frame.Page.Children) part.Visible = false;
        inner = (frame.Page.Add(page), App.Scenes.Current?.Interface.Focus);
        frame.Page.ComeFrom(1);
        TakeFocus(first);
    }

    protected void CloseInner()
    {
        if (inner is not var (page, focus)) return;
        soundLibrary.playSound(soundEnum.electronicClose);
        inner = null;
        page.Remove();
        foreach (var part in frame.Page.Children) part.Visible = true;
        frame.Page.ComeFrom(-1);
        TakeFocus(focus);
    }

    /// <summary>Replaces what every way out of the app does; with null the player has to stay.</summary>
    protected void SetActionBackAndClose(Action? onClose)
    {
        OnClick(onClose);
        foreach (var button in (Button[])[frame.BackButton, frame.CloseButton])
        {
            button.OnClick(onClose);
            button.Enabled = onClose != null;
        }
    }

    internal override void PlayOpenSound()
    {
        if (SoundsElectronic) soundLibrary.playSound(soundEnum.electronicOpen);
        else base.PlayOpenSound();
    }

    protected override void Appear()
    {
        wasOut = App.Time.FrameCount - leftInFrame is 0 or 1;
        if (wasOut)
        {
            Opacity = 1;
            frame.Page.ComeFrom(Side);
            return;
        }
        App.Tweens.Run(this, 0, 1, RiseSeconds, share => Opacity = share);
        App.Tweens.Run(frame, -Rise, 0, RiseSeconds, height => frame.Position = new(0, height), Ease.OutBack);
    }

    protected override void Removed()
    {
        base.Removed();
        leftInFrame = App.Time.FrameCount;
    }
}
