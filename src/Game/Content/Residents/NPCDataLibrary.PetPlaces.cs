namespace CoreGame;

/// <summary>Where pets without a home are: they roam the town and change their place with each part of the day.</summary>
public sealed partial class NPCDataLibrary
{
    private const int partsOfDay = 5, chanceOfDeer = 6;
    private static readonly PetPlace nowhere = new(nameof(sceneName.none), new(-1000, -1000), petAlias.none);
    private static PetPlace[] petPlaces = [];

    /// <summary>A place for one pet alone, or for any pet when `Pet` is `none`.</summary>
    private sealed record PetPlace(string Scene, Vector2 At, petAlias Pet);

    public static void resetPetLocation()
    {
        foreach (var pet in petDataList) ClearPlaces(pet);
    }

    /// <summary>Chooses the places of all pets from morning to night; at midnight they are nowhere. The same day always gives the
    /// same places, so a loaded game finds the pets where they were.</summary>
    public static void setPetLocation()
    {
        // Squared, since neighbouring seeds would draw nearly the same
        var day = timeTool.getTotalDay();
        var chance = new Random(day * day + GameData.LIFE_ID.Sum(sign => sign));
        for (var part = dayPart.morning; part <= dayPart.night; part++)
        {
            var free = petPlaces.ToList();
            foreach (var pet in petDataList.Where(pet => !pet.hasHome))
            {
                var shy = pet.alias == petAlias.rusa01;
                var choices = free.FindAll(place => place.Pet == (shy ? pet.alias : petAlias.none));
                var away = choices.Count == 0 || shy && chance.Next(chanceOfDeer) > 0;
                var place = away ? nowhere : choices[chance.Next(choices.Count)];
                free.Remove(place);
                (pet.locationScene[(int)part], pet.locationCoord[(int)part]) = (place.Scene, place.At);
            }
        }
    }

    private static void ClearPlaces(petData pet)
    {
        pet.locationCoord = new Vector2[partsOfDay];
        pet.locationScene = [.. Enumerable.Repeat(nameof(sceneName.none), partsOfDay)];
    }

    private static PetPlace[] PetPlaces(ContentRecord record)
    {
        record.Needs("scene", "points");
        var (scene, pet) = (record.Text("scene"), record.One("pet", petAlias.none));
        return [.. record.Words("points").Select(point => new PetPlace(scene, ScenePoints.Find(record, "points", scene, point), pet))];
    }
}
