namespace CoreGame;

/// <summary>The residents and pets of the town, with all that the player has lived through with them.</summary>
public sealed partial class NPCDataLibrary : ContentLibrary
{
    private static readonly Dictionary<string, NPCData> aliasIndex = [];
    private static readonly Dictionary<string, string> workPlaceDictionary = [];

    private NPCDataLibrary() { }

    public static NPCDataLibrary instance { get; } = new();
    public static NPCData[] NPCDataList { get; private set; } = [];
    public static petData[] petDataList { get; private set; } = [];

    /// <summary>Finds a resident by alias or by the name in any language; null when there is none.</summary>
    public static NPCData? getCharacter(string? name) =>
        name == null ? null : aliasIndex.GetValueOrDefault(GetCharacterByContainName(name));

    public static NPCData? getCharacter(NPCAlias alias) => aliasIndex.GetValueOrDefault(alias.ToString());

    public static NPCData? getCharacterFromIndex(int index) => getCharacter((NPCAlias)index);

    /// <summary>The alias behind a name. A name that no resident has comes back unchanged.</summary>
    public static string GetCharacterByContainName(string chara) =>
        chara != "" && Array.Find(NPCDataList, resident => resident.name.Contains(chara)) is { } found ? found.alias.ToString() : chara;

    public static string getNPCName(NPCAlias alias) => getCharacter(alias)?.GetName ?? "";

    public static string? getWorkplace(string name) => workPlaceDictionary.GetValueOrDefault(name);
}
