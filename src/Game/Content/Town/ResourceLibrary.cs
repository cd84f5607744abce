namespace CoreGame;

/// <summary>The variants of each tool, named by the number of the tool and their own: "0_1" is the second glove. Also the people who
/// are no residents.</summary>
public sealed class ResourceLibrary : ContentLibrary
{
    private readonly Dictionary<string, ability> abilities = [];

    private ResourceLibrary() { }

    public static ResourceLibrary instance { get; } = new();

    public IReadOnlyCollection<ability> ListResourceAbility => abilities.Values;

    /// <summary>The people who are no residents, by the name of their scene.</summary>
    public IReadOnlyDictionary<string, extraNPC[]> ListExtraNPC { get; private set; } = new Dictionary<string, extraNPC[]>();

    public ability? GetAbility(string name) => abilities.GetValueOrDefault(name);

    protected override void Load()
    {
        abilities.Clear();
        ContentFile.Read("tools/tools.json", record => record.Enter(abilities, record.Name, Tool(record)));
        ListExtraNPC = ExtraPeople.ReadAll();
    }

    internal static ability Tool(ContentRecord record)
    {
        var (kind, make) = (0, 0);
        if (record.Text("name").Split('_') is not [var first, var second]
            || !int.TryParse(first, out kind) || !int.TryParse(second, out make))
            record.Complain("name", "a tool is named by two numbers, such as \"0_1\"");
        return new()
        {
            abilityIndex = kind,
            alternativeIndex = make,
            price = record.Number("price"),
            chargePerBuy = record.Number("chargePerBuy"),
            iconSprite = $"art/tools/{record.Name}.svg",
            names = record.Texts("names"),
            deskripsi = record.Texts("deskripsi"),
        };
    }
}
