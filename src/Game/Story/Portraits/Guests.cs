namespace CoreGame;

/// People who pass through and talk under a name of their own, such as the player's parents.
internal static class Guests
{
    private static readonly Lazy<Dictionary<string, string>> looks = new(Read);

    /// By the name as it is shown, in any language.
    public static string? LookOf(string name) => looks.Value.GetValueOrDefault(name)
        ?? (name == TextLibrary.showText("tX_Santa_name") ? "Santa"
            : name == TextLibrary.showText("tX_DeliveryMan_name") ? "deliveryMan" : null);

    private static Dictionary<string, string> Read()
    {
        var found = new Dictionary<string, string>();
        foreach (var (look, names) in ContentFile.Read("people/guests.json", guest => (guest.Text("look"), guest.Both("name"))))
        foreach (var name in names) found.TryAdd(name, look);
        return found;
    }
}
