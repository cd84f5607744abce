/*
 * Forms a tree of named places, each holding components, and passes activity and destruction down
 * through it. A place counts as active only while it and all its ancestors are switched on and
 * alive, which is worked out anew on each request. Switching one tells its components and those of
 * its switched-on descendants. Destroying one ends the children before its own components, then
 * takes it out of its parent.
 */
using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A thing in a scene: a name, a place and the components that make it what it is.</summary>
public sealed class Entity : ILiving
{
    private readonly List<Component> components = [];
    private readonly List<Entity> children = [];
    private bool active = true;

    internal Entity(Scene scene, string name, Entity? parent)
    {
        (Scene, Name, Parent) = (scene, name, parent);
        parent?.children.Add(this);
        scene.Join(this);
    }

    public Scene Scene { get; }
    public string Name { get; set; }
    public string Tag { get; set; } = "";
    public Entity? Parent { get; }
    public IReadOnlyList<Entity> Children => children;
    public IReadOnlyList<Component> Components => components;
    /// <summary>Relative to the parent.</summary>
    public Vector2 Position { get; set; }
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            // Under an inactive parent the effective state does not change, so nobody is told.
            if (Parent?.ActiveInScene ?? true) TellActive();
        }
    }

    public bool IsAlive { get; private set; } = true;

    public bool ActiveInScene => IsAlive && Active && (Parent?.ActiveInScene ?? true);

    public Vector2 WorldPosition
    {
        get => Parent == null ? Position : Parent.WorldPosition + Position;
        // Places only add up, without turning or scaling: under a parent at (3, 1), a world place
        // of (5, 1) is stored as (2, 0).
        set => Position = Parent == null ? value : value - Parent.WorldPosition;
    }

    public T Add<T>(T component) where T : Component
    {
        // The component is listed before Join calls Created, so Created can already find it
        // through Get.
        components.Add(component);
        component.Join(this);
        return component;
    }

    /// <summary>The first component of this type, or null. This is called in every frame, so it allocates nothing.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    public Entity? Child(string name) => children.Find(c => c.IsAlive && c.Is(name));

    public void Destroy()
    {
        if (!IsAlive) return;
        // Set first, so that a second call from within Ended returns at once and the components
        // already see an inactive entity.
        IsAlive = false;
        // Each child removes itself from the list while it is destroyed, hence the copy.
        foreach (var child in children.ToArray())
            child.Destroy();
        foreach (var component in components.ToArray())
            component.End();
        Parent?.children.Remove(this);
    }

    private void TellActive()
    {
        foreach (var component in components.ToArray())
            component.ActiveChanged();
        foreach (var child in children.ToArray())
            if (child.Active) child.TellActive();
    }

    internal bool Is(string name) => Name.Equals(name, StringComparison.OrdinalIgnoreCase);
    /// <summary>
    /// Only takes the component off the list; Component.Destroy ends it afterwards.
    /// </summary>
    internal void Leave(Component component) => components.Remove(component);

    public override string ToString() => Parent == null ? "/" + Name : $"{Parent}/{Name}";
}
