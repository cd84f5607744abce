namespace CoreGame;

public static class ClipboardExtension
{
    public static void CopyToClipboard(string str) => Clipboard.Text = str;
}
