/*
 * Shows one or more faces as a round pin. The constructor turns each picture into a finished round
 * one, so Paint only picks the face whose turn it is and adds the moving or hovering rings. The
 * family chooses the rim's colour, and "rose" also turns on the pulsing ring of the player's pin.
 */
namespace CoreGame;

/// <summary>A round picture on the map. If several people share a place, their faces are shown in turn.</summary>
public class MapPin : Button
{
    /// <summary>
    /// Gathering also uses this as the distance under which people share a pin, and mapMenu uses it
    /// to keep the player's pin clear of others.
    /// </summary>
    public const float Width = 50;
    private const int StepsPerFace = 50;
    /// <summary>
    /// Counting from the pin's own creation makes it begin with its first face.
    /// </summary>
    private readonly long start = App.Time.StepCount;
    private readonly Picture[] faces;
    private readonly string family;

    public MapPin(IEnumerable<Picture> pictures, Vector2 spot, string family)
    {
        (faces, this.family) = ([.. pictures.Select(picture => Round(picture, family))], family);
        // It hangs below its spot, so that the house behind a door stays in sight
        (Size, Position, Sink) = (new(Width), spot - new Vector2(0, Width * 0.4f), 0);
        if (faces.Length > 1) Add(new Badge { Number = faces.Length, Scale = 0.6f, Position = new(22, -18) });
    }

    public static MapPin OfPlayer(Vector2 spot) =>
        new([PortraitArt.Icon(NPCPortraitLibrary.LookOf(nameof(portraitOption.Player)))], spot, "rose") { Name = "player" };

    protected override void Paint(Painter painter)
    {
        var (steps, radius) = (App.Time.StepCount - start, Width / 2);
        // In 70 steps the ring grows from 25 to nearly 46 and fades out, then starts again.
        if (family == "rose") painter.Circle(Vector2.Zero, radius + steps % 70 * 0.3f, Palette.Get(family, 2).Fade(1 - steps % 70 / 70f));
        if (IsPointedAt && CanClick) painter.Circle(Vector2.Zero, radius + 9, Palette.Get("sun", 2));
        // With two faces, step 120 gives 120 / 50 = 2, and 2 % 2 = 0, the first face again. An
        // empty list would divide by zero, so a pin needs at least one picture.
        painter.Draw(faces[steps / StepsPerFace % faces.Length], Vector2.Zero);
    }

    protected override void PaintFocus(Painter painter) => PaintFocus(painter, Box.Grow(6), Width / 2 + 6);

    /// <summary>
    /// The recorded square reaches 37 from its middle, just enough for the tip at 36.
    /// </summary>
    private static Picture Round(Picture picture, string family) => Picture.Record(Rect.Around(Vector2.Zero, new(Width + 24)), painter =>
    {
        const float radius = Width / 2;
        var rim = Palette.Get(family, family == "indigo" ? 3 : 2);
        painter.Circle(new(2, -4), radius + 3, Style.Shadow.Fade(0.34f));
        painter.Path($"M-9 {4 - radius}L0 {-radius - 11}L9 {4 - radius}Z", rim);
        painter.Circle(Vector2.Zero, radius + 3, rim);
        painter.Circle(Vector2.Zero, radius - 1, Style.White);
        painter.Clip(Rect.Around(Vector2.Zero, new(Width - 6)), radius - 3);
        // The longer side becomes 50 wide, slightly more than the 44 of the round clip.
        var scale = Width / Math.Max(picture.Bounds.Width, picture.Bounds.Height);
        painter.Draw(picture, -picture.Bounds.Center * scale, scale);
    });
}
