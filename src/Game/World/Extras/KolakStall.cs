namespace CoreGame;

/// <summary>The kolak stall. A player who brings back enough of its cups in Ramadan gets the whole stall.</summary>
internal static class KolakStall
{
    public const string Seller = "penjualKolak";
    private const int FirstYear = 2024;

    /// <summary>Takes the cups and gives the stall to the player. Returns false while cups are missing.</summary>
    public static bool HandOverForCups()
    {
        var cups = itemLibrary.getTotalItemCount(ItemEnum.KolakCup);
        if (cups < GameData.CANDIED_FRUIT_CUP_TARGET) return false;
        soundLibrary.playSound(soundEnum.levelUp);
        itemLibrary.removeFirstItems(ItemEnum.KolakCup, cups);
        GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS = GameData.PLAYER_GET_CANDIED_FRUITS_DAILY = true;
        // A feast that the player has joined in a later year must stay noted
        ref var year = ref GameData.BIGEVENT[(int)BigEventTypeName.EidFitr];
        year = Math.Max(year, FirstYear);
        PopUpManager.queuePopup(new cutsceneInstantiatePacket("IdulFItri2024_ending"), runImmediately: true);
        return true;
    }
}
