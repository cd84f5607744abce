namespace CoreGame;

/// The ways to those who are no residents.
public sealed partial class gameBase
{
    public void interactWithExtraNPC(Entity NPCObject)
    {
        if (NPCObject.Get<NPCInteraction>() is not { } extra) return;
        if (NPCObject.Name == ChildPlacer.Name) new ChildTap(this, extra).Answer();
        else new ExtraTap(this, extra).Answer();
    }

    public void GiveItemToExtraNPC(Entity NPCObject, InventoryItemBase item, int beltIndex)
    {
        if (NPCObject.Get<NPCInteraction>() is { } extra) new ExtraGift(this, extra, item, beltIndex).Offer();
    }

    /// The lion dances once in twenty-four real hours.
    public static bool IsReadyMinigameLunarNewYear() => RealDate.Now >= LionDance.NextTime;

    /// The place of the present that Teh Imas needs next; the last one when she has them all.
    public static int getGrievingGiftPositionIndex() => Array.IndexOf(GameData.TEH_IMAS_GRIEVING_GIFT_OWNED, 0) is >= 0 and var next
        ? next : GameData.TEH_IMAS_GRIEVING_GIFT_OWNED.Length - 1;

    /// She takes the presents only in their order, and each once.
    public static bool checkTehImasGrievingGift(int itemIndex)
    {
        var next = getGrievingGiftPositionIndex();
        if (itemIndex != (int)itemData.ListTehImasGrievingItem[next] || GameData.TEH_IMAS_GRIEVING_GIFT_OWNED[next] != 0) return false;
        GameData.TEH_IMAS_GRIEVING_GIFT_OWNED[next] = 1;
        return true;
    }
}
