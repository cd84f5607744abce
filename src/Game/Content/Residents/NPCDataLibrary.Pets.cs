namespace CoreGame;

/// <summary>The ten pets: their names, where they belong and what is saved of them.</summary>
public sealed partial class NPCDataLibrary
{
    private static readonly string[] noName = ["", "Pet", "Dog", "Cat"];

    public static petData? getPet(string alias) => Array.Find(petDataList, pet => pet.alias.ToString() == alias);

    public static bool hasDefaultName(petData pet) => noName.Contains(pet.userGivenPetName);

    public static string choosePetName(petData pet) =>
        hasDefaultName(pet) ? JsonConvertionHelper.GetTextArrayOffsetHandler(pet.originalPetName) : pet.userGivenPetName;

    public static string LookOf(petData pet) => pet.alias == petAlias.cat02 && GameData.DRUSEL_INDICATOR ? "cat02/duck" : $"{pet.alias}";

    public static int getPetCountByType(petType type, bool haveHome) =>
        petDataList.Count(pet => pet.petType == type && pet.hasHome == haveHome);

    public static bool checkCurrentWalkPetType(petAlias alias, petType type) => getPet(alias.ToString())?.petType == type;

    /// <summary>Resets one pet by its place in the list, or all pets for a number below 0.</summary>
    public static void resetPetData(int index)
    {
        foreach (var pet in index < 0 ? petDataList : [petDataList[index]])
        {
            pet.Become(new() { userGivenPetName = index < 0 ? "" : pet.petName is { Length: > 0 } name ? name : "Pet" });
            ClearPlaces(pet);
        }
    }

    public static petDataToSave[] preparePetDataToSavegame(petData[] sourceArray) => [.. sourceArray];
}
