using System.Reflection;

namespace CoreGame;

/// <summary>Starts the game systems once and tells them when a game begins and ends.</summary>
public static class GameManager
{
    private static Task? started;

    /// <summary>The version from Directory.Build.props; an "a" or "b" at its end marks an alpha or beta.</summary>
    public static string Version { get; } =
        typeof(GameManager).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion;

    public static bool IsBeta => Version[^1] is 'a' or 'b';

    /// <summary>True when `version` is newer. Versions are compared number by number, so that 1.10 is newer than 1.9. Letters at the
    /// end are ignored.</summary>
    internal static bool IsNewer(string version, string than) =>
        System.Version.TryParse(version.TrimEnd('a', 'b', 'r'), out var newest)
        && System.Version.TryParse(than.TrimEnd('a', 'b', 'r'), out var present) && newest > present;

    /// <summary>Called once a frame, whatever scene is open.</summary>
    public static event Action OnUpdate
    {
        add => App.EveryFrame += value;
        remove => App.EveryFrame -= value;
    }

    /// <summary>Starts the systems on the first call. Every caller can wait until they are started.</summary>
    public static Task Initialize()
    {
        if (started != null) return started;
        App.Quitting.Register(() => started = null);
        return started = SYSTEM.Initialize();
    }

    public static void StartNewGame() => Wait.Run(SYSTEM.StartSession);
    public static void StartNewGamePlus(int targetSlotSave) => Wait.Run(SYSTEM.StartSession);
    public static void LoadGame(int targetSlotSave) => Wait.Run(SYSTEM.StartSession);
    public static void ToMainMenu() => Wait.Run(SYSTEM.EndSession);
}
