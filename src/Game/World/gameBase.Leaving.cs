namespace CoreGame;

/// <summary>Leaving the scene, a day or a celebration of the story.</summary>
public sealed partial class gameBase
{
    /// <summary>Closes every way but the one to the scene `except`, or opens all of them again.</summary>
    public void SetActivePortalAndBuilding(bool active, sceneName except)
    {
        foreach (var portal in Scene.All<ScenePortal>()) portal.SetActive(active || portal.SceneName == except.ToString());
        foreach (var thing in Scene.All<interactiveObject>())
            if (thing.LeadsTo is { } scene) thing.SetActive(active || scene == except.ToString());
    }

    /// <summary>Says that a way is closed, and what a running lesson wants the player to do first.</summary>
    public void TellClosed(string textKey) =>
        summonNotice($"{TextLibrary.showText(textKey)}\n{tutorialManager.instance?.Hints.Instruction?.Text}".TrimEnd());

    /// <summary>The rest of the day passes in the intermission scene, with a line about it.</summary>
    public void SkipDay(string textKey, string scene, Vector2 position)
    {
        StoryTime.LeaveInPeace();
        GameData.passedData = new generalBreakPacket(new[] { TextLibrary.showText(textKey) }, GetSceneName(), scene, position,
            Direction.front, breakEnum.skipingDayInfo, null);
        GoToScene(nameof(sceneName.breakScene));
    }

    /// <summary>Asks the player whether he really wants to leave, because he would miss the rest.</summary>
    public void confirmToLeave() => InstantiatePopup(popupName.giveOption, new giveOptionPacket
    {
        optionDialogue = Dialogue.Of(portraitOption.Anonim, TextLibrary.showText("tX_YouAreAboutToLeave")),
        choices =
        [
            new()
            {
                TextByLanguage = [TextDisplayHelper.DisplayUIText(UITextDisplay.YES)],
                action = choiceEnum.gotoScene, sceneName = GameData.HOME_SCENE_NAME[GameData.KOSAN],
            },
            new()
            {
                TextByLanguage = [TextDisplayHelper.DisplayUIText(UITextDisplay.NO)],
                ReactionDialogues = [Dialogue.Of(portraitOption.Anonim, TextLibrary.showText("tX_IWillStayHere"))],
            },
        ],
    });
}
