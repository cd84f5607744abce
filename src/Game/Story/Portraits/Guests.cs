namespace CoreGame;

/// <summary>People who pass through and talk under a name of their own, such as the player's parents.</summary>
internal static class Guests
{
    private static readonly Lazy<Dictionary<string, string>> looks = new(Read);
    /// <summary>Guests who are named after their role, such as the player's father, in the words of the interface.</summary>
    private static readonly (string Name, string Look)[] roles =
    [
        ("tX_Santa_name", "Santa"), ("tX_DeliveryMan_name", "deliveryMan"), ("tX_father", "ayah"), ("tX_questMother", "ibu"),
    ];

    /// <summary>The look of the guest with this name, in any language; null when there is none.</summary>
    public static string? LookOf(string name) =>
        looks.Value.GetValueOrDefault(name) ?? Array.Find(roles, role => TextLibrary.showText(role.Name) == name).Look;

    private static Dictionary<string, string> Read()
    {
        var found = new Dictionary<string, string>();
        foreach (var (look, names) in ContentFile.Read("people/guests.json", guest => (guest.Text("look"), guest.Both("name"))))
        foreach (var name in names) found.TryAdd(name, look);
        return found;
    }
}
