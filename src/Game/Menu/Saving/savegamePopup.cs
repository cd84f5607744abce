namespace CoreGame;

/// Saves the game in a slot of the player's choice. Afterwards he wakes up.
[Popup(popupName.savegame)]
public sealed class savegamePopup : menuBase
{
    private readonly SlotPages pages;
    private bool saveClicked;

    public savegamePopup()
    {
        pages = Add(new SlotPages(TextDisplayHelper.DisplayUIText(UITextDisplay.SAVE), TextLibrary.showText("tX_loadgameTips")));
        closeButton = pages.CloseButton;
    }

    public override void Start()
    {
        base.Start();
        // Whoever saves before a part of the story cannot change his mind here
        closeButton!.Visible = GameData.moveBackSceneAfterSave.Length == 0;
        GameData.cachedLastSceneSaved = GameData.moveBackSceneAfterSave;
        saveHelper.loadLocalSave();
        saveHelper.ForgetValues();
        ShowSlots();
        if (OutsideServices.Saves.IsAvailable && adTool.CheckForInternetConnection()) Run(ShowSaveGameOnline);
    }

    private async Task ShowSaveGameOnline(CancellationToken cancel)
    {
        pages.IsLoading = true;
        await saveHelper.initializeOnlineServices();
        if (!IsAlive) return;
        pages.IsLoading = false;
        ShowSlots();
    }

    private void ShowSlots()
    {
        var (name, money) = ($"{TextLibrary.showText("tX_name")} : ", $"{TextLibrary.showText("tX_money")} : ");
        foreach (var card in pages.All)
        {
            void Press() => Choose(card);
            if (card.slotNumber == saveHelper.AutoSaveSlot) card.ShowNotice(TextLibrary.showText("tX_autoSaveInSaveGame"));
            else if (card.IsLocked(FbLogin)) continue;
            else if (SlotSummary.Of(card.slotNumber, card.IsLocal) is { } game) card.Show(game, name, money, Press);
            else card.ShowEmpty(TextLibrary.showText("tX_emptySlot"), Press);
        }
    }

    private void FbLogin() => Run(async cancel =>
    {
        await FBHelper.LogIn();
        if (IsAlive) await ShowSaveGameOnline(cancel);
    });

    private void Choose(SlotCard card)
    {
        soundLibrary.playSound(soundEnum.click01);
        if (!card.filledWithSavegame)
        {
            AskForTitle(card);
            return;
        }
        var question = Add(new InnerQuestion(TextLibrary.showText("tX_slotContainSave")));
        question.Frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), () =>
        {
            question.Remove();
            AskForTitle(card);
        }).Name = "yes";
        question.Leave(TextDisplayHelper.DisplayUIText(UITextDisplay.NO)).Name = "no";
        question.Ask();
    }

    private void AskForTitle(SlotCard card)
    {
        var before = SlotSummary.Of(card.slotNumber, card.IsLocal)?.Title ?? "";
        Add(new SaveTitlePrompt(before, title => Run(_ => savingGame(card, title)))).Ask();
    }

    private async Task savingGame(SlotCard card, string title)
    {
        if (saveClicked) return;
        saveClicked = true;
        GameData.saveTitle = title;
        if (card.IsLocal) GameData.offlineSaveToUse = card.slotNumber;
        else GameData.onlineSaveToUse = card.slotNumber;
        pages.Visible = false;
        var savingPanel = Add(new QuestionFrame(TextLibrary.showText("tX_loadLoading")));
        soundLibrary.playSound(soundEnum.saveLoad);
        saveHelper.saveToPlayerPref();
        var isSaved = await saveHelper.savingData(card.slotNumber, card.IsLocal, toSleepScreen: true, card.IsSocial);
        if (isSaved || !IsAlive || !card.IsLocal) return;
        savingPanel.Remove();
        (saveClicked, pages.Visible) = (false, true);
        _gamebase._noticeManager.instantiateNotice("selfnotice", TextLibrary.showText("tX_saveFailed"));
    }
}
