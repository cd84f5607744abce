namespace CoreGame;

/// <summary>Illustrated scenes that have been seen to their end stay in the phone's gallery.</summary>
public static class Gallery
{
    /// <summary>How the name of a scene begins, and how its entry in the gallery begins. The name of the partner follows in both.</summary>
    private static readonly (string Scene, string Entry)[] names = [("holdingBaby_", "haveBaby"), ("SecondDate_", "secondDate")];

    public static void unlockCGGalleryItem(CGScenePacket indicator)
    {
        if (EntryOf(indicator) is { } entry) GameData.CGDATA[(int)entry] = 1;
    }

    public static void unlockRomanceCGScene(cutsceneTitleEnum title)
    {
        var entry = title.ToString().Split('_') switch
        {
            ["Romance01", var wife] => Entry("marriedRomance", wife),
            ["Romance02", var wife] => Entry("marriedRomance2", wife),
            _ => null,
        };
        if (entry != null) GameData.CGDATA[(int)entry] = 1;
    }

    public static CGenum? EntryOf(CGScenePacket indicator)
    {
        var scene = indicator.CGname ?? "";
        return indicator._CGSceneType switch
        {
            CGSceneType.BadEnding => CGenum.badEnding,
            CGSceneType.FirstMeet => Entry("firstMeet", indicator._NPCAlias),
            CGSceneType.FirstDate => Entry("firstDate", indicator._NPCAlias),
            CGSceneType.Married => Entry("married", indicator._NPCAlias),
            _ when scene == "0pulangKampung" => CGenum.metParents,
            _ when Enum.TryParse(scene, out CGenum own) && own >= CGenum.kakekSenMeninggal => own,
            _ when Array.Find(names, name => scene.StartsWith(name.Scene, StringComparison.Ordinal)) is { Scene: { } start } found =>
                Entry(found.Entry, scene[start.Length..]),
            _ => HeartEventOrHoneymoon(scene),
        };
    }

    private static CGenum? Entry(string kind, string? partner) =>
        IsPartner(partner) && Enum.TryParse(kind + partner, out CGenum entry) ? entry : null;

    private static CGenum? HeartEventOrHoneymoon(string scene) =>
        Enum.TryParse(scene, ignoreCase: true, out CGenum entry)
            && entry.ToString().Split('_') is ["HeartEvent1" or "HeartEvent2" or "HeartEvent3" or "Honeymoon", var partner]
            && IsPartner(partner) ? entry : null;

    /// <summary>False for Julia and Joko, whose pictures belong to their own stories.</summary>
    private static bool IsPartner(string? name) =>
        Enum.TryParse(name, out WifeAlias partner) && partner is > WifeAlias.none and < WifeAlias.Julia;
}
