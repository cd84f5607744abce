/*
 * Builds the talks from which the child speaks. ChildPlacer asks for them when it puts the child
 * into a scene: Fitting picks the pool by stage, place and hour, and In sorts it by when each Key
 * was last heard. The Key therefore decides whether a talk counts as new, and the shown text does
 * not. ChildTap takes the talks about bills and the way to school directly, without this sorting.
 */
namespace CoreGame;

/// <summary>What the child has to say, by its age, the place and the hour.</summary>
public static class ChildTalks
{
    /// <summary>
    /// The first entry is also the toddler's greeting, so it has to keep its place.
    /// </summary>
    private static readonly string[] ofToddler =
        ["tX_child_dialogueToddler", "tX_childChat_spoon", "tX_childChat_gecko", "tX_childChat_up", "tX_childChat_no"];
    private static readonly string[] ofSmallChild =
    [
        "tX_childChat_why", "tX_childChat_drawing", "tX_childChat_fort", "tX_childChat_fish", "tX_childChat_secret", "tX_childChat_shoes",
        "tX_childChat_noodle", "tX_childChat_ten", "tX_childChat_moon", "tX_childChat_lamp", "tX_childChat_waiting",
    ];
    private static readonly string[] ofSchoolchild =
    [
        "tX_child_dialogueBig", "tX_childChat_essay", "tX_childChat_trade", "tX_childChat_bag", "tX_childChat_story", "tX_childChat_tooth",
        "tX_childChat_ruler", "tX_childChat_friend", "tX_childChat_plans", "tX_childChat_globe", "tX_childChat_jar", "tX_childChat_coin",
        "tX_childChat_bed", "tX_childChat_little",
    ];

    private static readonly Condition[] inHolidayClothes =
        [Condition.EidFitr, Condition.EidAdha, Condition.Christmas, Condition.LunarNewYear];

    /// <summary>The key of what the child says when the choices open. A toddler cannot ask yet.</summary>
    public static string GreetingKey => NPCDataLibrary.ChildStage < growthStageEnum.Small ? ofToddler[0] : "tX_child_dialogueChoice_child";
    public static Talk OnTheWayToSchool => Saying(Turns.Next("tX_childSchoolOnDelivery"));

    /// <summary>What it has never said comes first, and then what it said longest ago.</summary>
    public static IEnumerable<Talk> In(string scene) => Fitting(scene).OrderBy(talk => HeardTalks.Recency(talk.Key));

    private static IEnumerable<Talk> Fitting(string scene)
    {
        var stage = NPCDataLibrary.ChildStage;
        // Comes before the midnight check because OnAJourney has its own lines for that hour. A
        // younger child on a journey falls through to the checks below.
        if (GameData.SCENE_OUTSIDE_TIROVAN.Contains(scene) && stage >= growthStageEnum.Small) return OnAJourney(stage);
        if (GameData.daypart == dayPart.midnight)
            return [Telling(stage < growthStageEnum.Small ? "tX_houseBabycribDesc05" : "tX_childSleeping")];
        if (scene == nameof(sceneName.inside_kelasSD)) return [Saying("tX_child_dialogueBigSchool")];
        if (stage < growthStageEnum.Small) return ofToddler.Select(Chatting);
        // School attendance decides here, not age: a big child who has not been to school still
        // draws from the small child's list.
        IEnumerable<string> keys = HasBeenToSchool ? ofSchoolchild : ofSmallChild;
        if (stage == growthStageEnum.Big) keys = keys.Append(Marks);
        // The sort in In keeps the order of equals, so among talks of the same recency those of
        // the day come before the everyday ones.
        return OfTheseDays().Concat(keys.Select(Chatting));
    }

    public static Talk AboutBills()
    {
        // Age is tested first: a toddler whose mother is Asih gets the sad line for small ones,
        // not the happy one.
        var (key, mood) = NPCDataLibrary.ChildStage < growthStageEnum.Small ? ("tX_childCOmplainBills_Small", expressionOption.Sad)
            : GameData.Wife == NPCAlias.Asih ? ("tX_childCOmplainBills_tuyul", expressionOption.Happy)
            : ("tX_childCOmplainBills", expressionOption.Sad);
        return Saying(PowerCut.Complaint(key), mood);
    }

