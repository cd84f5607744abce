namespace CoreGame;

/// <summary>People seen whole, who do something in a view or a room, and the things that they need for it.</summary>
public sealed class WideShot(ScenePicture frame, Color light) : Widget
{
    /// <summary>How much larger people are than they were drawn, where the ground begins, and where their hands are.</summary>
    private const float Zoom = 2, Front = PictureStage.Ledge + 22, Reach = 30, Hands = 52, Held = 42;

    protected override void Paint(Painter painter) => Paint(painter, frame, light, App.Time.Seconds);

    /// <summary>Paints the people and their things in the units of the view, from its middle. Those in front come last.</summary>
    public static void Paint(Painter painter, ScenePicture frame, Color light, double seconds = 0)
    {
        foreach (var figure in frame.Figures)
        {
            var at = new Vector2((figure.X - 0.5f) * Screen.CanvasWidth, Front + figure.Y * Screen.CanvasHeight);
            var scale = Zoom * figure.Size;
            if (PictureCast.LookOf(figure.Who) is { Length: > 0 } known)
            {
                var look = Looks.At($"{frame.Backdrop}", known);
                // Neighbours do not blink or breathe at the same time, and people who walk are shown in the middle of a step
                var blinks = (seconds + figure.X * 3) % 4 > 3.87;
                var clip = FigureArt.Clip(look, figure.Pose, figure.Turned, figure.Asleep || blinks);
                var now = clip.Seconds > 0 ? (int)(seconds / clip.Seconds + figure.X * 8) % clip.Length : 0;
                painter.Draw(clip[now], at, scale, tint: light);
                scale *= Looks.Find(look).Size;
                var side = figure.Turned switch { Direction.left => -Reach, Direction.right => Reach, _ => 0 };
                at += new Vector2(side, Hands - clip.Down(now)) * scale;
            }
            if (figure.Thing is not { } file) continue;
            var (thing, mirrored) = (Picture.Load(file), figure.Turned == Direction.right);
            if (figure.Who != "") scale *= Held / Math.Max(thing.Inked.Width, thing.Inked.Height);
            var foot = new Vector2(thing.Inked.Center.X * (mirrored ? -1 : 1), thing.Inked.Bottom);
            painter.Draw(thing, at - foot * scale, scale, mirrored, tint: light);
        }
    }
}
