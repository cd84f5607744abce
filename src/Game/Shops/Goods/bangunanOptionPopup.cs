namespace CoreGame;

/// <summary>The talk in the hardware store, which leads to materials, tools and, on Sundays, the rent for the town's leader.</summary>
[Popup(popupName.bangunanMenu)]
public sealed class bangunanOptionPopup : ChoiceTalk
{
    public override void Start()
    {
        base.Start();
        // In a lesson, the player cannot close the talk without a choice
        closeButton!.Visible = !_gamebase.tutorialIsRunning;
        answers.Show(Choices());
        Greet("tX_constructionStoreConversation", TextLibrary.showText("tX_constructionStoreName"));
        portraitAnimation.Play($"penjagaToko/{sceneName.inside_tokoBangunan}", nameof(expressionOption.Happy));
    }

    private IEnumerable<AnswerButton> Choices()
    {
        yield return new(TextDisplayHelper.DisplayUIText(UITextDisplay.BUY), () => _gamebase.InstantiatePopup(popupName.buyBangunan))
        {
            Name = nameof(popupName.buyBangunan),
        };
        yield return new(TextLibrary.showText("tX_toolShop"), () => _gamebase.InstantiatePopup(popupName.buyAbilityBangunan))
        {
            Name = nameof(popupName.buyAbilityBangunan),
        };
        if (gameBase.IsRentalShopReady(_gamebase.GetSceneName()))
            yield return new(TextLibrary.showText("tX_buttonRentalShop"), OpenRentalShop) { HasNews = true };
    }

    private void OpenRentalShop() => _gamebase.InstantiatePopup(popupName.generalNotice, new RentalShopPacket(_gamebase.GetSceneName()));
}
