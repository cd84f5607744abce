namespace CoreGame;

/// The story of one place: what it shows and what happens there, depending on how far the game has come.
public abstract class localScriptBase : Component
{
    protected gameBase _gamebase => gameBase.instance!;

    /// Runs once, when the scene has been entered.
    public virtual void executeLocalScript() { }

    /// Has the work done now and at every change of the day part.
    protected void RunEveryDayPart(Action check)
    {
        _gamebase.onDaytimeChangeDelegate += check;
        check();
    }

    /// Shows or hides a group of pieces that the scene file names.
    protected void Show(string group, bool shown)
    {
        if (Scene.Find($"/groups/{group}") is { } pieces) pieces.Active = shown;
        else Log.Warn($"scenes/{Scene.Name}.json: there is no group \"{group}\"");
    }

    /// Plays as soon as the scene is free.
    protected static void QueueCutscene(string name) =>
        PopUpManager.queuePopup(new cutsceneInstantiatePacket(name), runImmediately: true);
}
