namespace CoreGame;

/// One prize in the summary of a mini-game.
public sealed class itemRewardsIcon(InventoryItemBase prize) : SlotImage(Icons.Item(prize), 128);
