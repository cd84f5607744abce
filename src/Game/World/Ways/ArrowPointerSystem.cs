using static CoreGame.ArrowPointer;

namespace CoreGame;

/// <summary>Puts the arrow on the next stop towards its goal: when the goal is set,
/// in every new scene, and when residents move on.</summary>
public static class ArrowPointerSystem
{
    public static void UpdateTarget()
    {
        if (!IsActive || gameBase.instance is not { } scene) return;
        scene.onTimeChangeDelegate -= CheckIsPlaceClosed;
        scene.onTimeChangeDelegate += CheckIsPlaceClosed;
        DestroyArrowPointer();
        var here = scene.GetCurrentSceneType();
        if (CurrentTargetType is TargetType.NPC or TargetType.NPCFinding) FindResident(scene, here);
        if (MainTargetScene != here) Show(scene, Route.Next(here, MainTargetScene), isGoal: false);
        else if (CurrentTargetType is TargetType.Building or TargetType.Area) Arrive();
        else Show(scene, new(here, TargetPosition, directionType.up), isGoal: true);
        if (CurrentTargetType == TargetType.NPCFinding) LockOtherWays();
    }

    /// <summary>Shows the arrow at a stop. Without a stop, it appears in the next scene from which there is a way.</summary>
    private static void Show(gameBase scene, Route.Stop? stop, bool isGoal)
    {
        Target = stop ?? default;
        if (stop == null) return;
        var hud = scene.Scene.Interface.Hud;
        Arrow = hud.Add(new ArrowPointerBehaviour(scene, Target, isGoal));
        // The name of the thing in reach can be read in front of the arrow, and no ring lies round a button
        hud.Children.OfType<Prompt>().First().BringToFront();
        scene.hud!.BringToFront();
    }

    /// <summary>Finds the scene and the place of the resident, and looks again at every change of the day part, because he may be
    /// nowhere at this hour.</summary>
    private static void FindResident(gameBase scene, sceneName here)
    {
        scene.onDaytimeChangeDelegate -= UpdateTarget;
        scene.onDaytimeChangeDelegate += UpdateTarget;
        if (Choose != null) TargetNPC = Choose(TargetNPC);
        else if (CurrentTargetType == TargetType.NPCFinding)
        {
            while ((TargetNPC = NPCScheduleLibrary.FindingNPCFrom(here, WithoutThisNPC, true)) != NPCAlias.none && IsMissing(scene, here))
                WithoutThisNPC.Add(TargetNPC);
            if (BagLessons.Letter == LetterStep.FindReader) TutorialManagerGlobal.NPCTargetCitizensLetter = TargetNPC;
        }
        if (scene.Scene.Find($"/characters/{TargetNPC}") is { Tag: "NPC" } resident)
            (MainTargetScene, TargetPosition) = (here, resident.WorldPosition);
        else if (TargetNPC != NPCAlias.none && NPCScheduleLibrary.GetCurrentSchedule(TargetNPC) is { } entry)
            (MainTargetScene, TargetPosition) = (entry.scene, entry.GetLocation());
        else MainTargetScene = sceneName.none;
    }

    /// <summary>True when the resident should be here by his schedule, but the story keeps him away.</summary>
    private static bool IsMissing(gameBase scene, sceneName here) =>
        NPCScheduleLibrary.GetCurrentSchedule(TargetNPC)?.scene == here
        && scene.Scene.Find($"/characters/{TargetNPC}") is not { Tag: "NPC" };

    private static void CheckIsPlaceClosed()
    {
        if (!IsActive || gameBase.instance is not { } scene || scene.GetCurrentSceneType() == MainTargetScene
            || !NPCScheduleLibrary.checkIsPlaceClosed(MainTargetScene.ToString())) return;
        PopUpManager.Queue(popupName.generalNotice,
            new noticePacket(TextLibrary.showText("tX_buildingClosed", ColorText.ToRed(gameBase.SceneToTx(MainTargetScene)))));
        if (Choose != null) UpdateTarget();
        else DisableTarget();
    }
}
