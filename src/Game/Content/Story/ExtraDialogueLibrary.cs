/*
 * Keeps extra dialogues in a dictionary whose keys are the paths of their files. Load replaces the
 * whole dictionary with what ReadFolder finds, and both Find and ListExtraDialogue rely on the
 * form of those paths.
 */
namespace CoreGame;

/// <summary>Extra lines of residents and of people who pass through: assets/extras holds a folder for each scene or story.</summary>
public sealed class ExtraDialogueLibrary : ContentLibrary
{
    private Dictionary<string, extraDialogue> dialogues = [];

    public static ExtraDialogueLibrary instance { get; } = new();

    /// <summary>
    /// Folder and name are cut out of the key: "extras/market/seller.json" gives "market" and
    /// "seller".
    /// </summary>
    public IEnumerable<(string Folder, string Name, extraDialogue Dialogue)> ListExtraDialogue =>
        dialogues.Select(extra => (extra.Key.Split('/')[1], Path.GetFileNameWithoutExtension(extra.Key), extra.Value));

    public extraDialogue? Find(string folder, string name) => dialogues.GetValueOrDefault($"extras/{folder}/{name}.json");

    protected override void Load() => dialogues = ReadFolder("extras").ToDictionary(extra => extra.File, extra => extra.Dialogue);

    /// <summary>
    /// Reads lazily, file by file, as the result is enumerated. Files that yield no dialogue are
    /// left out.
    /// </summary>
    internal static IEnumerable<(string File, extraDialogue Dialogue)> ReadFolder(string folder) =>
        from file in Assets.List(folder, "*.json")
        let dialogue = ContentFile.ReadOne(file, Read)
        where dialogue != null
        select (file, dialogue);

    private static extraDialogue Read(ContentRecord record) => new()
    {
        character = record.One("character", NPCAlias.none),
        otherCharacter = record.Both("name").FirstOrDefault(""),
        NPCDialogue = record.Talks("talks"),
    };
}
