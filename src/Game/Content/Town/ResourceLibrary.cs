namespace CoreGame;

/// The makes of each tool, named by the tool's number and their own: "0_1" is the second glove.
public sealed class ResourceLibrary : ContentLibrary
{
    private readonly Dictionary<string, ability> abilities = [];

    private ResourceLibrary() { }

    public static ResourceLibrary instance { get; } = new();

    public IReadOnlyCollection<ability> ListResourceAbility => abilities.Values;

    public ability? GetAbility(string name) => abilities.GetValueOrDefault(name);

    protected override void Load() => ContentFile.Read("tools/tools.json", Tool);

    private ability Tool(ContentRecord record)
    {
        var numbers = record.Text("name").Split('_');
        return abilities[record.Name] = new()
        {
            abilityIndex = int.Parse(numbers[0], null),
            alternativeIndex = int.Parse(numbers[1], null),
            price = record.Number("price"),
            chargePerBuy = record.Number("chargePerBuy"),
            iconSprite = $"art/tools/{record.Name}.svg",
            names = record.Texts("names"),
            deskripsi = record.Texts("deskripsi"),
        };
    }
}
