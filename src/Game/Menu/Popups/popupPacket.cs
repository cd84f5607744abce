namespace Mainmenu;

public enum popupName
{
    newGame = -1, loadGame = 0, generalNotice = 2, language = 3, newgamePlus = 6, copyUserID = 7, creditScreen = 8, newVersionNotice = 9,
    newsPopup = 10, saveLocalContent = 11, settings = 12, exitConfirmation = 13, lostWeek = 14,
}

/// <summary>A popup of the menu that is open or waits in the queue, with the data that it gets.</summary>
public sealed record popupPacket(popupName _popupName, object? passedData = null);
