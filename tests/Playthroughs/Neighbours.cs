using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Several players on one served stand-in. They play one after another, each with files of his own.</summary>
internal sealed class Neighbours : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("tirovan-neighbours").FullName;
    private readonly Server server;
    private readonly float patience = Web.Patience;
    private Player? player;

    public Neighbours()
    {
        Web.Patience = CutLine.Patience;
        server = new(Served, CutLine.FreePort());
        Line = new(server.Address);
    }

    public CutLine Line { get; }
    /// <summary>The folder for the files that the server hands out.</summary>
    public string Served => Path.Combine(folder, "served");
    /// <summary>The player whose turn it is.</summary>
    public Player Player => player ?? throw new InvalidOperationException("Nobody plays yet");

    /// <summary>Lets a new player begin in a scene of the game.</summary>
    public void Begin(string name, sceneName scene)
    {
        SitDown(name, scene.ToString());
        Player.Until(() => Player.IsFreeIn(scene.ToString()), $"{scene}", 30);
        Connect(name);
    }

    /// <summary>Lets a player go on with the game in his first slot.</summary>
    public void Return(string name)
    {
        SitDown(name, null);
        Player.Restart();
        Player.Until(() => gameBase.instance is { gameIsReady: true }, "the saved game", 30);
        Connect(name);
    }

    public void Play(string script)
    {
        var told = new StringWriter();
        Assert.True(Script.Run(Player, new StringReader(script), told), told.ToString());
    }

    public bool Sees(string text) => Script.Run(Player, new StringReader($"expect \"{text}\""), TextWriter.Null);

    /// <summary>Waits until a text can be seen.
    /// The server answers in real time, and a second of the game takes much less than that.</summary>
    public void See(string text)
    {
        var told = new StringWriter();
        for (var end = DateTime.UtcNow.AddSeconds(30); !Script.Run(Player, new StringReader($"expect \"{text}\""), told); Thread.Sleep(10))
        {
            Assert.True(DateTime.UtcNow < end, told.ToString().Split('\n')[^2]);
            Player.Wait(0.1f);
        }
        Player.Wait(1);
    }

    /// <summary>Buys a room at the reception of the tower, and saves the game in the first slot.</summary>
    public void BuyRoom(string name)
    {
        Enrich();
        new Habits(Player).Use("resepsionis");
        Play($"""
            wait 1
            tap buy
            wait 0.5
            tap yes
            wait 0.5
            type "{name}"
            tap yes
            """);
        // A new room is saved at once
        See("Empty");
        Player.SaveInFirstSlot();
        Player.Until(() => Player.IsFreeIn("inside_apartment"), "the new room", 30);
    }

    /// <summary>Visits a room by the lift in the lobby. The visitor must not have any favourites yet.</summary>
    public void Visit(string number)
    {
        new Habits(Player).Use("lift");
        Play("""
            wait 1
            tap visit
            """);
        See(GameData.localApartments.Count > 0 ? "No favourites yet" : "No room of your own yet?");
        Play($"""
            tap byNumber
            wait 0.5
            type {number}
            tap yes
            """);
    }

    /// <summary>Takes the player to his own room by the lift.</summary>
    public void GoHome()
    {
        new Habits(Player).GoTo(nameof(sceneName.inside_lobby));
        new Habits(Player).Use("lift");
        Play("""
            wait 1
            tap ownRoom
            wait 0.5
            tap yes
            """);
        Player.Until(() => Player.IsFreeIn("inside_apartment"), "the own room", 30);
        Player.Wait(1);
    }

    private static void Enrich()
    {
        GameData.money = 100_000;
        (GameData.INVENTORY_ITEM[(int)ItemEnum.friendshipToken], GameData.INVENTORY_ITEM[(int)ItemEnum.GoldenFriendshipToken]) = (3, 1);
    }

    public void Dispose()
    {
        player?.Dispose();
        Line.Dispose();
        server.Dispose();
        Web.Patience = patience;
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Tells the game of the server only after its start.
    /// The start asks for the date, and would be over before the answer comes.</summary>
    private void Connect(string name)
    {
        var settings = File.ReadAllText(server.SettingsFile).Replace(server.Address, Line.Address);
        File.WriteAllText(Path.Combine(folder, name, "settings.json"), settings);
    }

    private void SitDown(string name, string? scene)
    {
        player?.Dispose();
        var files = Directory.CreateDirectory(Path.Combine(folder, name)).FullName;
        File.Delete(Path.Combine(files, "settings.json"));
        player = new(new() { DataFolder = files, Scene = scene });
    }
}
