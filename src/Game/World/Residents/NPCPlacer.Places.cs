namespace CoreGame;

/// <summary>Who is in a scene now, and where.</summary>
public static partial class NPCPlacer
{
    private static readonly Vector2 TiosBoard = new(14.5f, -6.5f);

    /// <summary>The scene in which the resident is now; null when there is none. The open scene is tried first.</summary>
    public static sceneName? SceneOf(NPCData resident)
    {
        var week = NPCScheduleLibrary.getSchedule(resident.alias.ToString())?.schedule ?? [];
        string?[] likely =
        [
            App.Scenes.Current?.Name, Date(resident)?.Scene, .. week.Select(entry => entry.scene.ToString()), nameof(sceneName.area01),
            .. PostsOf(resident).Select(post => post.Scene),
        ];
        foreach (var name in likely.Distinct())
            if (Enum.TryParse<sceneName>(name, out var scene) && SpotOf(resident, scene) != null) return scene;
        return null;
    }

    /// <summary>Where the resident stands in this scene now; null if he is not there or the player has not met him. The ghost Joko is left
    /// out at first, because the search itself would make him appear.</summary>
    public static Vector2? SpotOf(NPCData resident, sceneName scene) =>
        resident is { friendshipStatus: > 0 } and not { alias: NPCAlias.Joko, relationshipLevel: < 3 }
        && (resident.firstMeetCutscenePlayed || !DataLoader.isBachelorette(resident)) && !BelongsToTheStory(scene.ToString())
        && NPCScheduleLibrary.getSchedule(resident.alias.ToString()) is { } week
            ? PlaceOf(resident, week, scene.ToString())?.NPCLoc
                ?? PostsOf(resident).FirstOrDefault(post => post.Scene == scene.ToString()).Role?.tileLocation
            : null;

    private static bool HasGuests(string scene) => scene.StartsWith(nameof(sceneName.WeddingScene), StringComparison.Ordinal)
        || scene == nameof(sceneName.PantiAsuhan) || GameData.listOfBigEventScene.Contains(scene);

    /// <summary>Where a resident stands now as one of the extras: Julia has no schedule of her own, and Teh Imas leaves hers to mourn.
    /// Weddings and feasts have guests only while the player is there.</summary>
    private static IEnumerable<(string Scene, extraNPC Role)> PostsOf(NPCData resident) =>
        from scene in ResourceLibrary.instance.ListExtraNPC
        where scene.Key == App.Scenes.Current?.Name || !HasGuests(scene.Key)
        from role in scene.Value
        where role.isActive && role.name == resident.alias.ToString()
        where ExtraOccasions.IsInvited(role.name) && ExtraPresence.IsDue(role, scene.Key)
        select (scene.Key, role);

