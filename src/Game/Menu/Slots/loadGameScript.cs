/*
 * Puts the chosen slot into GameData.passedData as a gameSavePacket and, for a local slot only,
 * also calls GameManager.LoadGame.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>Goes on with a saved game.</summary>
public sealed class loadGameScript() : SlotListPopup("tX_menu_loadOther", GameData.AutoSaveEnabled == 0 ? "" : "tX_loadgameTips")
{
    protected override void Choose(int slot, bool isLocal)
    {
        GameData.passedData = new gameSavePacket(saveHelper.getPrefixName(slot), isLocal);
        if (isLocal) GameManager.LoadGame(slot);
    }
}
