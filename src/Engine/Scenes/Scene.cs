using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A place with everything in it: entities in the world, and the interface in front of them.</summary>
public sealed class Scene(string name)
{
    private readonly List<Component> components = [];
    private readonly List<Entity> entities = [];
    private readonly CancellationTokenSource closed = new();

    public string Name { get; } = name;
    public Camera Camera { get; } = new();
    public WorldView View { get; } = new();
    public Interface Interface { get; } = new();
    /// <summary>Where people can walk; null when they can walk everywhere.</summary>
    public PathGrid? Paths { get; set; }
    /// <summary>True when time stands still while another program has the focus.</summary>
    public bool RestsUnwatched { get; set; }
    /// <summary>Time stands still as long as this widget exists.</summary>
    public Widget? Interruption { get; set; }
    internal bool Rests => Interruption is { IsAlive: true } || RestsUnwatched && !App.HasFocus;
    public bool IsClosed => closed.IsCancellationRequested;
    /// <summary>False after a vital component has failed.</summary>
    public bool CanGoOn { get; private set; } = true;
    /// <summary>Cancelled when the scene closes.</summary>
    public CancellationToken Open => closed.Token;
    public IReadOnlyList<Entity> Entities => entities;
    public IReadOnlyList<Component> Components => components;

    /// <summary>A press that no widget took, in world coordinates.</summary>
    public event Action<Vector2>? Pressed;

    public Entity Add(string name, Vector2 position = default, string tag = "", Entity? parent = null) =>
        new(this, name, parent) { Position = position, Tag = tag };

    /// <summary>By path from the top ("/objects/well") or, without a slash,
    /// by the name of any entity. Letter case does not matter.</summary>
    public Entity? Find(string path)
    {
        if (!path.StartsWith('/'))
            return entities.Find(e => e.IsAlive && e.Is(path));
        Entity? found = null;
        foreach (var part in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            var parent = found;
            found = entities.Find(e => e.IsAlive && e.Parent == parent && e.Is(part));
            if (found == null) return null;
        }
        return found;
    }

    public IEnumerable<Entity> WithTag(string tag) => entities.Where(e => e.IsAlive && e.Tag == tag);
    public IEnumerable<T> All<T>() where T : class => components.Where(c => c.IsAlive).OfType<T>();
    public T? First<T>() where T : class => All<T>().FirstOrDefault();

    internal void Join(Entity entity) => entities.Add(entity);

    internal void Join(Component component)
    {
        components.Add(component);
        if (component is Visual visual) View.Add(visual);
    }

    internal void FixedStep()
    {
        Each(static c => c.FixedStep());
        Triggers.Check(this);
    }

    internal void Frame()
    {
        Each(static c => c.Frame());
        Each(static c => c.LateFrame());
        Camera.Follow();
        // Last, so that widgets in front of things in the world move together with them
        Interface.Frame();
        Sweep();
    }

    internal void Draw(Painter painter)
    {
        if (!Interface.Veil.HidesWorld && View.Visible) View.Draw(painter, Camera);
        Interface.Draw(painter);
    }

    internal void PointerPress(Vector2 at)
    {
        if (!Interface.PointerPress(at)) Log.Try(() => Pressed?.Invoke(Camera.ToWorld(at)), $"A press in {Name} does nothing");
    }

    internal void Close()
    {
        closed.Cancel();
        foreach (var component in components.ToArray())
            component.End();
        Interface.Close();
        View.Close();
    }

    /// <summary>Lets every active component have its turn, and starts it before its first one. A component that fails is switched off,
    /// and the others go on, unless it is vital.</summary>
    private void Each(Action<Component> turn)
    {
        for (var i = 0; i < components.Count && !App.Scenes.IsLoading; i++)
        {
            var component = components[i];
            if (!component.IsActive) continue;
            try
            {
                if (!component.HasStarted) component.Begin();
                if (component.IsActive) turn(component);
            }
            catch (Exception e)
            {
                Log.Error($"{component.Entity} loses its {component.GetType().Name}", e);
                component.Enabled = false;
                if (!component.IsVital || !CanGoOn) continue;
                CanGoOn = false;
                App.Scenes.GiveUp(this);
            }
        }
    }

    private void Sweep()
    {
        components.RemoveAll(static c => !c.IsAlive);
        entities.RemoveAll(static e => !e.IsAlive);
    }
}
