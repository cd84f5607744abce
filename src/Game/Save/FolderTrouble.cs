namespace CoreGame;

/// <summary>Finds out why no game can be saved in the player's folder, and says so in words for him.</summary>
internal static class FolderTrouble
{
    private const int NoSpace = 28, ReadOnly = 30, DiskFull = unchecked((int)0x80070070);

    /// <summary>Null when games can be saved.</summary>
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
