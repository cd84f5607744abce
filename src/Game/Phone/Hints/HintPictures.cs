namespace CoreGame;

/// <summary>Pictures for places and activities, used by the topics and by the search.</summary>
public static class HintPictures
{
    public static Picture Cooking => CraftingPlace.Stove.PictureAt(0);
    public static Picture RecycleMan => PieceLibrary.Picture("street/cart-recycling");
    public static Picture Rubbish => PieceLibrary.Picture("street/bin");
    public static Picture Mound => PieceLibrary.Picture("street/mound");

    public static Picture Of(ItemEnum item) => Icons.Item(itemLibrary.Get(item));
    public static Picture Of(NPCAlias resident) => PortraitArt.Icon($"{resident}");

    /// <summary>The most common thing of a table, because a picture of the rarest would reveal it.</summary>
    public static Picture Of(Randomizer.ProbItem<int>[] table) => Of((ItemEnum)table.MaxBy(row => row.probScore)!.objValue);
}
