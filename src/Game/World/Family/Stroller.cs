namespace CoreGame;

/// <summary>The stroller for a child that is too small for long ways.</summary>
public static class Stroller
{
    private const string Awake = "baby", Asleep = "babySleep";

    public static bool HasChild => !string.IsNullOrEmpty(GameData.BABY_NAME) && GameData.BABY_GENDER >= 0;
    public static bool IsNeeded =>
        HasChild && NPCDataLibrary.getChildAge() is nameof(growthStageEnum.Baby) or nameof(growthStageEnum.Toddler);
    /// <summary>The look of the child in the stroller, with its mother's hair; null without such a child.</summary>
    public static string? Look => NPCDataLibrary.ChildInStroller is { } child ? $"{child.gameObj}+{NPCDataLibrary.GetWifeName()}" : null;
    private static Talk Babble => Talk.Of([])
        .With(TextLibrary.showText("tX_child_dialogueToddler"), nameof(portraitOption.PlayerChild), nameof(expressionOption.Normal));

    public static bool IsChild(string name) => name is Awake or Asleep;

    public static bool HasRoomIn(string scene) => Places.All[scene].Points.ContainsKey("childSpawnPoint");

    public static void Put(Scene scene, Vector2 place, bool isAsleep = false)
    {
        scene.Find($"/characters/{Awake}")?.Destroy();
        scene.Find($"/characters/{Asleep}")?.Destroy();
        if (Look is not { } look) return;
        var stroller = scene.Add(isAsleep ? Asleep : Awake, place, "extraNPC", scene.Reach("/characters"));
        if (isAsleep) stroller.Add(new PersonFigure(look) { Pose = "sleep" });
        else NPCPlacer.BringToLife(stroller, look, Direction.front).SetConversations([Babble]);
    }
}