    private static NPCToAdd? PlaceOf(NPCData resident, NPCSchedule week, string scene)
    {
        if (StoryFacts.IsWife(resident.alias)) return Wife(resident, week, scene);
        if (GameData.DAY == (int)dayEnum.Sunday && Date(resident) is { } date)
            return date.Scene == scene ? new(resident.alias, date.Place, Direction.front) : null;
        if (IsAway(resident.alias, scene)) return null;
        // Tio waits here with his first task for the player
        if (resident.alias == NPCAlias.Tio && QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.MeetWithGirls))
            return scene == nameof(sceneName.area01) ? new(NPCAlias.Tio, TiosBoard, Direction.front) : null;
        foreach (var entry in week.schedule)
            if (IsHereAndNow(entry, scene) && (entry.NPCStatus switch
                {
                    NPCstatus.normal => CanBeMet(resident, scene),
                    NPCstatus.isInSpecialMoment => resident.alias == NPCAlias.Joko && HauntsHere(resident, scene),
                    _ => false,
                })) return At(resident, entry);
        return null;
    }

    private static NPCToAdd At(NPCData resident, NPCScheduleBase entry) => new(resident.alias, entry.GetLocation(), entry.direction);

    private static bool IsHereAndNow(NPCScheduleBase entry, string scene, dayPart? part = null) =>
        entry.scene.ToString() == scene && entry.daypart == (part ?? GameData.daypart) && entry.IsToday;

    private static NPCToAdd? Wife(NPCData wife, NPCSchedule week, string scene)
    {
        // While she has come along on a journey she is not at home
        if (gameBase.IsWifeKidnapped() || (GameData.WifeIsAlong && !IsInWalkingDistance(scene))) return null;
        foreach (var entry in week.schedule)
        {
            var (isNow, travels) = (IsHereAndNow(entry, scene), MayWaitIn(scene) && IsHereAndNow(entry, scene, dayPart.any));
            if ((entry.NPCStatus == NPCstatus.isMarried && (isNow || travels))
                || (entry.NPCStatus == NPCstatus.isInBusiness && isNow && WorksIn(scene)))
                return At(wife, entry);
        }
        return null;
    }

    /// <summary>True where a wife stands who has come along: with a small child only where there is room for its stroller.</summary>
    private static bool MayWaitIn(string scene) => GameData.WifeIsAlong && (!Stroller.IsNeeded || Stroller.HasRoomIn(scene));

    private static bool IsInWalkingDistance(string scene) => Enum.TryParse<sceneName>(App.Scenes.Current?.Name, out var here)
        && Enum.TryParse<sceneName>(scene, out var goal) && Route.Length(here, goal) != null;

    /// <summary>True where the wife works now: upstairs in her own room once it is built, before that in another scene.</summary>
    private static bool WorksIn(string scene) => GameData.WIFEROOM_COMPLETE == (scene == nameof(sceneName.inside_rumah_secondFloor));

    private static bool IsAway(NPCAlias alias, string scene) => alias switch
    {
        NPCAlias.KakekSen => StoryFacts.HasKakekSenDied,
        NPCAlias.TehImas when GameData.IS_TEH_IMAS_BECOME_BACHELOR || gameBase.isKakekSenGrieving() => true,
        NPCAlias.Imas when !GameData.IS_TEH_IMAS_BECOME_BACHELOR => true,
        NPCAlias.TehImas or NPCAlias.Imas => scene == nameof(sceneName.inside_pentHouse) && Chain.Seen(cutsceneTitleEnum.BrandonArrested10),
        NPCAlias.Joko => !GameData.SPAWN_KAKEKSEN_GHOST || GhostsAreAtPeace,
        NPCAlias.Asih => GhostsAreAtPeace,
        _ => false,
    };

    private static bool GhostsAreAtPeace =>
        GameData.STORY_JOKOASIH[JokoAsihStep.RitualReady] == 1 && Chain.Seen(cutsceneTitleEnum.AsihStories5);

    private static bool CanBeMet(NPCData resident, string scene) => resident.alias == NPCAlias.Joko
        ? resident.relationshipLevel >= 3
        : !IsUnmetGirl(resident) || FirstMeetingPlace(resident.alias) == scene;

    /// <summary>True when the ghost Joko haunts this scene.
    /// He does so in one scene a day at most, and only until the player knows him well.</summary>
    private static bool HauntsHere(NPCData joko, string scene)
    {
        if (joko.relationshipLevel > 2 || IsAsihHere(scene)) return false;
        if (GameData.JOKOSENO_SPAWN_SCENE.Length == 0 && App.Random.Next(2) == 0) GameData.JOKOSENO_SPAWN_SCENE = scene;
        return GameData.JOKOSENO_SPAWN_SCENE == scene;
    }

    private static bool IsAsihHere(string scene) => GameData.Wife != NPCAlias.Asih
        && NPCScheduleLibrary.getSchedule(nameof(NPCAlias.Asih))?.schedule
            .Any(entry => entry.NPCStatus == NPCstatus.normal && IsHereAndNow(entry, scene)) == true;
}
