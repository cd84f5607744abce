namespace CoreGame;

/// <summary>A service that lives as long as the program and is told about the phases of the run.
/// Systems override the hooks they need.</summary>
public abstract class GameSystem
{
    /// <summary>Systems with a lower order go first; the user system is always ahead of them.</summary>
    public virtual int Order => 999;

    public virtual Task Initialize() => OnInitialize();
    protected virtual Task OnInitialize() => Task.CompletedTask;
    public virtual Task PostInitialize() => Task.CompletedTask;
    public virtual Task StartSession() => Task.CompletedTask;
    public virtual Task PostStartSession() => Task.CompletedTask;
    public virtual Task EndSession() => Task.CompletedTask;

    /// <summary>A running game has been made and is going to be repaired.</summary>
    public virtual void GameStarted() { }
    /// <summary>The player gets up from a night's sleep, which is not reckoned up yet.</summary>
    public virtual void GotUp() { }
    /// <summary>The night before the scene that is being entered is to be reckoned up.</summary>
    public virtual void NightEnded() { }
    /// <summary>The player has entered a place where he may live.</summary>
    public virtual void CameHome() { }
    /// <summary>At every start of a game and every morning.</summary>
    public virtual void DayBegan() { }
    /// <summary>At nightfall, and again in every scene that the player enters before midnight.</summary>
    public virtual void EveningBegan() { }
    /// <summary>The running game lies in a slot.</summary>
    public virtual void GameSaved() { }

    public virtual void Destroy() { }
}
