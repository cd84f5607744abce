namespace CoreGame;

/// <summary>A popup to open, at once or when its turn in the queue comes, and what it is opened with.</summary>
public class popupPacket : IHandOver
{
    public popupName _popupName = popupName.blackscreen;
    public object? passedData;

    public virtual void initializePopup(popupName popupName, object? passedData = null) =>
        (_popupName, this.passedData) = (popupName, passedData);

    public virtual void instantiatePopup(IStage stage) => stage.InstantiatePopup(_popupName, passedData);
}
