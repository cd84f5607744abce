namespace Tirovan.Engine;

/// <summary>Values that change smoothly. A tween ends with its owner, when it is done or when it is cancelled.</summary>
public sealed class Tweens
{
    private readonly List<Tween> running = [];

    public Tween Run(object owner, float from, float to, float seconds, Action<float> set, Func<float, float>? ease = null)
    {
        var tween = new Tween(owner, from, to, seconds, set, ease ?? Ease.OutQuad);
        running.Add(tween);
        tween.Apply(0);
        return tween;
    }

    public void Cancel(object owner)
    {
        foreach (var tween in running)
            if (ReferenceEquals(tween.Owner, owner)) tween.Cancel();
    }

    public void CancelAll()
    {
        foreach (var tween in running)
            tween.Cancel();
    }

    internal void Update(float delta)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            try
            {
                running[i].Update(delta);
            }
            catch (Exception e)
            {
                Log.Error($"{running[i].Owner} stops moving", e);
                running[i].Cancel();
            }
        }
        if (count > 0) running.RemoveAll(static tween => tween.Ended);
    }
}

public sealed class Tween
{
    private readonly float from, to, seconds;
    private readonly Action<float> set;
    private readonly Func<float, float> ease;
    private Action? then;
    private float passed;

    internal Tween(object owner, float from, float to, float seconds, Action<float> set, Func<float, float> ease) =>
        (Owner, this.from, this.to, this.seconds, this.set, this.ease) = (owner, from, to, seconds, set, ease);

    public object Owner { get; }
    public bool Ended { get; private set; }
    public bool Paused { get; set; }
    /// <summary>How often the tween starts again after its first run; -1 for ever.</summary>
    public int Repeat { get; set; }
    /// <summary>Every second run goes backwards.</summary>
    public bool PingPong { get; set; }

    /// <summary>Adds an action that is called when the tween has run to its end, but not when it is cancelled.</summary>
    public Tween Then(Action next)
    {
        then += next;
        return this;
    }

    public void Cancel() => Ended = true;

    internal void Update(float delta)
    {
        if (Ended || Paused) return;
        if (Owner is ILiving { IsAlive: false })
        {
            Cancel();
            return;
        }
        passed += delta;
        var run = seconds <= 0 ? 1 : passed / seconds;
        if (run < 1 || Repeat < 0 || run < Repeat + 1)
        {
            var turn = (int)run;
            var share = run - turn;
            Apply(PingPong && turn % 2 == 1 ? 1 - share : share);
            return;
        }
        Apply(PingPong && Repeat % 2 == 1 ? 0 : 1);
        Ended = true;
        then?.Invoke();
    }

    internal void Apply(float share) => set(from + (to - from) * ease(share));
}

/// <summary>Something whose tweens and waits end with it.</summary>
public interface ILiving
{
    bool IsAlive { get; }
}
