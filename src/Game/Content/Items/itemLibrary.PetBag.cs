namespace CoreGame;

/// <summary>The bag of the big pet that walks with the player.</summary>
public sealed partial class itemLibrary
{
    public static int getPetInventoryLimit(petData? pet) => pet?.bagPlaces ?? 0;

    /// <summary>Fits the bag to the pet. Returns what the pet cannot carry, which goes to the cupboard.</summary>
    public static BagSlot[] arrangePetInventory(petData? followingPet)
    {
        var limit = getPetInventoryLimit(followingPet);
        BagSlot[] tooMuch = [.. GameData.PetBackpack.Where(IsFilled).Skip(limit)];
        foreach (var slot in tooMuch) ItemStore.Cupboard.Add(Find(slot.Item)!, slot.DaysLeft, slot.Pieces);
        BagSlot[] carried = [.. GameData.PetBackpack.Where(IsFilled).Take(limit)];
        GameData.PetBackpack = Pack([.. carried, .. Enumerable.Repeat(BagSlot.Free, GameData.MAX_BACKPACK_SLOT - carried.Length)], limit);
        return tooMuch;
    }

    public static int countPetInventoryItem() => GameData.PetBackpack.Count(IsFilled);

    public static InventoryItemBase? getPetInventoryItem(int petInventoryIndex, petData? pet) =>
        petInventoryIndex >= 0 && petInventoryIndex < Math.Min(getPetInventoryLimit(pet), GameData.PetBackpack.Length)
            ? Find(GameData.PetBackpack[petInventoryIndex].Item)
            : null;
}
