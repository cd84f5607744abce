namespace CoreGame;

public enum PlotState { NoPot, UnbuiltPatch, Empty, Growing, Ripe, Dead }

/// <summary>One place of a garden, and what the gardener's work does to it.</summary>
public sealed class Plot
{
    public const int Healthy = 5, BestCondition = 10;
    private const int LandPatch = 4;

    private Plot(plantSlot slot, bool isLandPatch)
    {
        (Slot, slot.isLandPatch) = (slot, isLandPatch);
        if (isLandPatch) slot.potType = LandPatch;
    }

    /// <summary>A place that is only looked at. This does not add it to the garden's list if nobody has worked on it yet.</summary>
    public static Plot Seen(int number, bool isLandPatch) =>
        new(plantLibrary.instance.plantSlotList.ElementAtOrDefault(number) ?? new(), isLandPatch);

    /// <summary>A place to work on. It belongs to the garden's list, so every change to it is saved with the garden.</summary>
    public static Plot Worked(int number, bool isLandPatch)
    {
        var garden = plantLibrary.instance.plantSlotList;
        while (garden.Count <= number) garden.Add(new());
        return new(garden[number], isLandPatch);
    }

    /// <summary>Every pot that can be set down: kind after kind, the new one first.</summary>
    public static IEnumerable<ItemEnum> Pots =>
        plantLibrary.instance.planterList.SelectMany(pot => Enumerable.Reverse(pot.connectedInventoryItems[1..]));

    public plantSlot Slot { get; }
    public planter? Pot => plantLibrary.instance.planterList.ElementAtOrDefault(Slot.potType);
    public plantData? Plant => plantLibrary.instance.ReferencePlantList.ElementAtOrDefault(Slot.plantID);
    /// <summary>The name of the plant; "?" for one from mixed seeds until it has its first leaf.</summary>
    public string PlantName =>
        Plant == null ? "" : Slot is { isSurprise: true, plantAge: < 1 } ? "?" : TextLibrary.showText(Plant.plantName);
    public int RipeAge => Plant is { } plant ? plant.maxGrowth + plant.fruitingTime : 0;

    public PlotState State =>
        Pot == null || Slot.potCondition < 1 ? (Slot.isLandPatch ? PlotState.UnbuiltPatch : PlotState.NoPot)
        : Plant == null ? PlotState.Empty
        : Slot.plantCondition < 1 ? PlotState.Dead
        : Slot.plantAge >= RipeAge ? PlotState.Ripe
        : PlotState.Growing;

    public bool IsThirsty => State == PlotState.Growing && !Slot.isWatered;
    public bool HasWeeds => State == PlotState.Growing && Slot.weedCondition > 0;

    /// <summary>The item for this pot; `none` for a bed of earth and for a pot that has fallen apart.</summary>
    public ItemEnum PotItem => Pot?.ItemAt(Slot.potCondition) ?? ItemEnum.none;

    /// <summary>A garden place with nothing but this pot in it.</summary>
    public static plantSlot With(ItemEnum pot)
    {
        var kind = plantLibrary.instance.planterList.First(kind => kind.connectedInventoryItems.Contains(pot));
        return new() { potType = kind.potID, potCondition = Array.IndexOf(kind.connectedInventoryItems, pot) };
    }

    public bool Fits(ItemEnum seed) => Seeds.SizeOf(seed) <= Pot?.potSize;

    public void SetDown(ItemEnum pot)
    {
        var placed = With(pot);
        (Slot.potType, Slot.potCondition) = (placed.potType, placed.potCondition);
        itemLibrary.removeFirstItems(pot, 1);
    }

    public void LayOutBed() => Slot.potCondition = 1;

    public void Sow(ItemEnum seed)
    {
        (Slot.plantID, Slot.plantAge, Slot.plantCondition) = (plantLibrary.getPlantIDFromSeedIndex((int)seed, Pot!.potSize), 0, Healthy);
        Slot.isSurprise = seed == ItemEnum.biji_random;
        itemLibrary.removeFirstItems(seed, 1);
    }

    public void Water()
    {
        Slot.isWatered = true;
        Recover();
    }

    public void PullWeed()
    {
        Slot.weedCondition = Math.Max(0, Slot.weedCondition - 1);
        Recover();
    }

    /// <summary>Harvests the plant. A tree stays and bears again. Every harvest wears the pot.</summary>
    public List<QuestReward> Harvest()
    {
        var plant = Plant!;
        if (!Slot.isLandPatch) Slot.potCondition--;
        if (plant.isTree && Slot.potCondition > 0) (Slot.plantAge, Slot.fertilizerType) = (plant.maxGrowth, -1);
        else RemovePlant();
        if (Slot.potCondition < 1) Clear();
        return Yield.OfHarvest(plant);
    }

    public List<QuestReward> PullOut()
    {
        var rewards = Yield.OfPullingOut(Plant!, Slot.plantAge, PotItem);
        Clear();
        return rewards;
    }

    /// <summary>Removes the plant and the pot. A bed of earth stays.</summary>
    public void Clear()
    {
        RemovePlant();
        if (!Slot.isLandPatch) (Slot.potType, Slot.potCondition) = (-1, 0);
    }

    private void Recover() => Slot.plantCondition = Math.Min(BestCondition, Slot.plantCondition + 1);

    private void RemovePlant()
    {
        (Slot.plantID, Slot.plantAge, Slot.plantCondition) = (-1, 0, 0);
        (Slot.fertilizerType, Slot.isWatered, Slot.weedCondition) = (-1, false, 0);
    }
}
