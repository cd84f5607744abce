namespace CoreGame;

/// <summary>The residents who can be found with the phone, and where they are.</summary>
public static class TownRoster
{
    public static IEnumerable<NPCData> Residents => NPCDataLibrary.NPCDataList.Where(resident => Has(resident.alias));

    /// <summary>True when the phone knows the resident. Teh Imas and Imas are one woman, before and after her story turns.</summary>
    public static bool Has(NPCAlias resident) => resident switch
    {
        NPCAlias.KakekSen => !StoryFacts.HasKakekSenDied,
        NPCAlias.TehImas => !GameData.IS_TEH_IMAS_BECOME_BACHELOR,
        NPCAlias.Imas => GameData.IS_TEH_IMAS_BECOME_BACHELOR,
        NPCAlias.Joko => false,
        NPCAlias.Asih => StoryFacts.IsWife(NPCAlias.Asih),
        _ => !NPCDataLibrary.IsVoiceOnly(resident),
    };

    /// <summary>True for the player's wife while she is kidnapped.</summary>
    public static bool IsMissing(NPCAlias resident) => StoryFacts.IsWife(resident) && gameBase.IsWifeKidnapped();

    public static bool IsMet(NPCData resident) => resident.friendshipStatus >= 1;

    /// <summary>The scene in which a resident is now; null when he is nowhere to be found.</summary>
    public static sceneName? PlaceOf(NPCAlias alias)
    {
        if (NPCDataLibrary.getCharacter(alias) is not { } resident || IsMissing(alias)) return null;
        // A wife who walks with the player is in no week's plan
        return StoryFacts.IsWife(alias) && NPCPlacer.IsInScene(alias) && Enum.TryParse<sceneName>(App.Scenes.Current?.Name, out var here)
            ? here : NPCPlacer.SceneOf(resident);
    }

    /// <summary>The scene in which the player can meet a resident now, or null. Calls, the map and the town book all use it.</summary>
    public static sceneName? OpenPlaceOf(NPCAlias resident) =>
        PlaceOf(resident) is { } place && OpeningHours.IsOpen(place.ToString()) ? place : null;
}
