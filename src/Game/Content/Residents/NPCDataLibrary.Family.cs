/*
 * Answers questions about the player's family from the state in GameData: who the wife is, what
 * she calls him, and which childData shows the child. getChildData builds a text key from gender,
 * stage, place and time and looks it up in the shared children dictionary that Child fills, so the
 * keys must match the record names. Some calls also write: getChildAge can change the growth
 * level, and normalizeNPCSecondDateAnswer changes residents.
 */
namespace CoreGame;

/// The player's wife and child.
public sealed partial class NPCDataLibrary
{
    /// <summary>
    /// Equals 900, in minutes; the comparison is strict, so at 900 the child is already out.
    /// </summary>
    private const int schoolIsOut = 15 * 60;

    public static NPCAlias wifeToNPC(WifeAlias name) => name.ToResident();
    public static int wifeToNPC(int ID) => (int)((WifeAlias)ID).ToResident();
    public static WifeAlias NPCToWife(NPCAlias name) => name.ToWife();
    public static int NPCToWife(int ID) => (int)((NPCAlias)ID).ToWife();

    /// What the wife calls the player.
    public static string lovecall() => lovecall(GameData.WIFE_ID);

    public static string lovecall(int NPC_id) => TextLibrary.showText((NPCAlias)NPC_id is var wife
        && getCharacter(wife) is { isWifeCandidate: true } && wife != NPCAlias.Imas
            ? $"tX_loveCall_{wife}"
            : "tX_loveCall_Default");

    public static string GetWifeName() =>
        GameData.MARRIED > 0 && GameData.WIFE_ID >= 0 ? ((NPCAlias)GameData.WIFE_ID).ToString() : "NotMarried";

    /// Whoever was dated before the wedding and is not the wife has been told no.
    public static void normalizeNPCSecondDateAnswer()
    {
        // Once married, each candidate but the wife gets 2, dated or not. The wife, or anyone
        // while the player is unmarried, gets 1 only after a completed second date.
        foreach (var resident in NPCDataList.Where(resident => resident.isWifeCandidate))
            if (GameData.MARRIED > 0 && (int)resident.alias != GameData.WIFE_ID) resident.secondDateAnswer = 2;
            else if (resident.secondDateCompleted) resident.secondDateAnswer = 1;
    }

    /// The name of a `growthStageEnum`.
    public static string getChildAge()
    {
        // On reaching ChildbigLevel the stored level jumps to its maximum, so merely asking for
        // the age can change game state.
        if (GameData.CHILD_GROWTHLEVEL >= GameData.ChildbigLevel) GameData.CHILD_GROWTHLEVEL = GameData.MAXCHILD_GROWTHLEVEL;
        return (GameData.CHILD_GROWTHLEVEL switch
        {
            < 0 => growthStageEnum.none,
            < GameData.ChildtoddlerLevel => growthStageEnum.Baby,
            < GameData.ChildsmallLevel => growthStageEnum.Toddler,
            < GameData.ChildbigLevel => GameData.CHILDROOM_COMPLETE ? growthStageEnum.Small : growthStageEnum.Toddler,
            _ => growthStageEnum.Big,
        }).ToString();
    }

    /// How the child looks now: its stage, at school or not, in a pushchair outside the town.
    public static childData? getChildData()
    {
        var gender = ((genderEnum)GameData.BABY_GENDER).ToString();
        // Below 0 the age is left out of the key, where getChildAge would give "none".
        var age = GameData.CHILD_GROWTHLEVEL >= 0 ? getChildAge() : "";
        var outside = GameData.SCENE_OUTSIDE_TIROVAN.Contains(App.Scenes.Current?.Name ?? "");
        var spirit = GameData.WIFE_ID == (int)NPCAlias.Asih && !gameBase.IsWifeAsihHuman();
        if (outside && age is ("Baby" or "Toddler"))
            return children.GetValueOrDefault($"stroller{gender}{(spirit ? "Tuyul" : "")}");

        var atSchool = GameData.CHILD_SCHOOL_STATUS && !GameData.CHILD_SKIPPING_SCHOOL_STATUS && !outside
            && GameData.DAY <= (int)dayEnum.Friday && GameData.currentTime < schoolIsOut;
        // For a spirit's child at school the key is tuyul_, the gender, then for instance
        // SmallSchool; without such an entry the result is null.
        return children.GetValueOrDefault($"{(spirit ? "tuyul_" : "")}{gender}{age}{(atSchool ? "School" : "")}");
    }
}
