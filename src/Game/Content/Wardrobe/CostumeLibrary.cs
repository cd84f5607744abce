/*
 * Builds a record from each entry of the costume file through Costume, then sorts them by the
 * number of their `costume` value, whatever their order in the file.
 */
namespace CoreGame;

/// <summary>The player's clothes, in the order of `costume`.</summary>
public sealed class CostumeLibrary : ContentLibrary
{
    private CostumeLibrary() { }

    public static CostumeLibrary instance { get; } = new();

    public costumeBase[] ReferenceCostumeList { get; private set; } = [];

    protected override void Load() => ReferenceCostumeList =
        [.. ContentFile.Read("wardrobe/costumes.json", Costume).OrderBy(costume => costume.libraryIndex)];

    private static costumeBase Costume(ContentRecord record)
    {
        record.Needs("name");
        var worn = record.One<costume>("name");
        // The normal clothes use the bare "player" look; others add their enum name after a slash,
        // so renaming a value changes the path.
        var look = worn == costume.normal ? "player" : $"player/{worn}";
        return new()
        {
            libraryIndex = (int)worn,
            costumeGraphic = look,
            costumeIcon = look,
            CostumeName = record.Texts("CostumeName"),
            price = record.Number("price"),
        };
    }
}
