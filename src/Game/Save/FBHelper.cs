using System.Text.Json;
using static CoreGame.SocialService;

namespace CoreGame;

/// <summary>The login with a social network, which some online slots belong to.</summary>
public static class FBHelper
{
    private const float LoginLimit = 10;

    public static bool isLoginFB => myFbId.Length > 0;
    /// <summary>True from the start of a login or log-out until the online slots have answered.</summary>
    public static bool isFbLoading { get; private set; }
    public static string myFbId => Network.UserId ?? "";
    /// <summary>The player's profile, as far as he allows the game to see it.</summary>
    public static SocialProfile Me { get; private set; } = new();

    private static ISocialLogin Network => OutsideServices.SocialLogin;

    /// <summary>Resumes the last login in the background, so that the start of the game does not wait for the network.</summary>
    public static Task initiliazeStart()
    {
        if (Network.IsOffered) Wait.Run(() => Change(() => Enter(Network.Resume())));
        return Task.CompletedTask;
    }

    public static Task<bool> LogIn() => Change(() => Enter(Network.LogIn()));

    public static Task LogOut() => !isLoginFB ? Task.CompletedTask : Change(async () =>
    {
        await Network.LogOut();
        Me = new();
        return !isLoginFB;
    });

    public static async Task<string> GetAndWaitFBid() => await Wait.Until(() => isLoginFB, LoginLimit) ? myFbId : "ID not found";

    public static Task<AsyncResult<string>> ShareLink(string gameUrl, string gameName, string contDes, string photoUrl) => isLoginFB
        ? Network.Ask("/me/feed", ("link", gameUrl), ("name", gameName), ("description", contDes), ("picture", photoUrl))
        : Refuse("LOGIN Required For LINK Sharing");

    public static Task<AsyncResult<string>> ReqInvitableFriends(int limit) => Network.Permissions.Contains(Friends)
        ? Network.Ask($"/me/invitable_friends?limit={limit}")
        : Refuse("USER FIRENDS : Permission Required");

    public static Task<AsyncResult<string>> SendAppRequest(string message) =>
        isLoginFB ? Network.Ask("/me/apprequests", ("message", message)) : Refuse("LOGIN Required For Sending App Requests");

    /// <summary>Runs one login or log-out at a time, and then asks for the online slots again, because another player has other
    /// slots.</summary>
    private static async Task<bool> Change(Func<Task<bool>> change)
    {
        if (isFbLoading) return false;
        isFbLoading = true;
        try
        {
            if (!await Wait.AtMost(change(), 2 * LoginLimit, false)) return false;
            await saveHelper.initializeOnlineServices();
            return true;
        }
        finally
        {
            isFbLoading = false;
        }
    }

    /// <summary>Logs in and reads the profile. The login also counts when the profile cannot be read.</summary>
    private static async Task<bool> Enter(Task<bool> login)
    {
        if (!await Wait.AtMost(login, LoginLimit, false)) return false;
        Me = await Wait.AtMost(RequestUserInfo(), LoginLimit, new());
        return true;
    }

    private static async Task<SocialProfile> RequestUserInfo()
    {
        (string Permission, string Fields)[] facts = [(Email, "email"), (Profile, "name,first_name,last_name"), (Friends, Friends)];
        var fields = string.Join(',', facts.Where(fact => Network.Permissions.Contains(fact.Permission)).Select(fact => fact.Fields));
        if (fields.Length == 0) return new();
        var reply = await Network.Ask($"/me?fields={fields}");
        return reply.IsSuccess ? JsonSerializer.Deserialize<SocialProfile>(reply.Result!, Web.Strict) ?? new() : new();
    }

    private static Task<AsyncResult<string>> Refuse(string reason)
    {
        Log.Warn(reason);
        return Task.FromResult(AsyncResult<string>.Fail(reason));
    }
}

public sealed record SocialProfile(string name = "", string first_name = "", string last_name = "", string email = "");
