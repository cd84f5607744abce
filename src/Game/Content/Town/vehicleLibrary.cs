/*
 * Turns the entries of the vehicle file into a static list, which each load replaces as a whole:
 * Vehicle builds the records, then Load numbers them.
 */
namespace CoreGame;

/// <summary>What the player can ride.</summary>
public sealed class vehicleLibrary : ContentLibrary
{
    private vehicleLibrary() { }

    public static vehicleLibrary instance { get; } = new();

    public static vehicle[] VehicleList { get; private set; } = [];

    protected override void Load()
    {
        VehicleList = [.. ContentFile.Read("vehicles/vehicles.json", Vehicle)];
        // The ID is the position in the file, counted from 0, so an entry put in the middle shifts
        // the ID of each one after it.
        for (var i = 0; i < VehicleList.Length; i++) VehicleList[i].ID = i;
    }

    private static vehicle Vehicle(ContentRecord record)
    {
        record.Needs("name", "type");
        var (name, type) = (record.Text("name"), record.One("type", vehicleType.bike));
        return new()
        {
            AbilityID = (int)type,
            type = type,
            VehicleName = record.Texts("VehicleName"),
            description = record.Texts("description"),
            price = record.Number("price"),
            vehicleIcon = $"art/tools/{name}.svg",
            speedMultiplier = record.Fraction("speedMultiplier", 1),
            // The pose that riders take
            vehicleObject = [name],
        };
    }
}
