/*
 * Turns each entry of `Car.All` into an offer with its speed, tank and price. A missing garage
 * becomes the hindrance on all of them, and `Deliver` runs for the car that is bought.
 */
namespace CoreGame;

/// <summary>The car dealer. He sells nothing to somebody without a garage.</summary>
[Popup(popupName.buyCar)]
public sealed class BuyMenuCars() : UpgradeShop(TextLibrary.showText("tX_vehicles"), sceneName.inside_bengkel)
{
    protected override IEnumerable<Upgrade> Goods => Car.All.Select(car => new Upgrade(car.Name,
        $"{TextLibrary.showText("tX_speedCarDescription", $"{car.AdvertisedSpeed}%")}\n"
        + TextLibrary.showText("tX_tankHolds", $"{car.Tank}"),
        car.Picture, Price.Money(car.Price), () => Deliver(car))
    {
        IsOwned = car.IsOwned, Hindrance = GameData.GARAGE_COMPLETE ? null : TextLibrary.showText("tX_NoHaveGarage"),
    });

    /// <summary>
    /// Ownership is stored as a 1 in the ability data, at the index of the car's ability. It is
    /// written before `translateCarAbilities` is called, so that the call finds the new car.
    /// </summary>
    private void Deliver(Car car)
    {
        GameData.ABILITIES_DATA[(int)car.Ability] = 1;
        DataLoader.translateCarAbilities();
        frame.Greeting = TextLibrary.showText("tX_carDelivered");
    }
}
