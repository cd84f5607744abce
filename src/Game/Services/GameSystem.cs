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

    /// <summary>Called when a game has been started or loaded, before it is repaired.</summary>
    public virtual void GameStarted() { }
    /// <summary>Called when the player gets up after a night's sleep, before `NightEnded`.</summary>
    public virtual void GotUp() { }
    /// <summary>Called after a night, when the player enters the next scene and the results of the night are due.</summary>
    public virtual void NightEnded() { }
    /// <summary>Called when the player has entered a place where he may live.</summary>
    public virtual void CameHome() { }
    /// <summary>Called at every start of a game and every morning.</summary>
    public virtual void DayBegan() { }
    /// <summary>Called at nightfall, and again in every scene that the player enters before midnight.</summary>
    public virtual void EveningBegan() { }
    /// <summary>Called when the running game has been saved in a slot.</summary>
    public virtual void GameSaved() { }

    public virtual void Destroy() { }
}
