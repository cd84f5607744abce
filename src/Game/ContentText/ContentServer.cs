namespace CoreGame;

/// <summary>The maker's server for corrected and added texts.</summary>
internal static class ContentServer
{
    private const float longestWait = 15;

    /// <summary>The reply, or null when the server does not answer.</summary>
    public static async Task<byte[]?> Get(string path, Action<float>? progress = null)
    {
        var quitting = App.Quitting;
        var reply = await Web.Get(Service.Content.At(path), longestWait, progress: progress);
        quitting.ThrowIfCancellationRequested();
        if (reply.IsFail) Log.Warn($"The content server gave no {path}: {reply.Message}");
        return reply.Result;
    }
}
