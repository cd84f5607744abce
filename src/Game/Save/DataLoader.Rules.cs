namespace CoreGame;

public partial class DataLoader
{
    /// Whether the resident can be courted and married. Imas and Julia only after their stories.
    public static bool isBachelorette(NPCAlias resident) => resident switch
    {
        NPCAlias.Imas => GameData.IS_TEH_IMAS_BECOME_BACHELOR,
        NPCAlias.Julia => GameData.IS_JULIA_BECOME_BACHELOR,
        _ => GameData.m_bachelorettes.Contains((int)resident),
    };

    public static bool isBachelorette(NPCData resident) => isBachelorette(resident.alias);

    /// Waits in the queue until the player stands still.
    public static void showMoneyHasLimitNotif() =>
        PopUpManager.Queue(popupName.generalNotice, new noticePacket(TextLibrary.showText("tX_MoneyHasGetLimit")));
}
