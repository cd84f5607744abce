/*
 * Fills the static lists of residents, pets and pet places from JSON content, with one builder
 * method turning each record into an object. Load empties the indexes first, then reads residents
 * and pets before OwnLines gets them, because it works on the finished lists. Bad birthdays are
 * reported and replaced, so loading goes on.
 */
namespace CoreGame;

public sealed partial class NPCDataLibrary
{
    protected override void Load()
    {
        aliasIndex.Clear();
        children.Clear();
        // The key is the record's name, while getCharacter looks up alias.ToString(), so a record
        // is found by alias only if both are spelled alike.
        NPCDataList = [.. ContentFile.Read("people/residents.json", record => record.Enter(aliasIndex, record.Name, Resident(record)))];
        ContentFile.Read("people/children.json", Child);
        petDataList = [.. ContentFile.Read("people/pets.json", Pet)];
        // Counts from 1, so the pet at array position 0 gets petIndex 1; resetPetData takes the
        // array position instead.
        for (var i = 0; i < petDataList.Length; i++) petDataList[i].petIndex = i + 1;
        foreach (var resident in NPCDataList.Where(resident => resident.alias != NPCAlias.none)) OwnLines.Give(resident);
        OwnLines.Give(petDataList);
        petPlaces = [.. ContentFile.Read("people/petPlaces.json", PetPlaces).SelectMany(places => places)];
    }

    internal static NPCData Resident(ContentRecord record)
    {
        record.Needs("alias");
        var alias = record.One("alias", NPCAlias.none);
        if (record.Has("workplace")) workPlaceDictionary[alias.ToString()] = record.One<sceneName>("workplace").ToString();
        return new()
        {
            alias = alias,
            icon = alias.ToString(),
            name = record.Texts("name"),
            completeName = record.Texts("completeName"),
            birthDate = Birthday(record),
            isWifeCandidate = record.Flag("isWifeCandidate"),
            job = record.Texts("job"),
            hobby = record.Texts("hobby"),
            cutscenes = [.. Enum.GetValues<cutsceneTitleEnum>().Where(title => IsStoryOf(alias, title.ToString()))],
        };
    }

    /// <summary>
    /// The pattern wants exactly two numbers: [7, 12] passes, while [8, 1] and [3] fail.
    /// </summary>
    internal static bool IsBirthday(int[] date) => date is [>= 1 and <= 7, >= 1 and <= 12];

    private static int[] Birthday(ContentRecord record)
    {
        if (record.Numbers("birthDate") is var date && IsBirthday(date)) return date;
        record.Complain("birthDate", "a birthday is a day from 1 to 7 and a month from 1 to 12");
        // Zeros fail IsBirthday, so this value cannot pass for a real date.
        return [0, 0];
    }

    /// <summary>
    /// For Imas, a title must start with "ImasHeartEvent" or equal "SecondDateImas"; matching from
    /// the start keeps out titles that begin with "TehImas".
    /// </summary>
    private static bool IsStoryOf(NPCAlias alias, string cutscene) =>
        cutscene.StartsWith($"{alias}HeartEvent", StringComparison.Ordinal) || cutscene == $"SecondDate{alias}";

    private static petData Pet(ContentRecord record)
    {
        record.Needs("alias", "petType");
        var pet = new petData
        {
            alias = record.One("alias", petAlias.none),
            icon = record.Name,
            petType = record.One("petType", petType.none),
            originalPetName = record.Texts("originalPetName"),
            isStray = record.Flag("isStray"),
            learns = record.Many<petAbilityType>("learns"),
            treat = record.One("treat", ItemEnum.makananRusa),
            bagPlaces = record.Number("bag", GameData.MAX_BACKPACK_SLOT),
        };
        // Needs at least one text in originalPetName, as an empty array would throw here.
        pet.petName = pet.originalPetName[0];
        ClearPlaces(pet);
        return pet;
    }
}
