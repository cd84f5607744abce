/*
 * Lets the player switch between the usable makes of one tool. The opener passes a packet with the
 * tool's index and the popup to return to; processStoredData fills the list from it. A pressed row
 * calls abilitySelect, which writes the choice straight into the game data and updates the text
 * below.
 */
namespace CoreGame;

/// <summary>The makes of one tool that can be used now. A tap takes one in hand at once.</summary>
[Popup(popupName.abilitySelection)]
public sealed class abilitySelectionPopup : menuBase
{
    private static readonly Vector2 size = new(1180, 760);
    private readonly PanelFrame frame;
    private readonly ScrollList list;
    private readonly Label descriptionText;
    private popupName? origin;
    private ToolKind? kind;

    public abilitySelectionPopup()
    {
        frame = AddClosable(new PanelFrame("", size));
        list = frame.Add(new ScrollList { Name = "makes", Size = new(size.X - 110, 500), Position = new(ScrollList.BarRoom / 2, 64) });
        descriptionText = frame.Add(new Label("", Style.Text.Centered) { Size = new(size.X - 140, 130), Position = new(0, -270) });
    }

    internal override bool IsGlance => true;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        var packet = storedData as popupOriginPacket;
        // Set before the tool is looked up, so closing still leads back when no tool is found.
        origin = packet?._popupName;
        // A missing packet, or data that is not an int, counts as index 0.
        if (ToolKind.Of(packet?.passedData as int? ?? 0) is not { } tool) return;
        (kind, frame.Title) = (tool, tool.Question);
        foreach (var make in tool.Makes) list.Add(new abilityPickerButton(list.RowWidth, tool, make, abilitySelect));
        if (tool.InHand is { } now) Describe(now);
    }

    /// <summary>Goes back to the popup from which the player came.</summary>
    public override void closeMenu()
    {
        if (origin is { } popup) _popupmanager.InstantiatePopup(popup);
        else base.closeMenu();
    }

    private void abilitySelect(ability selectedAbility)
    {
        soundLibrary.playSound(soundEnum.click02);
        // Current returns a reference, so this assignment changes the field in GameData itself.
        // `kind` is set by then, since rows are added only after it.
        kind!.Current = selectedAbility.alternativeIndex;
        Describe(selectedAbility);
    }

    private void Describe(ability make) => descriptionText.Text =
        ColorText.WithNames($"{TextLibrary.showText("tX_currentlyUsed")}[{TextLibrary.showText(make.names)}]\n{TextLibrary.showText(make.deskripsi)}");
}
