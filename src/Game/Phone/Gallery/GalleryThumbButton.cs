/*
 * Shows a memory as a card that starts without its photo. Update asks the shared Thumbnails for
 * the photo until it gets one, so an album opens at once and its photos appear one after another.
 * A memory that is not seen gets a lock, never asks for a photo and answers a click with a sound
 * only.
 */
namespace CoreGame;

/// <summary>A memory in its album; locked when the player has not seen it yet.</summary>
public sealed class GalleryThumbButton : CardButton
{
    private readonly Memory memory;
    private readonly Thumbnails thumbnails;
    private readonly Image photo;

    public GalleryThumbButton(Memory memory, Thumbnails thumbnails, Action<Memory> open) : base(new(272, 220))
    {
        (Name, this.memory, this.thumbnails) = (memory.Entry.ToString(), memory, thumbnails);
        photo = Add(new Image(null) { Name = "photo", Size = Thumbnails.Size, Position = new(0, 26) });
        if (!memory.IsSeen) photo.Add(new Image(Icons.Get("lock")) { Size = new(60), Opacity = 0.55f });
        else Add(new Label(memory.Title, Style.Text.Centered with { Size = 26, SmallestSize = 18, LineHeight = 1 })
        {
            Size = new(Size.X - 16, 52), Position = new(0, -78),
        });
        Clicked += () =>
        {
            soundLibrary.playSound(memory.IsSeen ? soundEnum.electronicClick : soundEnum.electronicClose);
            if (memory.IsSeen) open(memory);
        };
    }

    protected override void Update()
    {
        // The order matters: a finished or locked card stops before it asks for a picture. The
        // assignment inside the condition keeps the result, and null means that another card had
        // its turn in this frame, so this one tries again later.
        if (photo.Picture != null || !memory.IsSeen || (photo.Picture = thumbnails.Of(memory)) == null) return;
        App.Tweens.Run(photo, 0, 1, 0.2f, share => photo.Opacity = share);
    }

    protected override void Paint(Painter painter)
    {
        base.Paint(painter);
        // Fills the place of the photo, so that the card has a visible frame there while the
        // picture is still null.
        painter.Fill(photo.Box.Move(photo.Position + ContentOffset), Palette.Get("paper", 3).Fade(0.6f), 12);
    }
}
