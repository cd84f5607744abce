namespace CoreGame;

/// <summary>Classes by their descent from one class, to find those from which nothing derives.</summary>
public sealed class TypeTree<T>
{
    private readonly Node _root = new(typeof(T), null);

    public void Add(Type type) => _root.TryAdd(type);

    /// <summary>Depth first, in the order of adding.</summary>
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
