namespace CoreGame;

/// A cupboard, a shelf or a board that opens its popup.
public class PopupCaller(SceneThing thing) : interactiveObject(thing)
{
    public popupName popupToBeCalled { get; } = Enum.TryParse<popupName>(thing.Popup, out var popup) ? popup : popupName.blackscreen;

    public override string Caption =>
        popupToBeCalled == popupName.cupboard ? TextDisplayHelper.DisplayUIText(UITextDisplay.STORAGE) : base.Caption;
    public override string? LeadsTo => GameData.IsJobSelectPopup.Contains(popupToBeCalled) ? "" : null;
    protected override bool WorksWithoutPower => popupToBeCalled == popupName.cupboard;

    public override void interactWithBuilding() => _gamebase.OpenOrSay(popupToBeCalled);
}
