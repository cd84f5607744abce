/*
 * Offers one more animal of a Livestock kind, showing its picture, the places taken, what it
 * yields and the price. The buy button leads to AskToBuy, which turns the player away at the limit
 * or opens a confirmation; yesButtonFunction, run from that confirmation, takes the money and
 * reloads the scene. The sealed classes at the end only choose which Livestock is sold.
 */
namespace CoreGame;

/// <summary>Tells what a kind of animal gives, and sells one more of it.</summary>
public abstract class FarmPopup : menuBase
{
    private readonly Livestock stock;
    private bool alreadyClicked;

    protected FarmPopup(Livestock stock)
    {
        this.stock = stock;
        var frame = AddClosable(new PanelFrame(stock.HouseName, new(1240, 620)));
        frame.Add(new PetCard(new(440, 500)) { Position = new(-348, -4) }).Show(stock.Kind, $"{stock.Name} {stock.Count} / {stock.Most}");
        var side = frame.Add(new Column(26) { Position = new(230, -4) });
        var places = side.Add(new Row());
        // One place is made for each animal allowed: with Count 2 and Most 4, places 0 and 1 show
        // the animal and places 2 and 3 stay empty.
        for (var i = 0; i < stock.Most; i++)
            places.Add(new SlotImage(i < stock.Count ? FigureArt.Clip(stock.Kind, "stand", Direction.right)[0] : null, 112));
        var gives = side.Add(new Row(20));
        gives.Add(new Label($"{TextLibrary.showText("tX_farmRewardsTime")} {stock.Days} {TextLibrary.showText("tX_days")} "
            + $"{TextLibrary.showText("tX_farmWillRewards")}\n{TextLibrary.showText(stock.Product.itemName)}", Style.Text.Centered)
        {
            Size = new(440, 130),
        });
        gives.Add(new SlotImage(Icons.Item(stock.Product), 112));
        side.Add(new Amount("coin", stock.Price) { Color = GameData.money < stock.Price ? Style.Loss : null });
        var buyButton = side.Add(new PushButton(TextLibrary.showText(stock.BuyKey), AskToBuy) { Name = "buy", Size = new(440, 92) });
        Confirmed += buyButton.Press;
    }

    private void AskToBuy()
    {
        // The limit is tested before any offer is made, because Livestock.Buy does not test it and
        // would use Count as an index past the last animal.
        if (stock.Count >= stock.Most)
        {
            _gamebase.startConversation(TextLibrary.showText($"tX_{stock.Kind}Limit"));
            return;
        }
        soundLibrary.playSound(stock.Voice);
        var room = $"{stock.HouseName} {stock.Count + 1} / {stock.Most}";
        var offer = TextLibrary.showText("tX_buyConfirm", stock.Name, room, $"{stock.Price}");
        var question = Add(new ConfirmationPanel(offer, yesButtonFunction));
        (question.frame.Picture, question.frame.PictureSize) = (FigureArt.Clip(stock.Kind, "stand", Direction.right)[0], new(180));
        if (GameData.money < stock.Price) question.Refuse(TextLibrary.showText("tX_Nomoney"));
    }

    /// <summary>Buys the animal. The scene is then opened again, so that the animal is there.</summary>
    private void yesButtonFunction()
    {
        // A second call would spend the price again and add another animal, so only the first one
        // goes through.
        if (alreadyClicked) return;
        alreadyClicked = true;
        soundLibrary.playSound(soundEnum.money);
        stock.Buy();
        closeMenu();
        var scene = _gamebase.GetSceneName();
        // FarmYard places its animals in Start, from Count, so the scene has to start again after
        // Buy has raised it.
        GameData.passedData = new generalBreakPacket(scene, scene, _gamebase.PlayerPlace, Direction.front, breakEnum.loadingArea, null);
        _gamebase.GoToScene(nameof(sceneName.breakScene));
    }
}

[Popup(popupName.chickenHouse)]
public sealed class chickenHouseScript() : FarmPopup(Livestock.Chickens);

[Popup(popupName.cowShed)]
public sealed class cowShedScript() : FarmPopup(Livestock.Cows);
