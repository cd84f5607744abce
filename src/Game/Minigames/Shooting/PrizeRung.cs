/*
 * A button for one prize that moves from locked to ready to taken. It starts disabled and grey;
 * Unlock enables it and restores its colours, and Tick disables it again, fades the icon and shows
 * the tick. Enabled therefore separates the ready state from the other two, and the painting
 * methods read it for the lit slot and the stars.
 */
namespace CoreGame;

/// <summary>One prize on the ladder: grey until it is won, then to be taken, and ticked when it has been.</summary>
public sealed class PrizeRung : Button
{
    private const float Side = 156, UnlockSeconds = 0.7f, TickSeconds = 0.5f;
    private static readonly Color locked = new(0x80, 0x80, 0x80, 0xB0);
    private readonly Image icon, tick;

    public PrizeRung(MiniGameRewardItem prize, string name, Action taken)
    {
        (Name, Size, Enabled) = (name, new(Side), false);
        icon = Add(new Image(prize.Picture) { Size = new(Side * 0.72f), Tint = locked });
        Add(new CountTag(prize.Count, new(Side / 2 - 4, -Side / 2)));
        tick = Add(new Image(Icons.Get("tick")) { Name = "taken", Size = new(Side * 0.6f), Visible = false });
        Clicked += taken;
    }

    /// <summary>Makes the prize ready to be taken: its colours come back with a bounce.</summary>
    public void Unlock(bool atOnce = false)
    {
        // A second call changes nothing, so the sound and the bounce are not repeated.
        if (Enabled) return;
        Enabled = true;
        if (atOnce)
        {
            // For a prize won earlier the final look is set directly, without sound or movement.
            icon.Tint = Color.White;
            return;
        }
        soundLibrary.playSound(soundEnum.popUp);
        App.Tweens.Run(icon, 0, 1, UnlockSeconds, share => icon.Tint = locked.Mix(Color.White, Math.Clamp(share, 0, 1)), Ease.OutBounce);
        App.Tweens.Run(this, 1.25f, 1, UnlockSeconds, scale => Scale = scale, Ease.OutBounce);
    }

    /// <summary>
    /// Sets the whole look itself, so it also works on a rung that was never unlocked, as when a
    /// popup opens on a prize already taken.
    /// </summary>
    public void Tick(bool atOnce = false)
    {
        (Enabled, icon.Tint, icon.Opacity, tick.Visible) = (false, Color.White, 0.5f, true);
        if (!atOnce) App.Tweens.Run(tick, 0, 1, TickSeconds, scale => tick.Scale = scale, Ease.OutElastic);
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Slot(Size, lit: Enabled), ContentOffset);
        if (Enabled && IsHovered) painter.Fill(Box.Grow(-4), Style.White.Fade(0.3f), 16);
    }

    protected override void PaintOver(Painter painter)
    {
        if (!Enabled) return;
        for (var i = 0; i < 3; i++)
        {
            // Each star lives for about 1.4 seconds and starts over. The shift of 0.37 keeps them
            // apart: at time zero their ages are 0, 0.37 and 0.74.
            var age = (float)((App.Time.Seconds * 0.7 + i * 0.37) % 1);
            Sparkles.Star(painter, new((i - 1) * 60, 58 - i % 2 * 90), 22, age);
        }
    }
}
