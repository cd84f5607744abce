/*
 * Drives one run per language from the loading screen through the main menu, its popups, a loaded
 * game and the save screen, and checks the texts on each screen it stops at. Visit taps its way
 * forward and calls Look after each tap. Look adds what it finds to the shared fault list instead
 * of failing, so one run reports the faults of all its screens together in the last assertion. The
 * saves have to be written before the start, because the slot lists are visited later.
 */
using CoreGame;
using Mainmenu;
using Tirovan.Engine;
using Tirovan.Tests.Ui;
using popupName = Mainmenu.popupName;

namespace Tirovan.Tests.Menu;

/// <summary>Walks through everything between the logo and the game, and through the save screen.</summary>
public sealed class MenuTextsTests : MenuTest
{
    private const string Name = "WWWWWWWWWWWW", Title = "My wedding with Nami";
    private readonly List<string> faults = [];

    public static TheoryData<languageCode> Languages => [.. Enum.GetValues<languageCode>()];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_text_is_there_and_fits(languageCode language)
    {
        (GameData.playerName, GameData.saveTitle, GameData.money, GameData.GAME_END) = (Name, Title, 2_000_000_000, true);
        // Slot 0 is the card "slot 1" that is later opened, asked to be deleted, loaded and saved
        // over.
        Finish(saveHelper.savingData(0, toLocalSave: true));
        Finish(saveHelper.AutoSaveGame());
        App.Preferences.Set("language", (int)language);
        GameStart.Begin();
        Until(() => MainmenuScript.instance != null);
        Look("loading screen");
        Until(() => IsOpen);
        Look("menu");
        foreach (var popup in Enum.GetValues<popupName>())
        {
            Popups.queuePopup(popup, new noticePacket(TextLibrary.showText("tX_savegame_saveMissingOrCorrupted")));
            Look(popup.ToString());
            if (popup == popupName.creditScreen) Visit(Text("tX_credits_info"));
            if (popup == popupName.loadGame) Visit("delete slot 1", Text("UIX_OK"), Text("UIX_CANCEL"), Text("tX_slots_online"));
            // Closed before the next one is queued, so that Look meets one popup at a time.
            Popups.CloseCurrentPopup(true);
        }
        Visit("load game", "slot 1");

        Until(() => gameBase.instance is { gameIsReady: true });
        gameBase.instance!.InstantiatePopup(CoreGame.popupName.savegame);
        Host.Run(0.6f);
        Visit("slot 1", "yes");
        GameData.GAME_END = false;
        Faults.None(faults.Distinct());
    }

    /// <summary>
    /// Takes out the zero-width spaces, so that Tap gets plain words in whichever language runs.
    /// </summary>
    private static string Text(string key) => TextLibrary.showText(key).Replace("\u200B", "");

    private void Visit(params string[] taps)
    {
        foreach (var what in taps)
        {
            Tap(what);
            Look(what);
        }
    }

    private void Look(string where)
    {
        Host.Run(0.6f);
        // In the menu there is no game, so the first widget of the current scene is examined
        // instead of a popup.
        var screen = gameBase.instance?.PopUpObject ?? App.Scenes.Current!.Interface.All.First();
        string[] names =
        [
            Name, Title, "NET SDL Skia HarfBuzz Dosis Noto Sans", App.Files.Folder, SYSTEM.User.ID,
            .. Enumerable.Range(0, 8).Select(LanguageChoice.NameOf),
        ];
        // A button with neither icon nor text tells the player nothing, so it counts as a fault.
        var mute = screen.Tree().OfType<PushButton>().Where(button => button is { IsOnScreen: true, Icon: null, Text: "" });
        faults.AddRange(TextFits.Faults(screen).Concat(mute.Select(button => $"no text on {button.Name}"))
            .Concat(TextFits.Untranslated(screen, names))
            .Select(fault => $"{where}, {fault}"));
    }
}
