namespace CoreGame;

/// Makes the small pictures of memories, one in a frame, so that the phone keeps moving.
public sealed class Thumbnails
{
    public static readonly Vector2 Size = new(256, 152);
    private readonly Dictionary<CGenum, Picture> made = [];
    private long lastFrame = -1;

    /// Nothing while it has to wait for its turn.
    public Picture? Of(Memory memory)
    {
        if (made.TryGetValue(memory.Entry, out var picture) || lastFrame == App.Time.FrameCount) return picture;
        lastFrame = App.Time.FrameCount;
        return made[memory.Entry] = Make(CGSceneLibrary.GetPicture(memory.Frames[memory.Cover].sceneImageRef)!);
    }

    private static Picture Make(ScenePicture frame)
    {
        var (view, tint) = frame.View.Length > 0 ? Backdrops.ViewOf(frame) : ("", Color.White);
        var behind = view.Length > 0 ? Picture.Load(view) : Backdrops.Of(frame.Backdrop, frame.Time);
        Picture.Forget(view);
        var box = Rect.Around(Vector2.Zero, Size);
        return Picture.Record(box, painter =>
        {
            painter.Clip(box, 12);
            if (behind?.Bounds is { } bounds)
            {
                var scale = Math.Max(Size.X / bounds.Width, Size.Y / bounds.Height);
                painter.Draw(behind, -bounds.Center * scale, scale, tint: tint);
            }
            foreach (var figure in frame.Figures) Paint(painter, figure);
        });
    }

    private static void Paint(Painter painter, PictureFigure figure)
    {
        var look = NPCPortraitLibrary.LookOf(figure.Who);
        if (!Looks.Knows(look)) return;
        var (at, scale) = (new Vector2(figure.X - 0.5f, -0.5f) * Size, 0.27f * figure.Size);
        painter.Draw(PortraitArt.Bust(look), at, scale);
        painter.Draw(PortraitArt.Head(look, figure.Mood), at, scale);
    }
}
