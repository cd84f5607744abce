using System.Reflection;

namespace CoreGame;

/// <summary>Says in which scene a mini-game is played.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class MinigameAttribute(sceneName scene) : Attribute
{
    public sceneName Scene => scene;
}

/// <summary>The rules of a mini-game's scene. Popups, notices, fades and the player's walk work as in the town.</summary>
public abstract class Minigame : Component
{
    private const float Corner = 70;
    private static readonly Dictionary<string, Type> games = typeof(Minigame).Assembly.GetTypes()
        .SelectMany(type => type.GetCustomAttributes<MinigameAttribute>(), (type, game) => ($"{game.Scene}", type))
        .ToDictionary(StringComparer.OrdinalIgnoreCase);

    /// <summary>True once the player is leaving the game.</summary>
    protected bool IsLeaving { get; private set; }
    public gameBase Stage { get; private set; } = null!;
    public MinigamePopups Popups { get; private set; } = null!;
    /// <summary>Holds everything that the game shows on the screen.</summary>
    public Widget Canvas { get; private set; } = null!;
    /// <summary>The cross in the corner; Escape presses it too.</summary>
    public PushButton closeButton { get; private set; } = null!;
    /// <summary>The player's character; null in games without one.</summary>
    public MoveAndAnimateCharacter? Player { get; private set; }

    /// <summary>True when clicks and keys move the player and let him use things.</summary>
    public virtual bool PlayerWalks { get; protected set; }
    /// <summary>True while the player drags something across the screen, so that captions in the scene are hidden.</summary>
    public virtual bool IsCarrying => false;
    /// <summary>True when the scene is ready and no popup, notice, cutscene or tutorial blocks the game.</summary>
    public bool IsInPlay => Stage is { gameIsReady: true, IsBlocked: false };
    /// <summary>The key of the text for a prize that does not fit into the bag.</summary>
    public virtual string BagFullText => "tX_backpackFull";
    /// <summary>The key of the question that the player is asked when he wants to leave.</summary>
    public virtual string ExitText => "tX_confirmExitMinigame";
    protected virtual musicEnum Theme => musicEnum.WorkTheme;
    /// <summary>Only the game knows when it ends, so the scene cannot go on when the game fails.</summary>
    protected sealed override bool IsVital => true;

    public static IEnumerable<string> Scenes => games.Keys;
    public static bool Has(string scene) => games.ContainsKey(scene);

    /// <summary>The mini-game of this scene; null when the scene has none.</summary>
    public static Minigame? Of(string scene) => games.TryGetValue(scene, out var type) ? (Minigame)Activator.CreateInstance(type)! : null;

    /// <summary>Puts the game into its scene, together with the controller that serves it.</summary>
    public void Join(Entity script)
    {
        Stage = script.Add(new gameBase { minigame = this });
        Popups = script.Add(new MinigamePopups(Stage));
        Canvas = script.Scene.Interface.Hud.Add(new Widget { Name = "minigame", LeavesKeys = true });
        closeButton = Canvas.Add(new PushButton("", exitGame, ButtonKind.Leave)
        {
            Name = "close", Icon = Icons.Get("close"), Size = new(84, 84),
        });
        Player = script.Scene.Find("/characters/player")?.Get<MoveAndAnimateCharacter>();
        script.Add(this);
    }

    public sealed override void Start()
    {
        Player?.ChangeCostume(noVehicle: true);
        soundLibrary.playMusic(Theme);
        Begin();
    }

    public sealed override void LateFrame()
    {
        closeButton.Position = new(App.Screen.Visible.Right - Corner, App.Screen.Visible.Top - Corner);
        if (IsInPlay && App.Input.Use(Key.Escape)) closeButton.Press();
    }

    /// <summary>Reads the packet and sets the game up, before anything is seen.</summary>
    protected abstract void Begin();

    /// <summary>Called when the player wants to leave before the end.</summary>
    public abstract void exitGame();

    /// <summary>Gives a body to a character that the scene file names, or to a new one.</summary>
    public MoveAndAnimateCharacter AddCharacter(string name, string look, Direction facing = Direction.front) =>
        MoveAndAnimateCharacter.Embody(Scene.Reach($"/characters/{name}"), look, facing);

    /// <summary>Stops all characters, as while a question is open, or lets them go on.</summary>
    public void Freeze(bool frozen)
    {
        foreach (var character in Scene.All<MoveAndAnimateCharacter>()) character.IsFrozen = frozen;
    }

    /// <summary>Writes the result down and leaves for the place that the packet names. Only the first result counts.</summary>
    public void Finish(PlayPacket packet, bool isWinning)
    {
        if (IsLeaving) return;
        packet.isWinning = isWinning;
        GameData.minigameData = packet;
        Leave(nameof(sceneName.breakScene));
    }

    /// <summary>Leaves without a result, for games that end without a packet.</summary>
    public void Leave(string scene, Vector2 position = default)
    {
        if (IsLeaving) return;
        (IsLeaving, closeButton.Visible) = (true, false);
        Popups.Clear();
        Stage.GoToScene(scene, position);
    }
}
