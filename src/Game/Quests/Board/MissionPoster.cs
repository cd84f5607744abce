/*
 * Shows one mission with its reward, description, materials, price and a button to build it. The
 * constructor reads the mission once, adds the child widgets and prepares two pictures, which
 * Paint then draws. The mission itself is not kept, so a poster does not follow later changes in
 * money or materials and has to be built anew to show them.
 */
namespace CoreGame;

/// A mission as it hangs on the board: a picture of what could be, what it takes, and why it cannot begin yet.
public sealed class MissionPoster : Widget
{
    private const float TextWidth = 660, TextMiddle = 214;
    private static readonly Vector2 paper = new(1200, 740), photo = new(400, 300), photoAt = new(-346, 184);
    private readonly Picture sheet, landscape;

    public MissionPoster(missionBoardQuest mission, Action build)
    {
        // Null means that nothing is missing. This one value decides the paper's colour, the
        // message at the bottom and whether the button works, so the three cannot disagree.
        var missing = mission.WhatIsMissing;
        (Size, sheet, landscape) = (paper, Shapes.Note(paper, missing == null ? "leaf" : "clay"), Landscape(mission.Drawing));
        Add(new Label(mission.rewardString, Style.Name with { Size = 46, Color = Palette.Get("rose3"), LineHeight = 1.05f })
        {
            Size = new(TextWidth, 104), Position = new(TextMiddle, 282),
        });
        Add(new Label(mission.descriptionString, Style.Text with { Weight = FontWeight.SemiBold })
        {
            Size = new(TextWidth, 190), Position = new(TextMiddle, 128), AtTop = true,
        });
        var needs = Add(new Row(6) { Position = new(8, -106) });
        mission.Materials.ShowIn(needs);
        // Money equal to the price counts as enough.
        needs.Add(new questSlotScript()).displayQuestSlot(mission.Price, GameData.money >= mission.Price);
        Add(new Label(missing ?? TextLibrary.showText("tX_missionReady"), Style.Text with { Size = 32, LineHeight = 1.15f })
        {
            Size = new(740, 90), Position = new(-176, -296), Color = missing == null ? Style.Gain : Style.Soft,
        });
        Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.BUILD), build)
        {
            Name = "build", Size = new(310, 92), Position = new(400, -296), Enabled = missing == null,
        });
    }

    /// The building on a meadow, as somebody from the village would paint it.
    private static Picture Landscape(Picture building) => Picture.Record(Rect.Around(Vector2.Zero, photo), painter =>
    {
        var box = Rect.Around(Vector2.Zero, photo);
        // The clip has to come first, because the circles for the hills reach far outside the
        // photo.
        painter.Clip(box, 20);
        painter.Fill(box, Palette.Get("water1"));
        painter.Circle(new(148, 104), 38, Palette.Get("sun1"));
        painter.Circle(new(-150, -330), 300, Palette.Get("leaf2"));
        painter.Circle(new(110, -560), 500, Palette.Get("leaf1"));
        var inked = building.Inked;
        // The smaller ratio keeps the whole building in the photo. Ink of 680 by 244 gives min(340
        // / 680, 244 / 244) = 0.5.
        var scale = Math.Min((photo.X - 60) / inked.Width, (photo.Y - 56) / inked.Height);
        // Sets the middle of the inked lower edge 26 above the photo's bottom. The offset is
        // multiplied by the scale because the drawing shrinks or grows with it.
        painter.Draw(building, new Vector2(0, box.Bottom + 26) - new Vector2(inked.Center.X, inked.Bottom) * scale, scale);
    });

    protected override void Paint(Painter painter)
    {
        painter.Draw(sheet, Vector2.Zero);
        painter.Draw(landscape, photoAt);
        painter.Dots(new(-540, -228), new(556, -228), Palette.Get("paper3"), 6, 17);
    }
}
