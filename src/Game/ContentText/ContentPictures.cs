namespace CoreGame;

/// The photos of the content server: the town's newspaper, and pictures that came after the game.
internal sealed class ContentPictures : IPictureServer
{
    private const string Folder = "/CGImages/", Ending = ".jpg";
    private const float longestWait = 5;

    public async Task<long> GetSize(string name)
    {
        var size = await Web.GetSize(Service.Content.At(PathOf(name)), longestWait);
        return size.IsSuccess ? size.Result : throw new IOException($"The content server gave no size of {name}: {size.Message}");
    }

    public Task<byte[]?> Get(string name, Action<float>? progress) => ContentServer.Get(PathOf(name), progress);

    /// Whether one of the photos is meant, and nothing beyond their folder.
    public static bool IsPhoto(string path) =>
        path.StartsWith(Folder, StringComparison.Ordinal) && path.EndsWith(Ending, StringComparison.Ordinal)
        && path.Length > Folder.Length + Ending.Length && CGSceneLibrary.IsPictureName(path[Folder.Length..^Ending.Length]);

    private static string PathOf(string name) => Folder + name + Ending;
}
