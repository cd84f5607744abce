/*
 * Reads and writes the fields of petData by reflection: Of lists them as lines of text, and Write
 * hands one of them to StateJson, which decides whether the text fits.
 */
namespace CoreGame;

/// <summary>What a saved game keeps of a pet, to read and to change.</summary>
internal static class PetReport
{
    /// <summary>
    /// These must be public fields, or GetField gives null and Of throws.
    /// </summary>
    public static readonly string[] Fields =
    [
        nameof(petData.userGivenPetName), nameof(petData.hasHome), nameof(petData.trustLevel), nameof(petData.trustXp),
        nameof(petData.hasReceivedGift), nameof(petData.training_FollowPlayerXP), nameof(petData.petTagType),
        nameof(petData.training_giveItemXP), nameof(petData.itemKitType), nameof(petData.gettingItems),
        nameof(petData.training_carryItemXP), nameof(petData.carryBagType),
    ];

    public static string Of(petData pet) => string.Join('\n', Fields
        .Select(name => $"{(name == nameof(petData.hasHome) ? "Has Home" : name)}: {typeof(petData).GetField(name)!.GetValue(pet)}")
        .Prepend($"Pet Alias: {pet.alias}"));

    public static bool Write(petData pet, string field, string json) => StateJson.Write(typeof(petData).GetField(field)!, pet, json);
}
