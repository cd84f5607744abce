namespace CoreGame;

/// <summary>Whoever brings back enough of its cups in Ramadan gets the whole stall.</summary>
internal static class KolakStall
{
    public const string Seller = "penjualKolak";
    private const int FirstYear = 2024;

    /// <summary>False while cups are missing.</summary>
    public static bool HandOverForCups()
    {
        var cups = itemLibrary.getTotalItemCount(ItemEnum.KolakCup);
        if (cups < GameData.CANDIED_FRUIT_CUP_TARGET) return false;
        soundLibrary.playSound(soundEnum.levelUp);
        itemLibrary.removeFirstItems(ItemEnum.KolakCup, cups);
        GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS = GameData.PLAYER_GET_CANDIED_FRUITS_DAILY = true;
        // The feast of a later year that has been kept stays kept
        ref var year = ref GameData.BIGEVENT[(int)BigEventTypeName.EidFitr];
        year = Math.Max(year, FirstYear);
        PopUpManager.queuePopup(new cutsceneInstantiatePacket("IdulFItri2024_ending"), runImmediately: true);
        return true;
    }
}
