/*
 * Builds a column of switches, each made from a getter and a setter that AddSetting joins into one
 * row. A press takes effect at once, so there is nothing to confirm and closing the popup only
 * closes it.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>Settings that the player can change in the menu. In a game they are on his phone.</summary>
public sealed class SettingsPopup : PopupBase
{
    private const float RowWidth = 760;
    private readonly Column rows = new(14) { Position = new(0, -8) };

    public SettingsPopup()
    {
        var frame = Add(new PanelFrame(TextLibrary.showText("tX_app_options"), new(RowWidth + 140, 470)));
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        frame.Add(rows);
        AddSetting("tX_optionMusic", () => GameData.MUSIC_STATE, isOn =>
        {
            GameData.MUSIC_STATE = isOn;
            App.Preferences.Set("MUSIC_STATE", isOn ? 1 : 0);
            soundLibrary.playMusic(musicEnum.mainMenuTheme);
        });
        AddSetting("tX_optionSound", () => GameData.SOUND_STATE, isOn =>
        {
            GameData.SOUND_STATE = isOn;
            App.Preferences.Set("SOUND_STATE", isOn ? 1 : 0);
        });
        // Read from the screen itself and not from GameData; this row writes no preference here,
        // unlike the two above.
        AddSetting("tX_optionFullScreen", () => App.Screen.IsFull, isOn => App.Screen.IsFull = isOn);
    }

    /// <summary>
    /// The present value is read at each press, not when the row is built: if isOn gives true, set
    /// receives false, and the next press turns it back.
    /// </summary>
    private void AddSetting(string key, Func<bool> isOn, Action<bool> set) =>
        rows.Add(new SettingRow(RowWidth, TextLibrary.showText(key), isOn, () =>
        {
            set(!isOn());
            soundLibrary.playSound(soundEnum.click01);
        }));
}
