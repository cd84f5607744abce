/*
 * Lists every vehicle except the horse and lets the player buy one or switch to it. Offer gives
 * each row its label and click from the state in GameData, and both choices end in useSelected,
 * which refills the list so that the rows match the new state. While the bicycle lesson runs, only
 * the bicycle row reacts, and its click starts the next part of the lesson.
 */
namespace CoreGame;

/// <summary>The bicycle shop. The bicycle costs money, and is lent for three days the first time; the other vehicles
/// belong to everybody.</summary>
[Popup(popupName.vehiclePopup)]
public sealed class vehiclePopupScript() : BuyMenu(TextLibrary.showText("tX_vehicles"))
{
    protected override string Keeper => Shopkeepers.LookOf(nameof(sceneName.inside_tokoSepeda));
    private static bool IsLesson => tutorialManager.IsRunning(tutorialEnum.sepedaTutorial);

    public override void Start()
    {
        base.Start();
        // Set before the rows are filled, so that these two count as owned and are not offered at
        // a price.
        GameData.ABILITIES_DATA[(int)AbilityId.motorbike] = GameData.ABILITIES_DATA[(int)AbilityId.jetpack] = 1;
        activateStore();
        frame.CloseButton.Visible = !IsLesson;
    }

    /// <summary>
    /// Rows do not follow later changes by themselves, so this has to run again after each change
    /// of ability or current vehicle.
    /// </summary>
    private void activateStore() => frame.Refill(() =>
    {
        var vehicles = Array.FindAll(vehicleLibrary.VehicleList, ride => ride.type != vehicleType.horse);
        foreach (var ride in vehicles)
            Offer(ride, frame.Rows.Add(new UpgradeRow(frame.Rows, vehicles.Length, Picture.Load(ride.vehicleIcon),
                TextLibrary.showText(ride.VehicleName), TextLibrary.showText(ride.description), null)));
    });

    /// <summary>A bicycle that is only lent can be bought at any time.</summary>
    private void Offer(vehicle ride, UpgradeRow row)
    {
        var isBicycle = ride.type == vehicleType.bike;
        if (IsLesson && !isBicycle) row.Opacity = 0.4f;
        else if (IsLesson)
        {
            var days = $"{GameData.BIKE_TRIAL_DURATION_DAYS} {TextLibrary.showText("tX_days")}";
            row.Show($"{TextLibrary.showText("tX_rent")}\n{days}".ToUpperInvariant(), Style.Gain);
            (row.Chosen, frame.Greeting) = (true, TextLibrary.showText("tX_bicycleOnLoan"));
            row.Clicked += () => tutorialManager.startTutorial(tutorialEnum.sepedaTutorial, BicycleLoanLesson.Lent);
        }
        else if (GameData.ABILITIES_DATA[ride.AbilityID] < 1 || (isBicycle && gameBase.IsBikeTrialActive()))
        {
            // Tested before the vehicle in use, so a bicycle on trial shows its price even while
            // the player rides it.
            row.Show(Price.Money(ride.price));
            row.Clicked += () => inventorySelected(ride);
        }
        else if (GameData.currentVehicle == ride.AbilityID) row.Show(TextLibrary.showText("tX_Using"), Style.Gain);
        else
        {
            row.Show(TextLibrary.showText(isBicycle ? "tX_owned" : "tX_forEverybody"), Palette.Get("indigo3"));
            row.Clicked += () => useSelected(ride);
        }
    }

    private void inventorySelected(vehicle ride)
    {
        soundLibrary.playSound(soundEnum.popUp);
        // Ask takes the payment before it runs this callback. A player who cannot pay gets the
        // refusal text, and nothing here runs.
        Ask(TextLibrary.showText(ride.VehicleName), "", Picture.Load(ride.vehicleIcon), Price.Money(ride.price), () =>
        {
            // The ability must be stored before useSelected, whose refill would otherwise offer
            // the vehicle for sale again.
            GameData.ABILITIES_DATA[ride.AbilityID] = 1;
            if (ride.type == vehicleType.bike) GameData.BIKE_HAS_OWNED = 1;
            useSelected(ride);
        }, "tX_noMoneyUpgrade");
    }

    private void useSelected(vehicle ride)
    {
        soundLibrary.playSound(soundEnum.click02);
        // Dismount runs while currentVehicle still holds the former vehicle. The refill comes last
        // because Offer compares each row with the new value.
        vehicleUIScript.Dismount();
        GameData.currentVehicle = ride.AbilityID;
        activateStore();
    }
}
