/*
 * Builds the resource groups for tools, clothes, items, furniture, plants, pots and vehicles, each
 * with a name, its records, an entry builder, a key and a matcher. ResourceGroup.Of uses the entry
 * builder twice: to write the list, and to work out a record's key when entries come back.
 * Whatever goes into a key must therefore come out the same at both times. Matchers hand the texts
 * to Corrections with setters on the library's own records.
 */
namespace CoreGame;

/// <summary>The groups of the resource texts that name and describe things.</summary>
internal static class ThingTexts
{
    private sealed record JsonAbility(string? AssetName, string?[]? names, string?[]? deskripsi);
    private sealed record JsonCostumes(string? AssetName, string?[]? CostumeName);
    private sealed record JsonInventory(string? AssetName, string?[]? itemName, string?[]? descriptionArray);
    private sealed record JsonPlantData(string? AssetName, int plantID, string?[]? plantName);
    private sealed record JsonPlanter(string? AssetName, int potID, string?[]? potName);
    private sealed record JsonVehicle(string? AssetName, int ID, string?[]? VehicleName, string?[]? description);
    private sealed record JsonWifeCostume(string? WifeName, JsonCostumes?[]? wifCostumes);

    /// <summary>
    /// Both indexes form the key, so tool 3 in alternative 1 is 3_1. If two entries share a key,
    /// the first is taken.
    /// </summary>
    public static ResourceGroup Abilities => ResourceGroup.Of("Ability", ResourceLibrary.instance.ListResourceAbility,
        tool => new JsonAbility($"{tool.abilityIndex}_{tool.alternativeIndex}", tool.names, tool.deskripsi),
        entry => entry.AssetName,
        (tool, entry, corrections) =>
        {
            corrections.Text(entry.names, texts => tool.names = texts);
            corrections.Text(entry.deskripsi, texts => tool.deskripsi = texts);
        });

    /// <summary>
    /// The key is the name of the costume member with this index, or the bare number if there is
    /// none. Renaming a member changes the key, and entries with the old name no longer match.
    /// </summary>
    public static ResourceGroup Costumes => ResourceGroup.Of("Costumes", CostumeLibrary.instance.ReferenceCostumeList,
        clothes => new JsonCostumes($"{(costume)clothes.libraryIndex}", clothes.CostumeName),
        entry => entry.AssetName,
        (clothes, entry, corrections) => corrections.Text(entry.CostumeName, texts => clothes.CostumeName = texts));

    public static ResourceGroup Items => ResourceGroup.Of("InventoryItem", itemLibrary.instance.ReferenceItemList,
        item => new JsonInventory($"{(ItemEnum)item.libraryIndex}", item.itemName, item.descriptionArray),
        entry => entry.AssetName,
        (item, entry, corrections) =>
        {
            corrections.Text(entry.itemName, texts => item.itemName = texts);
            corrections.Text(entry.descriptionArray, texts => item.descriptionArray = texts);
        });

    /// <summary>
    /// Pieces are keyed by their icon: a path ending in lamp.png gives lamp to Named. The record
    /// travels along with that name, so the setters reach the piece itself.
    /// </summary>
    public static ResourceGroup Furnishings => ResourceGroup.Of("InventoryApartment",
        itemLibrary.instance.ReferenceApartmentItemList.Named(piece => Path.GetFileNameWithoutExtension(piece.icon)),
        piece => new JsonInventory(piece.Name, piece.Record.itemName, piece.Record.descriptionArray),
        entry => entry.AssetName,
        (piece, entry, corrections) =>
        {
            corrections.Text(entry.itemName, texts => piece.Record.itemName = texts);
            corrections.Text(entry.descriptionArray, texts => piece.Record.descriptionArray = texts);
        });

    /// <summary>
    /// File name and number must both agree, as the key is a pair. The folder is cut off but the
    /// extension stays, so a picture moved to another folder keeps its key while a renamed one
    /// loses it.
    /// </summary>
    public static ResourceGroup Plants => ResourceGroup.Of("Plant", plantLibrary.instance.ReferencePlantList,
        plant => new JsonPlantData(Path.GetFileName(plant.pictures), plant.plantID, plant.plantName),
        entry => (entry.AssetName, entry.plantID),
        (plant, entry, corrections) => corrections.Text(entry.plantName, texts => plant.plantName = texts));

    /// <summary>
    /// The last sprite names the pot, so potSprites must not be empty. Adding a sprite at the end
    /// changes the key.
    /// </summary>
    public static ResourceGroup Pots => ResourceGroup.Of("Planter", plantLibrary.instance.planterList,
        pot => new JsonPlanter(Path.GetFileName(pot.potSprites[^1]), pot.potID, pot.potName),
        entry => (entry.AssetName, entry.potID),
        (pot, entry, corrections) => corrections.Text(entry.potName, texts => pot.potName = texts));

    /// <summary>
    /// The first vehicleObject is part of the key and must exist, both for writing and for
    /// matching.
    /// </summary>
    public static ResourceGroup Vehicles => ResourceGroup.Of("Vehicles", vehicleLibrary.VehicleList,
        ride => new JsonVehicle(ride.vehicleObject[0], ride.ID, ride.VehicleName, ride.description),
        entry => (entry.AssetName, entry.ID),
        (ride, entry, corrections) =>
        {
            corrections.Text(entry.VehicleName, texts => ride.VehicleName = texts);
            corrections.Text(entry.description, texts => ride.description = texts);
        });

    /// <summary>
    /// One entry holds the dresses of one look. Each dress is written with its sprite name, but
    /// that name is not compared on return.
    /// </summary>
    public static ResourceGroup WifeCostumes => ResourceGroup.Of("wifeCostume", WifeCostumeLibrary.instance.ByLook,
        wife => new JsonWifeCostume(wife.Key, [.. wife.Value.Select(dress => new JsonCostumes(dress.costumeSprite, dress.CostumeName))]),
        entry => entry.WifeName,
        (wife, entry, corrections) =>
        {
            // Dresses are paired by position, so their order must stay as written; the game's
            // count is handed to AtLeast before pairing.
            foreach (var (dress, sent) in wife.Value.ByPosition(entry.wifCostumes.AtLeast(wife.Value.Length)))
                corrections.Text(sent.CostumeName, texts => dress.CostumeName = texts);
        });
}
