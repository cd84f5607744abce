namespace CoreGame;

/// <summary>A new home.
/// The pots of the old garden come along with what grows in them; what finds no place goes into the cupboard.</summary>
internal static class Moving
{
    /// <summary>Where pots can stand, by home. The house has beds of earth instead.</summary>
    private static readonly Range[] potPlaces = [0..4, 4..10, 10..18, 0..0];

    private static List<plantSlot> Garden => plantLibrary.instance.plantSlotList;

    public static void To(int home)
    {
        var old = GameData.KOSAN;
        GameData.KOSAN = home;
        if (!(MovePots(old, home) | EmptyFridge())) return;
        // Said in the new home
        PopUpManager.queuePopup(ConversationPacket.Of(portraitOption.Anonim, null, TextLibrary.showText("tX_movedToCupboard")));
    }

    /// <summary>True when some had to be put away.</summary>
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

    /// <summary>What is ripe is picked first, and of the rest the seed is kept.</summary>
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
