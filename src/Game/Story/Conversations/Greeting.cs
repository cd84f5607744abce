namespace CoreGame;

/// <summary>With which words a resident meets the player.</summary>
internal static class Greeting
{
    private const int Friend = 2, Close = 4;

    /// <summary>The wife has come with the player, and a widow has no heart for it.</summary>
    public static bool Suits(NPCData resident) => !gameBase.IsWife(resident) && !SceneDialogueManager.Mourns(resident);

    /// <summary>`asks` where a menu follows; otherwise he just goes on talking.</summary>
    public static Dialogue Of(NPCData resident, bool asks = true)
    {
        var today = timeTool.getTotalDay();
        var (day, times) = GameData.GREETED.GetValueOrDefault(resident.alias);
        if (day != today) times = 0;
        GameData.GREETED[resident.alias] = (today, times + 1);

        var words = resident.greetings;
        var isFeast = NPCDataLibrary.isCurrentNPCHaveBirthday(resident) && !TownNews.IsWorried(resident);
        if (times == 0 && isFeast) return Turns.Next(words.birthday);
        if (times == 0 && IsBride(resident)) return Turns.Next(words.engaged, words.close);
        if (TownNews.ToTell(resident) is { } news) return news;
        var isWife = gameBase.IsWife(resident);
        if (times == 1 && !isWife) return Turns.Next(words.again);
        var question = isWife ? resident.WifeOptionDialogue : resident.NPCOptionDialogue;
        Dialogue[] usual = asks ? [question, ByHearts(resident)] : [ByHearts(resident)];
        return Turns.Next(GameData.daypart == dayPart.midnight ? usual.Prepend(words.night) : usual);
    }

    private static bool IsBride(NPCData resident) => (GameData.ENGAGED, GameData.MARRIED, GameData.WIFE_ID) == (1, 0, (int)resident.alias);

    private static Dialogue ByHearts(NPCData resident) => SceneDialogueManager.HeartsShown(resident) switch
    {
        < Friend => resident.greetings.stranger,
        < Close => resident.greetings.friend,
        _ => resident.greetings.close,
    };
}
