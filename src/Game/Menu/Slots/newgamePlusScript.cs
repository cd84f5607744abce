using CoreGame;

namespace Mainmenu;

/// <summary>Begins anew with what a saved game has brought.</summary>
public sealed class newgamePlusScript() : SlotListPopup("tX_savegame_chooseNewPlusSlot", "tX_newgamePlusTips")
{
    protected override void Choose(int slot, bool isLocal)
    {
        GameData.passedData = NewGamePlus.From(slot, isLocal);
        if (isLocal) GameManager.StartNewGamePlus(slot);
    }
}
