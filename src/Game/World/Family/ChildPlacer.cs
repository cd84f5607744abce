namespace CoreGame;

/// <summary>Puts the child where its schedule has it: at play, at school or in bed.
/// Babies and, at night, toddlers are in the crib.</summary>
public static class ChildPlacer
{
    public const string Name = "playerChild";
    private const string Classroom = nameof(sceneName.inside_kelasSD);
    /// <summary>The height at which the child lies above the foot of its bed.</summary>
    private const float InBed = 1.1f;

    public static Entity? In(Scene scene) => scene.Find($"/characters/{Name}");

    public static NPCSchedule? getChildScheduleData() => NPCScheduleLibrary.GetChildSchedule(NPCDataLibrary.ChildStage);

    public static void Place(Scene scene)
    {
        if (!Stroller.HasChild || gameBase.IsWifeKidnapped() || NPCDataLibrary.getChildData() is not { } child) return;
        if (Array.Find(getChildScheduleData()?.schedule ?? [], entry => IsHereAndNow(entry, scene.Name)) is not { } entry) return;
        if (GameData.SCENE_OUTSIDE_TIROVAN.Contains(scene.Name) ? !GameData.ChildIsAlong : SchoolKeepsItFrom(scene.Name)) return;
        var isAsleep = GameData.daypart == dayPart.midnight;
        var placed = Summon(scene, isAsleep ? child.sleepGameObj : child.gameObj, entry.tileLocation, entry.direction);
        var figure = placed.Get<PersonFigure>()!;
        if (isAsleep) (figure.Pose, figure.Lift) = ("sleep", InBed + 0.02f);
        else if (scene.Name != Classroom) placed.Add(new ChildAtPlay(child.growth));
    }

    /// <summary>Puts the child into the scene, with its mother's hair, and removes it from its old place.</summary>
    public static Entity Summon(Scene scene, string look, Vector2 place, Direction facing = Direction.front)
    {
        In(scene)?.Destroy();
        var child = scene.Add(Name, place, "extraNPC", scene.Reach("/characters"));
        var talks = NPCPlacer.BringToLife(child, $"{look}+{NPCDataLibrary.GetWifeName()}", facing);
        talks.SetConversations(ChildTalks.In(scene.Name));
        child.Add(new FamilyFollower(child.Get<MoveAndAnimateCharacter>()!,
            () => GameData.CHILD_FOLLOW_STATUS || GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS));
        return child;
    }

    private static bool IsHereAndNow(NPCScheduleBase entry, string scene) => entry.scene.ToString() == scene
        && (entry.day == DayOption.Any || (int)entry.day == GameData.DAY)
        && (entry.daypart == GameData.daypart || entry.daypart is dayPart.none or dayPart.any);

    /// <summary>True when the child is not here because of school: at school without lessons, or elsewhere while it is in class.
    /// A child that was brought to school is in class early.</summary>
    private static bool SchoolKeepsItFrom(string scene)
    {
        var hours = NPCScheduleLibrary.GetHours(Classroom)!;
        var hasLessons = GameData.CHILD_SCHOOL_STATUS && !GameData.CHILD_SKIPPING_SCHOOL_STATUS && GameData.DAY <= (int)dayEnum.Friday
            && GameData.currentTime < timeTool.convertHourMinutetoTime((int)hours.closingHour, (int)hours.closingMinute);
        return scene is Classroom or nameof(sceneName.area06) ? !hasLessons
            : hasLessons && (GameData.childDeliveredToSchool || OpeningHours.IsOpen(Classroom));
    }
}
