namespace CoreGame;

public enum blackScreenPhase { none = -1, fadeIn, fadeOut }

/// <summary>The black in which one scene goes over into the next.</summary>
internal sealed class SceneFade(BlackOverlay black)
{
    // Mini-games are played again and again, so nobody waits long before and after them
    private const float FadeSeconds = 1, BriskFadeSeconds = 0.3f;
    private bool isBrisk;
    private Action? atEnd;

    public blackScreenPhase Phase { get; private set; } = blackScreenPhase.none;

    /// <summary>The player sees the scene; `atEnd` runs when nothing hides it any more.</summary>
    public void Lift(bool isBrisk, Action atEnd) => (Phase, this.isBrisk, this.atEnd) = (blackScreenPhase.fadeIn, isBrisk, atEnd);

    /// <summary>The scene disappears, and `atEnd` opens another one.</summary>
    public void Fall(bool isBrisk, Action atEnd) => (Phase, this.isBrisk, this.atEnd) = (blackScreenPhase.fadeOut, isBrisk, atEnd);

    /// <summary>True while a fade has the scene for itself.</summary>
    public bool Run()
    {
        if (Phase == blackScreenPhase.none) return false;
        var step = App.Time.Delta / (isBrisk ? BriskFadeSeconds : FadeSeconds);
        var isLifting = Phase == blackScreenPhase.fadeIn;
        black.Darkness += isLifting ? -step : step;
        if (isLifting ? black.Darkness > 0 : black.Darkness < 1) return true;
        if (isLifting) Phase = blackScreenPhase.none;
        atEnd!();
        return true;
    }
}
