using System.Text;
using System.Text.Json;

namespace CoreGame;

/// <summary>The social network that the setting "social_service" names; without one nobody can log in. The network knows this computer
/// by the player's own id. Its token stays in memory and travels in a header.</summary>
public sealed class SocialService : ISocialLogin
{
    /// <summary>What the player is asked to allow.</summary>
    internal const string Profile = "public_profile", Email = "email", Friends = "user_friends";
    private static readonly string[] Wanted = [Profile, Email, Friends];

    private const float Limit = 8;
    private Login? login;

    private sealed record Login(string userId = "", string token = "", string[]? permissions = null);

    public bool IsOffered => Service.Social.IsOutside;
    public string? UserId => login?.userId;
    public IReadOnlyList<string> Permissions => login?.permissions ?? [];

    public Task<bool> Resume() => Enter("/status");
    public Task<bool> LogIn() => Enter("/login");

    public async Task LogOut()
    {
        await Ask("/logout", ("player", UserSystem.Anonymous().ID));
        login = null;
    }

    public async Task<AsyncResult<string>> Ask(string path, params (string Name, string Value)[] fields)
    {
        if (!IsOffered) return AsyncResult<string>.Fail(ErrorCode.AddressNotFound);
        var form = fields.Length == 0 ? null : new FormUrlEncodedContent(fields.ToDictionary());
        var reply = await Web.Send(Service.Social.At(path), Limit, form, ("Authorization", login == null ? null : $"Bearer {login.token}"));
        return reply.IsSuccess
            ? AsyncResult<string>.Success(Encoding.UTF8.GetString(reply.Result!.Body))
            : AsyncResult<string>.Fail(reply.Message, reply.ErrorCode);
    }

    /// <summary>Logs in. A login without an id is refused, because all players without one would share the same online slots.</summary>
    private async Task<bool> Enter(string path)
    {
        if (!IsOffered) return false;
        var reply = await Ask(path, ("player", UserSystem.Anonymous().ID), ("permissions", string.Join(',', Wanted)));
        if (reply.IsFail) Log.Warn($"Failed To LOG IN , {reply.Message}");
        else if (JsonSerializer.Deserialize<Login>(reply.Result!, Web.Strict) is { userId.Length: > 0, token.Length: > 0 } granted)
        {
            login = granted;
            App.Quitting.Register(() => login = null);
        }
        return login != null;
    }
}
