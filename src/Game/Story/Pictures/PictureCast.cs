namespace CoreGame;

/// <summary>Who is in pictures, and how they look.
/// Memories outlast the game that they are from: in this one its child may not be born, and its wife a neighbour.</summary>
internal static class PictureCast
{
    /// <summary>Those who are in prison by now were free.</summary>
    public static string LookOf(string who) => who is nameof(portraitOption.TuanTanah) or nameof(portraitOption.CEO) ? who
        : NPCPortraitLibrary.LookOf(PlayedBy(who)) is { Length: > 0 } look ? look
        : who == nameof(portraitOption.PlayerChild) ? "child/maleSmall" : "";

    /// <summary>For a bachelor his wife is the last of those whose weddings he remembers.</summary>
    public static string PlayedBy(string who) => who == nameof(portraitOption.Wife) && GameData.MARRIED < 1
        ? Enum.GetNames<WifeAlias>().LastOrDefault(HasMarried) ?? ""
        : who;

    private static bool HasMarried(string resident) =>
        Enum.TryParse($"married{resident}", out CGenum wedding) && GameData.CGDATA[(int)wedding] >= 1;
}
