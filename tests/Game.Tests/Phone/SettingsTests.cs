/*
 * Checks the phone's options page: what a tap changes must show at once both in the game's state
 * and in the stored preferences, and leaving must be confirmed.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Phone;

public sealed class SettingsTests : PhoneTest
{
    [Fact]
    public void They_speak_the_chosen_language_at_once_and_are_remembered()
    {
        Open<optionMenu>(popupName.hapeOptions);
        Tap("Language");
        Tap("Français");
        Assert.Contains("Réglages", Seen);
        // The fallback -1 is neither a language set here nor a sound state, so a missing entry
        // fails.
        Assert.Equal((int)languageCode.French, App.Preferences.Get("language", -1));

        // The label is French by now, since the page has already changed its language.
        Tap("Effets sonores");
        Assert.Equal((false, 0), (GameData.SOUND_STATE, App.Preferences.Get("SOUND_STATE", -1)));
        Tap("Effets sonores");
        Assert.Equal((true, 1), (GameData.SOUND_STATE, App.Preferences.Get("SOUND_STATE", -1)));
    }

    [Fact]
    public void Both_exits_ask_first()
    {
        Open<optionMenu>(popupName.hapeOptions);
        Tap("quit");
        Tap("no");
        Assert.False(App.QuitRequested);
        Assert.IsType<optionMenu>(Stage.PopUpObject);

        Tap("main menu");
        Tap("yes");
        // Gives the change of scene time to finish before its name is read.
        Host.Run(0.5f);
        Assert.Equal("mainMenu", App.Scenes.Current!.Name);
    }
}
