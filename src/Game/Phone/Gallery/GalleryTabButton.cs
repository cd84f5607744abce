/*
 * Builds the tab of an album from a face or an icon, the title and, for an open album, the count
 * of seen memories, which is taken once when the tab is made.
 */
namespace CoreGame;

/// <summary>An album in the gallery's list, with the number of memories that the player has seen.</summary>
public sealed class GalleryTabButton : CardButton
{
    public GalleryTabButton(Album album, float width, Action<Album> open) : base(new(width, 92), () => open(album))
    {
        (Name, Album) = (album.Resident?.alias.ToString() ?? album.Title, album);
        Add(album.Resident is { } resident ? new ResidentFace(resident, 70) : new Image(Icons.Get(album.Icon)) { Size = new(62) })
            .Position = new(46 - width / 2, 2);
        Add(new Label(album.Title, Style.Name with { Size = 30, SmallestSize = 18, MaxLines = 1 })
        {
            // The text begins 94 from the left edge, clear of the picture, and ends 10 before the
            // right edge. Without a count below it, the title of a closed album sits near the
            // middle.
            Size = new(width - 104, 42), Position = new(42, album.IsOpen ? 19 : 2),
        });
        if (!album.IsOpen) return;
        Add(new Label($"{album.Memories.Count(memory => memory.IsSeen)}/{album.Memories.Length}", Style.Note with { Size = 26 })
        {
            Size = new(width - 104, 34), Position = new(42, -18),
        });
    }

    public Album Album { get; }
}
