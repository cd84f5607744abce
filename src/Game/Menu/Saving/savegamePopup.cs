namespace CoreGame;

/// <summary>Saves the game in a slot of the player's choice. Afterwards he wakes up.</summary>
[Popup(popupName.savegame)]
public sealed class savegamePopup : menuBase
{
    private readonly SlotPages pages;
    private bool saveClicked;

    public savegamePopup()
    {
        pages = Add(new SlotPages(TextDisplayHelper.DisplayUIText(UITextDisplay.SAVE),
            ClaimBook.WantsSave ? TextLibrary.showText("tX_saveYourGift") : ""));
        closeButton = pages.CloseButton;
    }

    public override void Start()
    {
        base.Start();
        saveHelper.loadLocalSave();
        saveHelper.ForgetValues();
        // Before a part of the story the player cannot leave without saving, unless all slots are taken and he would have to overwrite a
        // game
        closeButton!.Visible = GameData.afterSave == null
            || Enumerable.Range(0, saveHelper.AutoSaveSlot).All(slot => saveHelper.StateOf(slot) != SlotState.Empty);
        ShowSaveGameOnline();
    }

    private void ShowSaveGameOnline() => Run(cancel => pages.Fetch(ShowSlots, cancel));

    private void ShowSlots()
    {
        foreach (var card in pages.All)
        {
            void Press() => Choose(card);
            if (card.slotNumber == saveHelper.AutoSaveSlot)
                card.ShowNotice(TextLibrary.showText(card.IsLocal && saveHelper.HasNoRoom ? "tX_slots_kept"
                    : GameData.AutoSaveEnabled == 0 ? "tX_slots_autoSave" : "tX_autoSaveInSaveGame"));
            else if (card.IsLocked(FbLogin)) continue;
            else if (SlotSummary.Of(card.slotNumber, card.IsLocal) is { } game) card.Show(game, Press);
            else card.ShowEmpty(TextLibrary.showText("tX_emptySlot"), Press);
        }
    }

    private void FbLogin() => Run(async _ =>
    {
        await FBHelper.LogIn();
        if (IsAlive) ShowSaveGameOnline();
    });

    private void Choose(SlotCard card)
    {
        soundLibrary.playSound(soundEnum.click01);
        if (!card.IsTaken)
        {
            AskForTitle(card);
            return;
        }
        var question = Add(new InnerQuestion(TextLibrary.showText("tX_slotContainSave")));
        var yes = question.Frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), () =>
        {
            question.Remove();
            AskForTitle(card);
        }, ButtonKind.Leave);
        yes.Name = "yes";
        question.Leave(TextDisplayHelper.DisplayUIText(UITextDisplay.NO)).Name = "no";
        question.Ask();
    }

    private void AskForTitle(SlotCard card)
    {
        var game = SlotSummary.Of(card.slotNumber, card.IsLocal);
        var before = game?.Title == game?.Day ? null : game?.Title;
        Add(new SaveTitlePrompt(before is null or saveHelper.AutoSaveTitle ? "" : before, title => Run(_ => savingGame(card, title)))).Ask();
    }

    private async Task savingGame(SlotCard card, string title)
    {
        if (saveClicked) return;
        saveClicked = true;
        // This title marks games that were saved automatically, which are overwritten without a question
        GameData.saveTitle = title == saveHelper.AutoSaveTitle ? "Auto Save" : title;
        if (card.IsLocal) GameData.offlineSaveToUse = card.slotNumber;
        else GameData.onlineSaveToUse = card.slotNumber;
        pages.Visible = false;
        var savingPanel = Add(new QuestionFrame(TextLibrary.showText("tX_slots_saving")));
        if (!card.IsLocal && await HasChanged(card))
        {
            savingPanel.Remove();
            (saveClicked, pages.Visible) = (false, true);
            Choose(card);
            return;
        }
        soundLibrary.playSound(soundEnum.saveLoad);
        saveHelper.saveToPlayerPref();
        var before = GameData.afterSave;
        // Away from home the day goes on in the same place
        if (!GameData.changingDay && before == null && !_gamebase.IsAtSomeHome) _gamebase.ComeBackHere();
        await saveHelper.savingData(card.slotNumber, card.IsLocal, toSleepScreen: true, card.IsSocial);
        if (App.Scenes.IsLoading || !IsAlive) return;
        GameData.afterSave = before;
        savingPanel.Remove();
        (saveClicked, pages.Visible, closeButton!.Visible) = (false, true, true);
        ShowFailure(card.IsLocal ? TextLibrary.showText("tX_saveFailed", saveHelper.WhyNotSaved) : saveHelper.WhyNotSaved);
    }

    /// <summary>The player can always leave, for example when the disk is full. He comes back to the question that has led here, or to
    /// where he was.</summary>
    public override void closeMenu()
    {
        var before = GameData.afterSave;
        (GameData.afterSave, GameData.changingDay) = (null, true);
        if (storedData != null) _popupmanager.InstantiatePopup(popupName.SaveConfirm, storedData);
        else if (before != null && before.Scene != _gamebase.GetSceneName()) _gamebase.GoToScene(before.Scene, before.Position);
        else base.closeMenu();
    }

    /// <summary>True when another computer has saved in this slot since the list was loaded.</summary>
    private async Task<bool> HasChanged(SlotCard card)
    {
        var before = saveHelper.LifeIn(card.slotNumber, card.IsLocal);
        if (await saveHelper.AskOnline(card.slotNumber) == null || saveHelper.LifeIn(card.slotNumber, card.IsLocal) == before) return false;
        ShowSlots();
        return true;
    }

    private void ShowFailure(string reason)
    {
        var notice = Add(new InnerQuestion(reason));
        notice.Confirmed += notice.Leave(TextDisplayHelper.DisplayUIText(UITextDisplay.OK)).Press;
        notice.Ask();
    }
}
