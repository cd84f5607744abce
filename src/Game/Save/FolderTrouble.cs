namespace CoreGame;

/// <summary>Why the player's folder takes no files, in words that help him.</summary>
internal static class FolderTrouble
{
    private const int NoSpace = 28, ReadOnly = 30, DiskFull = unchecked((int)0x80070070);

    /// <summary>Nothing where games can be saved.</summary>
    public static string? Find()
    {
        const string trial = "trial";
        try
        {
            App.Files.Write(trial, new byte[4096]);
            App.Files.Delete(trial);
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"Nothing can be saved: {e.Message}");
            return Describe(e);
        }
    }

    public static string Describe(Exception e) =>
        e.HResult is NoSpace or DiskFull ? TextLibrary.showText("tX_folder_full")
        : e is UnauthorizedAccessException || e.HResult == ReadOnly ? TextLibrary.showText("tX_folder_closed", App.Files.Folder)
        : TextLibrary.showText("tX_folder_busy", App.Files.Folder);
}
