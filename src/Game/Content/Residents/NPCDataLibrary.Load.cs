namespace CoreGame;

public sealed partial class NPCDataLibrary
{
    protected override void Load()
    {
        var residents = ContentFile.Read("people/residents.json", Resident);
        for (var i = 0; i < residents.Count; i++) aliasIndex[residents[i].alias.ToString()] = i;
        NPCDataList = [.. residents];
        petDataList = [.. ContentFile.Read("people/pets.json", Pet)];
        for (var i = 0; i < petDataList.Length; i++) petDataList[i].petIndex = i + 1;
        foreach (var resident in NPCDataList) OwnLines.Give(resident);
        OwnLines.Give(petDataList);
        petPlaces = [.. ContentFile.Read("people/petPlaces.json", PetPlaces).SelectMany(places => places)];
    }

    private static NPCData Resident(ContentRecord record)
    {
        var alias = record.One("alias", NPCAlias.none);
        if (record.Has("workplace")) workPlaceDictionary[alias.ToString()] = record.One<sceneName>("workplace").ToString();
        return new()
        {
            alias = alias,
            icon = alias.ToString(),
            name = record.Texts("name"),
            completeName = record.Texts("completeName"),
            birthDate = record.Numbers("birthDate"),
            isWifeCandidate = record.Flag("isWifeCandidate"),
            job = record.Texts("job"),
            hobby = record.Texts("hobby"),
            cutscenes = [.. Enum.GetValues<cutsceneTitleEnum>().Where(title => IsStoryOf(alias, title.ToString()))],
        };
    }

    private static bool IsStoryOf(NPCAlias alias, string cutscene) =>
        cutscene.StartsWith($"{alias}HeartEvent", StringComparison.Ordinal) || cutscene == $"SecondDate{alias}";

    private static petData Pet(ContentRecord record)
    {
        var pet = new petData
        {
            alias = record.One("alias", petAlias.none),
            icon = record.Name,
            petType = record.One("petType", petType.none),
            originalPetName = record.Texts("originalPetName"),
        };
        pet.petName = pet.originalPetName[0];
        ClearPlaces(pet);
        return pet;
    }
}
