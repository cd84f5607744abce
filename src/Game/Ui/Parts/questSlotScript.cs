/*
 * Draws one requirement or reward as a slot with a picture or words in it, an optional count, a
 * line below and a tick. The displayQuestSlot overloads turn their kind of thing into these parts
 * and pass them to Show, which overwrites whatever the slot showed before, so one slot can be used
 * again for something else.
 */
using System.Globalization;

namespace CoreGame;

/// One thing that is asked for or given: an item with its count, money, somebody, a job. A tick shows that it is there.
public sealed class questSlotScript : Widget
{
    private readonly SlotImage slot;
    private readonly Image checkGraphic;
    private readonly Label amountText, descriptionText, itemDescriptionText;

    public questSlotScript()
    {
        Size = new(170, 200);
        slot = Add(new SlotImage(null, 132) { Position = new(0, 30) });
        amountText = slot.Add(new Label("", (Style.Button with { Size = 32 }).Right) { Size = new(112, 40), Position = new(0, -44) });
        descriptionText = slot.Add(new Label("", Style.Text.Centered with { LineHeight = 1.1f, SmallestSize = 22 }) { Size = new(116, 112) });
        checkGraphic = slot.Add(new Image(Icons.Get("tick")) { Size = new(50), Position = new(56, 54) });
        // Belongs to the widget and not to the slot: the slot reaches down to 30 - 66 = -36 and
        // this text begins at -70 + 30 = -40, so they do not overlap.
        itemDescriptionText = Add(new Label("", Style.Note.Centered with { LineHeight = 1.05f, SmallestSize = 20 }) { Size = new(168, 60), Position = new(0, -70) });
    }

    /// <summary>
    /// isHidden replaces only the picture with a question mark; the name below depends on
    /// showItemDescription alone.
    /// </summary>
    public void displayQuestSlot(InventoryItemBase item, int maxamount, int currentAmount, bool isHidden, bool isComplete, bool showItemDescription)
    {
        Show(isHidden ? Icons.Get("question") : Icons.Item(item), "", showItemDescription ? TextLibrary.showText(item.itemName) : "", isComplete);
        // Must follow Show, which empties the count. Of 3 wanted, none in hand gives "3x" and two
        // give "2/3"; a single item gets no count.
        if (maxamount >= 2)
            amountText.Text = currentAmount < 1 ? string.Create(CultureInfo.InvariantCulture, $"{maxamount}x") : string.Create(CultureInfo.InvariantCulture, $"{currentAmount}/{maxamount}");
    }

    public void displayQuestSlot(jobBase job, bool isComplete) => Show(null, TextDisplayHelper.translateJobName(job.jobName.ToString()), "", isComplete);

    public void displayQuestSlot(int moneyAmount, bool isComplete) =>
        Show(null, string.Create(CultureInfo.InvariantCulture, $"Rv {moneyAmount}"), "", isComplete);

    public void displayQuestSlot(int couponAmount, string couponIndicator, bool isComplete) =>
        Show(null, string.Create(CultureInfo.InvariantCulture, $"{couponAmount}\n{TextLibrary.showText("tX_coupon")}"), "", isComplete);

    public void displayQuestSlot(NPCAlias npc, bool isComplete) => Show(null, npc.ToString(), "", isComplete);

    public void displayQuestSlot(Picture sprite, bool isComplete) => Show(sprite, "", "", isComplete);

    public void displayQuestSlot(costumeBase custome, bool isComplete) =>
        Show(Picture.Load(custome.costumeIcon), "", TextLibrary.showText(custome.CostumeName), isComplete);

    /// <summary>
    /// For other reward types the words already in the slot stay, since they are read before Show
    /// writes them back; the picture, the count and the line below are still cleared.
    /// </summary>
    public void displayQuestSlot(RewardType rewardType, bool isComplete) =>
        Show(null, rewardType == RewardType.RefrigatorAccess ? TextLibrary.showText("tx_rewardFridge") : descriptionText.Text, "", isComplete);

    private void Show(Picture? icon, string description, string below, bool isComplete)
    {
        slot.Picture = icon;
        (amountText.Text, descriptionText.Text, itemDescriptionText.Text, checkGraphic.Visible) = ("", description, below, isComplete);
    }
}
