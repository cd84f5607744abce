namespace CoreGame;

/// <summary>The files of all scenes, for rules that ask about more than the open one.</summary>
public static class Places
{
    /// <summary>All scenes by name; letter case does not matter.</summary>
    public static IReadOnlyDictionary<string, SceneFile> All { get; } = Read();

    internal static List<string> OutOfTown { get; } = Names(place => place.OutOfTown);
    internal static List<string> Feasts { get; } = Names(place => place.Feast);
    internal static List<string> FeastsInTown { get; } = Names(place => place is { Feast: true, Kind: "event", OutOfTown: false });

    private static List<string> Names(Func<SceneFile, bool> rule) => [.. All.Values.Where(rule).Select(place => place.Name)];

    private static Dictionary<string, SceneFile> Read()
    {
        var read = new Dictionary<string, SceneFile>(StringComparer.OrdinalIgnoreCase);
        foreach (var name in SceneFile.Names)
            try
            {
                read[name] = SceneFile.Load(name);
            }
            catch (InvalidDataException e)
            {
                Log.Warn(e.Message);
            }
        return read;
    }
}
