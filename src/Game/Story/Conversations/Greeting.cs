namespace CoreGame;

/// <summary>Chooses the words with which a resident greets the player.</summary>
internal static class Greeting
{
    private const int Friend = 2, Close = 4;

    /// <summary>False for the wife, who has come with the player, for a widow who mourns, and from the third time on a day.</summary>
    public static bool Suits(NPCData resident) =>
        !StoryFacts.IsWife(resident.alias) && !SceneDialogueManager.Mourns(resident) && TimesToday(resident) < 2;

    /// <summary>The resident's next greeting. `asks` is true when a menu follows; otherwise he goes on talking.</summary>
    public static Dialogue Of(NPCData resident, bool asks = true)
    {
        var (words, times, ownNews) = (resident.greetings, TimesToday(resident), OwnNews(resident));
        if (Dates.WasStoodUp(resident)) Dates.SettleToday(resident);
        GameData.GREETED[resident.alias] = (timeTool.getTotalDay(), times + 1);

        if (ownNews.Length > 0) return Turns.Next(ownNews);
        if (TownNews.ToTell(resident) is { } news) return news;
        var isWife = StoryFacts.IsWife(resident.alias);
        if (times == 1 && !isWife) return Turns.Next(words.again);
        var question = isWife ? resident.WifeOptionDialogue : resident.NPCOptionDialogue;
        // The greetings by hearts are those of a sweetheart, not of a wife
        Dialogue[] usual = isWife ? [question] : asks ? [question, .. ByHearts(resident)] : ByHearts(resident);
        return Turns.Next(GameData.daypart == dayPart.midnight ? usual.Prepend(words.night) : usual);
    }

    /// <summary>An introduction counts as the greeting of the day, unless he has news of his own.</summary>
    public static void CountIntroduction(NPCData resident)
    {
        if (!HasOwnNews(resident)) GameData.GREETED[resident.alias] = (timeTool.getTotalDay(), 1);
    }

    /// <summary>True when the resident has a subject of his own today; the town's news has to wait for it.</summary>
    public static bool HasOwnNews(NPCData resident) => OwnNews(resident).Length > 0;

    /// <summary>The resident's first subject of the day: his birthday, or the wedding if she is the bride. Empty when there is none. A woman
    /// who has found the player out has no other subject all day.</summary>
    private static Dialogue[] OwnNews(NPCData resident) =>
        CheatingFoundOut.HurtsStill(resident.alias) ? [resident.greetings.caught]
        : Dates.WasStoodUp(resident) ? [resident.greetings.stoodUp]
        : TimesToday(resident) > 0 ? []
        : NPCDataLibrary.isCurrentNPCHaveBirthday(resident) && !TownNews.IsWorried(resident) ? [resident.greetings.birthday]
        // What she tells of the wedding takes some hours to happen
        : IsBride(resident) && TownNews.IsFresh("engaged", 1) ? [resident.greetings.close]
        : IsBride(resident) && GameData.DAY == (int)dayEnum.Saturday ? [resident.greetings.engaged]
        : IsBride(resident) ? [resident.greetings.engaged, resident.greetings.close]
        : [];

    private static int TimesToday(NPCData resident) =>
        GameData.GREETED.GetValueOrDefault(resident.alias) is var (day, times) && day == timeTool.getTotalDay() ? times : 0;

    internal static bool IsBride(NPCData resident) => (GameData.ENGAGED, GameData.MARRIED, GameData.WIFE_ID) == (1, 0, (int)resident.alias);

    /// <summary>Neighbours stay at the third heart until the player marries, so from there on they use both kinds of warm words.</summary>
    private static Dialogue[] ByHearts(NPCData resident) => SceneDialogueManager.HeartsShown(resident) switch
    {
        < Friend => [resident.greetings.stranger],
        >= GameData.maxNormalNPCLevel when !DataLoader.isBachelorette(resident) => [resident.greetings.friend, resident.greetings.close],
        < Close => [resident.greetings.friend],
        _ => [resident.greetings.close],
    };
}
