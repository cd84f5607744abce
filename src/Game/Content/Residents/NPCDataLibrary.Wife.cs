namespace CoreGame;

public sealed partial class NPCDataLibrary
{
    public static NPCData? Wife => getCharacterFromIndex(GameData.WIFE_ID);

    public static NPCAlias wifeToNPC(WifeAlias name) => name.ToResident();
    public static int wifeToNPC(int ID) => (int)((WifeAlias)ID).ToResident();
    public static WifeAlias NPCToWife(NPCAlias name) => name.ToWife();
    public static int NPCToWife(int ID) => (int)((NPCAlias)ID).ToWife();

    /// <summary>What the wife calls the player.</summary>
    public static string lovecall() => lovecall(GameData.WIFE_ID);

    public static string lovecall(int NPC_id) => TextLibrary.showText(
        NPCToWife((NPCAlias)NPC_id) is WifeAlias.none or WifeAlias.Imas or WifeAlias.Julia
            ? "tX_loveCall_Default" : $"tX_loveCall_{(NPCAlias)NPC_id}");

    /// <summary>The name of a wife's figure; -1 stands for the player's own wife. For a resident who cannot be married it is
    /// Nabila's.</summary>
    public static string getWifeData(int wifeId) =>
        NPCToWife((NPCAlias)(wifeId == -1 ? GameData.WIFE_ID : wifeId)) is var wife and not WifeAlias.none
            ? wife.ToString() : nameof(WifeAlias.Nabila);

    public static string GetWifeName() =>
        StoryFacts.HasWife ? GameData.Wife.ToString() : "NotMarried";

    /// <summary>Sets the answers to second dates: 2 (no) for everybody but the wife when the player is married, 1 (yes) after a
    /// completed date. Nothing changes for a woman who has found the player out.</summary>
    public static void normalizeNPCSecondDateAnswer()
    {
        foreach (var resident in NPCDataList.Where(resident => resident.isWifeCandidate))
            if (GameData.MARRIED > 0 && resident.alias != GameData.Wife) resident.secondDateAnswer = resident.secondDateAnswer < 0 ? -1 : 2;
            else if (resident.secondDateCompleted) resident.secondDateAnswer = 1;
    }
}