    /// <summary>False on the first day of school, too.</summary>
    private static bool HasBeenToSchool => GameData.CHILD_SCHOOL_STATUS && !TownNews.IsFresh("school");

    /// <summary>What only some days or events make it say. Birthdays and feasts are new again every time.</summary>
    private static IEnumerable<Talk> OfTheseDays()
    {
        // The week becomes part of the key, so a birthday talk heard in one week counts as unheard
        // in another. The lines below that use the year work alike, while plain Chatting keeps one
        // key for good.
        if (NPCDataLibrary.isCurrentNPCHaveBirthday(NPCDataLibrary.getCharacter(GameData.Wife)))
            yield return Anew("tX_childChat_birthday", GameData.CURRENT_WEEK);
        if (Condition.IndependenceDay.IsTrue()) yield return Anew("tX_childChat_merdeka", RealDate.Now.Year);
        if (Array.Exists(inHolidayClothes, feast => feast.IsTrue())) yield return Anew("tX_childChat_feast", RealDate.Now.Year);
        if (StoryFacts.IsMourning) yield return Saying("tX_childChat_riddle", expressionOption.Sad);
        if (HasBeenToSchool && gameBase.IsPlayerLeader()) yield return Chatting("tX_childChat_leader");
        if (HasBeenToSchool && GameData.DAY == (int)dayEnum.Sunday) yield return Chatting("tX_childChat_sunday");
        // The big pet is looked up only when the small one's lookup gives null.
        if ((PetSystem.Pet(GameData.currentSmallPetAlias) ?? PetSystem.Pet(GameData.currentBigPetAlias)) is { hasHome: true } pet)
            yield return Saying("tX_childChat_pet", expressionOption.Happy, NPCDataLibrary.choosePetName(pet));

        // Replaces the key that Chatting has set: the birthday line in week 12 gets
        // "playerChild/tX_childChat_birthday/12".
        static Talk Anew(string key, int time) => Chatting(key) with { Key = $"{KeyOf(key)}/{time}" };
    }

    /// <summary>
    /// The bar for good marks is the one that ChildBehaviourLibrary uses for a good pupil, and
    /// reaching it is enough: with a bar of 80, a score of 80 is good and 79 middling.
    /// </summary>
    private static string Marks => !HasBeenToSchool ? "tX_childMarks_notYet"
        : GameData.CHILD_SCHOOL_SCORE >= GameData.CHILD_SCHOOL_SCORING_BASE[2] ? "tX_childMarks_good" : "tX_childMarks_middling";

    private static IEnumerable<Talk> OnAJourney(growthStageEnum stage)
    {
        // From night on, the complaints replace the cheerful lines altogether, and midnight adds a
        // thought of the player's to them.
        if (GameData.daypart >= dayPart.night)
        {
            var complaints = Turns.VersionsOf("tX_childBig_dialogueTraveling_night").Select(key => Saying(key, expressionOption.Sad));
            return GameData.daypart == dayPart.midnight
                ? complaints.Append(Telling("tX_childBig_dialogueTraveling_midnight")) : complaints;
        }
        var words = Turns.VersionsOf("tX_childFollowPlayer");
        // The name of the daypart member is part of the text key, so renaming a member means
        // renaming these texts as well.
        if (stage == growthStageEnum.Big) words = Turns.VersionsOf($"tX_childBig_dialogueTraveling_{GameData.daypart}").Concat(words);
        return words.Select(Chatting);
    }

    /// <summary>
    /// HeardTalks is asked by this key, so after a change to the name or the prefix, lines already
    /// heard would count as new.
    /// </summary>
    private static string KeyOf(string text) => $"{ChildPlacer.Name}/{text}";
    private static Talk Chatting(string key) => Saying(key, expressionOption.Happy);

    /// <summary>
    /// The key is made from the text's key without the inserted word, so the pet line stays the
    /// same talk when the pet's name changes.
    /// </summary>
    private static Talk Saying(string key, expressionOption expression = expressionOption.Normal, string word = "") =>
        Talk.Of([]).With(TextLibrary.showText(key, word), nameof(portraitOption.PlayerChild), $"{expression}") with { Key = KeyOf(key) };

    /// <summary>A line of the player's own thoughts.</summary>
    private static Talk Telling(string key) => Talk.Of([]).With(TextLibrary.showText(key, GameData.BABY_NAME));
}
