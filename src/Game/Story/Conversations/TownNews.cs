using static CoreGame.cutsceneTitleEnum;

namespace CoreGame;

/// <summary>The great events of the player's life, and for how many days the town has something to say about them.</summary>
internal static class TownNews
{
    /// <summary>The key of what anybody says while the player's wife is missing.</summary>
    internal const string Worry = "tX_wifeMissing";
    private const int LongAgo = -1000;

    private sealed record News(string Name, int Days, Func<bool> IsTrue)
    {
        /// <summary>The week or year, for news that is told again in each.</summary>
        public Func<int>? Round { get; init; }
        /// <summary>True when the player's wife tells it, too, like any other resident.</summary>
        public bool IsHersToo { get; init; }
        public string Key => Round == null ? Name : $"{Name}/{Round()}";
        /// <summary>The day on which the town has heard of it.</summary>
        public int Since => GameData.NEWS_SINCE[Array.IndexOf(all, this)];

        public bool IsFresh(int days) => IsTrue() && timeTool.getTotalDay() - Since < days;
    }

    /// <summary>In the order in which they can happen. Saved games store them by their index.</summary>
    private static readonly News[] all =
    [
        new("house", 7, () => GameData.OwnsHouse),
        new("debt", 14, () => gameBase.GetTotalDebtPaid() == GameData.weeklyDebt.Sum()),
        new("wedding", 14, () => GameData.MARRIED > 0),
        new("birth", 14, () => GameData.WIFE_HASBABY),
        new("kakekSen", 14, () => StoryFacts.HasKakekSenDied) { IsHersToo = true },
        new("eviction", 7, () => GameData.HasSeen(LandLordEvent) && !GameData.LANDLORD_EVENT_FIRSTDAY && !BaskorosArrest.AreHisDeedsVoid),
        // The town speaks of it only after the player has come home and found her gone
        new("kidnapped", int.MaxValue, () => gameBase.IsWifeKidnapped() && GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped] == 1),
        new("searched", int.MaxValue, () => gameBase.IsWifeKidnapped() && GameData.HasSeen(BaskoroArrested6)),
        new("rescued", 7, () => GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.CabinRaided] == 1),
        new("baskoro", 10, () => BaskorosArrest.AreHisDeedsVoid),
        new("brandon", 10, () => BrandonSteps[BrandonStep.HidingFound] == 1 && BrandonSteps[BrandonStep.Celebrated] == 0),
        new("leader", 14, () => BrandonSteps[BrandonStep.Celebrated] == 1),
        // Only Kakek Sen speaks of it: he asks the player up, and all long stories begin with the visit
        new("penthouse", int.MaxValue, () => GameData.OwnsHouse && GameData.OwnsCar && !GameData.PLAYER_HAS_VISIT_PENTHOUSE)
        {
            Round = () => GameData.CURRENT_WEEK,
        },
        new("engaged", int.MaxValue, () => GameData.ENGAGED > 0 && GameData.MARRIED == 0 && !StoryFacts.IsMourning),
        new("expecting", int.MaxValue, () => Condition.expecting.IsTrue() && !StoryFacts.IsMourning),
        // Only the wife speaks of it, and only on the first day
        new("school", 1, () => GameData.CHILD_SCHOOL_STATUS),
        .. Enum.GetValues<Condition>().Where(day => day.IsFeast())
            .Select(day => new News($"{day}", int.MaxValue, () => day.IsTrue()) { Round = () => RealDate.Now.Year }),
    ];

    private static int[] BrandonSteps => GameData.BRANDON_ARRESTED_EVENT;
    internal static IEnumerable<string> Names => all.Select(news => news.Name);

    /// <summary>Notes on which day each event became true. Called every morning and before every greeting. In games from earlier versions,
    /// what is already true is no news.</summary>
    public static void Listen()
    {
        var since = GameData.NEWS_SINCE;
        foreach (var (place, news) in all.Index())
            if (place == since.Count) since.Add(news.IsTrue() ? LongAgo : 0);
            else if (!news.IsTrue()) since[place] = 0;
            else if (since[place] == 0) since[place] = timeTool.getTotalDay();
    }

    /// <summary>True when something has happened in the last `days`, or else for as long as the town speaks of it.</summary>
    internal static bool IsFresh(string name, int? days = null)
    {
        Listen();
        var news = Array.Find(all, news => news.Name == name)!;
        return news.IsFresh(days ?? news.Days);
    }

    private static IEnumerable<News> LatestFirst => Enumerable.Reverse(all).OrderByDescending(news => news.Since);

    /// <summary>The latest news that a resident has not told yet; null when there is none. Strangers tell none, and while the player's wife
    /// is missing nobody speaks of anything else. His wife was there herself, so she tells only what is written for her.</summary>
    internal static Dialogue? ToTell(NPCData resident)
    {
        if (!HeardTalks.HasTalked(resident)) return null;
        var isWorried = IsWorried(resident);
        // The wife's rescue comes before all other news
        foreach (var news in LatestFirst.OrderByDescending(news => news.Name == "rescued"))
        {
            if (!news.IsFresh(news.Days) || (isWorried && news.Name is not ("kidnapped" or "searched"))
                || (news.Name == "engaged" && Greeting.IsBride(resident))) continue;
            var line = resident.news.GetValueOrDefault($"{news.Name}_{GameData.Wife}")
                ?? ((StoryFacts.IsWife(resident.alias) && !news.IsHersToo) || HasMissed(news, resident)
                    ? null : resident.news.GetValueOrDefault(news.Name));
            if (line != null && HeardTalks.IsNew($"news/{resident.alias}/{news.Key}")) return line;
        }
        return isWorried ? Dialogue.Of(resident.alias.ToPortrait(), TextLibrary.showText(Turns.Next(Worry)), expressionOption.Sad) : null;
    }

    /// <summary>True for the wedding with Asih, at which none of the other women was.</summary>
    private static bool HasMissed(News news, NPCData resident) =>
        news.Name == "wedding" && GameData.Wife == NPCAlias.Asih && DataLoader.isBachelorette(resident);

    /// <summary>The latest news for somebody far away, like the player's parents, however old it is. Null when there is none.</summary>
    internal static Dialogue? ToTell(extraNPC stranger) => !StoryFacts.IsFamilyInDanger
        && Array.FindLast(all, news => stranger.news.ContainsKey(news.Name) && news.IsTrue()
            && HeardTalks.IsNew($"news/{stranger.name}/{news.Key}")) is { } latest ? stranger.news[latest.Name] : null;

    /// <summary>What has happened since last Sunday's reckoning, the latest first. A birth on that Sunday counts too, since it came after
    /// the reckoning.</summary>
    internal static IEnumerable<string> OfThisWeek()
    {
        Listen();
        return LatestFirst.Where(news => news.IsFresh(news.Name == "birth" ? timeTool.DaysPerWeek + 1 : timeTool.DaysPerWeek))
            .Select(news => news.Name);
    }

    /// <summary>True when a resident knows the player and the player's wife is missing. He does not joke then.</summary>
    internal static bool IsWorried(NPCData resident) => HeardTalks.HasTalked(resident) && IsFresh("kidnapped");
}
