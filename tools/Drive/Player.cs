using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Plays the game through its interface: sees what is on the screen, taps, drags, types and walks.</summary>
public sealed class Player : IDisposable
{
    private const float PointerStep = 0.06f;
    private readonly DriveOptions options;
    private readonly string folder;
    private HeadlessHost host = null!;
    private DateTime today;

    public Player(DriveOptions options)
    {
        (this.options, today) = (options, options.Date);
        folder = options.DataFolder ?? Directory.CreateTempSubdirectory("tirovan-drive").FullName;
        Log.ErrorWritten += Remember;
        Start(options.Scene);
    }

    /// <summary>The errors that were logged.</summary>
    public List<string> Errors { get; } = [];
    public Scene Scene => App.Scenes.Current ?? throw new CannotException("no scene is open");

    private void Start(string? scene)
    {
        var isFirst = host == null;
        host = new(new AppOptions { Seed = options.Seed, Date = today, DataFolder = folder }, options.Width, options.Height);
        // A new program knows nothing of what the last one was about to do
        GameData.passedData = null;
        DevTools.Begin(scene);
        var wasChosen = App.Preferences.Has("language");
        // After the first start the player's own choice of language stays
        if (!wasChosen || (isFirst && options.Language != null))
            GameData.language = (int)Enum.Parse<languageCode>(options.Language ?? nameof(languageCode.English), ignoreCase: true);
        if (wasChosen) App.Preferences.Set("language", GameData.language);
        Until(() => App.Scenes.Current != null, "the first scene", 5);
    }

    public void Wait(float seconds) => host.Run(seconds);

    public void Until(Func<bool> seen, string what, float seconds)
    {
        for (var end = App.Time.Seconds + seconds; !seen(); host.Frame())
            if (App.Time.Seconds >= end) throw new CannotException($"{what} does not come within {seconds} s");
    }

    public bool IsFreeIn(string scene) =>
        Scene.Name.Equals(scene, StringComparison.OrdinalIgnoreCase) && gameBase.instance is null or { gameIsReady: true };

    public void Tap(string what) => Tap(Sight.Place(Scene, what, forTap: true));

    public void Tap(Vector2 at)
    {
        App.Input.PointerMove(at);
        Wait(PointerStep);
        App.Input.PointerPress(at);
        Wait(PointerStep);
        App.Input.PointerRelease(at);
        Wait(PointerStep);
    }

    public void PointAt(Vector2 at)
    {
        App.Input.PointerMove(at);
        Wait(PointerStep);
    }

    public void Drag(string what, string where) => Drag(Sight.Place(Scene, what, forTap: false), Sight.Place(Scene, where, forTap: false));

    public void Drag(Vector2 from, Vector2 to)
    {
        App.Input.PointerMove(from);
        App.Input.PointerPress(from);
        for (var i = 1; i <= 10; i++)
        {
            App.Input.PointerMove(Vector2.Lerp(from, to, i / 10f));
            host.Frame();
        }
        App.Input.PointerRelease(to);
        Wait(PointerStep);
    }

    public void Type(string text)
    {
        foreach (var letter in text)
        {
            App.Input.Text(letter.ToString());
            host.Frame();
        }
    }

    public void Press(string name, float seconds)
    {
        // "1" alone would be read as the first key of the list
        if (!Enum.TryParse<Key>(name is [>= '0' and <= '9'] ? $"D{name}" : name, ignoreCase: true, out var key)) throw new CannotException($"there is no key \"{name}\"");
        App.Input.KeyDown(key);
        Wait(seconds);
        App.Input.KeyUp(key);
        host.Frame();
    }

    /// <summary>Sends the player to a place and waits until he is there.</summary>
    public void Walk(Vector2 place)
    {
        var walker = Scene.Find("/characters/player")?.Get<Walker>() ?? throw new CannotException("there is no player here");
        if (!walker.GoTo(place)) throw new CannotException($"no way leads there; {Sight.Point(walker.Goal)} is the nearest place");
        Until(() => !walker.HasGoal || App.Scenes.Current != walker.Scene, "the end of the way", 60);
        var isLeaving = App.Scenes.Current != walker.Scene || gameBase.instance is { gameIsReady: false };
        if (!isLeaving && Vector2.Distance(walker.Entity.WorldPosition, place) > 0.5f)
            throw new CannotException($"the player was stopped at {Sight.Point(walker.Entity.WorldPosition)}");
    }

