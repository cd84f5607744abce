/*
 * Shows the albums in a list at the left and the memories of the open one on a page at the right.
 * Start fills the list once and opens the first album. A click on a tab goes through
 * TabButtonClicked to Show, which marks that tab, empties the page and builds it again. A click on
 * a seen memory adds a MemoryView to the menu and gives it the focus.
 */
namespace CoreGame;

/// <summary>The illustrated scenes that the player has seen, in albums.</summary>
[Popup(popupName.hapeGallery)]
public sealed class GalleryMenu() : hapeMenuBase(new(TextLibrary.showText("tX_Gallery")))
{
    private const float Head = 64;
    private readonly ScrollList shelf = new(gap: 8) { Name = "albums", Size = new(300, 752), Position = new(-440, 0) };
    private readonly PhonePage page = new() { Size = new(866, 752), Position = new(157, 0) };
    /// <summary>
    /// Shared by the thumbnail buttons of all albums, so that a picture made once is still there
    /// when its album is opened again.
    /// </summary>
    private readonly Thumbnails thumbnails = new();
    private Album? open;

    /// <summary>For developers: marks every memory as seen when the gallery is opened.</summary>
    public static bool UnlockAllGallerys { get; set; }

    public override void Start()
    {
        base.Start();
        CGsceneCorrection.Initialize();
        // This has to come before the tabs are made, because a tab counts its seen memories just
        // once, in its constructor.
        if (UnlockAllGallerys)
            foreach (var memory in Album.All.SelectMany(album => album.Memories)) GameData.CGDATA[(int)memory.Entry] = 1;
        // True sorts after false, so the descending order puts open albums first. At least one
        // album must be listed, because the first is shown below.
        var albums = Album.All.Where(album => album.IsListed).OrderByDescending(album => album.IsOpen).ToArray();
        foreach (var album in albums) shelf.Add(new GalleryTabButton(album, shelf.RowWidth, TabButtonClicked));
        frame.Page.Add(shelf).Arrange();
        frame.Page.Add(page);
        Show(albums[0]);
    }

    private void TabButtonClicked(Album album)
    {
        if (album == open) return;
        soundLibrary.playSound(soundEnum.electronicClick);
        Show(album);
        page.ComeFrom(0.25f);
    }

    private void Show(Album album)
    {
        open = album;
        foreach (var tab in shelf.Children.Cast<GalleryTabButton>()) tab.Chosen = tab.Album == album;
        page.Clear();
        if (!album.IsOpen || !album.Memories.Any(memory => memory.IsSeen))
        {
            page.Add(new EmptyPage("app-gallery", album.IsOpen ? "tX_noMemory" : "tX_blankNPCName", "tX_noMemoryHint", page.Size.X - 100));
            return;
        }
        // The list gives up 64 of the page's height and moves down by 32. Its lower edge so stays
        // on the page's edge, at -32 - 688 / 2 = -376, and the room for the name is free above.
        var list = page.Add(new ScrollList { Name = "memories", Size = page.Size - new Vector2(0, Head), Position = new(0, -Head / 2) });
        list.AddCells(album.Memories.Select(memory => new GalleryThumbButton(memory, thumbnails, ThumbClicked)), columns: 3);
        var top = page.Box.Top - 26;
        var name = album.Resident == null ? album.Title : ResidentFace.FullNameOf(album.Resident);
        page.Add(new Label(name, Style.Name with { MaxLines = 1, SmallestSize = 20 })
        {
            Size = new(540, 52), Position = new(page.Box.Left + 274, top),
        });
        if (album.Resident is not { } resident) return;
        var hearts = page.Add(new Hearts(Hearts.Of(resident).Take(resident.relationshipLevel), 36));
        hearts.Position = new(page.Box.Right - ScrollList.BarRoom - hearts.Size.X / 2, top);
    }

    private void ThumbClicked(Memory memory) => Add(new MemoryView(memory)).TakeFocus();
}
