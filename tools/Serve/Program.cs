/*
 * Starts a Server on the given folder and keeps the process alive while it answers. Wrong
 * arguments, or a start that fails on files, port or settings, print to the error stream and
 * return 1.
 */
using Tirovan.Tools;

// Serves the game's stand-in on a port of this computer, so that several games meet in it
var port = 8642;
// Without a second argument the port keeps its default; a second argument that is no integer leads
// to the usage text.
if (args is not ([_] or [_, _]) || (args.Length == 2 && !int.TryParse(args[1], out port)))
{
    Console.Error.WriteLine("""
        usage: serve FOLDER [PORT]
        Answers for database, date, versions, online saves, gift codes and content texts. It listens on this computer only;
        src/Game/Services/README.md says how friends on other computers reach it. In FOLDER:
          settings.json                  written at the start: copy it into the data folder of every game that is to meet here
          documents.db                   what the games have stored
          gift-codes.json                { "CODE": { "RewardClaim": [{ "Identifier": "money", "Ammount": 100 }] } }
          version_androidRelease.txt     the newest version, such as 1.2.0 (version_androidBeta.txt for betas)
          content/KIND.json, .version    corrected texts; src/DevTools/README.md says how to make them
          content/CGImages/news.jpg      the town's newspaper; other photos by the names that illustrated scenes give them
          craftingClue_en.txt, _id.txt   the https address of the page about crafting
          devices.json, devices-version.txt   a newer table of what computers can bear
          remote-config.json, ad.json    only for games whose analytics_service or ad_network is set to this server by hand
        """);
    return 1;
}

try
{
    // The constructor listens first and writes the settings file last, so the file is there once
    // the address is printed, and a port already in use leaves it untouched.
    using var server = new Server(args[0], port);
    Console.WriteLine($"Serving at {server.Address}. Games find it with a copy of {server.SettingsFile}. Ctrl+C ends it.");
    // Requests are answered in the background; this endless wait only keeps the server from being
    // disposed.
    await Task.Delay(Timeout.Infinite);
    return 0;
}
catch (Exception e) when (e is IOException or UnauthorizedAccessException or System.Text.Json.JsonException)
{
    Console.Error.WriteLine($"Cannot serve {args[0]} on port {port}: {e.Message}");
    return 1;
}
