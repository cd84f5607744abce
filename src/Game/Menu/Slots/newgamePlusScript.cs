using CoreGame;

namespace Mainmenu;

/// <summary>Starts a new game with the things from a finished one.</summary>
public sealed class newgamePlusScript() : SlotListPopup("tX_savegame_chooseNewPlusSlot", "tX_newgamePlusTips")
{
    protected override void Choose(int slot, bool isLocal)
    {
        GameData.passedData = NewGamePlus.From(slot, isLocal);
        if (isLocal) GameManager.StartNewGamePlus(slot);
    }
}
