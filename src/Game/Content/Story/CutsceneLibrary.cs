/*
 * Builds the cutscenes from JSON files and keeps them by name. Load empties the dictionary, lets
 * ContentFile.ReadOne turn each file into one CutScene, whose steps come from CutsceneSteps.Read,
 * and then copies the values into ReferenceCutsceneList. The lookup and the list therefore hold
 * the same objects.
 */
namespace CoreGame;

/// <summary>The scenes that are played by figures in the town.</summary>
public sealed class CutsceneLibrary : ContentLibrary
{
    private readonly Dictionary<string, CutScene> byName = [];

    public static CutsceneLibrary instance { get; } = new();

    public CutScene[] ReferenceCutsceneList { get; private set; } = [];

    /// <summary>
    /// A null name is answered here, since the dictionary would throw on a null key; an unknown
    /// name gives null too.
    /// </summary>
    public static CutScene? GetCustsceneFromList(string? filename) =>
        filename is null ? null : instance.byName.GetValueOrDefault(filename);

    protected override void Load()
    {
        byName.Clear();
        foreach (var file in Assets.List("cutscenes", "*.json"))
            ContentFile.ReadOne(file, record => record.Enter(byName, record.Text("name"), Cutscene(record)));
        // This is a copy, so it has to follow the loop: a scene entered later would be found by
        // name but be missing here.
        ReferenceCutsceneList = [.. byName.Values];
    }

    /// <summary>
    /// A missing title or owner is derived from record.Name. Where several aliases fit the name,
    /// OwnerOf takes the longest, so a short alias can't claim the scene of a longer one that
    /// begins with it. Steps that Read answers with null are dropped by OfType.
    /// </summary>
    private static CutScene Cutscene(ContentRecord record) => new()
    {
        name = record.Text("name"),
        cutsceneFor = record.Has("title") ? record.One<cutsceneTitleEnum>("title")
            : Enum.TryParse<cutsceneTitleEnum>(record.Name, out var title) ? title
            : cutsceneTitleEnum.undefined,
        eventOwner = record.Has("owner") ? record.One<NPCAlias>("owner") : OwnerOf(record.Name),
        scene = record.One("scene", sceneName.none),
        roomName = record.Text("room"),
        heartRequirement = record.Number("hearts"),
        cutsceneMusic = record.One("music", musicEnum.none),
        days = record.Many<DayOption>("days"),
        timeOfDays = record.Many<dayPart>("times"),
        statusDescription = record.Both("status"),
        cutsceneInfo = record.Both("info"),
        usingOldCoordinateSystem = false,
        cutsceneList = [.. record.Records("steps").Select(CutsceneSteps.Read).OfType<CutsceneItem>()],
    };

    /// <summary>The resident whose story this is, by the name of the cutscene, such as "PakTatangHeartEvent1" or
    /// "Romance02_Citra".</summary>
    private static NPCAlias OwnerOf(string cutscene) => Enum.GetValues<NPCAlias>()
        .Where(alias => alias != NPCAlias.none && (cutscene.StartsWith(alias.ToString(), StringComparison.Ordinal)
            || cutscene.EndsWith(alias.ToString(), StringComparison.Ordinal)))
        .OrderByDescending(alias => alias.ToString().Length)
        .FirstOrDefault(NPCAlias.none);
}
