using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Keeps the player's profile in the database: read or made after the start, written back at the end.</summary>
public static class AnalyticsHelper
{
    private const float AfterStart = 10;
    private static readonly TimeSpan longestFarewell = TimeSpan.FromSeconds(1.5);
    private static readonly RequestPipeline profiles = new("UserProfile", "Analytics");
    private static bool isUserDuplicated, isInitializing;

    public static UserProfile? currentUserProfile { get; private set; }
    public static bool hasInitUserProfile { get; private set; }
    public static string USER_DATEOFBIRTH { get; private set; } = "";
    public static string USER_GENDER { get; private set; } = "";

    public static bool IsDateOfBirthEmptyInMongo() => IsUntold(currentUserProfile?.DateOfBirth);
    public static bool IsGenderEmptyInMongo() => IsUntold(currentUserProfile?.Gender);
    public static long GetDateTimeTicks() => (RealDate.IsKnown ? RealDate.Now : App.Clock.Now).Ticks;

    /// <summary>Reads the profile a few seconds after the start, because nothing has to wait for it.</summary>
    public static void InitUserProfile() => Wait.Run(async () =>
    {
        await Wait.Seconds(AfterStart);
        await ReadOrCreate();
    });

    internal static async Task ReadOrCreate()
    {
        if (hasInitUserProfile || isInitializing || !adTool.CheckForInternetConnection() || !SYSTEM.User.IsSignedIn) return;
        var quitting = App.Quitting;
        quitting.Register(() => (currentUserProfile, hasInitUserProfile, isUserDuplicated, isInitializing) = (null, false, false, false));
        App.Ending -= updateLastOnline;
        App.Ending += updateLastOnline;
        isInitializing = true;
        var (profile, isStored) = await FindOrInsert(SYSTEM.User.ID, $"{GetDateTimeTicks()}");
        if (!quitting.IsCancellationRequested) (currentUserProfile, hasInitUserProfile, isInitializing) = (profile, isStored, false);
    }

    private static async Task<(UserProfile? Profile, bool IsStored)> FindOrInsert(string playerId, string now)
    {
        var found = await GetUserProfile(playerId);
        // Only when the database says that there is no profile is a new one made; otherwise every failed request would add another
        // one
        if (found.Exception != null) return (null, false);
        var profile = found.Data ?? new() { UserId = playerId, FirstOnline = now, IsRecentlyActive = true };
        profile.LastOnline = now;
        return (profile, found.Success || (await CreateNewUserProfile(profile)).Success);
    }

    /// <summary>The profile of a player. When there is neither a success nor an exception, he has none.</summary>
    public static async Task<NetworkResult<UserProfile>> GetUserProfile(string playerId)
    {
        if (playerId.Length == 0) return new();
        var found = await MongoHelper.FindOne(profiles with { filter = new() { ["UserId"] = playerId } });
        var profile = deserializeUserProfile(found.Data);
        return new(profile) { Success = profile != null, IsError = found.IsError, Exception = found.Exception };
    }

    public static async Task<NetworkResult> CreateNewUserProfile(UserProfile? profile)
    {
        if (profile is not { UserId.Length: > 0 }) return new();
        profile._id = Guid.NewGuid().ToString();
        return await MongoHelper.InsertOne(profiles with { document = profile });
    }

    public static async Task<NetworkResult> UpdateUserProfile(UserProfile profile)
    {
        if (profile._id.Length == 0) return new();
        if (isUserDuplicated) await clearAllExistingUserId(profile.UserId, profile._id);
        isUserDuplicated = false;
        var found = await MongoHelper.FindOne(profiles with { filter = new() { ["_id"] = profile._id, ["UserId"] = profile.UserId } });
        if (found.Data?["document"] is not JsonObject { Count: > 0 })
        {
            if (found.Success) Log.Warn("user profile Document not found! ");
            return new() { IsError = found.IsError, Exception = found.Exception };
        }
        return await MongoHelper.UpdateOne(profiles with
        {
            filter = new() { ["_id"] = profile._id },
            update = RequestPipeline.Set(new()
            {
                ["FirstOnline"] = profile.FirstOnline, ["LastOnline"] = profile.LastOnline, ["IsRecentlyActive"] = profile.IsRecentlyActive,
                ["IsChurned"] = profile.IsChurned, ["DateOfBirth"] = profile.DateOfBirth, ["Gender"] = profile.Gender,
            }),
        });
    }

    public static Task clearAllExistingUserId(string playerId, string idToKeep)
    {
        Dictionary<string, object?> filter = new() { ["UserId"] = playerId };
        if (idToKeep.Length > 0) filter["_id"] = new Dictionary<string, string> { ["$ne"] = idToKeep };
        return MongoHelper.DeleteMany(profiles with { filter = filter });
    }

    /// <summary>Notes the time when the program ends. The request runs beside the game thread, since no frame follows any more. A
    /// slow server delays the end only for a moment.</summary>
    public static void updateLastOnline()
    {
        App.Ending -= updateLastOnline;
        if (currentUserProfile is not { } profile || !adTool.CheckForInternetConnection()) return;
        profile.LastOnline = $"{GetDateTimeTicks()}";
        Task.WaitAny([Task.Run(() => UpdateUserProfile(profile))], longestFarewell);
    }

    /// <summary>The first profile of a reply, as far as it can be read; null when there is none.</summary>
    public static UserProfile? deserializeUserProfile(JsonNode? reply)
    {
        var list = reply?["documents"] as JsonArray;
        isUserDuplicated |= list?.Count(entry => entry is JsonObject { Count: > 0 }) >= 2;
        var first = list == null ? reply?["document"] : list.FirstOrDefault(entry => entry != null);
        if (first is not JsonObject { Count: > 0 } document) return null;
        return new()
        {
            _id = Text("_id"), UserId = Text("UserId"), FirstOnline = Text("FirstOnline"), LastOnline = Text("LastOnline"),
            IsRecentlyActive = IsSet("IsRecentlyActive"), IsChurned = IsSet("IsChurned"),
            DateOfBirth = Text("DateOfBirth", UserProfile.Untold), Gender = Text("Gender", UserProfile.Untold),
        };

        string Text(string member, string otherwise = "") => document[member]?.ToString() is { Length: > 0 } text ? text : otherwise;
        bool IsSet(string member) => bool.TryParse(Text(member), out var flag) && flag;
    }

    /// <summary>Gives the profile and the preferences the same date of birth and gender. True when one of the two is not known
    /// yet.</summary>
    public static bool IsShowDateOfBirthOrGender()
    {
        USER_DATEOFBIRTH = Agree(nameof(USER_DATEOFBIRTH), currentUserProfile?.DateOfBirth);
        USER_GENDER = Agree(nameof(USER_GENDER), currentUserProfile?.Gender);
        if (USER_DATEOFBIRTH.Length > 0) currentUserProfile?.DateOfBirth = USER_DATEOFBIRTH;
        if (USER_GENDER.Length > 0) currentUserProfile?.Gender = USER_GENDER;
        return USER_DATEOFBIRTH.Length == 0 || USER_GENDER.Length == 0;
    }

    /// <summary>The value that both have from now on. When they differ, that of the profile counts.</summary>
    private static string Agree(string preference, string? inProfile)
    {
        if (!IsUntold(inProfile)) App.Preferences.Set(preference, inProfile!);
        return App.Preferences.Get(preference);
    }

    private static bool IsUntold(string? fact) => fact is null or "" or UserProfile.Untold;
}
