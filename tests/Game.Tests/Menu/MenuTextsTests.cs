using CoreGame;
using Mainmenu;
using Tirovan.Engine;
using popupName = Mainmenu.popupName;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Menu;

public sealed class MenuTextsTests : MenuTest
{
    [Fact]
    public void Texts_fit_in_every_language()
    {
        Start();
        (GameData.playerName, GameData.saveTitle, GameData.money) = ("MMMMMMMMMMMM", "My wedding with Nami", 99999999);
        Finish(saveHelper.savingData(0, toLocalSave: true));
        var faults = new List<string>();
        for (var language = 0; language < 8; language++)
        {
            GameData.language = language;
            Look("menu", language);
            foreach (var popup in Enum.GetValues<popupName>())
            {
                Popups.queuePopup(popup, new noticePacket(TextLibrary.showText("tX_savegame_saveMissingOrCorrupted")));
                Look(popup.ToString(), language);
                if (popup == popupName.loadGame)
                {
                    Tap(TextLibrary.showText("tX_slots_online").Replace("\u200B", ""));
                    Look("online slots", language);
                }
                Popups.CloseCurrentPopup(true);
            }
        }
        Assert.Equal([], faults);

        void Look(string what, int language)
        {
            Host.Run(0.6f);
            faults.AddRange(App.Scenes.Current!.Interface.All.Where(widget => widget.Parent == null).SelectMany(TextFits.Faults)
                .Select(fault => $"{what} in {(languageCode)language}, {fault}"));
        }
    }
}
