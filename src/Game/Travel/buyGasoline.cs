/*
 * Shows the gauge, the price and a yes/no answer for one car at a time. The car held by the gauge
 * is the selection: Selected, Missing and Price are worked out from it at each use. In area02 the
 * arrows leaf through the owned cars; elsewhere only the current car is offered. A paid filling
 * ends with effects over the player outside Tirovan and with a cutscene in town.
 */
namespace CoreGame;

/// <summary>Fills the tank: for money at the town's petrol station, for coupons at the carts by the road.</summary>
[Popup(popupName.buyGasolinePopup, Caption = "tX_Gasoline")]
public sealed class buyGasoline : menuBase
{
    private readonly QuestionFrame frame;
    private readonly Image picture = new(null) { Size = new(360, 200) };
    private Car[] cars = [];
    /// <summary>
    /// Set in Start; Selected, Missing and Price cannot be read before that.
    /// </summary>
    private FuelMeter meter = null!;

    public buyGasoline() => frame = AddClosable(new QuestionFrame(""));

    private bool IsStation => _gamebase.GetSceneName() == nameof(sceneName.area02);
    private Car Selected => meter.Car;
    private int Missing => Selected.Tank - Selected.Fuel;
    /// <summary>
    /// Money is one for each missing unit. Coupons are three fifths, rounded down: 33 missing cost
    /// 99 / 5 = 19.
    /// </summary>
    private Price Price => IsStation ? Price.Money(Missing) : Price.Coupons(Missing * 3 / 5);

    public override void Start()
    {
        // Car.Current is asked again after this call, and only if it is still null is the player
        // turned away.
        if (Car.Current == null) DataLoader.translateCarAbilities();
        if (Car.Current is not { } car)
        {
            Say("tX_noCar");
            return;
        }
        base.Start();
        // A player who has a car must also have a garage and a car dealer
        GameData.GARAGE_COMPLETE = true;
        // A reference into the array, so the next line writes back. It lifts 0 to 1 and leaves a
        // higher level alone.
        ref var dealer = ref GameData.unlockedVillageBuildings[(int)villageBuildings.cardealer];
        dealer = Math.Max(1, dealer);
        // Must be filled before the arrows are made, because they are visible only when there is
        // more than one car.
        cars = IsStation ? Array.FindAll(Car.All, one => one.IsOwned) : [car];
        Arrow("previous car", "back", -1);
        frame.Things.Add(picture);
        Arrow("next car", "arrow", 1);
        meter = frame.Things.Add(new FuelMeter(car));
        var yes = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), yesMainClicked);
        var no = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), closeMenu, ButtonKind.Leave);
        (yes.Name, no.Name) = ("yes", "no");
        Confirmed += yes.Press;
        activateCar(car);
    }

    private void Arrow(string name, string icon, int by) => frame.Things.Add(new PushButton("", () =>
    {
        soundLibrary.playSound(soundEnum.click02);
        // Adding the length keeps the index from going negative: with three cars, going back from
        // 0 gives (0 - 1 + 3) % 3 = 2.
        activateCar(cars[(Array.IndexOf(cars, Selected) + by + cars.Length) % cars.Length]);
    }, ButtonKind.Other) { Name = name, Icon = Icons.Get(icon), Size = new(72, 110), Visible = cars.Length > 1 });

    /// <summary>
    /// The gauge must get the car first, because the texts below depend on Missing and Price, which
    /// read it from there.
    /// </summary>
    private void activateCar(Car car)
    {
        (meter.Car, picture.Picture, frame.Title) = (car, car.Picture, car.Name);
        frame.Heading = TextLibrary.showText("tX_buyGasoline");
        frame.Text = Missing <= 0 ? TextLibrary.showText("tX_gasolineAlreadyFull")
            : TextLibrary.showText(IsStation ? "tX_fuelForMoney" : "tX_fuelForCoupons", $"{Price.Amount}");
    }

    private void yesMainClicked()
    {
        // A full tank is ruled out first, since its price of nothing could otherwise be paid.
        if (Missing <= 0) Say("tX_gasolineAlreadyFull");
        else if (!Price.CanPay) Say(IsStation ? "tX_Nomoney" : "tX_Nocoupon");
        else Fill(Selected, Price, Missing);
    }

    /// <summary>
    /// Price and fuel come in as arguments because both properties drop to zero once the tank is
    /// full. The old level goes to lastGasolineValue in the same assignment that fills the tank, as
    /// the right side is read before anything is written.
    /// </summary>
    private void Fill(Car car, Price price, int fuel)
    {
        price.Pay();
        (GameData.currentCarProfile, GameData.lastGasolineValue, car.Fuel) = (car.Profile, car.Fuel, car.Tank);
        _popupmanager.CloseCurrentPopup(_gamebase.isOutsideTirovan);
        if (_gamebase.isOutsideTirovan)
        {
            effectGenerator.generateEffectFromPlayer($"-{price.Text}");
            effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_Gasoline")} +{fuel}", 0.5f);
            return;
        }
        // Only reached in town; the cutscene depends on the kind of car.
        GameData.Seen(cutsceneTitleEnum.isibensinIntro) = 1;
        _gamebase.instantiateCutscene(car.Profile switch
        {
            carProfileEnum.junkcar => "isibensinIntro_bobrok",
            carProfileEnum.elitecar => "isibensinIntro_elit",
            _ => "isibensinIntro",
        });
    }

    private void Say(string key) => _gamebase.startConversation(TextLibrary.showText(key));
}
