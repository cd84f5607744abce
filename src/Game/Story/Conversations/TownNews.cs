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
        /// <summary>Said anew each week or year.</summary>
        public Func<int>? Round { get; init; }
        /// <summary>His wife has lost somebody, too.</summary>
        public bool IsHersToo { get; init; }
        public string Key => Round == null ? Name : $"{Name}/{Round()}";
    }

    /// <summary>In the order in which they can happen; games remember them by their places.</summary>
    private static readonly News[] all =
    [
        new("house", 7, () => GameData.OwnsHouse),
        new("debt", 14, () => gameBase.GetTotalDebtPaid() == GameData.weeklyDebt.Sum()),
        new("wedding", 14, () => GameData.MARRIED > 0),
        new("birth", 14, () => GameData.WIFE_HASBABY),
        new("kakekSen", 14, () => GameData.Seen(KakekSenDieEvent) > 0) { IsHersToo = true },
        new("eviction", 7, () => GameData.Seen(LandLordEvent) > 0 && !GameData.LANDLORD_EVENT_FIRSTDAY && !BaskorosArrest.AreHisDeedsVoid),
        // He comes home first, before anybody speaks of it
        new("kidnapped", int.MaxValue, () => gameBase.IsWifeKidnapped() && GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped] == 1),
        new("searched", int.MaxValue, () => gameBase.IsWifeKidnapped() && GameData.Seen(BaskoroArrested6) > 0),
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
        // His wife has a word on the first day, and more when the child has something to tell
        new("school", 1, () => GameData.CHILD_SCHOOL_STATUS),
        .. Enum.GetValues<Condition>().Where(day => day.IsFeast())
            .Select(day => new News($"{day}", int.MaxValue, () => day.IsTrue()) { Round = () => RealDate.Now.Year }),
    ];

    private static int[] BrandonSteps => GameData.BRANDON_ARRESTED_EVENT;
    internal static IEnumerable<string> Names => all.Select(news => news.Name);

    /// <summary>Every morning and before every greeting.
    /// What was true before anybody listened, as in games from earlier versions, is no news.</summary>
    public static void Listen()
    {
        var since = GameData.NEWS_SINCE;
        foreach (var (place, news) in all.Index())
            if (place == since.Count) since.Add(news.IsTrue() ? LongAgo : 0);
            else if (!news.IsTrue()) since[place] = 0;
            else if (since[place] == 0) since[place] = timeTool.getTotalDay();
    }

    /// <summary>Some strangers come only for one of them, and his wife has longer to say about hers.</summary>
    internal static bool IsFresh(string name, int? days = null)
    {
        Listen();
        return IsFresh(Array.FindIndex(all, news => news.Name == name), days);
    }

    private static bool IsFresh(int place, int? days = null) =>
        all[place].IsTrue() && timeTool.getTotalDay() - GameData.NEWS_SINCE[place] < (days ?? all[place].Days);

    /// <summary>What he has not said yet, the latest first. One does not speak of it to strangers,
    /// and the wife was there: she has only what is said under her own name, such as her wishes on a feast.
    /// While she is missing there is no other subject.</summary>
    internal static Dialogue? ToTell(NPCData resident)
    {
        if (!HeardTalks.HasTalked(resident)) return null;
        var isWorried = IsWorried(resident);
        var fresh = all.Index().Where(entry => IsFresh(entry.Index) && (!isWorried || entry.Item.Name is "kidnapped" or "searched")
            && !(entry.Item.Name == "engaged" && Greeting.IsBride(resident)));
        // That she is back comes before all else
        foreach (var (_, news) in fresh.Reverse().OrderByDescending(entry => entry.Item.Name == "rescued")
            .ThenByDescending(entry => GameData.NEWS_SINCE[entry.Index]))
        {
            var line = resident.news.GetValueOrDefault($"{news.Name}_{(NPCAlias)GameData.WIFE_ID}")
                ?? (StoryFacts.IsWife(resident.alias) && !news.IsHersToo ? null : resident.news.GetValueOrDefault(news.Name));
            if (line != null && HeardTalks.IsNew($"news/{resident.alias}/{news.Key}")) return line;
        }
        return isWorried ? Dialogue.Of(resident.alias.ToPortrait(), TextLibrary.showText(Turns.Next(Worry)), expressionOption.Sad) : null;
    }

    /// <summary>Who lives far away, as the player's parents do, keeps it until he comes.</summary>
    internal static Dialogue? ToTell(extraNPC stranger) => !StoryFacts.IsFamilyInDanger
        && Array.FindLast(all, news => stranger.news.ContainsKey(news.Name) && news.IsTrue()
            && HeardTalks.IsNew($"news/{stranger.name}/{news.Key}")) is { } latest ? stranger.news[latest.Name] : null;

    /// <summary>What has happened since last Sunday's reckoning, the latest first. Only births come later on a Sunday.</summary>
    internal static IEnumerable<string> OfThisWeek()
    {
        Listen();
        return all.Index().Reverse()
            .Where(entry => IsFresh(entry.Index, entry.Item.Name == "birth" ? timeTool.DaysPerWeek + 1 : timeTool.DaysPerWeek))
            .OrderByDescending(entry => GameData.NEWS_SINCE[entry.Index]).Select(entry => entry.Item.Name);
    }

    /// <summary>Nobody who knows the player jokes with him until his wife is back.</summary>
    internal static bool IsWorried(NPCData resident) => HeardTalks.HasTalked(resident) && IsFresh("kidnapped");
}
