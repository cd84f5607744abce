using System.Text.Json;

namespace CoreGame;

/// <summary>Lists the rewards that the services have marked as taken, with the life whose saved game contains them. Each game also keeps a
/// list of the rewards it has paid. A reward that is missing there is due again, because an answer was lost, the game was not saved, or the
/// player went on with an older slot.</summary>
public static class ClaimBook
{
    private const string Key = "OPEN_CLAIMS";

    /// <summary>True when the running game has a reward that is in no saved game yet.</summary>
    public static bool WantsSave => All.Exists(claim => claim.Life == null && IsPaid(claim));

    /// <summary>All claims, oldest first.</summary>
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

    /// <summary>Called before the service is asked.</summary>
    public static void Add(Claim claim)
    {
        if (All is var all && !all.Exists(known => known.Id == claim.Id && IsDue(known))) All = [.. all, claim];
    }

    /// <summary>Notes that the running game has got the reward.</summary>
    public static void Pay(Claim claim) => GameData.CLAIMS_PAID.Add(claim.Id);

    public static bool IsPaid(Claim claim) => GameData.CLAIMS_PAID.Contains(claim.Id);

    public static void Drop(Predicate<Claim> which) => All = All.FindAll(claim => !which(claim));

    /// <summary>A claim for this gift code that the running game has not got, although the service may have marked it as taken.</summary>
    public static Claim? Due(string giftCode) =>
        All.Find(claim => claim.Kind == ClaimKind.GiftCode && IsDue(claim)
            && claim.Code.Equals(giftCode, StringComparison.OrdinalIgnoreCase));

    /// <summary>Changes the player's document to fit the running game, because the service keeps only one state for all games. Goes from
    /// the latest claim to the earliest, so that the experience with a mentor ends at its first value. Skips paid quests, because later
    /// quests have changed the experience since.</summary>
    public static void Correct(UserReferalColletion own)
    {
        foreach (var claim in Enumerable.Reverse(All))
            if (IsDue(claim) || claim.Kind != ClaimKind.Quest) claim.Mark(own, isTaken: !IsDue(claim));
    }

    /// <summary>Called after a save, when a slot contains the rewards that the game has got. Removes paid quests: the things that the
    /// player gave for them are gone from the slot too, so the quests cannot become due again.</summary>
    public static void GameSaved()
    {
        GameData.tokenClaimNotSavedDetected = false;
        if (WantsSave)
            All = [.. All.Where(claim => claim.Kind != ClaimKind.Quest || !IsPaid(claim))
                .Select(claim => claim.Life == null && IsPaid(claim) ? claim with { Life = LifeMark.Now.Life } : claim)];
    }

    /// <summary>Called when a game starts. The loaded game shows what was really saved, even if the program had no time to note
    /// it.</summary>
    public static void GameStarted()
    {
        GameSaved();
        if (ReferalManager.UserReferal is { } own) Correct(own);
    }

    private static bool IsDue(Claim claim) => !IsPaid(claim) && (claim.Life == null || claim.Life == LifeMark.Now.Life);
}
