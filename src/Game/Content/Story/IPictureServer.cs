namespace CoreGame;

/// A server with pictures that did not come with the game.
public interface IPictureServer
{
    /// The size in bytes, 0 when the server does not tell. The task fails when the server does.
    Task<long> GetSize(string name);

    /// The photo as a file, nothing when there is none. Progress goes from 0 to 1.
    Task<byte[]?> Get(string name, Action<float>? progress);
}
