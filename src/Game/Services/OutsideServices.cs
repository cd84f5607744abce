namespace CoreGame;

/// <summary>The services outside the game. Each starts as a stand-in that needs no network, so that the whole game works offline.</summary>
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

/// <summary>The account on a computer. The player is always signed in, with the id from the preferences.</summary>
public sealed class LocalAccount : IAccount
{
    public Task<User> SignIn() => Task.FromResult(UserSystem.Anonymous() with { IsSignedIn = true });
}

public interface IAnalytics
{
    /// <summary>The remote configuration: a JSON text for each key.</summary>
    Task<AsyncResult<Dictionary<string, string>>> FetchConfig();
    /// <summary>Values are texts or whole numbers.</summary>
    void Send(string name, params (string Name, object Value)[] parameters);
    Task Report(string userId, string text, bool isFatal);
}

public interface ISocialLogin
{
    /// <summary>True when there is a network to log in with.</summary>
    bool IsOffered => true;
    /// <summary>The player's id there; null while nobody is logged in.</summary>
    string? UserId { get; }
    /// <summary>What the player has allowed the game to read.</summary>
    IReadOnlyList<string> Permissions => [];
    /// <summary>Continues a login that the service still knows, without asking the player.</summary>
    Task<bool> Resume() => Task.FromResult(UserId != null);
    Task<bool> LogIn();
    Task LogOut();
    /// <summary>Asks for something in the player's name or, with fields, posts it. The reply is a JSON text.</summary>
    Task<AsyncResult<string>> Ask(string path, params (string Name, string Value)[] fields) =>
        Task.FromResult(AsyncResult<string>.Fail(ErrorCode.NotImplemented));
}
