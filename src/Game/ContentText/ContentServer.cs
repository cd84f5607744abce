using System.Text;

namespace CoreGame;

/// The maker's server for corrected and added texts. Without an address in the setting "content_server" nothing is asked.
internal static class ContentServer
{
    private const float longestWait = 15;

    /// The reply, or nothing when there is no server or it does not answer.
    public static async Task<string?> Get(string path)
    {
        if (Settings.Get("content_server") is not { } address) return null;
        var reply = await Web.Get(address.TrimEnd('/') + path, longestWait);
        if (reply.IsFail) Log.Warn($"The content server gave no {path}: {reply.Message}");
        return reply.IsSuccess ? Encoding.UTF8.GetString(reply.Result!) : null;
    }
}
