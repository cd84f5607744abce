namespace CoreGame;

/// <summary>One prize in the summary of a mini-game.</summary>
public sealed class itemRewardsIcon(InventoryItemBase prize) : SlotImage(Icons.Item(prize), 128);
