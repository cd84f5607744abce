using Tirovan.Engine;

namespace CoreGame;

/// The phone in the player's hand: its first page and every app.
public abstract class hapeMenuBase : menuBase
{
    private const float Rise = 240, RiseSeconds = 0.26f;
    private static long leftInFrame;
    protected readonly PhoneFrame frame;

    protected hapeMenuBase(PhoneFrame frame)
    {
        this.frame = Add(frame);
        (backButton, closeButton) = (frame.BackButton, frame.CloseButton);
    }

    /// The side from which the page comes when the phone is already out.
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
        base.closeMenu();
        _gamebase.RepaintSigns();
    }

    /// Replaces every way out of the app; with nothing the player has to stay.
    protected void SetActionBackAndClose(Action? onClose)
    {
        OnClick(onClose);
        foreach (var button in (Button[])[frame.BackButton, frame.CloseButton])
        {
            button.OnClick(onClose);
            button.Enabled = onClose != null;
        }
    }

    protected override void Appear()
    {
        if (App.Time.FrameCount - leftInFrame is 0 or 1)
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
