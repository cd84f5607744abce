namespace CoreGame;

/// <summary>How the town tells of a holiday that is on and that the player has not kept yet:
/// on a banner, and once through a neighbour.</summary>
public sealed record FeastNews(BigEventTypeName Holiday, Func<bool> IsOn, NPCAlias Neighbour, string Thing, string Colour)
{
    /// <summary>When several holidays are on, the first of these counts, so the shorter ones come first.</summary>
    public static readonly IReadOnlyList<FeastNews> All =
    [
        new(BigEventTypeName.Valentine, timeTool.isOnValentine, NPCAlias.GengGosip, "ui/heart", "rose"),
        new(BigEventTypeName.EidFitr, timeTool.isOnEidFitr, NPCAlias.BuTuti, "outdoor/feast/giant-ketupat", "leaf"),
        new(BigEventTypeName.IndependenceDay, timeTool.isOnIndependenceDay, NPCAlias.BangTigor, "menu/flag-id", "clay"),
        new(BigEventTypeName.EidAdha, timeTool.isOnEidAdha, NPCAlias.PakSoleh, "outdoor/feast/goat", "teal"),
        new(BigEventTypeName.Christmas, timeTool.IsChristmasNear, NPCAlias.Alex, "items/fruitCake", "indigo"),
        new(BigEventTypeName.LunarNewYear, IsLionAwake, NPCAlias.Arpat, "outdoor/feast/giant-lantern", "rose"),
    ];

    public static FeastNews? Latest => All.FirstOrDefault(news => !Feast.IsKept(news.Holiday) && news.IsOn());

    /// <summary>In the morning, a neighbour whom the player knows tells of the holiday. He does so even when others have something to say,
    /// since the feast may be over tomorrow.</summary>
    public static void Tell()
    {
        if (gameBase.IsWifeKidnapped() || StoryFacts.IsMourning) return;
        if (Latest is { } news && NPCDataLibrary.getCharacter(news.Neighbour) is { } neighbour && HeardTalks.HasTalked(neighbour)
            && HeardTalks.IsNew($"{news.Neighbour}/{news.Holiday}{Feast.YearOf(news.Holiday)}"))
            Remark.Say(news.Neighbour, $"tX_feastNews_{news.Holiday}", expression: expressionOption.Happy);
    }

    /// <summary>True when the player can join the festival. Before that, Oma Lien's errands lead to it.</summary>
    private static bool IsLionAwake() => timeTool.isLunarNewYear() && GameData.LUNAR_EVENT[LunarStep.Inspected] > 0;
}
