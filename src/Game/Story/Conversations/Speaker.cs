namespace CoreGame;

/// <summary>Who speaks a line: the key of the portrait, the resident behind it and the name that is shown.</summary>
public sealed record Speaker(string Key, string Label, NPCData? Resident = null)
{
    private const string Stranger = "????";

    /// <summary>Residents go by their alias, everybody else by the name of a `portraitOption` or by a name of their own.</summary>
    public static Speaker Of(string charName, string defaultName)
    {
        var key = charName switch
        {
            "" or "none" or "None" => nameof(portraitOption.Anonim),
            nameof(portraitOption.Wife) when GameData.MARRIED > 0 => GameData.Wife.ToString(),
            nameof(portraitOption.defaultCharacter) => defaultName,
            _ => charName,
        };
        // Teh Imas and Imas are the same woman, before and after the turn of her story
        if (key is nameof(NPCAlias.TehImas) or nameof(NPCAlias.Imas))
            key = (GameData.IS_TEH_IMAS_BECOME_BACHELOR ? NPCAlias.Imas : NPCAlias.TehImas).ToString();
        return key switch
        {
            "" or nameof(portraitOption.Anonim) => new("", ""),
            nameof(portraitOption.Player) => new(key, GameData.playerName),
            nameof(portraitOption.PlayerChild) => new(key, TextDisplayHelper.NameOfChild),
            nameof(portraitOption.Pet) => new(
                key,
                NPCDataLibrary.getPet(GameData.currentWalkPetAlias.ToString()) is { } pet ? NPCDataLibrary.choosePetName(pet) : ""),
            nameof(portraitOption.TuanTanah) or nameof(portraitOption.CEO)
                or nameof(portraitOption.BartoKelvan) or nameof(portraitOption.SariLenora)
                => new(key, TextDisplayHelper.DisplayUnNPCName(key)),
            nameof(portraitOption.AsihJadul) => new(key, "Asih"),
            nameof(portraitOption.JokoJadul) => new(key, "Joko"),
            _ when NPCDataLibrary.getCharacter(key) is { } resident =>
                new(key, IsStillStrange(resident) ? Stranger : resident.GetName, resident),
            _ when NPCDataLibrary.getPet(key) is { } animal => new(key, NPCDataLibrary.choosePetName(animal)),
            _ => new(key, key),
        };
    }

    private static bool IsStillStrange(NPCData resident) => resident is { alias: NPCAlias.Joko, relationshipLevel: <= 1 };
}
