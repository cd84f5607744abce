namespace CoreGame;

/// <summary>Offers to save the game before a commercial, on devices where the commercial may crash it.</summary>
public sealed class watchAdRiskyPopup : ConfirmationPanel
{
    public watchAdRiskyPopup(gameBase scene, Action watch) : base(TextLibrary.showText("tX_crashProneDeviceAd"), watch)
    {
        yesButton.Text = TextLibrary.showText("UIX_CONTINUE_WITHOUT_SAVING");
        (noButton.Text, noButton.Kind) = (TextLibrary.showText("UIX_CONTINUE_WITH_SAVING"), ButtonKind.Other);
        noButton.OnClick(() =>
        {
            scene.ComeBackHere();
            scene.InstantiatePopup(popupName.savegame);
        });
    }
}
