namespace CoreGame;

/// The maker's server for corrected and added texts. Without an address in the setting "content_server" nothing is asked.
internal static class ContentServer
{
    private const float LongestWait = 10;

    /// The reply, or nothing when there is no server or it does not answer.
    public static async Task<string?> Get(string path) =>
        Settings.Get("content_server") is { } address
            ? await Wait.AtMost(Ask(address.TrimEnd('/') + path), LongestWait, null)
            : null;

    private static async Task<string?> Ask(string address)
    {
        using var client = new HttpClient();
        return await client.GetStringAsync(address, App.Quitting);
    }
}
