/*
 * Fills the cards of a SlotPages with saved games and turns a press on one into a choice or a
 * deletion. Start fetches the slots through pages.Fetch, which calls refreshSlotGame to redraw the
 * cards. A pressed game goes to clickButton, which stores the slot number, lets the subclass fill
 * GameData.passedData in Choose and then loads the dataLoader scene behind a progress bar.
 * Deleting asks twice in an InnerQuestion; closing that question resets the choice and redraws the
 * list.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>A list of the saved games, in which the player chooses one or deletes it.</summary>
public abstract class SlotListPopup : PopupBase
{
    private const float BarSeconds = 1.6f;
    private readonly SlotPages pages;
    /// <summary>
    /// Set by the first press on a game and not reset, so that a press while the loading bar runs
    /// cannot make a second choice.
    /// </summary>
    private bool wasClicked;

    protected SlotListPopup(string title, string note)
    {
        pages = Add(new SlotPages(TextLibrary.showText(title), TextLibrary.showText(note)));
        pages.CloseButton.Visible = true;
        closeButton = pages.CloseButton;
        Confirmed += () => Newest?.Press();
    }

    protected override Widget? FirstFocus => Interface.ShowsFocus ? Newest : null;

    /// <summary>The game that was saved last on this computer is marked, and Enter takes it.</summary>
    private SlotCard? Newest => pages.saveSlotArray.Where(card => card.filledWithSavegame)
        .MaxBy(card => SlotSummary.Of(card.slotNumber, isLocal: true)?.Time);

    /// <summary>Sets `GameData.passedData`, from which the game is then built.</summary>
    protected abstract void Choose(int slot, bool isLocal);

    public override void Start()
    {
        base.Start();
        ShowOnlineSave();
    }

    public override void closeMenu()
    {
        ForgetChoice();
        Menu.checkLoadGame();
        base.closeMenu();
    }

    private void ShowOnlineSave() => Run(cancel => pages.Fetch(refreshSlotGame, cancel));

    /// <summary>
    /// Runs again when the save service has answered, after a log-in and after a delete question.
    /// IsLocked, Show and ShowEmpty clear the card first, so the delete action and the mark on the
    /// newest game have to be set after them.
    /// </summary>
    public void refreshSlotGame()
    {
        foreach (var card in pages.All)
            if (card.IsLocked(FbLogin)) continue;
            else if (SlotSummary.Of(card.slotNumber, card.IsLocal) is { } game) Show(card, game);
            else
            {
                card.ShowEmpty(TextLibrary.showText("tX_slots_empty"));
                // A local slot that gives no summary but is not empty cannot be loaded, yet it can
                // still be deleted.
                if (card.IsTaken) OfferToDelete(card);
            }
        Newest?.Chosen = true;
    }

    private void Show(SlotCard card, SlotSummary game)
    {
        card.Show(game, () => clickButton(card.slotNumber, card.IsLocal));
        if (card.slotNumber != saveHelper.AutoSaveSlot) OfferToDelete(card);
    }

    private void OfferToDelete(SlotCard card) => card.deleteBtn.OnClick(() => showDeleteConfirm(card));

    private void clickButton(int slot, bool isLocal)
    {
        if (wasClicked) return;
        wasClicked = true;
        if (isLocal) GameData.offlineSaveToUse = slot;
        else GameData.onlineSaveToUse = slot;
        soundLibrary.playSound(soundEnum.saveLoad);
        Choose(slot, isLocal);
        LoadSceneDataLoader();
    }

    private void LoadSceneDataLoader()
    {
        var screen = App.Scenes.Current!.Interface.Cover.Add(new loadingScreenMenu());
        Run(async cancel =>
        {
            while (screen.pBar < 1 && !screen.WasTouched)
            {
                // The bar only measures time: a frame of 0.016 s adds 0.01, and a touch ends it
                // early.
                screen.pBar += App.Time.Delta / BarSeconds;
                screen.loadText = TextLibrary.showText("tX_start_percent", $"{MathF.Round(screen.pBar * 100)}");
                await Wait.NextFrame(cancel);
            }
            App.Scenes.Load("dataLoader");
        });
    }

    private void FbLogin() => Run(async _ =>
    {
        await FBHelper.LogIn();
        // The popup may have been closed while the log-in was running.
        if (IsAlive) ShowOnlineSave();
    });

    private void showDeleteConfirm(SlotCard card)
    {
        soundLibrary.playSound(soundEnum.click01);
        var where = TextLibrary.showText(card.IsLocal ? "tX_slots_deleteHere" : "tX_slots_deleteOnline", $"{card.slotNumber + 1}");
        var question = Add(new InnerQuestion($"{TextLibrary.showText("tX_deleteSaveGameConfirm")} {where}"));
        question.Frame.Heading = SlotSummary.Of(card.slotNumber, card.IsLocal)?.Title ?? "";
        var sure = question.Frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), null, ButtonKind.Leave);
        var cancel = question.Leave(TextDisplayHelper.DisplayUIText(UITextDisplay.CANCEL), closeConfirmPanel);
        // The first press only changes the question and gives the same button the real deletion.
        sure.OnClick(deleteSecondConfirm);
        question.Ask();

        void deleteSecondConfirm()
        {
            question.Frame.Text = TextLibrary.showText("tX_areYouSureConfirm");
            sure.OnClick(() => Wait.Run(deleteSaveGame));
            question.Ask();
        }

        async Task deleteSaveGame()
        {
            (sure.Enabled, cancel.Enabled) = (false, false);
            // Even when the deletion throws, the finally block turns the other button into an
            // enabled OK, so that the question can be closed.
            try
            {
                var slot = new gameSavePacket(saveHelper.getPrefixName(card.slotNumber), card.IsLocal, card.IsSocial);
                question.Frame.Text = await saveHelper.deleteSaveGame(slot);
            }
            finally
            {
                (sure.Visible, cancel.Enabled, cancel.Text) = (false, true, TextDisplayHelper.DisplayUIText(UITextDisplay.OK));
                question.Confirmed += cancel.Press;
            }
        }
    }

    private void closeConfirmPanel()
    {
        ForgetChoice();
        refreshSlotGame();
    }

    /// <summary>
    /// Slot numbers start at 0, so -1 stands for no slot.
    /// </summary>
    private static void ForgetChoice() =>
        (GameData.passedData, GameData.offlineSaveToUse, GameData.onlineSaveToUse) = (null, -1, -1);
}
