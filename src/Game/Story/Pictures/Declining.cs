namespace CoreGame;

/// <summary>When the player puts off an illustrated scene until he is online again, the story that led to it may come once more.</summary>
internal static class Declining
{
    public static void PutOff(string picture, CutScene cutscene, gameBase stage)
    {
        var (title, owner) = (cutscene.cutsceneFor, cutscene.eventOwner);
        var isJokosLast = picture == "HeartEvent5_Joko";
        if (owner == NPCAlias.Julia && picture.Contains("Firstmeet_Julia", StringComparison.OrdinalIgnoreCase))
        {
            if (NPCDataLibrary.getCharacter(owner) is { } julia) (julia.friendshipStatus, julia.firstMeetCutscenePlayed) = (0, false);
        }
        else if (title != cutsceneTitleEnum.undefined
            && (GameData.heart4EventOwner.Contains(title) || owner == NPCAlias.Julia || (isJokosLast && owner == NPCAlias.Joko)))
            GameData.Seen(title) = 0;
        if (isJokosLast || owner == NPCAlias.Julia) CutsceneManager.instance?.forceQuit();
        if (owner == NPCAlias.Julia && stage.GetSceneName() == nameof(sceneName.StudioCutscene))
            stage.GoToScene($"{GameData.HOME_SCENE_NAME[GameData.KOSAN]}");
    }
}
