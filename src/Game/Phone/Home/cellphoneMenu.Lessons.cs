namespace CoreGame;

/// <summary>During a lesson, only the app that it is about can be used.</summary>
public sealed partial class cellphoneMenu
{
    private void StartLessons()
    {
        // A ride cannot leave the town, and a player in a lesson should stay where he is
        Button(IconButtonEnum.Gojek).Enabled = !_gamebase.isOutsideTirovan
            && _gamebase.GetSceneName() != nameof(sceneName.kampungHalaman) && !TutorialManagerGlobal.isRunning;
        if (tutorialManager.IsRunning(tutorialEnum.clothingTutorial))
        {
            ActiveteThisButtonOnly(IconButtonEnum.Costumes);
            Button(IconButtonEnum.Costumes).enableTutorialArrow();
            Say("tX_clickCostume");
        }
        if (TutorialManagerGlobal.GetStepCitizensLetter() == 0) LeadTo(IconButtonEnum.SMS);
        if (TutorialManagerGlobal.isRunning)
        {
            mediaSosialPanel.Visible = false;
            IconButtonEnum[] hidden =
                [IconButtonEnum.Hint, IconButtonEnum.GiftCode, IconButtonEnum.Referal, IconButtonEnum.CupboardInstant];
            foreach (var app in hidden) Button(app).Visible = false;
        }
        if (!tutorialManager.IsRunning(tutorialEnum.CupboardInstant)) return;
        LeadTo(IconButtonEnum.CupboardInstant);
        Say("tX_TutorialCupboardInstant0");
    }

    private void ActiveteThisButtonOnly(IconButtonEnum index)
    {
        foreach (var button in hapeButtons.Values) button.Enabled = false;
        Button(index).Enabled = true;
    }

    /// <summary>Lets the player open only this app, and not close the phone.</summary>
    private void LeadTo(IconButtonEnum app)
    {
        ActiveteThisButtonOnly(app);
        Button(app).enableTutorialArrow();
        SetActionBackAndClose(null);
    }

    private void Say(string key) => (tutorialText.Text, mediaSosialPanel.Visible) = (TextLibrary.showText(key), false);
}
