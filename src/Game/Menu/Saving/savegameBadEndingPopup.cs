namespace CoreGame;

/// <summary>After a bad ending, saves what the player has seen, and then returns to the menu even if that fails.</summary>
[Popup(popupName.saveBadEnding)]
public sealed class savegameBadEndingPopup : menuBase
{
    private const float Limit = 30;

    public savegameBadEndingPopup() => Add(new QuestionFrame(TextLibrary.showText("tX_slots_saving")));

    public override void Start()
    {
        base.Start();
        soundLibrary.playMusic(musicEnum.stop);
        Run(async cancel =>
        {
            var saving = saveHelper.specialSaveEnding();
            await Wait.Until(() => saving.IsCompleted, Limit, cancel);
            if (saving.Exception is { } e) Log.Error("The bad ending was not saved", e);
            DataLoader.resetData();
            _gamebase.instantlyGoToScene("mainMenu");
        });
    }
}
