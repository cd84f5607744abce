namespace CoreGame;

internal static class GardenGrowth
{
    private const int MostWeeds = 3;

    /// <summary>Waters and weeds the garden for a day on which the player is away.</summary>
    public static void Tend()
    {
        foreach (var slot in plantLibrary.instance.plantSlotList) (slot.weedCondition, slot.isWatered) = (0, true);
    }

    /// <summary>Makes the plants one day older. Dry earth and weeds weaken a plant until it dies;
    /// one that bears fruit needs no care.</summary>
    public static void GrowGarden()
    {
        foreach (var slot in plantLibrary.instance.plantSlotList)
        {
            var plant = plantLibrary.instance.ReferencePlantList.ElementAtOrDefault(slot.plantID);
            var isAlive = slot is { potType: >= 0, potCondition: > 0, plantCondition: > 0 } && plant != null;
            var ripeAge = isAlive ? plant!.maxGrowth + plant.fruitingTime : 0;
            if (isAlive && slot.plantAge < ripeAge)
            {
                slot.plantCondition = Math.Max(0, slot.plantCondition - (slot.isWatered ? 0 : 2) - 2 * slot.weedCondition);
                if (++slot.plantAge < ripeAge)
                {
                    slot.isWatered = false;
                    if (App.Random.Next(2) == 0 && slot.weedCondition < MostWeeds) slot.weedCondition++;
                    continue;
                }
            }
            (slot.weedCondition, slot.isWatered) = (0, isAlive);
        }
    }
}
