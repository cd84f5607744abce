/*
 * Brings the program to an open main menu for the tests built on it, and tells which popup is
 * showing there.
 */
using CoreGame;
using Mainmenu;
using Tirovan.Engine;
using PopUpManager = Mainmenu.PopUpManager;

namespace Tirovan.Tests.Menu;

/// <summary>The main menu, opened as the program opens it.</summary>
public abstract class MenuTest : GameTest
{
    protected static PopUpManager Popups => MainmenuScript.instance!._popupmanager;
    protected static string? Open => Popups.PopUpObject?.Name;

    /// <summary>The loading screen has gone.</summary>
    protected static bool IsOpen => MainmenuScript.instance != null && App.Scenes.Current!.Interface.Cover.Children.Count == 0;

    protected void Start(bool askForLanguage = false)
    {
        // Without a stored language the start would ask for one, and that popup would cover the
        // menu.
        if (!askForLanguage) App.Preferences.Set("language", (int)languageCode.English);
        GameStart.Begin();
        Until(() => IsOpen);
        Host.Run(0.5f);
    }
}
