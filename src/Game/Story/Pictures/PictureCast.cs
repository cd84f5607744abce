namespace CoreGame;

/// How people look in pictures. Memories outlast the game that they are from, and its child may not be born in this one.
internal static class PictureCast
{
    public static string LookOf(string who) => NPCPortraitLibrary.LookOf(who) is { Length: > 0 } look ? look
        : who == nameof(portraitOption.PlayerChild) ? "child/maleSmall" : "";
}
