namespace CoreGame;

/// The wife's clothes. Every wife can have the same eight; the first is what she always wore.
public sealed class WifeCostumeLibrary : ContentLibrary
{
    private wifeCostume[] costumes = [];

    private WifeCostumeLibrary() { }

    public static WifeCostumeLibrary instance { get; } = new();

    /// The clothes of the player's wife as she is now; nothing while there is no wife.
    public wifeCostume[] ReferenceWifeCostumeList => GameData.MARRIED > 0 ? CostumesOf((NPCAlias)GameData.WIFE_ID) : [];

    public wifeCostume[] CostumesOf(NPCAlias wife)
    {
        // Asih as a human is Asih as she was when she lived
        var look = wife == NPCAlias.Asih && gameBase.IsWifeAsihHuman() ? nameof(portraitOption.AsihJadul) : wife.ToString();
        return
        [
            .. costumes.Select(costume => new wifeCostume
            {
                wifeName = wife.ToWife(),
                costumeIndex = costume.costumeIndex,
                costumeSprite = Outfit(look, costume),
                costumeAnimator = Outfit(look, costume),
                costumeSleepAnimator = $"{look}/night",
                CostumeName = costume.CostumeName,
                price = costume.price,
            }),
        ];
    }

    private static string Outfit(string look, wifeCostume costume) => costume.costumeIndex == 0 ? look : $"{look}/{costume.costumeIndex}";

    protected override void Load() => costumes = [.. ContentFile.Read("wardrobe/wives.json", record => new wifeCostume
    {
        costumeIndex = record.Number("costumeIndex"),
        CostumeName = record.Texts("CostumeName"),
        price = record.Number("price"),
    })];
}
