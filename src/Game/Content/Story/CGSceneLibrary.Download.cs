namespace CoreGame;

/// Scenes may show photos of the content server. They are kept for the next time, when the player allows it.
public sealed partial class CGSceneLibrary
{
    private const string folder = "SpriteAsset";
    private const float secondsForSize = 5, secondsForPicture = 15;
    private const int attempts = 2;

    /// Nothing until a server is set; then only pictures fetched earlier are shown.
    public static IPictureServer? PictureServer { get; set; }

    /// The kept picture while the server's is as big, otherwise the server's. The text tells how far the download is.
    public static async Task<Picture?> downloadImage(string name, Action<string>? progress = null)
    {
        if (!name.All(sign => char.IsAsciiLetterOrDigit(sign) || sign is '_' or '-') || name == "")
        {
            Log.Warn($"\"{name}\" is no name of a picture");
            return null;
        }
        var kept = ReadKept(name);
        if (PictureServer is not { } server) return Show(kept);
        for (var attempt = 0; attempt < attempts; attempt++)
        {
            var size = kept == null ? 0 : await Wait.AtMost(server.GetSize(name), secondsForSize, 0);
            if (kept != null && (size < 1 || size == kept.Length)) return Show(kept);
            var tell = attempt == 0 ? progress : null;
            var sent = await Wait.AtMost(server.Get(name, share => tell?.Invoke($"Download {share * 90:F0}%")), secondsForPicture, null);
            if (Show(sent) is not { } picture) continue;
            progress?.Invoke("Download 100%");
            if (GameData.DOWNLOAD_TO_LOCAL_STATE == 1) Keep(name, sent!);
            return picture;
        }
        return null;
    }

    private static Picture? Show(byte[]? photo) => photo == null ? null : Picture.FromPhoto(photo);

    private static string FileOf(string name) => $"{folder}/{name}.txt";

    /// A damaged file counts as missing.
    private static byte[]? ReadKept(string name)
    {
        try
        {
            return MorluDataFormat.Decode(App.Files.Read(FileOf(name)));
        }
        catch (Exception e)
        {
            Log.Warn($"{FileOf(name)} is thrown away: {e.Message}");
            App.Files.Delete(FileOf(name));
            return null;
        }
    }

    private static void Keep(string name, byte[] picture)
    {
        try
        {
            App.Files.Write(FileOf(name), MorluDataFormat.Encode(picture));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{FileOf(name)} cannot be written: {e.Message}");
        }
    }
}
