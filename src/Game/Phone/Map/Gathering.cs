namespace CoreGame;

/// <summary>People who are so near each other that they share a pin on the map.</summary>
public sealed record Gathering(Vector2 Spot, List<(NPCData Who, sceneName Place)> People)
{
    /// <summary>The names of the people, grouped by place.</summary>
    public string Caption => string.Join("  ·  ", People.GroupBy(one => one.Place, one => one.Who.GetName).Select(names =>
        TextLibrary.showText("tX_mapWhoWhere", string.Join(", ", names), TextDisplayHelper.DisplaySceneName(names.Key.ToString()))));

    /// <summary>Everybody in town whom the player has met and could go to now.</summary>
    public static List<Gathering> Now()
    {
        List<Gathering> all = [];
        foreach (var resident in TownRoster.Residents.Where(TownRoster.IsMet))
        {
            // Teh Imas mourns for Kakek Sen and is not shown
            if (resident.alias == NPCAlias.TehImas && gameBase.isKakekSenGrieving()) continue;
            if (TownRoster.OpenPlaceOf(resident.alias) is not { } place
                || TownPlan.Locate(place, NPCPlacer.SpotOf(resident, place) ?? default) is not { } spot) continue;
            var near = all.Find(other => Vector2.Distance(other.Spot, spot) < MapPin.Width);
            if (near == null) all.Add(near = new(spot, []));
            near.People.Add((resident, place));
        }
        return all;
    }
}
