/*
 * Lets the player change his name, but only in the scene inside_kantorLurah; anywhere else `Start`
 * logs a warning and closes the popup before the form is set up.
 */
namespace CoreGame;

/// <summary>The form on which the village office enters the player's new name.</summary>
[Popup(popupName.playerName)]
public sealed class playerName : NameEntryPopup
{
    public override void Start()
    {
        if (_gamebase.GetSceneName() != nameof(sceneName.inside_kantorLurah))
        {
            Log.Warn("THIS IS NOT THE CORRECT TIME TO NAME YOURSELF");
            _popupmanager.CloseCurrentPopup(true);
            return;
        }
        // Only the right scene gets this far, and the present name appears as a hint.
        base.Start();
        (infoText.Text, nameField.Hint) = (TextLibrary.showText("tX_changePlayerName"), GameData.playerName);
        bearer.Add(new FigureView(NPCPortraitLibrary.LookOf("player"), 1.85f, "wave") { Size = new(240, 330) });
    }

    protected override void Keep(string name)
    {
        GameData.playerName = name;
        soundLibrary.playSound(soundEnum.success);
    }
}
