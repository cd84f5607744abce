namespace CoreGame;

/// <summary>Documents about which something is still open with the database.
/// They are remembered when the game ends, whatever is loaded next.</summary>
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