    /// <summary>Opens a popup of the game directly, when the player's own way to it would be long.</summary>
    public void Open(string popup)
    {
        if (!Enum.TryParse<popupName>(popup, ignoreCase: true, out var name)) throw new CannotException($"there is no popup \"{popup}\"");
        Game.InstantiatePopup(name);
    }

    private static gameBase Game => gameBase.instance ?? throw new CannotException("nobody plays here");

    /// <summary>Draws the current picture.</summary>
    public void Look() => host.Draw();

    /// <summary>Saves a picture of the screen. Changes are painted in the background, so a few frames are drawn first.</summary>
    public void Shot(string file)
    {
        for (var i = 0; i < 5; i++)
        {
            host.Draw();
            host.Frame();
        }
        host.Shot(file);
    }

    /// <summary>Saves the game in its first slot, ends the program, starts it anew on the same files, perhaps on another day,
    /// and goes on in the same place.</summary>
    public void SaveAndRestart(DateTime? date = null)
    {
        Game.InstantiatePopup(popupName.SaveConfirm);
        // Popups that are already waiting come first
        new Habits(this).ReadOn(() => Sees("save"));
        var place = Scene.Name;
        TapWhenSeen("save");
        SaveInFirstSlot();
        Until(() => IsFreeIn(place), place, 30);
        today = date ?? today;
        Restart();
        Until(() => IsFreeIn(place), place, 30);
    }

    /// <summary>Saves the game in the first slot of the open list.</summary>
    public void SaveInFirstSlot()
    {
        TapWhenSeen("slot 1");
        Wait(0.5f);
        if (Sees("yes")) TapWhenSeen("yes");
        Type("Driven ");
        TapWhenSeen("ok");
        Until(() => Scene.Name == "breakScene", "the end of saving", 10);
    }

    /// <summary>Ends the program, starts it anew on the same files and loads the first slot.</summary>
    public void Restart(Action? meanwhile = null) => RestartWith("load game", meanwhile);

    /// <summary>Ends the program, starts it anew on the same files and begins a new game plus from the first slot.</summary>
    public void BeginNewGamePlus() => RestartWith("new game plus");

    private void RestartWith(string choice, Action? meanwhile = null)
    {
        host.Dispose();
        meanwhile?.Invoke();
        Start(null);
        SkipToMenu();
        LoadFirstSlot(choice);
    }

    /// <summary>Loads the first slot from the menu.</summary>
    public void LoadFirstSlot(string choice = "load game")
    {
        TapWhenSeen(choice);
        TapWhenSeen("slot 1");
    }

    /// <summary>Skips the logo, the loading screen and the menu's first questions.</summary>
    public void SkipToMenu()
    {
        Until(() =>
        {
            Press(nameof(Key.Space), 0.1f);
            return Scene.Name == "mainMenu" && Sees("load game");
        }, "the menu", 30);
        CloseMenuWindows();
    }

    public void CloseMenuWindows()
    {
        for (Wait(1); Scene.Interface.Popups.Children.Count > 0; Wait(0.5f)) Press(nameof(Key.Escape), 0.1f);
    }

    private bool Sees(string name) => Scene.Interface.All.Any(widget => widget.Name == name && widget.IsOnScreen);

    private void TapWhenSeen(string name)
    {
        Until(() => Sees(name), name, 10);
        Wait(0.4f);
        Tap(name);
    }

    private void Remember(string line)
    {
        lock (Errors) Errors.Add(line);
    }

    public void Dispose()
    {
        Log.ErrorWritten -= Remember;
        host.Dispose();
        if (options.DataFolder == null) Directory.Delete(folder, recursive: true);
    }
}
