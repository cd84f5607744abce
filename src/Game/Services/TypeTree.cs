namespace CoreGame;

/// <summary>Arranges classes by what they derive from, to find those from which no other class derives.</summary>
public sealed class TypeTree<T>
{
    private readonly Node _root = new(typeof(T), null);

    public void Add(Type type) => _root.TryAdd(type);

    /// <summary>The classes from which no other class derives: depth first, in the order in which they were added.</summary>
    public List<Type> GetLeaf() => [.. _root.CollectLeaf()];

    private sealed class Node(Type _type, Node? _parent)
    {
        private readonly List<Node> _children = [];

        public bool TryAdd(Type type)
        {
            if (type.IsSubclassOf(_type))
            {
                if (!_children.Any(child => child.TryAdd(type))) _children.Add(new(type, this));
                return true;
            }
            if (_parent == null || !_type.IsSubclassOf(type)) return false;
            var between = new Node(type, _parent) { _children = { this } };
            _parent._children.Remove(this);
            _parent._children.Add(between);
            _parent = between;
            return true;
        }

        public IEnumerable<Type> CollectLeaf() => _children.Count == 0 ? [_type] : _children.SelectMany(child => child.CollectLeaf());
    }
}
