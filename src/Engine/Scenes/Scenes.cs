namespace Tirovan.Engine;

/// <summary>Knows the open scene. A change happens at the end of the frame in which it was asked for; the last request wins.</summary>
public sealed class Scenes
{
    private string? wanted;

    public Scene? Current { get; private set; }
    /// <summary>Builds a scene by name; set by the game. It may throw: the old scene then stays open.</summary>
    public Func<string, Scene> Build { get; set; } = name => new(name);
    public event Action<Scene>? Changed;
    /// <summary>Called when the scene of this name could not be built, or cannot go on.</summary>
    public event Action<string>? Failed;

    public void Load(string name) => wanted = name;

    public bool IsLoading => wanted != null;

    internal void GiveUp(Scene scene) => Failed?.Invoke(scene.Name);

    internal void Close()
    {
        Current?.Close();
        Current = null;
    }

    internal void ChangeIfAsked()
    {
        if (wanted is not { } name) return;
        wanted = null;
        Scene next;
        try
        {
            next = Build(name);
        }
        catch (Exception e)
        {
            Log.Error($"Scene \"{name}\" cannot be opened", e);
            Failed?.Invoke(name);
            return;
        }
        Close();
        Current = next;
        App.Input.Second.Change();
        Changed?.Invoke(next);
    }
}
