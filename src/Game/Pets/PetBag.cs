namespace CoreGame;

/// <summary>Moves things between the player's bag and the one on a pet's back. Food keeps the days that it has left.</summary>
public static class PetBag
{
    /// <summary>Moves a thing to `toPlace`, where it changes places with another one, or behind the last thing when that is -1.
    /// Returns false when it cannot go there.</summary>
    public static bool Move(petData pet, bool fromPet, int fromPlace, bool toPet, int toPlace)
    {
        var (from, to) = (fromPet ? GameData.PetBackpack : GameData.Backpack, toPet ? GameData.PetBackpack : GameData.Backpack);
        var thing = from[fromPlace];
        if (toPlace >= 0)
        {
            if (fromPet != toPet && !(CanBeCarried(thing) && CanBeCarried(to[toPlace]))) return false;
            (from[fromPlace], to[toPlace]) = (to[toPlace], thing);
            return true;
        }
        var room = toPet ? itemLibrary.getPetInventoryLimit(pet) : GameData.BACKPACK_SLOT;
        if (fromPet != toPet && (!CanBeCarried(thing) || to.Count(place => place.HasItem) >= room)) return false;
        Array.Copy(from, fromPlace + 1, from, fromPlace, from.Length - fromPlace - 1);
        from[^1] = BagSlot.Free;
        to[to.Count(place => place.HasItem)] = thing;
        itemLibrary.arrangeBackpack();
        itemLibrary.arrangePetInventory(pet);
        return true;
    }

    private static bool CanBeCarried(BagSlot thing) =>
        itemLibrary.instance.ReferenceItemList[thing.Item].type is not (itemTypeEnum.nonInteractable or itemTypeEnum.unused);
}
