namespace CoreGame;

/// <summary>A list of ids of documents for which a request to the database is still open. It is kept in the preferences, so it does not
/// depend on the saved game.</summary>
internal sealed class RememberedIds(string key)
{
    public string[] All => App.Preferences.Get(key).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public bool Contains(string id) => All.Contains(id);

    public void Add(string id)
    {
        if (!Contains(id)) App.Preferences.Set(key, string.Join(' ', [.. All, id]));
    }

    public void Remove(string id) => App.Preferences.Set(key, string.Join(' ', All.Where(other => other != id)));
}
