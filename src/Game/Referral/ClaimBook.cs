using System.Text.Json;

namespace CoreGame;

/// <summary>What services were asked to note as taken, until the game that has got it is saved. Whoever never heard the answer, or left
/// without saving, has got nothing, so for him it does not count as taken.</summary>
public static class ClaimBook
{
    private const string Key = "OPEN_CLAIMS";
    private static readonly HashSet<Claim> paid = [];

    /// <summary>The running game would lose something if it ended now.</summary>
    public static bool WantsSave => paid.Count > 0;

    /// <summary>In the order in which they were made.</summary>
    private static List<Claim> Open
    {
        get
        {
            try
            {
                return JsonSerializer.Deserialize<List<Claim>>(App.Preferences.Get(Key, "[]"), Web.Strict) ?? [];
            }
            catch (JsonException e)
            {
                Log.Warn($"The open claims cannot be read: {e.Message}");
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
        if (Open is var open && !open.Contains(claim)) Open = [.. open, claim];
    }

    /// <summary>The running game has got it.</summary>
    public static void Pay(Claim claim) => paid.Add(claim);

    public static void Drop(Predicate<Claim> which) => Open = Open.FindAll(claim => !which(claim));

    /// <summary>A gift code that this game has not got, though the service may think so.</summary>
    public static Claim? Unpaid(string giftCode) =>
        Open.Find(claim => claim.Kind == ClaimKind.GiftCode && claim.Code == giftCode && !paid.Contains(claim));

    /// <summary>The later ones first, so that the experience ends where it began.</summary>
    public static void Withdraw(UserReferalColletion own)
    {
        foreach (var claim in Enumerable.Reverse(Open).Where(claim => !paid.Contains(claim))) claim.Mark(own, isTaken: false);
    }

    /// <summary>What has been paid lies in a slot now.</summary>
    public static void GameSaved()
    {
        GameData.tokenClaimNotSavedDetected = false;
        if (paid.Count == 0) return;
        Drop(paid.Contains);
        paid.Clear();
    }

    /// <summary>Another game runs, and what the last one has not saved is gone.</summary>
    public static void GameStarted()
    {
        paid.Clear();
        GameData.tokenClaimNotSavedDetected = false;
        if (ReferalManager.UserReferal is { } own) Withdraw(own);
    }
}
