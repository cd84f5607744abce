namespace CoreGame;

/// The services outside the game. Each starts as a stand-in that needs no network, so that the whole game works offline.
public static class OutsideServices
{
    public static IAccount Account { get; set; } = new LocalAccount();
    public static IAnalytics Analytics { get; set; } = new AnalyticsService();
    public static ISocialLogin SocialLogin { get; set; } = new SocialService();
}

public interface IAccount
{
    Task<User> SignIn();
}

/// On a computer the player is always at home: the id in the preferences is the account.
public sealed class LocalAccount : IAccount
{
    public Task<User> SignIn() => Task.FromResult(UserSystem.Anonymous() with { IsSignedIn = true });
}

public interface IAnalytics
{
    /// The remote configuration: a JSON text for each key.
    Task<AsyncResult<Dictionary<string, string>>> FetchConfig();
    /// Values are texts or whole numbers.
    void Send(string name, params (string Name, object Value)[] parameters);
    Task Report(string userId, string text, bool isFatal);
}

public interface ISocialLogin
{
    /// Whether there is a network to log in with.
    bool IsOffered => true;
    /// The player's id there, or nothing while nobody is logged in.
    string? UserId { get; }
    /// What the player has allowed the game to read.
    IReadOnlyList<string> Permissions => [];
    /// Takes up a login that the service still holds, without asking the player.
    Task<bool> Resume() => Task.FromResult(UserId != null);
    Task<bool> LogIn();
    Task LogOut();
    /// Asks for something in the player's name or, with fields, posts it. The reply is a JSON text.
    Task<AsyncResult<string>> Ask(string path, params (string Name, string Value)[] fields) =>
        Task.FromResult(AsyncResult<string>.Fail(ErrorCode.NotImplemented));
}
