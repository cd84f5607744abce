namespace CoreGame;

/// <summary>What happens when the player talks to a character or gives him something.</summary>
public sealed partial class gameBase
{
    public void interactWithNPC(NPCData? resident)
    {
        if (resident == null || NPCDataLibrary.IsVoiceOnly(resident.alias)) return;
        if (Scene.Find($"/characters/{resident.alias}")?.Get<NPCInteraction>() is { } interaction)
            new ResidentTap(this, resident, interaction).Answer();
    }

    public void interactWithExtraNPC(Entity NPCObject)
    {
        if (NPCObject.Get<NPCInteraction>() is not { } extra) return;
        if (NPCObject.Name == ChildPlacer.Name) new ChildTap(this, extra).Answer();
        else new ExtraTap(this, extra).Answer();
    }

    /// <summary>Opens the options for a pet. A stray has none until the player can take it home, so it only answers.</summary>
    public void interactWithPet(petData pet)
    {
        if (pet.hasHome && PetSystem.IsGoat(pet) && PetSystem.WaitsInTown(pet)) StartExtraDialogue("PetNotInHome", "PetNotInHome", null);
        else if (PetOptions.Of(pet) is { Count: > 1 } options)
            InstantiatePopup(popupName.NPCOption, new NPCOptionPacket { petdata = pet, buttonIdentifierList = options });
        else startConversation(pet);
    }

    /// <summary>Gives the item to the character at this place. Returns false when nobody there takes items.</summary>
    public bool GiveAt(Vector2 place, InventoryItemBase item, int backpackIndex, Entity? meant = null)
    {
        var people = Scene.All<Visual>().Where(figure => figure.IsActive && figure.Entity.Tag.Length > 0 && figure.Bounds.Contains(place))
            .Where(figure => meant == null || figure.Entity == meant)
            // The player comes last when he cannot use the item; otherwise the nearest character comes first
            .OrderBy(figure => figure.Entity == playerObject && !OwnUse.IsPossible(item))
            .ThenBy(figure => Vector2.Distance(figure.Bounds.Center, place)).Select(figure => figure.Entity);
        return people.Any(somebody => GiveTo(somebody, item, backpackIndex));
    }

    public void GiveItemToNPC(string NPCName, InventoryItemBase item, int beltIndex)
    {
        if (NPCDataLibrary.getCharacter(NPCName) is not { } resident) Log.Warn($"Invalid NPC name. cannot locate NPC: {NPCName}.");
        else if (beltIndex < 0 || beltIndex >= GameData.Backpack.Length) Log.Warn("Invalid item index, cancelling.");
        else new HandOver(this, resident, item, beltIndex).Give();
    }

    public void GiveItemToExtraNPC(Entity NPCObject, InventoryItemBase item, int beltIndex)
    {
        if (NPCObject.Get<NPCInteraction>() is { } extra) new ExtraGift(this, extra, item, beltIndex).Offer();
    }

    /// <summary>Uses an item on the player himself, and removes it from the bag when it is used up.</summary>
    public void ConsumeItem(InventoryItemBase item, int backpackIndex)
    {
        if (new OwnUse(this, item).Try() && itemLibrary.getBackpackItem(backpackIndex) == item)
            DataLoader.removeBackpackItemFromIndex(backpackIndex);
    }

    private bool GiveTo(Entity somebody, InventoryItemBase item, int backpackIndex)
    {
        switch (somebody.Tag)
        {
            case "Player":
                ConsumeItem(item, backpackIndex);
                return true;
            case "pet" when NPCDataLibrary.getPet(somebody.Name) is { } pet:
                PetGifts.GiveItemToPet(pet, item, backpackIndex);
                return true;
            case "extraNPC":
                GiveItemToExtraNPC(somebody, item, backpackIndex);
                return true;
            case "NPC":
                GiveItemToNPC(somebody.Name, item, backpackIndex);
                return true;
            default:
                return false;
        }
    }
}
