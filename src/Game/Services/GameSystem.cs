namespace CoreGame;

/// A service that lives as long as the program and is told about the phases of the run. Systems override the hooks they need.
public abstract class GameSystem
{
    /// Systems with a lower order go first; the user system is always ahead of them.
    public virtual int Order => 999;

    public virtual Task Initialize() => OnInitialize();
    protected virtual Task OnInitialize() => Task.CompletedTask;
    public virtual Task PostInitialize() => Task.CompletedTask;
    public virtual Task StartSession() => Task.CompletedTask;
    public virtual Task PostStartSession() => Task.CompletedTask;
    public virtual Task EndSession() => Task.CompletedTask;

    /// A running game has been made and is going to be repaired.
    public virtual void GameStarted() { }
    /// The player gets up from a night's sleep, which is not reckoned up yet.
    public virtual void GotUp() { }
    /// The night before the scene that is being entered is to be reckoned up.
    public virtual void NightEnded() { }
    /// The player has entered a place where he may live.
    public virtual void CameHome() { }
    /// At every start of a game and every morning.
    public virtual void DayBegan() { }
    public virtual void EveningBegan() { }
    /// The running game lies in a slot.
    public virtual void GameSaved() { }

    public virtual void Destroy() { }
}
