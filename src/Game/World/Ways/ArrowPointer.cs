namespace CoreGame;

/// <summary>The goal to which the guidance arrow leads. It lasts from scene to scene until it is reached or called off.</summary>
public static class ArrowPointer
{
    public enum TargetType { None, Building, NPC, Custome, NPCFinding, Area }

    public static bool IsActive => CurrentTargetType != TargetType.None;
    public static TargetType CurrentTargetType { get; private set; }
    public static sceneName MainTargetScene { get; internal set; } = sceneName.none;
    /// <summary>The position of the point or the resident in the goal's scene.</summary>
    public static Vector2 TargetPosition { get; internal set; }
    public static NPCAlias TargetNPC { get; internal set; } = NPCAlias.none;
    public static List<NPCAlias> WithoutThisNPC { get; private set; } = [];
    /// <summary>The next stop on the way to the goal.</summary>
    public static Route.Stop Target { get; internal set; }
    /// <summary>The arrow on the screen; null when none is shown.</summary>
    public static ArrowPointerBehaviour? Arrow { get; internal set; }
    /// <summary>Chooses the resident to mark, given the present one; null when the goal stays the same.</summary>
    public static Func<NPCAlias, NPCAlias>? Choose { get; private set; }

    private static Action? OnTarget;
    private static bool locksWays;

    /// <summary>Leads to an area, a building or a room, until the player enters it.</summary>
    public static void SetTarget(sceneName target, Action? onTarget = null) =>
        Set(WaypointLibrary.IsArea(target) ? TargetType.Area : TargetType.Building, onTarget, target);

    /// <summary>Leads to a resident, wherever he is during the day.</summary>
    public static void SetTarget(NPCAlias npc, Action? onTarget = null) => Set(TargetType.NPC, onTarget, npc: npc);

    /// <summary>Leads to a resident who is chosen anew in every scene and part of the day.
    /// The arrow stays until it is called off.</summary>
    public static void Accompany(Func<NPCAlias, NPCAlias> choose) => Set(TargetType.NPC, null, choose: choose);

    /// <summary>Leads to the nearest resident who is not in the list.</summary>
    public static void SetTargetNPCFinding(List<NPCAlias> withoutThisNPC, Action? onTarget = null) =>
        Set(TargetType.NPCFinding, onTarget, without: withoutThisNPC);

    /// <summary>Leads to the nearest resident who still waits for a letter from the town.</summary>
    public static void SetFindNPC(Action? onTarget = null) => SetTargetNPCFinding(
        [.. GameData.CITIZEN_LETTERS_NPC.Index().Where(letter => letter.Item != 0).Select(letter => (NPCAlias)letter.Index)], onTarget);

    /// <summary>Leads to a named point, in whichever scene has it.</summary>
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

    /// <summary>Locks all ways out of this scene except the one that the arrow shows. Opens them again when there is no arrow.</summary>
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

    /// <summary>Ends the guidance, then runs the action for the arrival, which may set the next goal.</summary>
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
