namespace CoreGame;

/// A page of the gallery of illustrated scenes.
public sealed class GalleryData
{
    public bool isNPC;
    public NPCAlias TabNPC = NPCAlias.none;
    public string TabName = "";
    public CGImage[] CGImages = [];

    public sealed class CGImage
    {
        public bool isOnline;
        public string title = "";
        public CGenum CGEnum;
        public string[]? Thumb;
        public string[]? Full;
        /// The files of pictures from the net.
        public string[]? Path;

        public string[]? GetPathFull() => Path;

        /// Whether some picture has no thumbnail, or the other way round.
        public bool LenghtOffline() => Thumb != null && (isOnline ? Path : Full) is { } pictures && pictures.Length != Thumb.Length;
    }
}
