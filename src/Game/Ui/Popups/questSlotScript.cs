/*
 * Draws one card for something that a quest asks for or gives. The constructor lays out an icon, a
 * text in the middle of the card, a tick and a name below. The overloads of `displayQuestSlot`
 * turn different kinds of things into these parts and hand them to `Show`, which overwrites all
 * four together. Only the overload for items can add a count tag on top.
 */
using System.Globalization;

namespace CoreGame;

/// <summary>One thing that a quest asks for or gives: an item with its count, money, a resident, a job. A tick means done.</summary>
public sealed class questSlotScript : Widget
{
    private static readonly TextStyle textStyle = Style.Text.Centered with { LineHeight = 1.1f, SmallestSize = 22 };
    private static readonly TextStyle nameStyle = Style.Note.Centered with { LineHeight = 1.05f, SmallestSize = 20 };
    private static readonly Vector2 tile = new(140);
    private static readonly Vector2 middle = new(0, 30);
    private readonly Image iconGraphic, checkGraphic;
    private readonly Label descriptionText, itemDescriptionText;

    public questSlotScript()
    {
        Size = new(170, 204);
        iconGraphic = Add(new Image(null) { Size = new(104), Position = middle + new Vector2(0, 6) });
        descriptionText = Add(new Label("", textStyle) { Size = new(122, 122), Position = middle });
        // With y pointing up, this is the card's upper right corner, drawn in by 8 and 10: (62,
        // 90).
        checkGraphic = Add(new Image(Icons.Get("tick")) { Size = new(52), Position = middle + tile / 2 - new Vector2(8, 10) });
        itemDescriptionText = Add(new Label("", nameStyle) { Size = new(168, 60), Position = new(0, -72) });
    }

    public void displayQuestSlot(InventoryItemBase item, int maxamount, int currentAmount, bool isHidden, bool isComplete,
        bool showItemDescription)
    {
        var name = showItemDescription ? TextLibrary.showText(item.itemName) : "";
        Show(isHidden ? Icons.Get("question") : Icons.Item(item), "", name, isComplete);
        // A maximum of 0 or 1 gets no tag. From 2 on the text depends on progress: 0 of 5 reads
        // "5x", 3 of 5 reads "3/5".
        if (maxamount < 2) return;
        var amount = currentAmount < 1 ? $"{maxamount}x" : $"{currentAmount}/{maxamount}";
        // The lower right corner, (70, -40), away from the tick at the top.
        Add(new CountTag(amount, middle + new Vector2(tile.X, -tile.Y) / 2));
    }

    public void displayQuestSlot(jobBase job, bool isComplete) =>
        Show(PieceLibrary.Picture("decor/job-board"), "", TextDisplayHelper.translateJobName(job.jobName.ToString()), isComplete);

    public void displayQuestSlot(int moneyAmount, bool isComplete) =>
        Show(Icons.Get("coin"), "", Written.Money(moneyAmount), isComplete);

    public void displayQuestSlot(int couponAmount, string couponIndicator, bool isComplete) =>
        Show(Icons.Get("coupon"), "", string.Create(CultureInfo.InvariantCulture, $"{couponAmount} {TextLibrary.showText("tX_coupon")}"),
            isComplete);

    /// <summary>
    /// No icon here: the name stands in the middle of the card instead, and the alias itself takes
    /// its place when no name is found.
    /// </summary>
    public void displayQuestSlot(NPCAlias npc, bool isComplete) =>
        Show(null, NPCDataLibrary.getCharacter(npc)?.GetName ?? npc.ToString(), "", isComplete);

    public void displayQuestSlot(Picture sprite, bool isComplete) => Show(sprite, "", "", isComplete);

    public void displayQuestSlot(costumeBase custome, bool isComplete) =>
        Show(FigureArt.Clip(custome.costumeIcon, "stand", Direction.front)[0], "", TextLibrary.showText(custome.CostumeName), isComplete);

    public void displayQuestSlot(RewardType rewardType, bool isComplete)
    {
        if (rewardType == RewardType.RefrigatorAccess) Show(Icons.Get("fridge"), "", TextLibrary.showText("tx_rewardFridge"), isComplete);
    }

    /// <summary>
    /// The card is 140 high around `middle`, so it spans -40 to 100 and leaves the strip from -42
    /// down to -102 for the name.
    /// </summary>
    protected override void Paint(Painter painter) => painter.Draw(Shapes.Card(tile), middle);

    private void Show(Picture? icon, string description, string below, bool isComplete)
    {
        (iconGraphic.Picture, checkGraphic.Visible) = (icon, isComplete);
        (descriptionText.Text, itemDescriptionText.Text) = (description, below);
    }
}
