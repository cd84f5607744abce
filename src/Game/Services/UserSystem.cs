namespace CoreGame;

/// <summary>The player. Without an account he is known by an id that stays in the preferences.</summary>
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

    /// <summary>Repairs an id in the preferences that has one wrong letter and would make the player somebody else. No other player's
    /// id is so similar to his own.</summary>
    internal static void Correct(string lastKnown)
    {
        var id = App.Preferences.Get(IdKey);
        if (id.Length == lastKnown.Length && id.Zip(lastKnown).Count(pair => pair.First != pair.Second) == 1)
            App.Preferences.Set(IdKey, lastKnown);
    }
}

/// <summary>A player. Two of them are equal even if only one is signed in.</summary>
public readonly record struct User(string ID, string Name, bool IsSignedIn)
{
    public bool Equals(User other) => (ID, Name) == (other.ID, other.Name);
    public override int GetHashCode() => HashCode.Combine(ID, Name);
}
