/*
 * Lists, for a partner, the names under which relatives appear in scenes; Of puts the prefix
 * before each name when the result is read.
 */
namespace CoreGame;

/// <summary>The relatives who come to the special days of a partner.</summary>
internal static class Relatives
{
    public const string Prefix = "family_";

    /// <summary>
    /// Isma gives "family_ustadzDidi"; a partner without an entry gives an empty sequence, not an
    /// error. Indah and Nissa name each other and share their parents' names, so a changed parent
    /// name must be changed in both entries.
    /// </summary>
    private static readonly Dictionary<NPCAlias, string[]> relatives = new()
    {
        [NPCAlias.Nabila] = ["ayahNabila", "ibuNabila", "adikNabila01", "adikNabila02", "adikNabila03"],
        [NPCAlias.Isma] = ["ustadzDidi"],
        [NPCAlias.Sarah] = ["nenekSarah"],
        [NPCAlias.Windy] = ["ayahWindy", "ibuWindy"],
        [NPCAlias.Citra] = ["ayahCitra", "ibuCitra", "kakakCitra"],
        [NPCAlias.Jessica] = ["ibuJessica"],
        [NPCAlias.Tasya] = ["ayahTasya", "ibuTasya", "pamanTasya", "bibiTasya"],
        [NPCAlias.Indah] = ["Nissa", "ayahIndahNissa", "ibuIndahNissa"],
        [NPCAlias.Nissa] = ["Indah", "ayahIndahNissa", "ibuIndahNissa"],
        [NPCAlias.Milah] = ["adikMilah"],
    };

    /// <summary>The names of the relatives in the scenes.</summary>
    public static IEnumerable<string> Of(NPCAlias partner) => relatives.GetValueOrDefault(partner, []).Select(name => Prefix + name);
}
