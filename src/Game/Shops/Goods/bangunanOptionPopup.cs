namespace CoreGame;

/// <summary>The builders' merchant greets from his counter: materials, tools, and on Sundays the leader's rent.</summary>
[Popup(popupName.bangunanMenu)]
public sealed class bangunanOptionPopup : DialogueSystem
{
    private readonly AnswerList choices;

    public bangunanOptionPopup()
    {
        choices = Add(new AnswerList());
        Back += CloseOutsideLessons;
    }

    public override bool HasFollowUp => false;
    protected override bool EndsInChoice => true;

    public override void Start()
    {
        base.Start();
        choices.Show(Choices());
        Greet("tX_constructionStoreConversation", TextLibrary.showText("tX_constructionStoreName"));
        portraitAnimation.Play($"penjagaToko/{sceneName.inside_tokoBangunan}", nameof(expressionOption.Happy));
    }

    public override void EndDialogue() => CloseOutsideLessons();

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
