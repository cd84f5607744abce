namespace CoreGame;

/// <summary>The goal to which the guidance arrow leads. It lasts from scene to scene until it is reached or called off.</summary>
public static class ArrowPointer
{
    public enum TargetType { None, Building, NPC, Custome, NPCFinding, Area }

    public static bool IsActive => CurrentTargetType != TargetType.None;
    public static TargetType CurrentTargetType { get; private set; }
    public static sceneName MainTargetScene { get; internal set; } = sceneName.none;
    /// <summary>Of a point or a resident, inside the goal's scene.</summary>
    public static Vector2 TargetPosition { get; internal set; }
    public static NPCAlias TargetNPC { get; internal set; } = NPCAlias.none;
    public static List<NPCAlias> WithoutThisNPC { get; private set; } = [];
    /// <summary>The next stop on the way there.</summary>
    public static Route.Stop Target { get; internal set; }
    /// <summary>What shows that stop in the open scene.</summary>
    public static ArrowPointerBehaviour? Arrow { get; internal set; }
    /// <summary>Given the resident who is sought so far, says who is sought now.</summary>
    public static Func<NPCAlias, NPCAlias>? Choose { get; private set; }

    private static Action? OnTarget;
    private static bool locksWays;

    /// <summary>An area, a building or a room; it is reached by entering it.</summary>
    public static void SetTarget(sceneName target, Action? onTarget = null) =>
        Set(WaypointLibrary.IsArea(target) ? TargetType.Area : TargetType.Building, onTarget, target);

    /// <summary>A resident, wherever his day takes him.</summary>
    public static void SetTarget(NPCAlias npc, Action? onTarget = null) => Set(TargetType.NPC, onTarget, npc: npc);

    /// <summary>A resident who is chosen anew in every scene and part of the day.
    /// The arrow stays over his head until it is called off.</summary>
    public static void Accompany(Func<NPCAlias, NPCAlias> choose) => Set(TargetType.NPC, null, choose: choose);

    /// <summary>Whoever is nearest of all other residents.</summary>
    public static void SetTargetNPCFinding(List<NPCAlias> withoutThisNPC, Action? onTarget = null) =>
        Set(TargetType.NPCFinding, onTarget, without: withoutThisNPC);

    /// <summary>The nearest of those to whom the town's letters go.</summary>
    public static void SetFindNPC(Action? onTarget = null) => SetTargetNPCFinding(
        [.. GameData.CITIZEN_LETTERS_NPC.Index().Where(letter => letter.Item != 0).Select(letter => (NPCAlias)letter.Index)], onTarget);

    /// <summary>A named point of some scene.</summary>
    public static void SetTarget(string key) => SetTarget(WaypointLibrary.GetPlaceFrom(key) ?? sceneName.none, key, OnTarget);

    public static void SetTarget(sceneName place, string key, Action? onTarget = null)
    {
        if (WaypointLibrary.GetData(place, key) is { } point) SetTarget(place, point.Position, onTarget);
        else Log.Error($"{place} has no point \"{key}\" to lead to");
    }

    public static void SetTarget(sceneName place, Vector2 point, Action? onTarget = null) =>
        Set(TargetType.Custome, onTarget, place, point);

    public static void SetTargetHomeIndoor(string key) => SetTarget(GameData.HOME_SCENE_NAME[GameData.KOSAN], key);

    public static void DisableTarget()
    {
        if (locksWays) gameBase.instance?.SetActivePortalAndBuilding(true, sceneName.none);
        locksWays = false;
        (CurrentTargetType, MainTargetScene, TargetPosition, Target) = (TargetType.None, sceneName.none, default, default);
        (TargetNPC, WithoutThisNPC, OnTarget, Choose) = (NPCAlias.none, [], null, null);
        DestroyArrowPointer();
    }

    /// <summary>In this scene only the way that the arrow shows is open, for as long as it shows one.</summary>
    public static void LockOtherWays()
    {
        if (locksWays || Arrow != null) gameBase.instance?.SetActivePortalAndBuilding(Arrow == null, Target.Scene);
        locksWays = Arrow != null;
    }

    public static void DestroyArrowPointer()
    {
        Arrow?.Remove();
        Arrow = null;
    }

    /// <summary>What follows may well set the next goal.</summary>
    internal static void Arrive()
    {
        var then = OnTarget;
        DisableTarget();
        then?.Invoke();
    }

    private static void Set(TargetType type, Action? onTarget, sceneName scene = sceneName.none, Vector2 point = default,
        NPCAlias npc = NPCAlias.none, List<NPCAlias>? without = null, Func<NPCAlias, NPCAlias>? choose = null)
    {
        DisableTarget();
        (CurrentTargetType, OnTarget, MainTargetScene, TargetPosition) = (type, onTarget, scene, point);
        (TargetNPC, WithoutThisNPC, Choose) = (npc, without ?? [], choose);
        ArrowPointerSystem.UpdateTarget();
    }
}
