namespace CoreGame;

/// <summary>What a pet lets the player know. One that belongs to him is glad to see him; others show how far they trust him.</summary>
internal static class PetTalk
{
    public static Talk Of(petData pet)
    {
        var half = (int)MathF.Round(GameData.petTrustXPCeiling * 0.5f);
        var line = pet.hasHome ? pet.dialogOwned
            : pet.trustXp < half ? pet.dialogLiar
            : pet.trustXp < GameData.petTrustXPCeiling ? pet.dialogKenal
            : pet.dialogTrusting;
        var text = JsonConvertionHelper.GetTextArrayOffsetHandler(line.TextByLanguage);
        if (!pet.hasHome) text += $" [{pet.trustXp}/{GameData.petTrustXPCeiling}]";
        var talk = new Talk([text], [pet.alias.ToString()], [line.expression.ToString()]);
        return WishOf(pet) is { Length: > 0 } wish ? talk.With(TextLibrary.showText(wish)) : talk;
    }

    /// <summary>The key of the text that says why the pet cannot come home with the player yet; empty when there is none.</summary>
    private static string WishOf(petData pet)
    {
        if (pet.hasHome) return "";
        if (pet.trustLevel < 1) return pet.hasReceivedGift ? "" : "tX_pet_lookshungry";
        if (!GameData.OwnsHouse) return "tX_pet_needsHome_cannotKeepPet";
        var (house, size) = (GameData.petHouses[(int)pet.petType], pet.petType);
        if (house == 0) return $"tX_pet_needsHome_{size}_notBuilt";
        if (PetSystem.HasRoomFor(pet)) return "";
        return house < GameData.petHousesMaxLvl[(int)size] ? $"tX_pet_needsHome_upgrade_{size}" : $"tX_pet_needsHome_full_{size}";
    }
}
