using Mainmenu;

namespace CoreGame;

/// <summary>Links that open the game. The one that it acts on asks for the news.</summary>
public static class DeepLinkManager
{
    private const string Left = "opened-link.txt";
    private const float Glances = 1;

    /// <summary>How the game's own links begin.</summary>
    internal static string Prefix => Settings.Get("link_prefix") ?? "tirovan://game?";

    /// <summary>What the program was started with; a link may be among it.</summary>
    public static string[] Arguments { get; set; } = [];

    /// <summary>The last link received.</summary>
    public static string deeplinkURL { get; private set; } = "[none]";

    /// <summary>The program is started with the link as its argument.</summary>
    public static void initializeDeepLink(params string[] arguments)
    {
        deeplinkURL = "[none]";
        if (LinkIn(arguments) is { } link) onDeepLinkActivated(link);
        Wait.Run(LookForOthers);
    }

    /// <summary>While the game runs, a link starts the program once more. That one leaves it beside its files and ends.
    /// False when there is no link, or no room for it.</summary>
    public static bool PassOn(string[] arguments)
    {
        if (LinkIn(arguments) is not { } link) return false;
        try
        {
            App.Files.WriteText(Left, link);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"The link cannot be passed on: {e.Message}");
            return false;
        }
    }

    private static string? LinkIn(string[] arguments) => arguments.FirstOrDefault(a => a.Contains("://", StringComparison.Ordinal));

    private static async Task LookForOthers()
    {
        for (var quitting = App.Quitting; ; await Wait.Seconds(Glances, quitting))
            try
            {
                if (!App.Files.Exists(Left) || App.Files.ReadText(Left) is not { } link) continue;
                App.Files.Delete(Left);
                onDeepLinkActivated(link);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                // The other program may still be writing
                Log.Warn($"{Left} cannot be taken: {e.Message}");
            }
    }

    /// <summary>The news wait their turn in the menu or in the game, whichever is up.</summary>
    public static void onDeepLinkActivated(string url)
    {
        deeplinkURL = url;
        Log.Info($"DEEP LINK ACTIVATED : {url}");
        if (!url.Contains(Prefix, StringComparison.Ordinal) || url.Split('?') is not [_, "news", ..]) return;
        soundLibrary.playSound(soundEnum.click01);
        if (MainmenuScript.instance is { } menu) menu._popupmanager.queuePopup(Mainmenu.popupName.newsPopup);
        else PopUpManager.Queue(popupName.newsPopup);
    }
}
