namespace CoreGame;

/// <summary>The laundry finds lost things in the player's pockets. The popup itself shows nothing; it starts a talk.</summary>
[Popup(popupName.itemRetrieval)]
public sealed class itemRetrievalScreen : menuBase
{
    public override void Start()
    {
        base.Start();
        if (LostThings.First() is { } item)
            _gamebase.startConversation(TextLibrary.showText("tX_youDroppedThis"),
                storedData: new RewardItem(itemLibrary.Get(item)));
        else _gamebase.startConversation(TextLibrary.showText("tX_laundryConversation"));
    }
}
