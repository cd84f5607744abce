namespace CoreGame;

/// <summary>What stands for a place or an occupation, in the topics as in the search.</summary>
public static class HintPictures
{
    public static Picture Cooking => CraftingPlace.Stove.PictureAt(0);
    public static Picture RecycleMan => PieceLibrary.Picture("street/cart-recycling");
    public static Picture Rubbish => PieceLibrary.Picture("street/bin");
    public static Picture Mound => PieceLibrary.Picture("street/mound");

    public static Picture Of(ItemEnum item) => Icons.Item(itemLibrary.Get(item));
    public static Picture Of(NPCAlias resident) => PortraitArt.Icon($"{resident}");

    /// <summary>The rarest thing of a table would tell too much.</summary>
    public static Picture Of(Randomizer.ProbItem<int>[] table) => Of((ItemEnum)table.MaxBy(row => row.probScore)!.objValue);
}
