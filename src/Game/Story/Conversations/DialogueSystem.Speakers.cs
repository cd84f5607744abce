namespace CoreGame;

/// <summary>Shows who speaks a line: name, portrait, hearts, and the button for the things that the resident loves.</summary>
public partial class DialogueSystem
{
    private static readonly Color shade = Color.Hex("#D2C8E6");
    protected readonly LovedItemsButton recipeButton;

    protected virtual void FillCharacterAndExpressionScript(string charName, string ExpressionString)
    {
        var speaker = Speaker.Of(charName, defaultCharName);
        panel.Speaker = speaker.Label;
        ShowPortrait(speaker, ExpressionString);
        if (isStaged) CutsceneManager.instance?.ShowSpeaker(speaker.Key);
        if (speaker.Resident != null && !_gamebase.isInSpecialScene()) DataLoader.ReviewNPCRelationship(speaker.Resident);
        if (speaker.Resident is { } resident && !isStaged && !NPCDataLibrary.IsVoiceOnly(resident.alias))
        {
            panel.ShowFriendship(resident);
            recipeButton.Visible = TellsFavourites(resident.alias);
            if (recipeButton.Visible) recipeButton.Show(resident, showRecipe);
        }
        else
        {
            panel.HideFriendship();
            recipeButton.Visible = false;
        }
    }

    /// <summary>Shows the speaker, the player on the right and others on the left. The listener is darkened; for the narrator, both are
    /// hidden.</summary>
    private void ShowPortrait(Speaker speaker, string expression)
    {
        // When the player has to choose, the answers need the place of his portrait
        var isPlayer = speaker.Key == nameof(portraitOption.Player) && !EndsInChoice;
        if (speaker.Key.Length == 0) HidePortraits();
        else (isPlayer ? playerPortrait : portraitAnimation).Play(speaker.Key, expression);
        panel.SpeaksOnRight = isPlayer;
        (portraitAnimation.Light, playerPortrait.Light) = isPlayer ? (shade, Color.White) : (Color.White, shade);
    }

    protected void HidePortraits()
    {
        portraitAnimation.Hide();
        playerPortrait.Hide();
        panel.SpeaksOnRight = false;
    }

    /// <summary>True when the button for the loved things is shown. It leads to the phone, so it is hidden where the phone cannot be
    /// used.</summary>
    protected virtual bool TellsFavourites(NPCAlias alias)
    {
        var scene = _gamebase.GetSceneName();
        if (storedData != null || _gamebase.tutorialIsRunning || !_gamebase.ShowsHud || _gamebase.isInSpecialScene()) return false;
        if (scene == "bojongLima_outdoorKiri" && GameData.DAY <= 1 && GameData.CURRENT_WEEK <= 1) return false;
        if (scene == "area03" && StoryFacts.IsLeaderCelebrated) return false;
        return TownRoster.Has(alias);
    }

    /// <summary>Opens the phone's list of what this resident loves in the place of the talk.</summary>
    private void showRecipe(NPCAlias alias) =>
        _gamebase.InstantiatePopup(popupName.giftingHint, new popupAutoScrollPacket(alias));
}
