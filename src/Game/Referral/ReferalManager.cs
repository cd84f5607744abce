using System.Text.Json;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>The data of the mentor programme: the player's own document, and those of his mentor and students.</summary>
public static class ReferalManager
{
    private static readonly RequestPipeline rewards = new("RewardReferal", UserReferalInitialize.Database);
    private static readonly Dictionary<string, UserReferalColletion> met = [];
    private static Task<bool>? starting;

    /// <summary>The player's document; null until the service has answered.</summary>
    public static UserReferalColletion? UserReferal { get; private set; }
    public static RewardReferalColletion? RewardReferal { get; private set; }

    /// <summary>False without a shared service, because players can only meet there.</summary>
    public static bool IsOffered => Service.Database.IsOutside;

    /// <summary>The document of another player as it was last read; null when it was never read.</summary>
    public static UserReferalColletion? Met(string? code) => code == null ? null : met.GetValueOrDefault(code);

    /// <summary>Reads or creates the player's document, and reads the table of rewards. While a call is running, other callers wait for the
    /// same result.</summary>
    public static Task<bool> Initialize() => starting is { IsCompleted: false } ? starting : starting = Start();

    private static async Task<bool> Start()
    {
        if (UserReferal != null && RewardReferal != null) return true;
        if (!IsOffered || !adTool.CheckForInternetConnection() || !SYSTEM.User.IsSignedIn) return false;
        var quitting = App.Quitting;
        quitting.Register(Forget);
        var own = UserReferal ?? await FindOrCreate(SYSTEM.User.ID);
        var table = await ReadRewards();
        quitting.ThrowIfCancellationRequested();
        if (own != null) Take(own);
        RewardReferal = table ?? RewardReferal;
        return own != null && RewardReferal != null;
    }

    /// <summary>Changes the player's document in the database and, only if that succeeds, in the game.</summary>
    internal static async Task<NetworkResult<UserReferalColletion>> Change(
        Func<UserReferalColletion, string[]?> change, CancellationToken cancel)
    {
        var result = await UserReferalInitialize.Change("", SYSTEM.User.ID, own =>
        {
            ClaimBook.Correct(own);
            return change(own);
        }, cancel);
        UserReferal = result.Data ?? UserReferal;
        return result;
    }

    /// <summary>Reads the documents again, and ends the links that a mentor or student has ended. Null when the service does not
    /// answer.</summary>
    public static async Task<ReferralNews?> Refresh(CancellationToken cancel)
    {
        if (!await Initialize().WaitAsync(cancel)) return null;
        var studentsBefore = UserReferal!.Students.Select(student => student.CodeReferal).ToArray();
        var found = await UserReferalInitialize.Get("", SYSTEM.User.ID).WaitAsync(cancel);
        if (found is { Data: null, Exception: null }) UserReferal = null;
        if (found.Data is not { } own) return null;
        Take(own);
        if (await MeetStudents(own, cancel) is not { } gone || await MeetMentor(own, cancel) is not { } mentorGone) return null;
        var left = studentsBefore.Where(code => own.Student(code) is not { Status: true }).Union(gone);
        return new([.. left.Select(code => UserReferalColletion.NameOf(Met(code)))], mentorGone);
    }

    /// <summary>Adds new milestones to the player's document. Those that are already in it stay.</summary>
    public static async Task UpdatePlayerProgress(bool[] reached)
    {
        if (!await Initialize()) return;
        await Change(own =>
        {
            var all = own.PlayerProgress.Zip(reached, (before, now) => before || now).ToArray();
            if (all.SequenceEqual(own.PlayerProgress)) return [];
            own.PlayerProgress = all;
            return [nameof(own.PlayerProgress)];
        }, App.Quitting);
    }

    /// <summary>The codes of the students who have left; null without an answer. A student whose document is missing stays until the player
    /// removes him.</summary>
    private static async Task<string[]?> MeetStudents(UserReferalColletion own, CancellationToken cancel)
    {
        var codes = own.Students.Select(student => student.CodeReferal).ToArray();
        var found = await Task.WhenAll(codes.Select(code => UserReferalInitialize.Get(code))).WaitAsync(cancel);
        if (Array.Exists(found, student => student.Exception is not (null or JsonException))) return null;
        foreach (var (code, student) in codes.Zip(found))
            if (student.Data != null) met[code] = student.Data;
            else met.Remove(code);
        string[] gone = [.. codes.Where(code => Met(code) is { } student && student.MentorOf(own.CodeReferal) is not { Status: true })];
        if (gone.Length > 0) await Mentorship.EndWithStudents(gone, cancel);
        return gone;
    }

    /// <summary>The name of a mentor who has sent the player away; empty when nothing has changed, null without an answer.</summary>
    private static async Task<string?> MeetMentor(UserReferalColletion own, CancellationToken cancel)
    {
        if (own.Mentor is not { CodeReferal: var code }) return "";
        var found = await UserReferalInitialize.Get(code).WaitAsync(cancel);
        if (found.Exception != null) return null;
        if (found.Data is { } mentor)
        {
            met[code] = mentor;
            if (mentor.Student(own.CodeReferal) is not { } link)
                // The player's request has never reached this mentor
                return (await Mentorship.Withdraw(code, cancel)).Success ? "" : null;
            if (link.Status) return "";
        }
        return (await Mentorship.EndWithMentor(code, isOwnWish: false, cancel)).Success ? UserReferalColletion.NameOf(Met(code)) : null;
    }

    private static async Task<UserReferalColletion?> FindOrCreate(string playerId)
    {
        var found = await UserReferalInitialize.Get("", playerId);
        // Create a document only if the database has answered that there is none
        if (found.Data != null || found.Exception != null) return found.Data;
        var own = new UserReferalColletion { UserID = playerId };
        return (await UserReferalInitialize.Create(own)).Success ? own : null;
    }

    private static async Task<RewardReferalColletion?> ReadRewards()
    {
        var found = await MongoHelper.FindOne(rewards with { filter = new() { ["_id"] = "RewardReferal" } });
        if (found.Data?["document"] is not JsonObject document) return null;
        try
        {
            return RewardReferalColletion.Read(document);
        }
        catch (JsonException e)
        {
            Log.Warn($"The rewards of mentors cannot be read: {e.Message}");
            return null;
        }
    }

    private static void Take(UserReferalColletion own)
    {
        ClaimBook.Correct(own);
        UserReferal = own;
    }

    /// <summary>Sets the data as if the service had sent it.</summary>
    internal static void Know(UserReferalColletion own, RewardReferalColletion table, params UserReferalColletion[] others)
    {
        (UserReferal, RewardReferal) = (own, table);
        foreach (var player in others) met[player.CodeReferal] = player;
    }

    internal static void Forget()
    {
        (UserReferal, RewardReferal, starting) = (null, null, null);
        met.Clear();
        QuestReferal.Forget();
    }
}

/// <summary>The names of the students who have left since the player last looked, and of a mentor who has sent him away, or "".</summary>
public sealed record ReferralNews(string[] Students, string Mentor);
