namespace CoreGame;

/// <summary>The part of the phone that changes from app to app. It comes in from a side;
/// the player pulls it to the right to go back.</summary>
public sealed class PhonePage : Widget
{
    private const float Seconds = 0.22f, Twitch = 14, GoesBackAt = 200;
    private float slide;
    private bool pulled;

    public event Action? PulledBack;

    protected override Vector2 ContentOffset => new(slide, 0);
    protected override bool ClipsChildren => slide != 0;

    /// <summary>Moves the page in from the right, or from the left when `side` is below 0.</summary>
    public void ComeFrom(float side)
    {
        App.Tweens.Run(this, side * 160, 0, Seconds, at => slide = at, Ease.OutCubic);
        App.Tweens.Run(this, 0, 1, Seconds, share => Opacity = share);
    }

    protected override bool Pulled(Vector2 from, Vector2 to)
    {
        if (PulledBack == null || (!pulled && to.X - from.X < Twitch)) return false;
        App.Tweens.Cancel(this);
        (pulled, slide, Opacity) = (true, Math.Max(0, to.X - from.X), 1);
        return true;
    }

    protected override void Update()
    {
        if (!pulled || App.Input.PointerDown) return;
        pulled = false;
        if (slide > GoesBackAt) PulledBack?.Invoke();
        if (IsAlive) App.Tweens.Run(this, slide, 0, Seconds, at => slide = at);
    }
}
