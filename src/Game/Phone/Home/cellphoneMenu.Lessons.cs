namespace CoreGame;

/// <summary>Lessons leave only the app that they are about.</summary>
public sealed partial class cellphoneMenu
{
    private void StartLessons()
    {
        // Nobody drives to other towns, or away from a lesson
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

    /// <summary>There is no way out but through this app.</summary>
    private void LeadTo(IconButtonEnum app)
    {
        ActiveteThisButtonOnly(app);
        Button(app).enableTutorialArrow();
        SetActionBackAndClose(null);
    }

    private void Say(string key) => (tutorialText.Text, mediaSosialPanel.Visible) = (TextLibrary.showText(key), false);
}
