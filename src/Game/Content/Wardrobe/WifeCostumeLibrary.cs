namespace CoreGame;

/// <summary>The wife's clothes. Every wife can have the same eight; the first is what she always wore.</summary>
public sealed class WifeCostumeLibrary : ContentLibrary
{
    /// <summary>The look of Asih when she is human again: it is the one she had when she was alive.</summary>
    private const string humanAsih = nameof(portraitOption.AsihJadul);
    private readonly Dictionary<string, wifeCostume[]> byLook = [];

    private WifeCostumeLibrary() { }

    public static WifeCostumeLibrary instance { get; } = new();

    /// <summary>The clothes of the player's wife as she is now; empty while there is no wife.</summary>
    public wifeCostume[] ReferenceWifeCostumeList => GameData.MARRIED > 0 ? CostumesOf(GameData.Wife) : [];

    /// <summary>The clothes of all who can become the wife.</summary>
    public IEnumerable<wifeCostume> ListWifeCostume => byLook.Values.SelectMany(costumes => costumes);

    public IReadOnlyDictionary<string, wifeCostume[]> ByLook => byLook;

    public wifeCostume[] CostumesOf(NPCAlias wife) =>
        byLook.GetValueOrDefault(wife == NPCAlias.Asih && StoryFacts.IsAsihHuman ? humanAsih : wife.ToString(), []);

    protected override void Load()
    {
        var cuts = ContentFile.Read("wardrobe/wives.json", Cut);
        foreach (var wife in Enum.GetValues<WifeAlias>().Where(wife => wife != WifeAlias.none)) Sew(wife, wife.ToString());
        Sew(WifeAlias.Asih, humanAsih);

        void Sew(WifeAlias wife, string look) => byLook[look] = [.. cuts.Select(cut => MadeFor(wife, look, cut))];
    }

    private static wifeCostume Cut(ContentRecord record)
    {
        record.Needs("costumeIndex");
        return new()
        {
            costumeIndex = record.Number("costumeIndex"), CostumeName = record.Texts("CostumeName"), price = record.Number("price"),
        };
    }

    private static wifeCostume MadeFor(WifeAlias wife, string look, wifeCostume cut)
    {
        var outfit = cut.costumeIndex == 0 ? look : $"{look}/{cut.costumeIndex}";
        return new()
        {
            wifeName = wife,
            costumeIndex = cut.costumeIndex,
            costumeSprite = outfit,
            costumeAnimator = outfit,
            costumeSleepAnimator = $"{look}/night",
            CostumeName = cut.CostumeName,
            price = cut.price,
        };
    }
}
