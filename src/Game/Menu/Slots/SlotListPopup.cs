using CoreGame;

namespace Mainmenu;

/// The saved games, to begin with one of them or to delete it.
public abstract class SlotListPopup : PopupBase
{
    private const float BarStep = 0.01f;
    private readonly SlotPages pages;
    private bool wasClicked;

    protected SlotListPopup(string title, string note)
    {
        pages = Add(new SlotPages(TextLibrary.showText(title), TextLibrary.showText(note)));
        pages.CloseButton.Visible = true;
        closeButton = pages.CloseButton;
    }

    protected override Widget? FirstFocus => Interface.ShowsFocus ? pages.All.FirstOrDefault(card => card.CanClick) : null;

    /// Leaves behind what the game is to be made of.
    protected abstract void Choose(int slot, bool isLocal);

    public override void Start()
    {
        base.Start();
        refreshSlotGame();
        if (OutsideServices.Saves.IsAvailable && adTool.CheckForInternetConnection()) Run(FetchOnline);
    }

    public override void closeMenu()
    {
        ForgetChoice();
        base.closeMenu();
    }

    private async Task FetchOnline(CancellationToken cancel)
    {
        pages.IsLoading = true;
        if (!GameData.connectingToServers) await saveHelper.initializeOnlineServices();
        else await Wait.Until(() => !GameData.connectingToServers, 30, cancel);
        if (!IsAlive) return;
        pages.IsLoading = false;
        refreshSlotGame();
    }

    public void refreshSlotGame()
    {
        foreach (var card in pages.All)
            if (card.IsLocked(FbLogin)) continue;
            else if (SlotSummary.Of(card.slotNumber, card.IsLocal) is { } game) Show(card, game);
            else card.ShowEmpty(IsIndonesian ? "-KOSONG-" : "-EMPTY-");
    }

    private static bool IsIndonesian => GameData.language == (int)languageCode.Indonesia;

    private void Show(SlotCard card, SlotSummary game)
    {
        var (name, money) = (languageCode)GameData.language switch
        {
            languageCode.Indonesia => ("Nama : ", "Uang : "),
            languageCode.English => ("Name : ", "Money : "),
            _ => ("", ""),
        };
        card.Show(game, name, money, () => clickButton(card.slotNumber, card.IsLocal));
        if (card.slotNumber != saveHelper.AutoSaveSlot) card.deleteBtn.OnClick(() => showDeleteConfirm(card));
    }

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
            for (var share = 0f; share <= 1; share += BarStep)
            {
                (screen.pBar, screen.loadText) = (share, $"loading {MathF.Round(share * 100)}%");
                await Wait.NextFrame(cancel);
            }
            App.Scenes.Load("dataLoader");
        });
    }

    private void FbLogin() => Run(async _ =>
    {
        await FBHelper.LogIn();
        if (IsAlive) refreshSlotGame();
    });

    private void showDeleteConfirm(SlotCard card)
    {
        soundLibrary.playSound(soundEnum.click01);
        var where = $" slot {card.slotNumber + 1} {(card.IsLocal ? "Offline" : "Online")}";
        var question = Add(new InnerQuestion(TextLibrary.showText("tX_deleteSaveGameConfirm") + where));
        var sure = question.Frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), null);
        var cancel = question.Leave(TextDisplayHelper.DisplayUIText(UITextDisplay.CANCEL), () =>
        {
            ForgetChoice();
            refreshSlotGame();
        });
        sure.OnClick(() =>
        {
            question.Frame.Text = TextLibrary.showText("tX_areYouSureConfirm");
            sure.OnClick(() => Run(async _ =>
            {
                (sure.Enabled, cancel.Enabled) = (false, false);
                var slot = new gameSavePacket(saveHelper.getPrefixName(card.slotNumber), card.IsLocal, card.IsSocial);
                question.Frame.Text = await saveHelper.deleteSaveGame(slot);
                (sure.Visible, cancel.Enabled, cancel.Text) = (false, true, TextDisplayHelper.DisplayUIText(UITextDisplay.OK));
            }));
        });
        question.Ask();
    }

    private static void ForgetChoice() =>
        (GameData.passedData, GameData.offlineSaveToUse, GameData.onlineSaveToUse) = (null, -1, -1);
}
