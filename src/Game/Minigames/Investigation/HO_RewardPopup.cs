namespace CoreGame;

/// <summary>Shows what was found and puts it on the belt. Evidence goes into the real bag as well.</summary>
public sealed class HO_RewardPopup : menuBase
{
    private readonly HO_Manager game;
    private readonly Action onClose;
    private readonly string[] aboutTheBag = [];

    public HO_RewardPopup(HO_Manager game, HO_ItemID[] items, Action onClose)
    {
        (Name, this.game, this.onClose) = ("reward", game, onClose);
        var (frame, found) = (AddMessage(), Array.ConvertAll(items, HO_Library.GetItemData));
        var names = string.Join(", ", found.Select(item => item.Name));
        frame.Text = TextLibrary.showText("tX_iGotItem", names);
        var (isEvidence, isFull) = (false, false);
        foreach (var item in found)
        {
            frame.Things.Add(new SlotImage(Picture.Load(item.icon), 190) { Chosen = true }).Add(new Sparkles());
            game.AddBackpackItem(item.Id);
            // When the player comes back to a search, he may have it from the first time
            if (item.StoryItem == ItemEnum.none || itemLibrary.getTotalItemCount(item.StoryItem) > 0) continue;
            (isEvidence, isFull) = (true, AddItemReal(item.StoryItem) | isFull);
        }
        var full = isFull ? " " + TextLibrary.showText("tX_itemBackpackFull") : "";
        if (isEvidence) aboutTheBag = [TextLibrary.showText("getItemToBackpack", names) + full];
        soundLibrary.playSound(soundEnum.success);
    }

    public override void closeMenu()
    {
        if (!IsAlive) return;
        base.closeMenu();
        game.Popup.ShowConversation(aboutTheBag, onClose);
    }

    /// <summary>Gives the player the real item; true when the bag is full and it went to the cupboard.</summary>
    private static bool AddItemReal(ItemEnum item)
    {
        var isFull = itemLibrary.getAvailableBackpackSlotIndex() < 0;
        if (isFull) GameData.INVENTORY_ITEM[(int)item]++;
        else StoryThings.Give(item);
        return isFull;
    }
}
