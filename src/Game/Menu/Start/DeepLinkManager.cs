using Mainmenu;

namespace CoreGame;

/// <summary>Links that open the game. The one that it acts on asks for the news.</summary>
public static class DeepLinkManager
{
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
        if (arguments.FirstOrDefault(a => a.Contains("://", StringComparison.Ordinal)) is { } link) onDeepLinkActivated(link);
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
