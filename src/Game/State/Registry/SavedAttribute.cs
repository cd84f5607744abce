namespace CoreGame;

public enum SaveKind
{
    /// Kept in the player's slot.
    Slot,
    /// Kept in the slot too, but a day that has just ended does not bring it back.
    Today,
    /// Kept in every slot and common to all of them.
    Global,
    /// Kept in the preferences, outside all slots.
    Preference,
}

/// Marks a variable of GameData that outlives the running game, with the key that files know it by.
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property, AllowMultiple = true)]
public sealed class SavedAttribute(string key, SaveKind kind = SaveKind.Slot) : Attribute
{
    public string Key => key;
    public SaveKind Kind => kind;
    /// What the game can bear, for a number or each number of a table. Files can be old, and players curious.
    public int Least { get; init; } = int.MinValue;
    public int Most { get; init; } = int.MaxValue;
    /// What a file without the key means, where that is not the value of a new game.
    public object? Missing { get; init; }
    /// Kept in the form of a record list, although it is a plain list.
    public bool AsRecords { get; init; }
}

/// Marks a variable that belongs to the program or to all games together: a new game leaves it alone.
[AttributeUsage(AttributeTargets.Field)]
public sealed class LastingAttribute : Attribute;
