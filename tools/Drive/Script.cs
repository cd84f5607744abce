/*
 * Plays a text script as it is read: Run splits each line into words, and Do turns the first word
 * into a call on the player or on a helper such as Sight, Habits or Newcomer. A CannotException, a
 * badly written value or a missing word is reported with its line number and ends the run; other
 * exceptions go on to the caller. Commands share nothing but the player and the state of the game,
 * so each one starts from where the last one left off. A script that reaches its end still fails
 * if the player has gathered logged errors.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Tirovan.Tools;

/// <summary>A script plays the game line by line. The first line that cannot be done ends it.</summary>
public static partial class Script
{
    /// <summary>
    /// Program prints this text within its own usage. Nothing compares it with the cases in Do, so
    /// a new command has to be entered in both.
    /// </summary>
    public const string Help = """
        Each line is one command; # begins a remark, and words with blanks stand in "quotes":
          wait SECONDS                 until TEXT [SECONDS]         see
          tap NAME, TEXT or X,Y        drag FROM TO (each may be X,Y) type TEXT
          point NAME, TEXT or X,Y      (moves the mouse there without pressing)
          key NAME [SECONDS]           walk X,Y                     shot FILE.png
          expect TEXT                  expect not TEXT              save-and-restart [DATE]
          get FIELD                    set FIELD VALUE
          popup NAME                   (opens one whose own way in would be long)
          test KIND NAME               (plays a conversation, cutscene or cgscene; "key F1" opens all developer tools)
          midgame                      (week 25, with a house, friends, pets and full stores)
          life NAME                    (newcomer, midgame, father or leader, at home after the opening)
          wander DAYS [SEED]           (does whatever comes into his head, and tells what he never came to)
          round SEED                   (does so for a moment, while something waits for him)
          follow STEP [keys]           (does what hands and arrows show, up to a step of the opening such as FindHome or Errands)
          scene NAME [SECONDS]         (waits until the player can act there)
          read                         (to the end of talks and scenes, with the first answer)
          go SCENE                     (on foot)
        """;

    public static bool Run(Player player, TextReader script, TextWriter output)
    {
        var number = 0;
        while (script.ReadLine() is { } line)
        {
            // Blank lines and remarks are counted too, so the number in a message is that of the
            // line in the script.
            number++;
            // Quotes hold a word together and are then cut off: tap "load game" becomes the two
            // words tap and load game.
            var words = Words().Matches(line).Select(m => m.Value.StartsWith('"') ? m.Value[1..^1] : m.Value).ToArray();
            if (words.Length == 0 || words[0].StartsWith('#')) continue;
            try
            {
                // Do reads its words without counting them first. A bare "wait" asks for words[0]
                // of an empty array, and the IndexOutOfRangeException is reported below as a
                // missing word.
                Do(player, words[0], words[1..], output);
            }
            catch (Exception e) when (e is CannotException or FormatException or IndexOutOfRangeException)
            {
                output.WriteLine($"line {number}, {line.Trim()}: {(e is IndexOutOfRangeException ? "a word is missing" : e.Message)}");
                return false;
            }
        }
        // Errors from the log do not stop the script while it runs. They are listed here and turn
        // the result to false, which Program passes on as exit code 1.
        foreach (var error in player.Errors) output.WriteLine(error);
        return player.Errors.Count == 0;
    }

    private static void Do(Player player, string command, string[] words, TextWriter output)
    {
        // A case with a condition must stand before the plain case of the same name, or it would
        // never be reached: "tap 10,20" goes to the point, "tap ok" to the name.
        switch (command)
        {
            case "wait": player.Wait(Number(words[0])); break;
            case "until":
                player.Until(() => Sight.Sees(player.Scene, words[0]), $"\"{words[0]}\"", words.Length > 1 ? Number(words[1]) : 10);
                break;
            case "scene":
                player.Until(() => player.IsFreeIn(words[0]), $"scene {words[0]}", words.Length > 1 ? Number(words[1]) : 10);
                break;
            case "tap" when Point(words[0]) is { } at: player.Tap(at); break;
            // The words are joined again with single blanks, so "tap load game" works without
            // quotes. Drag needs them, since it takes its two places from one word each.
            case "tap": player.Tap(Rest(words)); break;
            case "popup": player.Open(words[0]); break;
            case "test":
                player.Until(() => CoreGame.gameBase.instance is { gameIsReady: true }, "a scene of the game", 10);
                if (!CoreGame.testingEditor.instance.Test(words[0], words[1])) throw new CannotException("there is nothing of that name");
                player.Wait(0.1f);
                break;
            case "point": player.PointAt(Place(player, Rest(words))); break;
            case "drag": player.Drag(Place(player, words[0]), Place(player, words[1])); break;
            case "type": player.Type(Rest(words)); break;
            case "key": player.Press(words[0], words.Length > 1 ? Number(words[1]) : 0.1f); break;
            case "walk": player.Walk(Point(words[0]) ?? throw new FormatException("a place is written X,Y")); break;
            case "see": output.WriteLine(Sight.Report(player.Scene)); break;
            case "shot": player.Shot(words[0]); break;
            case "expect" when words[0] == "not":
                if (Sight.Sees(player.Scene, Rest(words[1..]))) throw new CannotException("the text is there");
                break;
            case "expect":
                if (!Sight.Sees(player.Scene, Rest(words)))
                    throw new CannotException($"only this is there: {string.Join(" | ", Sight.Texts(player.Scene))}");
                break;
            case "get": output.WriteLine($"{words[0]} = {StateField.Get(words[0])}"); break;
            case "set": StateField.Set(words[0], Rest(words[1..])); break;
            // In these two scenes there is no game to change, so the command is refused before any
            // data is touched.
            case "midgame" when player.Scene.Name is "intro" or "mainMenu":
                throw new CannotException("no game runs yet: begin one with --scene NAME or with \"life midgame\"");
            case "midgame":
                CoreGame.DataLoader.adjustTestingSceneData();
                // Loading the current scene by its own name builds it anew from the data that was
                // just changed.
                Engine.App.Scenes.Load(player.Scene.Name);
                player.Wait(1);
                break;
            case "read": new Habits(player).ReadOn(); break;
            case "go": new Habits(player).GoTo(words[0]); break;
            case "life": Lives.Become(player, words[0]); break;
            // Without a seed it is 1, so the plain command makes the same random choices each
            // time.
            case "wander": Wander(player, int.Parse(words[0]), words.Length > 1 ? int.Parse(words[1]) : 1, output); break;
            case "round": new Rounds(player).Play(int.Parse(words[0])); break;
            case "follow":
                // Unlike the names of keys and popups, a step must be written with its exact
                // capitals: FindHome is known, findhome is not.
                var step = Enum.TryParse<CoreGame.OpeningStep>(words[0], out var known) ? known : throw new FormatException("no such step");
                new Newcomer(player, byKeys: words is [_, "keys"]).FollowUntil(() => CoreGame.GameData.OPENING == step);
                break;
            case "save-and-restart":
                // Exactly one word is taken as the date, so a date and time with a blank between
                // them must stand in quotes. With null the player keeps the day he has.
                player.SaveAndRestart(words is [var date] ? DateTime.Parse(date, CultureInfo.InvariantCulture) : null);
                break;
            default: throw new CannotException("there is no such command");
        }
    }

    private static void Wander(Player player, int days, int seed, TextWriter output)
    {
        var tally = new Tally();
        try
        {
            new Wanderer(player, tally, seed).Live(days);
        }
        finally
        {
            // Written even when Live throws, so the tally up to that point is not lost. The
            // exception then goes on to Run, which writes the failed line below it.
            output.WriteLine(tally);
        }
    }

    private static string Rest(string[] words) => string.Join(' ', words);

    /// <summary>
    /// Coordinates are tried first, so a text that reads as X,Y is never looked up on the screen.
    /// </summary>
    private static Vector2 Place(Player player, string text) => Point(text) ?? Sight.Place(player.Scene, text, forTap: false);

    /// <summary>
    /// The invariant culture makes 0.5 mean one half whatever the language of the machine.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// Gives null unless there are exactly two numbers around one comma, and callers then try the
    /// text as a name or refuse it. "100,-50" becomes a point; "Yes, please" has two parts but no
    /// numbers, so it stays a text.
    /// </summary>
    private static Vector2? Point(string text) =>
        text.Split(',') is [var x, var y]
            && float.TryParse(x, CultureInfo.InvariantCulture, out var left)
            && float.TryParse(y, CultureInfo.InvariantCulture, out var up)
            ? new(left, up) : null;

    /// <summary>
    /// The quoted form must come first. Otherwise \S+ would match from the opening quote and break
    /// "load game" at the blank.
    /// </summary>
    [GeneratedRegex("""
        "[^"]*"|\S+
        """)]
    private static partial Regex Words();
}
