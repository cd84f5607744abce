namespace CoreGame;

public enum SaveKind
{
    /// <summary>Kept in the player's slot.</summary>
    Slot,
    /// <summary>Kept in the slot, too, but not restored when the saved day has just ended.</summary>
    Today,
    /// <summary>Kept in every slot and common to all of them.</summary>
    Global,
    /// <summary>Kept in the preferences, outside all slots.</summary>
    Preference,
}

/// <summary>Marks a variable of GameData that outlives the running game, with the key that files know it by.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property, AllowMultiple = true)]
public sealed class SavedAttribute(string key, SaveKind kind = SaveKind.Slot) : Attribute
{
    public string Key => key;
    public SaveKind Kind => kind;
    /// <summary>The smallest and the largest value that the game can handle, also for each number of a table. Values from files are kept
    /// within them, so a variable that can be -1 has to declare that.</summary>
    public int Least { get; init; }
    public int Most { get; init; } = int.MaxValue;
    /// <summary>The value for a file without the key, when it is not the value of a new game.</summary>
    public object? Missing { get; init; }
    /// <summary>True for a plain list that is kept in the form of a record list.</summary>
    public bool AsRecords { get; init; }
}

/// <summary>Marks a variable that belongs to the program or to all games together: a new game leaves it alone.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LastingAttribute : Attribute;
