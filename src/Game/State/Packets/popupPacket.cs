namespace CoreGame;

/// A popup to open, at once or when its turn in the queue comes, and what it is opened with.
public class popupPacket
{
    public popupName _popupName = popupName.blackscreen;
    public object? passedData;

    public virtual void initializePopup(popupName popupName) => initializePopup(popupName, null);

    public virtual void initializePopup(popupName popupName, object? passedData) => (_popupName, this.passedData) = (popupName, passedData);
}
