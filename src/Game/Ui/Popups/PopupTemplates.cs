using System.Reflection;

namespace CoreGame;

/// <summary>Says by which names a popup is opened.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class PopupAttribute(popupName name) : Attribute
{
    public popupName Name => name;
    /// <summary>The text key for the sign over a thing that opens this popup; null for the name of the thing.</summary>
    public string? Caption { get; init; }
    /// <summary>True when the popup stays locked while the wife is kidnapped.</summary>
    public bool NeedsWife { get; init; }
}

/// <summary>Every popup of the game by its name.</summary>
public static class PopupTemplates
{
    private static readonly Dictionary<popupName, (Type Type, PopupAttribute Popup)> all = Read();

    public static IEnumerable<popupName> Names => all.Keys;

    public static bool Has(popupName name) => all.ContainsKey(name);
    public static PopupAttribute? Find(popupName name) => all.GetValueOrDefault(name).Popup;
    public static bool Is<T>(popupName name) => all.TryGetValue(name, out var found) && found.Type.IsAssignableTo(typeof(T));

    /// <summary>Creates a popup; null for a name without a popup, or when the popup cannot be made.</summary>
    public static menuBase? Create(popupName name)
    {
        if (!all.TryGetValue(name, out var found)) return null;
        try
        {
            var popup = (menuBase)Activator.CreateInstance(found.Type)!;
            popup.Name = name.ToString();
            return popup;
        }
        catch (TargetInvocationException e)
        {
            Log.Error($"{name} cannot be shown", e.InnerException);
            return null;
        }
    }

    private static Dictionary<popupName, (Type Type, PopupAttribute Popup)> Read()
    {
        var found = new Dictionary<popupName, (Type Type, PopupAttribute Popup)>();
        foreach (var type in typeof(menuBase).Assembly.GetTypes())
        foreach (var popup in type.GetCustomAttributes<PopupAttribute>(inherit: false))
            if (!found.TryAdd(popup.Name, (type, popup))) Log.Error($"{popup.Name} is both {found[popup.Name].Type.Name} and {type.Name}");
        return found;
    }
}
