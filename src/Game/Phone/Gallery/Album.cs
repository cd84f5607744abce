namespace CoreGame;

/// <summary>The memories of one resident, of the holidays or of the player's own story, in the order in which they come.</summary>
public sealed record Album(NPCData? Resident, string TitleKey, string Icon, Memory[] Memories)
{
    /// <summary>For each kind of memory: the beginnings of its entry's and its scene's names, which end in the partner's name, and its
    /// title.</summary>
    private static readonly (string Entry, string Scene, string Title, string Number)[] life =
    [
        ("firstMeet", "FirstMeet_", "tX_memoryFirstMeet", ""),
        .. Enumerable.Range(1, 5).Select(heart => ($"HeartEvent{heart}_", $"HeartEvent{heart}_", "tX_memoryHeart", $"{heart}")),
        ("firstDate", "FirstDate_", "tX_dateText", ""), ("secondDate", "SecondDate_", "tX_memorySecondDate", ""),
        ("married", "Married_", "tX_memoryWedding", ""), ("Honeymoon_", "Honeymoon_", "tX_memoryHoneymoon", ""),
        ("haveBaby", "holdingBaby_", "tX_memoryBaby", ""), ("marriedRomance", "MarriedRomance01_", "tX_memoryRomance", "1"),
        ("marriedRomance2", "MarriedRomance02_", "tX_memoryRomance", "2"),
    ];

    public string Title => Resident == null ? TextLibrary.showText(TitleKey) : ResidentFace.NameOf(Resident);

    /// <summary>False for a resident whom the player has not met in this game, even if he has seen her memories in another saved
    /// game.</summary>
    public bool IsOpen => Resident == null || TownRoster.IsMet(Resident);

    /// <summary>False for residents whom only a story brings to town, until they are there, so that the album does not reveal
    /// them.</summary>
    public bool IsListed => Resident?.alias switch
    {
        NPCAlias.Joko => IsOpen && GameData.SPAWN_KAKEKSEN_GHOST,
        NPCAlias.Imas => GameData.IS_TEH_IMAS_BECOME_BACHELOR,
        NPCAlias.Asih => IsOpen && GameData.CGDATA[(int)CGenum.firstMeetAsih] != 0,
        _ => true,
    };

    public static IEnumerable<Album> All =>
    [
        .. NPCDataLibrary.NPCDataList.Select(resident => new Album(resident, "", "", [.. LifeWith(resident.alias)]))
            .Where(album => album.Memories.Length > 0),
        new(null, "tX_albumHolidays", "star",
        [
            .. Find(CGenum.EidFitri, "idulFitri", "DSN_IdulFitriScene"), .. Find(CGenum.IdulFitri2024, null, "tX_memoryEid"),
            .. Find(CGenum.EidAdha, "idulAdha", "DSN_IdulAdhaScene"), .. Find(CGenum.IdulAdha2025, null, "tX_IdulAdhaEvent"),
            .. Find(CGenum.LunarYear2025, null, "tX_LunarEvent"), .. Find(CGenum.Lunar2025Soleh, null, "DSN_ImlekScene"),
            .. Find(CGenum.Christmas, "natal", "DSN_NatalScene"), .. Find(CGenum.Valentine, "valentin", "DSN_ValentinScene"),
        ]),
        new(null, "tX_albumStory", "app-gallery",
        [
            .. Find(CGenum.metParents, "0pulangKampung", "tX_memoryHomecoming"),
            .. Chapters(
            [
                CGenum.kakekSenMeninggal, CGenum.LandLordIntro, CGenum.LandLordEvent_PlayerAccused,
                .. Enum.GetValues<CGenum>()
                    .Where(entry => entry is >= CGenum.BaskoroArrested_POVUstadDidi1 and <= CGenum.BrandonArrested_BecomeLeader),
            ]),
            .. Find(CGenum.badEnding, null, "tX_memoryBadEnding"),
        ]),
    ];

    private static IEnumerable<Memory> LifeWith(NPCAlias resident) => life
        .SelectMany(step => Enum.TryParse(step.Entry + resident, out CGenum entry)
            ? Find(entry, step.Scene + resident, step.Title, step.Number) : [])
        .Concat(resident switch
        {
            NPCAlias.Julia =>
            [
                .. Find(CGenum.Masalalu1_Seno01, "KakSeno_MasaLalu_1", "tX_memoryChapter", "1"),
                .. Find(CGenum.Masalalu2_Seno01, null, "tX_memoryChapter", "2"),
            ],
            NPCAlias.Joko => Chapters([CGenum.JokoAsih_RenovasiHotel]).Concat(Enumerable.Range(1, 6).SelectMany(AsihsStory)),
            _ => [],
        });

    /// <summary>Asih's story has two versions, one for her husband. Shows those that were seen, or one empty place.</summary>
    private static IEnumerable<Memory> AsihsStory(int part)
    {
        var versions = ((string[])["NotMarried", "Married"])
            .SelectMany(version => Find(Enum.Parse<CGenum>($"AsihStories{part}{version}"), null, "tX_memoryChapter", $"{part + 1}"))
            .ToArray();
        return versions.Any(version => version.IsSeen) ? versions.Where(version => version.IsSeen) : versions.Take(1);
    }

    private static IEnumerable<Memory> Chapters(IEnumerable<CGenum> entries) =>
        entries.SelectMany((entry, place) => Find(entry, null, "tX_memoryChapter", $"{place + 1}"));

    /// <summary>Finds the scene of an entry. If `name` is null, the scene has the entry's name. Entries without a scene are left
    /// out.</summary>
    private static IEnumerable<Memory> Find(CGenum entry, string? name, string titleKey, string number = "") =>
        from scene in CGSceneLibrary.instance.ReferenceCGSceneList
        where scene.name.Equals(name ?? entry.ToString(), StringComparison.OrdinalIgnoreCase)
        select new Memory(entry, scene, TextLibrary.showText(titleKey, number));
}
