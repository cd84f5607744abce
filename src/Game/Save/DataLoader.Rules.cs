namespace CoreGame;

public partial class DataLoader
{
    public static bool isBachelorette(NPCAlias resident) => NPCDataLibrary.CanBeCourted(resident);
    public static bool isBachelorette(NPCData resident) => NPCDataLibrary.CanBeCourted(resident.alias);

    public static void showMoneyHasLimitNotif() => GameData.TellOfMoneyLimit();
}
