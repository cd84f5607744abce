namespace CoreGame;

public enum itemTypeEnum
{
    consumable, gift, dateGift, trash, special, marriageProposal, nonInteractable, unused,
}

/// <summary>What a resident or a pet thinks of a gift, from hated to special.</summary>
public enum reactionEnum
{
    benci, biasa, suka, favorit, spesial,
}

public enum apartmentItemType
{
    None = -1, Floor, Wallpaper, Furniture, WallDecoration, FloorDecoration, FurnitureDecoration, Wall,
}
