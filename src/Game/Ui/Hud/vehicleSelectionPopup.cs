/*
 * Lists the vehicles from the library and mounts the one that is tapped. The constructor builds
 * only the frame and an empty list; processStoredData fills it and remembers where the player came
 * from. That origin decides in closeMenu whether the phone's status page opens or the popup simply
 * closes.
 */
namespace CoreGame;

/// <summary>The vehicles that the player can choose. A tap puts him on one.</summary>
[Popup(popupName.vehicleSelection)]
public sealed class vehicleSelectionPopup : menuBase
{
    private readonly ScrollList list;
    private vehicleSelectionOrigin origin;

    public vehicleSelectionPopup()
    {
        var frame = AddClosable(new PanelFrame(TextLibrary.showText("tX_chooseVehicles"), new(1180, 640)));
        list = frame.Add(new ScrollList { Name = "vehicles", Size = new(1070, 510), Position = new(ScrollList.BarRoom / 2, -6) });
    }

    internal override bool IsGlance => true;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        // Missing data, or data of another type, counts as coming from the bag, so closing then
        // takes the ordinary way.
        origin = (storedData as vehicleSelectionPacket)?.origin ?? vehicleSelectionOrigin.bagPopup;
        // Rows are added without clearing the list, so a second call on the same popup would show
        // each vehicle twice.
        foreach (var vehicle in vehicleLibrary.VehicleList)
        {
            var row = list.Add(new ShopRow(list.RowWidth, Picture.Load(vehicle.vehicleIcon), TextLibrary.showText(vehicle.VehicleName),
                TextLibrary.showText(vehicle.description), () => Ride(vehicle))
            {
                Enabled = vehicleUIScript.CanRide(vehicle.AbilityID), Chosen = vehicle.AbilityID == GameData.currentVehicle,
            });
            // A vehicle that cannot be ridden now stays in the list, disabled and half
            // transparent.
            if (!row.Enabled) row.Opacity = 0.5f;
            if (vehicle.AbilityID == (int)AbilityId.bicycle && gameBase.IsBikeTrialActive())
                row.Show(new Label($"{BikeTrialCounter()} {TextLibrary.showText("tX_days")}", Style.Text));
        }
    }

    /// <summary>Goes back to the phone when the player came from there.</summary>
    public override void closeMenu()
    {
        if (origin == vehicleSelectionOrigin.playerStatus) _popupmanager.InstantiatePopup(popupName.hapePlayerStatus);
        else base.closeMenu();
    }

    /// <summary>Days until the lent bicycle goes back.</summary>
    private static int BikeTrialCounter() => GameData.LAST_TIME_BIKE_RENTED is [var day, var week]
        ? Math.Max(0, GameData.BIKE_TRIAL_DURATION_DAYS - timeTool.DaysSince(day, week)) : 0;

    private void Ride(vehicle vehicle)
    {
        // Closing through closeMenu, not the base method, brings a player who came from the status
        // page back there after choosing.
        vehicleUIScript.Mount(vehicle.AbilityID);
        closeMenu();
    }
}
