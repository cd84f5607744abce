namespace CoreGame;

/// Things that are dragged from the bag into the world.
public sealed partial class gameBase
{
    /// Gives the item to whoever stands at a place; false when nobody is there who takes things.
    public bool GiveAt(Vector2 place, InventoryItemBase item, int backpackIndex, Entity? meant = null)
    {
        var people = Scene.All<Visual>().Where(figure => figure.IsActive && figure.Entity.Tag.Length > 0 && figure.Bounds.Contains(place))
            .Where(figure => meant == null || figure.Entity == meant);
        // The player does not stand in the way of what he cannot use, nor of what is aimed at the cat behind his head
        foreach (var somebody in people.OrderBy(figure => figure.Entity == playerObject && !IsForPlayer(item))
                     .ThenBy(figure => Vector2.Distance(figure.Bounds.Center, place)).Select(figure => figure.Entity))
            if (somebody.Tag == "Player")
            {
                ConsumeItem(item, backpackIndex);
                return true;
            }
            else if (somebody.Tag == "pet" && NPCDataLibrary.getPet(somebody.Name) is { } pet)
            {
                PetGifts.GiveItemToPet(pet, item, backpackIndex);
                return true;
            }
            else if (somebody.Tag == "extraNPC")
            {
                GiveItemToExtraNPC(somebody, item, backpackIndex);
                return true;
            }
            else if (somebody.Tag == "NPC")
            {
                GiveItemToNPC(somebody.Name, item, backpackIndex);
                return true;
            }
        return false;
    }

    public void GiveItemToNPC(string NPCName, InventoryItemBase item, int beltIndex)
    {
        if (NPCDataLibrary.getCharacter(NPCName) is not { } resident) Log.Warn($"Invalid NPC name. cannot locate NPC: {NPCName}.");
        else if (beltIndex < 0 || beltIndex >= GameData.Backpack.Length) Log.Warn("Invalid item index, cancelling.");
        else new HandOver(this, resident, item, beltIndex).Give();
    }
}
