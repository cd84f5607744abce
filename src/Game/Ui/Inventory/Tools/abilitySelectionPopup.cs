namespace CoreGame;

/// The makes of one tool that can be used now. A tap takes one in hand at once.
[Popup(popupName.abilitySelection)]
public sealed class abilitySelectionPopup : menuBase
{
    private static readonly Vector2 size = new(1080, 700);
    private readonly PanelFrame frame;
    private readonly ScrollList list;
    private readonly Label descriptionText;
    private popupName? origin;
    private ToolKind? kind;

    public abilitySelectionPopup()
    {
        frame = Add(new PanelFrame("", size));
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        list = frame.Add(new ScrollList { Name = "makes", Size = new(size.X - 110, 500), Position = new(ScrollList.BarRoom / 2, 34) });
        descriptionText = frame.Add(new Label("", Style.Text.Centered) { Size = new(size.X - 140, 50), Position = new(0, -272) });
    }

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        if (storedData is not popupOriginPacket { passedData: int abilityIndex } packet || ToolKind.Of(abilityIndex) is not { } tool) return;
        (origin, kind, frame.Title) = (packet._popupName, tool, tool.Question);
        foreach (var make in tool.Makes) list.Add(new abilityPickerButton(list.RowWidth, tool, make, abilitySelect));
        if (tool.InHand is { } now) Describe(now);
    }

    /// Back to where the player came from.
    public override void closeMenu()
    {
        if (origin is { } popup) _popupmanager.InstantiatePopup(popup);
        else base.closeMenu();
    }

    private void abilitySelect(ability selectedAbility)
    {
        soundLibrary.playSound(soundEnum.click02);
        kind!.Current = selectedAbility.alternativeIndex;
        Describe(selectedAbility);
    }

    private void Describe(ability make) => descriptionText.Text =
        TextLibrary.showText("tX_currentlyUsed") + TextLibrary.showText(make.names);
}
