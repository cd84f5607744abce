/*
 * Lays out one mission on a sheet of paper: picture, reward, description, needs, state and build
 * button. The constructor reads the mission once, so the poster does not follow later changes; the
 * board makes a new one for each page. Pressing the button only calls the given action, and what
 * is taken is decided there.
 */
namespace CoreGame;

/// <summary>A mission as it hangs on the board: a picture of what could be, what it takes, and why it cannot begin yet.</summary>
public sealed class MissionPoster : Widget
{
    private const float TextWidth = 660, TextMiddle = 214;
    private static readonly Vector2 paper = new(1200, 740);
    private readonly Picture sheet;

    public MissionPoster(missionBoardQuest mission, Action build)
    {
        // Null means ready. This one value picks the paper, the message, its colour and the
        // button, so they cannot disagree.
        var missing = mission.WhatIsMissing;
        (Size, sheet) = (paper, Shapes.Note(paper, missing == null ? "leaf" : "clay"));
        Add(new MissionPicture(mission) { Position = new(-346, 184) });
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
        // The price gets its own check because WhatIsMissing names missing materials before
        // missing money. When both are short, the text speaks only of the materials, yet this slot
        // still shows that the money is not enough.
        needs.Add(new questSlotScript()).displayQuestSlot(mission.Price, GameData.money >= mission.Price);
        Add(new Label(missing ?? TextLibrary.showText("tX_missionReady"), Style.Text with { Size = 30, LineHeight = 1.15f })
        {
            Size = new(770, 90), Position = new(-161, -296), Color = missing == null ? Style.Gain : Style.Soft,
        });
        Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.BUILD), build)
        {
            Name = "build", Size = new(310, 92), Position = new(400, -296), Enabled = missing == null,
        });
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(sheet, Vector2.Zero);
        painter.Dots(new(-540, -228), new(556, -228), Palette.Get("paper3"), 6, 17);
    }
}
