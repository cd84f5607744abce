namespace CoreGame;

/// <summary>Who plays. Without an account the player is known by an id that stays in the preferences.</summary>
public class UserSystem : GameSystem
{
    private const string IdKey = "default.userId";

    public string ID { get; set; } = "";
    public string Name { get; set; } = "";
    public bool IsSignedIn { get; set; }

    public override int Order => -1000;

    public override async Task Initialize()
    {
        (ID, Name, IsSignedIn) = await CreateUser();
        Log.Info($"The player is {(IsSignedIn ? "signed in" : "anonymous")}");
        await OnInitialize();
    }

    public virtual Task<User> CreateUser() => Task.FromResult(Anonymous());

    internal static User Anonymous()
    {
        var id = App.Preferences.Get(IdKey);
        if (id.Length == 0) App.Preferences.Set(IdKey, id = Guid.NewGuid().ToString());
        return new(id, "Tirovan", false);
    }

    /// <summary>One wrong letter in the preferences would make somebody else of the player. Nobody else's id is as near to his own as
    /// that.</summary>
    internal static void Correct(string lastKnown)
    {
        var id = App.Preferences.Get(IdKey);
        if (id.Length == lastKnown.Length && id.Zip(lastKnown).Count(pair => pair.First != pair.Second) == 1)
            App.Preferences.Set(IdKey, lastKnown);
    }
}

/// <summary>The same player, whether signed in or not.</summary>
public readonly record struct User(string ID, string Name, bool IsSignedIn)
{
    public bool Equals(User other) => (ID, Name) == (other.ID, other.Name);
    public override int GetHashCode() => HashCode.Combine(ID, Name);
}
