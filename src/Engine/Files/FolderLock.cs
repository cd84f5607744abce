namespace Tirovan.Engine;

/// <summary>Keeps a data folder for one running program, since two would spoil each other's files.
/// The system frees it when the program dies.</summary>
public sealed class FolderLock : IDisposable
{
    private readonly FileStream? held;

    public FolderLock(string folder)
    {
        var path = Path.Combine(folder, "running.lock");
        try
        {
            Directory.CreateDirectory(folder);
            held = new(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The game can also be played when the folder cannot be written to
            IsTaken = e is IOException && File.Exists(path);
        }
    }

    /// <summary>True when another running program uses the folder.</summary>
    public bool IsTaken { get; }

    public void Dispose() => held?.Dispose();
}
