namespace CoreGame;

/// Things that are dragged from the bag into the world.
public sealed partial class gameBase
{
    /// Gives the item to whoever stands in front at a place; false when nobody is there who takes things.
    public bool GiveAt(Vector2 place, InventoryItemBase item, int backpackIndex)
    {
        var people = Scene.All<Visual>().Where(figure => figure.IsActive && figure.Entity.Tag.Length > 0 && figure.Bounds.Contains(place));
        foreach (var somebody in people.OrderBy(figure => figure.Depth).Select(figure => figure.Entity))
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
                // Presents cannot be given yet, and the player should not think that he has missed
                startConversation(TextLibrary.showText("tX_notToday"));
                return true;
            }
        return false;
    }
}
