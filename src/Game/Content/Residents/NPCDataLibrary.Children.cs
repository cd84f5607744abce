namespace CoreGame;

/// <summary>The player's child: how old it is and how it looks. The child of a ghost is pale.</summary>
public sealed partial class NPCDataLibrary
{
    private const int schoolIsOut = 15 * 60;
    private static readonly Dictionary<string, childData> children = [];

    public static IEnumerable<childData> Children => children.Values;
    public static bool ChildIsPale => GameData.Wife == NPCAlias.Asih && !StoryFacts.IsAsihHuman;
    public static childData? ChildInStroller =>
        children.GetValueOrDefault($"stroller{(genderEnum)GameData.BABY_GENDER}{(ChildIsPale ? "Tuyul" : "")}");

    public static growthStageEnum ChildStage => Enum.Parse<growthStageEnum>(getChildAge());

    /// <summary>The name of a `growthStageEnum`.</summary>
    public static string getChildAge()
    {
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

    /// <summary>How the child looks now; null without a child. It depends on the child's age and on whether it is at school. Outside
    /// the town a small child is in a pushchair.</summary>
    public static childData? getChildData()
    {
        var (gender, age) = ((genderEnum)GameData.BABY_GENDER, getChildAge());
        var outside = GameData.SCENE_OUTSIDE_TIROVAN.Contains(App.Scenes.Current?.Name ?? "");
        if (outside && age is (nameof(growthStageEnum.Baby) or nameof(growthStageEnum.Toddler))) return ChildInStroller;

        var atSchool = GameData.CHILD_SCHOOL_STATUS && !GameData.CHILD_SKIPPING_SCHOOL_STATUS && !outside
            && GameData.DAY <= (int)dayEnum.Friday && GameData.currentTime < schoolIsOut;
        return children.GetValueOrDefault($"{(ChildIsPale ? "tuyul_" : "")}{gender}{age}{(atSchool ? "School" : "")}");
    }

    private static childData Child(ContentRecord record)
    {
        record.Needs("name", "gender", "growth", "look");
        var look = record.Text("look");
        return record.Enter(children, record.Text("name"), new()
        {
            gender = record.One("gender", genderEnum.none),
            growth = record.One("growth", growthStageEnum.none),
            image = look,
            gameObj = look,
            sleepGameObj = record.Text("asleep", look),
        });
    }
}
