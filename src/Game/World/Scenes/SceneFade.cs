namespace CoreGame;

public enum blackScreenPhase { none = -1, fadeIn, fadeOut }

/// <summary>Fades to black and back when the scene changes.</summary>
internal sealed class SceneFade(BlackOverlay black)
{
    // Mini-games are played again and again, so the fades before and after them are short
    private const float FadeSeconds = 1, BriskFadeSeconds = 0.3f;
    private bool isBrisk;
    private Action? atEnd;

    public blackScreenPhase Phase { get; private set; } = blackScreenPhase.none;

    /// <summary>Fades the scene in; `atEnd` runs when it is fully seen.</summary>
    public void Lift(bool isBrisk, Action atEnd) => (Phase, this.isBrisk, this.atEnd) = (blackScreenPhase.fadeIn, isBrisk, atEnd);

    /// <summary>Fades the scene out; then `atEnd` opens another one.</summary>
    public void Fall(bool isBrisk, Action atEnd) => (Phase, this.isBrisk, this.atEnd) = (blackScreenPhase.fadeOut, isBrisk, atEnd);

    /// <summary>Moves the fade on by one frame. Returns true while a fade is running.</summary>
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
