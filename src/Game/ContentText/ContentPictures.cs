namespace CoreGame;

/// <summary>The photos of the content server: the town's newspaper, and pictures that came after the game.</summary>
internal sealed class ContentPictures : IPictureServer
{
    private const float longestWait = 5;

    public async Task<long> GetSize(string name)
    {
        var size = await Web.GetSize(Service.Content.At(ContentPhoto.PathOf(name)), longestWait);
        return size.IsSuccess ? size.Result : throw new IOException($"The content server gave no size of {name}: {size.Message}");
    }

    public Task<byte[]?> Get(string name, Action<float>? progress) => ContentServer.Get(ContentPhoto.PathOf(name), progress);
}
