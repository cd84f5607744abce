namespace CoreGame;

/// <summary>The story of one place: what it shows and what happens there, depending on how far the game has come.</summary>
public abstract class localScriptBase : Component
{
    protected gameBase _gamebase => gameBase.instance!;
    protected virtual SceneFile File => Scene.First<SceneLayout>()!.File;
    protected static bool IsDark => GameData.daypart is dayPart.night or dayPart.midnight;

    /// <summary>Runs once, when the scene has been entered.</summary>
    public virtual void executeLocalScript() { }

    /// <summary>Does what a cutscene needs from this place, while it plays or just after it.</summary>
    public virtual void Help(SpecialCutsceneActionEnum action) { }

    /// <summary>The cutscene in which the wife tries clothes on, without her name; null where she cannot.</summary>
    public virtual string? Fitting => null;

    /// <summary>Runs `check` now and at every change of the day part.</summary>
    protected void RunEveryDayPart(Action check)
    {
        _gamebase.onDaytimeChangeDelegate += check;
        check();
    }

    /// <summary>Shows or hides a group of pieces that the scene file names.
    /// The ground that they take is free while they are away.</summary>
    protected void Show(string group, bool shown) => Named("groups", group)?.Active = shown;

    /// <summary>Shows or hides one object with its drawing.</summary>
    protected void ShowThing(string name, bool shown) => Named("objects", name)?.Active = shown;

    /// <summary>Replaces the drawing of a named object by another one, in other colours when `swap` is given.</summary>
    protected void Exchange(string name, string piece, string? swap = null)
    {
        var line = SceneLine.All(File.Put).First(line => line.Option("name") == name);
        Named("objects", name)?.Dress($"{piece}{line.Text[line.Piece.Length..]}{(swap == null ? "" : $" swap={swap}")}");
    }

    protected T Thing<T>(string name) where T : Component => Named("objects", name)!.Get<T>()!;

    /// <summary>Hides the display and stops the clock, so that the story has the scene for itself.</summary>
    protected void Lock()
    {
        // The talk of a running story stays open
        if (!_gamebase.cutSceneIsRunning) _gamebase._popupmanager.CloseCurrentPopup(true);
        _gamebase.isDisableUI = true;
    }

    /// <summary>Locks all doors, and the boards that offer work.</summary>
    protected void LockDoors()
    {
        foreach (var door in Scene.All<interactiveObject>().Where(thing => thing is enterBuilding or PopupCaller { LeadsTo: not null }))
            door.SetActive(false);
    }

    protected void HideRubbish()
    {
        foreach (var spot in File.Rubbish.Keys) ShowThing(spot, false);
    }

    protected void SendAway(string person) => Scene.Find($"/characters/{person}")?.Destroy();

    /// <summary>Sends the player home, as when he comes to a feast that is over.</summary>
    protected void GoHome() => _gamebase.instantlyGoToScene(gameBase.HomeScene);

    protected static void Dismount()
    {
        PetSystem.LeaveHorse();
        (GameData.currentVehicle, GameData.usingVehicle) = (0, false);
    }

    /// <summary>Puts a cutscene into the queue. It plays as soon as the scene is free.</summary>
    protected static void QueueCutscene(string name) =>
        PopUpManager.queuePopup(new cutsceneInstantiatePacket(name), runImmediately: true);

    protected static bool Seen(cutsceneTitleEnum title) => GameData.HasSeen(title);

    private Entity? Named(string kind, string name)
    {
        var found = Scene.Find($"/{kind}/{name}");
        if (found == null) Log.Warn($"{File.Path}: there is no \"{name}\" among the {kind}");
        return found;
    }
}
