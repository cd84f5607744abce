/*
 * Trades three things on the table for one random prize, whose class depends on the sum of their
 * buying prices. Each change of the table leads to `activateCraftButton`, which shows the worth,
 * the grade and the fitting hint, and offers the button when the table is full. The click asks for
 * a confirmation, `yesButtonFunction` draws and shows the prize, and `getRecycleItem` makes the
 * exchange when that panel closes.
 */
namespace CoreGame;

/// <summary>The recycle man takes three things and gives one. The more they were worth, the better it is.</summary>
[Popup(popupName.recycleMan, Caption = "UIX_RECYCLEMAN")]
public sealed class recycleManMenu : WorkTablePopup
{
    /// <summary>
    /// Both limits belong to the lower class: a worth of 31 is still low, 32 to 125 is medium, and
    /// 126 or more is high.
    /// </summary>
    private const int Wanted = 3, MostForLow = 31, MostForMedium = 125;
    private readonly SlotImage resultButton;
    private readonly Amount valueText;
    private readonly Label gradeText;
    /// <summary>
    /// Set once the player has said no to the confirmation; it only selects other hints during the
    /// lesson.
    /// </summary>
    private bool hasDeclined;

    public recycleManMenu() : base(Wanted, UITextDisplay.RECYCLE, "tX_SeeRecycleManRecipe")
    {
        (frame.Title, placeGraphic.Picture) =
            (TextDisplayHelper.DisplayUIText(UITextDisplay.RECYCLEMAN), PieceLibrary.Picture("street/cart-recycling"));
        resultButton = work.Add(new SlotImage(Icons.Get("gift"), 150) { Position = new(228, 0) });
        valueText = table.Add(new Amount("coin") { Position = new(316, 206) });
        gradeText = work.Add(new Label("", Style.Name.Centered) { Size = new(400, 60), Position = new(228, -122) });
        // The recipe stays hidden until the first exchange has completed the lesson.
        recipeButton.Visible = LessonDone > 0;
    }

    protected override (popupName, string) RecipeHint => (popupName.hapeHint, "RecycleMan");
    /// <summary>
    /// Returned by reference, so that the same name can read the saved value and also set it.
    /// </summary>
    private static ref int LessonDone => ref GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.scavengingTutorial];
    /// <summary>
    /// Summed anew from the table at each reading, so it is only of use before the things are used
    /// up.
    /// </summary>
    private int craftValue => OnTable.Sum(item => item.buyPrice);

    /// <summary>What the recycle man may give for things of this worth, and what he calls such things.</summary>
    public static (ItemEnum[] Prizes, string Grade) For(int value) => value switch
    {
        <= MostForLow => (itemData.lowValueRecycleResult, "tX_LowValueRecycleHint"),
        <= MostForMedium => (itemData.mediumValueRecycleResult, "tX_MiddleValueRecycleHint"),
        _ => (itemData.highValueRecycleResult, "tX_HighValueRecycleHint"),
    };

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        Refresh();
    }

    protected override string Describe(InventoryItemBase item, int daysLeft) => Written.Money(item.buyPrice);

    protected override void activateCraftButton()
    {
        var (isFull, isNew) = (OnTable.Length == Wanted, LessonDone < 1);
        (valueText.Value, resultButton.Opacity) = (craftValue, isFull ? 1 : 0.3f);
        gradeText.Text = isFull ? TextLibrary.showText(For(craftValue).Grade) : "";
        // With fewer than three things there is no action to offer.
        Offer(isFull ? recycleButtonClick : null);
        // Comes first because it holds in and after the lesson: with one thing on the table and
        // one more on offer, 2 is less than 3 and no exchange is possible.
        if (OnTable.Length + Offered < Wanted) Teach("tX_atleast3items", "");
        else if (!isNew) Teach("", "");
        else if (isFull) Teach("", hasDeclined ? "tX_RecycleTutorial01" : "tX_hitRecycle");
        else Teach(hasDeclined ? "tX_RecycleTutorial02" : "tX_pick3items", "");
    }

    private void recycleButtonClick()
    {
        soundLibrary.playSound(soundEnum.click01);
        Teach("", "");
        // The hint was cleared just above, so a refusal must call `activateCraftButton` to bring
        // one back, now in the wording for a player who has declined.
        Add(new ConfirmationPanel(TextLibrary.showText("tX_confirmRecycle"), yesButtonFunction)).Declined += () =>
        {
            hasDeclined = true;
            activateCraftButton();
        };
    }

    /// <summary>Shows the prize. The things are taken and the prize is given when the player closes the panel, in whatever way.</summary>
    private void yesButtonFunction()
    {
        soundLibrary.playSound(soundEnum.success);
        // The prize is settled while the three things still lie on the table. It is drawn once,
        // with equal chances within its class, and the same object is shown and later given.
        var prizes = For(craftValue).Prizes;
        var itemToGet = itemLibrary.Get(prizes[App.Random.Next(prizes.Length)]);
        var panel = Add(new ConfirmationPanel());
        panel.Refuse(TextLibrary.showText("tX_iGotItem", TextLibrary.showText(itemToGet.itemName)));
        (panel.frame.Picture, panel.frame.PictureSize) = (RewardPopup.Celebrate(Icons.Item(itemToGet)), new(280));
        panel.frame.PicturePlace.Add(new Sparkles());
        panel.Declined += () => getRecycleItem(itemToGet);
        (LessonDone, recipeButton.Visible) = (1, true);
    }

    private void getRecycleItem(InventoryItemBase prize)
    {
        soundLibrary.playSound(soundEnum.itemPickup);
        UseUpItems();
        DataLoader.addItem(prize);
        // Comes last, so that it works with the items as they are after both the loss and the
        // gain.
        Refresh();
    }
}
