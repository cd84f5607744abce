using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A behaviour of an entity.
/// Life: Created, Start before the first frame, then FixedStep, Frame and LateFrame, at last Ended.</summary>
public abstract class Component : ILiving
{
    private CancellationTokenSource? alive;
    private Entity? entity;

    public Entity Entity => entity ?? throw new InvalidOperationException($"{GetType().Name} belongs to no entity yet");
    public Scene Scene => Entity.Scene;
    public bool Enabled { get; set; } = true;
    public bool IsAlive { get; private set; } = true;
    public bool HasStarted { get; private set; }
    public bool IsActive => IsAlive && Enabled && Entity.ActiveInScene;

    public Vector2 Position
    {
        get => Entity.WorldPosition;
        set => Entity.WorldPosition = value;
    }

    /// <summary>Cancelled when the component ends.</summary>
    public CancellationToken Alive => (alive ??= IsAlive ? new() : Ended(new())).Token;

    /// <summary>Starts work that ends with this component.</summary>
    public void Run(Func<CancellationToken, Task> work) => Wait.Run(() => work(Alive));

    /// <summary>True when the scene cannot go on after this component has failed.</summary>
    protected internal virtual bool IsVital => false;

    public virtual void Created() { }
    public virtual void Start() { }
    public virtual void FixedStep() { }
    public virtual void Frame() { }
    public virtual void LateFrame() { }
    /// <summary>Called when the entity, or one above it, was switched on or off.</summary>
    public virtual void ActiveChanged() { }
    protected virtual void Ended() { }

    public void Destroy()
    {
        Entity.Leave(this);
        End();
    }

    internal void Join(Entity owner)
    {
        entity = owner;
        owner.Scene.Join(this);
        Created();
    }

    internal void Begin()
    {
        HasStarted = true;
        Start();
    }

    internal void End()
    {
        if (!IsAlive) return;
        IsAlive = false;
        alive?.Cancel();
        App.Tweens.Cancel(this);
        Ended();
    }

    private static CancellationTokenSource Ended(CancellationTokenSource source)
    {
        source.Cancel();
        return source;
    }
}
