namespace CoreGame;

/// <summary>A server with pictures that did not come with the game.</summary>
public interface IPictureServer
{
    /// <summary>The size in bytes, 0 when the server does not tell. The task fails when the server does.</summary>
    Task<long> GetSize(string name);

    /// <summary>The photo as a file; null when there is none. The progress goes from 0 to 1.</summary>
    Task<byte[]?> Get(string name, Action<float>? progress);
}
