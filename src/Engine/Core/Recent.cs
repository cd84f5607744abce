using System.Diagnostics.CodeAnalysis;

namespace Tirovan.Engine;

/// <summary>Keeps values for later use, and forgets those that were not used lately. It can be used on any thread.</summary>
public sealed class Recent<TKey, TValue>(int most) where TKey : notnull where TValue : class
{
    private readonly Lock gate = new();
    // When `young` is full it becomes `old`, and the former `old` is forgotten; a value that is used moves back to `young`
    private Dictionary<TKey, TValue> young = [], old = [];

    public bool TryGet(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        lock (gate)
        {
            if (young.TryGetValue(key, out value)) return true;
            if (!old.Remove(key, out value)) return false;
            Add(key, value);
            return true;
        }
    }

    /// <summary>Keeps the value that was there first, and returns it.</summary>
    public TValue Keep(TKey key, TValue value)
    {
        lock (gate)
        {
            if (TryGet(key, out var first)) return first;
            Add(key, value);
            return value;
        }
    }

    public TValue? Remove(TKey key)
    {
        lock (gate) return young.Remove(key, out var value) || old.Remove(key, out value) ? value : null;
    }

    public void Clear()
    {
        lock (gate) (young, old) = ([], []);
    }

    /// <summary>Forgets all values that were not used since the last call.</summary>
    public void ForgetUnused()
    {
        lock (gate) (young, old) = ([], young);
    }

    private void Add(TKey key, TValue value)
    {
        if (young.Count >= most) ForgetUnused();
        young[key] = value;
    }
}
