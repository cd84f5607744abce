namespace CoreGame;

/// <summary>Puts the player on his vehicle and takes him off again.</summary>
public sealed class vehicleUIScript : IconButton
{
    private int shown = -1;

    public vehicleUIScript() : base("walk")
    {
        (Name, Visible) = (nameof(popupName.vehicleSelection), false);
        Clicked += switchVehicle;
    }

    private static bool IsHorseHere =>
        PetSystem.IsReadyVehicle(petAlias.horse01) || (GameData.usingVehicle && PetSystem.HorseIsHisVehicle);

    /// <summary>True when the player can take this vehicle now; the horse only when it is with him.</summary>
    public static bool CanRide(int vehicle) => GameData.ability_vehicle.Contains(vehicle)
        && GameData.ABILITIES_DATA[vehicle] > 0 && (vehicle != (int)AbilityId.horse || IsHorseHere);

    public static bool gotVehicle() => getMaxVehicleIndex() != 0;

    /// <summary>The best vehicle that the player can take now; 0 for none.</summary>
    public static int getMaxVehicleIndex() => Array.FindLast(GameData.ability_vehicle, CanRide);

    public static bool CanRideIn(gameBase scene) => !scene.isIndoor && !scene.isInGarden() && !scene.isInSpecialScene();

    /// <summary>Shows what a tap on the button would do. Where the player cannot ride, the button is hidden.</summary>
    public void enableButton()
    {
        Visible = gameBase.instance is { } scene && gotVehicle() && CanRideIn(scene);
        if (!Visible) return;
        if (!CanRide(GameData.currentVehicle)) GameData.currentVehicle = getMaxVehicleIndex();
        var now = GameData.usingVehicle ? 0 : GameData.currentVehicle;
        if (now != shown) (shown, Icon) = (now, IconOf(now));
    }

    private static Picture IconOf(int ability) =>
        Array.Find(vehicleLibrary.VehicleList, vehicle => vehicle.AbilityID == ability) is { } ride
            ? Picture.Load(ride.vehicleIcon) : Icons.Get("walk");

    public static void Mount(int vehicle)
    {
        // A horse that is left for another vehicle walks along again
        if (GameData.currentVehicle != vehicle) Dismount();
        (GameData.currentVehicle, GameData.usingVehicle) = (vehicle, true);
        if (vehicle == (int)AbilityId.horse)
        {
            GameData.currentWalkPetAlias = petAlias.none;
            gameBase.instance?.Scene.Find($"/characters/{petAlias.horse01}")?.Destroy();
        }
        DressPlayer();
    }

    public static void Dismount()
    {
        if (!GameData.usingVehicle) return;
        GameData.usingVehicle = false;
        if (PetSystem.HorseIsHisVehicle)
        {
            GameData.currentWalkPetAlias = petAlias.horse01;
            if (PetSystem.Pet(petAlias.horse01) is { } horse) NPCPlacer.generateHousePet(horse);
        }
        DressPlayer();
    }

    private static void DressPlayer()
    {
        soundLibrary.playSound(soundEnum.popUp);
        gameBase.instance?.playerObject?.Get<MoveAndAnimateCharacter>()?.ChangeCostume();
    }

    private void switchVehicle()
    {
        if (GameData.usingVehicle) Dismount();
        else if (GameData.ability_vehicle.Count(CanRide) > 1) gameBase.instance!.InstantiatePopup(popupName.vehicleSelection);
        else Mount(GameData.currentVehicle);
    }
}
