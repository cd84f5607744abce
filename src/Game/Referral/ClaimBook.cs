using System.Text.Json;

namespace CoreGame;

/// <summary>What services were asked to note as taken, and the life whose saved games have got it. Each game keeps its own list of what
/// it has been paid. What it lacks is due (again): the answer got lost, the game ended unsaved, or the player went on with an older slot.</summary>
public static class ClaimBook
{
    private const string Key = "OPEN_CLAIMS";

    /// <summary>The running game would lose something if it ended now.</summary>
    public static bool WantsSave => All.Exists(claim => claim.Life == null && IsPaid(claim));

    /// <summary>In the order in which they were made.</summary>
    private static List<Claim> All
    {
        get
        {
            try
            {
                return JsonSerializer.Deserialize<List<Claim>>(App.Preferences.Get(Key, "[]"), Web.Strict) ?? [];
            }
            catch (JsonException e)
            {
                Log.Warn($"The claims cannot be read: {e.Message}");
                return [];
            }
        }
        set
        {
            if (value.Count == 0) App.Preferences.Remove(Key);
            else App.Preferences.Set(Key, JsonSerializer.Serialize(value));
        }
    }

    /// <summary>Before the service is asked.</summary>
    public static void Add(Claim claim)
    {
        if (All is var all && !all.Exists(known => known.Id == claim.Id && IsDue(known))) All = [.. all, claim];
    }

    /// <summary>The running game gets it.</summary>
    public static void Pay(Claim claim) => GameData.CLAIMS_PAID.Add(claim.Id);

    public static bool IsPaid(Claim claim) => GameData.CLAIMS_PAID.Contains(claim.Id);

    public static void Drop(Predicate<Claim> which) => All = All.FindAll(claim => !which(claim));

    /// <summary>A gift code that this game has not got, though the service may think so.</summary>
    public static Claim? Due(string giftCode) =>
        All.Find(claim => claim.Kind == ClaimKind.GiftCode && claim.Code == giftCode && IsDue(claim));

    /// <summary>The service notes for all games together what is taken. Here the running one counts. The later ones come first, so that the
    /// experience with a mentor ends where it began; it grows with every quest, so one that is paid says nothing about it.</summary>
    public static void Correct(UserReferalColletion own)
    {
        foreach (var claim in Enumerable.Reverse(All))
            if (IsDue(claim) || claim.Kind != ClaimKind.Quest) claim.Mark(own, isTaken: !IsDue(claim));
    }

    /// <summary>What the running game has got lies in a slot now. The things that a quest has cost lie there too, so nothing of it can be
    /// due again.</summary>
    public static void GameSaved()
    {
        GameData.tokenClaimNotSavedDetected = false;
        if (WantsSave)
            All = [.. All.Where(claim => claim.Kind != ClaimKind.Quest || !IsPaid(claim))
                .Select(claim => claim.Life == null && IsPaid(claim) ? claim with { Life = LifeMark.Now.Life } : claim)];
    }

    /// <summary>A loaded game tells what was saved when no answer came, or the program died in between.</summary>
    public static void GameStarted()
    {
        GameSaved();
        if (ReferalManager.UserReferal is { } own) Correct(own);
    }

    private static bool IsDue(Claim claim) => !IsPaid(claim) && (claim.Life == null || claim.Life == LifeMark.Now.Life);
}
