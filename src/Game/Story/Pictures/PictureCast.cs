namespace CoreGame;

/// <summary>Decides how people look in pictures. A picture in the gallery may come from another game: in this one its child may not be born
/// yet, and its wife may be a neighbour.</summary>
internal static class PictureCast
{
    /// <summary>The look of a person; empty when there is none. The landlord and the CEO are always shown as free men, even when they are
    /// in prison by now.</summary>
    public static string LookOf(string who) => who is nameof(portraitOption.TuanTanah) or nameof(portraitOption.CEO) ? who
        : NPCPortraitLibrary.LookOf(PlayedBy(who)) is { Length: > 0 } look ? look
        : who == nameof(portraitOption.PlayerChild) ? "child/maleSmall" : "";

    /// <summary>The person who plays a role. For an unmarried player, the wife is the last of those whose wedding is in the
    /// gallery.</summary>
    public static string PlayedBy(string who) => who == nameof(portraitOption.Wife) && GameData.MARRIED < 1
        ? Enum.GetNames<WifeAlias>().LastOrDefault(HasMarried) ?? ""
        : who;

    private static bool HasMarried(string resident) =>
        Enum.TryParse($"married{resident}", out CGenum wedding) && GameData.CGDATA[(int)wedding] >= 1;
}
