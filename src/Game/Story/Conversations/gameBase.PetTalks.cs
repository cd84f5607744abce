namespace CoreGame;

/// What pets let the player know.
public sealed partial class gameBase
{
    /// With a stray there is nothing to choose until it can be taken home.
    public void interactWithPet(petData pet)
    {
        if (pet.hasHome && PetSystem.IsGoat(pet) && PetSystem.WaitsInTown(pet)) StartExtraDialogue("PetNotInHome", "PetNotInHome", null);
        else if (PetOptions.Of(pet) is { Count: > 1 } options)
            InstantiatePopup(popupName.NPCOption, new NPCOptionPacket { petdata = pet, buttonIdentifierList = options });
        else startConversation(pet);
    }

    /// One that belongs to the player is glad to see him; others show how far they trust him and what they miss.
    public void startConversation(petData pet)
    {
        var half = (int)MathF.Round(GameData.petTrustXPCeiling * 0.5f);
        var line = pet.hasHome ? pet.dialogOwned
            : pet.trustXp < half ? pet.dialogLiar
            : pet.trustXp < GameData.petTrustXPCeiling ? pet.dialogKenal
            : pet.dialogTrusting;
        var text = JsonConvertionHelper.GetTextArrayOffsetHandler(line.TextByLanguage);
        if (!pet.hasHome) text += $" [{pet.trustXp}/{GameData.petTrustXPCeiling}]";
        var talk = new Talk([text], [pet.alias.ToString()], [line.expression.ToString()]);
        if (!pet.hasHome && WishOf(pet) is { Length: > 0 } wish) talk = talk.With(TextLibrary.showText(wish));
        startConversation(talk, pet.alias.ToString(), null);
    }

    private static string WishOf(petData pet)
    {
        if (pet.trustLevel < 1) return pet.hasReceivedGift ? "" : "tX_pet_lookshungry";
        if (GameData.KOSAN < 3) return "tX_pet_needsHome_cannotKeepPet";
        var (house, size) = (GameData.petHouses[(int)pet.petType], pet.petType);
        if (house == 0) return $"tX_pet_needsHome_{size}_notBuilt";
        if (PetSystem.HasRoomFor(pet)) return "";
        return house < GameData.petHousesMaxLvl[(int)size] ? $"tX_pet_needsHome_upgrade_{size}" : $"tX_pet_needsHome_full_{size}";
    }
}
