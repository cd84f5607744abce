namespace CoreGame;

/// <summary>What the pets say. Their names are in the list, too, but changes to them are not read.</summary>
internal sealed class JsonPetData() : ContentCache(ContentKind.Pets)
{
    private sealed record JsonPetdataT1(string? AssetName, string? petName, string?[]? originalPetName) : JsonSpeaker;

    public override byte[] CreateJson() => ContentJson.Write(NPCDataLibrary.petDataList.Select(pet =>
        new JsonPetdataT1($"{pet.alias}", pet.petName, pet.originalPetName) { Lines = JsonSpeaker.LinesOf(pet) }));

    protected override void Match(byte[] json, Corrections corrections)
    {
        var entries = ContentJson.Read<JsonPetdataT1>(json);
        foreach (var (pet, entry) in NPCDataLibrary.petDataList.Matched(entries, (pet, entry) => entry.AssetName == $"{pet.alias}"))
            entry.MatchLines(pet, corrections);
    }
}
