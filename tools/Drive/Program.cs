/*
 * Turns the command line into DriveOptions, plays a script file or standard input through one
 * Player, and answers by exit code: 0 when Script.Run succeeds, 1 when it reports failure, 2 when
 * the language is unknown or no script was named.
 */
using Tirovan.Tools;

var options = new DriveOptions();
string? script = null;
for (var i = 0; i < args.Length; i++)
{
    // Moves i onto the value, so that the loop does not take it for an option or the script. When
    // nothing follows, i has still moved, and args[i - 1] names the option.
    string Value() => ++i < args.Length ? args[i] : throw new ArgumentException($"{args[i - 1]} needs a value");
    switch (args[i])
    {
        case "--seed": options.Seed = int.Parse(Value()); break;
        case "--date": options.Date = DateTime.Parse(Value()); break;
        case "--language":
            options.Language = Value();
            if (Enum.TryParse<CoreGame.languageCode>(options.Language, ignoreCase: true, out _)) break;
            Console.Error.WriteLine($"The game speaks {string.Join(", ", Enum.GetNames<CoreGame.languageCode>())}.");
            return 2;
        case "--data": options.DataFolder = Value(); break;
        case "--scene": options.Scene = Value(); break;
        case "--size":
            var size = Value().Split('x');
            (options.Width, options.Height) = (int.Parse(size[0]), int.Parse(size[1]));
            break;
        // Leaves script null, so --help alone ends in the usage text.
        case "--help": break;
        default: script = args[i]; break;
    }
}
if (script == null)
{
    Console.Error.WriteLine($"""
        Plays the game without a window: ./drive FILE, or - for standard input.
        {Script.Help}
        It begins with the logo, or with --scene in a new game at that place.
        Options: --seed N  --date 2026-03-20T08:00  --language English  --data DIR  --scene NAME  --size 1920x1080
        """);
    return 2;
}

using var player = new Player(options);
return Script.Run(player, script == "-" ? Console.In : File.OpenText(script), Console.Out) ? 0 : 1;
