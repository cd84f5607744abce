using System.Text;

namespace Tirovan.Engine;

/// <summary>The player's own files. A file is written aside and then swapped in, so that it is always whole.</summary>
public sealed class UserFiles(string folder)
{
    private readonly Lock writing = new();
    private bool isClosed;

    public static string DefaultFolder =>
        Environment.GetEnvironmentVariable("TIROVAN_DATA") is { Length: > 0 } set
            ? set
            : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData,
                Environment.SpecialFolderOption.DoNotVerify), "Tirovan");

    public string Folder { get; } = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));

    public string PathOf(string name)
    {
        var path = Path.GetFullPath(Path.Combine(Folder, name));
        if (!path.StartsWith(Folder + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            throw new ArgumentException($"\"{name}\" lies outside the data folder");
        return path;
    }

    public bool Exists(string name) => File.Exists(PathOf(name));

    public byte[]? Read(string name)
    {
        try
        {
            return File.ReadAllBytes(PathOf(name));
        }
        catch (Exception e) when (e is FileNotFoundException or DirectoryNotFoundException)
        {
            return null;
        }
    }

    public string? ReadText(string name) => Read(name) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    /// <summary>With a backup name, the file that was there is kept under it.</summary>
    public void Write(string name, ReadOnlySpan<byte> content, string? backup = null)
    {
        var path = PathOf(name);
        var aside = path + ".new";
        using var turn = writing.EnterScope();
        if (isClosed) throw new IOException("The program has ended");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            using (var file = new FileStream(aside, FileMode.Create, FileAccess.Write))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            if (backup != null && File.Exists(path)) File.Replace(aside, path, PathOf(backup), ignoreMetadataErrors: true);
            else File.Move(aside, path, overwrite: true);
        }
        finally
        {
            // A file that was only half written must not fill the disk for good
            if (File.Exists(aside)) File.Delete(aside);
        }
    }

    public void WriteText(string name, string text, string? backup = null) => Write(name, Encoding.UTF8.GetBytes(text), backup);

    public void Move(string name, string to) => File.Move(PathOf(name), PathOf(to), overwrite: true);

    public void Delete(string name) => File.Delete(PathOf(name));

    /// <summary>Waits until the file that is being written is complete.
    /// After that no other can be written, for example by a late answer of a server.</summary>
    internal void Close()
    {
        lock (writing) isClosed = true;
    }
}
