namespace CoreGame;

/// <summary>Moves the player into a new home. The pots of the old garden come along with their plants;
/// what finds no place goes into the cupboard.</summary>
internal static class Moving
{
    /// <summary>The slots of the garden that can hold pots, by home. The house has beds of earth instead.</summary>
    private static readonly Range[] potPlaces = [0..4, 4..10, 10..18, 0..0];

    private static List<plantSlot> Garden => plantLibrary.instance.plantSlotList;

    public static void To(int home)
    {
        var old = GameData.KOSAN;
        GameData.KOSAN = home;
        if (!(MovePots(old, home) | EmptyFridge())) return;
        // This popup opens in the new home
        PopUpManager.queuePopup(ConversationPacket.Of(portraitOption.Anonim, null, TextLibrary.showText("tX_movedToCupboard")));
    }

    /// <summary>Moves the pots. Returns true when some found no place and were put away.</summary>
    private static bool MovePots(int old, int home)
    {
        while (Garden.Count < potPlaces.Max(places => places.End.Value)) Garden.Add(new());
        var free = new Queue<int>(Places(home).Where(place => !HasPot(place)));
        var isFull = false;
        foreach (var place in Places(old).Where(HasPot))
        {
            if (free.TryDequeue(out var next)) Garden[next] = Garden[place];
            else
            {
                PutAway(Garden[place]);
                isFull = true;
            }
            Garden[place] = new();
        }
        return isFull;
    }

    private static IEnumerable<int> Places(int home) => Enumerable.Range(0, Garden.Count).Take(potPlaces[home]);
    private static bool HasPot(int place) => Garden[place] is { potType: >= 0, potCondition: > 0 };

    /// <summary>Puts a pot into the cupboard, with the harvest of a ripe plant or the seed of an unripe one.</summary>
    private static void PutAway(plantSlot slot)
    {
        Store(plantLibrary.instance.planterList[slot.potType].ItemAt(slot.potCondition));
        if (plantLibrary.instance.ReferencePlantList.ElementAtOrDefault(slot.plantID) is not { } plant || slot.plantCondition < 1) return;
        if (slot.plantAge < plant.maxGrowth + plant.fruitingTime) Store(plant.seed);
        else for (var i = 0; i < plant.yieldMin; i++) Store((ItemEnum)plant.yieldID);
    }

    private static void Store(ItemEnum item)
    {
        var stored = itemLibrary.Get(item);
        ItemStore.Cupboard.Add(stored, stored.expiredDay);
    }

    private static bool EmptyFridge()
    {
        if (GameData.HasSpaciousHome) return false;
        var food = ItemStore.HomeFridge.Items.ToArray();
        foreach (var item in food) ItemStore.HomeFridge.MoveAll(item, ItemStore.Cupboard);
        return food.Length > 0;
    }
}
