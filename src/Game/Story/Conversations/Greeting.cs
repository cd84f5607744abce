namespace CoreGame;

/// With which words a resident meets the player.
internal static class Greeting
{
    private const int Friend = 2, Close = 4;

    public static Dialogue Of(NPCData resident)
    {
        var today = timeTool.getTotalDay();
        var (day, times) = GameData.GREETED.GetValueOrDefault(resident.alias);
        if (day != today) times = 0;
        GameData.GREETED[resident.alias] = (today, times + 1);

        var words = resident.greetings;
        if (times == 0 && NPCDataLibrary.isCurrentNPCHaveBirthday(resident)) return Turns.Next(words.birthday);
        if (TownNews.ToTell(resident) is { } news) return news;
        if (gameBase.IsWife(resident)) return Turns.Next(resident.WifeOptionDialogue, words.close);
        if (times == 1) return Turns.Next(words.again);
        Dialogue[] usual = [resident.NPCOptionDialogue, ByHearts(resident)];
        return Turns.Next(GameData.daypart == dayPart.midnight ? usual.Prepend(words.night) : usual);
    }

    private static Dialogue ByHearts(NPCData resident) => SceneDialogueManager.HeartsShown(resident) switch
    {
        < Friend => resident.greetings.stranger,
        < Close => resident.greetings.friend,
        _ => resident.greetings.close,
    };
}
