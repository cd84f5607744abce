namespace CoreGame;

/// <summary>The state of the running game. Every variable is declared once, with its value in a new game and, when it is kept,
/// with its key in files; starting anew, saving and loading all go by these declarations.</summary>
public static partial class GameData
{
    private static readonly Variable[] variables;

    /// <summary>Everything that is kept, in slots and preferences.</summary>
    public static IReadOnlyList<SavedValue> All { get; }

    // Runs after all first values are set, and before anybody can change one.
    static GameData()
    {
        variables = Variable.In(typeof(GameData));
        All = [.. SavedValue.In(typeof(GameData))];
    }

    /// <summary>Resets everything that a game can change.</summary>
    public static void Reset()
    {
        foreach (var variable in variables)
            variable.Reset();
        PLAYER_LOGS = new();
    }
}
