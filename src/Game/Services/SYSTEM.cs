using System.Net.NetworkInformation;

namespace CoreGame;

/// <summary>The list of the game systems. They are created when the first of them is needed, and end with the program.</summary>
public static class SYSTEM
{
    private const float ProbeLimit = 5;
    private static List<GameSystem>? systems;

    public static UserSystem User => Get<UserSystem>()!;

    public static T? Get<T>() where T : GameSystem
    {
        if (systems == null)
        {
            // Work that still runs after the end of the program must not create the systems again
            App.Quitting.ThrowIfCancellationRequested();
            Create();
        }
        return systems!.OfType<T>().FirstOrDefault();
    }

    /// <summary>Creates one system of each class in the game. A class that derives from another one replaces it.</summary>
    private static void Create()
    {
        var tree = new TypeTree<GameSystem>();
        foreach (var type in typeof(GameSystem).Assembly.GetTypes().Where(type => !type.IsAbstract)) tree.Add(type);
        var made = tree.GetLeaf().Select(type => (GameSystem)Activator.CreateInstance(type)!).ToList();
        var user = made.OfType<UserSystem>().First();
        Create(user, [.. made.Where(system => system != user)]);
    }

    internal static void Create(UserSystem user, params GameSystem[] others)
    {
        systems = [user, .. others.OrderBy(system => system.Order)];
        App.Quitting.Register(Destroy);
    }

    public static async Task Initialize()
    {
        await Walk(nameof(Initialize), system => system.Initialize());
        await Walk(nameof(GameSystem.PostInitialize), system => system.PostInitialize());
    }

    public static async Task StartSession()
    {
        await Walk(nameof(StartSession), system => system.StartSession());
        await Walk(nameof(GameSystem.PostStartSession), system => system.PostStartSession());
    }

    public static Task EndSession() => Walk(nameof(EndSession), system => system.EndSession());

    /// <summary>Calls all systems. When one of them fails, this is written to the log and the others are still called.</summary>
    public static void Tell(Action<GameSystem> news)
    {
        _ = User;
        foreach (var system in systems!.ToArray()) Log.Try(() => news(system), $"{system.GetType().Name} failed");
    }

    /// <summary>True when the host in the setting "probe_host" answers a ping. Without this setting, it is true when the computer
    /// reports a network.</summary>
    public static async Task<bool> IsConnectToInternet()
    {
        if (!adTool.CheckForInternetConnection()) return false;
        if (Settings.Get("probe_host") is not { } host) return true;
        using var ping = new Ping();
        return await Wait.AtMost(Answers(), ProbeLimit, false);

        async Task<bool> Answers() => (await ping.SendPingAsync(host)).Status == IPStatus.Success;
    }

    /// <summary>Calls all systems, one after the other. When one of them fails or takes too long, this is written to the log and the
    /// next one follows.</summary>
    private static async Task Walk(string stage, Func<GameSystem, Task> start)
    {
        _ = User;
        var quitting = App.Quitting;
        foreach (var system in systems!.ToArray())
        {
            Log.Info($"{system.GetType().Name}: {stage}");
            if (!await Wait.AtMost(Run(system), StageLimit, false))
                Log.Warn($"{system.GetType().Name} did not finish {stage}");
            quitting.ThrowIfCancellationRequested();
        }

        async Task<bool> Run(GameSystem system)
        {
            await start(system);
            return true;
        }
    }

    /// <summary>How many seconds each system gets. This is longer than any service waits for its own requests.</summary>
    internal static float StageLimit { get; set; } = 30;

    private static void Destroy()
    {
        foreach (var system in systems ?? [])
            system.Destroy();
        systems = null;
    }
}
