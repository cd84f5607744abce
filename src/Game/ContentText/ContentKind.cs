namespace CoreGame;

/// What one kind of texts is called: in messages, in the content server's paths and in the data folder.
public sealed record ContentKind(string Subject, string OnServer, string jsonfilename, string jsonfileversion, string BuiltInVersion)
{
    public string VersionPath => $"/version_{OnServer}";
    public string DownloadPath => $"/download_{OnServer}";
}
