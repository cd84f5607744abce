using System.Reflection;

namespace CoreGame;

/// <summary>Says by which names a popup is opened.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class PopupAttribute(popupName name) : Attribute
{
    public popupName Name => name;
    /// <summary>While she is missing, he has other things to think of.</summary>
    public bool NeedsWife { get; init; }
}

/// <summary>Every popup of the game by its name.</summary>
public static class PopupTemplates
{
    private static readonly Dictionary<popupName, Type> types = Find();

    public static IEnumerable<popupName> Names => types.Keys;

    public static bool Has(popupName name) => types.ContainsKey(name);

    public static bool NeedsWife(popupName name) =>
        types.GetValueOrDefault(name)?.GetCustomAttributes<PopupAttribute>().Any(popup => popup.NeedsWife) == true;

    public static bool Is<T>(popupName name) => types.TryGetValue(name, out var type) && type.IsAssignableTo(typeof(T));

    /// <summary>Nothing for a name without a popup, or for one that cannot be made.</summary>
    public static menuBase? Create(popupName name)
    {
        if (!types.TryGetValue(name, out var type)) return null;
        try
        {
            var popup = (menuBase)Activator.CreateInstance(type)!;
            popup.Name = name.ToString();
            return popup;
        }
        catch (TargetInvocationException e)
        {
            Log.Error($"{name} cannot be shown", e.InnerException);
            return null;
        }
    }

    private static Dictionary<popupName, Type> Find()
    {
        var found = new Dictionary<popupName, Type>();
        foreach (var type in typeof(menuBase).Assembly.GetTypes())
        foreach (var popup in type.GetCustomAttributes<PopupAttribute>(inherit: false))
            if (!found.TryAdd(popup.Name, type)) Log.Error($"{popup.Name} is both {found[popup.Name].Name} and {type.Name}");
        return found;
    }
}
