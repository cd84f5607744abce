namespace CoreGame;

/// The services outside the game. Each starts as a stand-in that needs no network, so that the whole game works offline.
public static class OutsideServices
{
    public static IAccount Account { get; set; } = new LocalAccount();
    public static IAnalytics Analytics { get; set; } = new LoggedAnalytics();
    public static IAdNetwork Ads { get; set; } = new NoAdNetwork();
    public static ISocialLogin SocialLogin { get; set; } = new NoSocialLogin();
    public static IOnlineSaves Saves { get; set; } = new SaveService();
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
    void Send(string name, params (string Name, string Value)[] parameters);
}

/// Events stay in the game's own log.
public sealed class LoggedAnalytics : IAnalytics
{
    public void Send(string name, params (string Name, string Value)[] parameters) =>
        Log.Info($"{name} {string.Join(", ", parameters.Select(p => $"{p.Name}={p.Value}"))}");
}

public interface IAdNetwork
{
    bool IsReady(RewardAdType placement);
    /// True when the player has watched to the end.
    Task<bool> Show(RewardAdType placement);
}

public sealed class NoAdNetwork : IAdNetwork
{
    public bool IsReady(RewardAdType placement) => false;
    public Task<bool> Show(RewardAdType placement) => Task.FromResult(false);
}

public interface ISocialLogin
{
    /// The player's id there, or nothing while nobody is logged in.
    string? UserId { get; }
    /// Takes up a login that the service still holds, without asking the player.
    Task<bool> Resume() => Task.FromResult(UserId != null);
    Task<bool> LogIn();
    Task LogOut();
}

public sealed class NoSocialLogin : ISocialLogin
{
    public string? UserId => null;
    public Task<bool> LogIn() => Task.FromResult(false);
    public Task LogOut() => Task.CompletedTask;
}
