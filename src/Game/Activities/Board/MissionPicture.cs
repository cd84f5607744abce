/*
 * Draws a 400 by 300 scene once, when the picture is constructed, and hands the recording to the
 * image base. The ground comes first, water for the fishery and a meadow for other buildings, and
 * the building is scaled to fit and laid over it.
 */
namespace CoreGame;

/// <summary>A picture of what a mission builds, on a meadow or in the water.</summary>
public sealed class MissionPicture : Image
{
    private static readonly Rect box = Rect.Around(Vector2.Zero, new(400, 300));

    public MissionPicture(missionBoardQuest mission) : base(Picture.Record(box, painter => Compose(painter, mission))) => Size = box.Size;

    private static void Compose(Painter painter, missionBoardQuest mission)
    {
        painter.Clip(box, 20);
        if (mission.Building == villageBuildings.fishery) PaintPond(painter);
        else PaintMeadow(painter);
        var inked = mission.Drawing.Inked;
        // The smaller ratio keeps the whole drawing inside 340 by 244: ink of 680 by 244 gives 0.5
        // and 1, so 0.5 is taken.
        var scale = Math.Min((box.Width - 60) / inked.Width, (box.Height - 56) / inked.Height);
        painter.Draw(mission.Drawing, new Vector2(0, box.Bottom + 26) - new Vector2(inked.Center.X, inked.Bottom) * scale, scale);
    }

    private static void PaintMeadow(Painter painter)
    {
        painter.Fill(box, Palette.Get("water1"));
        painter.Circle(new(148, 104), 38, Palette.Get("sun1"));
        painter.Circle(new(-150, -330), 300, Palette.Get("leaf2"));
        painter.Circle(new(110, -560), 500, Palette.Get("leaf1"));
    }

    private static void PaintPond(Painter painter)
    {
        painter.Fill(box, Palette.Get("water2"));
        // The radii run from 98 to 250, which is just the distance from the middle to a corner;
        // the clip cuts what passes the sides.
        for (var ring = 1; ring <= 5; ring++) painter.Ring(Vector2.Zero, 60 + ring * 38, Palette.Get("water1").Fade(0.5f), 5);
        painter.Circle(new(-200, 160), 64, Palette.Get("leaf2"));
        painter.Circle(new(208, -158), 56, Palette.Get("leaf2"));
    }
}
