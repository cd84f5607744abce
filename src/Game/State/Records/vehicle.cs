/*
 * Holds the plain data of one vehicle; speedMultiplier starts at 1, the factor that changes
 * nothing.
 */
namespace CoreGame;

/// <summary>A vehicle to ride, or an animal.</summary>
public sealed class vehicle
{
    public int ID;
    public int AbilityID;
    public vehicleType type;
    public string[] VehicleName = [];
    public string[] description = [];
    public int price;
    public string vehicleIcon = "";
    public float speedMultiplier = 1;
    public string[] vehicleObject = [];
}
