namespace CoreGame;

/// <summary>Makes the small pictures of memories, one in a frame, so that the phone keeps moving.</summary>
public sealed class Thumbnails
{
    public static readonly Vector2 Size = new(256, 152);
    private const float Scale = 0.27f, PropWidth = 36;
    private readonly Dictionary<CGenum, Picture> made = [];
    private long lastFrame = -1;

    /// <summary>The small picture of a memory; null when another one is being made in this frame.</summary>
    public Picture? Of(Memory memory)
    {
        if (made.TryGetValue(memory.Entry, out var picture) || lastFrame == App.Time.FrameCount) return picture;
        lastFrame = App.Time.FrameCount;
        return made[memory.Entry] = Make(CGSceneLibrary.GetPicture(memory.Frames[memory.Cover].sceneImageRef)!);
    }

    private static Picture Make(ScenePicture frame)
    {
        var (view, tint) = frame.View.Length > 0 ? Backdrops.ViewOf(frame) : ("", Color.White);
        // The picture is so small that a blurred background looks the same, and it needs less memory
        var behind = view.Length > 0 ? Picture.Load(view) : Backdrops.Of(frame with { Shot = PictureShot.close });
        Picture.Forget(view);
        var box = Rect.Around(Vector2.Zero, Size);
        return Picture.Record(box, painter =>
        {
            painter.Clip(box, 12);
            if (frame.Shot == PictureShot.wide)
            {
                PaintWide(painter, frame, behind, tint);
                return;
            }
            var near = Math.Max(Size.X / behind.Bounds.Width, Size.Y / behind.Bounds.Height);
            painter.Draw(behind, -behind.Bounds.Center * near, near, tint: tint);
            var group = new Grouping(frame, Size.X, Scale);
            foreach (var figure in group.FromBehind) Paint(painter, figure, new(group.PlaceOf(figure), box.Bottom));
            var gap = group.Gap;
            foreach (var (i, thing) in frame.Props.Index())
            {
                var drawing = Picture.Load(thing);
                var at = new Vector2(gap.Middle + (i - (frame.Props.Count - 1) / 2f) * PropWidth, box.Bottom + PropWidth / 2);
                var scale = PropWidth / drawing.Bounds.Width;
                painter.Draw(drawing, at - drawing.Bounds.Center * scale, scale);
            }
        });
    }

    /// <summary>Draws a wide scene, as near as possible with all its people in the picture.</summary>
    private static void PaintWide(Painter painter, ScenePicture frame, Picture behind, Color tint)
    {
        const float shoulders = 320, farthest = 0.2f, nearest = 0.3f;
        var places = frame.Figures.Select(figure => (figure.X - 0.5f) * Screen.CanvasWidth).ToArray();
        var scale = Math.Clamp(Size.X / (places.Max() - places.Min() + shoulders), farthest, nearest);
        var edge = (Screen.CanvasWidth - Size.X / scale) / 2;
        var middle = Math.Clamp((places.Max() + places.Min()) / 2, -edge, edge);
        painter.Push(new Vector2(-middle, -PictureStage.Ledge) * scale - new Vector2(0, Size.Y / 2), scale);
        painter.Draw(behind, -behind.Bounds.Center, tint: tint);
        WideShot.Paint(painter, frame, tint);
        painter.Pop();
    }

    private static void Paint(Painter painter, PictureFigure figure, Vector2 at)
    {
        var look = PictureCast.LookOf(figure.Who);
        if (!Looks.Knows(look)) return;
        var scale = Scale * figure.Size;
        // Move tall heads down, so that hats are not cut off
        at.Y = Math.Min(at.Y, Size.Y / 2 - 3 - PortraitArt.Head(look, expressionOption.Normal).Bounds.Top * scale);
        painter.Draw(PortraitArt.Bust(look), at, scale);
        painter.Draw(PortraitArt.Head(look, figure.Mood, figure.Asleep), at, scale);
        if (figure.Holds != "") painter.Draw(PortraitArt.OnArm(look, figure.Holds, figure.Turned == Direction.left), at, scale);
    }
}
