namespace CoreGame;

/// <summary>The fridge in Bu Noer's warung. It is hers until she has offered it.</summary>
public sealed class ShopFridge(SceneThing thing) : PopupCaller(thing)
{
    public override void interactWithBuilding()
    {
        if (GameData.GET_FRIDGE_ACCESS) base.interactWithBuilding();
        else _gamebase.startConversation(TextLibrary.showText("tX_notMyFridge"));
    }
}
