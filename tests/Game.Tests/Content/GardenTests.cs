/*
 * Checks that the garden's pots, weeds and plants get the right picture names, that those pictures
 * exist, and that seeds lead to fitting plants. plantLibrary makes a name from a slot's values;
 * IsDrawn then looks for both the sprite and its file. The last test goes from seed to plant index
 * to yield, and draws random seeds for each pot size.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class GardenTests : ContentTest
{
    /// <summary>
    /// For the orange, age 13 is still a flower and age 14 (10 + 4) the fruit. Condition 0 is dead,
    /// 1 and 4 are wilted and 5 is healthy; a dead plant of age 14 shows no fruit.
    /// </summary>
    private const int orange = 9, tomato = 2;

    /// <summary>Oranges grow for 10 days and bear after 4 more.</summary>
    [Theory]
    [InlineData(orange, 1, 5, "garden/orange-seed")]
    [InlineData(orange, 2, 4, "garden/orange-sprout-wilted")]
    [InlineData(orange, 5, 0, "garden/orange-growing-1-dead")]
    [InlineData(orange, 9, 5, "garden/orange-growing-2")]
    [InlineData(orange, 12, 5, "garden/orange-grown")]
    [InlineData(orange, 13, 1, "garden/orange-flower-wilted")]
    [InlineData(orange, 14, 9, "garden/orange-fruit")]
    [InlineData(orange, 14, 0, "garden/orange-grown-dead")]
    [InlineData(tomato, 30, 5, "garden/tomato-grown")]
    public void A_plant_shows_its_age_and_health(int plant, int age, int condition, string picture) => Assert.Equal(picture,
        plantLibrary.getPlantImage(new() { potType = 0, plantID = plant, plantAge = age, plantCondition = condition }));

    [Fact]
    public void Every_state_of_the_garden_has_a_drawing()
    {
        for (var pot = -1; pot < plantLibrary.instance.planterList.Length; pot++)
            for (var condition = 0; condition < 4; condition++)
                foreach (var watered in (bool[])[true, false])
                {
                    var slot = new plantSlot { potType = pot, potCondition = condition, isWatered = watered, weedCondition = condition };
                    Assert.True(IsDrawn(plantLibrary.getPotImage(slot)));
                    // Weeds need a pot and a weedCondition above 0, so pot 0 with condition 0 must
                    // have no weed drawing.
                    Assert.Equal(pot >= 0 && condition > 0, IsDrawn(plantLibrary.getWeedImage(slot)));
                }
        foreach (var plant in plantLibrary.instance.ReferencePlantList)
            for (var age = 0; age <= plant.maxGrowth + plant.fruitingTime; age++)
                foreach (var health in (int[])[0, 1, 5])
                    Assert.True(IsDrawn(plantLibrary.getPlantImage(
                        new() { potType = 0, plantID = plant.plantID, plantAge = age, plantCondition = health })));

        // A name may go on after a space; the part before it names the file.
        static bool IsDrawn(string name) => plantLibrary.GetSprite(name) != null && Assets.Exists($"art/outdoor/{name.Split(' ')[0]}.svg");
    }

    /// <summary>A pot of a size grows what its seeds need, and new pots come in their best condition.</summary>
    [Fact]
    public void Seeds_fit_their_pots()
    {
        Assert.Equal([ItemEnum.Brokoli, ItemEnum.Nangka, ItemEnum.cabai],
            new[] { ItemEnum.benih_brokoli, ItemEnum.benih_nangka, ItemEnum.benih_cabai }
                .Select(seed => (ItemEnum)plantLibrary.instance.ReferencePlantList[plantLibrary.GetPlantIndex((int)seed)].yieldID));
        GameData.LUCK = 4;
        // The draw is random, so 200 tries for each size give a plant too big for the pot a chance
        // to show.
        for (var size = 0; size <= 2; size++)
            for (var i = 0; i < 200; i++)
                Assert.InRange(plantLibrary.instance.ReferencePlantList[
                    plantLibrary.getPlantIDFromSeedIndex((int)ItemEnum.biji_random, size)].potRequirement, 0, size);
        Assert.Equal(3, plantLibrary.instance.planterList[2].connectedInventoryItems.IndexOf(ItemEnum.pot));
    }
}
