namespace CoreGame;

/// Links that open the game. The one that it acts on asks for the news.
public static class DeepLinkManager
{
    internal const string Prefix = "tirovan://game?";

    /// The last link received.
    public static string deeplinkURL { get; private set; } = "[none]";

    /// Opens the news in the menu or in the game, whichever is up.
    public static event Action? NewsAsked;

    /// The program is started with the link as its argument.
    public static void initializeDeepLink(params string[] arguments)
    {
        if (arguments.FirstOrDefault(a => a.Contains("://", StringComparison.Ordinal)) is { } link) onDeepLinkActivated(link);
    }

    public static void onDeepLinkActivated(string url)
    {
        deeplinkURL = url;
        Log.Info($"Opened by the link {url}");
        if (url.Contains(Prefix, StringComparison.Ordinal) && url.Split('?')[1] == "news") NewsAsked?.Invoke();
    }
}

public static class ClipboardExtension
{
    public static void CopyToClipboard(string str) => Clipboard.Text = str;
}
