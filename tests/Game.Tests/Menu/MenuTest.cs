using CoreGame;
using Mainmenu;
using Tirovan.Engine;
using PopUpManager = Mainmenu.PopUpManager;

namespace Tirovan.Tests.Menu;

/// The main menu, opened as the program opens it.
public abstract class MenuTest : GameTest
{
    protected static PopUpManager Popups => MainmenuScript.instance!._popupmanager;
    protected static string? Open => Popups.PopUpObject?.Name;

    /// The loading screen has gone.
    protected static bool IsOpen => MainmenuScript.instance != null && App.Scenes.Current!.Interface.Cover.Children.Count == 0;

    /// Everything that a player reads now.
    protected static string[] Seen =>
        [.. App.Scenes.Current!.Interface.All.Where(widget => widget.IsOnScreen).Select(widget => widget.VisibleText).OfType<string>()];

    protected void Start(bool askForLanguage = false)
    {
        if (!askForLanguage) App.Preferences.Set("language", (int)languageCode.English);
        GameStart.Begin();
        Until(() => IsOpen);
        Host.Run(0.5f);
    }

    protected void Until(Func<bool> holds)
    {
        for (var end = App.Time.Seconds + 20; !holds(); Host.Frame())
            Assert.True(App.Time.Seconds < end, "It never comes to that");
    }

    /// By what can be read on it or by its name.
    protected void Tap(string what)
    {
        var widget = App.Scenes.Current!.Interface.All.LastOrDefault(w => w.IsOnScreen && (w.VisibleText == what || w.Name == what));
        Assert.True(widget != null, $"Nobody sees \"{what}\"");
        var at = widget.ToCanvas(default);
        App.Input.PointerPress(at);
        App.Input.PointerRelease(at);
        Host.Run(0.3f);
    }
}
