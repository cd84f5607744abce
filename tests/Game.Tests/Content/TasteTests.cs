/*
 * Groups the reactions of the item list by name and asks that each resident and each pet found
 * there rates at least one item above biasa.
 */
using CoreGame;

namespace Tirovan.Tests;

public class TasteTests : ContentTest
{
    [Fact]
    public void Everybody_likes_something()
    {
        var items = itemLibrary.instance.ReferenceItemList;
        Assert.All(items.SelectMany(item => item.NPCReaction).GroupBy(taste => taste.NPCName, taste => taste.NPCReaction),
            tastes => Assert.Contains(tastes, taste => taste > reactionEnum.biasa));
        Assert.All(items.SelectMany(item => item.petReaction).GroupBy(taste => taste.NPCName, taste => taste.NPCReaction),
            tastes => Assert.Contains(tastes, taste => taste > reactionEnum.biasa));
    }
}
