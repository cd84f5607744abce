namespace CoreGame;

/// <summary>Lists as one line of the log.</summary>
public static class debugHelper
{
    public static string displayArray<T>(T[]? _array) => Show(_array);
    public static string displayList<T>(List<T>? _list) => Show(_list);

    private static string Show<T>(IEnumerable<T>? items) => items is null ? "null" : $"{{ {string.Join(", ", items)} }}";
}
