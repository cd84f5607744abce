using System.Reflection;

namespace CoreGame;

/// <summary>A value of GameData that is saved in files, and its conversion to and from text.</summary>
public sealed class SavedValue
{
    private readonly SavedAttribute declaration;
    private readonly Type type;
    private readonly Func<object?> read;
    private readonly Action<object?> write;

    private SavedValue(MemberInfo member, SavedAttribute declaration)
    {
        Name = member.Name;
        this.declaration = declaration;
        if (member is FieldInfo field)
            (type, read, write) = (field.FieldType, () => field.GetValue(null), value => field.SetValue(null, value));
        else if (member is PropertyInfo property)
            (type, read, write) = (property.PropertyType, () => property.GetValue(null), value => property.SetValue(null, value));
        else throw new ArgumentException($"{member} holds no value");
    }

    public string Name { get; }
    public string Key => declaration.Key;
    public SaveKind Kind => declaration.Kind;

    /// <summary>The value as a text. Preferences can only hold numbers, so a bool becomes 1 or 0.</summary>
    public string ToText() =>
        Kind == SaveKind.Preference && read() is bool on ? on ? "1" : "0" : ValueText.Write(read(), declaration.AsRecords);

    /// <summary>False for a text that is no such value; the variable then stays as it is.</summary>
    public bool FromText(string text)
    {
        if (!ValueText.TryRead(text, type, read(), declaration.AsRecords, out var value)) return false;
        write(value);
        return true;
    }

    /// <summary>Called for a file that does not have the key yet. Unless a value is declared for that case, the value of a new game
    /// stays.</summary>
    public void FromNothing()
    {
        if (declaration.Missing is { } missing) write(missing);
    }

    public void KeepInBounds()
    {
        switch (read())
        {
            case int number:
                write(Bounded(number));
                break;
            case int[] table:
                for (var i = 0; i < table.Length; i++) table[i] = Bounded(table[i]);
                break;
            case int[,] grid:
                for (var row = 0; row < grid.GetLength(0); row++)
                for (var column = 0; column < grid.GetLength(1); column++) grid[row, column] = Bounded(grid[row, column]);
                break;
        }
    }

    private int Bounded(int number) => Math.Clamp(number, declaration.Least, declaration.Most);

    internal static IEnumerable<SavedValue> In(Type store) =>
        from member in store.GetMembers(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly)
        from declaration in member.GetCustomAttributes<SavedAttribute>()
        select new SavedValue(member, declaration);
}
