namespace CoreGame;

/// <summary>Names the place of a quest with its hours, and lets the arrow lead there.</summary>
public sealed class PlacePointer : ReplyBar
{
    private readonly sceneName target;

    public PlacePointer(sceneName target, Action leave) : base("map", gameBase.SceneToTx(target), Hours(target), "", null)
    {
        this.target = target;
        Offer();
        Button.Clicked += () =>
        {
            soundLibrary.playSound(soundEnum.electronicClick);
            if (ArrowPointer.IsActive)
            {
                ArrowPointer.DisableTarget();
                Offer();
                return;
            }
            leave();
            if (gameBase.instance is { } scene && scene.GetCurrentSceneType() == target) LookAround(scene);
            else ArrowPointer.SetTarget(target);
        };
    }

    /// <summary>False outside the town, because the arrow knows no way from there.</summary>
    public static bool LeadsTo(sceneName target, gameBase from) =>
        target != sceneName.none && !GameData.SCENE_OUTSIDE_TIROVAN.Contains(from.GetSceneName());

    /// <summary>Lets the arrow lead to a resident with news, when the player is already in the right place.</summary>
    private static void LookAround(gameBase scene)
    {
        if (scene.Scene.All<NPCInteraction>().FirstOrDefault(somebody => somebody.HasNews) is { } host)
            ArrowPointer.SetTarget(scene.GetCurrentSceneType(), host.Position);
        else scene.startConversation(TextLibrary.showText("tX_guidedHere"));
    }

    /// <summary>Sets up the button. If the arrow already leads somewhere else, the button first removes it, unless a lesson needs
    /// it.</summary>
    private void Offer()
    {
        var (isClosed, isBusy) = (!OpeningHours.IsOpen(target.ToString()), ArrowPointer.IsActive);
        Button.Enabled = !isClosed && !(isBusy && TutorialManagerGlobal.isRunning);
        Button.Kind = isBusy ? ButtonKind.Other : ButtonKind.Main;
        Button.Text = TextLibrary.showText(isClosed ? "UIX_CLOSED" : isBusy && Button.Enabled ? "tX_stopGuiding" : "tX_clicktoshowtheway");
    }

    private static string Hours(sceneName place)
    {
        if (NPCScheduleLibrary.GetHours(place.ToString()) is not { } hours) return "";
        var (opens, closes) = (timeTool.TimeEnumToClock(hours.openingHour, hours.openingMinute),
            timeTool.TimeEnumToClock(hours.closingHour, hours.closingMinute));
        return $"{TextLibrary.showText("tX_OpeningHours")} {ColorText.ToRed($"{opens}-{closes}")}";
    }
}
