using System.Globalization;

namespace Tirovan.Engine;

/// <summary>The running program. There is one at a time; beginning a new one replaces everything in it.</summary>
public static class App
{
    public const int StepsPerSecond = 50;

    /// <summary>Opens and closes the scenes. The game sets `Build` before the first scene loads.</summary>
    public static Scenes Scenes { get; private set; } = new();
    public static GameTime Time { get; private set; } = new();
    public static WallClock Clock { get; private set; } = new();
    public static Random Random { get; private set; } = new();
    public static Input Input { get; private set; } = new();
    public static Screen Screen { get; private set; } = new();
    public static Tweens Tweens { get; private set; } = new();
    public static SoundPlayer Sound { get; private set; } = new();
    public static UserFiles Files { get; private set; } = new(UserFiles.DefaultFolder);
    public static Preferences Preferences { get; private set; } = new(Files);
    internal static Scheduler Scheduler { get; private set; } = new();

    /// <summary>Cancelled when the program ends.</summary>
    public static CancellationToken Quitting => Scheduler.Ended;
    public static bool QuitRequested { get; private set; }
    /// <summary>Asked when the player closes the window. False keeps it open, so that the game can ask a question first.</summary>
    public static Func<bool> MayClose { get; set; } = static () => true;
    /// <summary>True when the game's window has the focus, not another one.</summary>
    public static bool HasFocus { get; private set; } = true;

    /// <summary>Called once a frame before the scene, whatever scene is open.</summary>
    public static event Action? EveryFrame;
    public static event Action<bool>? FocusChanged;
    /// <summary>Called once at the end, while everything still works. No frame follows.</summary>
    public static event Action? Ending;

    public static void Begin(AppOptions options)
    {
        End();
        // Numbers in files are written alike in every country
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        Machine.GiveBackPictures();
        Fonts.Begin();
        EveryFrame = null;
        FocusChanged = null;
        (QuitRequested, HasFocus) = (false, true);
        MayClose = static () => true;
        Files = new(options.DataFolder ?? UserFiles.DefaultFolder);
        Log.Open(Files, options.Quiet);
        Preferences = new(Files);
        Time = new();
        Clock = new() { Start = options.Date };
        Random = options.Seed is { } seed ? new(seed) : new();
        Input = new();
        Screen = new();
        Tweens = new();
        Sound = new();
        Scenes = new();
        Scheduler = new();
        Scheduler.Claim();
        Background.Begin();
    }

    /// <summary>One turn of the loop: what was waited for, the fixed steps that are due, then the frame.</summary>
    public static void Advance(float seconds)
    {
        Scheduler.Claim();
        Time.Pass(seconds, rests: Scenes.Current?.Rests == true, out var steps);
        Background.Deliver();
        Scheduler.Pump();
        for (var i = 0; i < steps; i++)
        {
            Time.StepCount++;
            Scenes.Current?.FixedStep();
        }
        foreach (var turn in Delegate.EnumerateInvocationList(EveryFrame)) Log.Try(turn);
        Tweens.Update(Time.Delta);
        Scenes.Current?.Frame();
        Scenes.ChangeIfAsked();
        Input.EndFrame();
    }

    public static void Draw(Painter painter) => Scenes.Current?.Draw(painter);

    public static void Quit() => QuitRequested = true;

    internal static void TellFocus(bool focused)
    {
        HasFocus = focused;
        foreach (var listener in Delegate.EnumerateInvocationList(FocusChanged)) Log.Try(() => listener(focused));
    }

    /// <summary>Closes the scene, ends all waiting work and the sound; the hosts call it when their loop is over.</summary>
    public static void End()
    {
        var lastWords = Ending;
        Ending = null;
        foreach (var word in Delegate.EnumerateInvocationList(lastWords)) Log.Try(word);
        Scenes.Close();
        Scheduler.End();
        Background.End();
        Files.Close();
        Sound.Dispose();
    }
}

public sealed record AppOptions
{
    public int? Seed { get; init; }
    public DateTime? Date { get; init; }
    public string? DataFolder { get; init; }
    /// <summary>Nothing is written to the console.</summary>
    public bool Quiet { get; init; }
}
