using Mainmenu;

namespace CoreGame;

/// <summary>Handles links that open the game. Only a link to the news has an effect.</summary>
public static class DeepLinkManager
{
    private const string Left = "opened-link.txt";
    private const float Glances = 1;

    /// <summary>How the game's own links begin.</summary>
    internal static string Prefix => Settings.Get("link_prefix") ?? "tirovan://game?";

    /// <summary>The arguments with which the program was started. One of them may be a link.</summary>
    public static string[] Arguments { get; set; } = [];

    /// <summary>The last link received.</summary>
    public static string deeplinkURL { get; private set; } = "[none]";

    /// <summary>Handles a link among the arguments, and then looks regularly for links from other starts of the program.</summary>
    public static void initializeDeepLink(params string[] arguments)
    {
        deeplinkURL = "[none]";
        if (LinkIn(arguments) is { } link) onDeepLinkActivated(link);
        Wait.Run(LookForOthers);
    }

    /// <summary>Called when the game already runs and a link has started the program a second time. Writes the link into a file for the
    /// first program. False when there is no link, or when it cannot be written.</summary>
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

    /// <summary>Handles a link. The news open in the menu or in the game, after the popups that are already waiting.</summary>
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
