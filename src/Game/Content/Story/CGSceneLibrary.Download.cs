using System.Security.Cryptography;

namespace CoreGame;

/// <summary>Scenes may show photos of the content server. They are kept for the next time, when the player allows it.</summary>
public sealed partial class CGSceneLibrary
{
    private const string LOCAL_ASSET_DIR_NAME = "SpriteAsset";
    private const float secondsForSize = 5, secondsForPicture = 15, shareOfArrival = 90;
    private const int attempts = 2;

    /// <summary>The server that has the photos. When it is null, only photos downloaded earlier are shown.</summary>
    public static IPictureServer? PictureServer { get; set; }

    /// <summary>The saved picture if it is as big as the server's, otherwise the server's; null when there is neither. `progressText`
    /// tells how far the download is.</summary>
    public static async Task<Picture?> downloadImage(string name, Action<string>? progressText = null)
    {
        if (!ContentPhoto.IsName(name))
        {
            Log.Warn($"\"{name}\" is no name of a picture");
            return null;
        }
        for (var attempt = 0; attempt < attempts; attempt++)
            if ((await CheckAndGetFileLocal(name) ?? await Fetch(name, attempt == 0 ? progressText : null)) is { } picture) return picture;
        return null;
    }

    /// <summary>The saved picture; null when there is none or the server's has another size. When the server does not tell the size,
    /// the saved one is used.</summary>
    private static async Task<Picture?> CheckAndGetFileLocal(string name)
    {
        if (LoadLocalImageFile(name) is not var (length, picture)) return null;
        var size = await GetDownloadedSize(name);
        return size < 1 || size == length ? picture : null;
    }

    private static async Task<long> GetDownloadedSize(string name)
    {
        const long noReply = -1;
        for (var attempt = 0; attempt < attempts && PictureServer is { } server; attempt++)
            if (await Wait.AtMost(server.GetSize(name), secondsForSize, noReply) is var size and not noReply) return size;
        return 0;
    }

    private static async Task<Picture?> Fetch(string name, Action<string>? progressText)
    {
        if (PictureServer is not { } server) return null;
        var isOver = false;
        var photo = await Wait.AtMost(server.Get(name, Tell), secondsForPicture, null);
        isOver = true;
        if (photo == null || Picture.FromPhoto(photo) is not { } picture) return null;
        Show(100);
        if (GameData.DOWNLOAD_TO_LOCAL_STATE == 1) SaveImageToLocal(name, photo);
        return picture;

        void Tell(float share)
        {
            if (!isOver) Show(share * shareOfArrival);
        }

        void Show(float percent) => progressText?.Invoke(TextLibrary.showText("tX_CGScene_download", $"{percent:F0}"));
    }

    private static string FileOf(string name) => $"{LOCAL_ASSET_DIR_NAME}/{name}.txt";

    /// <summary>The saved picture, with the length of its file; null when there is none. A damaged file counts as missing, and the
    /// next download replaces it.</summary>
    private static (int Length, Picture Picture)? LoadLocalImageFile(string name)
    {
        try
        {
            return MorluDataFormat.Decode(App.Files.Read(FileOf(name))) is { } photo && Picture.FromPhoto(photo) is { } picture
                ? (photo.Length, picture)
                : null;
        }
        catch (Exception e) when (e is CryptographicException or IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{FileOf(name)} cannot be read: {e.Message}");
            return null;
        }
    }

    private static void SaveImageToLocal(string name, byte[] photo)
    {
        try
        {
            App.Files.Write(FileOf(name), MorluDataFormat.Encode(photo));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{FileOf(name)} cannot be written: {e.Message}");
        }
    }
}
