/*
 * Reads and writes public static fields and properties of GameData through reflection. Get and Set
 * both let Find split the name into a member and an optional index. Get then turns the value into
 * text, and Set converts text to the type of the member or of the list's element.
 */
using System.ComponentModel;
using System.Globalization;
using System.Reflection;
using CoreGame;

namespace Tirovan.Tools;

/// <summary>Fields of the game's state by name, or one place of a list: "money", "BACKPACK[2]".</summary>
internal static class StateField
{
    public static string Get(string name)
    {
        var (member, index) = Find(name);
        var value = Read(member);
        if (index is { } i) value = ((System.Collections.IList)value!)[i];
        // A string is itself enumerable, so it is excluded here, or it would come out as single
        // letters with commas.
        return value is System.Collections.IEnumerable list and not string
            ? string.Join(", ", list.Cast<object?>())
            : Convert.ToString(value, CultureInfo.InvariantCulture) ?? "nothing";
    }

    public static void Set(string name, string text)
    {
        var (member, index) = Find(name);
        if (index is { } i && Read(member) is System.Collections.IList list)
        {
            // The type comes from the value now in that place, so the place must not be null.
            var value = Parse(text, list[i]!.GetType());
            // A field's list is changed in place, but a property needs the whole changed copy
            // handed to its setter.
            if (member is PropertyInfo property) property.SetValue(null, With(list, i, value));
            else list[i] = value;
        }
        else if (member is FieldInfo field) field.SetValue(null, Parse(text, field.FieldType));
        else ((PropertyInfo)member).SetValue(null, Parse(text, ((PropertyInfo)member).PropertyType));
    }

    /// <summary>A copy of the list with one changed value, since properties only return copies of their lists.</summary>
    private static Array With(System.Collections.IList list, int index, object? value)
    {
        var copy = Array.CreateInstance(list[index]!.GetType(), list.Count);
        list.CopyTo(copy, 0);
        copy.SetValue(value, index);
        return copy;
    }

    /// <summary>
    /// Uses the invariant culture, so "2.5" means the same on each machine. Text that does not fit
    /// the type throws.
    /// </summary>
    private static object? Parse(string text, Type type) => TypeDescriptor.GetConverter(type).ConvertFromInvariantString(text);
    private static object? Read(MemberInfo member) =>
        member is FieldInfo field ? field.GetValue(null) : ((PropertyInfo)member).GetValue(null);

    private static (MemberInfo Member, int? Index) Find(string name)
    {
        int? index = null;
        if (name.EndsWith(']'))
        {
            // In "BACKPACK[2]" the bracket is at 8, so the index is read from 9 up to the last
            // character, and the name is the first 8.
            index = int.Parse(name[(name.IndexOf('[', StringComparison.Ordinal) + 1)..^1], CultureInfo.InvariantCulture);
            name = name[..name.IndexOf('[', StringComparison.Ordinal)];
        }
        var members = typeof(GameData).GetMember(name, BindingFlags.Public | BindingFlags.Static | BindingFlags.IgnoreCase);
        return members.FirstOrDefault(m => m is FieldInfo or PropertyInfo) is { } found
            ? (found, index) : throw new CannotException($"the game state has no \"{name}\"");
    }
}
