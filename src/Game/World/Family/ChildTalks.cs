namespace CoreGame;

/// <summary>What the child has to say, by its age, the place and the hour.</summary>
public static class ChildTalks
{
    private static readonly string[] ofToddler =
        ["tX_child_dialogueToddler", "tX_childChat_spoon", "tX_childChat_gecko", "tX_childChat_up", "tX_childChat_no"];
    private static readonly string[] ofSmallChild =
        ["tX_childChat_why", "tX_childChat_drawing", "tX_childChat_fort", "tX_childChat_fish", "tX_childChat_secret"];
    private static readonly string[] ofBigChild =
        ["tX_child_dialogueBig", "tX_childChat_essay", "tX_childChat_trade", "tX_childChat_bag", "tX_childChat_story"];

    /// <summary>The key of what the child says when the choices open. A toddler cannot ask yet.</summary>
    public static string GreetingKey => NPCDataLibrary.ChildStage < growthStageEnum.Small ? ofToddler[0] : "tX_child_dialogueChoice_child";
    public static Talk OnTheWayToSchool => Saying(Turns.Next("tX_childSchoolOnDelivery"));

    public static IEnumerable<Talk> In(string scene)
    {
        var stage = NPCDataLibrary.ChildStage;
        if (GameData.SCENE_OUTSIDE_TIROVAN.Contains(scene) && stage >= growthStageEnum.Small) return OnAJourney(stage);
        if (GameData.daypart == dayPart.midnight)
            return [Telling(stage < growthStageEnum.Small ? "tX_houseBabycribDesc05" : "tX_childSleeping")];
        if (scene == nameof(sceneName.inside_kelasSD)) return [Saying("tX_child_dialogueBigSchool")];
        string[] keys = stage switch
        {
            growthStageEnum.Big => [.. ofBigChild, Marks], growthStageEnum.Small => ofSmallChild, _ => ofToddler,
        };
        return keys.Select(key => Saying(key, expressionOption.Happy));
    }

    public static Talk AboutBills()
    {
        var (key, mood) = NPCDataLibrary.ChildStage < growthStageEnum.Small ? ("tX_childCOmplainBills_Small", expressionOption.Sad)
            : GameData.Wife == NPCAlias.Asih ? ("tX_childCOmplainBills_tuyul", expressionOption.Happy)
            : ("tX_childCOmplainBills", expressionOption.Sad);
        return Saying(PowerCut.Complaint(key), mood);
    }

    private static string Marks => !GameData.CHILD_SCHOOL_STATUS ? "tX_childMarks_notYet"
        : GameData.CHILD_SCHOOL_SCORE >= GameData.CHILD_SCHOOL_SCORING_BASE[2] ? "tX_childMarks_good" : "tX_childMarks_middling";

    private static IEnumerable<Talk> OnAJourney(growthStageEnum stage)
    {
        if (GameData.daypart >= dayPart.night) yield return Saying("tX_childBig_dialogueTraveling_night", expressionOption.Sad);
        if (GameData.daypart == dayPart.midnight) yield return Telling("tX_childBig_dialogueTraveling_midnight");
        if (GameData.daypart >= dayPart.night) yield break;
        if (stage == growthStageEnum.Big) yield return Saying($"tX_childBig_dialogueTraveling_{GameData.daypart}");
        yield return Saying("tX_childFollowPlayer", expressionOption.Happy);
    }

    private static Talk Saying(string key, expressionOption expression = expressionOption.Normal) =>
        Talk.Of([]).With(TextLibrary.showText(key), nameof(portraitOption.PlayerChild), expression.ToString());

    /// <summary>A line of the player's own thoughts.</summary>
    private static Talk Telling(string key) => Talk.Of([]).With(TextLibrary.showText(key, GameData.BABY_NAME));
}
