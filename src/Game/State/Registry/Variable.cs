using System.Collections;
using System.Reflection;

namespace CoreGame;

/// <summary>A variable of GameData or QuestManager with the value it has in a new game.</summary>
internal sealed class Variable
{
    private readonly FieldInfo info;
    private readonly object? initial;

    private Variable(FieldInfo info) => (this.info, initial) = (info, Copy(info.GetValue(null)));

    public void Reset() => info.SetValue(null, Copy(initial));

    /// <summary>All variables that a new game has to reset. Must be called while they still have their first values.</summary>
    internal static Variable[] In(Type store) =>
    [
        .. store.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => !field.IsInitOnly && !field.IsLiteral && !field.IsDefined(typeof(LastingAttribute)))
            .Select(field => new Variable(field)),
    ];

    /// <summary>Lists and tables are copied, so that changes to the live ones do not reach the value kept here.</summary>
    private static object? Copy(object? value) => value switch
    {
        Array array => array.Clone(),
        IList or IDictionary => Activator.CreateInstance(value.GetType(), value),
        _ => value,
    };
}
