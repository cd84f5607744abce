namespace CoreGame;

/// <summary>Something that can be won, and how the player gets it.</summary>
public sealed record ArcadePrize(string Name, Widget Icon, Action Give)
{
    public static ArcadePrize Of(int number)
    {
        var item = itemLibrary.instance.ReferenceItemList[number];
        return new(TextLibrary.showText(item.itemName), new itemRewardsIcon(item), () => DataLoader.addItem(item));
    }
}
